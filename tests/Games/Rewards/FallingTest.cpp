/*
 * Covers reward games in which things fall or fly: eggs, fruit and meteors. Plain tests check the
 * flight paths and the rule for cutting a fruit with numbers alone. The fixtures below them write
 * small atlases, start a game and step it until a certain egg or meteor is in place. They then
 * look at when the game ends, which background it takes and how many loud sounds are playing.
 */
#include "Brastel/Animation/Games/Rewards/Falling/DinoEggs.h"
#include "Brastel/Animation/Games/Rewards/Falling/Flights.h"
#include "Brastel/Animation/Games/Rewards/Falling/MeteorsAnimation.h"
#include "Brastel/Animation/Games/Rewards/Falling/TurtleEggsActivity.h"
#include "Brastel/Animation/Games/Rewards/Fruits/FruitsSlicer.h"
#include "Brastel/Animation/Games/Rewards/Fruits/SwipeRecord.h"
#include "Platform/Core/Random.h"
#include "tests/Games/GameFixture.h"

namespace Brastel {

TEST(Flights, LeadOutOfTheScreen) {
    constexpr Point STAGE{800, 1200};
    // The left edge decides: at 399, short of half the width, the chick leaves to the right, and
    // at 400 to the left. Its target is just outside, at 800 + 150 = 950 or at -150.
    EXPECT_EQ(ChickFlight({399, 100, 150, 200}, STAGE).target, (Point{950, 200}));
    EXPECT_EQ(ChickFlight({400, 100, 150, 200}, STAGE).target, (Point{-150, 200}));
    const struct {
        Point from;
        bool isToTheRight;
        Point target;
        double seconds;
    } DINOS[] = {
        {{100, 100}, true, {800, -450}, 7},
        {{100, 600}, true, {1300, -200}, 7},
        {{500, 100}, false, {-200, -350}, 7},
        {{600, 600}, false, {-800, -200}, 8},
    };
    for (const auto& [from, isToTheRight, target, seconds] : DINOS) {
        const Escape flight = DinoFlight({from.x, from.y, 200, 200}, isToTheRight, STAGE);
        EXPECT_EQ(flight.target, target);
        EXPECT_DOUBLE_EQ(flight.seconds, seconds);
    }
    SeedRandom(1);
    for (int meteor = 0; meteor < 200; ++meteor) {
        const auto [from, to] = DrawMeteorPath(100, STAGE);
        // A path crosses the middle: it starts in one half and ends in the other.
        EXPECT_NE(from.x < 400, to.x < 400);
        // A meteor starts exactly its size above the stage if its x is within the width, and at
        // another height if it comes from beside the stage.
        EXPECT_EQ(from.y == -100, from.x >= 0 && from.x <= 800);
    }
}

TEST(SwipeRecord, CutsWhenFingersHaveTravelledFarEnough) {
    using enum TouchPhase;
    struct Move {
        int finger;
        TouchPhase phase;
        double from, to;   // across a fruit from 100 to 200
    };
    // The way over a fruit 100 wide adds up over moves: 40 + 30 = 70 is too little, 40 + 31 = 71
    // cuts. Two fingers with 40 each make 80 together. Once the first of them is lifted, its 40
    // are gone and the other's 40 do not suffice.
    const struct {
        const char* what;
        std::vector<Move> moves;
        bool isCut;
    } CASES[] = {
        {"a tap", {{1, ENDED, 150, 150}}, false},
        {"not quite far enough", {{1, MOVED, 110, 150}, {1, MOVED, 150, 180}}, false},
        {"slowly", {{1, MOVED, 110, 150}, {1, MOVED, 150, 181}}, true},
        {"over it in one leap", {{1, MOVED, 50, 250}}, false},
        {"lifted beyond it, in one leap", {{1, ENDED, 50, 250}}, true},
        {"lifted far beyond it, after touching", {{1, MOVED, 170, 190}, {1, ENDED, 190, 400}}, true},
        {"another is lifted far beyond it", {{1, MOVED, 170, 190}, {2, ENDED, 190, 400}}, false},
        {"two fingers add up", {{1, MOVED, 110, 150}, {2, MOVED, 110, 150}}, true},
        {"a lifted one no longer counts", {{1, ENDED, 110, 150}, {2, MOVED, 110, 150}}, false},
        {"but the other still does", {{1, MOVED, 110, 150}, {2, ENDED, 120, 120}, {1, MOVED, 150, 190}}, true},
    };
    for (const auto& [what, moves, isCut] : CASES) {
        SwipeRecord record;
        bool hasCut = false;
        for (const auto& [finger, phase, from, to] : moves) {
            // Each answer overwrites the one before, so a case is judged by its last move.
            hasCut = record.Add({.id = finger, .phase = phase, .position = {to, 50}, .previousPosition = {from, 50}},
                                {100, 0, 100, 100});
            // Forgetting comes after adding, because the lift itself may still cut, as in the leap
            // from 50 to 250.
            if (phase == ENDED)
                record.Forget(finger);
        }
        EXPECT_EQ(hasCut, isCut) << what;
    }
}

class EggsTest : public GameFixture {
protected:
    EggsTest() {
        SeedRandom(1);
        for (const std::string file : {"crack", "steps"})
            WriteSound("assets/global/" + file + ".mp3");
    }
    /// Taps every egg as soon as all of it is on the screen.
    void TapAll(const Callback& afterEachStep = [] {}) {
        for (int egg = 0; egg < 10; ++egg) {
            const std::string name = std::to_string(egg);
            while (!hasEnded() && !(Find(name) && Find(name)->y() > 0)) {
                application().Step();
                afterEachStep();
            }
            // No step is run between these taps, so each must hit something: first the egg on top,
            // then the one that was meant.
            while (Find(name) && Find(name)->touchable())   // another may lie over it
                Tap(name);
        }
    }
};

TEST_F(EggsTest, TheLastDinosaurCountsWhenItComesOut) {
    std::vector<std::string> names{"background", "egg_down", "egg_broken_0"};
    for (int i = 0; i < 6; ++i) {
        names.push_back("egg_animation_" + std::to_string(i));
        // Gives Dinosaurs1 to Dinosaurs3, each with a right and a left picture: i = 4 makes
        // Dinosaurs3_right_0, i = 5 Dinosaurs3_left_0.
        names.push_back("Dinosaurs" + std::to_string(i / 2 + 1) + (i % 2 ? "_left_0" : "_right_0"));
    }
    WriteAtlas("assets/global/dinos", names);
    Play<DinoEggs>(R"(<animation_activity id="dino_eggs" path="dinos"><missed_egg_sound file="crack.mp3"/>
        <dino_sounds_group><sound file="crack.mp3"/></dino_sounds_group></animation_activity>)");
    // Waits until egg 9 is there and the two before it are gone, so that the end depends on this
    // one.
    RunUntil([&] { return Find("9") && !Find("8") && !Find("7"); });
    Tap("9");
    // The tap alone does not end the game; the end follows between 0.6 and 0.85 s later.
    Run(0.6);
    EXPECT_FALSE(hasEnded());
    Run(0.25);
    EXPECT_TRUE(hasEnded());
}

TEST_F(EggsTest, TurtlesShareOneWalkingSoundAndAreWaitedFor) {
    WriteAtlas("assets/global/turtles", {"background", "mother", "egg_0", "egg_1", "egg_2", "running_0"});
    Play<TurtleEggsActivity>(R"(<animation_activity id="turtle_eggs" path="turtles"><missed_egg_sound file="crack.mp3"/>
        <clicked_egg_sound file="crack.mp3"/><walking_turtle_sound file="steps.mp3" volume="1"/></animation_activity>)");
    const auto walkingCount = [&] {
        // Walking is recognised by loudness: its sound is the one set to volume 1, and whatever
        // plays above 0.3 is counted.
        return std::ranges::count_if(SoundDevice::instance().playingVolumes(),
                                     [](double volume) { return volume > 0.3; });
    };
    long most = 0;
    // The count is taken after each step and the highest is kept, so even a short overlap of two
    // walking sounds would show.
    TapAll([&] { most = std::max(most, walkingCount()); });
    EXPECT_EQ(most, 1);
    RunUntil([&] { return screen().childCount() == 2; });
    EXPECT_EQ(walkingCount(), 0);
    // After the walking has stopped, the game still waits between 1.4 and 1.6 s.
    Run(1.4);
    EXPECT_FALSE(hasEnded());
    Run(0.2);
    EXPECT_TRUE(hasEnded());
}

class WideStageTest : public EggsTest {
protected:
    WideStageTest() { stage().Resize(STAGE_HEIGHT, STAGE_WIDTH); }

