#pragma once

#include <cstdint>
#include <span>
#include <vector>

namespace Platform {

/// A sound in memory, as its file has it.
struct Recording {
    std::vector<std::int16_t> samples;   // of stereo: left, right, left …
    int channels = 1;
    double framesPerSecond = 44100;

    std::size_t frameCount() const { return samples.size() / channels; }
    float Sample(std::size_t frame, int channel) const {
        return float(samples[frame * channels + (channels > 1 ? channel : 0)]) / 32768;
    }
};

/// Throws std::runtime_error when the file is cut, endless or no sound.
Recording DecodeMp3(std::span<const std::uint8_t> file);

}   // namespace Platform
