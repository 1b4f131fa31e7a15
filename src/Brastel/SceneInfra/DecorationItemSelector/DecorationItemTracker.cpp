/*
 * Follows one finger on one item and decides whether it is pulling the item vertically. A touch
 * that begins is noted, movement is ignored up to a tolerance, then onStartDrag_ is called and the
 * item follows the finger until the touch ends and onStopDrag_ is called. The item is held weakly,
 * and the handlers may stop, redirect or destroy the tracker.
 */
#include "Brastel/SceneInfra/DecorationItemSelector/DecorationItemTracker.h"

#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"
#include "Platform/Device/MousePointer.h"

#include <cmath>

namespace Brastel {

DecorationItemTracker::DecorationItemTracker(Callback onStartTouch, OnDrag onStartDrag, OnDrag onStopDrag)
    : onStartTouch_(std::move(onStartTouch)),
      onStartDrag_(std::move(onStartDrag)),
      onStopDrag_(std::move(onStopDrag)) {}

void DecorationItemTracker::StartTracking(Ref<DisplayObject> item) {
    // Clears a touch left half finished, but keeps the item for a call that brings none.
    StopTracking(true);
    if (item)
        item_ = item;
    if (item_)
        touches_.Listen(*item_);
}

void DecorationItemTracker::StopTracking(bool keepItem) {
    touches_.StopListening();
    isDown_ = false;
    isMoving_ = false;
    if (!keepItem)
        item_ = nullptr;
}

void DecorationItemTracker::ItemTouched(const TouchEvent& event) {
    const Ref<DisplayObject> item = item_.Lock();
    if (!item)
        return;
    const Touch* const touch = event.TouchOn(*item);
    if (touch)
        MousePointer::Show(MousePointer::Form::HAND);
    if (!touch) {
        TouchEnded(nullptr);
    } else if (touch->phase == TouchPhase::BEGAN && !isDown_) {
        isDown_ = true;
        isMoving_ = false;
        touchStartPoint_ = touch->position;
        // A copy is called, so it outlives the tracker should the callback destroy it.
        if (const Callback tell = onStartTouch_)
            tell();
    } else if (touch->phase == TouchPhase::MOVED && isDown_) {
        TouchMoved(*touch);
    } else if (touch->phase == TouchPhase::ENDED) {
        TouchEnded(touch);
    }
}

void DecorationItemTracker::TouchMoved(const Touch& touch) {
    const Ref<DisplayObject> item = item_.Lock();
    if (isMoving_)
        return FollowFinger(*item, touch);
    // Only the vertical way counts: with a tolerance of 10 and a start at 500, 508 still waits and
    // 490 starts the drag.
    if (std::abs(touch.position.y - touchStartPoint_.y) < ButtonClickTracker::TAP_TOLERANCE())
        return;

    isMoving_ = true;
    const Weak<DecorationItemTracker> self(*this);
    onStartDrag_(*item, *this);
    // The handler may have destroyed, stopped or restarted the tracker, or given it another item;
    // then there is nothing to follow.
    if (!self || !isMoving_ || item_ != item.get())
        return;
    Touch wholeWay = touch;   // it waited until now, and catches up where it has been moved to
    wholeWay.previousPosition = touchStartPoint_;
    FollowFinger(*item, wholeWay);
}

void DecorationItemTracker::TouchEnded(const Touch* touch) {
    const Ref<DisplayObject> item = item_.Lock();
    // Both flags are cleared before the handler runs, so it may start the tracker again. A touch
    // that never became a drag ends here silently.
    const bool wasMoving = std::exchange(isMoving_, false);
    if (!std::exchange(isDown_, false) || !wasMoving)
        return;
    if (touch)
        FollowFinger(*item, *touch);
    onStopDrag_(*item, *this);
}

}   // namespace Brastel
