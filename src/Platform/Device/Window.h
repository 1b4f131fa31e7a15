#pragma once

#include "Platform/Core/Ref.h"
#include "Platform/Media/Bitmap.h"

#include <memory>
#include <string>

struct SDL_Window;

namespace Platform {

class Painter;

/// The app's window, and in it what drawing needs: an OpenGL ES 3 context and the painter.
///
/// Without a screen the window exists in memory only. Everything else is the same, so a test or a journey draws as the
/// app does.
///
///     Window window("Quillamore", 540, 900);
///     if (application.Draw())
///         window.Present();
class Window {
public:
    enum class Place { SCREEN, MEMORY };   // SCREEN falls back to MEMORY where there is none

    /// Throws std::runtime_error when the graphics driver offers no OpenGL ES 3.
    Window(const std::string& title, int width, int height, Place place = Place::SCREEN);
    ~Window();
    Window(const Window&) = delete;
    Window& operator=(const Window&) = delete;

    int width() const;   // in pixels that can be drawn; changes when the window is resized
    int height() const;
    bool isOnScreen() const { return place_ == Place::SCREEN; }
    Painter& painter() { return *painter_; }
    SDL_Window* handle() const { return window_; }   // for whoever reads its events

    /// Shows the frame that was drawn; on a screen it waits for the next refresh, in memory until it is finished.
    void Present();
    /// The frame that was drawn, as it is between drawing and Present.
    Ref<Bitmap> Picture() const;

private:
    Place place_;
    SDL_Window* window_ = nullptr;
    void* context_ = nullptr;
    std::unique_ptr<Painter> painter_;
};

}   // namespace Platform
