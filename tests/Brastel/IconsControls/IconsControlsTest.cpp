/*
 * Checks rows of icon controls from their XML to what stands on the stage and in the settings.
 * Furnish builds a bare room for tests of layout, lookup and faults, which add the scene objects
 * themselves. Enter starts a whole game with one room, for tests that need loaded pictures, taps
 * or a change of scene. Time is advanced by hand, so animations and turns can be checked at known
 * moments.
 */
#include "../Fixture.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/IconsControls/IconsControls.h"
#include "Brastel/IconsControls/OnOffButtonControl.h"
#include "Brastel/IconsControls/ResizedIconControl.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Platform/Device/DeviceFacts.h"
#include "Platform/Display/Clip.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAreArray;
using testing::HasSubstr;

// Adds nothing to Scene but the name that it has to supply.
class Room : public Scene {
public:
    using Scene::Scene;

protected:
    std::string CurrentSceneName() const override { return "Room"; }
};

/// A house of one room.
class House : public GameBase {
public:
    explicit House(const XmlElement& data, GameInfo& gameInfo)
        : GameBase(
              data, 1, gameInfo, 0, 0, 0, [] { return 0; }, [](std::uint32_t current) { return current + 1; }) {}

protected:
    std::unique_ptr<Scene> Instantiate_Scene(const XmlElement& data, std::uint32_t id) override {
        // Whatever id is asked for, the room is built from the same XML element, so a scene made
        // anew has the same controls.
        return std::make_unique<Room>(id, data.Child("room"), *this, gameInfo());
    }
};

class IconsControlsTest : public AppFixture {
protected:
    // The room was built on a reference to the house, so it goes first.
    ~IconsControlsTest() override {
        room.reset();
        house.reset();
    }
    /// The room alone, with these controls.
    Scene& Furnish(const std::string& controls) {
        // The new room replaces the last one, so a reference from an earlier call is no longer
        // valid.
        room = std::make_unique<Room>(1, XmlElement::Parse("<room>" + controls + "</room>"), *house, gameInfo());
        return *room;
    }
    /// A child that comes into the room and can tap.
    void Enter(const std::string& room) {
        // This replaces the house that a furnished room refers to, so a test uses either Furnish
        // or Enter, not both. The start scene may be activated only once the game reports that it
        // is ready.
        house = std::make_unique<House>(XmlElement::Parse("<game><room>" + room + "</room></game>"), gameInfo());
        house->Start();
        RunUntil([this] { return house->IsGameReady(); });
        house->ActivateStartScene();
    }
    void Tap(const std::string& control) {
        // The control is looked up in the current scene on every call, so tapping still works
        // after the scene was replaced.
        const std::optional<Rectangle> place = house->CurrentScene()->GetControl(control)->Place();
        // A failure here ends Tap but not the test that called it.
        ASSERT_TRUE(place) << control;
        application().TouchBegan(1, place->center());
        application().TouchEnded(1, place->center());
        Run(0.5);
    }

    std::unique_ptr<House> house = std::make_unique<House>(XmlElement::Parse("<game/>"), gameInfo());
    std::unique_ptr<Room> room;
};

TEST_F(IconsControlsTest, ARowSpreadsOverTheStage) {
    // 64 design units are 90 of the stage's 1080 pixels.
    const struct {
        const char* what;
        std::string row;
        std::vector<double> places;
    } CASES[] = {
        {"from edge to edge",
         R"(is_dynamic="x"><home_button width="64"/><share width="64"/><settings width="64"/>)",
         {0, 495, 990}},
        {"with a margin, in whole pixels",
         R"(is_dynamic="x" padding="11"><home_button width="64"/><share width="64"/><settings width="64"/>)",
         {11, 495, 979}},
        {"one stands in the middle", R"(is_dynamic="x" padding="10"><home_button width="64"/>)", {495}},
        {"a switch keeps its place, and still takes room",
         R"(is_dynamic="x"><home_button width="64"/><music x="512" width="64"/><settings width="64"/>)",
         {0, 720, 990}},
        {"too many overlap",
         R"(is_dynamic="x"><home_button width="384"/><share width="384"/><settings width="384"/>)",
         {0, 270, 540}},
    };
    for (const auto& [what, row, places] : CASES) {
        const Scene& scene = Furnish("<icons_control " + row + "</icons_control>");
        scene.iconsControls().AddSceneObjects();
        std::vector<double> found;
        for (const Ref<DisplayObject>& icon : stage().children())
            found.push_back(icon->x());
        EXPECT_THAT(found, ElementsAreArray(places)) << what;
        // Clears the stage so that the next row finds none of these icons.
        stage().RemoveChildren();
    }
}

