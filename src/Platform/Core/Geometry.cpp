/*
 * Computes overlaps, unions and distances of plain shapes, and applies, chains and inverts affine
 * matrices. Nothing here keeps state: each function returns a new value. The overlap test rests on
 * Intersection, and the matrix functions rest on Apply for a single point, which places the
 * corners of a rectangle and the origins of chained and inverted matrices.
 */
#include "Platform/Core/Geometry.h"

#include <algorithm>
#include <cmath>

namespace Platform {

double Distance(Point a, Point b) {
    return std::hypot(a.x - b.x, a.y - b.y);
}

bool Rectangle::Contains(Point point) const {
    return point.x >= x && point.x <= right() && point.y >= y && point.y <= bottom();
}

bool Rectangle::Intersects(const Rectangle& other) const {
    return !Intersection(other).isEmpty();
}

Rectangle Rectangle::Intersection(const Rectangle& other) const {
    const double left = std::max(x, other.x);
    const double top = std::max(y, other.y);
    // Rectangles that lie apart get a negative size here: x from 0 to 10 against 20 to 30 gives
    // left 20 and width 10 - 20 = -10, which isEmpty catches.
    const Rectangle common{left, top, std::min(right(), other.right()) - left,
                           std::min(bottom(), other.bottom()) - top};
    return common.isEmpty() ? Rectangle{} : common;
}

Rectangle Rectangle::Union(const Rectangle& other) const {
    // Only 0 × 0 counts as nothing, so its position does not stretch the result. A line, with one
    // size above 0, still takes part.
    if (width == 0 && height == 0)
        return other;
    if (other.width == 0 && other.height == 0)
        return *this;
    const double left = std::min(x, other.x);
    const double top = std::min(y, other.y);
    return {left, top, std::max(right(), other.right()) - left, std::max(bottom(), other.bottom()) - top};
}

Rectangle Rectangle::Inflated(double dx, double dy) const {
    return {x - dx, y - dy, width + 2 * dx, height + 2 * dy};
}

std::array<Point, 4> Matrix::Corners(const Rectangle& rectangle) const {
    return {Apply(Point{rectangle.x, rectangle.y}), Apply(Point{rectangle.right(), rectangle.y}),
            Apply(Point{rectangle.right(), rectangle.bottom()}), Apply(Point{rectangle.x, rectangle.bottom()})};
}

Rectangle Matrix::Apply(const Rectangle& rectangle) const {
    if (isUpright()) {   // sizes come out exactly
        // A negative scale swaps the edges: with a = -2, tx = 0 and x from 1 to 4, the left edge
        // comes from right(), at -8, and the width is 6.
        const double left = a * (a < 0 ? rectangle.right() : rectangle.x) + tx;
        const double top = d * (d < 0 ? rectangle.bottom() : rectangle.y) + ty;
        return {left, top, std::abs(a) * rectangle.width, std::abs(d) * rectangle.height};
    }
    const auto corners = Corners(rectangle);
    const auto [left, right] = std::minmax({corners[0].x, corners[1].x, corners[2].x, corners[3].x});
    const auto [top, bottom] = std::minmax({corners[0].y, corners[1].y, corners[2].y, corners[3].y});
    return {left, top, right - left, bottom - top};
}

Matrix Matrix::Then(const Matrix& next) const {
    const Point origin = next.Apply(Point{tx, ty});
    return {next.a * a + next.c * b,
            next.b * a + next.d * b,
            next.a * c + next.c * d,
            next.b * c + next.d * d,
            origin.x,
            origin.y};
}

Matrix Matrix::Inverted() const {
    Matrix inverse;
    if (const double determinant = a * d - b * c; std::isnormal(determinant)) {
        inverse = {d / determinant, -b / determinant, -c / determinant, a / determinant};
    } else {
        // Flattened to a line or a point: back along the line, and to 0 across it.
        const double square = a * a + b * b + c * c + d * d;
        // With a = 2 and b, c, d at 0, square is 4 and the inverse has a = 0.5, so x = 6 goes back
        // to 3. When square is 0 too, everything maps to 0.
        const double factor = std::isnormal(square) ? 1 / square : 0;
        inverse = {a * factor, c * factor, b * factor, d * factor};
    }
    // inverse.tx and ty are still 0 here, so this turns and scales the old shift only; its
    // negative then undoes it.
    const Point origin = inverse.Apply(Point{tx, ty});
    inverse.tx = -origin.x;
    inverse.ty = -origin.y;
    return inverse;
}

}   // namespace Platform
