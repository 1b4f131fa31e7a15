/*
 * Reports the press and the release of a touch on one object and passes over the moves between
 * them. Follow pairs the two through isPressed_, so a release is told only after a press. The last
 * touch stays readable in touch_ after it has ended.
 */
#include "Brastel/SceneInfra/Trackers/LongTouchTracker.h"

#include "Platform/Device/MousePointer.h"

#include <stdexcept>

namespace Brastel {

void LongTouchTracker::StartTracking(Ref<DisplayObject> object) {
    if (object)
        object_ = object;
    if (!object_)
        throw std::logic_error("Unexpected flow !!!");
    isPressed_ = false;
    touches_.Listen(*object_);
}

void LongTouchTracker::StopTracking() {
    touches_.StopListening();
    object_ = nullptr;
    isPressed_ = false;
}

void LongTouchTracker::Follow(const TouchEvent& event) {
    const Ref<DisplayObject> object = object_.Lock();
    if (!object)
        return;
    const Touch* touch = event.TouchOn(*object);
    if (touch) {
        touch_ = *touch;
        MousePointer::Show(MousePointer::Form::BUTTON);
    }
    const bool isStart = !isPressed_ && touch && touch->phase == TouchPhase::BEGAN;
    const bool isEnd = isPressed_ && (!touch || touch->phase == TouchPhase::ENDED);
    if (!isStart && !isEnd)
        return;
    isPressed_ = isStart;
    // The call runs on a copy, which outlives a handler that destroys this tracker.
    const Call call = isStart ? onStartTouch_ : onStopTouch_;
    call(*object);
}

}   // namespace Brastel
