#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"

#include <vector>

namespace Brastel {

/// The way of one floating balloon down the screen. Places are those of its middle, in pixels.
struct BalloonDrift {
    Point from;
    Point to;
    double scale = 1;
    double firstRotation = 0;
    double lastRotation = 0;
    double delay = 0;
    double seconds = 0;
};

/// A sky full of balloons: they wait above the screen in slanting rows, and all sink at the same speed.
struct BalloonSky {
    int balloonCount = 1;
    double minScale = 0.5;
    double maxScale = 1;

    /// Both rectangles are sizes in pixels; `scale` is the one at which a balloon has that size.
    std::vector<BalloonDrift> Drifts(const Rectangle& screen, const Rectangle& balloon, double scale) const;
};

}   // namespace Brastel
