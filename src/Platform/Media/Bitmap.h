#pragma once

#include "Platform/Core/Color.h"
#include "Platform/Core/Geometry.h"
#include "Platform/Core/Ref.h"

#include <cstdint>
#include <span>
#include <string>
#include <vector>

namespace Platform {

/// A picture in memory, pixel by pixel.
///
/// Pixels are exact 32-bit ARGB values, not premultiplied: what is written is what is read, through a PNG and back
/// as well. A pixel of alpha 0 is always 0x00000000. Reading outside the picture gives 0, writing there does nothing.
class Bitmap : public Counted {
public:
    Bitmap(int width, int height, Color fill = 0);

    int width() const { return width_; }
    int height() const { return height_; }
    bool Contains(int x, int y) const { return x >= 0 && y >= 0 && x < width_ && y < height_; }

    Color Pixel(int x, int y) const { return Contains(x, y) ? pixels_[std::size_t(y) * width_ + x] : 0; }
    void SetPixel(int x, int y, Color color);
    void SetRgb(int x, int y, Color color);         // the pixel keeps its alpha
    std::span<Color> pixels() { return pixels_; }   // row by row, for the fast loops
    std::span<const Color> pixels() const { return pixels_; }

    Ref<Bitmap> Clone() const;
    void Fill(Color color);
    void Fill(int x, int y, int width, int height, Color color);
    /// Replaces pixels, alpha included, by those of `from`'s rectangle.
    void Copy(const Bitmap& from, int fromX, int fromY, int width, int height, int toX, int toY);
    /// Lays the other picture over this one, as seen through its alpha.
    void Blend(const Bitmap& over, int x, int y);
    void Blend(const Bitmap& over, const Rectangle& part);   // only that part of it, each pixel in its own place
    Ref<Bitmap> Scaled(int width, int height, bool isSmooth) const;
    Ref<Bitmap> Cropped(int x, int y, int width, int height, Color outside = 0) const;

private:
    struct Overlap;
    void BlendInside(const Bitmap& over, const Overlap& inside);

    int width_;
    int height_;
    std::vector<Color> pixels_;
};

using Bytes = std::vector<std::uint8_t>;

/// Reads a PNG or JPEG. Throws std::runtime_error with the reason: a cut, nonsensical or gigantic picture is a fault
/// of its file, never a crash or an endless allocation.
Ref<Bitmap> DecodePicture(std::span<const std::uint8_t> file);
Bytes EncodePng(const Bitmap& bitmap);

}   // namespace Platform
