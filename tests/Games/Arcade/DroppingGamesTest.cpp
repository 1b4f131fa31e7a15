/*
 * Plays the airplane and dinosaur games in simulated time and checks their pace, collisions and
 * endings. The fixture writes the atlases and builds the XML, and the tests then steer through the
 * screen's objects: they move the hero out of reach to win, or blow up an item, stone or shot to
 * force a hit. A change of the drop delay ratio serves as the sign that a run is decided. Since
 * that ratio lasts from run to run, the expected values depend on the wins and losses before them.
 */
#include "Brastel/Animation/FireworkAnimation.h"
#include "Brastel/Animation/Games/Arcade/Airplane/AirplaneWarAnimation.h"
#include "Brastel/Animation/Games/Arcade/DinoStone/DinoStoneActivity.h"
#include "tests/Games/Arcade/ShortGameFixture.h"

#include <gmock/gmock.h>

namespace Brastel {

class DroppingGamesTest : public ShortGameFixture {
protected:
    AirplaneWarAnimation& PlayAirplane(const std::string& fireworks = "") {
        std::vector<std::string> names{"back", "airplane_m_0", "shot", "stone3_0", "boom2_0", "airplane_explotion_0"};
        for (int kind = 1; kind <= 7; ++kind)
            names.push_back("drop_item" + std::to_string(kind));
        WriteAtlas("assets/global/sky/airplane", names);
        return Play<AirplaneWarAnimation>(
            "<animation_activity id='airplane_war' folder='sky'>" + fireworks +
            Sounds({"bomb_sound", "stone_sound", "airplane_sound"}, {"shoot_sounds", "aliens_sounds", "fail_sounds"}) +
            "</animation_activity>");
    }
    // Returns the element instead of playing it, because some tests construct the activity
    // directly. The pictures are written on the way, so they exist before any constructor runs.
    std::string DinoElement(const std::string& fireworks) {
        WriteAtlas("assets/global/land/stone_images", {"bg", "stone1", "stone2", "stone3", "stone1_0"});
        WriteAtlas("assets/global/land/dino_images", {"dino_down_happy_0", "dino_down_sad_0"});
        return "<animation_activity id='dino_stone' folder='land'>" + fireworks +
               Sounds({"bomb_sound", "stone_sound", "success_sound"}, {"fail_sounds"}) + "</animation_activity>";
    }

