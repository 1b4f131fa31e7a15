#pragma once

#include "Platform/Core/Color.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Touch.h"

#include <optional>

namespace Platform {

/// The root of the display list, as large as the screen, in pixels. There is one.
class Stage : public Container {
public:
    Stage(double width, double height);
    ~Stage() override;

    double width() const override { return width_; }
    double height() const override { return height_; }
    void Resize(double width, double height);   // says so to whoever listens to "resize"
    Color color() const { return color_; }
    void SetColor(Color color);

    /// What the device reports. Positions are in stage pixels; ids tell fingers apart. The event goes out in
    /// DeliverTouches, once a step, with all that came since.
    void TouchBegan(int id, Point position);
    void TouchMoved(int id, Point position);
    void TouchEnded(int id, Point position, bool isCancelled = false);
    void PointerHovers(std::optional<Point> position);   // a mouse without a pressed button; none when it left
    void CancelTouches();                                // the app loses the screen
    void DeliverTouches();
    /// The finger scrolls, so it is no tap any more: from the next event on its touch is marked as cancelled.
    void SpoilTap(int id);

    /// Per-frame listeners of the stage and of every object on it, in the order in which they came.
    void DeliverFrame(double seconds);

    /// True once after something that can be seen has changed.
    bool TakeRedrawRequest();
    void RequestRedraw();

private:
    friend class DisplayObject;
    struct TouchState;
    double width_;
    double height_;
    Color color_ = WHITE;
    std::vector<Touch> touches_;
    std::vector<TouchState> queue_;
    std::vector<Weak<DisplayObject>> hovered_;
};

}   // namespace Platform
