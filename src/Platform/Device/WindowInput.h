#pragma once

#include "Platform/Device/Application.h"
#include "Platform/Device/MousePointer.h"
#include "Platform/Device/Window.h"

#include <cstdint>
#include <vector>

union SDL_Event;
struct SDL_Cursor;

namespace Platform {

/// Passes on what happens to the window: the mouse is a finger, Escape is the phone's Back key, and an app that is not
/// in front rests. The wheel is two fingers that spread or close at the pointer, so that a picture can be zoomed. With
/// Ctrl there is a second finger too, always opposite the mouse.
///
///     WindowInput input(window, application);
///     input.Read();   // before each step
class WindowInput {
public:
    WindowInput(Window& window, Application& application) : window_(window), application_(application) {}
    WindowInput(const WindowInput&) = delete;   // it owns the pointer's picture
    ~WindowInput();
    void Read();

private:
    void ShowPointer();
    void HandleMouse(const SDL_Event& event);
    void MoveSecondFinger(Point mouse, bool isMouseDown);
    void HandleWheel(const SDL_Event& event);
    void HandleFinger(const SDL_Event& event);
    void HandleKey(const SDL_Event& event);
    void HandleWindow(const SDL_Event& event);
    Point ToStage(double x, double y) const;   // from the window's own units
    int TouchOfFinger(std::int64_t finger);

    Window& window_;
    Application& application_;
    MousePointer::Form pointer_ = MousePointer::Form::AUTOMATIC;   // as it is shown
    SDL_Cursor* cursor_ = nullptr;
    std::vector<std::int64_t> fingers_;   // touch 0 is the mouse, touch n is fingers_[n − 1]
    bool isSecondFingerDown_ = false;
};

}   // namespace Platform
