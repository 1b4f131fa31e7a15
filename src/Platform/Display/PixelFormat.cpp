/*
 * Converts colours between the bitmap's layout and the card's premultiplied one, and reads the
 * bound framebuffer back into bitmaps. Reading fetches card pixels straight into the bitmap's
 * memory and converts them there, so no second buffer is needed.
 */
#include "Platform/Display/PixelFormat.h"

#include "Platform/Display/CardGrants.h"
#include "Platform/Media/Bitmap.h"

#include <GLES3/gl3.h>

#include <algorithm>
#include <stdexcept>

namespace Platform {
namespace {

std::uint32_t Multiplied(std::uint32_t channel, std::uint32_t alpha) {
    const std::uint32_t product = channel * alpha + 128;   // rounded division by 255
    return (product + (product >> 8)) >> 8;
}

// Alpha must not be 0; FromCard handles that case first. Rounding can lose a step: 200 at alpha
// 128 is stored as 100 and comes back as 199. The limit catches a channel greater than its alpha.
std::uint32_t Divided(std::uint32_t channel, std::uint32_t alpha) {
    return std::min<std::uint32_t>(255, (channel * 255 + alpha / 2) / alpha);
}

}   // namespace

std::uint32_t ToCard(Color color) {
    const std::uint32_t alpha = AlphaOf(color);
    return alpha << 24 | Multiplied(BlueOf(color), alpha) << 16 | Multiplied(GreenOf(color), alpha) << 8 |
           Multiplied(RedOf(color), alpha);
}

Color FromCard(std::uint32_t pixel) {
    const std::uint32_t alpha = pixel >> 24;
    if (alpha == 0)
        return 0;
    // Nothing to divide here. The shifted values still carry higher bits, so this relies on
    // MakeColor keeping the low byte of each.
    if (alpha == 255)
        return MakeColor(255, pixel, pixel >> 8, pixel >> 16);
    return MakeColor(alpha, Divided(pixel & 255, alpha), Divided(pixel >> 8 & 255, alpha),
                     Divided(pixel >> 16 & 255, alpha));
}

void ToCard(const Color* from, std::uint32_t* to, std::size_t count) {
    std::transform(from, from + count, to, [](Color color) { return ToCard(color); });
}

// The rows must lie within the bitmap, as the subspan does not check them.
void ReadPixels(Bitmap& bitmap, int firstRow, int rowCount) {
    const std::span<Color> pixels =
        bitmap.pixels().subspan(std::size_t(firstRow) * bitmap.width(), std::size_t(rowCount) * bitmap.width());
    if (!CardGrants(
            [&] { glReadPixels(0, firstRow, bitmap.width(), rowCount, GL_RGBA, GL_UNSIGNED_BYTE, pixels.data()); }))
        throw std::runtime_error("The graphics card does not give a picture back");
    std::transform(pixels.begin(), pixels.end(), pixels.begin(), FromCard);
}

Ref<Bitmap> ReadPixels(int width, int height, bool isUpsideDown) {
    const Ref<Bitmap> bitmap = Create<Bitmap>(width, height);
    ReadPixels(*bitmap, 0, height);
    const std::span<Color> pixels = bitmap->pixels();
    // Swaps rows from the outside inwards; with 5 rows, 0 and 4, then 1 and 3 change places and
    // row 2 stays.
    if (isUpsideDown)
        for (int top = 0, bottom = height - 1; top < bottom; ++top, --bottom)
            std::swap_ranges(pixels.begin() + std::ptrdiff_t(top) * width,
                             pixels.begin() + std::ptrdiff_t(top + 1) * width,
                             pixels.begin() + std::ptrdiff_t(bottom) * width);
    return bitmap;
}

}   // namespace Platform
