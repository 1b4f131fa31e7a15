#pragma once

#include <array>
#include <cstdint>
#include <memory>
#include <span>
#include <vector>

struct mpg123_handle_struct;

namespace Platform {

/// A sound in memory, as small as its file: decoded, a minute of music would take ten megabytes.
struct Recording {
    std::vector<std::uint8_t> mp3;
    int channels = 1;
    double framesPerSecond = 44100;
    std::size_t frameCount = 0;
};

/// Goes through the whole file once. Throws std::runtime_error when it is cut, endless or no sound.
Recording ReadMp3(std::span<const std::uint8_t> file);

/// Decodes a recording while it is played, a little at a time.
///
///     Playback playback(recording);
///     const auto [left, right] = playback.FrameAt(frame++);
///
/// Any frame can be had; those close to the one before are the quickest. The first one also opens the decoder, so
/// starting a sound costs the app's thread next to nothing.
class Playback {
public:
    using Frame = std::array<float, 2>;   // left and right, −1 … 1

    explicit Playback(std::shared_ptr<const Recording> recording);
    Playback(const Playback&) = delete;   // the decoder knows where it lives

    Frame FrameAt(std::size_t frame);   // silence for one that cannot be decoded

private:
    static constexpr std::size_t WINDOW_FRAMES = 2048;
    bool OpenDecoder();
    void MoveWindowTo(std::size_t frame);
    std::ptrdiff_t ReadFile(void* to, std::size_t byteCount);
    std::ptrdiff_t SeekInFile(std::ptrdiff_t offset, int origin);

    std::shared_ptr<const Recording> recording_;
    std::size_t filePosition_ = 0;
    std::unique_ptr<mpg123_handle_struct, void (*)(mpg123_handle_struct*)> decoder_;
    std::array<std::int16_t, 2 * WINDOW_FRAMES> window_{};   // of stereo: left, right, left …
    std::size_t windowStart_ = 0;                            // in frames
    std::size_t windowEnd_ = 0;
};

}   // namespace Platform
