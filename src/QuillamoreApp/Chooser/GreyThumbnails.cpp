#include "QuillamoreApp/Chooser/GreyThumbnails.h"

#include "Platform/Display/Filter.h"

#include <algorithm>

namespace QuillamoreApp {
namespace {

/// On paper: what is transparent becomes white.
Color GreyOnWhite(Color color) {
    static const ColorMatrixFilter::Values GREY = ColorMatrixFilter().AdjustSaturation(-1).values();
    const double light = GREY[0] * RedOf(color) + GREY[1] * GreenOf(color) + GREY[2] * BlueOf(color);
    const double opacity = AlphaOf(color) / 255.0;
    const auto grey = std::uint8_t(std::clamp(light * opacity + 255 * (1 - opacity), 0.0, 255.0) + 0.5);
    return MakeColor(255, grey, grey, grey);
}

}   // namespace

Ref<Texture> GreyThumbnails::Of(const Ref<Texture>& picture) {
    if (!atlas_ || picture->width() >= LARGEST_WIDTH)
        return picture;
    return Texture::FromBitmap(Draw(*picture));
}

const Bitmap& GreyThumbnails::Draw(const Texture& picture) {
    const int width = int(picture.width());
    const int height = int(picture.height());
    Ref<Bitmap>& drawing = drawings_[{width, height}];
    if (!drawing)
        drawing = Create<Bitmap>(width * CELL_SIZE, height * CELL_SIZE);

    const int left = int(picture.region().x + picture.frame().x);   // of the untrimmed picture
    const int top = int(picture.region().y + picture.frame().y);
    const Rectangle& kept = picture.region();
    const std::span<Color> pixels = drawing->pixels();
    const std::size_t rowLength = std::size_t(width) * CELL_SIZE;
    for (int y = 0; y < height; ++y) {
        const auto row = pixels.begin() + std::ptrdiff_t(std::size_t(y) * CELL_SIZE * rowLength);
        for (int x = 0; x < width; ++x) {
            const bool isKept = kept.Contains({left + x + 0.5, top + y + 0.5});
            std::fill_n(row + x * CELL_SIZE, CELL_SIZE, GreyOnWhite(isKept ? atlas_->Pixel(left + x, top + y) : 0));
        }
        for (int copy = 1; copy < CELL_SIZE; ++copy)
            std::copy_n(row, rowLength, row + std::ptrdiff_t(std::size_t(copy) * rowLength));
    }
    return *drawing;
}

}   // namespace QuillamoreApp
