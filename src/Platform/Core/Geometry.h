#pragma once

#include <array>

namespace Platform {

constexpr double PI = 3.14159265358979323846;

struct Point {
    double x = 0;
    double y = 0;
    bool operator==(const Point&) const = default;
};
constexpr Point operator+(Point a, Point b) {
    return {a.x + b.x, a.y + b.y};
}
constexpr Point operator-(Point a, Point b) {
    return {a.x - b.x, a.y - b.y};
}
constexpr Point operator*(Point a, double factor) {
    return {a.x * factor, a.y * factor};
}
double Distance(Point a, Point b);

struct Rectangle {
    double x = 0;
    double y = 0;
    double width = 0;
    double height = 0;

    double right() const { return x + width; }
    double bottom() const { return y + height; }
    Point center() const { return {x + width / 2, y + height / 2}; }
    double area() const { return width * height; }
    bool isEmpty() const { return width <= 0 || height <= 0; }

    bool Contains(Point point) const;                       // edges included
    bool Intersects(const Rectangle& other) const;          // with an area, not only along an edge
    Rectangle Intersection(const Rectangle& other) const;   // 0 × 0 when they do not meet
    Rectangle Union(const Rectangle& other) const;
    Rectangle Inflated(double dx, double dy) const;
    bool operator==(const Rectangle&) const = default;
};

/// Where a point of one space lies in another: x' = a·x + c·y + tx, y' = b·x + d·y + ty.
struct Matrix {
    double a = 1;
    double b = 0;
    double c = 0;
    double d = 1;
    double tx = 0;
    double ty = 0;

    Point Apply(Point point) const { return {a * point.x + c * point.y + tx, b * point.x + d * point.y + ty}; }
    Rectangle Apply(const Rectangle& rectangle) const;   // the upright rectangle around the four turned corners
    std::array<Point, 4> Corners(const Rectangle& rectangle) const;
    Matrix Then(const Matrix& next) const;   // first this, then next
    Matrix Inverted() const;                 // of a flattened space (scale 0): the nearest that exists
    bool isUpright() const { return b == 0 && c == 0; }
    bool isFlat() const { return a * d == b * c; }   // scaled to a line or a point
    bool operator==(const Matrix&) const = default;
};

}   // namespace Platform
