/*
 * A one-second timer, started when the finger goes down, decides between two handlers: a click
 * while it still runs is a tap, and its expiry with the button still down is a long touch.
 */
#include "Brastel/IconsControls/LongTouchAndClickTracker.h"

namespace Brastel {

LongTouchAndClickTracker::LongTouchAndClickTracker(ClickHandler onClick, ClickHandler onLongTouch)
    : ButtonClickTracker([this](DisplayObject& object) { LocalOnClick(object); }),
      onClick_(std::move(onClick)),
      onLongTouch_(std::move(onLongTouch)) {}

void LongTouchAndClickTracker::StopTracking(bool keepObject) {
    timer_.Stop();
    ButtonClickTracker::StopTracking(keepObject);
}

void LongTouchAndClickTracker::TouchBeginHandler() {
    timer_.Reset();
    timer_.Start();
}

void LongTouchAndClickTracker::LocalOnClick(DisplayObject& object) {
    // A timer that has run out or been stopped means this touch is already settled.
    if (!onClick_ || !timer_.isRunning())
        return;
    timer_.Stop();
    // The copy keeps the handler alive even if the call destroys this tracker.
    const ClickHandler call = onClick_;
    call(object, *this);
}

void LongTouchAndClickTracker::TimerExpired() {
    const Ref<DisplayObject> object = obj_.Lock();
    if (buttonState_ != BUTTON_IS_DOWN || !onLongTouch_ || !object)
        return;
    buttonState_ = BUTTON_IS_UP;   // so that lifting the finger is no tap
    const ClickHandler call = onLongTouch_;
    call(*object, *this);
}

}   // namespace Brastel
