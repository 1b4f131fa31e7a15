#pragma once

#include "Platform/Core/Color.h"
#include "Platform/Core/Geometry.h"
#include "Platform/Core/Ref.h"

#include <array>
#include <vector>

namespace Platform {

/// Changes how an object with everything in it looks: it is drawn apart, changed as one picture, and shown.
class Filter : public Counted {};

/// Every pixel's red, green, blue and alpha (0 … 1) become sums of the four and a constant.
class ColorMatrixFilter : public Filter {
public:
    using Values = std::array<float, 20>;   // four rows of five

    ColorMatrixFilter();   // changes nothing yet
    explicit ColorMatrixFilter(const Values& values) : values_(values) {}

    ColorMatrixFilter& AdjustSaturation(double amount);          // −1 is grey, 0 as it is
    ColorMatrixFilter& AdjustBrightness(double amount);          // −1 … 1
    ColorMatrixFilter& Tint(Color color, double strength = 1);   // 0 … 1: towards the colour, by lightness
    const Values& values() const { return values_; }

private:
    void Concatenate(const Values& next);
    Values values_;
};

class BlurFilter : public Filter {
public:
    explicit BlurFilter(double x = 1, double y = 1) : x(x), y(y) {}
    double x;
    double y;
};

/// A soft rim in one colour around the shape; with an offset and ink-like colour it is a shadow.
class GlowFilter : public Filter {
public:
    explicit GlowFilter(Color color = 0xFFFF00, double alpha = 1, double blur = 1, Point offset = {})
        : color(color), alpha(alpha), blur(blur), offset(offset) {}
    Color color;
    double alpha;   // see Tween::GlowAlpha; whoever sets it by hand tells the object that it Changed
    double blur;
    Point offset;
};

/// One after the other.
class FilterChain : public Filter {
public:
    explicit FilterChain(std::vector<Ref<Filter>> filters) : filters(std::move(filters)) {}
    std::vector<Ref<Filter>> filters;
};

/// Turns the picture in depth, as a page or the side of a cube turns.
class PerspectiveFilter : public Filter {
public:
    double turnX = 0;         // radians about the horizontal axis through `center`
    double turnY = 0;         // about the vertical one
    Point center;             // in the object's own coordinates
    double depth = 0;         // how far behind the screen the axis lies
    double distance = 1500;   // of the eye
};

}   // namespace Platform
