/*
 * Checks the hand that shows a player what to do. Steps such as showing, waiting, clicking or
 * calling a function are queued after Start and carried out in turn as time runs, once or without
 * end. The static helpers queue whole gestures on a manager, and the tests let time pass and look
 * at the hand, which is the first thing on the stage while it is visible.
 */
#include "../Fixture.h"

#include "Brastel/Controls/HintManager.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;

class HintManagerTest : public AppFixture {
protected:
    const Ref<Texture> texture = Texture::FromBitmap(Bitmap(40, 60, 0xFFFFFFFF));
    DisplayObject* Hand() { return stage().ChildAt(0); }
};

TEST_F(HintManagerTest, RunsItsStepsInOrderAndOnceMoreTheFirst) {
    std::vector<std::string> heard;
    HintManager hint(texture);
    hint.Start();
    hint.Show({100, 200});
    hint.Run([&] { heard.push_back("shown"); });
    hint.Click(1);
    hint.Run([&] { heard.push_back("clicked"); });
    // After 0.53 seconds the hand is still pressed down, so the step queued behind the click has
    // not run yet.
    Run(0.53);
    ASSERT_TRUE(Hand());
    EXPECT_EQ(Hand()->position(), (Point{100, 200}));
    EXPECT_NEAR(Hand()->scale(), 0.8 * gameInfo().scale(), 0.05) << "pressed";
    EXPECT_THAT(heard, ElementsAre("shown"));
    Run(2);
    EXPECT_THAT(heard, ElementsAre("shown", "clicked"));
    EXPECT_FALSE(Hand());
}

TEST_F(HintManagerTest, ShowsADragUntilItIsStopped) {
    HintManager hint(texture, 1, HintManager::ENDLESS);
    // The hand is placed half its height lower, so that its upper end and not its middle touches
    // the point.
    const double tip = hint.HintHeight() / 2;
    HintManager::ShowMoveHint(hint, Point{100, 200}, {300, 200}, 1, 0.5);
    for (int round = 0; round < 3; ++round) {
        SCOPED_TRACE(round);
        Run(0.3);
        ASSERT_TRUE(Hand());
        EXPECT_EQ(Hand()->position(), (Point{100, 200 + tip}));
        // 1.1 seconds into the round the hand is on its way from 100 to 300. At 1.8 it has
        // arrived, and by 2.2 it is gone.
        Run(0.8);
        EXPECT_GT(Hand()->x(), 150);
        EXPECT_LT(Hand()->x(), 280);
        Run(0.7);
        EXPECT_EQ(Hand()->position(), (Point{300, 200 + tip}));
        Run(0.4);
        EXPECT_FALSE(Hand());
        // Waiting for the hand to return starts the times of the next round from a known moment.
        RunUntil([&] { return Hand(); });
    }
    hint.Stop();
    Run(3);
    EXPECT_FALSE(Hand());
}

TEST_F(HintManagerTest, APauseHidesTheHandButNotTheTime) {
    int ends = 0;
    HintManager hint(texture, 1, HintManager::ENDLESS);
    hint.Start();
    hint.Show({100, 200});
    hint.Wait(1);
    hint.Run([&] { ++ends; });
    Run(0.5);
    hint.Pause();
    EXPECT_FALSE(Hand());
    // The wait of 1 second runs out during the pause, but the step after it is held back until
    // Resume.
    Run(2);
    EXPECT_EQ(ends, 0);
    hint.Resume();
    EXPECT_TRUE(Hand());
    Run(0.05);
    EXPECT_EQ(ends, 1) << "the wait was over long ago";

    // Purging drops the running animations, so the next hint has to start its own again on the
    // same manager.
    application().animator().Purge();   // another scene
    HintManager::ShowClickHint(hint, {50, 50});
    Run(0.5);
    EXPECT_LT(Hand()->scale(), 0.9 * gameInfo().scale()) << "its movements are alive again";
}

TEST_F(HintManagerTest, AnAreaLeavesADiscClear) {
    const Ref<Container> area = HintManager::HintArea({500, 700}, 100);
    EXPECT_EQ(area->parent(), &stage());
    EXPECT_FALSE(area->HitTest({500, 700}));
    // The point lies 200 from the centre, beyond the radius of 100, so the area catches the touch
    // there.
    EXPECT_TRUE(area->HitTest({500, 900}));
}

TEST_F(HintManagerTest, ShowsALongPressAndAWave) {
    HintManager hint(texture, 1, HintManager::ENDLESS);
    HintManager::ShowContinousClickHint(hint, {100, 200});
    Run(2.5);
    EXPECT_NEAR(Hand()->scale(), 0.7 * gameInfo().scale(), 0.001) << "it stays down";
    Run(0.7);
    EXPECT_GT(Hand()->scale(), 0.95 * gameInfo().scale()) << "and begins again";

    // The same manager is used again, so the new gesture has to replace the endless press.
    HintManager::ShowTweenHint(hint, {100, 200}, 1);
    Run(0.53);
    EXPECT_NEAR(Hand()->rotation(), 1, 0.1);
    Run(0.5);
    EXPECT_NEAR(Hand()->rotation(), 0, 0.1);
}

TEST_F(HintManagerTest, ASkippedStepIsNotTaken) {
    std::string heard;
    HintManager hint(texture);
    hint.Start();
    for (const char step : {'a', 'b', 'c'})
        hint.Run([&, step] { heard += step; });
    hint.Pause();
    hint.Skip();
    hint.ResumeAfterSkip();
    Run(1);
    // The step that was passed over is not lost: it runs after the others.
    EXPECT_EQ(heard, "bca");
}

}   // namespace
}   // namespace Brastel
