#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/Application.h"

#include <vector>

namespace Brastel {

/// A finger on the screen. Each thing it does takes a step of app time.
///
///     Finger finger;
///     finger.Down({100, 200}).To({300, 200}).Up();
class Finger {
public:
    explicit Finger(int id = 1) : id_(id) {}

    Finger& Down(Point place) {
        place_ = place;
        Application::instance().TouchBegan(id_, place);
        return Step();
    }
    Finger& To(Point place) {
        place_ = place;
        Application::instance().TouchMoved(id_, place);
        return Step();
    }
    Finger& By(double x, double y) { return To(place_ + Point{x, y}); }
    Finger& Up() {
        Application::instance().TouchEnded(id_, place_);
        return Step();
    }
    /// Over the screen, all these ways one after the other.
    void Drag(Point from, const std::vector<Point>& ways) {
        Down(from);
        for (const Point& way : ways)
            By(way.x, way.y);
        Up();
    }

private:
    Finger& Step() {
        Application::instance().Step();
        return *this;
    }
    int id_;
    Point place_;
};

}   // namespace Brastel
