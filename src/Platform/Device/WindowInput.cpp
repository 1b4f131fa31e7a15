/*
 * Drains SDL's event queue and turns each event it knows into a call on the application or on the
 * focused text box. Mouse, wheel and touch screen all end as numbered touches in drawable pixels,
 * and the number ties the beginning, moves and end of one touch together. Mouse and wheel
 * positions pass through ToStage first, while fingers are scaled on their own. What must last
 * between events is kept here: the numbers of the fingers, whether the second finger is down, and
 * the cursor on show.
 */
#include "Platform/Device/WindowInput.h"

#include "Platform/Widgets/TextInput.h"

#include <SDL.h>

#include <algorithm>
#include <cctype>
#include <cmath>
#include <utility>

namespace Platform {

namespace {
constexpr int MOUSE_TOUCH = 0;
constexpr int SECOND_FINGER = 1000;   // far from those of a touch screen
constexpr double ZOOM_OF_A_NOTCH = 1.15;

Key KeyOf(SDL_Keycode code) {
    switch (code) {
        case SDLK_ESCAPE:
        case SDLK_AC_BACK:
            return Key::BACK;
        case SDLK_LEFT:
            return Key::LEFT;
        case SDLK_RIGHT:
            return Key::RIGHT;
        case SDLK_UP:
            return Key::UP;
        case SDLK_DOWN:
            return Key::DOWN;
        case SDLK_RETURN:
        case SDLK_KP_ENTER:
            return Key::ENTER;
        case SDLK_BACKSPACE:
            return Key::BACKSPACE;
        case SDLK_DELETE:
            return Key::DELETE;
        case SDLK_SPACE:
            return Key::SPACE;
        default:
            // SDL gives printable keys their character as code and sets a high bit for keys
            // without one. So 'a' (97) is a CHARACTER, while Tab (9) and F1 (far above 0x10000)
            // are OTHER.
            return code > ' ' && code < 0x10000 ? Key::CHARACTER : Key::OTHER;
    }
}
}   // namespace

WindowInput::~WindowInput() {
    SDL_FreeCursor(cursor_);
}

void WindowInput::Read() {
    ShowPointer();
    application_.keepsAwake() ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
    SDL_Event event;
    while (SDL_PollEvent(&event)) {
        switch (event.type) {
            case SDL_MOUSEBUTTONDOWN:
            case SDL_MOUSEBUTTONUP:
            case SDL_MOUSEMOTION:
                HandleMouse(event);
                break;
            case SDL_MOUSEWHEEL:
                HandleWheel(event);
                break;
            case SDL_FINGERDOWN:
            case SDL_FINGERMOTION:
            case SDL_FINGERUP:
                HandleFinger(event);
                break;
            case SDL_KEYDOWN:
                HandleKey(event);
                break;
            case SDL_TEXTINPUT:
                // Without a focused box the text is dropped; the same key press has already gone
                // to the application through HandleKey.
                if (TextInput* box = TextInput::focused())
                    box->InsertText(event.text.text);
                break;
            case SDL_WINDOWEVENT:
                HandleWindow(event);
                break;
            case SDL_QUIT:
                application_.Exit();
                break;
        }
    }
}

void WindowInput::ShowPointer() {
    // Read comes here before every step, so a system cursor is made only when the form has
    // changed.
    if (pointer_ == MousePointer::form())
        return;
    pointer_ = MousePointer::form();
    SDL_Cursor* const cursor = SDL_CreateSystemCursor(pointer_ == MousePointer::Form::BUTTON ? SDL_SYSTEM_CURSOR_HAND
                                                      : pointer_ == MousePointer::Form::HAND ? SDL_SYSTEM_CURSOR_SIZEALL
                                                                                             : SDL_SYSTEM_CURSOR_ARROW);
    SDL_SetCursor(cursor);
    // The new cursor is set before the old one is freed, so the one in use is never taken away.
    // The first time the old one is null, which SDL ignores.
    SDL_FreeCursor(std::exchange(cursor_, cursor));
}

void WindowInput::HandleMouse(const SDL_Event& event) {
    if (event.type == SDL_MOUSEMOTION) {
        if (event.motion.which == SDL_TOUCH_MOUSEID)
            return;   // the finger itself is reported too
        const Point position = ToStage(event.motion.x, event.motion.y);
        const bool isDown = event.motion.state & SDL_BUTTON_LMASK;
        if (isDown)
            application_.TouchMoved(MOUSE_TOUCH, position);
        else
            application_.PointerHovers(position);
        MoveSecondFinger(position, isDown);
        return;
    }
    if (event.button.which == SDL_TOUCH_MOUSEID || event.button.button != SDL_BUTTON_LEFT)
        return;
    const Point position = ToStage(event.button.x, event.button.y);
    if (event.type == SDL_MOUSEBUTTONDOWN)
        application_.TouchBegan(MOUSE_TOUCH, position);
    else
        application_.TouchEnded(MOUSE_TOUCH, position);
    MoveSecondFinger(position, event.type == SDL_MOUSEBUTTONDOWN);
}

// Mirrors the mouse through the middle of the window: in 540 × 900 pixels, a mouse at (100, 200)
// puts the finger at (440, 700). The finger needs both the left button and Ctrl. The change
// against the last call decides between beginning, moving and ending, so letting go of Ctrl during
// a drag ends the touch at the next mouse event.
void WindowInput::MoveSecondFinger(Point mouse, bool isMouseDown) {
    const Point opposite{window_.width() - mouse.x, window_.height() - mouse.y};
    const bool isDown = isMouseDown && (SDL_GetModState() & KMOD_CTRL);
    const bool wasDown = std::exchange(isSecondFingerDown_, isDown);
    if (isDown && !wasDown)
        application_.TouchBegan(SECOND_FINGER, opposite);
    else if (isDown)
        application_.TouchMoved(SECOND_FINGER, opposite);
    else if (wasDown)
        application_.TouchEnded(SECOND_FINGER, opposite);
}

/// Each turn is a short pinch, so small that both fingers are on whatever the pointer is on, and no tap.
void WindowInput::HandleWheel(const SDL_Event& event) {
    if (SDL_GetMouseState(nullptr, nullptr) & SDL_BUTTON_LMASK)
        return;   // the finger that paints stays alone
    const Point pointer = ToStage(event.wheel.mouseX, event.wheel.mouseY);
    const Point toFinger{1, 0};
    // The fingers start 2 pixels apart. One notch forward spreads them to 2.3, a zoom of 1.15; one
    // notch back closes them to about 1.74, which undoes it. Fractions from fine wheels and
    // touchpads work too, as the turn is an exponent.
    const Point toMovedFinger = toFinger * std::pow(ZOOM_OF_A_NOTCH, event.wheel.preciseY);
    application_.TouchBegan(SECOND_FINGER, pointer - toFinger);
    application_.TouchBegan(SECOND_FINGER + 1, pointer + toFinger);
    application_.TouchMoved(SECOND_FINGER, pointer - toMovedFinger);
    application_.TouchMoved(SECOND_FINGER + 1, pointer + toMovedFinger);
    application_.TouchEnded(SECOND_FINGER, pointer, true);
    application_.TouchEnded(SECOND_FINGER + 1, pointer, true);
}

void WindowInput::HandleFinger(const SDL_Event& event) {
    const SDL_TouchFingerEvent& finger = event.tfinger;
    // SDL reports fingers as fractions of the window, 0 to 1, so the size in pixels is the whole
    // conversion and ToStage would be wrong here.
    const Point position{finger.x * window_.width(), finger.y * window_.height()};
    const int touch = TouchOfFinger(finger.fingerId);
    if (event.type == SDL_FINGERDOWN) {
        application_.TouchBegan(touch, position);
    } else if (event.type == SDL_FINGERMOTION) {
        application_.TouchMoved(touch, position);
    } else {
        application_.TouchEnded(touch, position);
        fingers_[touch - 1] = -1;   // free for the next finger
    }
}

// Gives a finger the same small number for as long as it is down. With fingers 7 and 9 down as
// touches 1 and 2, lifting 7 frees its place; a new finger 12 then becomes touch 1 while 9 stays
// touch 2. The list grows only when no place is free.
int WindowInput::TouchOfFinger(std::int64_t finger) {
    auto place = std::ranges::find(fingers_, finger);
    if (place == fingers_.end())
        place = std::ranges::find(fingers_, -1);
    if (place == fingers_.end())
        place = fingers_.insert(place, finger);
    *place = finger;
    return int(place - fingers_.begin()) + 1;
}

void WindowInput::HandleKey(const SDL_Event& event) {
    const SDL_Keysym& pressed = event.key.keysym;
    const Key key = KeyOf(pressed.sym);
    // A focused box keeps every key but Back from the application, so typing sets off no
    // shortcuts.
    if (TextInput* box = TextInput::focused(); box && key != Key::BACK) {
        if (key == Key::BACKSPACE)
            box->DeleteBackwards();
        else if (key == Key::ENTER)
            box->InsertText("\n");
        return;   // letters arrive as text
    }
    // A held key repeats, and without this one long press would go back several times.
    if (key == Key::BACK && event.key.repeat)
        return;
    application_.PressKey(key, key == Key::CHARACTER ? char32_t(pressed.sym) : 0, pressed.mod & KMOD_CTRL);
}

void WindowInput::HandleWindow(const SDL_Event& event) {
    switch (event.window.event) {
        case SDL_WINDOWEVENT_FOCUS_LOST:
        case SDL_WINDOWEVENT_MINIMIZED:
        case SDL_WINDOWEVENT_HIDDEN:
            application_.Deactivate();
            break;
        case SDL_WINDOWEVENT_FOCUS_GAINED:
        case SDL_WINDOWEVENT_RESTORED:
            application_.Activate();
            break;
        case SDL_WINDOWEVENT_EXPOSED:
            application_.stage().RequestRedraw();
            break;
        case SDL_WINDOWEVENT_LEAVE:
            application_.PointerHovers(std::nullopt);
            break;
    }
}

// With a window of 540 units drawn in 1080 pixels, x = 100 becomes 200. Touches must be in the
// same pixels as width and height, or MoveSecondFinger would mirror them wrongly.
Point WindowInput::ToStage(double x, double y) const {
    int width = 1;
    int height = 1;
    SDL_GetWindowSize(window_.handle(), &width, &height);   // differs from the pixels on fine screens
    return {x * window_.width() / width, y * window_.height() / height};
}

}   // namespace Platform
