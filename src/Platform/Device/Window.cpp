/*
 * Opens an SDL window with an OpenGL ES 3 context and a painter, or the same in memory when no
 * screen can be had. The constructor settles the place first, because the swap interval and the
 * waiting in Present depend on it. A caller then draws, may read the frame with Picture, and calls
 * Present. Destruction undoes the steps in reverse.
 */
#include "Platform/Device/Window.h"

#include "Platform/Display/Painter.h"
#include "Platform/Display/PixelFormat.h"

#include <GLES3/gl3.h>
#include <SDL.h>

#include <stdexcept>

namespace Platform {
namespace {

[[noreturn]] void FailToOpen(const std::string& what) {
    throw std::runtime_error(what + ": " + SDL_GetError());
}

Window::Place OpenVideo(Window::Place wanted) {
    SDL_SetHint(SDL_HINT_OPENGL_ES_DRIVER, "1");
    // Asking for MEMORY skips this attempt. SCREEN too ends as MEMORY when SDL itself has picked
    // the offscreen driver, so isOnScreen follows what was really opened.
    if (wanted == Window::Place::SCREEN && SDL_InitSubSystem(SDL_INIT_VIDEO) == 0)
        return std::string(SDL_GetCurrentVideoDriver()) == "offscreen" ? Window::Place::MEMORY : wanted;
    SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0)
        FailToOpen("No screen, and none in memory either");
    return Window::Place::MEMORY;
}

}   // namespace

Window::Window(const std::string& title, int width, int height, Place place) : place_(OpenVideo(place)) {
    SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");   // the click that brings it to the front is a tap already
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
    SDL_GL_SetAttribute(SDL_GL_STENCIL_SIZE, 8);   // masks
    window_ = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width, height,
                               SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
    if (window_)
        context_ = SDL_GL_CreateContext(window_);
    if (!context_) {
        // Copied before the cleanup, whose SDL calls may replace the message. The cleanup is done
        // by hand because the destructor does not run for a constructor that throws.
        const std::string reason = SDL_GetError();
        SDL_DestroyWindow(window_);
        SDL_QuitSubSystem(SDL_INIT_VIDEO);
        throw std::runtime_error("No window with OpenGL ES 3: " + reason);
    }
    SDL_GL_SetSwapInterval(isOnScreen() ? 1 : 0);
    painter_ = std::make_unique<Painter>();
}

Window::~Window() {
    // Members are destroyed only after this body, so without the reset the painter would outlive
    // the context.
    painter_.reset();
    SDL_GL_DeleteContext(context_);
    SDL_DestroyWindow(window_);
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

int Window::width() const {
    int width = 0;
    SDL_GL_GetDrawableSize(window_, &width, nullptr);
    return width;
}

int Window::height() const {
    int height = 0;
    SDL_GL_GetDrawableSize(window_, nullptr, &height);
    return height;
}

void Window::Present() {
    SDL_GL_SwapWindow(window_);
    if (!isOnScreen())
        glFinish();   // nothing else holds the frames back, and each that waits keeps all its textures alive
}

Ref<Bitmap> Window::Picture() const {
    glBindFramebuffer(GL_FRAMEBUFFER, 0);
    return ReadPixels(width(), height(), true);
}

}   // namespace Platform
