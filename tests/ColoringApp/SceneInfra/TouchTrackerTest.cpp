#include "ColoringApp/SceneInfra/TouchTracker.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Quad.h"

#include <gtest/gtest.h>

#include <cmath>
#include <functional>
#include <sstream>
#include <string>

namespace ColoringApp {
namespace {

/// A picture on a phone of 1080 × 2340, where a tap may move by 42 pixels.
///
/// Fingers move by a script: "1+100,200" puts finger 1 down there, "1>130,200" moves it, "1-" lifts it and "1x" takes
/// it away. What a ";" joins happens in one step. A number alone lets so many milliseconds pass. The log tells what the
/// tracker made of it, and where it has moved the picture.
class Canvas {
public:
    explicit Canvas(const std::function<void(TouchTracker&)>& setUp = nullptr) {
        application.stage().AddChild(picture);
        application.stage().AddChild(quad);
        tracker.StartTracking(*picture);
        if (setUp)
            setUp(tracker);
    }

    std::string Play(const std::string& script) {
        std::istringstream steps(script);
        for (std::string step; steps >> step; application.Step())
            PlayStep(step);
        return log.str();
    }

    Application application{DeviceFacts(), 1080, 2340};
    const Ref<Quad> picture = Create<Quad>(1000, 1000, WHITE);
    const Ref<Quad> quad = Create<Quad>(1080, 1080, WHITE);
    std::ostringstream log;
    TouchTracker tracker{*quad, [this](double x, double y) { log << "tap " << x << "," << y << " "; },
                         [this](double x, double y, double previousX, double previousY) {
                             log << "draw " << previousX << "," << previousY << ">" << x << "," << y << " ";
                         },
                         [this] { log << "event "; },
                         [this] {
                             log << "at " << std::round(picture->x()) << "," << std::round(picture->y());
                             if (picture->scale() != 1)
                                 log << "*" << picture->scale();
                             log << " ";
                         }};

private:
    void PlayStep(const std::string& step) {
        std::istringstream fingers(step);
        for (int id = 0; fingers >> id;) {
            char action = 0;
            char comma = 0;
            Point place;
            if (!(fingers >> action)) {
                for (double rest = id / 1000.0; rest > 0; rest -= Application::STEP_SECONDS)
                    application.Step();
                return;
            }
            if (action == '+' || action == '>')
                fingers >> place.x >> comma >> place.y;
            else
                place = last_[id];
            last_[id] = place;
            if (action == '+')
                application.TouchBegan(id, place);
            else if (action == '>')
                application.TouchMoved(id, place);
            else
                application.TouchEnded(id, place, action == 'x');
            fingers >> comma;   // ";" between two fingers
        }
    }
    Point last_[5];   // by finger
};

void PanWithOneFinger(TouchTracker& tracker) {
    tracker.SetSpriteMoveEnabled(true);
}
void DrawOnly(TouchTracker& tracker) {
    tracker.SetButtonClickEnabled(false);
}
void DrawAfterLongTouch(TouchTracker& tracker) {
    tracker.SetSpriteMoveEnabled(true);
    tracker.SetLongTouchMoveEnabled(true);
}
void NoZoomOut(TouchTracker& tracker) {
    tracker.SetZoomOutEnabled(false);
}
void OwnerZooms(TouchTracker& tracker) {
    tracker.SetUserControlsZoom(true);
}

TEST(TouchTracker, MakesGesturesOfFingers) {
    const struct {
        const char* what;
        void (*setUp)(TouchTracker&);
        const char* fingers;
        const char* log;
    } CASES[] = {
        {"a shaky tap", nullptr, "1+100,100 1>110,100 1-", "tap 110,100 "},
        {"a stroke, from where it began", nullptr, "1+100,100 1>140,100 1>150,100 1>160,100 1-",
         "draw 100,100>150,100 draw 150,100>160,100 draw 160,100>160,100 "},
        {"a pencil draws the shortest way, but makes no dots", DrawOnly, "1+100,100 1>101,100 1- 1+50,50 1-",
         "draw 100,100>101,100 draw 101,100>101,100 draw 50,50>50,50 "},
        {"which it leaves out where a pinch begins", DrawOnly, "1+100,100 1>103,100 1>100,100 2+200,100 2>300,100 1-",
         "at -100,-100*2 draw 100,100>100,100 "},
        {"but draws when no other finger comes", DrawOnly, "1+50,50 1>52,50 300 1>50,52 1-",
         "draw 50,50>52,50 draw 52,50>50,52 draw 50,52>50,52 "},
        {"a stroke keeps the bends that it took within a step", DrawOnly, "1+100,100 1>150,100;1>150,150 1-",
         "draw 100,100>150,100 draw 150,100>150,150 draw 150,150>150,150 "},
        {"one finger moves the picture", PanWithOneFinger, "1+100,100 1>200,150 1>210,150 1-",
         "at 100,50 at 110,50 draw 210,150>210,150 "},
        {"a pinch enlarges around the fingers", nullptr, "1+100,100;2+200,100 2>300,100 1-",
         "at -100,-100*2 draw 100,100>100,100 "},
        {"the picture never gets smaller than it is, but it moves along", nullptr, "1+100,100;2+300,100 2>200,100",
         "at -50,0 "},
        {"unless its owner says how small it gets", OwnerZooms, "1+100,100;2+300,100 2>200,100", "at 50,50*0.5 "},
        {"without zooming out two fingers at one distance move nothing", NoZoomOut,
         "1+100,100;2+300,100 1>150,100;2>350,100", ""},
        {"two fingers that meet in one point have no distance", nullptr, "1+100,100;2+100,100 2>200,100 2>300,100",
         "at -100,-100*2 "},
        {"two fingers that drum", nullptr, "1+100,100 2+200,100 1- 2-", "tap 100,100 tap 200,100 "},
        {"two that tap at once", nullptr, "1+100,100;2+200,100 1-;2-", "tap 100,100 tap 200,100 "},
        {"two that drum, of which the first has rolled", PanWithOneFinger,
         "1+100,100 1>125,100 2+200,100 2>201,100 1-;2-", "tap 125,100 tap 201,100 "},
        {"a small pinch is no two taps", nullptr, "1+100,100 2+200,100 2>225,100 1-;2-",
         "at -25,-25*1.25 draw 100,100>100,100 draw 225,100>225,100 "},
        {"a mouse's wheel does so too", nullptr, "1+199,100;2+201,100 1>198,100;2>202,100", "at -200,-100*2 "},
        {"a finger that stays after a pinch does nothing", nullptr, "1+100,100;2+200,100 2>300,100 2- 1>500,500 1-",
         "at -100,-100*2 draw 300,100>300,100 draw 500,500>500,500 "},
        {"a whole hand does nothing", nullptr, "1+100,100 2+200,100;3+300,100 4+400,100 1>500,500 1- 2- 3- 4-",
         "draw 500,500>500,500 draw 200,100>200,100 draw 300,100>300,100 draw 400,100>400,100 "},
        {"what the system takes away is no tap", nullptr, "1+100,100 1x", "draw 100,100>100,100 "},
        {"after a rest, one finger draws", DrawAfterLongTouch, "1+100,100 1>200,100 300 1>250,100 1-",
         "at 100,0 draw 200,100>250,100 "},
    };
    for (const auto& [what, setUp, fingers, log] : CASES)
        EXPECT_EQ(Canvas(setUp).Play(fingers), log) << what;
}

TEST(TouchTracker, AFingerThatRestsHoldsTheTablet) {
    const struct {
        const char* what;
        void (*setUp)(TouchTracker&);
        const char* fingers;
        const char* log;
    } CASES[] = {
        {"taps beside a thumb", nullptr, "1+900,900 600 2+100,100 2- 2+300,100 2- 1>905,900 2+500,100 2- 1-",
         "tap 100,100 tap 300,100 tap 500,100 draw 905,900>905,900 "},
        {"strokes beside it", DrawOnly, "1+900,900 600 2+100,100 2>200,100 2- 2+100,200 2>200,200 2-",
         "draw 100,100>200,100 draw 200,100>200,100 draw 100,200>200,200 draw 200,200>200,200 "},
        {"a thumb that comes while a finger draws", DrawOnly,
         "1+100,100 1>200,100 2+900,900 1>300,100 2>905,900 1>400,100 1-",
         "draw 100,100>200,100 draw 200,100>300,100 draw 300,100>400,100 draw 400,100>400,100 "},
        {"or has paused, and draws on", DrawOnly, "1+100,100 1>200,100 600 2+900,900 1>240,100 1>280,100 1-",
         "draw 100,100>200,100 draw 200,100>280,100 draw 280,100>280,100 "},
        {"a second hand that draws on when the first is lifted", DrawOnly,
         "1+100,100 300 1>200,100 2+500,500 2>600,500 1- 2>700,500 2-",
         "draw 100,100>200,100 draw 200,100>200,100 draw 600,500>700,500 draw 700,500>700,500 "},
        {"a palm that slides along with the hand", DrawOnly,
         "1+500,500 600 2+400,300 1>550,500;2>450,300 1>600,500;2>500,300 2-",
         "draw 400,300>450,300 draw 450,300>500,300 draw 500,300>500,300 "},
        {"two that hold it", nullptr, "1+900,900 2+900,100 600 3+100,100 3-", "tap 100,100 "},
        {"a pinch beside a palm", nullptr, "3+900,900 600 1+100,100 2+200,100 2>300,100", "at -100,-100*2 "},
        {"a pinch of two that set out together, though one had rested", PanWithOneFinger,
         "1+300,100 600 2+400,100 1>200,100;2>500,100", "at -700,-200*3 "},
        {"also where one alone would draw", DrawOnly, "1+300,100 600 2+400,100 1>200,100;2>500,100", "at -700,-200*3 "},
        {"a second finger joins the one that moves the picture", PanWithOneFinger,
         "1+100,100 300 1>150,100 300 1>200,100 2+300,100 2>400,100", "at 50,0 at 100,0 at 0,-100*2 "},
        {"a finger that is put back pinches on", DrawOnly, "1+100,100 2+200,100 2>300,100 2- 2+200,100 2>300,100",
         "at -100,-100*2 draw 300,100>300,100 at -300,-300*4 "},
        {"but not for ever", DrawOnly, "1+100,100 2+200,100 2>300,100 1600 2>200,100 2- 2+200,100 2>300,100",
         "at -100,-100*2 at 0,0 draw 200,100>200,100 draw 200,100>300,100 "},
    };
    for (const auto& [what, setUp, fingers, log] : CASES)
        EXPECT_EQ(Canvas(setUp).Play(fingers), log) << what;
}

TEST(TouchTracker, TellsOfANewBeginningHoweverTheLastTouchEnded) {
    Canvas canvas;
    canvas.tracker.SetBeginHandler([&] { canvas.log << "begin "; });
    EXPECT_EQ(canvas.Play("1+100,100 2+200,100;3+300,100 1- 2- 3- 1+100,100 1x 1+100,100 1-"),
              "begin draw 100,100>100,100 draw 200,100>200,100 draw 300,100>300,100 "
              "begin draw 100,100>100,100 begin tap 100,100 ")
        << "after a palm, and after a touch that the system took away";
}

TEST(TouchTracker, ALongTouchIsToldAgainAndAgainAndEndsAsATap) {
    Canvas canvas;
    canvas.tracker.SetLongTouchHandler([&](double x, double y) { canvas.log << "long " << x << "," << y << " "; });
    EXPECT_EQ(canvas.Play("1+100,100 1>101,100 300 1>102,100 1-"), "long 102,100 long 102,100 tap 102,100 ");
}

TEST(TouchTracker, ACallbackMayStopIt) {
    Canvas canvas([](TouchTracker& tracker) { tracker.SetMoveEventCallbackEnabled(true); });
    canvas.tracker.SetLongTouchHandler([&](double, double) { canvas.tracker.StopTracking(); });
    EXPECT_EQ(canvas.Play("1+100,100 300 1>500,100 1-"), "");
    canvas.tracker.StartTracking(*canvas.picture);
    EXPECT_EQ(canvas.Play("1+100,100 1-"), "event tap 100,100 ");
}

}   // namespace
}   // namespace ColoringApp
