/*
 * Checks two car games at two levels: their arithmetic through plain functions and objects, and
 * the shop and the obstacle track as running scenes that are tapped and dragged. The plain tests
 * feed one result into the next call, so a short row of numbers covers a whole series of wins or
 * losses. The scene tests write their picture atlas first, then let time pass and read back
 * opacity, positions and coins. In the shop, the score carries over from one tap to the next, so
 * the order of that table matters.
 */
#include "Brastel/Animation/Games/Arcade/CarObstacles/CarObstaclesActivity.h"
#include "Brastel/Animation/Games/Arcade/CarObstacles/TrackPlanner.h"
#include "Brastel/Animation/Games/Arcade/CarRacing/GameScore.h"
#include "Brastel/Animation/Games/Arcade/CarRacing/RoadSpeed.h"
#include "Brastel/Animation/Games/Arcade/CarRacing/ShopDialog.h"
#include "Platform/Device/MousePointer.h"
#include "tests/Games/GameFixture.h"

#include <set>

namespace Brastel::CarRacing {

TEST(RoadSpeed, FollowsSuccessesAndCrashes) {
    double time = 2.2;
    // The assignment inside the check hands each result to the next call. A success takes off 0.2,
    // and the repeated 0.6 shows the floor.
    for (const double next : {2.0, 1.8, 1.6, 1.4, 1.2, 1.0, 0.8, 0.6, 0.6})
        EXPECT_NEAR(time = TimeAfterSuccess(time), next, 1e-9);
    EXPECT_DOUBLE_EQ(TimeAfterCrash(2.2, 0), 2.5);
    // The second argument can turn the result round: 1.0 with 30 rises by 0.1, while 1.35 with 46
    // falls by 0.05.
    EXPECT_DOUBLE_EQ(TimeAfterCrash(1.0, 30), 1.1);
    EXPECT_DOUBLE_EQ(TimeAfterCrash(1.35, 46), 1.3);
}

TEST(RoadSpeed, AChosenLevelComesBackAsItWas) {
    for (int level = 0; level < 6; ++level)
        EXPECT_EQ(LevelOfTime(TimeOfLevel(level, 6), 6), level);
    // Times outside the range of the levels are clamped to the slowest level, 0, and the fastest,
    // 5.
    EXPECT_EQ(LevelOfTime(3.4, 6), 0);
    EXPECT_EQ(LevelOfTime(0.5, 6), 5);
}

class GameScoreTest : public GameFixture {};

TEST_F(GameScoreTest, ABoughtCarIsPaidOnceAndSurvivesAKill) {
    {
        GameScore score;
        score.SetTotalNumOfCoins(650);
        // Costs 600 of the 650 coins, so 50 remain and the next purchase has to leave both the
        // coins and the selection alone.
        score.Buy(6);
        score.Buy(3);   // too dear now
    }
    // The first score is gone and the stores are closed, so the second one can know the car only
    // from what was saved.
    KeyValueStore::CloseAll();
    const GameScore score;
    EXPECT_EQ(score.TotalNumOfCoins(), 50u);
    EXPECT_EQ(score.SelectedCar(), 6u);
    for (std::uint32_t car = 0; car < GameScore::CAR_COUNT; ++car)
        EXPECT_EQ(score.isUnlocked(car), car < 3 || car == 6) << car;
}

class CarShopTest : public GameFixture {};

TEST_F(CarShopTest, SellsWhatTheCoinsCoverAndClosesEitherWay) {
    std::vector<std::string> names{"car_bg", "selected_car_bg", "car_03", "car_07", "car_08", "coin_600", "coin_700"};
    for (int digit = 0; digit <= 9; ++digit)
        names.push_back("num_" + std::to_string(digit));
    WriteAtlas("assets/global/shop", names);
    GameScore score;
    score.SetTotalNumOfCoins(650);
    ShopDialog shop("shop", score, false);
    // Cars are numbered from 0 but their pictures from 1, so car_07 is car 6. The first tap cannot
    // be paid from 650 coins, the second costs 600, and the last selects the same car again
    // without a charge.
    const struct {
        const char* car;
        bool isDimmed;
        std::uint32_t selected, coins;
    } TAPS[] = {{"car_08", true, 0, 650}, {"car_07", true, 6, 50}, {"car_03", false, 2, 50}, {"car_07", false, 6, 50}};
    for (const auto& [car, isDimmed, selected, coins] : TAPS) {
        int closings = 0;
        shop.ShowDialog([&] { ++closings; });
        RunUntil([&] { return Find(car) != nullptr; });
        Run(1);
        EXPECT_EQ(Find(car)->alpha(), isDimmed ? 0.5 : 1) << car;
        Tap(car);
        EXPECT_EQ(closings, 1) << car;
        EXPECT_EQ(score.SelectedCar(), selected) << car;
        EXPECT_EQ(score.TotalNumOfCoins(), coins) << car;
    }
}

class CarObstaclesTest : public GameFixture {};

TEST_F(CarObstaclesTest, AMouseShowsAHandOverTheVehicleAndALostFingerSteersNowhere) {
    WriteAtlas("assets/global/track/cars_obstacles_activity",
               {"act_car_bg", "finish_line", "go_lt", "go_rt", "obs_1", "obs_2", "obs_3", "car_4", "car_5", "car_6",
                "car_7", "airplane_1", "airplane_2", "airplane_3"});
    Play<CarObstaclesActivity>(
        "<animation_activity id='car_obstacles' folder='track'><fail_sounds/></animation_activity>");
    const Point place = Find("vehicle")->position();
    application().PointerHovers(place);
    application().Step();
    EXPECT_EQ(MousePointer::form(), MousePointer::Form::HAND);

    // The signed distance points to the middle, so there is room for the drag whichever side the
    // vehicle starts on.
    const double towardsTheMiddle = place.x < STAGE_WIDTH / 2 ? 200 : -200;
    Finger(1).Down(place).By(towardsTheMiddle, 0);
    LeaveAndReturn();
    Run(0.1);
    EXPECT_EQ(Find("vehicle")->position(), place);
    Finger(2).Drag(place, {{towardsTheMiddle, 0}});
    // Dividing by the signed distance serves both directions: above 1 means the same way as the
    // finger and further than its 200 units.
    EXPECT_GT((Find("vehicle")->x() - place.x) / towardsTheMiddle, 1);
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
                // The condition groups as (first row or top at 0.25), so those rows allow no shift
                // above 0 and the others up to 0.15.
                EXPECT_LE(block.shift, index == 0 || row.top == 0.25 ? 0 : 0.15);
            }
            // The set counts distinct lanes, so two blocks in one lane count once.
            EXPECT_TRUE(lanes.size() == 2 || lanes.size() == 3);
            EXPECT_FALSE(std::ranges::all_of(row.blocks, &TrackPlanner::Block::isParkedCar));
            EXPECT_TRUE(index > 0 || lanes.size() == 2 || lanes.contains(3));
        }
    }
}

TEST(TrackPlanner, GrowsHarderWithWinsAndEasierWithLosses) {
    TrackPlanner planner;
    // A win takes 0.2 off the chance down to 0.1, and a loss adds 0.15 up to 0.9: after 0.85 the
    // sum would be 1.0.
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
