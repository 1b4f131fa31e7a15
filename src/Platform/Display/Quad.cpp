/*
 * Two plain shapes that keep their size in their own coordinates and leave place, turn and scale
 * to the matrix they are given.
 */
#include "Platform/Display/Quad.h"

#include "Platform/Display/Painter.h"

#include <cmath>

namespace Platform {

Quad::Quad(double width, double height, Color color) : ownWidth_(width), ownHeight_(height), color_(color) {}

void Quad::SetColor(Color color) {
    Change(color_, color);
}

// A width of 0 stays 0 under any scale, so it becomes 1 first to give the base class something to
// stretch.
void Quad::SetWidth(double width) {
    if (ownWidth_ == 0)
        ownWidth_ = 1;
    DisplayObject::SetWidth(width);
}

void Quad::SetHeight(double height) {
    if (ownHeight_ == 0)
        ownHeight_ = 1;
    DisplayObject::SetHeight(height);
}

Rectangle Quad::BoundsThrough(const Matrix& matrix) const {
    return matrix.Apply(Rectangle{0, 0, ownWidth_, ownHeight_});
}

void Quad::Draw(Painter& painter) {
    painter.FillRectangle({0, 0, ownWidth_, ownHeight_}, color_);
}

Disc::Disc(double radius, Color color) : radius_(radius), color_(color) {}

// For radius 10 turned by 45 degrees both halves stay 10, where a turned box would reach 14.1. The
// centre is the matrix's translation, because the disc lies around its own origin.
Rectangle Disc::BoundsThrough(const Matrix& matrix) const {
    // The upright rectangle around an ellipse, which is smaller than the one around its turned box.
    const double halfWidth = radius_ * std::hypot(matrix.a, matrix.c);
    const double halfHeight = radius_ * std::hypot(matrix.b, matrix.d);
    return {matrix.tx - halfWidth, matrix.ty - halfHeight, 2 * halfWidth, 2 * halfHeight};
}

bool Disc::Covers(Point local) const {
    return Distance(local, {}) <= radius_;
}

void Disc::Draw(Painter& painter) {
    painter.FillDisc({}, radius_, color_);
}

}   // namespace Platform
