/*
 * Turns the touches on one display object into taps. ButtonTouched picks one finger out of each
 * event and moves buttonState_ between up, down and over; when that finger lifts in the down
 * state, near where it came down, InvokeButtonClickHandler runs the handler. No touch is heard
 * before StartTracking, and a shared flag keeps touches out while a handler runs.
 */
#include "Brastel/IconsControls/ButtonClickTracker.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

namespace Brastel {

std::uint32_t ButtonClickTracker::TAP_TOLERANCE() {
    // On a stage of 1024 by 768 this gives 40 pixels; with a short side of 600 it gives 31.25, cut
    // to 31.
    constexpr double SHARE_OF_SHORT_SIDE = 40.0 / 768;
    const Stage& stage = Application::instance().stage();
    return std::uint32_t(SHARE_OF_SHORT_SIDE * std::min(stage.width(), stage.height()));
}

ButtonClickTracker& ButtonClickTracker::StartTracking(Ref<DisplayObject> object) {
    if (object)
        obj_ = object;
    if (!obj_)
        throw std::logic_error("No object to Track!!!");
    // A fresh flag instead of a reset one: a handler that calls StartTracking while it runs clears
    // only the old flag at its end.
    isClickHandlerInProgress_ = std::make_shared<bool>(false);
    touches_.Listen(*obj_);
    if (backKey_)
        backKey_->Listen(*obj_);
    obj_->SetTouchable(true);
    return *this;
}

ButtonClickTracker& ButtonClickTracker::AnswerBack() {
    backKey_.emplace([this](KeyEvent&) { InvokeButtonClickHandler(); });
    // Tracking may have begun already; otherwise StartTracking connects the key later, so the two
    // calls can come in either order.
    if (touches_.isListening())
        backKey_->Listen(*obj_);
    return *this;
}

void ButtonClickTracker::StopTracking(bool keepObject) {
    touches_.StopListening();
    if (backKey_)
        backKey_->StopListening();
    if (!keepObject)
        obj_ = nullptr;
}

void ButtonClickTracker::ButtonTouched(const TouchEvent& event) {
    if (*isClickHandlerInProgress_ || !obj_)
        return;
    const std::vector<Touch> touches = event.TouchesOn(*obj_);
    if (touches.empty()) {
        buttonState_ = BUTTON_IS_UP;
        return;
    }
    // The first finger that is not holding is followed. When all of them hold, the front one still
    // moves the state, but TouchEnded makes no tap of it.
    const auto mayTap = std::ranges::find(touches, false, &Touch::isHolding);
    const Touch* const touch = mayTap == touches.end() ? &touches.front() : &*mayTap;
    switch (touch->phase) {
        case TouchPhase::HOVER:
            buttonState_ = BUTTON_IS_OVER;
            break;
        case TouchPhase::BEGAN:   // even when it was still down: it has lifted unheard, during a pause
            startClick_ = touch->position;
            // Measured before TouchBeginHandler, so a subclass that moves or shrinks the object
            // there does not change the area that counts for this finger.
            tapBounds_ = BoundsWithTolerance();
            buttonState_ = BUTTON_IS_DOWN;
            TouchBeginHandler();
            break;
        case TouchPhase::MOVED:
            TouchMoved(*touch);
            break;
        case TouchPhase::ENDED:
            TouchEnded(*touch);
            break;
        case TouchPhase::STATIONARY:
            break;
    }
}

void ButtonClickTracker::TouchMoved(const Touch& touch) {
    if (!tapBounds_)
        tapBounds_ = BoundsWithTolerance();
    if (buttonState_ != BUTTON_IS_OVER)
        buttonState_ = tapBounds_->Contains(touch.position) ? BUTTON_IS_DOWN : BUTTON_IS_UP;
}

void ButtonClickTracker::TouchEnded(const Touch& touch) {
    if (buttonState_ != BUTTON_IS_DOWN)
        return;
    buttonState_ = BUTTON_IS_UP;
    if (touch.isCancelled || touch.isHolding || !onButtonClick_)
        return;
    click_ = touch.position;
    const double tolerance = TAP_TOLERANCE();
    // Each axis is tested by itself: with a tolerance of 40, a lift 40 right and 40 down is a tap,
    // 41 right is not. If no finger ever came down, startClick_ is NaN and both comparisons fail.
    if (std::abs(click_.x - startClick_.x) <= tolerance && std::abs(click_.y - startClick_.y) <= tolerance)
        InvokeButtonClickHandler();
}

/// The handler may remove the object, this tracker and whoever owns it: nothing of ours is touched after the call.
void ButtonClickTracker::InvokeButtonClickHandler() {
    // The locals carry the call through: a strong reference to the object, a copy of the handler,
    // and a share in the flag, which can be cleared even when the tracker is gone.
    const Ref<DisplayObject> tapped = obj_.Lock();
    if (!tapped)
        throw std::logic_error("No object to Track!!!");
    const ClickHandler call = onButtonClick_;
    const std::shared_ptr<bool> isInProgress = isClickHandlerInProgress_;
    const struct Progress {
        bool& flag;
        ~Progress() { flag = false; }   // also when the handler fails
    } progress{*isInProgress};
    *isInProgress = true;
    call(*tapped, *this);
}

Rectangle ButtonClickTracker::BoundsWithTolerance() const {
    const double tolerance = TAP_TOLERANCE();
    return obj_->StageBounds().Inflated(tolerance, tolerance);
}

}   // namespace Brastel
