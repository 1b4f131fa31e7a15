// 5,000 turned sprites of 32 × 32 from one atlas, moved and drawn in each frame: our display list against SDL's own
// renderer on the same GL driver. Every frame ends by waiting for the graphics card.

#include "Platform/Device/Window.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/Painter.h"

#include <GLES3/gl3.h>
#include <SDL.h>

#include <algorithm>
#include <chrono>
#include <cmath>
#include <cstdio>
#include <functional>
#include <vector>

using namespace Platform;

namespace {

constexpr int WIDTH = 768;
constexpr int HEIGHT = 1280;
constexpr int SPRITES = 5000;
constexpr int SPRITE_SIZE = 32;
constexpr int ATLAS_SIZE = 256;
constexpr int FRAMES = 150;

struct Place {
    double x, y, rotation;
};
// Depends on nothing but sprite and frame, so both renderers draw the same motion. Sprite 100 in
// frame 10 lies at x 3715 mod 768 = 643 and y 9107 mod 1280 = 147, turned by 10.3 − 2π ≈ 4.02.
Place PlaceOf(int sprite, int frame) {
    return {std::fmod(sprite * 37.0 + frame * 1.5, WIDTH), std::fmod(sprite * 91.0 + frame * 0.7, HEIGHT),
            std::fmod(sprite * 0.1 + frame * 0.03, 2 * PI)};
}
// The atlas has 8 × 8 cells, which the sprites take in turn: sprite 75 gets cell 11, in column 3
// and row 1, so its region begins at 96, 32.
Rectangle RegionOf(int sprite) {
    constexpr int COLUMNS = ATLAS_SIZE / SPRITE_SIZE;
    const int cell = sprite % (COLUMNS * COLUMNS);
    return {double(cell % COLUMNS * SPRITE_SIZE), double(cell / COLUMNS * SPRITE_SIZE), SPRITE_SIZE, SPRITE_SIZE};
}

Ref<Bitmap> MakeAtlas() {
    const Ref<Bitmap> atlas = Create<Bitmap>(ATLAS_SIZE, ATLAS_SIZE);
    // The computed values fit in a byte: 155 + x % 100 ends at 254, and x and y at 255.
    for (int y = 0; y < ATLAS_SIZE; ++y)
        for (int x = 0; x < ATLAS_SIZE; ++x)
            atlas->SetPixel(x, y, MakeColor(std::uint8_t(155 + x % 100), std::uint8_t(x), std::uint8_t(y), 128));
    return atlas;
}

struct Times {
    double median, slowest;
};
// Times drawFrame as a whole, so the callback must itself wait for the graphics card; otherwise
// little more than the queueing of commands would be measured.
Times Measure(const std::function<void(int frame)>& drawFrame) {
    std::vector<double> milliseconds;
    for (int frame = 0; frame < FRAMES; ++frame) {
        const auto start = std::chrono::steady_clock::now();
        drawFrame(frame);
        milliseconds.push_back(
            std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count());
    }
    // Sorting starts at index 10, so the warm-up frames stay in front and out of both figures. The
    // other 140 fill indices 10 to 149, and the median is read at 10 + 70 = 80. FRAMES must stay
    // above 10.
    std::sort(milliseconds.begin() + 10, milliseconds.end());   // the first ones warm up
    return {milliseconds[10 + (FRAMES - 10) / 2], milliseconds.back()};
}

Times MeasureDisplayList(const Bitmap& picture) {
    // Declared first so that it is destroyed last, after the texture and the sprites.
    Window window("Sprites", WIDTH, HEIGHT, Window::Place::MEMORY);
    const Ref<Texture> atlas = Texture::FromBitmap(picture);
    const Ref<Container> scene = Create<Container>();
    for (int i = 0; i < SPRITES; ++i) {
        const Ref<Image> sprite = Create<Image>(Create<Texture>(*atlas, RegionOf(i)));
        // With the pivot in the middle, the position means the sprite's centre; the SDL version
        // gets the same by subtracting half the size.
        sprite->SetPivotX(SPRITE_SIZE / 2.0);
        sprite->SetPivotY(SPRITE_SIZE / 2.0);
        scene->AddChild(sprite);
    }
    return Measure([&](int frame) {
        for (int i = 0; i < SPRITES; ++i) {
            const Place place = PlaceOf(i, frame);
            scene->children()[i]->SetPosition({place.x, place.y});
            scene->children()[i]->SetRotation(place.rotation);
        }
        window.painter().BeginFrame(WIDTH, HEIGHT, WHITE);
        window.painter().DrawObject(*scene);
        window.painter().EndFrame();
        glFinish();
    });
}

Times MeasureSdl(const Bitmap& picture) {
    // SDL reads the video driver hint when video starts, the render driver hint when the renderer
    // is created and the scale quality when a texture is, so all three are set first.
    SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
    SDL_SetHint(SDL_HINT_RENDER_DRIVER, "opengles2");
    SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");
    SDL_Init(SDL_INIT_VIDEO);
    SDL_Window* window = SDL_CreateWindow("Sprites", 0, 0, WIDTH, HEIGHT, SDL_WINDOW_OPENGL);
    SDL_Renderer* renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_ACCELERATED);
    // A failed SDL_CreateWindow ends here too, since SDL makes no renderer for a null window.
    if (!renderer) {
        std::fprintf(stderr, "SDL has no renderer: %s\n", SDL_GetError());
        std::exit(1);
    }
    SDL_Texture* atlas =
        SDL_CreateTexture(renderer, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_STATIC, ATLAS_SIZE, ATLAS_SIZE);
    // The last argument is the length of a row in bytes: 256 pixels of 4 bytes make 1024.
    SDL_UpdateTexture(atlas, nullptr, picture.pixels().data(), ATLAS_SIZE * 4);
    SDL_SetTextureBlendMode(atlas, SDL_BLENDMODE_BLEND);
    const Times times = Measure([&](int frame) {
        SDL_SetRenderDrawColor(renderer, 255, 255, 255, 255);
        SDL_RenderClear(renderer);
        for (int i = 0; i < SPRITES; ++i) {
            const Place place = PlaceOf(i, frame);
            const Rectangle region = RegionOf(i);
            const SDL_Rect from{int(region.x), int(region.y), SPRITE_SIZE, SPRITE_SIZE};
            const SDL_FRect to{float(place.x) - SPRITE_SIZE / 2.0F, float(place.y) - SPRITE_SIZE / 2.0F, SPRITE_SIZE,
                               SPRITE_SIZE};
            // SDL wants degrees where PlaceOf gives radians, and the null centre turns the sprite
            // around the middle of its target.
            SDL_RenderCopyExF(renderer, atlas, &from, &to, place.rotation * 180 / PI, nullptr, SDL_FLIP_NONE);
        }
        // SDL may collect draw calls, so they have to be flushed to GL before glFinish can wait
        // for them.
        SDL_RenderFlush(renderer);
        glFinish();
    });
    // Taken down in the reverse order of creation: the texture belongs to the renderer, and the
    // renderer to the window.
    SDL_DestroyTexture(atlas);
    SDL_DestroyRenderer(renderer);
    SDL_DestroyWindow(window);
    SDL_Quit();
    return times;
}

}   // namespace

int main() {
    Create<Bitmap>(2048, 1024);   // as in the app: once a large picture was let go, the heap keeps what frames need
    const Ref<Bitmap> atlas = MakeAtlas();
    // A start value far above a frame's time, so that the first round replaces it.
    double ownBest = 1e9;
    double sdlBest = 1e9;
    for (int round = 0; round < 3; ++round) {   // in turns: other work on the machine disturbs both alike
        const Times own = MeasureDisplayList(*atlas);
        const Times sdl = MeasureSdl(*atlas);
        std::printf("display list %6.2f ms (slowest %6.2f)   SDL renderer %6.2f ms (slowest %6.2f)\n", own.median,
                    own.slowest, sdl.median, sdl.slowest);
        ownBest = std::min(ownBest, own.median);
        sdlBest = std::min(sdlBest, sdl.median);
    }
    // Compares the best medians of the three rounds. The exit code is 0 only when the display list
    // is strictly faster; a tie gives 1.
    return ownBest < sdlBest ? 0 : 1;
}
