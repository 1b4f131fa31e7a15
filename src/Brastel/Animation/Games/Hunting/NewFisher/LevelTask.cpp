/*
 * Counts catches towards a level's goals or points, with caught_ running parallel to the settings'
 * goals.
 */
#include "Brastel/Animation/Games/Hunting/NewFisher/LevelTask.h"

#include <algorithm>

namespace Brastel::NewFisher {

void LevelTask::Count(Kind kind, int points) {
    // A loss is not carried over: 3 points and a catch of -5 give 0, and +2 then gives 2.
    points_ = std::max(0, points_ + points);
    const auto goal = std::ranges::find(settings_.goals, kind, &Goal::fish);
    if (goal != settings_.goals.end())
        ++caught_[goal - settings_.goals.begin()];
}

bool LevelTask::isDone() const {
    if (!settings_.hasGoals())
        return points_ >= settings_.points;
    // Both lists have the same length, so goals are compared in pairs: 3 and 1 caught for 2 and 2
    // is not done.
    return std::ranges::equal(caught_, settings_.goals,
                              [](int caught, const Goal& goal) { return caught >= goal.goal; });
}

}   // namespace Brastel::NewFisher
