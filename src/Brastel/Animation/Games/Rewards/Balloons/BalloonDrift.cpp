/*
 * Plans where each balloon starts, how it turns and how long it sinks, as plain numbers that are
 * ready to be animated.
 */
#include "Brastel/Animation/Games/Rewards/Balloons/BalloonDrift.h"

#include "Platform/Core/Random.h"

#include <cmath>

namespace Brastel {

namespace {
constexpr double FULL_SCREEN_ANIMATION_TIME = 5;   // seconds for one height of the screen
}

std::vector<BalloonDrift> BalloonSky::Drifts(const Rectangle& screen, const Rectangle& balloon, double scale) const {
    const double step = 0.9 * balloon.width;
    const double rowCount = balloonCount * step / screen.width;
    const double left = std::fmod(screen.width, step) / 2;
    // For 20 balloons of 100 by 120 on a screen 1000 wide, step is 90, rowCount 1.8 and top -336.
    // The last one starts at -130.8, still out of sight.
    const double top = -(rowCount + 1) * balloon.height;

    std::vector<BalloonDrift> drifts;
    for (int i = 0; i < balloonCount; ++i) {
        BalloonDrift& drift = drifts.emplace_back();
        drift.from = {left + std::fmod(i * step, screen.width), top + i * step / screen.width * balloon.height};
        drift.firstRotation = RandomBetween(0, 2 * PI);
        drift.scale = scale * RandomBetween(minScale, maxScale);
        const double direction = RandomChance(0.1) ? -1 : 1;
        // With scale 1, a balloon at 0.6 strays 0.4 widths to the side, and one at 1 not at all.
        drift.to = {drift.from.x + direction * (scale - drift.scale) * balloon.width, screen.height + balloon.height};
        drift.lastRotation = RandomBetween(0, 2 * PI);
        // Time grows with the way, which keeps the speed equal.
        drift.seconds = (drift.to.y - drift.from.y) / screen.height * FULL_SCREEN_ANIMATION_TIME;
        drift.delay = RandomBetween(0, 0.5);
    }
    return drifts;
}

}   // namespace Brastel
