#pragma once

#include <algorithm>
#include <cmath>

/// The speed of the race is a time: the seconds in which the road moves by the height of the stage.
namespace Brastel::CarRacing {

constexpr int TOTAL_GAME_TIME_IN_SEC = 45;
constexpr double MAX_TIME_TO_COMPLETE_STAGE_HEIGHT = 2.2;
constexpr double MIN_TIME_TO_COMPLETE_STAGE_HEIGHT = 0.5;
constexpr double STEPS_PER_SECOND = 60;

inline double TimePerLevel(int levels) {
    return (MAX_TIME_TO_COMPLETE_STAGE_HEIGHT - MIN_TIME_TO_COMPLETE_STAGE_HEIGHT) / levels;
}

/// Level 0 is the slowest.
inline double TimeOfLevel(int level, int levels) {
    return MAX_TIME_TO_COMPLETE_STAGE_HEIGHT - level * TimePerLevel(levels);
}

inline int LevelOfTime(double time, int levels) {
    const double level = std::round((MAX_TIME_TO_COMPLETE_STAGE_HEIGHT - time) / TimePerLevel(levels));
    return int(std::clamp(level, 0.0, levels - 1.0));
}

inline double TimeAfterSuccess(double time) {
    return time - 0.2 >= MIN_TIME_TO_COMPLETE_STAGE_HEIGHT ? time - 0.2 : time;
}

/// The sooner the crash, the slower the next race.
inline double TimeAfterCrash(double time, int secondsDriven) {
    const int secondsLeft = std::max(TOTAL_GAME_TIME_IN_SEC - secondsDriven, 0);
    return std::trunc((time + secondsLeft / 150.0) * 10) / 10;
}

}   // namespace Brastel::CarRacing
