#pragma once

#include "Platform/Media/Bitmap.h"

namespace Platform {

Ref<Bitmap> DecodePng(std::span<const std::uint8_t> file);
Ref<Bitmap> DecodeJpeg(std::span<const std::uint8_t> file);

/// Throws when a picture claims to be larger than anything we show.
void RequireSaneSize(std::uint64_t width, std::uint64_t height);

}   // namespace Platform
