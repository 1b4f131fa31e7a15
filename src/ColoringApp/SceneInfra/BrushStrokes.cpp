#include "ColoringApp/SceneInfra/BrushStrokes.h"

#include <algorithm>
#include <cmath>

namespace ColoringApp {

void BrushStrokes::SetPage(int width, int height) {
    Forget();
    mask_ = Create<Bitmap>(width, height);
    overlay_ = Create<Bitmap>(width, height);
}

void BrushStrokes::ReleasePage() {
    Forget();
    mask_ = overlay_ = nullptr;
}

void BrushStrokes::SetBrush(const Bitmap& shape) {
    brush_.clear();
    brushSize_ = {double(shape.width()), double(shape.height())};
    const auto isOpaque = [&shape](int x, int y) { return AlphaOf(shape.Pixel(x, y)) == 0xFF; };
    for (int y = 0; y < shape.height(); ++y)
        for (int x = 0; x < shape.width(); ++x) {
            const bool isInRow = isOpaque(x - 1, y) || isOpaque(x + 1, y);
            const bool isInColumn = isOpaque(x, y - 1) || isOpaque(x, y + 1);
            if (!isOpaque(x, y) || isInRow != isInColumn)
                continue;   // the lone outermost pixels of a disc would dot the edges of a level stroke
            if (!brush_.empty() && brush_.back().y == y && brush_.back().x + brush_.back().length == x)
                ++brush_.back().length;
            else
                brush_.push_back({x, y, 1});
        }
}

/// The end itself is left to the next segment, which begins there. One that begins beside the page is dropped; a finger
/// that comes back draws another line.
void BrushStrokes::Add(Point from, Point to, double spacing) {
    const auto isOnPage = [this](Point place) {
        return place.x >= 0 && place.y >= 0 && place.x < mask_->width() && place.y < mask_->height();
    };
    if (!isOnPage(from))
        return;
    if (!points_.empty() && from == lineEnd_)
        points_.back().endsLine = false;
    lineEnd_ = to;
    const double length = std::max(std::abs(to.x - from.x), std::abs(to.y - from.y));
    for (double way = 0; way < length; way += spacing) {
        const Point place = from + (to - from) * (way / length);
        if (!isOnPage(place))
            break;
        points_.push_back({place});
    }
    if (!points_.empty())
        points_.back().endsLine = true;
}

void BrushStrokes::Forget() {
    points_.clear();
    ClearOverlay();
}

void BrushStrokes::ClearOverlay() {
    if (overlay_)
        Clear(*overlay_, changedArea_);
}

void BrushStrokes::Clear(Bitmap& bitmap, Rectangle& area) const {
    bitmap.Fill(int(area.x), int(area.y), int(area.width), int(area.height), 0);
    area = {};
}

/// A stroke is painted like an area whose shape is the mask: so patterns lie in it as in any other, and the outlines
/// under it stay dark.
void BrushStrokes::Stamp(const Bitmap& lineArt, Bitmap& colorMap, const Paint& paint) {
    if (points_.empty())
        return;
    Rectangle stamped;
    for (const StrokePoint& point : std::exchange(points_, {})) {
        stamped = stamped.Union(StampAt(point.place, paint.value));
        const int x = int(point.place.x);
        const int y = int(point.place.y);
        if (!point.endsLine || mask_->Pixel(x, y) != paint.value)   // a brush with a hole in its middle paints nothing
            continue;
        const Bitmap& painted = fill_.Fill(lineArt, x, y, paint.value, paint.value, *mask_, AtOutlines::GO_ON,
                                           paint.pattern.get(), paint.erases);
        overlay_->Blend(painted, fill_.changedArea());
        changedArea_ = changedArea_.Union(fill_.changedArea());
    }
    colorMap.Blend(*mask_, stamped);
    Clear(*mask_, stamped);
}

Rectangle BrushStrokes::StampAt(Point place, Color value) {
    const int left = int(std::floor(place.x - brushSize_.x / 2 + 0.5));
    const int top = int(std::floor(place.y - brushSize_.y / 2 + 0.5));
    for (const Run& run : brush_)
        mask_->Fill(left + run.x, top + run.y, run.length, 1, value);
    const Rectangle page{0, 0, double(mask_->width()), double(mask_->height())};
    return Rectangle{double(left), double(top), brushSize_.x, brushSize_.y}.Intersection(page);
}

}   // namespace ColoringApp
