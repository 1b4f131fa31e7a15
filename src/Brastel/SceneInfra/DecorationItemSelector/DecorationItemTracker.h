#pragma once

#include "Brastel/IconsControls/ItemTracker.h"
#include "Brastel/Utils/Handler.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Touch.h"

namespace Brastel {

/// Lets a finger pull an item up or down out of a tray that itself scrolls sideways.
///
/// Until the finger has moved far enough vertically the item stays where it is. Then it catches up with the finger.
class DecorationItemTracker : public ItemTracker {
public:
    using OnDrag = Handler<void(DisplayObject& item, DecorationItemTracker& tracker)>;
    explicit DecorationItemTracker(Callback onStartTouch = nullptr, OnDrag onStartDrag = nullptr,
                                   OnDrag onStopDrag = nullptr);

    void StartTracking(Ref<DisplayObject> item = nullptr);   // without one: the one before, if any
    void StopTracking(bool keepItem = false);

    DisplayObject* TrackedObject() const { return item_.get(); }
    void SetTrackedObject(Weak<DisplayObject> item) { item_ = std::move(item); }   // from the next StartTracking on
    Point TouchStartPoint() const { return touchStartPoint_; }

    void Pause() override { StopTracking(true); }
    void Restart(Ref<DisplayObject> item) override { StartTracking(std::move(item)); }

private:
    void ItemTouched(const TouchEvent& event);
    void TouchMoved(const Touch& touch);
    void TouchEnded(const Touch* touch);

    Callback onStartTouch_;
    OnDrag onStartDrag_;
    OnDrag onStopDrag_;
    Weak<DisplayObject> item_;
    bool isDown_ = false;
    bool isMoving_ = false;
    Point touchStartPoint_;
    Listener<TouchEvent> touches_{[this](TouchEvent& event) { ItemTouched(event); }};
};

}   // namespace Brastel
