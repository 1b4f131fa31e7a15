/*
 * Checks both mole games, first through their rules alone and then by playing the newer one on a
 * test stage. The fixture fixes the random seed and writes an atlas, Open starts a small game with
 * two levels, and Begin taps through to the first of them. From there the tests wait until an
 * animal stands far enough out of its hole, hit it, and look at the screen, the reported endings
 * and the stored values. The order and spacing of hits matter, as several tests are about events
 * that overlap.
 */
#include "Brastel/Animation/Games/Hunting/ClassicMoles/AnimalsHunter.h"
#include "Brastel/Animation/Games/Hunting/Moles/AnimalsHunterNew.h"
#include "Brastel/Animation/Games/Hunting/Moles/BoardPieces.h"
#include "Brastel/Animation/Games/Hunting/Moles/MoleProgress.h"
#include "Brastel/Animation/Kit/TimeProgressBar.h"
#include "Brastel/Controls/CoinsCounterState.h"
#include "Platform/Core/Random.h"
#include "tests/Games/GameFixture.h"

namespace Brastel::Moles {
namespace {

// ---- rules ----

TEST(MoleRules, TheKindThatIsWantedMostComesMost) {
    // 68 of 101 equally likely outcomes, about 0.673. With {0, 3, 3} the second kind comes with
    // that chance, the third with 0.327 * 0.673, about 0.220, and the first gets the remaining
    // 0.107.
    constexpr double OFTEN = 68.0 / 101;
    const struct {
        MoleCounts wanted;
        std::array<double, 3> shares;
    } CASES[] = {
        {{3, 1, 1}, {1, 0, 0}},
        {{1, 1, 3}, {0, 0, 1}},
        {{0, 0, 0}, {1, 0, 0}},
        {{1, 2, 1}, {1 - OFTEN, OFTEN, 0}},
        {{0, 3, 3}, {(1 - OFTEN) * (1 - OFTEN), OFTEN, (1 - OFTEN) * OFTEN}},
    };
    SeedRandom(1);
    for (const auto& [wanted, shares] : CASES) {
        MoleCounts seen{};
        for (int draw = 0; draw < 4000; ++draw)
            ++seen[int(NextMole(wanted))];
        // With 4000 draws the spread of a share is at most about 0.008, so 0.03 leaves ample room
        // for chance but still tells these shares apart.
        for (int kind = 0; kind < 3; ++kind)
            EXPECT_NEAR(seen[kind] / 4000.0, shares[kind], 0.03) << testing::PrintToString(wanted);
    }
}

TEST(MoleRules, StarsComeInTheirWindowsOrForAChildWhoIsAhead) {
    const struct {
        double passed, done;
        int shown;
        bool comes;
    } CASES[] = {{0.25, 0, 0, false},  {0.3, 0, 0, true},    {0.3, 0, 1, false},  {0.55, 0, 0, false},
                 {0.55, 0, 1, true},   {0.8, 0, 2, true},    {0.1, 0.6, 2, true}, {0.1, 0.6, 3, false},
                 {0.5, 0.9, 0, false}, {0.7, 0.8, 0, false}, {0.7, 0.9, 0, true}};
    // The rule takes the share of time that is left, the table the share that has passed. At 0.3
    // the first star comes, but not a second; at 0.55 a star comes only if one was shown before,
    // so a missed window is not made up for there. With three shown, even a child who is far ahead
    // gets no more.
    for (const auto& [passed, done, shown, comes] : CASES)
        EXPECT_EQ(IsStarTime(1 - passed, done, shown), comes) << passed << " " << done << " " << shown;
}

TEST(MoleRules, ALevelThatCannotBePlayedIsRefused) {
    // In turn: no level at all, a level without a time, and a level without any moles to hit.
    for (const char* table :
         {"<levels/>", "<levels><level mole_1='2'/></levels>", "<levels><level time='9'/></levels>"})
        EXPECT_ANY_THROW(ReadLevels(XmlElement::Parse(table))) << table;
}

TEST(ClassicMoles, GetsHarderForElevenGames) {
    AnimalsHunter::Difficulty difficulty;
    // After ten raises there are still sprinters, and the eleventh raise takes them away.
    for (int game = 0; game < 10; ++game)
        difficulty.Raise(10);
    EXPECT_NEAR(difficulty.animalMoveMaxDelay, 0.8716961, 1e-6);
    EXPECT_EQ(difficulty.holes, 10);
    EXPECT_TRUE(difficulty.hasSprinters());
    difficulty.Raise(10);
    EXPECT_FALSE(difficulty.hasSprinters());
}

TEST(ClassicMoles, ASunkAnimalCannotBeStruck) {
    // The limit for a figure 324 high lies between 227 and 229: just before it there is still an
    // area to hit, just after it the rectangle is empty.
    EXPECT_FALSE(AnimalsHunter::HitRectangle({0, 0, 100, 324}, 227).isEmpty());
    EXPECT_TRUE(AnimalsHunter::HitRectangle({0, 0, 100, 324}, 229).isEmpty());
}

// ---- the game ----

class MoleHuntTest : public GameFixture {
protected:
    MoleHuntTest() {
        SeedRandom(1);
        // This has to be added before Open, because the app reads gameUtils when it starts.
        gameUtils +=
            "<coins spritesheet='moles' initial_value='0' sound='sounds/click.mp3' decrease_sound='sounds/click.mp3'/>";
        WritePicture("assets/global/bed/1.png", 8, 8);
        WritePictures();
        AnimalHunterInfo::SetPlayed();
    }

