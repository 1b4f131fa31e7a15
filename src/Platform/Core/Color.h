#pragma once

#include <cstdint>

namespace Platform {

/// 0xAARRGGBB, not premultiplied. Where only a colour is meant, the alpha byte is ignored.
using Color = std::uint32_t;

constexpr Color WHITE = 0xFFFFFF;
constexpr Color BLACK = 0x000000;

constexpr std::uint8_t AlphaOf(Color color) {
    return color >> 24;
}
constexpr std::uint8_t RedOf(Color color) {
    return color >> 16;
}
constexpr std::uint8_t GreenOf(Color color) {
    return color >> 8;
}
constexpr std::uint8_t BlueOf(Color color) {
    return color;
}
constexpr Color MakeColor(std::uint8_t alpha, std::uint8_t red, std::uint8_t green, std::uint8_t blue) {
    return Color(alpha) << 24 | Color(red) << 16 | Color(green) << 8 | Color(blue);
}

}   // namespace Platform
