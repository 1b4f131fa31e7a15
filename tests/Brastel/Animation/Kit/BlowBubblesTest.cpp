/*
 * Tests bubbles that rise over the stage and pay coins when they are popped. They run on the
 * fixture's `own` animator and pay into its counter, which begins at 100. `Blow` starts a round,
 * `PopOne` waits for a bubble within reach and taps it, and `ends` counts the finished rounds.
 */
#include "Brastel/Animation/Kit/BlowBubbles.h"

#include "KitFixture.h"

namespace Brastel {
namespace {

class BlowBubblesTest : public KitFixture {
protected:
    void Blow(std::uint32_t count, const std::vector<std::uint32_t>& content) {
        bubbles = std::make_unique<BlowBubbles>(*own, *atlas.Atlas(), count, counter, [this] { ++ends; });
        bubbles->Start(content);
    }
    /// The topmost one that is whole and well on the screen.
    DisplayObject* Rising() {
        for (const Ref<DisplayObject>& child : stage().children())
            if (const auto* const bubble = dynamic_cast<Container*>(child.get()))
                if (bubble->ChildByName("bubble") && bubble->touchable() && bubble->y() < STAGE_HEIGHT - 100)
                    return child.get();
        return nullptr;
    }
    void PopOne() {
        // Waits at most 300 steps of 1/60 s, which is 5 s.
        for (int step = 0; step < 300 && !Rising(); ++step)
            Run(1.0 / 60);
        ASSERT_TRUE(Rising());
        // Taken once for both taps, as the first one pops the bubble and `Rising` might then find
        // another.
        const Point middle = Rising()->StageBounds().center();
        for (int tap = 0; tap < 2; ++tap) {   // the second must not pay again
            application().TouchBegan(1, middle);
            application().TouchEnded(1, middle);
        }
        Run(1.0 / 60);
    }

    std::unique_ptr<BlowBubbles> bubbles;
    int ends = 0;
};

TEST_F(BlowBubblesTest, EachPoppedBubblePaysOnceAndItsCoinsMayLandAfterTheEnd) {
    Blow(10, {0, 0, 1});
    for (std::uint32_t popped = 1; popped <= 10; ++popped) {
        PopOne();
        EXPECT_EQ(counter->Value(), 100 + 2 * popped);
    }
    Run(0.3);
    EXPECT_EQ(ends, 1);
    EXPECT_EQ(bubbles->CollectedCoins(), 20);
    // A pop pays two coins at once, but this number follows only as they land, so it still lags
    // behind the 20.
    EXPECT_LT(bubbles->SuccessBlow(), 20);
    own->Pause();   // the result shows
    Run(2);
    EXPECT_EQ(bubbles->SuccessBlow(), 20);
    EXPECT_EQ(Shown(), "00120");
    EXPECT_EQ(stage().childCount(), 1);
}

TEST_F(BlowBubblesTest, LeftAloneTheyFlyAwayButNotDuringAPause) {
    Blow(3, {0, 0});
    Run(1);
    own->Pause();
    // Of these seconds none may count: 1 s before the pause and 10 s after it see the bubbles off.
    Run(11);
    EXPECT_EQ(ends, 0);
    own->Resume();
    Run(10);
    EXPECT_EQ(ends, 1);
    EXPECT_EQ(counter->Value(), 100);
    EXPECT_EQ(stage().childCount(), 1);

    Blow(0, {0, 1});
    EXPECT_EQ(ends, 2) << "nobody waits for no bubbles";
}

TEST_F(BlowBubblesTest, OnAScreenThatLiesOnItsSideTheyAreGoneSooner) {
    stage().Resize(STAGE_HEIGHT, STAGE_WIDTH);
    // Repeated, because the time differs from bubble to bubble. Each one must last longer than 1.6
    // s and be gone by 4.8 s.
    for (int bubble = 1; bubble <= 20; ++bubble) {
        Blow(1, {1});
        Run(1.6);
        ASSERT_EQ(ends, bubble - 1);
        Run(3.2);   // upright, every other one takes longer
        ASSERT_EQ(ends, bubble);
    }
}

TEST_F(BlowBubblesTest, TheyGoWithTheirGameAndTheCoinsStay) {
    Blow(10, {0, 0, 1});
    Run(2.1);
    PopOne();
    // Destroyed in the middle of a round, it must not call the end, but the two coins already paid
    // still reach the display.
    bubbles.reset();
    Run(3);
    EXPECT_EQ(stage().childCount(), 1);
    EXPECT_EQ(Shown(), "00102");
    EXPECT_EQ(ends, 0);
}

}   // namespace
}   // namespace Brastel
