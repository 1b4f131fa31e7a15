/*
 * Drives a small game of recording scenes through scene switches and checks three things: the
 * order of steps the scenes are asked for, the scene that ends up current, and what happens when a
 * step throws. A test starts the game, sends requests by name or directly, and lets time run until
 * no switch is pending. Requests made while a switch is pending are dropped, so a test has to wait
 * for the end of one before the next counts. Thrown errors are collected through a global handler
 * that the fixture owns.
 */
#include "SmallGame.h"

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Core/Errors.h"
#include "Platform/Display/Quad.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;

class GameBaseTest : public AppFixture {
protected:
    // The handler is global and holds this fixture, so the destructor has to take it out again.
    GameBaseTest() {
        SetErrorHandler([this](const UncaughtError& error) { faults.push_back(error.message); });
    }
    // The game goes first, while the handler and the list behind it still exist. Left to the
    // members' own destruction, faults would be gone before game, since members die in reverse
    // order.
    ~GameBaseTest() override {
        game.reset();
        SetErrorHandler(nullptr);
    }

    // The first argument fills the scenes element, the second goes beside it. The start scene may
    // only be activated once the game reports ready, hence the wait in between.
    void Start(const std::string& scenes = "", const std::string& more = "") {
        const XmlElement data = XmlElement::Parse("<game><scenes>" + scenes + "</scenes>" + more + "</game>");
        game = std::make_unique<SmallGame>(data, gameInfo());
        game->Start();
        RunUntil([this] { return game->IsGameReady(); });
        game->ActivateStartScene();
        Run(0.5);
    }
    // Sends one request and waits until its switch has ended, well or badly. A request that starts
    // no switch, such as setting the flag, returns at once. An unknown word fails the test and
    // leaves before the wait.
    void Do(const std::string& request) {
        if (request == "next")
            game->LoadNextScene();
        else if (request == "again")
            game->LoadCurrScene();
        else if (request == "back")
            game->LoadPreviousScene();
        else if (request == "back 2")
            game->LoadPreviousScene(2);
        else if (request == "home")
            game->LoadHomeScene();
        else if (request == "play")
            game->LoadPlayScene();
        else if (request == "open 2")
            game->LoadScene(2, true);
        else if (request == "show 2")
            game->LoadScene(2, false);
        else if (request == "double back")
            gameInfo().globals().Set(GlobalVariables::DOUBLE_BACK, true);
        else
            FAIL() << request;
        RunUntil([this] { return !game->isSwitchPending(); });
    }

    std::unique_ptr<SmallGame> game;
    std::vector<std::string> faults;
};

TEST_F(GameBaseTest, TheOldSceneStaysUntilTheNewOneIsReady) {
    Start();
    game->notes.clear();
    game->LoadNextScene();
    game->LoadNextScene();   // a child taps twice
    game->LoadScene(2, true);
    EXPECT_EQ(game->currentSceneId(), 0);
    RunUntil([this] { return !game->isSwitchPending(); });
    // Scene 0 loses its input at once but keeps its objects until scene 1 has loaded. Input is
    // removed a second time just before the swap. The two extra requests leave no trace here, so
    // they were dropped and not queued.
    EXPECT_THAT(game->notes,
                ElementsAre("0 RemoveEventsListners", "0 UnloadUnneccessaryAssets", "1 Load", "0 RemoveEventsListners",
                            "0 RemoveSceneObjects", "0 Unload", "1 AddSceneObjects", "1 AddEventsListners"));
    EXPECT_EQ(game->currentSceneId(), 1);

    game->notes.clear();
    Do("again");
    // Here the outgoing and the incoming scene are the same object. There is no Unload after the
    // Load, as it would throw away what has just been loaded.
    EXPECT_THAT(game->notes,
                ElementsAre("1 RemoveEventsListners", "1 UnloadUnneccessaryAssets", "1 Load", "1 RemoveEventsListners",
                            "1 RemoveSceneObjects", "1 AddSceneObjects", "1 AddEventsListners"));
}