TEST_F(IconsControlsTest, FaultsAreNamed) {
    const struct {
        const char* controls;
        const char* message;
    } CASES[] = {
        {"<icons_control><music/><teapot/></icons_control>", "teapot icon control is not supported"},
        {R"(<icons_control is_dynamic="y"/>)", "only x supported to be calculated automatically!!"},
        {R"(<icons_control is_dynamic="x"><generic_icon_control/></icons_control>)",
         "This function should be implemented in derived class"},
    };
    // A fault may appear while the room is built or when its objects are added, so both happen
    // inside the try. Reaching ADD_FAILURE means that nothing was thrown.
    for (const auto& [controls, message] : CASES)
        try {
            Furnish(controls).iconsControls().AddSceneObjects();
            ADD_FAILURE() << controls;
        } catch (const std::exception& fault) {
            EXPECT_THAT(fault.what(), HasSubstr(message));
        }
}

TEST_F(IconsControlsTest, ControlsAreFoundByKeyOnTheirPlatform) {
    // The test device does not count as iOS, so share is left out and music stays. Only the first
    // icons_control element is read, which is why sound is not found.
    const Scene& scene = Furnish(R"(<icons_control>
        <share is_ios="true"/><music is_ios="false"/>
        <generic_icon_control control_unique_name="shop"/><generic_icon_control control_unique_name="shop"/>
        </icons_control><icons_control><sound/></icons_control>)");
    EXPECT_FALSE(scene.GetControl("share"));
    EXPECT_TRUE(scene.GetControl("music"));
    EXPECT_FALSE(scene.GetControl("sound"));
    scene.iconsControls().AddSceneObjects();
    // Music is child 0 and the two shops are 1 and 2; share takes no place.
    EXPECT_EQ(scene.GetControl("shop")->icon(), stage().ChildAt(2)) << "of two, the later one";
}

TEST_F(IconsControlsTest, AButtonWithNowhereToGoLeavesTheOthersAlive) {
    WriteAtlas("assets/global/icons", {"icon"});
    // Begins with the quote that closes the x attribute before it, so it can be appended directly
    // to a number.
    const std::string place =
        R"(" spritesheet_id="icons" name="icon" on_name="icon" off_name="icon" width="100" height="100")";
    Enter(R"(<spritesheets><spritesheet id="icons" path="icons"/></spritesheets><icons_control>)"
          R"(<home_button x="0)" +
          place + R"(/><awards_gallery_button x="200)" + place + R"(/><settings x="400)" + place +
          R"(/><music x="600)" + place + "/></icons_control>");
    for (const char* control : {"home_button", "awards_gallery_button", "settings"}) {
        // The music switch serves as proof of life: if it still toggles after the other button was
        // tapped, the scene still takes touches.
        const bool wasOn = setting().isMusicOn();
        Tap(control);
        Tap("music");
        EXPECT_NE(setting().isMusicOn(), wasOn) << "after " << control;
    }
}

