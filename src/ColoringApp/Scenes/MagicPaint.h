#pragma once

#include "Brastel/Assets/FloodFillNoStopColor.h"
#include "ColoringApp/Scenes/MagicPaintImagesInfo.h"

#include <cstddef>
#include <optional>
#include <vector>

namespace ColoringApp {

/// What the magic wand needs of the canvas it paints on.
class MagicPaintCanvas {
public:
    virtual ~MagicPaintCanvas() = default;
    virtual void ResetImage() = 0;        // back to the line art alone
    virtual Color RandomMagicRGB() = 0;   // one of the palette's magic colours
    /// Shows that part of `painted`, a picture of the page's size. Throws when it can't.
    virtual void DrawMagicPaint(const Bitmap& painted, const Rectangle& changed) = 0;
    /// The whole page is painted. `painted` is the new colour map, to be copied.
    virtual void MagicPaintCompleted(const Bitmap& painted) = 0;
};

/// The magic wand: paints a whole page by itself, an area a step, so that the child can watch.
///
/// First the areas that somebody has thought about, then the background in white, then all others from left to right in
/// colours of chance.
///
///     magicPaint_.Start(lineArt, info ? info->RandomizePixels() : std::vector<MagicPaintPixelInfo>());
///     magicPaint_.Step();     // once a step, until the canvas hears that all is painted
class MagicPaint {
public:
    /// The fill may be the one that the canvas paints with.
    MagicPaint(MagicPaintCanvas& canvas, FloodFillNoStopColor& floodFill) : canvas_(canvas), floodFill_(floodFill) {}

    void Start(Ref<Bitmap> lineArt, std::vector<MagicPaintPixelInfo> pixels = {});
    bool isInProgress() const { return phase_ != MAGIC_PAINT_PHASE_INVALID; }
    void Step();
    void Stop();   // what is painted stays

private:
    enum Phase {
        MAGIC_PAINT_PHASE_INVALID,
        MAGIC_PAINT_PHASE_RESET_IMAGE,
        MAGIC_PAINT_PHASE_INIT_WORKING_BITMAP,
        MAGIC_PAINT_PHASE_PAINT_PIXELS,
        MAGIC_PAINT_PHASE_INIT_BORDERS,
        MAGIC_PAINT_PHASE_SEARCH,
        MAGIC_PAINT_PHASE_DRAW,
    };

    void InitWorkingBitmap();
    void PaintNextPixel();
    void PaintBorders();
    void Search();
    bool PaintMagicColor(int x, int y, std::optional<Color> color = std::nullopt);
    void Draw();
    void Complete();

    MagicPaintCanvas& canvas_;
    FloodFillNoStopColor& floodFill_;
    Phase phase_ = MAGIC_PAINT_PHASE_INVALID;
    Ref<Bitmap> lineArt_;
    Ref<Bitmap> painted_;   // transparent where nothing is painted yet
    std::vector<MagicPaintPixelInfo> pixels_;
    std::size_t nextPixel_ = 0;
    int x_ = 0;   // where the search goes on
    int y_ = 0;
    Rectangle undrawn_;   // what the canvas doesn't show yet
    int drawFailures_ = 0;
};

}   // namespace ColoringApp
