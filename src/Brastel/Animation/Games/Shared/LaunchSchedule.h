#pragma once

#include <vector>

namespace Brastel {

/// When the things of a tap game set off, one after another, and how long each takes to cross the screen.
///
///     constexpr LaunchSchedule EGGS{.gapBase = 3.5, .joinChance = 0.15, .travelBase = 4, .sprintChance = 0.2};
///     for (const double seconds : EGGS.StartTimes(10))
///         animator().DelayCall([this] { DropEgg(EGGS.TravelTime()); }, seconds);
struct LaunchSchedule {
    double firstStart = 0.3;   // seconds
    double gapBase = 1;        // two starts lie 0.4 × (gapBase … gapBase + 3) seconds apart
    double joinChance = 0;     // that one starts together with the one before it …
    int joinLimit = 3;         // … which happens at most so often in a run
    double travelBase = 7;     // seconds: the slowest crossing; the others take down to 0.8 of it
    double sprintChance = 0;   // a sprinter takes only 0.6 to 0.8 of its time

    std::vector<double> StartTimes(int count) const;
    double TravelTime() const;
};

}   // namespace Brastel
