/*
 * Runs a small game whose scene 0 shows the guide and whose scene POND is where his task leads,
 * and checks what a player would notice: whether he is in sight, which scene is open, how many
 * coins there are. Start puts the layout into a new game, loads it and opens scene 0; only then is
 * the guide on the stage for a test to address. From there the tests let time pass with Run, tap
 * him or change scenes.
 */
#include "../GameInterface/SmallGame.h"
#include "Brastel/Controls/CoinsCounterState.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/TaskMessage.h"
#include "Brastel/SceneInfra/Dialogs/Dialog.h"
#include "Platform/Media/Sound.h"

#include <gmock/gmock.h>

#include <algorithm>

namespace Brastel {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;

// Of the two tasks only "frog" gets an entry in the activities, in Start; "nowhere" has none,
// which lets a test see how an unknown id is dealt with.
constexpr const char* GAME = R"(<game>
    <game_utils>
        <sounds><sound name="hello" file="hello.mp3" volume="1"/></sounds>
        <character spritesheet_path="guide" x="500" y="900" width="200" height="200">
            <animation path="hero" width="200" height="200"/>
            <bubble texture_name="bubble" pivot_x="10" x="50" y="50" width="100" height="200"/>
            <bubble_content type="task">
                <message id="nowhere" texture_name="picture"/><message id="frog" texture_name="picture"/>
            </bubble_content>
            <bubble_content type="feedback"><message texture_name="picture" sound="hello,hello"/></bubble_content>
        </character>
    </game_utils>
    <scenes>
        <scene_0>
            <character_settings fsm_enable="true"/>
            <icons_control><character_icon width="200" height="200" starting_y="0.7"/></icons_control>
        </scene_0>
    </scenes>
</game>)";

/// The guide in a game with one scene where he acts, and others that his tasks can lead to.
class CharacterTest : public AppFixture {
protected:
    static constexpr std::uint32_t POND = 2;
    struct GameWithPond : SmallGame {
        using SmallGame::SmallGame;
        std::unique_ptr<Scene> Instantiate_Scene(const XmlElement& dataXml, std::uint32_t id) override {
            return id == POND ? std::make_unique<NotedHost>(id, *this, notes, pondGames)
                              : SmallGame::Instantiate_Scene(dataXml, id);
        }
        NotedHost::Games pondGames;
    };

    CharacterTest() {
        WriteAtlas("assets/global/guide", {"bubble", "picture"});
        WriteText("assets/global/hero_skeleton.json", R"({"default": "idle", "bones": [{"name": "all"}],
            "slots": [{"name": "all", "bone": "all", "part": "all"}], "animations": {"idle": {"seconds": 1}}})");
        WriteText("assets/global/hero_parts.json",
                  R"({"all": {"x": 0, "y": 0, "width": 20, "height": 20, "jointX": 0, "jointY": 0}})");
        WritePicture("assets/global/hero_parts.png", 20, 20);
        for (const char* sound : {"hello", "sounds/music", "sounds/click"})
            WriteSound("assets/global/" + std::string(sound) + ".mp3");
    }
    ~CharacterTest() override {
        RunUntilIdle();
        game.reset();
    }

    // The text is put as it stands among the attributes of the reward's message, such as
    // type='coins' amount='1'. Without it the guide has no bubble content for rewards at all.
    void Start(const std::string& reward = "") {
        XmlElement data = XmlElement::Parse(GAME);
        if (!reward.empty())
            data.Child("game_utils")
                .Child("character")
                .Append(XmlElement::Parse("<bubble_content type='reward'><message texture_name='picture' " + reward +
                                          "/></bubble_content>"));
        game = std::make_unique<GameWithPond>(data, gameInfo());
        // Copied before the game starts, because the scene POND is built with it. A test that
        // wants other games there changes the fixture's own pondGames before it calls Start.
        game->pondGames = pondGames;
        game->activitiesDictionary()["frog"] = {POND, true};
        game->Start();
        RunUntil([this] { return game->IsGameReady(); });
        game->ActivateStartScene();
        RunUntil([] { return Character::instance().stage(); });
        Run(2);
    }
    void GoTo(std::uint32_t scene) {
        game->LoadScene(scene, true);
        RunUntil([&] { return !game->isSwitchPending(); });
    }
    // Child 0 is the figure and child 1 the bubble, so this taps him and not the picture he
    // offers.
    void TapGuide() {
        const Point place = Character::instance().ChildAt(0)->StageBounds().center();
        application().TouchBegan(1, place);
        application().TouchEnded(1, place);
        Run(0.1);
    }
    // He waits beyond the right edge of the stage, so his x alone tells whether he has come.
    bool isInSight() { return Character::instance().x() < STAGE_WIDTH; }

    NotedHost::Games pondGames{"frog"};
    std::unique_ptr<GameWithPond> game;
};

