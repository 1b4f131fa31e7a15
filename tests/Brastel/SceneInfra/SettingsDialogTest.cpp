/*
 * Drives the settings and language popups of one loaded scene by touch and compares what the stage
 * shows with the stored settings. The constructor writes the atlases, builds a game and a scene
 * from inline XML, waits for loading and adds the scene's objects. The helpers look names up on
 * the stage at the moment of the call, so a popup has to be open and its objects placed before
 * they are used.
 */
#include "../GameInterface/SmallGame.h"
#include "Brastel/IconsControls/IconBaseControl.h"
#include "Brastel/IconsControls/ToggleButton.h"
#include "Brastel/SceneInfra/Dialogs/LanguageSelectionDialog.h"
#include "Brastel/SceneInfra/Dialogs/SettingsDialog.h"

namespace Brastel {
namespace {

/// A scene whose icons the popups borrow.
class SettingsDialogTest : public AppFixture {
protected:
    SettingsDialogTest() {
        WriteAtlas("assets/global/icons", {"on", "off"});
        WriteAtlas("assets/global/settings", {"board", "volume_line", "volume_dot"});
        WriteAtlas("assets/global/languages", {"board", "flag_de", "flag_en", "choose_flag"});
        // The scene is built with a reference to the game, so the game has to exist first.
        game = std::make_unique<SmallGame>(XmlElement::Parse("<game/>"), gameInfo());
        scene = std::make_unique<NotedScene>(1, XmlElement::Parse(R"(<scene>
                <spritesheets><spritesheet id="icons" path="icons"/></spritesheets>
                <icons_control>
                    <music spritesheet_id="icons" on_name="on" off_name="off" x="0" y="0" width="50" height="50"/>
                </icons_control>
                <settings_dialog spritesheet_path="settings" mode="relative">
                    <object name="board" x="0" y="300" width="700" height="600"/>
                    <object name="music" spritesheet_id="icons" on_name="on" off_name="off"
                            x="50" y="400" width="100" height="100"/>
                    <object name="music_slider" x="200" y="400" width="400" height="100"/>
                    <object name="sound" spritesheet_id="icons" on_name="on" off_name="off"
                            x="50" y="600" width="100" height="100"/>
                    <object name="sound_slider" x="200" y="600" width="400" height="100"/>
                </settings_dialog>
                <language_dialog_positioner spritesheet_path="languages" mode="relative" align_pivots="true">
                    <object name="board" x="350" y="600" width="700" height="600"/>
                    <object name="choose_flag" x="200" y="600" width="120" height="120"/>
                    <object name="flag_de" x="200" y="600" width="100" height="100"/>
                    <object name="flag_en" x="500" y="600" width="100" height="100"/>
                </language_dialog_positioner>
            </scene>)"),
                                             *game, game->notes);
        bool isLoaded = false;
        scene->Load([&] { isLoaded = true; });
        // The scene's objects are added only after loading has reported its end.
        RunUntil([&] { return isLoaded; });
        scene->AddSceneObjects();
    }
    ~SettingsDialogTest() override {
        // The stage lets go of its objects first, then the scene goes, and last the game that the
        // scene refers to.
        stage().RemoveChildren();
        scene.reset();
        game.reset();
    }

    Rectangle PlaceOf(const char* name) { return stage().ChildByName(name)->StageBounds(); }
    void Tap(Point finger) {
        application().TouchBegan(1, finger);
        application().TouchEnded(1, finger);
        Run(0.5);
    }
    // The finger jumps to its goal in a single move and is lifted there, so the end point decides
    // the value.
    void Drag(Point from, Point to) {
        application().TouchBegan(1, from);
        application().TouchMoved(1, to);
        application().TouchEnded(1, to);
        Run(0.1);
    }
    Point Knob(const char* slider) {   // the second thing in it, above its track
        return static_cast<Container*>(stage().ChildByName(slider))->ChildAt(1)->StageBounds().center();
    }

    std::unique_ptr<SmallGame> game;
    std::unique_ptr<NotedScene> scene;
};

TEST_F(SettingsDialogTest, ASliderAtNothingSwitchesOffAndTheVolumeStaysInStore) {
    scene->SettingsPopup()->ShowDialog();
    RunUntilIdle();
    // Both sliders are 400 wide in the layout, so this width serves for the music slider further
    // down as well.
    const double track = PlaceOf("sound_slider").width;
    const double before = Knob("sound_slider").x;
    Drag(Knob("sound_slider"), {PlaceOf("sound_slider").x + track / 100, Knob("sound_slider").y});   // nearly
    // The knob was dropped at a hundredth of the track, which still counts as nothing. The sound
    // goes off, while the stored volume stays at 0.6 for the switch to restore.
    EXPECT_FALSE(setting().isSoundOn());
    EXPECT_DOUBLE_EQ(setting().SoundVolumeScale(), 0.6);

    Tap(PlaceOf("sound").center());   // the switch brings it back
    EXPECT_TRUE(setting().isSoundOn());
    EXPECT_NEAR(Knob("sound_slider").x, before, 1);

    // A quarter of the track is far enough from its end to leave the music on, and has to give a
    // volume above 0 and below a half.
    Drag(Knob("music_slider"), {PlaceOf("music_slider").x + track / 4, Knob("music_slider").y});
    EXPECT_TRUE(setting().isMusicOn());
    EXPECT_GT(setting().MusicVolumeScale(), 0);
    EXPECT_LT(setting().MusicVolumeScale(), 0.5);
    Tap(PlaceOf("music").center());
    EXPECT_FALSE(setting().isMusicOn());
    // Switching the music off by its button also sends the knob back, into the first tenth of the
    // track.
    EXPECT_LT(Knob("music_slider").x, PlaceOf("music_slider").x + track / 10);

    // Twenty units above the lower edge is still on the board, so the popup stays. The point {540,
    // 50} lies above the board's top and closes it, taking its other objects along.
    Tap({PlaceOf("board").center().x, PlaceOf("board").bottom() - 20});
    EXPECT_TRUE(stage().ChildByName("board"));
    Tap({540, 50});
    EXPECT_FALSE(stage().ChildByName("board"));
    EXPECT_FALSE(stage().ChildByName("music"));
    const Ref<DisplayObject> ownSwitch = scene->GetControl("music")->icon();
    EXPECT_FALSE(static_cast<ToggleButton&>(*ownSwitch).isSelected()) << "the scene's own switch shows it too";
}

TEST_F(SettingsDialogTest, AFlagClosesThePopupAndNamesItsLanguage) {
    std::string chosen;
    const auto show = [&] {
        scene->SceneLangSelectionDialog()->ShowDialog([&](DisplayObject*, const std::string& code) { chosen = code; });
        RunUntilIdle();
    };
    show();
    // The layout puts choose_flag at x 200, right over flag_de. Finding it in line with flag_en,
    // laid out at 500, shows that the popup moved it to the current language.
    EXPECT_NEAR(PlaceOf("choose_flag").center().x, PlaceOf("flag_en").center().x, 1) << "English is spoken now";
    // Touching the board closes this popup without a choice, whereas the settings popup stays open
    // under the same tap.
    Tap({PlaceOf("board").center().x, PlaceOf("board").bottom() - 20});   // beside the flags
    EXPECT_FALSE(stage().ChildByName("flag_de"));
    EXPECT_EQ(chosen, "");
    show();
    Tap(PlaceOf("flag_de").center());
    EXPECT_FALSE(stage().ChildByName("flag_de"));
    EXPECT_EQ(chosen, "de");
}

}   // namespace
}   // namespace Brastel
