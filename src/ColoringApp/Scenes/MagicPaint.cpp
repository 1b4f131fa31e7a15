/*
 * Paints a page by flood fill, a little with each call of Step. The phase decides what a step
 * does: reset the canvas, make an empty bitmap, paint the given pixels, paint the corners, then
 * search and draw in turn until the search runs off the page. Fills go into painted_, while
 * undrawn_ gathers their areas until the canvas has taken them.
 */
#include "ColoringApp/Scenes/MagicPaint.h"

#include "Brastel/Wrappers/FirebaseWrapper.h"

#include <exception>
#include <utility>

namespace ColoringApp {

namespace {

constexpr Color UNPAINTED = 0xFFFFFFFF;
constexpr Color BORDER_COLOR = 0xFFFFFFFF;
constexpr Color OPAQUE = 0xFF000000;
// Counted over a whole run: a draw that succeeds doesn't set the count back.
constexpr int MOST_DRAW_FAILURES = 7;
constexpr int MOST_WAND_REPORTS = 3;

}   // namespace

void MagicPaint::Start(Ref<Bitmap> lineArt, std::vector<MagicPaintPixelInfo> pixels) {
    lineArt_ = std::move(lineArt);
    pixels_ = std::move(pixels);
    nextPixel_ = 0;
    x_ = y_ = 0;
    undrawn_ = {};
    drawFailures_ = 0;
    phase_ = MAGIC_PAINT_PHASE_RESET_IMAGE;
}

void MagicPaint::Step() {
    if (drawFailures_ >= MOST_DRAW_FAILURES && isInProgress()) {
        FirebaseWrapper::LogError("MagicDrawError", "too many draws failures");
        return Complete();
    }
    switch (phase_) {
        case MAGIC_PAINT_PHASE_INVALID:
            return;
        case MAGIC_PAINT_PHASE_RESET_IMAGE:
            phase_ = MAGIC_PAINT_PHASE_INIT_WORKING_BITMAP;
            return canvas_.ResetImage();
        case MAGIC_PAINT_PHASE_INIT_WORKING_BITMAP:
            return InitWorkingBitmap();
        case MAGIC_PAINT_PHASE_PAINT_PIXELS:
            return PaintNextPixel();
        case MAGIC_PAINT_PHASE_INIT_BORDERS:
            return PaintBorders();
        case MAGIC_PAINT_PHASE_SEARCH:
            return Search();
        case MAGIC_PAINT_PHASE_DRAW:
            phase_ = MAGIC_PAINT_PHASE_SEARCH;
            return Draw();
    }
}

void MagicPaint::InitWorkingBitmap() {
    painted_ = Create<Bitmap>(lineArt_->width(), lineArt_->height());
    phase_ = pixels_.empty() ? MAGIC_PAINT_PHASE_INIT_BORDERS : MAGIC_PAINT_PHASE_PAINT_PIXELS;
}

// Pixels whose area is already painted are passed over within the same step, so a step is without
// a fill only when the list has run out.
void MagicPaint::PaintNextPixel() {
    while (nextPixel_ < pixels_.size()) {
        const MagicPaintPixelInfo& pixel = pixels_[nextPixel_++];
        const auto color = pixel.hasSpecificColors() ? std::optional(pixel.RandomizeColor()) : std::nullopt;
        if (PaintMagicColor(int(pixel.x()), int(pixel.y()), color))
            return Draw();
    }
    phase_ = MAGIC_PAINT_PHASE_INIT_BORDERS;
}

// A background that joins several corners is filled from the first of them; the others then find
// it painted and change nothing.
void MagicPaint::PaintBorders() {
    const int right = lineArt_->width() - 1;
    const int bottom = lineArt_->height() - 1;
    for (const auto& [x, y] : {std::pair{0, 0}, {0, bottom}, {right, 0}, {right, bottom}})
        PaintMagicColor(x, y, BORDER_COLOR);
    phase_ = MAGIC_PAINT_PHASE_DRAW;
}

void MagicPaint::Search() {
    for (; x_ < lineArt_->width(); ++x_, y_ = 0)
        for (; y_ < lineArt_->height(); ++y_)
            if (PaintMagicColor(x_, y_)) {
                // The position stays on the pixel just filled. The next search finds it painted
                // and goes on below it.
                phase_ = MAGIC_PAINT_PHASE_DRAW;
                return;
            }
    Complete();
}

/// False when there is nothing to paint: on an outline, in an area that has its colour, or outside of the page.
bool MagicPaint::PaintMagicColor(int x, int y, std::optional<Color> color) {
    if (painted_->Pixel(x, y) != 0 || lineArt_->Pixel(x, y) != UNPAINTED)
        return false;
    // Full opacity keeps even black apart from 0, which means unpainted: 0x000000 is stored as
    // 0xFF000000.
    floodFill_.Fill(*lineArt_, x, y, 0, OPAQUE | (color ? *color : canvas_.RandomMagicRGB()), *painted_,
                    AtOutlines::STOP_AND_TINT);
    undrawn_ = undrawn_.Union(floodFill_.changedArea());
    return true;
}

void MagicPaint::Draw() {
    if (undrawn_.isEmpty())
        return;
    try {
        canvas_.DrawMagicPaint(*painted_, undrawn_);
        undrawn_ = {};
    } catch (const std::exception&) {   // the next area brings this one along
        if (++drawFailures_ <= MOST_WAND_REPORTS)
            FirebaseWrapper::LogError("MagicDrawOnRenderError", "Render Texture draw failed");
    }
}

void MagicPaint::Complete() {
    // Stop lets go of painted_, so this reference keeps the bitmap for the canvas. Stopping first
    // allows the canvas to call Start from MagicPaintCompleted without losing the new run.
    const Ref<Bitmap> painted = painted_;
    Stop();
    canvas_.MagicPaintCompleted(*painted);
}

void MagicPaint::Stop() {
    phase_ = MAGIC_PAINT_PHASE_INVALID;
    lineArt_ = painted_ = nullptr;
}

}   // namespace ColoringApp