    double SecondsUntilThereIs(const std::string& name) {
        return SecondsUntil([&] { return Find(name); });
    }
    /// Lets everything fall past the hero, until the run is won.
    void Dodge(const DroppingGame& game, const std::string& hero) {
        // The old ratio has to be read before the hero is moved, as the wait ends at the first
        // difference from it.
        const double ratio = game.dropDelayRatio();
        Find(hero)->SetY(FAR_AWAY);
        SecondsUntil([&] { return game.dropDelayRatio() != ratio; });
    }
    /// So large that it lies on everything in the air, wherever its way leads.
    static void Inflate(DisplayObject& object, double size) {
        // The pivot goes to the centre first, so that the new size spreads evenly around the
        // object's position.
        object.AlignPivot(0.5, 0.5);
        object.SetWidth(size);
        object.SetHeight(size);
    }
};

TEST_F(DroppingGamesTest, TheAirplanesPaceFollowsWinsAndLosses) {
    const AirplaneWarAnimation& game = PlayAirplane();
    for (const double ratio : {1.4, 1.3}) {
        // The first item waits 2 seconds plus a share of the ratio: 2 + 1.4 × 0.293 = 2.41
        // seconds, and 2.38 after a win.
        EXPECT_NEAR(SecondsUntilThereIs("item"), 2 + ratio * 0.293, 0.04);
        Dodge(game, "airplane");
        EXPECT_NEAR(SecondsToTheEnd(), 1, FEW_STEPS) << "without fireworks";
        PlayAgain();
    }
    EXPECT_EQ(game.dropDelayRatio(), 1.2);

    SecondsUntil([this] { return All("item").size() == 3; });
    Finger finger;
    finger.Down(Find("airplane")->StageBounds().center());
    // At this size the item covers the airplane and its shot at once, which shows that the
    // collision with the airplane is what counts.
    Inflate(*Find("item"), 5000);
    Run(FEW_STEPS);
    EXPECT_FALSE(Find("airplane") || Find("item")) << "hit, though a shot touches the item too";
    Run(1);
    EXPECT_FALSE(Find("shot") || Find("item")) << "though the finger is still down";
    // The two runs above have already used 1 second and FEW_STEPS of the ending, so they are taken
    // off the whole of 1 / 0.75 + 3 seconds.
    EXPECT_NEAR(SecondsToTheEnd(), 1 / 0.75 + 3 - 1 - FEW_STEPS, FEW_STEPS);
    EXPECT_EQ(game.dropDelayRatio(), 1.3);
}

TEST_F(DroppingGamesTest, TheAirplaneFiresWhileItIsHeldAndLeavesTheScreenOnlyByHalf) {
    PlayAirplane();
    Run(2.1);
    const Rectangle rest = Find("airplane")->StageBounds();
    Finger finger;
    finger.Down({rest.right() - 5, rest.center().y});
    EXPECT_EQ(All("shot").size(), 1u);
    finger.To({0, 100});
    // Following the finger all the way would put the left edge at 5 minus the width. The airplane
    // stops with half its width outside, and its height ignores the finger's.
    EXPECT_NEAR(Distance(Find("airplane")->position(), {-rest.width / 2, rest.y}), 0, 0.01);
    Run(0.6);
    // One shot comes with the touch and two more within 0.6 seconds. The same count after lifting
    // the finger shows that firing has stopped.
    EXPECT_EQ(All("shot").size(), 3u);
    finger.Up();
    Run(0.6);
    EXPECT_EQ(All("shot").size(), 3u);
}

TEST_F(DroppingGamesTest, OneShotTakesAllThatItTouches) {
    const AirplaneWarAnimation& game = PlayAirplane(FIREWORKS);
    Run(2.1);
    Tap("airplane");
    SecondsUntil([this] { return All("item").size() == 2; });
    Inflate(*Find("shot"), 5000);
    application().Step();
    EXPECT_FALSE(Find("shot") || Find("item"));
    Dodge(game, "airplane");
    EXPECT_NEAR(SecondsToTheEnd(), 3.5, FEW_STEPS);
}

TEST_F(DroppingGamesTest, NothingPilesUpInTheBackground) {
    PlayAirplane();
    SecondsUntilThereIs("item");
    LeaveAndReturn();
    Run(0.2);
    // A drop timer that caught up on the time away would have added more items by now.
    EXPECT_EQ(All("item").size(), 1u);
}

TEST_F(DroppingGamesTest, OnlyAStonesMiddleMakesTheDinosaurSad) {
    const DinoStoneActivity& game = Play<DinoStoneActivity>(DinoElement(FIREWORKS));
    EXPECT_NEAR(SecondsUntilThereIs("stone"), 0.63, FEW_STEPS);
    Dodge(game, "dino");
    EXPECT_NEAR(SecondsToTheEnd(), 3.5, FEW_STEPS);
    PlayAgain();

    SecondsUntilThereIs("stone");
    DisplayObject& stone = *Find("stone");
    const double distance = Find("dino")->y() - stone.y();
    // The two sizes bracket the limit of four times the distance. A quarter of the size reaches
    // 0.9 of the way to the dinosaur here and 1.1 of it below, so only the stone's middle half
    // counts.
    Inflate(stone, 3.6 * distance);
    Run(FEW_STEPS);
    ASSERT_TRUE(Find("stone"));
    Inflate(stone, 4.4 * distance);
    application().Step();
    EXPECT_FALSE(Find("stone"));
    const Point place = Find("dino")->position();
    Run(2);
    EXPECT_EQ(Find("dino")->position(), place);
    // Two seconds of the sad ending have passed already, which makes about four in all.
    EXPECT_NEAR(SecondsToTheEnd(), 2, FEW_STEPS);
    EXPECT_EQ(game.dropDelayRatio(), 1.4);
}

TEST_F(DroppingGamesTest, TheDinosaurNeedsFireworks) {
    EXPECT_THAT([this] { DinoStoneActivity game(XmlElement::Parse(DinoElement(""))); },
                testing::ThrowsMessage<std::invalid_argument>("Firework animation is missing!!!"));
}

TEST_F(DroppingGamesTest, TheDinosaurPrefersTheAppsFireworksAndTheAirplaneItsOwn) {
    FireworkAnimation ofTheApp(XmlElement::Parse(FIREWORKS));
    // Reads the global slot anew on each call, so it shows which fireworks are registered at that
    // moment.
    const auto shared = [] {
        return GameInfo::gloablGameInfo().globals().Get<FireworkAnimation*>(GlobalVariables::FIREWORK_ANIMATION);
    };
    const DinoStoneActivity dino(XmlElement::Parse(DinoElement(FIREWORKS)));
    EXPECT_EQ(shared(), &ofTheApp);

    const AirplaneWarAnimation& airplane = PlayAirplane(FIREWORKS);
    EXPECT_TRUE(shared() && shared() != &ofTheApp);
    SecondsUntilThereIs("item");
    Dodge(airplane, "airplane");
    EXPECT_NEAR(SecondsToTheEnd(), 3.5, FEW_STEPS);
}

}   // namespace Brastel
