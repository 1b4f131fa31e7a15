#pragma once

#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"
#include "ColoringApp/SceneInfra/StickersInfoManger.h"
#include "ColoringApp/SceneInfra/TopControls.h"
#include "ColoringApp/Scenes/ColoringCanvas.h"

#include <memory>
#include <vector>

namespace ColoringApp {

/// The stickers that lie on the sheet. They move and grow with it, can be dragged around, and end in the bin in its
/// corner, or under the eraser. They are no part of the painting: each picture remembers them apart.
///
///     stickers_.Restore(pictureIndex);                 // when the sheet is open
///     stickers_.Adopt(*dropped, fromClick);            // false: it was dropped beside the sheet
///     stickers_.SaveDecorationsCoordinates(pictureIndex);
///     stickers_.RemoveAll();
class CanvasStickers {
public:
    struct Owner {
        Callback onDragStart;   // a sticker moves, and the sheet under it must not
        Callback onDragStop;
        Callback onChange;                 // something is different on the sheet
        std::function<bool()> isErasing;   // then a touch is enough to delete one
    };

    CanvasStickers(ColoringCanvas& canvas, TopControls& trays, GameInfo& gameInfo, Owner owner);

    void Restore(std::uint32_t pictureIndex, const std::vector<Ref<Texture>>& binTextures);
    bool Adopt(DisplayObject& sticker, bool fromClick);
    void SaveDecorationsCoordinates(std::uint32_t pictureIndex);
    void RemoveAll();
    void Close();   // the bin goes too, until the next Restore

    void SuspendTracking();
    void ResumeTracking();

private:
    struct Sticker {
        Ref<DisplayObject> object;
        std::unique_ptr<DragDropTracker> drag;
        bool isAnimated;
        bool isBinWanted = false;   // one that lies in that corner must leave it first
        bool isOverBin = false;     // and is thrown away when it is let go
    };
    /// The stickers of one tray, where their places are remembered.
    struct Kind {
        DecorationSelector* tray;
        bool isAnimated;
        StickersInfoManger store;
    };
    void AddKind(DecorationSelector* tray, bool isAnimated, std::string_view storeName);
    void RestoreOne(const Kind& kind, const StickersInfo& info);
    void SetSize(DisplayObject& sticker) const;
    void PutOnSheet(DisplayObject& sticker, Point onSheet);
    Point FreePlace(const DisplayObject& sticker) const;
    void Clamp(DisplayObject& sticker) const;
    Sticker& Find(const DisplayObject& object);
    bool ReachesBin(const DisplayObject& object) const;
    void Dragged(Sticker& sticker);
    void Dropped(const Sticker& sticker, bool isErased);
    void ShowBin();

    ColoringCanvas& canvas_;
    GameInfo& gameInfo_;
    Owner owner_;
    std::vector<Kind> kinds_;
    std::vector<Sticker> stickers_;
    std::vector<Ref<Texture>> binTextures_;   // closed, open
    Ref<Image> bin_;
    bool isDragging_ = false;
};

}   // namespace ColoringApp