    // Every name gets the same corner of a single picture of 100 by 150, and only the height
    // differs between the groups. Tests can still tell images apart by the names of their
    // textures.
    void WritePictures() {
        XmlElement atlas = XmlElement::Parse("<atlas/>");
        const auto add = [&](const std::string& name, double height) {
            atlas.Append("picture")
                .Set("name", name)
                .Set("x", 0.0)
                .Set("y", 0.0)
                .Set("width", 100.0)
                .Set("height", height);
        };
        for (const char* name : {"Play",
                                 "back",
                                 "hammer1",
                                 "hammer2",
                                 "hammer3",
                                 "hammer4",
                                 "hammer5",
                                 "hammer6",
                                 "item_bg",
                                 "lock",
                                 "watch_video",
                                 "coins_counter",
                                 "Levels/title_game",
                                 "Levels/level_bg",
                                 "Levels/lock",
                                 "Levels/level_star_empty",
                                 "task/start_task",
                                 "task/m_x",
                                 "score_star_empty",
                                 "score_star_full",
                                 "full_heart",
                                 "empty_heart",
                                 "clock",
                                 "coin",
                                 "thor_hammer",
                                 "hammer_price",
                                 "score_p_10",
                                 "score_p_20",
                                 "score_m_10",
                                 "score_m_50",
                                 "next",
                                 "replay",
                                 "add_life",
                                 "hole1",
                                 "banner_down",
                                 "banner_up"})
            add(name, 100);
        for (const char* name : {"hole1_1", "progress_bar", "progress_bar_bg"})
            add(name, 50);
        // Each of the eleven prefixes gets frames 0 to 9, so 110 entries. The number is simply
        // appended: "mole_1_" gives mole_1_0, while "friend_1" gives friend_10.
        for (const char* prefix : {"mole_1_", "mole_2_", "mole_4_", "explosion_", "friend_1", "friend_2", "friend_3",
                                   "thunder", "s_", "sn_", "digit_"})
            for (int frame = 0; frame < 10; ++frame)
                add(prefix + std::to_string(frame), 150);
        WritePicture("assets/global/moles.png", 100, 150);
        WriteText("assets/global/moles.xml", atlas.ToText());
    }

    static std::string Place(const std::string& name, int x, int y, const std::string& type = "") {
        return "<object name='" + name + "' type='" + type + "' x='" + std::to_string(x) + "' y='" + std::to_string(y) +
               "' width='100' height='100'/>";
    }

    // Starts the game at its opening scene. The number of moles applies to the first level; the
    // second needs one, and exists so that there is a next level to go to.
    void Open(int moles = 1) {
        std::string holes, sheets;
        // Holes are 100 wide and 105 apart, which leaves a gap of 5, so a tap on one animal cannot
        // land in the neighbouring hole.
        for (int hole = 0; hole < HOLES_NUM; ++hole)
            holes += Place("hole_" + std::to_string(hole), 105 * hole, 700);
        for (const std::string id : {"main", "thunder", "coins_counter", "feedback"})
            sheets += "<spritesheet id='" + id + "' path='moles'/>";
        Play<AnimalsHunterNew>(
            "<animation_activity id='moles' folder='moles'><spritesheets>" + sheets + "</spritesheets>" +
            "<backgrounds folder='bed' count='1'/><animals/><lifes_info/><prefixes hole='hole'/><instruction_pos/>" +
            "<holes_matrix>" + holes + "</holes_matrix><hammer_shop>" + Place("hammer3", 300, 300) + "</hammer_shop>" +
            "<top_view_positioner>" + Place("back", 0, 0) + Place("coins_counter", 600, 0) + "</top_view_positioner>" +
            "<opening_scene_positioner>" + Place("Play", 300, 600) + Place("hammer1", 600, 900) +
            "</opening_scene_positioner>" + "<failed>" + Place("replay", 100, 300, "button") +
            Place("add_life", 300, 300, "button") + "</failed>" + "<success>" + Place("next", 300, 300, "button") +
            "</success>" + "<levels cols='3'><level time='60' mole_1='" + std::to_string(moles) +
            "'/><level time='60' mole_1='1'/></levels></animation_activity>");
    }
    void Begin(int moles) {
        Open(moles);
        // Each button leads to the screen that holds the next one, so the game must come to rest
        // before the next name can be found.
        for (const char* button : {"Play", "level_1", "start_task"}) {
            Tap(button);
            RunUntilIdle();
        }
        Run(1.1);
    }

