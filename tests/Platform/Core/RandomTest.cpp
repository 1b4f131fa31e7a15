/*
 * Checks that drawing from a list reaches all its elements, and that particles leave the game's
 * sequence of random numbers untouched.
 */
#include "Platform/Core/Random.h"

#include "Platform/Display/ParticleSystem.h"

#include <gtest/gtest.h>

#include <set>
#include <string>
#include <vector>

namespace Platform {

TEST(Random, EveryElementGetsItsTurnAndAnEmptyListIsRefused) {
    // With a fixed seed the hundred draws are the same in every run, so the result cannot vary by
    // chance.
    SeedRandom(1);
    std::set<std::string> chosen;
    for (int draw = 0; draw < 100; ++draw)
        chosen.insert(RandomElement(std::vector<std::string>{"cat", "fox", "owl"}));
    EXPECT_EQ(chosen, (std::set<std::string>{"cat", "fox", "owl"}));

    const std::vector<int> nothing;
    EXPECT_THROW(RandomElement(nothing), std::out_of_range);
}

TEST(Random, SparklesDoNotChangeWhatAGameDeals) {
    SeedRandom(2);
    const double dealt = RandomNumber();

    SeedRandom(2);
    const auto sparkles = Create<ParticleSystem>(ParticleDescription(), nullptr);
    sparkles->Start();
    sparkles->AdvanceTime(0.5);
    // Without particles the comparison below would prove nothing.
    ASSERT_GT(sparkles->particleCount(), 0);
    EXPECT_EQ(RandomNumber(), dealt);
}

}   // namespace Platform
