#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/Touch.h"

#include <array>
#include <functional>
#include <optional>

namespace ColoringApp {

/// Turns the fingers on a picture into taps, strokes, moves of the picture, pinches and long touches.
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
};

}   // namespace ColoringApp