    /// One that is well out of its hole, and has not been hit.
    AnimalCharacter* Standing(Kind kind) {
        // The ground also holds other images, such as flying stars, so the cast picks out the
        // animals. The result is null if none qualifies, and it should be used at once, since an
        // animal may sink with the next steps.
        for (const Ref<DisplayObject>& child : static_cast<Container*>(Find("ground"))->children())
            if (auto* const animal = dynamic_cast<AnimalCharacter*>(child.get());
                animal && animal->kind() == kind && !animal->isStruck && animal->clip().y() < 20)
                return animal;
        return nullptr;
    }
    void WaitFor(const std::function<bool()>& isReached) {
        // The condition is tested before each step, so nothing moves if it already holds. The
        // limit of 3600 steps turns a condition that is never met into a failure instead of an
        // endless loop.
        for (int step = 0; step < 60 * 60 && !isReached(); ++step)
            application().Step();
        ASSERT_TRUE(isReached());
    }
    void Hit(Kind kind) {
        // An ASSERT in WaitFor leaves just that function. The wrapper ends Hit as well, so a null
        // animal is not used below.
        ASSERT_NO_FATAL_FAILURE(WaitFor([&] { return Standing(kind); }));
        Tap(Standing(kind)->top());
    }
    // Two friends are hit to use up lives, which leaves one life and one mole to go. It returns
    // when a mole and a friend stand at the same time, so that a test can hit both in quick
    // succession.
    void ComeToTheLastMoleAndLife() {
        Begin(1);
        Hit(Kind::FRIEND);
        Hit(Kind::FRIEND);
        WaitFor([this] { return Standing(Kind::MOLE_1) && Standing(Kind::FRIEND); });
    }
    static std::size_t Endings() { return Reported("activity_completion").size(); }
};

TEST_F(MoleHuntTest, ATaskThatIsDoneIsNotLostWithTheLastLife) {
    ComeToTheLastMoleAndLife();
    Hit(Kind::MOLE_1);
    // This short pause lets the hit on the mole count before the last life is lost. The next test
    // leaves it out and gets the other outcome.
    Run(0.12);
    Hit(Kind::FRIEND);
    Run(5);
    EXPECT_TRUE(Find("next"));
    EXPECT_EQ(Endings(), 1);
}

TEST_F(MoleHuntTest, AHitThatTheLastLifeCutShortCountsAfterANewLife) {
    ComeToTheLastMoleAndLife();
    Hit(Kind::MOLE_1);
    Hit(Kind::FRIEND);
    Run(5);
    // The loss comes first here, so neither the win nor the replay button may show while a new
    // life is on offer.
    EXPECT_FALSE(Find("next") || Find("replay"));
    Tap("add_life");
    Run(2);
    EXPECT_TRUE(Find("next"));
    // The loss was reported as one ending, and the win after the new life is the second.
    EXPECT_EQ(Endings(), 2);
}

TEST_F(MoleHuntTest, ATaskDoneInTheLastSecondIsWon) {
    Begin(1);
    // The bar has no name to look for, so it is reached through its background picture.
    auto* const time = dynamic_cast<TimeProgressBar*>(Find("progress_bar_bg")->parent());
    // Nearly the whole minute is played without a hit, so the mole is struck with less than a
    // second left and its animation outlasts the clock.
    WaitFor([&] { return time->GetRemainingTime() < 0.9; });
    Hit(Kind::MOLE_1);
    Run(5);
    EXPECT_TRUE(Find("next"));
    EXPECT_EQ(Endings(), 1);
}

TEST_F(MoleHuntTest, AWinIsStoredButNotShownWhileTheChildIsAskedToLeave) {
    Begin(1);
    Hit(Kind::MOLE_1);
    Run(0.2);
    Tap("back");
    RunUntilIdle();
    // Resuming the app while the question is open must not set the game going again and bring up
    // the win.
    LeaveAndReturn();
    Run(3);
    EXPECT_FALSE(Find("next"));
    EXPECT_TRUE(KeyValueStore::Open("MOLE_LEVELS_DATA")->Has("levelToStars"));
    Tap("ok");
    Run(3);
    EXPECT_TRUE(Find("Play"));
    EXPECT_EQ(Endings(), 0);
}

TEST_F(MoleHuntTest, AStarThatIsStillFlyingCounts) {
    Begin(1);
    // Full stars may also appear elsewhere on the screen, so the search is limited to direct
    // children of the ground.
    const auto star = [this]() -> DisplayObject* {
        for (const Ref<DisplayObject>& child : static_cast<Container*>(Find("ground"))->children())
            if (const auto* const image = dynamic_cast<Image*>(child.get());
                image && image->texture()->name() == "score_star_full")
                return child.get();
        return nullptr;
    };
    WaitFor([&] { return star() && Standing(Kind::MOLE_1); });
    Tap(star()->StageBounds().center());
    Hit(Kind::MOLE_1);
    Run(0.3);
    // A new LevelsManager has to read the stored levels, so this proves that the star was saved
    // and not just counted in the running game. Levels are counted from 0 here, though the button
    // is level_1.
    EXPECT_EQ(LevelsManager(1).StarsOf(0), 1);
}

TEST_F(MoleHuntTest, AMoleCountsOnceThoughTappedTwiceAndStruckByThunder) {
    Begin(2);
    WaitFor([this] { return Standing(Kind::MOLE_1); });
    // The place is kept because Standing passes over a struck animal and would not find this one
    // for the second tap.
    const Point place = Standing(Kind::MOLE_1)->top();
    Tap(place);
    Tap(place);
    Tap("thor_hammer");
    Run(3);
    // Two moles are wanted, so a mole counted twice would already have ended the level. The final
    // score of 20 is likewise 10 for each of the two.
    EXPECT_EQ(Endings(), 0);
    Hit(Kind::MOLE_1);
    Run(1.5);
    EXPECT_EQ(Endings(), 1);
    EXPECT_EQ(AnimalHunterInfo::GetBestScore(), 20);
}

TEST_F(MoleHuntTest, AHammerCostsExactlyItsPrice) {
    Open();
    CoinsCounterState& coins = CoinsCounterState::Instance("activities");
    // One coin short of the price of 100 the hammer stays locked, and with exactly 100 it is
    // bought and nothing is left.
    coins.Update(99);
    Tap("hammer1");
    Tap("hammer3");
    EXPECT_FALSE(AnimalHunterInfo::IsHammerOpened("hammer3"));
    coins.Update(100);
    Tap("hammer3");
    EXPECT_EQ(coins.Value(), 0);
    EXPECT_EQ(KeyValueStore::Open("ANIMAL_HUNT_INFO")->Get("openedHammersArray"), Value::List({"hammer1", "hammer3"}));
    EXPECT_EQ(AnimalHunterInfo::GetCurrentHammer(), "hammer3");
    // The fixture fails a test that ends with faults, so only the ones about the typeface are
    // removed and others still count.
    std::erase_if(faults, [](const std::string& fault) { return fault.starts_with("No typeface"); });   // for the price
}

TEST_F(MoleHuntTest, EveryLevelKeepsItsBestStarsAndOnlyTheFurthestOpensAnother) {
    LevelsManager levels(3);
    levels.UpdateLevel(0, 1);
    levels.UpdateLevel(0, 2);
    EXPECT_EQ(levels.currLevel(), 1);
    // A result without stars still opens the next level, as this is the furthest one. Level 2 is
    // the last of three, so finishing it opens nothing, and its later single star does not replace
    // the three.
    levels.UpdateLevel(1, 0);
    levels.UpdateLevel(2, 3);
    levels.UpdateLevel(2, 1);
    EXPECT_EQ(levels.currLevel(), 2);
    EXPECT_EQ(levels.StarsOf(0), 2);
    EXPECT_EQ(levels.StarsOf(2), 3);
}

TEST_F(MoleHuntTest, AnImpossibleStoredValueCostsOnlyItself) {
    const Ref<KeyValueStore> store = KeyValueStore::Open("MOLE_LEVELS_DATA");
    store->Set("currLevel", 99);
    store->Set("levelToStars", Value::Record({{"0", 2}, {"1", 7}}));
    KeyValueStore::Open("ANIMAL_HUNT_INFO")->Set("currentHammer", "saw");
    const LevelsManager levels(3);
    EXPECT_EQ(levels.currLevel(), 0);
    EXPECT_EQ(levels.StarsOf(0), 2);
    EXPECT_EQ(levels.StarsOf(1), 0);
    EXPECT_EQ(AnimalHunterInfo::GetCurrentHammer(), "hammer1");
    // One error for each bad value: level 99 of 3, seven stars, and an unknown hammer. The two
    // stars of level 0 sit in the same record as the bad seven and are kept.
    EXPECT_EQ(errors().size(), 3);
}

}   // namespace
}   // namespace Brastel::Moles
