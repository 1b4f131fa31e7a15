#pragma once

#include "Brastel/Animation/Games/Hunting/NewFisher/FisherSettings.h"

namespace Brastel::NewFisher {

/// How far the child has got with what a level asks for.
class LevelTask {
public:
    explicit LevelTask(const LevelSettings& settings) : settings_(settings), caught_(settings.goals.size()) {}

    void Count(Kind kind, int points);
    bool isDone() const;

    const LevelSettings& settings() const { return settings_; }
    int points() const { return points_; }                            // never below 0
    int caught(std::size_t goal) const { return caught_.at(goal); }   // also more than were asked for

private:
    const LevelSettings& settings_;
    int points_ = 0;
    std::vector<int> caught_;
};

}   // namespace Brastel::NewFisher
