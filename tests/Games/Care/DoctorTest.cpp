/*
 * Checks the layout and the touch rules of the doctor game at their limits, then plays strokes
 * along a seam and rubs a spot away. The seam and the rubbing keep state between calls, so their
 * tests feed them whole sequences and look at what came of them.
 */
#include "Brastel/Animation/Games/Care/Doctor/DoctorRules.h"
#include "Brastel/Animation/Games/Care/Doctor/Rubbing.h"
#include "tests/Games/GameFixture.h"

namespace Brastel {

TEST(DoctorLayout, IsCutToWholePixelsAboveTheBanner) {
    const DoctorLayout layout(768, 1280, 1, 100);
    EXPECT_EQ(layout.toolsBox, (Rectangle{468, 0, 300, 1180}));
    EXPECT_EQ(layout.shelves,
              (std::array<Rectangle, 4>{
                  {{470, 531, 146, 12}, {620, 531, 146, 12}, {470, 1121, 146, 12}, {620, 1121, 146, 12}}}));
    // The tools end 35 above their shelves: 284 + 212 = 496 over 531, and 732 + 354 = 1086 over
    // 1121.
    EXPECT_EQ(layout.tools, (std::array<Rectangle, 4>{
                                {{498, 284, 90, 212}, {648, 142, 90, 354}, {513, 732, 90, 354}, {670, 732, 90, 354}}}));
    EXPECT_NEAR(layout.hand.y, 286.95, 0.01);
    EXPECT_NEAR(layout.hand.width, 438, 0.01);
}

TEST(DoctorRules, ExactlyEnoughIsNotEnough) {
    // An overlap of 5 x 10 is just half of the small rectangle and misses; 6 x 10 hits. The third
    // check swaps the two: it is the smaller one that counts, whichever comes first.
    EXPECT_FALSE(ToolHits({-5, 0, 10, 10}, {0, 0, 100, 100}));
    EXPECT_TRUE(ToolHits({-4, 0, 10, 10}, {0, 0, 100, 100}));
    EXPECT_TRUE(ToolHits({0, 0, 100, 100}, {-4, 0, 10, 10}));
    // At 20 the plaster covers 80 % of the wound, at 19 it covers 81 %.
    EXPECT_FALSE(PlasterSticks({20, 0, 200, 200}, {0, 0, 100, 100}));
    EXPECT_TRUE(PlasterSticks({19, 0, 200, 200}, {0, 0, 100, 100}));
}

TEST(Seam, AStitchTakesOneStrokeFromEndToEnd) {
    constexpr int LIFT = -1;
    // Circles 0 to 2 belong to the first stitch and 3 to 5 to the second, with 1 and 4 as the
    // middles. A stitch counts when its end is reached by way of its middle, from the other end.
    const struct {
        const char* what;
        std::vector<int> circles, sewn;
    } CASES[] = {
        {"downwards, lingering", {0, 0, 1, 1, 2}, {0}},
        {"upwards", {5, 4, 3}, {1}},
        {"past the middle", {0, 2}, {}},
        {"from the middle", {1, 2}, {}},
        {"turning back", {0, 1, 0, 2}, {}},
        {"lifted half way", {0, 1, LIFT, 2}, {}},
        {"only once", {0, 1, 2, 1, 0}, {0}},
        {"a half goes on in the next stitch", {2, 1, 4, 3}, {1}},
        {"but not straight to its end", {2, 1, 3}, {}},
    };
    for (const auto& [what, circles, expected] : CASES) {
        Seam seam({{0, 0, 70, 70}, {200, 0, 70, 70}});
        std::vector<int> sewn;
        for (const int circle : circles) {
            if (circle == LIFT)
                seam.Lift();
            else if (const std::optional<int> stitch = seam.Reach(seam.circle(circle)))
                sewn.push_back(*stitch);
        }
        EXPECT_EQ(sewn, expected) << what;
    }
}

class RubbingTest : public GameFixture {};

TEST_F(RubbingTest, ASpotWaitsForTheToolUntilItIsNearlyGone) {
    const Ref<Animator> animator = Create<Animator>();
    const Ref<Image> spot = Create<Image>(Texture::FromBitmap(*Create<Bitmap>(10, 10)));
    int ends = 0;
    Rubbing rubbing(*animator, {spot}, Rubbing::Vanishing::FADE, [&ends] { ++ends; });
    // Rubs for the given time, then takes the tool away and waits five seconds, in which a spot
    // that is not nearly gone must stay as it is.
    const auto rub = [&](double seconds) {
        rubbing.RubAt({0, 0, 10, 10});
        animator->AdvanceTime(seconds);
        rubbing.RubAt({50, 50, 10, 10});
        animator->AdvanceTime(5);
    };
    rub(0.6);
    EXPECT_NEAR(spot->alpha(), 0.4, 0.001);
    // Brings the rubbing to 0.75 seconds and the alpha to 0.25. From there the spot vanishes by
    // itself during the wait.
    rub(0.15);
    EXPECT_EQ(ends, 1);
    rub(2);
    EXPECT_EQ(ends, 1);
}

}   // namespace Brastel
