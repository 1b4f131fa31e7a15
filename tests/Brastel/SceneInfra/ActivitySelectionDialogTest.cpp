/*
 * Shows a dialog over a running game and taps its pictures by name to see what closes it and what
 * it opens. The scenes of the game used here note the activity id that the global variables hold
 * when they are loaded, so the test can tell whether the dialog had set the id by the time the
 * scene changed.
 */
#include "Brastel/SceneInfra/Dialogs/ActivitySelectionDialog.h"

#include "../GameInterface/SmallGame.h"
#include "PopupFixture.h"

namespace Brastel {
namespace {

/// Every scene of this game notes which activity it was asked for.
class AskedGame : public SmallGame {
public:
    using SmallGame::SmallGame;
    std::string askedFor;

private:
    struct Host : NotedScene {
        using NotedScene::NotedScene;
        void Load(Callback onDone) override {
            // The cast holds because Host scenes are made only by AskedGame, which passes itself
            // as their game.
            static_cast<AskedGame&>(game()).askedFor =
                gameInfo().globals().Get<std::string>(GlobalVariables::SELECTED_ACTIVITY_ID);
            NotedScene::Load(std::move(onDone));
        }
    };
    std::unique_ptr<Scene> Instantiate_Scene(const XmlElement&, std::uint32_t id) override {
        return std::make_unique<Host>(id, XmlElement(), *this, notes);
    }
};

using ActivitySelectionDialogTest = PopupFixture;

TEST_F(ActivitySelectionDialogTest, PlayClosesItAndAGamesButtonOpensThatGame) {
    WriteAtlas("assets/global/choice", {"backgroung", "play", "frog"});
    AskedGame game(XmlElement::Parse("<game/>"), gameInfo());
    game.Start();
    RunUntil([&] { return game.IsGameReady(); });
    game.ActivateStartScene();
    Run(0.5);
    ActivitySelectionDialog popup(XmlElement::Parse(R"(<choice spritesheet_path="choice" mode="relative">
            <object name="backgroung" x="100" y="300" width="500" height="400"/>
            <object name="play" x="200" y="400" width="100" height="100"/>
            <object name="frog" activity_id="frog_game" x="400" y="400" width="100" height="100"/>
        </choice>)"),
                                  game, 2);
    // ASSERT_TRUE ends only this lambda: a missing picture fails the test and skips the tap, but
    // the lines after the call still run.
    const auto tapOn = [&](const char* name) {
        ASSERT_TRUE(stage().ChildByName(name)) << name;
        Tap(stage().ChildByName(name)->StageBounds().center());
    };
    int plays = 0;
    popup.ShowDialog([&] { ++plays; });
    RunUntilIdle();
    tapOn("backgroung");
    Tap(OUTSIDE);
    // That the button can still be found here shows that the two taps before did not close the
    // dialog.
    tapOn("play");
    EXPECT_FALSE(stage().ChildByName("play"));
    EXPECT_EQ(plays, 0);
    Run(0.6);
    EXPECT_EQ(plays, 1);

    popup.ShowDialog(nullptr);
    RunUntilIdle();
    tapOn("frog");
    Run(1);
    EXPECT_EQ(game.CurrentScene()->sceneId(), 2u);
    EXPECT_EQ(game.askedFor, "frog_game");
}

}   // namespace
}   // namespace Brastel
