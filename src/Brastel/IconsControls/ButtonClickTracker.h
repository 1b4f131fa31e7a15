#pragma once

#include "Brastel/IconsControls/ClickHandler.h"
#include "Brastel/IconsControls/ItemTracker.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Touch.h"

#include <limits>
#include <memory>
#include <optional>

namespace Brastel {

/// Makes a display object answer taps.
///
/// A tap is a finger that comes down on the object and lifts close to where it came down; what other fingers do
/// elsewhere does not matter. A finger that slides off takes the tap along, and brings it back when it returns.
///
///     ButtonClickTracker tap_{[this] { Open(); }};
///     tap_.StartTracking(door_);
///     tap_.StopTracking(true);     // a pause …
///     tap_.StartTracking();        // … and on with the same door
///
/// It only knows its object: whoever shows the object keeps it.
class ButtonClickTracker : public ItemTracker {
public:
    explicit ButtonClickTracker(ClickHandler onButtonClick) : onButtonClick_(std::move(onButtonClick)) {}

    /// How far a finger may stray in a tap, in stage pixels; whatever goes further is a swipe.
    static std::uint32_t TAP_TOLERANCE();

    /// Without an object: the one before. Makes it touchable.
    virtual ButtonClickTracker& StartTracking(Ref<DisplayObject> object = nullptr);
    virtual void StopTracking(bool keepObject = false);

    /// For the way out of a popup: the Back key taps it too, for as long as nothing else lies above that answers Back.
    ButtonClickTracker& AnswerBack();

    DisplayObject* TrackedObject() const { return obj_.get(); }
    void SetTrackedObject(Weak<DisplayObject> object) { obj_ = std::move(object); }   // for one that takes its place

    double clickX() const { return click_.x; }   // where the last finger lifted, in stage pixels
    double clickY() const { return click_.y; }
    void InvokeButtonClickHandler();   // as a tap would

    void Pause() override { StopTracking(true); }
    void Restart(Ref<DisplayObject> item) override { StartTracking(std::move(item)); }
    void Tap() override {
        if (obj_)   // else its scene is being left
            InvokeButtonClickHandler();
    }

protected:
    enum ButtonState { BUTTON_IS_UP, BUTTON_IS_DOWN, BUTTON_IS_OVER };

    virtual void TouchBeginHandler() {}

    ClickHandler onButtonClick_;
    ButtonState buttonState_ = BUTTON_IS_UP;
    Weak<DisplayObject> obj_;

private:
    void ButtonTouched(const TouchEvent& event);
    void TouchMoved(const Touch& touch);
    void TouchEnded(const Touch& touch);
    Rectangle BoundsWithTolerance() const;

    static constexpr double NOWHERE = std::numeric_limits<double>::quiet_NaN();   // close to nothing
    std::optional<Rectangle> tapBounds_;   // where the object was when the finger came down
    Point startClick_{NOWHERE, NOWHERE};
    Point click_;
    std::shared_ptr<bool> isClickHandlerInProgress_ = std::make_shared<bool>(false);   // outlives a handler's owner
    Listener<TouchEvent> touches_{[this](TouchEvent& event) { ButtonTouched(event); }};
    std::optional<Listener<KeyEvent>> backKey_;
};

}   // namespace Brastel
