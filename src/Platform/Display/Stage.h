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

    /// What the device reports. Positions are in stage pixels; ids tell fingers apart. DeliverTouches, once a step,
    /// tells the objects: all that came since in one event, but a finger that did two things in two events.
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
    static void RequestRedraw();

private:
    struct Report {
        int id;
        TouchPhase phase;
        std::optional<Point> position;   // none: where it was; of a hovering pointer: it has left
        bool isCancelled = false;
        std::vector<Point> way = {};   // of a movement: where it came through
    };
    struct Finger {
        Touch touch;
        bool hasChanged = false;
        bool hasCompany = false;                 // another has come since
        double seconds = 0;                      // that it has been down
        std::vector<Weak<DisplayObject>> line;   // who has the touch on it: the target and its containers
    };
    Weak<DisplayObject> TargetAt(Point position);
    Finger* FingerWithId(int id);
    static void GoOn(Report& movement, const Report& next);
    bool Follow(const Report& report);
    bool Retarget(Finger& finger);
    void TellOfTouches(const std::vector<Report>& reports);

    double width_;
    double height_;
    Color color_ = WHITE;
    std::vector<Report> reports_;
    std::vector<Finger> fingers_;   // in the order in which they began
};

}   // namespace Platform