TEST_F(IconsControlsTest, APictureBreathesNowAndThenUntilItIsRemoved) {
    const Scene& scene = Furnish("");
    // The tracker gets no handler, as this test never taps.
    ResizedIconControl icon(XmlElement::Parse(R"(<icon width="100" height="100"/>)"), *room,
                            std::make_unique<ButtonClickTracker>(nullptr), 0.9, 1.1);
    // A start at 8 and a length of 3 would run past the period of 10.
    EXPECT_THROW(icon.InitAnimationParameters(10, 8, 3), std::invalid_argument);
    EXPECT_THROW(icon.InitAnimationParameters(10, 2, 0.5), std::invalid_argument) << "shorter than one breath";
    // The picture moves from second 2 to 5 and, with a period of 10, again from 12 to 15. The
    // checks below fall before, inside and after the first stretch, and inside the second.
    icon.InitAnimationParameters(10, 2, 3);
    icon.AddSceneObject();
    const Ref<DisplayObject> shown = icon.icon();
    // Looks for a change of scale over a tenth of a second. The check itself uses up that time,
    // which is why the moments noted below are 0.1 s later than the runs add up to.
    const auto isMoving = [&] {
        const double before = shown->scale();
        Run(0.1);
        return shown->scale() != before;
    };
    Run(1.5);
    EXPECT_FALSE(isMoving());   // at 1.6 s
    Run(1);
    EXPECT_TRUE(isMoving());   // at 2.7 s
    Run(3);
    EXPECT_FALSE(isMoving());   // at 5.8 s
    Run(6.5);
    EXPECT_TRUE(isMoving());   // at 12.4 s
    icon.RemoveSceneObject();
    Run(9);
    EXPECT_FALSE(isMoving());
    EXPECT_EQ(scene.stage().childCount(), 0);
}

TEST_F(IconsControlsTest, TheCallToRateUsBreathesOnlyWhereAllowedAndUntilItWasTapped) {
    const struct {
        std::string attributes;
        bool wasTapped, breathes;
    } CASES[] = {{"", false, true}, {"is_animation_enabled='false'", false, false}, {"", true, false}};
    for (const auto& [attributes, wasTapped, breathes] : CASES) {
        // The tap stays in the settings and nothing in the loop takes it back, so this case has to
        // be the last.
        if (wasTapped)
            setting().rateUsButtonClicked();
        const Scene& scene =
            Furnish("<icons_control><rate_us width='100' height='100' " + attributes + "/></icons_control>");
        scene.iconsControls().AddSceneObjects();
        const Ref<DisplayObject> icon = scene.GetControl("rate_us")->icon();
        const double before = icon->scale();
        Run(0.5);
        EXPECT_EQ(icon->scale() != before, breathes) << attributes << wasTapped;
        stage().RemoveChildren();
    }
}

TEST_F(IconsControlsTest, OneSpinWaitsAfterThreeHours) {
    constexpr double HOUR_MS = 3600e3;
    // Every case starts with 2 spins. A due time that has passed gives one spin, no matter how
    // long ago it was, and the next is due three hours from now. A due time still ahead is left
    // alone, unless it is further off than the three hours could explain; then it is set anew
    // without a spin.
    const struct {
        const char* what;
        std::optional<double> dueInMs;
        std::uint32_t spins;
        double nextInMs;
    } CASES[] = {
        {"the first visit", std::nullopt, 2, 3 * HOUR_MS},
        {"too early", HOUR_MS, 2, HOUR_MS},
        {"in time", -1, 3, 3 * HOUR_MS},
        {"days later", -50 * HOUR_MS, 3, 3 * HOUR_MS},
        {"the clock was set back", 9000 * HOUR_MS, 2, 3 * HOUR_MS},
    };
    WriteAtlas("assets/global/icons", {"wheel", "dot_2", "dot_3"});
    for (const auto& [what, dueInMs, spins, nextInMs] : CASES) {
        KeyValueStore& store = setting().appSettingObject();
        store.Set("Spinner", 2);
        // Entering the scene stores a due time, so it is removed for a case that sets none to
        // count as a first visit.
        store.Remove("nextSpin");
        if (dueInMs)
            store.Set("nextSpin", NowMs() + *dueInMs);
        Enter(R"(<spritesheets><spritesheet id="icons" path="icons"/></spritesheets><icons_control>)"
              R"(<spinner spritesheet_id="icons" name="wheel" width="100" height="100"/></icons_control>)");
        EXPECT_EQ(store.Get("Spinner").AsUnsigned(), spins) << what;
        // The clock goes on between setting up and checking, hence the tolerance of a minute.
        EXPECT_NEAR(store.Get("nextSpin").AsNumber() - NowMs(), nextInMs, 60e3) << what;
    }
}

