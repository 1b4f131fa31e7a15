/*
 * Opens the popup that offers coins for a watched video, taps its pictures by name and plays the
 * video service by hand through a fake. The tests then compare the counter's value, the digits it
 * shows and the number of closings.
 */
#include "../Controls/CoinsFixture.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

class WatchVideoTest : public CoinsFixture {
protected:
    WatchVideoTest() {
        WriteAtlas("assets/global/offer", {"place_1", "reward_50", "watch_video_btn", "exit"});
        EndGame();
        StartGame(R"(<watch_video_feedback_popup spritesheet_path="offer" mode="relative" bg_image_prefix="place_">
                <reward_info reward_image_prefix="reward_" reward_options="50"/>
                <object name="bg_image" x="100" y="200" width="500" height="900"/>
                <object name="reward_image" x="200" y="300" width="100" height="100"/>
                <object name="watch_video_btn" x="200" y="600" width="100" height="100"/>
                <object name="exit" x="400" y="600" width="100" height="100"/>
            </watch_video_feedback_popup>)");
        utils->ShowWatchVideoFeedbackPopup("frog", [this] { ++closed; });
        // This call must be ignored while the popup is open. If its callback were taken on,
        // closing the popup would fail the test.
        utils->ShowWatchVideoFeedbackPopup("frog", [] { FAIL() << "it was open already"; });
        RunUntilIdle();
    }
    void TapOn(const char* name) { Tap(stage().ChildByName(name)->StageBounds().center()); }
    int closed = 0;
};

TEST_F(WatchVideoTest, TheCoinsAreThereAtOnceAndThePopupGoesWhenTheyHaveLanded) {
    video->areReady = false;
    TapOn("watch_video_btn");
    EXPECT_FALSE(video->reward);
    video->areReady = true;
    TapOn("watch_video_btn");
    video->close();
    // The video before this one was closed without a reward, so the button has to answer again.
    TapOn("watch_video_btn");
    video->reward(), video->close();
    // The value takes the reward at once, 100 + 50 = 150, while the digits still show 100 until
    // the coins land.
    EXPECT_EQ(counter->Value(), 150);
    EXPECT_EQ(Shown(), "00100");
    TapOn("watch_video_btn");   // is deaf now
    Run(1);
    EXPECT_EQ(closed, 0);
    Run(4);
    EXPECT_EQ(closed, 1);
    EXPECT_EQ(counter->Value(), 150);
    EXPECT_EQ(Shown(), "00150");
}

TEST_F(WatchVideoTest, OnlyItsButtonClosesIt) {
    Tap({5, 5});
    EXPECT_EQ(closed, 0);
    TapOn("exit");
    EXPECT_EQ(closed, 1);
}

}   // namespace
}   // namespace Brastel
