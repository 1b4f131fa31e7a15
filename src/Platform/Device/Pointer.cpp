#include "Platform/Device/Pointer.h"

#include <SDL.h>

#include <utility>

namespace Platform {
namespace {
bool isHandShown = false;
SDL_Cursor* shown = nullptr;   // SDL's own end frees it
}   // namespace

void ShowPointerAsHand(bool isHand) {
    if (std::exchange(isHandShown, isHand) == isHand)
        return;
    SDL_FreeCursor(std::exchange(shown, nullptr));   // the arrow comes back by itself
    if (isHand && SDL_WasInit(SDL_INIT_VIDEO)) {
        shown = SDL_CreateSystemCursor(SDL_SYSTEM_CURSOR_HAND);
        SDL_SetCursor(shown);
    }
}

bool isPointerHand() {
    return isHandShown;
}

}   // namespace Platform