    void ExpectTheWideBackground() {
        const DisplayObject& background = *screen().ChildAt(0);
        // Both atlases list the landscape picture second, so its place is 1. Changing the order of
        // their names would break this check.
        EXPECT_EQ(PlaceInAtlas(background), 1);
        EXPECT_GE(background.width(), stage().width() - 0.01);
    }
};

TEST_F(WideStageTest, EggsFallFasterBeforeAnotherJungle) {
    WriteAtlas("assets/global/dinos", {"background", "background_landscape", "egg_down", "egg_broken_0"});
    Play<DinoEggs>(R"(<animation_activity id="dino_eggs" path="dinos"><missed_egg_sound file="crack.mp3"/>
        <dino_sounds_group><sound file="crack.mp3"/></dino_sounds_group></animation_activity>)");
    ExpectTheWideBackground();
    std::array<int, 10> stepsInTheAir{};
    for (int step = 0; step < 60 * 60 && !hasEnded(); ++step) {
        // Adds one for each step in which the egg is found. Nobody taps, so the sum is its whole
        // time on the screen.
        for (std::size_t egg = 0; egg < stepsInTheAir.size(); ++egg)
            stepsInTheAir[egg] += Find(std::to_string(egg)) != nullptr;
        application().Step();
    }
    // The longest fall may take 2.38 to 3.02 s, which stays clear of the upright time.
    EXPECT_NEAR(std::ranges::max(stepsInTheAir) / 60.0, 2.7, 0.32);   // upright, the slowest takes over 3.2 s
}

TEST_F(WideStageTest, FruitFallsBeforeAnotherStall) {
    WriteAtlas("assets/global/stall", {"back_portrait", "back_landscape"});
    WriteAtlas("assets/global/fruits", {"hand_0"});
    Play<FruitsSlicer>(R"(<animation_activity id="fruits_slicer" path="fruits" bg_path="stall">
        <slash_sounds_group><sound file="crack.mp3"/></slash_sounds_group></animation_activity>)");
    ExpectTheWideBackground();
}

class MeteorsTest : public GameFixture {
protected:
    MeteorsTest() {
        SeedRandom(1);
        WriteSound("assets/global/whoosh.mp3");
        WriteAtlas("assets/global/meteors", {"meteor_0", "boom_0"});
        Play<MeteorsAnimation>(R"(<animation_activity id="meteors" path="meteors" x="0" y="0" width="200" height="200">
            <click_sound file="whoosh.mp3"/><falling_sound file="whoosh.mp3" volume="1"/></animation_activity>)");
        // Each test starts with the first meteor well on its way, so that its falling sound can be
        // heard.
        RunUntil([&] { return Find("0") && Find("0")->y() > 200; });
    }
    static long whooshCount() {
        return std::ranges::count_if(SoundDevice::instance().playingVolumes(),
                                     [](double volume) { return volume > 0.3; });
    }
};

TEST_F(MeteorsTest, TheirSoundsGoOnAfterTheBackground) {
    const long before = whooshCount();
    // Without a sound at the start, the comparison after the return would prove nothing.
    ASSERT_GT(before, 0);
    application().Deactivate();
    Run(1);
    EXPECT_EQ(whooshCount(), 0);
    application().Activate();
    // The sounds must be back at once, before another step is run.
    EXPECT_EQ(whooshCount(), before);
}

}   // namespace Brastel
