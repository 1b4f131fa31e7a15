#pragma once

#include "Brastel/Names.h"
#include "Platform/Media/Bitmap.h"

#include <memory>

namespace Brastel {

/// What a fill does where it comes to an outline.
enum class AtOutlines {
    STOP,            // whatever the colours: a dark area must not run out through dark lines
    GO_ON,           // as a brush does
    STOP_AND_TINT,   // as the magic wand does: the working bitmap, too, shows them in the new colour
};

/// Paints an area of a colouring page: from a pixel on, edge to edge, up to its outline.
///
/// The working bitmap remembers which colour each pixel of the page belongs to. The fill changes it, never the line
/// art, and returns an overlay that is transparent wherever it painted nothing. Outlines that the area touches are
/// tinted: they stay dark, and their soft edges take on the colour.
///
///     FloodFillNoStopColor fill(750, 750);
///     const Bitmap& overlay = fill.Fill(*lineArt, x, y, colorMap->Pixel(x, y), 0xFFFF0000, *colorMap);
///     DrawOntoCanvas(overlay);     // at once: the next fill writes into the same overlay
///
/// Where the area meets pixels that already hold the new colour, the overlay covers those too, so that an earlier
/// stroke and the new area get one common outline.
class FloodFillNoStopColor {
public:
    /// The size of the overlay, and of the largest page.
    FloodFillNoStopColor(int width, int height);
    ~FloodFillNoStopColor();

    /// `pixelColor`: which pixels of the working bitmap are painted, normally those like the first one.
    /// `patternBitmap`: tiles to paint with; the working bitmap remembers `fillColor` in their place.
    /// `erase`: puts the line art back.
    const Bitmap& Fill(const Bitmap& lineArt, int x, int y, Color pixelColor, Color fillColor, Bitmap& workingBitmap,
                       AtOutlines atOutlines = AtOutlines::STOP, const Bitmap* patternBitmap = nullptr,
                       bool erase = false);

    /// The part of the overlay outside of which the last fill painted nothing.
    const Rectangle& changedArea() const { return changedArea_; }
    void ReleaseMemory();   // the overlay goes; the next fill makes a new one

private:
    class Pass;
    void InitIfNeeded(const Bitmap& lineArt);

    int width_;
    int height_;
    Ref<Bitmap> overlay_;
    Rectangle changedArea_;
    std::unique_ptr<Pass> pass_;   // made by the first fill, used again by all others
};

}   // namespace Brastel
