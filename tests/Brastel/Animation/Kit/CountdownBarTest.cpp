/*
 * Drives a lying and an upright countdown bar with the fixture's pausable animator and checks time
 * left, visible fill, end callbacks, falling stars and the warning sound. Short stretches go
 * through the whole app with Run, while long ones move only the bar's animator with AdvanceTime.
 * The bars can be started with different callbacks, and the ends counter is shared by the tests
 * that count how often time runs out.
 */
#include "Brastel/Animation/Kit/TimeProgressBar.h"
#include "Brastel/Animation/Kit/TimeProgressBarVertical.h"
#include "KitFixture.h"

namespace Brastel {
namespace {

class CountdownBarTest : public KitFixture {
protected:
    /// Whether the fill is seen at these shares of its width and height.
    static bool isFilledAt(CountdownBar& bar, double across, double down) {
        // Child 1 is the fill. Its bounds are taken as the whole area, and HitTest gives null
        // where the fill is hidden, so the shares stay comparable as the bar moves.
        DisplayObject& fill = *bar.ChildAt(1);
        const Rectangle all = fill.OwnBounds();
        return fill.HitTest({all.x + across * all.width, all.y + down * all.height}) != nullptr;
    }
    int ends = 0;
};

TEST_F(CountdownBarTest, TheLyingBarFillsFromTheLeftAndRestsInEveryPause) {
    const auto bar = Create<TimeProgressBar>(*atlas.Atlas(), *own, 90, 0);
    bar->Pause();
    bar->Resume();
    EXPECT_FALSE(bar->HasStarted()) << "a pause before the start does not start it";
    bar->Start(
        stage(), [&](bool isFailed, bool hasNoLives) { ends += isFailed && !hasNoLives; }, 4);
    EXPECT_FALSE(isFilledAt(*bar, 0.05, 0.5));
    Run(2);
    EXPECT_TRUE(isFilledAt(*bar, 0.45, 0.5));
    EXPECT_FALSE(isFilledAt(*bar, 0.55, 0.5));

    bar->Pause();
    // Pauses are not counted: one Resume is enough after two of them.
    bar->Pause();
    EXPECT_FALSE(bar->HasStarted());
    Run(1);
    bar->Resume();
    // The bar is now running but its animator is not, so this second costs no time either and 2 of
    // the 4 s are left.
    own->Pause();
    Run(1);
    own->Resume();
    EXPECT_NEAR(bar->GetRemainingTime(), 2, 1e-6);

    const DisplayObject& clock = *bar->ChildByName("clock");
    const double resting = clock.scale();
    Run(1.95);
    EXPECT_GT(clock.scale(), resting);
    EXPECT_EQ(ends, 0);
    Run(6);
    EXPECT_EQ(ends, 1);
    EXPECT_FALSE(bar->HasStarted());
    EXPECT_DOUBLE_EQ(clock.scale(), resting);
}

TEST_F(CountdownBarTest, TimeIsAddedASecondAStepAlsoAfterTheEnd) {
    const auto bar = Create<TimeProgressBarVertical>(*atlas.Atlas(), *own, 40, 0);
    bar->Start(stage(), [&] { ++ends; });
    EXPECT_TRUE(isFilledAt(*bar, 0.5, 0.95));
    own->AdvanceTime(40);
    EXPECT_EQ(ends, 1);

    bar->AddTime(19.5);
    EXPECT_TRUE(bar->HasStarted());
    // The 19.5 s are rounded up to 20 and handed back one second a step, so 20 steps of 1/60 s
    // fill half of the 40 s bar.
    Run(20.0 / 60);
    EXPECT_NEAR(bar->GetRemainingTime(), 20, 1e-6);
    EXPECT_TRUE(isFilledAt(*bar, 0.5, 0.4));
    EXPECT_FALSE(isFilledAt(*bar, 0.5, 0.8));
    bar->AddTime(0.5);   // it has had that already
    Run(1.0 / 60);
    Run(1);
    EXPECT_NEAR(bar->GetActualTime(), 21, 1e-6);
    own->AdvanceTime(19);
    EXPECT_EQ(ends, 2);
}

TEST_F(CountdownBarTest, StarsFallDueByTheShareOfTimeAndTheWarningSoundsOnce) {
    const std::uint32_t set = soundMngr().NewVirtalSceneId();
    const std::uint32_t warning = soundMngr().AddSound("coin.mp3", set);
    soundMngr().LoadSounds(set);
    RunUntilIdle();
    const int playing = SoundDevice::instance().playingCount();
    const auto bar = Create<TimeProgressBarVertical>(*atlas.Atlas(), *own, 100, 0, 5, &soundMngr(), warning);
    int stars = 0;
    bar->Start(stage(), nullptr, [&] { ++stars; });
    const struct {
        double seconds;
        bool areStarsOn;
        // The seconds add up to 9, 11, 39, 69, 71 and 91 of 100. Passing true to setStarDisable
        // lets stars fall: with false the count stays 3 at 69 s, and with true it is 5 at 71 s.
        int stars, sounds;
    } STEPS[] = {{9, true, 0, 0},   {2, true, 1, 0}, {28, true, 3, 0},
                 {30, false, 3, 0}, {2, true, 5, 1}, {20, true, 5, 1}};
    for (const auto& step : STEPS) {
        bar->setStarDisable(step.areStarsOn);
        own->AdvanceTime(step.seconds);
        EXPECT_EQ(stars, step.stars) << bar->GetActualTime();
        EXPECT_EQ(SoundDevice::instance().playingCount() - playing, step.sounds) << bar->GetActualTime();
    }
    bar->Dispose();
    EXPECT_EQ(SoundDevice::instance().playingCount(), playing);
}

}   // namespace
}   // namespace Brastel
