#include "Platform/Device/WindowInput.h"

#include "Platform/Display/Touch.h"

#include <SDL.h>
#include <gtest/gtest.h>

using namespace Platform;

namespace {

class WindowInputTest : public testing::Test {
protected:
    static constexpr int WIDTH = 100;
    static constexpr int HEIGHT = 200;

    ~WindowInputTest() override { SDL_SetModState(KMOD_NONE); }

    /// Where the fingers are after the mouse has done something.
    std::vector<Point> Mouse(std::uint32_t type, int x, int y) {
        SDL_Event event{};
        event.type = type;
        if (type == SDL_MOUSEMOTION) {
            event.motion.state = SDL_BUTTON_LMASK;
            event.motion.x = x;
            event.motion.y = y;
        } else {
            event.button.button = SDL_BUTTON_LEFT;
            event.button.x = x;
            event.button.y = y;
        }
        SDL_PushEvent(&event);
        fingers.clear();
        input.Read();
        application.Step();
        return fingers;
    }

    Application application{{}, WIDTH, HEIGHT};
    Window window{"Test", WIDTH, HEIGHT, Window::Place::MEMORY};
    WindowInput input{window, application};
    std::vector<Point> fingers;
    Listener<TouchEvent> touches{[this](TouchEvent& event) {
        for (const Touch& touch : event.touches())
            if (touch.phase != TouchPhase::ENDED)
                fingers.push_back(touch.position);
    }};
};

TEST_F(WindowInputTest, WithCtrlThereIsASecondFingerOppositeTheMouse) {
    using Points = std::vector<Point>;
    touches.Listen(application.stage());
    EXPECT_EQ(Mouse(SDL_MOUSEBUTTONDOWN, 40, 90), (Points{{40, 90}}));
    SDL_SetModState(KMOD_LCTRL);
    EXPECT_EQ(Mouse(SDL_MOUSEMOTION, 30, 80), (Points{{30, 80}, {70, 120}}));
    EXPECT_EQ(Mouse(SDL_MOUSEMOTION, 10, 50), (Points{{10, 50}, {90, 150}}));
    EXPECT_EQ(Mouse(SDL_MOUSEBUTTONUP, 10, 50), Points{});
}

TEST_F(WindowInputTest, TheWheelPinchesAtThePointerAndTapsNothing) {
    double zoom = 1;
    Listener<TouchEvent> pinches{[&](TouchEvent& event) {
        ASSERT_EQ(event.touches().size(), 2u);
        const Touch& left = event.touches()[0];
        const Touch& right = event.touches()[1];
        EXPECT_TRUE(left.phase != TouchPhase::ENDED || left.isCancelled);
        if (left.phase != TouchPhase::MOVED)
            return;
        zoom *= Distance(left.position, right.position) / Distance(left.previousPosition, right.previousPosition);
        EXPECT_EQ((left.position + right.position) * 0.5, (Point{40, 90}));
    }};
    pinches.Listen(application.stage());
    for (const float turn : {2.F, -1.F, -1.F}) {
        const double before = zoom;
        SDL_Event event{};
        event.type = SDL_MOUSEWHEEL;
        event.wheel.preciseY = turn;
        event.wheel.mouseX = 40;
        event.wheel.mouseY = 90;
        SDL_PushEvent(&event);
        input.Read();
        application.Step();
        EXPECT_EQ(zoom > before, turn > 0);
    }
    EXPECT_NEAR(zoom, 1, 1e-6) << "as far back as forth";
}

}   // namespace