TEST_F(GameBaseTest, RequestsFollowTheWayThatWasTaken) {
    Start();
    // The game keeps the way as a stack. After four times "next" it is 0 1 2 3 4, and "home" cuts
    // it back to 3, so one more step leads to 2. Had 3 not been on the way, as in 0 1, home takes
    // the place of 1 and back leads to 0.
    const struct {
        const char* what;
        std::vector<std::string> requests;
        std::uint32_t scene;
        std::uint32_t before;   // where one step back leads
    } CASES[] = {
        {"forward and back", {"next", "next", "back"}, 1, 0},
        {"two steps back", {"next", "next", "next", "back 2"}, 1, 0},
        {"two steps back, as a flag", {"next", "next", "next", "double back", "back"}, 1, 0},
        {"the flag counts once", {"next", "next", "next", "next", "double back", "back", "back"}, 1, 0},
        {"further back than the start", {"next", "back 2"}, 0, 0},
        {"nothing before the start", {"back"}, 0, 0},
        {"once more does not lengthen the way", {"next", "next", "again"}, 2, 1},
        {"home, passed on the way", {"next", "next", "next", "next", "home"}, 3, 2},
        {"home, never seen", {"next", "home"}, 3, 0},
        {"play from further on", {"next", "next", "next", "play"}, 1, 0},
        {"in another's place", {"next", "next", "show 2"}, 2, 1},
        {"opened on top", {"next", "open 2"}, 2, 1},
        {"no scene there", {"next", "next", "next", "next", "next"}, 4, 3},
    };
    for (const auto& [what, requests, scene, before] : CASES) {
        for (const std::string& request : requests)
            Do(request);
        EXPECT_EQ(game->currentSceneId(), scene) << what;
        Do("back");
        EXPECT_EQ(game->currentSceneId(), before) << what;
        // The cases share one game, so the way must be walked back to scene 0 before the next case
        // begins.
        while (game->currentSceneId() != 0)
            Do("back");
    }
    // Asking for a place by number is stricter than "next": the empty place 5 and the number 6,
    // past the end, throw and start no switch, while "next" from 4 just stays.
    EXPECT_THROW(game->LoadScene(SmallGame::EMPTY, true), std::invalid_argument);
    EXPECT_THROW(game->LoadScene(6, true), std::invalid_argument);
    EXPECT_FALSE(game->isSwitchPending());
}

TEST_F(GameBaseTest, AFaultInASceneNeverLocksTheGame) {
    // Which scene fails, in which step, and where the game then stands. Trouble while leaving
    // scene 0 does not hold up the switch once the new scene has loaded, but a scene 1 that cannot
    // load or show itself sends the game back to 0.
    const struct {
        std::uint32_t scene;
        const char* step;
        std::uint32_t arrivesAt;
    } CASES[] = {
        {0, "UnloadUnneccessaryAssets", 0}, {1, "Load", 0},
        {0, "RemoveSceneObjects", 1},       {0, "Unload", 1},
        {1, "the rest of Load", 0},         {1, "AddSceneObjects", 0},
        {1, "AddEventsListners", 1},
    };
    Start();
    for (const auto& [scene, step, arrivesAt] : CASES) {
        faults.clear();
        game->scene(scene).failsIn = step;
        Do("next");
        EXPECT_EQ(game->currentSceneId(), arrivesAt) << step;
        EXPECT_THAT(faults,
                    testing::AllOf(testing::Not(testing::IsEmpty()), testing::Each(std::string(step) + " fails")));
        // Where AddEventsListners itself fails, the scene throws before it notes that it has
        // input, so that case is exempt.
        EXPECT_TRUE(game->scene(arrivesAt).hasInput || std::string(step) == "AddEventsListners") << step;
        // The fault is lifted before the way back, which would otherwise run into it again.
        game->scene(scene).failsIn.clear();
        if (arrivesAt == 1)
            Do("back");
        EXPECT_EQ(game->currentSceneId(), 0) << step;
    }
    Do("next");
    Do("next");
    EXPECT_EQ(game->currentSceneId(), 2);
}

TEST_F(GameBaseTest, ASwitchThatIsGivenUpTakesItsLoadingPageAlong) {
    WriteAtlas("assets/global/loading", {"loading", "loading_dot_1"});
    Start(R"(<scene_1 enable_loading_page="always"/>)",
          R"(<game_utils><loading_animation path="loading"/></game_utils>)");
    // This fault comes from a timer and the load never calls back, so only the game's patience can
    // end the switch.
    game->scene(1).failsIn = "the rest of Load";
    game->LoadNextScene();
    Run(1);
    EXPECT_EQ(stage().childCount(), 1);
    game->notes.clear();
    Run(LoadWatch::PATIENCE_SECONDS);
    EXPECT_EQ(stage().childCount(), 0);
    // Giving up unloads the half-loaded scene 1, then takes scene 0 down and loads it afresh,
    // which gives it its input back.
    EXPECT_THAT(game->notes, ElementsAre("1 Unload", "0 RemoveEventsListners", "0 RemoveSceneObjects", "0 Unload",
                                         "0 Load", "0 AddSceneObjects", "0 AddEventsListners"));
    EXPECT_THAT(errors(), testing::Contains("SwitchSceneError: scene_1 does not finish loading"));

    Do("open 2");
    // Scene 3 cannot load, and scene 2, which was left for it, cannot load again either. The game
    // falls back one step further along the way 0 2, to scene 0.
    game->scene(2).failsIn = game->scene(3).failsIn = "Load";
    Do("next");
    EXPECT_EQ(game->currentSceneId(), 0) << "neither forward nor back";
    EXPECT_TRUE(game->scene(0).hasInput);
}