TEST_F(CharacterTest, HeProposesOnlyWhatIsInTheApp) {
    Start();
    EXPECT_FALSE(isInSight());
    Character::instance().InitiateNewTask();
    Run(3);
    ASSERT_TRUE(isInSight());
    TapGuide();
    RunUntil([this] { return !game->isSwitchPending(); });
    EXPECT_EQ(game->currentSceneId(), POND);
    EXPECT_EQ(gameInfo().globals().Get<std::string>(GlobalVariables::SELECTED_ACTIVITY_ID), "frog");

    EXPECT_THAT(errors(), ElementsAre(HasSubstr("nowhere"))) << "a misspelt id is reported at the start";
    TaskMessage lost(XmlElement::Parse("<message id='nowhere'/>"), nullptr);
    EXPECT_FALSE(lost.MessageClicked());
    EXPECT_EQ(game->currentSceneId(), POND);
}

TEST_F(CharacterTest, HeProposesNoGameThatItsHostLacks) {
    // The activity still points to POND, but the scene there has another game, so no task is left
    // to propose.
    pondGames = {"witch"};
    Start();
    Character::instance().InitiateNewTask();
    Run(3);
    EXPECT_FALSE(isInSight());
}

// Coins come in tens, so an amount of 3 makes 30, while spins count as they are. A type that is
// not known gives nothing, yet he still comes and takes the tap.
TEST_F(CharacterTest, ARewardIsTheChildsWithTheTap) {
    const struct {
        const char* reward;
        std::uint32_t coins, spins;
    } CASES[] = {
        {"type='coins' amount='3'", 30, 0},
        {"type='spins' amount='2'", 0, 2},
        {"type='hugs' amount='1'", 0, 0},
    };
    for (const auto& [reward, coins, spins] : CASES) {
        SCOPED_TRACE(reward);
        Start(reward);
        game->activitiesDictionary().clear();   // no task comes before it
        SettingsObject wheel("Spinner", 0);
        const std::uint32_t coinsBefore = CoinsCounterState::Instance("activities").Value();
        const std::uint32_t spinsBefore = wheel.value().AsUnsigned();
        Run(275);
        ASSERT_TRUE(isInSight());
        TapGuide();
        TapGuide();   // once is enough
        GoTo(POND);   // nothing has landed yet
        EXPECT_EQ(CoinsCounterState::Instance("activities").Value(), coinsBefore + coins);
        EXPECT_EQ(wheel.value().AsUnsigned(), spinsBefore + spins);
        // The next round starts a game of its own, so this one and what it left on the stage must
        // be gone first.
        game.reset();
        stage().RemoveChildren();
    }
}

TEST_F(CharacterTest, WhoLeavesWhileHePraisesFindsTheRewardLater) {
    Start("type='coins' amount='1'");
    Character::instance().InitiateNewTask();
    Run(3);
    TapGuide();
    RunUntil([this] { return !game->isSwitchPending(); });
    // Called while POND is still open; the praise waits until the guide's own scene is shown
    // again.
    Character::instance().TaskDone("frog");
    GoTo(0);
    Run(1.6);   // he has just begun to speak
    GoTo(POND);
    GoTo(0);
    Run(6);
    // Read just before the tap, so that the difference of 10 is the reward of amount 1 and nothing
    // else.
    const std::uint32_t coins = CoinsCounterState::Instance("activities").Value();
    TapGuide();
    EXPECT_EQ(CoinsCounterState::Instance("activities").Value(), coins + 10);
}

TEST_F(CharacterTest, PraiseLeadsToTheRewardWhateverElseHeIsAsked) {
    Start("type='coins' amount='1'");
    // The other request comes at once, a moment later, or about when he begins to speak; the
    // reward must follow in all three cases. The rounds share one guide, so the last Run gives him
    // time to finish before the next task.
    for (const double askedAfter : {0.0, 0.1, 1.5}) {
        Character::instance().InitiateNewTask();
        Run(3);
        TapGuide();
        RunUntil([this] { return !game->isSwitchPending(); });
        Character::instance().TaskDone("frog");
        GoTo(0);
        Run(askedAfter);
        Character::instance().PlaySound("hello");
        Run(9);
        const std::uint32_t coins = CoinsCounterState::Instance("activities").Value();
        TapGuide();
        EXPECT_EQ(CoinsCounterState::Instance("activities").Value(), coins + 10) << askedAfter;
        Run(3);
    }
}

TEST_F(CharacterTest, CutOffByTheBackgroundHeStillMakesRoom) {
    Start();
    GoTo(POND);
    int ends = 0;
    Character::instance().PlaySoundSequence({"hello", "hello"}, {0, 0}, [&] { ++ends; });
    Run(2.1);
    ASSERT_TRUE(isInSight());
    game->AppDeactiveHandler();
    game->AppActiveHandler();
    Run(2);
    EXPECT_FALSE(isInSight());
    EXPECT_EQ(ends, 1);
}

