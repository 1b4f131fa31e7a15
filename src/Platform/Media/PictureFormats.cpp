/*
 * Tells picture formats apart by their first bytes, not by a file name, and holds the size limit
 * that both decoders apply before they allocate pixels.
 */
#include "Platform/Media/PictureFormats.h"

#include <algorithm>
#include <array>
#include <stdexcept>

namespace Platform {

void RequireSaneSize(std::uint64_t width, std::uint64_t height) {
    constexpr std::uint64_t LONGEST_SIDE = 8192;
    constexpr std::uint64_t MOST_PIXELS = 4096 * 4096;   // 64 MB
    // The sides are tested first, so the product cannot overflow. 8192 x 2048 is just allowed,
    // 8192 x 2049 is not.
    if (width > LONGEST_SIDE || height > LONGEST_SIDE || width * height > MOST_PIXELS)
        throw std::runtime_error("A picture of " + std::to_string(width) + " x " + std::to_string(height) +
                                 " is too large");
}

Ref<Bitmap> DecodePicture(std::span<const std::uint8_t> file) {
    const auto startsWith = [&](auto... bytes) {
        const std::array signature{std::uint8_t(bytes)...};
        return file.size() >= signature.size() && std::equal(signature.begin(), signature.end(), file.begin());
    };
    if (startsWith(0x89, 'P', 'N', 'G'))
        return DecodePng(file);
    if (startsWith(0xFF, 0xD8))
        return DecodeJpeg(file);
    throw std::runtime_error(file.empty() ? "The file is empty" : "Neither a PNG nor a JPEG");
}

}   // namespace Platform
