#include "Brastel/Animation/Games/Arcade/Aliens/AlliensAnimation.h"
#include "tests/Games/Arcade/ShortGameFixture.h"

#include <set>

namespace Brastel {

class AliensTest : public ShortGameFixture {
protected:
    AliensTest() {
        std::vector<std::string> names{"feedback_bg", "world",         "world_red",
                                       "boom_0",      "astronaut_win", "astronaut_lose"};
        for (int picture = 1; picture <= 17; ++picture)
            names.push_back("alliens_" + std::to_string(picture));
        WriteAtlas("assets/global/space/alliens", names);
        WriteAtlas("assets/global/space/fireworks", {"firework_blue_0", "firework_purple_0", "firework_yllow_0"});
        Play<AlliensAnimation>(
            "<animation_activity id='alliens' folder='space'>" +
            Sounds({"bomb_sound", "success_sound", "fireworks_sound"}, {"aliens_sounds", "fail_sounds"}) +
            "</animation_activity>");
    }
    Clip& earth() { return static_cast<Clip&>(*Find("earth")); }
};

TEST_F(AliensTest, WhenAllAreTappedTheAstronautCheersUnderThreeFireworks) {
    SecondsUntil([this] {
        if (const auto aliens = All("allien_"); !aliens.empty() && aliens[0]->y() > 0)
            Tap(aliens[0]->StageBounds().center());
        return Find("astronaut_win");
    });
    EXPECT_FALSE(earth().isPlaying());
    for (const auto& [count, seconds] : {std::pair{1u, 1.5}, {2u, 0.5}, {3u, 0.5}})
        EXPECT_NEAR(SecondsUntil([&] { return All("firework").size() == count; }), seconds, FEW_STEPS);
    EXPECT_EQ(Find("astronaut_win")->alpha(), 1);
    EXPECT_NEAR(SecondsToTheEnd(), 3.5, FEW_STEPS);
}

TEST_F(AliensTest, ThoseThatLandStayUntilTheEndAndLeaveOneByOne) {
    std::vector<Ref<DisplayObject>> landed;
    const auto noteLandings = [&] {
        for (const Ref<DisplayObject>& alien : All("allien_"))
            if (!alien->touchable() && std::ranges::count(landed, alien) == 0)
                landed.push_back(alien);
    };
    const Ref<Repeat> watch = visit()->EachStep(noteLandings);
    SecondsUntil([this] { return Find("allien_0") && Find("allien_0")->y() > 0.7 * STAGE_HEIGHT; });
    const Ref<DisplayObject> first(*Find("allien_0"));
    Finger finger;
    finger.Down(first->StageBounds().center());
    SecondsUntil([&] { return !first->touchable(); });
    finger.Up();
    EXPECT_TRUE(first->parent()) << "it has landed under the finger";
    EXPECT_TRUE(earth().isPlaying());

    SecondsUntil([this] { return !earth().isPlaying(); });
    noteLandings();
    watch->Stop();
    std::set<std::pair<double, double>> places;
    for (const Ref<DisplayObject>& alien : landed)
        places.emplace(alien->x(), alien->y());
    EXPECT_EQ(places.size(), landed.size());
    EXPECT_GE(landed.size(), 7u);

    Run(0.1);
    for (; !landed.empty(); Run(0.2)) {
        landed.pop_back();
        EXPECT_EQ(All("allien_").size(), landed.size());
        EXPECT_TRUE(landed.empty() || landed.back()->parent());
    }
    EXPECT_NEAR(SecondsUntil([this] { return Find("astronaut_lose"); }), 0.2, FEW_STEPS);
    EXPECT_EQ(earth().currentFrame(), 1);
    EXPECT_NEAR(SecondsToTheEnd(), 3.5, FEW_STEPS);
}

}   // namespace Brastel
