/*
 * Builds a race track row by row from the bottom strip up to the finish strip, choosing blocked
 * lanes and then filling them. The last lane order and the chance of two-obstacle rows outlive a
 * race, and Learn shifts that chance for the next Plan.
 */
#include "Brastel/Animation/Games/Arcade/CarObstacles/TrackPlanner.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Random.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr double FIRST_ROW = 0.8;
constexpr double ROW_STEP = 0.6;
constexpr double LOWEST_ROW = 0.25;
constexpr double GREATEST_SHIFT = 0.15;

}   // namespace

TrackPlanner::Track TrackPlanner::Plan(double finishLineHeight) {
    Track track{};
    double top = FIRST_ROW;
    int blocked = LANES;
    for (int strip = 0; strip < FINISH_STRIP;) {
        blocked = ChooseLanes(blocked);
        track.rows.push_back(FillRow(strip, top, blocked));
        top += ROW_STEP;
        // Past the top of a strip the rest counts in the next one: 0.8 + 0.6 = 1.4 becomes 0.4 in
        // strip 1.
        if (top >= 1) {
            ++strip;
            top -= 1;
        }
        top = std::max(top, LOWEST_ROW);
    }
    // The finish line lies half a step below where the next row would have stood.
    top -= ROW_STEP / 2;
    track.finishTop = top < 0 ? finishLineHeight : top;
    return track;
}

/// A lane that was free before is likely to be blocked now, so that the child has to steer.
int TrackPlanner::ChooseLanes(int blockedBefore) {
    std::copy(order_.begin() + blockedBefore, order_.end(), savedFree_.begin() + blockedBefore);
    const int blocked = RandomChance(twoObstaclesChance_) ? 2 : 3;
    Utils::RandomizeVector(order_);
    // With lanes 2 and 3 free before and a new order 0 1 2 3, two swaps give 2 3 0 1, so 0 and 1
    // are free now.
    for (int free = blocked, swapped = 0; free < LANES; ++free)
        if (std::count(savedFree_.begin() + blocked, savedFree_.end(), order_[free]) > 0)
            std::swap(order_[free], order_[swapped++]);
    return blocked;
}

TrackPlanner::Row TrackPlanner::FillRow(int strip, double top, int blocked) const {
    Row row{strip, top, {}};
    bool hasObstacle = false;
    for (int place = 0; place < blocked; ++place) {
        // The last place must be an obstacle if the row has only parked cars so far.
        const bool isObstacle = RandomChance(0.5) || (!hasObstacle && place == blocked - 1);
        hasObstacle |= isObstacle;
        const std::string texture =
            isObstacle ? "obs_" + std::to_string(RandomInteger(1, 3)) : "car_" + std::to_string(RandomInteger(4, 7));
        // Rows start no lower than LOWEST_ROW, so the limit is not negative: a row at 0.3 sinks by
        // 0.05 at most.
        const double shift = strip == 0 ? 0 : RandomNumber() * std::min(GREATEST_SHIFT, top - LOWEST_ROW);
        row.blocks.push_back({order_[place], !isObstacle, texture, shift});
    }
    return row;
}

void TrackPlanner::Learn(bool hasWon) {
    twoObstaclesChance_ = hasWon ? std::max(0.1, twoObstaclesChance_ - 0.2) : std::min(0.9, twoObstaclesChance_ + 0.15);
}

}   // namespace Brastel
