#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"

namespace Brastel {

// Where chicks, dinosaurs, turtles and meteors go. All are in pixels; `stage` is its width and its height, a `box` is
// where somebody sets off and how large he is.

struct Escape {
    Point target;
    double seconds;
};

/// Towards the farther side; the target is that of its middle.
Escape ChickFlight(const Rectangle& box, Point stage);
/// One up for every two across, until it is out at the side or at the top.
Escape DinoFlight(const Rectangle& box, bool isToTheRight, Point stage);
Escape TurtleRun(const Rectangle& box, Point stage);

struct MeteorPath {
    Point from;
    Point to;
};
/// From one half of the sky down to the other.
MeteorPath DrawMeteorPath(double meteorHeight, Point stage);

}   // namespace Brastel