// Both backgrounds name the same absent file. Going on to scene 2 and back loads scene 1 a second
// time, and that must neither hang nor raise an error.
TEST_F(GameBaseTest, APictureThatIsMissingTwiceLocksNothing) {
    Start(R"(<scene_1><backgrounds>
        <partial_background file="gone.png" x="0" y="0" width="9" height="9"/>
        <partial_background file="gone.png" x="9" y="0" width="9" height="9"/></backgrounds></scene_1>)");
    Do("next");
    EXPECT_EQ(game->currentSceneId(), 1);
    Do("next");
    Do("back");
    EXPECT_EQ(game->currentSceneId(), 1);
    EXPECT_THAT(faults, ElementsAre());
}

TEST_F(GameBaseTest, BackAtEveryMoment) {
    game = std::make_unique<SmallGame>(XmlElement::Parse("<game/>"), gameInfo());
    // True means that nobody has used the key and the app may end; false means that it was used
    // up.
    EXPECT_TRUE(game->BackButtonHandler()) << "nothing to see yet: the app ends";
    game.reset();

    Start();
    game->LoadNextScene();
    EXPECT_FALSE(game->BackButtonHandler()) << "a scene is on its way";
    RunUntil([this] { return !game->isSwitchPending(); });
    EXPECT_EQ(game->currentSceneId(), 1);

    game->SetHWClickEnabled(false);
    EXPECT_FALSE(game->BackButtonHandler()) << "a popup is open";
    game->SetHWClickEnabled(true);
    game->scene(1).mayGoBack = false;
    EXPECT_FALSE(game->BackButtonHandler()) << "the scene has used the key itself";
    EXPECT_FALSE(game->isSwitchPending());
    game->scene(1).mayGoBack = true;

    EXPECT_FALSE(game->BackButtonHandler());
    RunUntil([this] { return !game->isSwitchPending(); });
    EXPECT_EQ(game->currentSceneId(), 0);

    const auto lower = Create<Quad>(9, 9);
    const auto upper = Create<Quad>(9, 9);
    ButtonClickTracker closeLower([&] { lower->RemoveFromParent(); });
    ButtonClickTracker closeUpper([&] { upper->RemoveFromParent(); });
    // The trackers are started in the opposite order to the display, so closing whichever was
    // started last would take the lower popup first and fail here.
    closeUpper.StartTracking(upper).AnswerBack();
    closeLower.StartTracking(lower).AnswerBack();
    stage().AddChild(lower);
    stage().AddChild(upper);
    EXPECT_FALSE(game->BackButtonHandler()) << "the upper popup goes first";
    EXPECT_TRUE(lower->parent() && !upper->parent());
    EXPECT_FALSE(game->BackButtonHandler());
    EXPECT_FALSE(lower->parent());
    EXPECT_FALSE(game->BackButtonHandler()) << "so soon, it was meant for a popup";
    // For about a second after a popup has closed, Back is swallowed, so that hasty presses do not
    // end the app.
    Run(1.1);
    EXPECT_TRUE(game->BackButtonHandler()) << "out of the start scene leads the door";
}

TEST_F(GameBaseTest, EveryFourthRequestGivesAGift) {
    Start();
    Globals& globals = gameInfo().globals();
    std::vector<int> gifts;
    for (int call = 1; call <= 9; ++call) {
        // Asking whether a gift is expected must not count as a request, or the gifts would come
        // earlier than at 1, 5 and 9.
        const bool isExpected = game->isGiftExpected();
        const bool isGiven = game->GiveGift(call == 1, call == 5, true);
        EXPECT_EQ(isGiven, isExpected);
        // The second request is made only while a gift is on its way. After a refusal nothing is
        // pending, the condition stops short, and the count of requests is not disturbed.
        EXPECT_FALSE(game->isSwitchPending() && game->GiveGift(true, true)) << "one at a time";
        RunUntil([this] { return !game->isSwitchPending(); });
        if (!isGiven)
            continue;
        gifts.push_back(call);
        EXPECT_EQ(game->currentSceneId(), SmallGame::GIFTS);
        // The first two arguments of GiveGift switch these flags off: call 1 clears the first one,
        // call 5 the second, and call 9 leaves both set.
        EXPECT_EQ(globals.IsTrue(GlobalVariables::GIFT_SCENE_POP_2_SCENES_ON_BACK), call != 1);
        EXPECT_EQ(globals.IsTrue(GlobalVariables::IS_ADS_DISABLED_IN_GIFT_SCENE), call != 5);
        EXPECT_TRUE(globals.IsTrue(GlobalVariables::STICKERS_GIFT_MODE_ENABLED));
        Do("back");
    }
    EXPECT_THAT(gifts, ElementsAre(1, 5, 9));
}

}   // namespace
}   // namespace Brastel
