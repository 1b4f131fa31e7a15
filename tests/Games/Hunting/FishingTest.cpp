/*
 * Checks the rules of the fishing games without a stage: when a level's task is done, what each
 * kind of fish is worth, what a pond holds, and how ponds grow from level to level. The objects
 * are built directly and fed by hand, so no app or files are needed.
 */
#include "Brastel/Animation/Games/Hunting/FisherScene/PondRules.h"
#include "Brastel/Animation/Games/Hunting/NewFisher/LevelTask.h"
#include "Platform/Core/Random.h"

#include <gtest/gtest.h>

namespace Brastel::NewFisher {

TEST(FishingTask, IsDoneAtTheCatchThatCompletesIt) {
    struct Catch {
        Kind kind;
        int points;
    };
    const struct {
        const char* what;
        int level;
        std::vector<Catch> catches;
    } CASES[] = {
        {"exactly the points", 1, {{1, 10}, {2, 10}, {1, 10}}},
        {"points never fall below nothing", 1, {{13, -10}, {1, 10}, {1, 10}, {1, 10}}},
        {"a bad fish takes some away", 1, {{1, 20}, {10, -5}, {1, 10}, {1, 5}}},
        {"neither other kinds nor a surplus help", 2, {{4, 99}, {1, 0}, {1, 0}, {1, 0}, {2, 0}, {2, 0}, {2, 0}}},
        {"goals in the other order", 2, {{2, 0}, {2, 0}, {2, 0}, {1, 0}, {1, 0}}},
    };
    // The task must be open before every catch and done after the last, so each list has to reach
    // its goal with its final entry. In the second case -10 leaves the score at 0, and three
    // catches of 10 then make 30; a score kept at -10 would end at 20.
    for (const auto& [what, level, catches] : CASES) {
        LevelTask task(FisherSettings::GetSettingeByLevel(level));
        for (const auto& [kind, points] : catches) {
            EXPECT_FALSE(task.isDone()) << what;
            task.Count(kind, points);
        }
        EXPECT_TRUE(task.isDone()) << what;
    }
}

TEST(FisherSettings, ReadsWhatEachKindIsWorth) {
    const auto scores = FisherSettings::FishesPoints(XmlElement::Parse(R"(<figures>
        <a id="1" points="-5"/> <a id="2" points="12abc" point_type="Coins"/> <a id="3" point_type="coin"/></figures>)"));
    // Digits before other text still count, so "12abc" gives 12, and missing points give 0. The
    // type "coin" is not recognised and leaves the default.
    EXPECT_EQ(scores, (std::map<Kind, HuntScore>{{1, {-5}}, {2, {12, ScoreType::COINS}}, {3, {0}}}));
}

TEST(FishingPond, AlwaysHoldsWhatTheCloudAsksFor) {
    // The draw is random, so it is repeated, and the fixed seed makes a failure repeatable.
    SeedRandom(1);
    for (int round = 0; round < 50; ++round) {
        EXPECT_EQ(PondDeal::Draw(4, 5, 5).wantedCount(), 2);
        EXPECT_EQ(PondDeal::Draw(5, 2, 2).wantedCount(), 3);
        EXPECT_GE(PondDeal::Draw(4, 20, 0).wantedCount(), 1);
    }
}

TEST(FishingPond, FillsUpAndBeginsAgainWithSix) {
    PondProgress progress(4, true);
    std::vector<int> counts;
    // The count is noted before each level is finished. The call that ends the loop has already
    // set the pond back, which is why six fishes are expected afterwards and not 14.
    do
        counts.push_back(progress.numFishes());
    while (progress.FinishLevel());
    EXPECT_EQ(counts, (std::vector{4, 6, 8, 10, 12, 14}));
    EXPECT_EQ(progress.numFishes(), 6);
    EXPECT_EQ(progress.fishSpeed(), 10);
}

TEST(FishingPond, GetsFasterWhenItIsFullAndLevelsDoNotFollowEachOther) {
    PondProgress progress(12, false);
    // Without levels that follow each other, FinishLevel keeps returning false, and the pond stays
    // at 14 instead of starting again.
    for (int level = 0; level < 10; ++level)
        EXPECT_FALSE(progress.FinishLevel());
    EXPECT_EQ(progress.numFishes(), 14);
    EXPECT_EQ(progress.fishSpeed(), 4);
}

}   // namespace Brastel::NewFisher
