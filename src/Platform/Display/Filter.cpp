/*
 * Builds a colour change as a matrix of four rows, one for each resulting channel, and five
 * columns: the shares of red, green, blue and alpha, and a constant. Each adjustment makes its own
 * matrix and joins it to `values_` through Concatenate, so chained calls take effect in the order
 * they are made.
 */
#include "Platform/Display/Filter.h"

namespace Platform {

namespace {
// How light each channel looks to the eye.
constexpr float RED = 0.3086f;
constexpr float GREEN = 0.6094f;
constexpr float BLUE = 0.0820f;
}   // namespace

// The identity: colours stay as they are until something is adjusted.
ColorMatrixFilter::ColorMatrixFilter()
    : values_{1, 0, 0, 0, 0,   //
              0, 1, 0, 0, 0,   //
              0, 0, 1, 0, 0,   //
              0, 0, 0, 1, 0} {}

// Amount 0 changes nothing and −1 gives grey. The weights sum to 1, so each colour row does too
// and greys keep their value: at amount 1 the red row is 1.6914, −0.6094, −0.0820.
ColorMatrixFilter& ColorMatrixFilter::AdjustSaturation(double amount) {
    const float own = float(amount) + 1;
    const float red = (1 - own) * RED;
    const float green = (1 - own) * GREEN;
    const float blue = (1 - own) * BLUE;
    Concatenate({red + own, green,       blue,       0, 0,   //
                 red,       green + own, blue,       0, 0,   //
                 red,       green,       blue + own, 0, 0,   //
                 0,         0,           0,          1, 0});
    return *this;
}

ColorMatrixFilter& ColorMatrixFilter::AdjustBrightness(double amount) {
    const float more = float(amount);
    Concatenate({1, 0, 0, 0, more,   //
                 0, 1, 0, 0, more,   //
                 0, 0, 1, 0, more,   //
                 0, 0, 0, 1, 0});
    return *this;
}

// Mixes the pixel with `color` scaled by the pixel's lightness. At strength 0.5 and full red, the
// first entry is 0.5 + 0.5 * 0.3086 = 0.6543.
ColorMatrixFilter& ColorMatrixFilter::Tint(Color color, double strength) {
    const float own = 1 - float(strength);
    const float red = float(strength) * RedOf(color) / 255;
    const float green = float(strength) * GreenOf(color) / 255;
    const float blue = float(strength) * BlueOf(color) / 255;
    Concatenate({own + red * RED,
                 red * GREEN,
                 red * BLUE,
                 0,
                 0,   //
                 green * RED,
                 own + green * GREEN,
                 green * BLUE,
                 0,
                 0,   //
                 blue * RED,
                 blue * GREEN,
                 own + blue * BLUE,
                 0,
                 0,   //
                 0,
                 0,
                 0,
                 1,
                 0});
    return *this;
}

void ColorMatrixFilter::Concatenate(const Values& next) {
    // A copy, because `values_` is overwritten while the sums still need the old numbers.
    const Values first = values_;
    for (int row = 0; row < 4; ++row)
        for (int column = 0; column < 5; ++column) {
            // The constant of `next` joins the earlier one passed through `next`: 0.1 followed by
            // a brightness of 0.2 gives 0.3.
            float sum = column == 4 ? next[row * 5 + 4] : 0;
            for (int channel = 0; channel < 4; ++channel)
                sum += next[row * 5 + channel] * first[channel * 5 + column];
            values_[row * 5 + column] = sum;
        }
}

}   // namespace Platform
