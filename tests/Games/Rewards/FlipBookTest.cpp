/*
 * Tests a picture book that plays in rounds, with or without a balloon game over it. Helpers put
 * the XML together from groups of books and an inner game. The tests compare the moment the game
 * ends with the length of the books and the departure of the last balloon. Entering again from the
 * menu shows which group or book has its turn.
 */
#include "Brastel/Animation/Games/Rewards/Balloons/ImagesAnimationActivity.h"
#include "tests/Games/GameFixture.h"

#include <gmock/gmock.h>

namespace Brastel {

class FlipBookTest : public GameFixture {
protected:
    FlipBookTest() {
        for (const std::string file : {"fair", "book/0", "book/1", "boom/0", "boom/0b"})
            WritePicture("assets/global/" + file + ".png", 50, 50);
        WriteSound("assets/global/pop.mp3");
    }

    /// Its books take a second a round; each asks for so many rounds.
    static std::string Group(const std::string& name, const std::string& isCyclic,
                             const std::vector<int>& rounds = {2}) {
        // Two pictures of half a second make a round of one second, so a count of 3 takes 3 s.
        // Each count adds a book to the group.
        std::string xml = "<" + name + " x='0' y='0' is_cyclic_load='true' is_cyclic_animation='" + isCyclic + "'>";
        for (const int count : rounds)
            xml += R"(<images_animation folder="book" num_images="2" file_extention=".png" width="50" height="50"
                animation_delay="0.5" animation_counter=")" +
                   std::to_string(count) + "\"/>";
        return xml + "</" + name + ">";
    }
    static std::string Element(const std::string& children) {
        return "<animation_activity id='images_animation_activity' bg_file='fair.png'>" + children +
               "</animation_activity>";
    }
    static std::string WithBalloons(const std::string& isCyclic, const std::string& id = "balloons_boom") {
        return Element(Group("animation_with_activity", isCyclic) + Group("animation_without_activity", isCyclic) +
                       "<animation_activity id='" + id +
                       "' folder='boom' num_balloons='1'><click_sound file='pop.mp3'/></animation_activity>");
    }
    void PlayBook(const std::string& isCyclic) { Play<ImagesAnimationActivity>(WithBalloons(isCyclic)); }
    void RunUntilTheLastBalloonHasGone() {
        // The number of children may be low before all have come, so the eighth balloon, number 7,
        // is awaited first.
        RunUntil([&] { return Find("7") != nullptr; });
        RunUntil([&] { return hasEnded() || screen().childCount() == 2; });
    }
};

TEST_F(FlipBookTest, RunsWithAndWithoutBalloonsTakeTurns) {
    PlayBook("true");
    RunUntilTheLastBalloonHasGone();
    // A cyclic book finishes its round after the last balloon has gone, which takes at most one
    // second.
    Run(1.1);
    EXPECT_TRUE(hasEnded());
    RunUntilInMenu();
    Enter();
    // The second visit has no balloons and lasts two rounds: still running at 1.5 s, over at 2.1
    // s. The third has them again.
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
    // Two rounds are over long before the balloons, so nothing is left to wait for.
    EXPECT_TRUE(hasEnded());
}

TEST_F(FlipBookTest, APauseHoldsTheBalloonsToo) {
    PlayBook("true");
    Run(1);
    const double height = Find("0")->y();
    visit()->Pause();
    Run(1);
    // An exact comparison is right here, as a paused balloon must not move at all.
    EXPECT_EQ(Find("0")->y(), height);
}

TEST_F(FlipBookTest, WithoutBalloonsItsBooksTakeTurnsFromTheSecondOn) {
    Play<ImagesAnimationActivity>(Element(Group("animation_without_activity", "true", {1, 3})));
    // The first visit takes the second book, with 3 rounds, and the next one the first book, with
    // 1. Each ends between 0.3 s before and 0.2 s after its full time.
    for (const int rounds : {3, 1, 3}) {
        Run(rounds - 0.3);
        EXPECT_FALSE(Find("0") || hasEnded()) << rounds;
        Run(0.5);
        EXPECT_TRUE(hasEnded()) << rounds;
        RunUntilInMenu();
        Enter();
    }
}

TEST_F(FlipBookTest, NoOtherGameMayPlayOverIt) {
    // Just the inner id differs from a valid element. The constructor itself must refuse it,
    // before any visit starts.
    EXPECT_THAT([] { ImagesAnimationActivity game(XmlElement::Parse(WithBalloons("true", "meteors"))); },
                testing::ThrowsMessage<std::invalid_argument>(testing::StartsWith("Unexpeceted flow!!!!")));
}

}   // namespace Brastel
