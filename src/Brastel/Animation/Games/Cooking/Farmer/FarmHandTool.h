#pragma once

#include "Brastel/Animation/MiniGame/Visit.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"

namespace Brastel {

/// The seeds bag or the can: it flies out of its button, is dragged about, and flies back when the work is done.
class FarmHandTool {
public:
    /// `onDrag` comes when it is taken, moved and dropped.
    FarmHandTool(Visit& visit, Point button, Callback onDrag);

    void FlyIn(Ref<Image> picture, Point restingPlace);
    void FlyBack();
    Image& picture() const { return *picture_; }

private:
    void Taken();

    Visit& visit_;
    Point button_;
    Callback onDrag_;
    Ref<Image> picture_;
    Ref<Tween> flight_;
    DragDropTracker tracker_{[this] { Taken(); }, onDrag_, onDrag_};
};

}   // namespace Brastel
