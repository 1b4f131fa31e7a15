/*
 * Turns the touch events of one object into a drag with a start, moves and a stop. StartTracking
 * or ResumeTracking subscribes to the object, and ObjectTouched then steers by isDragging_: it
 * shifts the object first and calls the owner's handler last. The object is held weakly, so an
 * event that finds it gone is dropped.
 */
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"

#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Device/MousePointer.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {
namespace {

/// Its middle stays on the screen, where a finger can take it again.
void KeepInReach(DisplayObject& object) {
    const Stage* const stage = object.stage();
    if (!stage || !object.parent())
        return;
    // Both points go through the parent's coordinates before they are subtracted, so a scaled
    // parent gets the right shift. On a stage 1000 wide, a middle at 1040 is clamped to 1000 and
    // the object moves 40 stage units to the left.
    const Point middle = object.StageBounds().center();
    const Point onScreen{std::clamp(middle.x, 0.0, stage->width()), std::clamp(middle.y, 0.0, stage->height())};
    object.SetPosition(object.position() + object.parent()->StageToLocal(onScreen) -
                       object.parent()->StageToLocal(middle));
}

/// So far: it is where it came down.
bool IsTap(const Touch& touch) {
    return Distance(touch.startPosition, touch.position) <= ButtonClickTracker::TAP_TOLERANCE();
}

}   // namespace

void FollowFinger(DisplayObject& object, const Touch& touch, bool mayCoverBanner) {
    const Point movement =
        object.parent() ? touch.MovementIn(*object.parent()) : touch.position - touch.previousPosition;
    object.SetPosition(object.position() + movement);
    if (!mayCoverBanner)
        GameUtils::AvoidBannerOverlapping(object, touch);
}

DragDropTracker::DragDropTracker(OnDrag onStart, OnDrag onStop, OnDrag onMove)
    : onStart_(std::move(onStart)), onStop_(std::move(onStop)), onMove_(std::move(onMove)) {}

void DragDropTracker::StartTracking(Ref<DisplayObject> object) {
    if (object && object != object_.get())
        touches_.StopListening();
    if (object)
        object_ = object;
    if (!object_)
        throw std::logic_error("Unexpected flow !!!");
    ResumeTracking();
    object_->SetTouchable(true);
}

void DragDropTracker::StopTracking(bool keepObject) {
    touches_.StopListening();
    isDragging_ = false;
    if (!keepObject)
        object_ = nullptr;
}

void DragDropTracker::ResumeTracking() {
    // A drag under way is forgotten without a call to onStop_, and the next one has to pass Begins
    // again.
    isDragging_ = false;
    if (object_)
        touches_.Listen(*object_);
}

/// The callbacks come last: they may end this tracker.
void DragDropTracker::ObjectTouched(const TouchEvent& event) {
    // This strong reference keeps the object alive while a handler runs, even if the handler takes
    // it off the screen.
    const Ref<DisplayObject> object = object_.Lock();
    if (!object)
        return;
    const Touch* const touch = event.TouchOn(*object);
    if (touch)
        MousePointer::Show(MousePointer::Form::HAND);
    if (!touch) {
        if (std::exchange(isDragging_, false))
            onStop_(*object, *this, nullptr);
    } else if (!isDragging_ && Begins(*touch)) {
        touchStartPoint = touch->position;
        placeBefore_ = object->position();
        isDragging_ = true;
        // The finger has already gone some way before such a drag begins. Taking its start as the
        // previous position makes up for it: down at x 100 and now at 130, the object moves 30 at
        // once.
        if (ignoresTaps) {
            Touch wholeWay = *touch;
            wholeWay.previousPosition = touch->startPosition;
            Move(wholeWay);
        }
        onStart_(*object, *this, touch);
    } else if (touch->phase == TouchPhase::MOVED && isDragging_) {
        Move(*touch);
        onMove_(*object, *this, touch);
    } else if (touch->phase == TouchPhase::ENDED && isDragging_) {
        isDragging_ = false;
        Move(*touch);
        // IsTap compares only the two ends of the way, so a finger that wandered far and came back
        // counts as a tap too. placeBefore_ was stored before the first move.
        if (staysWhenTapped && IsTap(*touch))
            object->SetPosition(placeBefore_);
        if (!disableLocationUpdate)
            KeepInReach(*object);
        onStop_(*object, *this, touch);
    }
}

bool DragDropTracker::Begins(const Touch& touch) const {
    return ignoresTaps ? touch.phase == TouchPhase::MOVED && !IsTap(touch) : touch.phase == TouchPhase::BEGAN;
}

void DragDropTracker::Move(const Touch& touch) {
    if (!disableLocationUpdate)
        FollowFinger(*object_, touch, bannerOverlappingEnabled);
}

}   // namespace Brastel
