#include "Platform/Display/Filter.h"

namespace Platform {
namespace {

constexpr float RED_LIGHT = 0.299F;   // how bright the eye finds each colour
constexpr float GREEN_LIGHT = 0.587F;
constexpr float BLUE_LIGHT = 0.114F;

}   // namespace

ColorMatrixFilter::ColorMatrixFilter()
    : values_{1, 0, 0, 0, 0,   //
              0, 1, 0, 0, 0,   //
              0, 0, 1, 0, 0,   //
              0, 0, 0, 1, 0} {}

ColorMatrixFilter& ColorMatrixFilter::AdjustSaturation(double amount) {
    const auto own = float(amount + 1);
    const float grey = 1 - own;
    const float red = grey * RED_LIGHT, green = grey * GREEN_LIGHT, blue = grey * BLUE_LIGHT;
    Concatenate({red + own, green,       blue,       0, 0,   //
                 red,       green + own, blue,       0, 0,   //
                 red,       green,       blue + own, 0, 0,   //
                 0,         0,           0,          1, 0});
    return *this;
}

ColorMatrixFilter& ColorMatrixFilter::AdjustBrightness(double amount) {
    const auto more = float(amount);
    Concatenate({1, 0, 0, 0, more,   //
                 0, 1, 0, 0, more,   //
                 0, 0, 1, 0, more,   //
                 0, 0, 0, 1, 0});
    return *this;
}

ColorMatrixFilter& ColorMatrixFilter::Tint(Color color, double strength) {
    const auto own = float(1 - strength);
    Values next{};
    const std::array<std::uint8_t, 3> channels{RedOf(color), GreenOf(color), BlueOf(color)};
    for (std::size_t row = 0; row < 3; ++row) {
        const float share = float(strength) * float(channels[row]) / 255;
        next[row * 5] = share * RED_LIGHT;
        next[row * 5 + 1] = share * GREEN_LIGHT;
        next[row * 5 + 2] = share * BLUE_LIGHT;
        next[row * 5 + row] += own;
    }
    next[18] = 1;
    Concatenate(next);
    return *this;
}

void ColorMatrixFilter::Concatenate(const Values& next) {
    Values both{};
    for (std::size_t row = 0; row < 4; ++row)
        for (std::size_t column = 0; column < 5; ++column) {
            both[row * 5 + column] = column == 4 ? next[row * 5 + 4] : 0;
            for (std::size_t i = 0; i < 4; ++i)
                both[row * 5 + column] += next[row * 5 + i] * values_[i * 5 + column];
        }
    values_ = both;
}

}   // namespace Platform
