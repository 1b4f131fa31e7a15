#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Touch.h"

#include <functional>
#include <vector>

namespace ColoringApp {

/// Turns the fingers on a picture into taps, strokes, moves of the picture, pinches and long touches.
///
/// Children hold the tablet with a thumb on the picture, so one finger acts, and any other that is down holds the
/// tablet until it sets out while the first one rests. Two that come or set out together pinch. A whole hand, three
/// fingers at once, does nothing.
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

    /// Called again and again while a single finger has been down for long.
    void SetLongTouchHandler(PointCallback handler) { longTouchHandler_ = std::move(handler); }
    const PointCallback& longTouchHandler() const { return longTouchHandler_; }
    /// After a long touch one finger draws even where it otherwise moves the picture.
    void SetLongTouchMoveEnabled(bool isEnabled) { isLongTouchMoveEnabled_ = isEnabled; }
    bool longTouchMoveEnabled() const { return isLongTouchMoveEnabled_; }

private:
    struct Finger {
        int id;
        double beginTime;         // in seconds of app time; anew whenever it moves the picture
        Point position;           // where it came down, or up to where it has drawn or moved the picture
        std::vector<Point> way;   // from there on, not drawn yet
        Point restPosition;       // it trembles around this …
        double moveTime = -1;     // … and left it then
        bool isActing = true;     // else it holds the tablet
        bool isTap = true;
        bool isSpent = false;   // after a pinch, or as part of a hand, it does nothing by itself
    };
    using Fingers = std::vector<std::reference_wrapper<Finger>>;

    void QuadTouched(const TouchEvent& event);
    static bool isLong(const Finger& finger);
    void TellOfLongTouch(const std::vector<Touch>& touches);
    void LetFingersGo(const std::vector<Touch>& touches);

    Fingers ActingFingers();   // at most two
    bool maybePinches(const Finger& finger) const;
    void FingerCame(const Touch& touch, const std::vector<Touch>& touches);
    bool MakeWay();
    void FollowFingers(const std::vector<Touch>& touches);
    bool BeginsPinch(const Touch& touch, const std::vector<Touch>& touches);

    void Act(const std::vector<Touch>& touches);
    bool isDrawing(const Finger& finger) const;
    void MoveOneFinger(Finger& finger, const Touch& touch);
    void DrawWay(Finger& finger);
    void Pinch(const Touch& a, const Touch& b);

    const double tapTolerance_;   // in stage pixels; a touch that moves farther is no tap
    Weak<DisplayObject> drawingQuad_;
    Weak<DisplayObject> sprite_;
    Callback beginHandler_;
    PointCallback onClick_;
    MoveCallback onMove_;
    Callback moveEventCallback_;
    Callback onTrackedObjectPositionChange_;
    ScaleCallback scaleHandler_;
    PointCallback longTouchHandler_;
    bool isSpriteMoveEnabled_ = false;
    bool isButtonClickEnabled_ = true;
    bool isMoveEventCallbackEnabled_ = false;
    bool zoomInEnabled_ = true;
    bool zoomOutEnabled_ = true;
    bool userControlsZoom_ = false;
    bool isLongTouchMoveEnabled_ = false;

    std::vector<Finger> fingers_;
    double spread_ = 0;   // of two, when the second one came
    Listener<TouchEvent> touches_{[this](TouchEvent& event) { QuadTouched(event); }};
};

}   // namespace ColoringApp
