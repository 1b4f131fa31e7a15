#pragma once

#include "Brastel/Assets/FloodFillNoStopColor.h"
#include "Platform/Media/Bitmap.h"

#include <vector>

namespace ColoringApp {

/// What a child paints with: a colour, or a pattern and the colour that stands for it in the colour map.
struct Paint {
    Color value = WHITE;
    Ref<Bitmap> pattern;
    bool erases = false;   // gives the line art back instead
};

/// Strokes of the brush and the eraser, on their way from the finger to the painting.
///
/// A finger reports faster than a stroke can be painted, so its points wait until the next `Stamp`. What was stamped
/// lies in an overlay, which stays until it has been drawn.
///
///     strokes_.SetPage(750, 750);
///     strokes_.SetBrush(*disc);
///     strokes_.Add(previous, current, 2);                        // all in pixels of the line art
///     strokes_.Stamp(*canvas_.lineArt(), *canvas_.colorMap(), paint);
///     canvas_.Draw(strokes_.overlay(), strokes_.changedArea());
///     strokes_.ClearOverlay();
class BrushStrokes {
public:
    /// `fill` may be the one that others fill with.
    explicit BrushStrokes(FloodFillNoStopColor& fill) : fill_(fill) {}

    void SetPage(int width, int height);   // new memory is slow: better now than under the finger
    bool hasPage() const { return mask_ != nullptr; }
    void ReleasePage();
    void SetBrush(const Bitmap& shape);   // paints where it is opaque
    /// The stroke ends where it leaves the page. `spacing`: from one stamp to the next.
    void Add(Point from, Point to, double spacing);
    bool hasPoints() const { return !points_.empty(); }
    void Forget();   // all that was not drawn yet

    /// Stamps all points that wait: into the overlay, and into the colour map.
    void Stamp(const Bitmap& lineArt, Bitmap& colorMap, const Paint& paint);
    bool hasOverlay() const { return !changedArea_.isEmpty(); }
    const Bitmap& overlay() const { return *overlay_; }
    const Rectangle& changedArea() const { return changedArea_; }
    void ClearOverlay();

private:
    struct StrokePoint {
        Point place;
        bool endsLine = false;   // all that is stamped up to here is painted at once
    };
    struct Run {   // opaque pixels of the brush that stand side by side
        int x, y, length;
    };
    Rectangle StampAt(Point place, Color value);
    void Clear(Bitmap& bitmap, Rectangle& area) const;

    FloodFillNoStopColor& fill_;
    std::vector<Run> brush_;
    Point brushSize_;
    std::vector<StrokePoint> points_;
    Point lineEnd_;         // where the last segment went
    Ref<Bitmap> mask_;      // where the strokes of one batch lie
    Ref<Bitmap> overlay_;   // how they look
    Rectangle changedArea_;
};

}   // namespace ColoringApp
