#pragma once

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Device/KeyValueStore.h"

#include <cstdint>
#include <string_view>
#include <vector>

namespace ColoringApp {

/// A sticker that the child has put on a picture: which one, and the top left corner of its bounds on the stage.
struct StickersInfo {
    std::int32_t stickerId = -1;
    double x = 0;
    double y = 0;
    bool operator==(const StickersInfo&) const = default;
};

/// Remembers the stickers of every picture, apart from the painting, so that they can be moved again later.
///
///     StickersInfoManger stickers(gameInfo, ColoringGlobalVariables::ANIMATED_STICKERS_STORE);
///     stickers.SetDrawingArea(areaOnStage);            // once it is laid out: stickers keep their place on the
///     picture stickers.saveStickersCoordinates(pictureIndex, {teddy.get(), star.get()}); for (const StickersInfo&
///     sticker : stickers.getStickersCoordinates(pictureIndex)) …
///
/// Pages of the child's own are kept apart from pictures to colour: the mode of the canvas decides, or the last
/// argument.
class StickersInfoManger {
public:
    StickersInfoManger(GameInfo& gameInfo, std::string_view storeName);
    static void clear(std::string_view storeName);

    /// The drawing area on the stage, at scale 1 of the canvas.
    void SetDrawingArea(Rectangle area) { drawingArea_ = area; }

    std::vector<StickersInfo> getStickersCoordinates(std::uint32_t pictureIndex) const;
    /// Their names are their numbers.
    void saveStickersCoordinates(std::uint32_t pictureIndex, const std::vector<const DisplayObject*>& stickers);
    void removeStickers(std::uint32_t pictureIndex, bool isFreeDrawing = false);
    void renameStickers(std::uint32_t from, std::uint32_t to, bool isFreeDrawing = false);

private:
    GameInfo& gameInfo_;
    Ref<KeyValueStore> store_;
    Rectangle drawingArea_;
};

}   // namespace ColoringApp
