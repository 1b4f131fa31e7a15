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

}   // namespace
