/*
 * Presses a button that is guarded by a parents' gate and checks that only a long hold opens it,
 * and where the strip shown meanwhile stands. The fixture closes the usual context, starts a
 * second app with a gate on the same stage and loads the gate's pictures before a test begins. A
 * tracker listens for touches on the button and calls back when the hold was long enough; the
 * placement test drives the gate directly, without touches.
 */
#include "../Fixture.h"
#include "Brastel/IconsControls/ParentControlButtonClickTracker.h"
#include "Brastel/SceneInfra/Dialogs/ParentsControl.h"
#include "Platform/Display/Quad.h"

namespace Brastel {
namespace {

/// An app with the gate, and a button behind it.
class ParentsControlTest : public AppFixture {
protected:
    static constexpr Point BUTTON{500, 1000};
    static constexpr Point ELSEWHERE{200, 2000};

    ParentsControlTest() {
        WriteAtlas("assets/global/gate", {"press_hold_1", "press_hold_2", "press_hold_3"});
        // The usual app has to go before another one is built on the same stage.
        EndContext();
        XmlElement data = Data();
        data.Append("parents_control").Set("spritesheet_path", "gate");
        AppInput input;
        input.adWrapperClass = [](auto&&...) { return nullptr; };
        guardedApp = std::make_unique<GameInfo>(0, std::vector<std::uint32_t>(), data, stage(), input);
        gate().Load(nullptr);
        RunUntilIdle();
        button->SetPosition(BUTTON);
        stage().AddChild(button);
    }
    ParentsControl& gate() { return *guardedApp->parentsControl(); }
    // Each touch is followed by a tenth of a second, which counts towards the length of a hold.
    void Down(int finger, Point place) { application().TouchBegan(finger, place), Run(0.1); }
    void Move(int finger, Point place) { application().TouchMoved(finger, place), Run(0.1); }
    // A finger is lifted away from the button wherever it was before, so the place of release
    // cannot be what opens the gate.
    void Up(int finger) { application().TouchEnded(finger, ELSEWHERE), Run(0.1); }

    std::unique_ptr<GameInfo> guardedApp;
    const Ref<Quad> button = Create<Quad>(100, 100);
};

TEST_F(ParentsControlTest, OnlyAFingerThatStaysOpensIt) {
    constexpr Point ON_BUTTON = BUTTON + Point{50, 50};
    // The cases are written before a tracker exists; the loop points this at its own tracker
    // before each press.
    ParentControlButtonClickTracker* tap = nullptr;
    const struct {
        const char* what;
        std::function<void()> press;
        int opened;
    } CASES[] = {
        {"a tap", [&] { Down(1, ON_BUTTON), Up(1), Run(4); }, 0},
        {"held, and held on", [&] { Down(1, ON_BUTTON), Run(8), Up(1), Run(4); }, 1},
        {"let go a little early", [&] { Down(1, ON_BUTTON), Run(2.7), Up(1), Run(4); }, 0},
        {"slipped off, but still down", [&] { Down(1, ON_BUTTON), Move(1, ELSEWHERE), Run(3); }, 1},
        {"slipped onto it from elsewhere", [&] { Down(1, ELSEWHERE), Move(1, ON_BUTTON), Run(4); }, 0},
        {"a palm comes and goes", [&] { Down(2, ELSEWHERE), Down(1, ON_BUTTON), Up(2), Run(3); }, 1},
        {"a second finger taps it meanwhile", [&] { Down(1, ON_BUTTON), Down(2, ON_BUTTON), Up(2), Run(3); }, 1},
        {"tapped again and again",
         [&] {
             for (int i = 0; i < 20; ++i)
                 Down(1, ON_BUTTON), Up(1);
         },
         0},
        {"its scene stops listening", [&] { Down(1, ON_BUTTON), tap->StopTracking(), Run(4); }, 0},
        {"… and starts again meanwhile",
         [&] { Down(1, ON_BUTTON), tap->StopTracking(), tap->StartTracking(), Run(1), Up(1), Run(4); }, 0},
        {"listens anew without having stopped", [&] { Down(1, ON_BUTTON), tap->StartTracking(), Up(1), Run(4); }, 0},
    };
    for (const auto& [what, press, expected] : CASES) {
        int opened = 0;
        ParentControlButtonClickTracker tracker([&] { ++opened; });
        tap = &tracker;
        tracker.StartTracking(button);
        press();
        EXPECT_EQ(opened, expected) << what;
        // Some cases leave a finger down, which would otherwise reach into the next one. After two
        // more seconds the button must be the only child left on the stage.
        Up(1), Up(2);
        Run(2);
        EXPECT_EQ(stage().childCount(), 1) << what << ": the strip has gone";
    }
}

TEST_F(ParentsControlTest, TheStripStandsBesideTheButtonAndOnTheScreen) {
    // The strip is laid out for a screen 768 wide, on which it measures 600 by 50.
    constexpr double SCALE = STAGE_WIDTH / 768;
    constexpr double WIDTH = 600 * SCALE;
    constexpr double HEIGHT = 50 * SCALE;
    const struct {
        const char* what;
        Rectangle button;
        Point strip;
    } CASES[] = {
        {"above", {490, 1000, 100, 100}, {540 - WIDTH / 2, 1000 - 1.25 * HEIGHT}},
        {"below one at the upper edge", {490, 20, 100, 100}, {540 - WIDTH / 2, 120 + 0.25 * HEIGHT}},
        {"a little off the left edge", {0, 1000, 100, 100}, {0.015 * STAGE_WIDTH, 1000 - 1.25 * HEIGHT}},
        {"at the right edge", {980, 1000, 100, 100}, {STAGE_WIDTH - WIDTH, 1000 - 1.25 * HEIGHT}},
    };
    for (const auto& [what, pressed, strip] : CASES) {
        gate().StartShow(pressed, nullptr);
        // The two are the button and the strip.
        ASSERT_EQ(stage().childCount(), 2) << "the one before has gone at once";
        EXPECT_NEAR(stage().ChildAt(1)->x(), strip.x, 1) << what;
        EXPECT_NEAR(stage().ChildAt(1)->y(), strip.y, 1) << what;
        gate().StopShow();
    }
}

}   // namespace
}   // namespace Brastel
