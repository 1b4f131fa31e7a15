/*
 * Checks the rules of the witch and honey games without a running scene. The witch part follows
 * the difficulty through wins and losses and looks at which windows are open and how they are cut
 * out of the wall. The honey part covers the spacing of random drops and the areas of the bee that
 * catch them. Some checks build on the state left by earlier calls, so their order matters.
 */
#include "Brastel/Animation/Games/Arcade/Honey/HoneyRules.h"
#include "Brastel/Animation/Games/Arcade/Witch/WitchRules.h"
#include "Platform/Core/Random.h"

#include <gtest/gtest.h>

namespace Brastel {

TEST(WitchDifficulty, WinsMakeItHarderUpToALimitAndLossesEasier) {
    WitchDifficulty difficulty;
    difficulty.Lost();
    // The difficulty starts at the lowest level, so a loss cannot lower it further.
    EXPECT_EQ(difficulty.currGameLevel, WINDOWS_NUM_4);
    // A win multiplies the time by 0.8. From 0.65536 the next value would be 0.524288, but the
    // time stays where it is.
    for (const double seconds : {1.6, 1.28, 1.024, 0.8192, 0.65536, 0.65536}) {
        difficulty.Won();
        EXPECT_NEAR(difficulty.currSpeed, seconds, 1e-9);
    }
    EXPECT_EQ(difficulty.neededHitsToFinish, 11u);
    for (int game = 0; game < 9; ++game)
        difficulty.Won();
    EXPECT_EQ(difficulty.currGameLevel, WINDOWS_NUM_9);
    difficulty.currSpeed = 1.92;
    difficulty.Lost();
    difficulty.Lost();
    // The first loss gives 1.92 × 1.2 = 2.304. The second would give 2.7648 and leaves the time
    // alone, though the level drops both times, from nine windows to seven.
    EXPECT_NEAR(difficulty.currSpeed, 2.304, 1e-9);
    EXPECT_EQ(difficulty.currGameLevel, WINDOWS_NUM_7);
    EXPECT_EQ(difficulty.neededHitsToFinish, 15u);
}

TEST(WitchPalace, EachLevelWallsUpItsOwnWindows) {
    const std::vector<std::size_t> CLOSED[] = {{0, 2, 4, 6, 8}, {1, 3, 5, 7}, {1, 4, 7}, {1, 7}, {4}, {}};
    // The list needs one entry per valid level, as the level is also its index.
    for (std::uint32_t level = 0; level < WINDOWS_NUM_INVALID; ++level) {
        std::vector<std::size_t> closed;
        for (std::size_t place = 0; place < 9; ++place)
            if (!IsWindowOpen(level, place))
                closed.push_back(place);
        EXPECT_EQ(closed, CLOSED[level]) << level;
    }
    EXPECT_THROW(IsWindowOpen(WINDOWS_NUM_INVALID, 0), std::out_of_range);
}

TEST(WitchPalace, HolesHaveTheShapeOfTheWindowAndLieOnWholePixels) {
    EXPECT_EQ(WindowPlaces(768, 151, 100)[4], (Rectangle{50 + 151 + 107, 340, 151, 100}));
    constexpr Color WALL = 0xFF808080;
    Bitmap window(2, 1);
    // The right pixel has the smallest alpha above zero and still cuts a full hole at x = 59. The
    // other one, left as created, keeps the wall at x = 58.
    window.SetPixel(1, 0, 0x01000000);
    const Ref<Bitmap> cutOut = CutOutWindows(Bitmap(110, 290, WALL), window);
    EXPECT_EQ(cutOut->Pixel(58, 282), WALL);
    EXPECT_EQ(cutOut->Pixel(59, 282), 0u);
}

TEST(HoneyRules, DropsKeepTheirDistanceAndWaitWhileFiveFall) {
    SeedRandom(1);
    DropChance chance(768, 1280);
    for (int step = 0; step < 1000; ++step)
        ASSERT_FALSE(chance.Take(5));
    int shortestGap = 1000;
    // The exchange returns the step of the previous drop. Starting at -1000 makes the first gap at
    // least 1000, so the first drop cannot set the minimum.
    for (int step = 0, last = -1000; step < 50'000; ++step)
        if (chance.Take(4))
            shortestGap = std::min(shortestGap, step - std::exchange(last, step));
    EXPECT_EQ(shortestGap, 55);
}

TEST(HoneyRules, HoneyCountsInTheBasketAndPoisonAlsoOnTheHead) {
    const struct {
        const char* what;
        Point place;
        bool honey, poison;
    } CASES[] = {
        {"basket", {60, 52}, true, true},
        {"head", {100, 2}, false, true},
        {"above the basket", {20, 2}, false, false},
        {"past the basket's rim", {20, 60}, false, false},
        {"beside the basket", {71, 52}, false, false},
    };
    // Both kinds of drop are tried at the same place with the same 4 × 4 size, so only the flag
    // can make the results differ.
    for (const auto& [what, place, honey, poison] : CASES) {
        EXPECT_EQ(HitsBasketBee({place.x, place.y, 4, 4}, true, {0, 0, 135, 160}), honey) << what;
        EXPECT_EQ(HitsBasketBee({place.x, place.y, 4, 4}, false, {0, 0, 135, 160}), poison) << what;
    }
}

}   // namespace Brastel
