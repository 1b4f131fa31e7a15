#pragma once

#include "Platform/Core/Color.h"
#include "Platform/Core/Ref.h"

#include <cstddef>
#include <cstdint>

namespace Platform {

class Bitmap;

/// Bitmaps hold 0xAARRGGBB; the graphics card wants red first and every colour multiplied by its alpha, because only
/// such pixels can be mixed and smoothed without dark rims. Opaque pixels pass both ways unchanged.
std::uint32_t ToCard(Color color);
Color FromCard(std::uint32_t pixel);
void ToCard(const Color* from, std::uint32_t* to, std::size_t count);

/// What has been drawn into those rows of the framebuffer that is bound, into the same rows of a bitmap as wide. Throws
/// when the graphics card does not give it back.
void ReadPixels(Bitmap& bitmap, int firstRow, int rowCount);
/// All of it. The screen's rows begin at the bottom.
Ref<Bitmap> ReadPixels(int width, int height, bool isUpsideDown = false);

}   // namespace Platform
