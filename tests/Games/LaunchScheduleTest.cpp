#include "Brastel/Animation/Games/Shared/LaunchSchedule.h"

#include "Brastel/Names.h"
#include "Platform/Core/Random.h"

#include <gtest/gtest.h>

#include <algorithm>

namespace Brastel {

TEST(LaunchSchedule, GapsFillTheirRangeAndJoinsKeepTheirLimit) {
    const struct {
        LaunchSchedule schedule;
        double shortestGap, longestGap;
        int joinCount;
    } CASES[] = {
        {{}, 0.4, 1.6, 0},
        {{.joinChance = 0.33}, 0.4, 1.6, 3},
        {{.firstStart = 1, .gapBase = 3, .joinChance = 1, .joinLimit = 5}, 1.2, 2.4, 5},
    };
    SeedRandom(1);
    for (const auto& [schedule, shortestGap, longestGap, joinCount] : CASES) {
        const std::vector<double> times = schedule.StartTimes(1000);
        std::vector<double> gaps;
        for (std::size_t i = 1; i < times.size(); ++i)
            gaps.push_back(times[i] - times[i - 1]);
        EXPECT_EQ(times.at(0), schedule.firstStart);
        EXPECT_EQ(std::erase(gaps, 0.0), joinCount);
        EXPECT_NEAR(std::ranges::min(gaps), shortestGap, 0.02);
        EXPECT_NEAR(std::ranges::max(gaps), longestGap, 0.02);
    }
}

TEST(LaunchSchedule, SomeSprint) {
    SeedRandom(1);
    std::vector<double> times(4000);
    std::ranges::generate(times, [] { return LaunchSchedule{.sprintChance = 0.15}.TravelTime(); });
    EXPECT_NEAR(std::ranges::count_if(times, [](double seconds) { return seconds < 5.6; }), 600, 60);
    EXPECT_NEAR(std::ranges::min(times), 7 * 0.8 * 0.6, 0.1);
    EXPECT_NEAR(std::ranges::max(times), 7, 0.01);
}

}   // namespace Brastel
