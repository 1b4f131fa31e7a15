/*
 * Draws random start times and travel times from the ranges of a schedule.
 */
#include "Brastel/Animation/Games/Shared/LaunchSchedule.h"

#include "Brastel/Names.h"
#include "Platform/Core/Random.h"

namespace Brastel {

std::vector<double> LaunchSchedule::StartTimes(int count) const {
    std::vector<double> times;
    int joinCount = 0;
    while (std::ssize(times) < count) {
        if (times.empty()) {
            times.push_back(firstStart);
        } else if (joinCount < joinLimit && RandomChance(joinChance)) {
            ++joinCount;
            times.push_back(times.back());
        } else {
            // A gapBase of 1 gives 0.4 to 1.6 seconds.
            times.push_back(times.back() + 0.4 * RandomBetween(gapBase, gapBase + 3));
        }
    }
    return times;
}

double LaunchSchedule::TravelTime() const {
    const double seconds = travelBase * RandomBetween(0.8, 1);
    // A travelBase of 7 gives 5.6 to 7 seconds, and a sprint cuts that to between 3.36 and 5.6.
    return RandomChance(sprintChance) ? seconds * RandomBetween(0.6, 0.8) : seconds;
}

}   // namespace Brastel
