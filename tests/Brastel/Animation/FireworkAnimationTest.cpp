/*
 * Tests the firework show with an atlas of three colours and one sound. The fixture puts `sky` on
 * the stage and loads the show once; the tests then start and stop it and count the children of
 * `sky`.
 */
#include "Brastel/Animation/FireworkAnimation.h"

#include "../Fixture.h"

namespace Brastel {
namespace {

class FireworkAnimationTest : public AppFixture {
protected:
    FireworkAnimationTest() {
        WriteAtlas("assets/global/fireworks", {"red_1", "red_2", "blue_1", "blue_2", "gold_1", "gold_2"});
        WriteSound("assets/global/bang.mp3");
        fireworks = std::make_unique<FireworkAnimation>(XmlElement::Parse(R"(
            <firework_animation spriteshet_path="fireworks"><fireworks_sound file="bang.mp3" volume="1"/>
            <firwork_prefixes prefix_1="red_" prefix_2="blue_" prefix_3="gold_"/></firework_animation>)"));
        stage().AddChild(sky);
        Load();
    }
    // Members go in reverse order, so `sky` would be released before the show that draws in it.
    // This reset turns that round.
    ~FireworkAnimationTest() override { fireworks.reset(); }
    void Load() {
        bool isLoaded = false;
        fireworks->Load([&] { isLoaded = true; });
        RunUntil([&] { return isLoaded; });
    }

    std::unique_ptr<FireworkAnimation> fireworks;
    Ref<Container> sky = Create<Container>();
};

TEST_F(FireworkAnimationTest, OneAfterTheOtherUntilTheyAreStopped) {
    fireworks->StartFireworks(*sky, NONE, 0.5);
    // One comes every 0.5 s, the first after 0.5 s, so 1.6 s show three. At 4 s there are still
    // three, as old ones end while new ones come.
    const std::pair<double, int> CASES[] = {{0.4, 0}, {0.6, 1}, {1.1, 2}, {1.6, 3}, {4, 3}};
    double now = 0;
    for (const auto& [seconds, count] : CASES) {
        Run(seconds - now);
        now = seconds;
        EXPECT_EQ(sky->childCount(), count) << seconds;
    }
    // A soft stop takes about a second: all three are there after 0.9 s and gone after 1.1 s.
    fireworks->StopAnimationSoftly();
    Run(0.9);
    EXPECT_EQ(sky->childCount(), 3);
    Run(0.2);
    EXPECT_EQ(sky->childCount(), 0);
}

TEST_F(FireworkAnimationTest, StoppedInTimeNothingBursts) {
    for (const double seconds : {0.0, 0.3}) {   // the texture is on its way, or the first one is
        fireworks->StartFireworks(*sky, NONE, 0.5);
        Run(seconds);
        fireworks->StopAnimation();
        Run(2);
        EXPECT_EQ(sky->childCount(), 0) << seconds;
    }
}

TEST_F(FireworkAnimationTest, TheyStayLoadedForWhoeverStillNeedsThem) {
    // Loads are counted. With the fixture's this makes two, so the show survives the first
    // `Unload`, ends with the second, and a third one throws.
    Load();
    fireworks->Unload();
    fireworks->StartFireworks(*sky);
    Run(0.5);
    EXPECT_GT(sky->childCount(), 0);
    fireworks->Unload();
    EXPECT_EQ(sky->childCount(), 0) << "the show ends with its last user";
    fireworks->StartFireworks(*sky);
    Run(2);
    EXPECT_EQ(sky->childCount(), 0);
    EXPECT_THROW(fireworks->Unload(), std::logic_error);
}

}   // namespace
}   // namespace Brastel
