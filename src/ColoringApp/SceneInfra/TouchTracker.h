#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Touch.h"

#include <functional>
#include <optional>
#include <vector>

namespace ColoringApp {

/// Turns the fingers on a picture into taps, strokes, moves of the picture, pinches and long touches.
///
/// Children hold the tablet with a thumb on the picture. Two fingers pinch when they came together, or when one of them
/// was moving the picture; else the one that rests only holds the tablet, and the other does what it does alone. A
/// whole hand, three fingers at once, does nothing.
///
/// It moves and scales the tracked container itself; what a tap or a stroke means is for the owner to say. All
/// positions are on the stage, where the container's parent must have its origin and scale 1.
///
///     TouchTracker tracker_{*drawingQuad_, [this](double x, double y) { FillAt(x, y); },
///                           [this](double x, double y, double previousX, double previousY) { … }};
///     tracker_.StartTracking(*picture_);
///     tracker_.SetSpriteMoveEnabled(true);    // one finger moves the picture instead of drawing
///
/// A callback may stop the tracker, or start it anew.
class TouchTracker {
public:
    static constexpr int LONG_TOUCH_MELISECONDS = 250;

    using PointCallback = std::function<void(double x, double y)>;
    using MoveCallback = std::function<void(double x, double y, double previousX, double previousY)>;
    using ScaleCallback = std::function<void(double newScale, double ratio)>;

    /// `onMove` also hears, by a move of length zero, of the end of whatever was no tap.
    TouchTracker(DisplayObject& drawingQuad, PointCallback onClick, MoveCallback onMove,
                 Callback moveEventCallback = nullptr, Callback onTrackedObjectPositionChange = nullptr);

    void StartTracking(DisplayObject& sprite);
    void StopTracking();   // silently

    void SetSpriteMoveEnabled(bool isEnabled) { isSpriteMoveEnabled_ = isEnabled; }
    void SetButtonClickEnabled(bool isEnabled) { isButtonClickEnabled_ = isEnabled; }   // from the next gesture on
    /// Whether the owner hears of every touch after the first of a gesture, whatever comes of it.
    void SetMoveEventCallbackEnabled(bool isEnabled) { isMoveEventCallbackEnabled_ = isEnabled; }

    /// Called when a finger comes down that does not join another.
    void SetBeginHandler(Callback handler) { beginHandler_ = std::move(handler); }

    void SetZoomInEnabled(bool isEnabled) { zoomInEnabled_ = isEnabled; }
    void SetZoomOutEnabled(bool isEnabled) { zoomOutEnabled_ = isEnabled; }
    /// Otherwise the scale never falls below 1.
    void SetUserControlsZoom(bool isControlled) { userControlsZoom_ = isControlled; }
    /// Called after each step of a pinch; it may change the container's scale.
    void SetScaleHandler(ScaleCallback handler) { scaleHandler_ = std::move(handler); }

    /// Called again and again, with where it was before, while a single finger has been down for long.
    void SetLongTouchHandler(MoveCallback handler) { longTouchHandler_ = std::move(handler); }
    const MoveCallback& longTouchHandler() const { return longTouchHandler_; }
    /// After a long touch one finger draws even where it otherwise moves the picture.
    void SetLongTouchMoveEnabled(bool isEnabled) { isLongTouchMoveEnabled_ = isEnabled; }
    bool longTouchMoveEnabled() const { return isLongTouchMoveEnabled_; }

private:
    static constexpr double NEVER = -1000;

    struct Finger {
        int id;
        double beginTime;      // in seconds of app time, as all times here
        Point beginPosition;   // where it came down, or was when another came
        Point position;
        Point restPosition;
        double restsSince;
        bool wasDrawing = false;   // when another came, and it had paused
    };
    void QuadTouched(const TouchEvent& event);
    void FollowFingers(const std::vector<Touch>& touches);
    void WakeRestingFinger();
    void TellOfLongTouch(const std::vector<Touch>& touches);
    void ContinueGesture(const std::vector<Touch>& touches);
    void FingerCame(const Touch& touch, bool isAlone);
    bool Joins(const Finger& newcomer);
    void BeginGesture(const Finger& finger);
    void MoveOneFinger(const Touch& touch);
    void Pinch(const Touch& a, const Touch& b);
    void HandleTouchStop(int id, Point position);
    void ForgetFingers();
    bool HasStrayed(const Finger& finger) const;
    static bool isResting(const Finger& finger);
    bool isLong() const;
    bool isDrawing() const { return !isSpriteMoveEnabled_ || (isLongTouchMoveEnabled_ && isLong()); }

    const double tapTolerance_;   // in stage pixels; a touch that moves farther is no tap
    Weak<DisplayObject> drawingQuad_;
    Weak<DisplayObject> sprite_;
    Callback beginHandler_;
    PointCallback onClick_;
    MoveCallback onMove_;
    Callback moveEventCallback_;
    Callback onTrackedObjectPositionChange_;
    ScaleCallback scaleHandler_;
    MoveCallback longTouchHandler_;
    bool isSpriteMoveEnabled_ = false;
    bool isButtonClickEnabled_ = true;
    bool isMoveEventCallbackEnabled_ = false;
    bool zoomInEnabled_ = true;
    bool zoomOutEnabled_ = true;
    bool userControlsZoom_ = false;
    bool isLongTouchMoveEnabled_ = false;

    std::vector<Finger> fingers_;     // of the gesture, one or two; none: no gesture is in progress
    std::optional<Finger> resting_;   // beside them
    bool isButtonClickPossible_ = false;
    bool longTouchInProgress_ = false;
    double touchBeginTime_ = 0;   // of the gesture, or when it last moved the picture
    double lastPinchTime_ = NEVER;
    double lastHandTime_ = NEVER;
    Listener<TouchEvent> touches_{[this](TouchEvent& event) { QuadTouched(event); }};
};

}   // namespace ColoringApp
