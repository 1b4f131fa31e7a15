#pragma once

#include "Brastel/Assets/FloodFillNoStopColor.h"
#include "ColoringApp/Scenes/MagicPaintImagesInfo.h"
#include "Platform/Display/Image.h"

#include <functional>
#include <vector>

namespace ColoringApp {

/// What the magic wand needs of the canvas it paints on.
class MagicPaintCanvas {
public:
    virtual ~MagicPaintCanvas() = default;
    virtual void ResetImage() = 0;        // back to the line art alone
    virtual Color RandomMagicRGB() = 0;   // one of the palette's magic colours
    /// Draws a picture of the page's size over the whole page; throws when it can't.
    virtual void DrawMagicOverlay(Image& overlay) = 0;
    /// The whole page is painted. `painted` is the new colour map; it is to be copied.
    virtual void MagicPaintCompleted(const Bitmap& painted) = 0;
};

/// The magic wand: paints the whole page by itself, an area a step, so that the child can watch.
///
/// First the areas that somebody has thought about, then the background in white, then all others from left to right in
/// colours of chance.
///
///     magicPaint_.Start(*lineArt, info ? info->RandomizePixels() : {});
///     …                      // once a step:
///     magicPaint_.Step();
class MagicPaint {
public:
    /// The fill may be the one that the canvas paints with.
    MagicPaint(MagicPaintCanvas& canvas, FloodFillNoStopColor& floodFill);

    void Start(Ref<Bitmap> lineArt, std::vector<MagicPaintPixelInfo> pixels = {});
    void Step();   // nothing when no run is in progress
    void Stop();   // leaves what is painted
    bool isInProgress() const { return isInProgress_; }

private:
    MagicPaintCanvas& canvas_;
    FloodFillNoStopColor& floodFill_;
    bool isInProgress_ = false;
};

}   // namespace ColoringApp
