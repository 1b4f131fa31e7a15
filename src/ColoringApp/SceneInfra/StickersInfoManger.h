#pragma once

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Device/KeyValueStore.h"

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

namespace ColoringApp {

/// A sticker on a picture: which one, and where it stands on the stage. That is the top left corner of a still one;
/// the bounds of one that moves change with its pose.
struct StickersInfo {
    std::int32_t stickerId = -1;
    double x = 0;
    double y = 0;
    bool operator==(const StickersInfo&) const = default;
};

/// Remembers the stickers of every picture, apart from the painting, so that the child can move them again later.
///
///     StickersInfoManger stickers(gameInfo, ColoringGlobalVariables::ANIMATED_STICKERS_STORE);
///     stickers.SetDrawingArea(drawingAreaOnStage);
///     stickers.saveStickersCoordinates(pictureIndex, {teddy.get(), star.get()});
///     …
///     for (const StickersInfo& sticker : stickers.getStickersCoordinates(pictureIndex))
///         Show(sticker);
///
/// They come back at the same place of the picture, also on another screen. Pages of the child's own are kept apart
/// from pictures to colour: by the drawing mode, or by the last argument.
class StickersInfoManger {
public:
    StickersInfoManger(GameInfo& gameInfo, std::string_view storeName);
    static void clear(std::string_view storeName);

    /// Where the picture lies on the stage when nobody has moved it. Without it, places are those of the stage.
    void SetDrawingArea(Rectangle area) { drawingArea_ = area; }

    /// The name of a sticker is its number.
    void saveStickersCoordinates(std::uint32_t pictureIndex, const std::vector<const DisplayObject*>& stickers);
    std::vector<StickersInfo> getStickersCoordinates(std::uint32_t pictureIndex) const;
    void removeStickers(std::uint32_t pictureIndex, bool isFreeDrawing = false);
    void copyStickers(std::uint32_t from, std::uint32_t to, bool isFreeDrawing = false);
    void renameStickers(std::uint32_t from, std::uint32_t to, bool isFreeDrawing = false);

private:
    std::string KeyOf(std::uint32_t pictureIndex, bool isFreeDrawing = false) const;
    Value::Members& Pictures();

    GameInfo& gameInfo_;
    Ref<KeyValueStore> store_;
    Rectangle drawingArea_;
};

}   // namespace ColoringApp
