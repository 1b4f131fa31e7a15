#pragma once

#include "Brastel/Animation/Games/Beauty/NailEditor/ItemStrip.h"
#include "Brastel/IconsControls/ToggleButton.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"

namespace Brastel {

/// What goes on a nail besides paint: one pattern, and any number of stickers, which can be moved or thrown away.
class NailTrimmings {
public:
    explicit NailTrimmings(NailBench& bench);

    Ref<ItemStrip> CreatePatternScroller();
    Ref<ItemStrip> CreateStickersScroller();
    void PutBack();   // the sticker that a finger is carrying, if there is one

private:
    void FitToNail(Image& pattern) const;
    void PlacePattern(Ref<Image> pattern);
    void PlaceSticker(Ref<Image> sticker, Point corner);

    void onFingerObjectStartDrag(DisplayObject& sticker, DragDropTracker& drag);
    void onFingerObjectStopDrag(DisplayObject& sticker);
    bool isOverTrash() const;

    NailBench& bench_;
    Ref<ToggleButton> trash_;
    Ref<DisplayObject> carried_;
    Point cameFrom_;                                        // in the content
    std::vector<std::unique_ptr<DragDropTracker>> drags_;   // of the stickers on all nails
};

}   // namespace Brastel
