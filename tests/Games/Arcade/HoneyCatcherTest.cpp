/*
 * Lets whole runs of the honey game pass without a catcher, and counts the bees and the lost drops
 * of gold to see which kind of run it was. Whether the red bee can appear depends on one picture
 * that the fixture writes or leaves out. Runs alternate, so tests have to play or leave the first
 * one before they can judge the second.
 */
#include "Brastel/Animation/Games/Arcade/Honey/HoneyCatcher.h"

#include "Brastel/Animation/Games/Arcade/Honey/HoneySky.h"
#include "tests/Games/Arcade/ShortGameFixture.h"

#include <gmock/gmock.h>

namespace Brastel {

class HoneyCatcherTest : public ShortGameFixture {
protected:
    explicit HoneyCatcherTest(DeviceFacts facts = {}) : ShortGameFixture(std::move(facts)) {}

    void PlayCatcher(bool hasRedBee) {
        std::vector<std::string> names{"falling_honey", "falling_honey_2", "feedback_bg", "bee_left_0", "honey_left_0"};
        if (hasRedBee)
            names.push_back("bee2_left_0");
        for (int number = 5; number <= 9; ++number)
            names.push_back("num" + std::to_string(number));
        WriteAtlas("assets/global/field/honey", names);
        WriteSound("assets/global/field/bees.mp3");
        WriteSound("assets/global/field/drop.mp3");
        Play<HoneyCatcher>("<animation_activity id='honey_catcher' folder='field' fail_sounds_group_id='none'/>");
    }

    /// A whole run without the catcher: how many bees flew, and how many drops of gold fell past.
    std::pair<int, int> LetAllFall() {
        Find("catcher")->SetY(FAR_AWAY);
        // The sky is taken as the screen's topmost child, and the reference keeps it usable after
        // the run has ended.
        const Ref<Container> sky(static_cast<Container&>(*screen().children().back()));
        int bees = 0;
        // Holding references keeps removed drops alive, so a new drop cannot take an old one's
        // address and be mistaken for it.
        std::vector<Ref<DisplayObject>> gold;
        for (const Ref<DisplayObject>& one : sky->children())
            bees += dynamic_cast<Insect*>(one.get()) != nullptr;
        // At most 10,800 steps, so a run that does not end cannot hang the test.
        for (int step = 0; step < 180 * 60 && !hasEnded(); ++step) {
            // Gold is known by its picture, falling_honey, which is first in the atlas. Drops are
            // noted before the step that could remove them.
            for (const Ref<DisplayObject>& one : sky->children())
                if (PlaceInAtlas(*one) == 0 && std::ranges::count(gold, one) == 0)
                    gold.push_back(one);
            application().Step();
        }
        // Drops that still have a parent were in the air when the run ended, and do not count as
        // missed.
        return {bees, int(std::ranges::count_if(gold, [](const Ref<DisplayObject>& drop) { return !drop->parent(); }))};
    }
};

TEST_F(HoneyCatcherTest, EverySecondRunHasTheRedBeeAndForgivesMoreMisses) {
    PlayCatcher(true);
    for (const auto& beesAndMisses : {std::pair{1, 8}, {2, 11}, {1, 8}}) {
        EXPECT_EQ(LetAllFall(), beesAndMisses);
        PlayAgain();
    }
}

TEST_F(HoneyCatcherTest, WithoutItsPicturesTheRedBeeStaysAway) {
    PlayCatcher(false);
    // Leaving the first run is enough to make the next one the red bee's turn, yet it has to stay
    // at one bee and 8 misses.
    PressBack();
    PlayAgain();
    EXPECT_EQ(LetAllFall(), std::pair(1, 8));
}

class DevelopersHoneyCatcherTest : public HoneyCatcherTest {
protected:
    DevelopersHoneyCatcherTest() : HoneyCatcherTest({.isDebugBuild = true}) {}
};

TEST_F(DevelopersHoneyCatcherTest, TellsThatTheRedBeeIsMissing) {
    PlayCatcher(false);
    RunUntilInMenu();
    EXPECT_THAT(std::exchange(faults, {}), testing::ElementsAre(testing::HasSubstr("Red bee is missing")));
}

}   // namespace Brastel
