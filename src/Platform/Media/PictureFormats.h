#pragma once

#include "Platform/Media/Bitmap.h"

#include <memory>

namespace Platform {

Ref<Bitmap> DecodePng(std::span<const std::uint8_t> file);
Ref<Bitmap> DecodeJpeg(std::span<const std::uint8_t> file);

/// Throws when a picture claims to be larger than anything we show.
void RequireSaneSize(std::uint64_t width, std::uint64_t height);

/// Writes a PNG some rows at a time, so that a long work can tell how far it is.
class PngWriter {
public:
    explicit PngWriter(const Bitmap& bitmap);   // which stays as it is until the file is complete
    ~PngWriter();

    void WriteRows(int count);
    double progress() const;   // 0 … 1
    bool isComplete() const;
    Bytes TakeFile();

private:
    struct State;
    std::unique_ptr<State> state_;
};

}   // namespace Platform