TEST_F(IconsControlsTest, OtherAppsTakeTurns) {
    WriteAtlas("assets/global/icons", {"app_1", "app_2", "app_3"});
    Enter(R"(<spritesheets><spritesheet id="icons" path="icons"/></spritesheets><icons_control>)"
          R"(<multiple_more_apps spritesheet_id="icons" name="app_" width="100" height="100"/></icons_control>)");
    // The control belongs to the scene, which stays current throughout, so the reference outlives
    // its removal from the stage.
    IconBaseControl& apps = *house->CurrentScene()->GetControl("multiple_more_apps");
    // The frame of the clip tells which app is shown, counted from 0.
    const auto shown = [&] { return As<Clip>(apps.icon())->currentFrame(); };
    EXPECT_EQ(shown(), 0);
    Run(3.1);
    EXPECT_EQ(shown(), 1);
    // The turn passes after about three seconds on the stage. Adding the control again moves it on
    // from 1 to 2 at once, and after the last of the three pictures it returns to 0.
    apps.RemoveSceneObject();
    Run(10);
    apps.AddSceneObject();
    EXPECT_EQ(shown(), 2) << "the next visit goes on";
    Run(3.1);
    EXPECT_EQ(shown(), 0);
}

TEST_F(IconsControlsTest, TheFlagLeadsToTheNextLanguageAndTheSceneGoesOn) {
    // With pictures for two languages, the flag goes from English to German and back again.
    for (const char* language : {"en", "de"})
        WritePicture("assets/global/languages/" + std::string(language) + ".png", 30, 20);
    Enter(R"(<icons_control><language x="300" width="90" height="60"/></icons_control>)");
    // A copy, so it can still be compared after the scene and its control were replaced.
    const Rectangle place = *house->CurrentScene()->GetControl("language")->Place();
    for (const char* expected : {"de", "en", "de"}) {
        Tap("language");
        // Lets the change of language finish before the control is looked up again.
        RunUntilIdle();
        EXPECT_EQ(setting().language().language(), expected);
        EXPECT_EQ(house->CurrentScene()->GetControl("language")->Place(), place);
        EXPECT_EQ(stage().childCount(), 1) << "the old flag has gone";
    }
}

TEST_F(IconsControlsTest, ASwitchStaysWhereItWasMoved) {
    WritePicture("assets/global/on.png", 30, 20);
    WritePicture("assets/global/off.png", 30, 20);
    Enter(R"(<icons_control><sound on_file="on.png" off_file="off.png" width="90" height="60"/></icons_control>)");
    // The cast is unchecked and relies on the sound element making an OnOffButtonControl.
    auto& sound = static_cast<OnOffButtonControl&>(*house->CurrentScene()->GetControl("sound"));
    // The tap exchanges the picture, and adding the control again sets it up anew. Neither may
    // bring back the place from the XML.
    sound.UpdateDim(AssetDimensions(200, 300, 120, 80));
    Tap("sound");
    EXPECT_FALSE(setting().isSoundOn());
    EXPECT_EQ(sound.Place(), (Rectangle{200, 300, 120, 80}));
    sound.AddSceneObject();
    EXPECT_EQ(sound.Place(), (Rectangle{200, 300, 120, 80})) << "at the next visit";
}

}   // namespace
}   // namespace Brastel
