#include "Brastel/Animation/Games/Arcade/CarObstacles/TrackPlanner.h"
#include "Brastel/Animation/Games/Arcade/CarRacing/GameScore.h"
#include "Brastel/Animation/Games/Arcade/CarRacing/RoadSpeed.h"
#include "tests/Games/GameFixture.h"

#include <set>

namespace Brastel::CarRacing {

TEST(RoadSpeed, FollowsSuccessesAndCrashes) {
    double time = 2.2;
    for (const double next : {2.0, 1.8, 1.6, 1.4, 1.2, 1.0, 0.8, 0.6, 0.6})
        EXPECT_NEAR(time = TimeAfterSuccess(time), next, 1e-9);
    EXPECT_DOUBLE_EQ(TimeAfterCrash(2.2, 0), 2.5);
    EXPECT_DOUBLE_EQ(TimeAfterCrash(1.0, 30), 1.1);
    EXPECT_DOUBLE_EQ(TimeAfterCrash(1.35, 46), 1.3);
}

TEST(RoadSpeed, AChosenLevelComesBackAsItWas) {
    for (int level = 0; level < 6; ++level)
        EXPECT_EQ(LevelOfTime(TimeOfLevel(level, 6), 6), level);
    EXPECT_EQ(LevelOfTime(3.4, 6), 0);
    EXPECT_EQ(LevelOfTime(0.5, 6), 5);
}

class GameScoreTest : public GameFixture {};

TEST_F(GameScoreTest, ABoughtCarIsPaidOnceAndSurvivesAKill) {
    {
        GameScore score;
        score.SetTotalNumOfCoins(650);
        score.Buy(6);
        score.Buy(3);   // too dear now
    }
    KeyValueStore::CloseAll();
    const GameScore score;
    EXPECT_EQ(score.TotalNumOfCoins(), 50u);
    EXPECT_EQ(score.SelectedCar(), 6u);
    for (std::uint32_t car = 0; car < GameScore::CAR_COUNT; ++car)
        EXPECT_EQ(score.isUnlocked(car), car < 3 || car == 6) << car;
}

TEST(TrackPlanner, EveryRowHasItsPlaceAnObstacleAndAWayThrough) {
    const std::vector<std::pair<int, double>> PLACES{{0, 0.8},  {1, 0.4},  {1, 1},    {2, 0.6},  {3, 0.25},
                                                     {3, 0.85}, {4, 0.45}, {5, 0.25}, {5, 0.85}, {6, 0.45}};
    for (int race = 0; race < 200; ++race) {
        const TrackPlanner::Track track = TrackPlanner().Plan(0.07);
        EXPECT_EQ(track.finishTop, 0.07);
        ASSERT_EQ(track.rows.size(), PLACES.size());
        for (std::size_t index = 0; index < PLACES.size(); ++index) {
            const TrackPlanner::Row& row = track.rows[index];
            EXPECT_EQ(row.strip, PLACES[index].first);
            EXPECT_NEAR(row.top, PLACES[index].second, 1e-9);
            std::set<int> lanes;
            for (const TrackPlanner::Block& block : row.blocks) {
                lanes.insert(block.lane);
                EXPECT_LE(block.shift, index == 0 || row.top == 0.25 ? 0 : 0.15);
            }
            EXPECT_TRUE(lanes.size() == 2 || lanes.size() == 3);
            EXPECT_FALSE(std::ranges::all_of(row.blocks, &TrackPlanner::Block::isParkedCar));
            EXPECT_TRUE(index > 0 || lanes.size() == 2 || lanes.contains(3));
        }
    }
}

TEST(TrackPlanner, GrowsHarderWithWinsAndEasierWithLosses) {
    TrackPlanner planner;
    for (const double chance : {0.7, 0.5, 0.3, 0.1, 0.1}) {
        planner.Learn(true);
        EXPECT_NEAR(planner.twoObstaclesChance(), chance, 1e-9);
    }
    for (const double chance : {0.25, 0.4, 0.55, 0.7, 0.85, 0.9}) {
        planner.Learn(false);
        EXPECT_NEAR(planner.twoObstaclesChance(), chance, 1e-9);
    }
}

}   // namespace Brastel::CarRacing
