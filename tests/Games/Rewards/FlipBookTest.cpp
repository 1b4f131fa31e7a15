#include "Brastel/Animation/Games/Rewards/Balloons/ImagesAnimationActivity.h"
#include "tests/Games/GameFixture.h"

namespace Brastel {

class FlipBookTest : public GameFixture {
protected:
    /// Its books take a second a round, and ask for two rounds.
    void PlayBook(const std::string& isCyclic) {
        for (const std::string file : {"fair", "book/0", "book/1", "boom/0", "boom/0b"})
            WritePicture("assets/global/" + file + ".png", 50, 50);
        WriteSound("assets/global/pop.mp3");
        const auto group = [&](const std::string& name) {
            return "<" + name + " x='0' y='0' is_cyclic_load='true' is_cyclic_animation='" + isCyclic +
                   R"('><images_animation folder="book" num_images="2" file_extention=".png" width="50" height="50"
                   animation_delay="0.5" animation_counter="2"/></)" +
                   name + ">";
        };
        Play<ImagesAnimationActivity>("<animation_activity id='images_animation_activity' bg_file='fair.png'>" +
                                      group("animation_with_activity") + group("animation_without_activity") +
                                      R"(<animation_activity id="balloons_boom" folder="boom" num_balloons="1">
                                      <click_sound file="pop.mp3"/></animation_activity></animation_activity>)");
    }
    void RunUntilTheLastBalloonHasGone() {
        RunUntil([&] { return Find("7") != nullptr; });
        RunUntil([&] { return hasEnded() || screen().childCount() == 2; });
    }
};

TEST_F(FlipBookTest, RunsWithAndWithoutBalloonsTakeTurns) {
    PlayBook("true");
    RunUntilTheLastBalloonHasGone();
    Run(1.1);
    EXPECT_TRUE(hasEnded());
    RunUntilInMenu();
    Enter();
    Run(1.5);
    EXPECT_FALSE(Find("0") || hasEnded());
    Run(0.6);
    EXPECT_TRUE(hasEnded());
    RunUntilInMenu();
    Enter();
    Run(1);
    EXPECT_TRUE(Find("0"));
}

TEST_F(FlipBookTest, ABookThatIsOverEarlyEndsWithTheBalloons) {
    PlayBook("false");
    RunUntilTheLastBalloonHasGone();
    EXPECT_TRUE(hasEnded());
}

TEST_F(FlipBookTest, APauseHoldsTheBalloonsToo) {
    PlayBook("true");
    Run(1);
    const double height = Find("0")->y();
    visit()->Pause();
    Run(1);
    EXPECT_EQ(Find("0")->y(), height);
}

}   // namespace Brastel