TEST_F(CharacterTest, WhoComesBackFindsWhatHeOffered) {
    Start();
    const auto comeBack = [this] {
        GoTo(POND);
        GoTo(0);
        Run(3);
    };
    const auto isBubbleOpen = [] { return Character::instance().ChildAt(1)->scale() > 0; };
    comeBack();
    EXPECT_FALSE(isInSight()) << "there was nothing";
    Character::instance().InitiateNewTask();
    Run(3);
    ASSERT_TRUE(isInSight() && isBubbleOpen());
    comeBack();
    EXPECT_TRUE(isInSight() && isBubbleOpen());
}

TEST_F(CharacterTest, HeComesSpeaksAndGoesAndTheCallerAlwaysHears) {
    Start();
    Character& guide = Character::instance();
    int ends = 0;
    const auto end = [&] { ++ends; };
    EXPECT_TRUE(guide.PlaySoundSequence({"hello", "hello"}, {0.5, 0.5}, end));
    EXPECT_FALSE(guide.PlaySound("hello", end)) << "one thing after the other";
    // The refused request is answered at once, while the first sequence is still running; that one
    // brings the count to 2. The unknown sound and the one asked for after the sound setting was
    // switched make it 4.
    EXPECT_EQ(ends, 1);
    Run(2);
    EXPECT_TRUE(isInSight());
    Run(3);
    EXPECT_EQ(ends, 2);
    EXPECT_FALSE(isInSight());

    EXPECT_TRUE(guide.PlaySound("unknown", end));
    setting().SwitchSoundState();
    Run(4);
    EXPECT_TRUE(guide.PlaySound("hello", end));
    Run(4);
    EXPECT_EQ(ends, 4) << "also when nothing can be heard";
}

TEST_F(CharacterTest, WhoeverHearsHimSeesHimThoughHeWasAboutToLeave) {
    Start();
    Character& guide = Character::instance();
    guide.InitiateNewTask();
    Run(3);
    guide.SetViewMode(false, false);
    // He is sent away and asked to speak in the same moment, so the speech has to win over the
    // departure.
    guide.Hide();
    EXPECT_TRUE(guide.PlaySound("hello"));
    Run(2.1);
    EXPECT_TRUE(isInSight());
}

TEST_F(CharacterTest, WhatHeWasAboutToSayIsHeardOnceAfterABreak) {
    const SoundDevice silent{SoundDevice::Kind::SILENT};
    Start();
    Character& guide = Character::instance();
    guide.PlaySound("hello");
    Run(1);
    guide.Suspend();
    guide.Resume();
    const int quiet = silent.playingCount();   // there may be music
    std::string heard;
    for (int tenth = 0; tenth < 40; ++tenth) {
        Run(0.1);
        heard += silent.playingCount() > quiet ? 'x' : '.';
    }
    // The signs x form one unbroken run exactly if the span from the first to the last equals
    // their number: "..xxx." gives 4 - 2 + 1 = 3, but "x..x" gives 4 against 2. Without an x both
    // searches return npos, and 1 against 0 fails too.
    EXPECT_EQ(heard.find_last_of('x') - heard.find('x') + 1, std::ranges::count(heard, 'x')) << heard;
    EXPECT_THAT(heard, HasSubstr("x"));
}

TEST_F(CharacterTest, HeMakesHimselfSmallForOneAppearanceOnly) {
    Start();
    Character& guide = Character::instance();
    // Taking him off the stage makes the next speech a new appearance, and the same y each time
    // makes the figures comparable.
    const auto appear = [&] {
        guide.RemoveFromParent();
        guide.SetY(300);
        guide.PlaySound("hello");
        Run(1.5);
    };
    const auto figure = [&] { return guide.ChildAt(0)->StageBounds(); };
    appear();
    const Rectangle usual = figure();

    // The room is 50 units less high than his usual figure, so he has to shrink, while his right
    // edge and his proportions stay.
    guide.KeepBetween(usual.y + 20, usual.bottom() - 30);
    EXPECT_NEAR(figure().y, usual.y + 20, 0.01);
    EXPECT_NEAR(figure().bottom(), usual.bottom() - 30, 0.01);
    EXPECT_NEAR(figure().right(), usual.right(), 0.01);
    EXPECT_NEAR(figure().width / figure().height, usual.width / usual.height, 0.001);

    appear();
    EXPECT_NEAR(figure().y, usual.y, 0.01);
    EXPECT_NEAR(figure().height, usual.height, 0.01);
    guide.KeepBetween(0, 5000);
    EXPECT_NEAR(figure().height, usual.height, 0.01) << "he never grows";
}

TEST_F(CharacterTest, HeDoesNotStandInFrontOfAPopup) {
    Start();
    Dialog popup(XmlElement::Parse("<popup><object name='ok' x='0' y='0' width='9' height='9'/></popup>"));
    popup.Init({}, {{"ok", Create<Quad>(9, 9)}});
    popup.ShowDialog();
    Character::instance().InitiateNewTask();
    Run(3);
    ASSERT_TRUE(isInSight());
    // The pop-up was there first, so he must be put in below its background; appended as the last
    // child he would cover it.
    EXPECT_LT(stage().IndexOf(Character::instance()), stage().IndexOf(*popup.BackgroundObject()));
}

}   // namespace
}   // namespace Brastel
