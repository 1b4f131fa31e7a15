#pragma once

#include <cstddef>
#include <memory>

namespace Platform {

/// Room for large pictures, without waiting in the middle of a step and without hoarding.
///
/// The system hands out a fresh page only when it is first touched, which costs a picture of 1024 × 1024 some ten
/// milliseconds. So what is given back stays with the app for the next picture, and a worker touches the rest. Only
/// when really large ones come or go, as with a scene, do the gaps that earlier ones have left go back to the system.

constexpr std::size_t LARGE_PICTURE_BYTES = 3'000'000;   // more than a canvas, less than a screen

using Room = std::unique_ptr<volatile char[]>;

void KeepFreedMemory();   // once, before the first thread begins
void KeepAllMemory();     // likewise, for a run in which only speed counts: nothing ever goes back
void ReturnGaps();        // on a worker
void ReturnGapsBefore(std::size_t byteCount);   // on a worker that is about to take so much: only for a large picture
/// On a worker. Whoever asks for so much right after letting the room go gets it at once.
[[nodiscard]] Room MakeRoomFor(std::size_t byteCount);

}   // namespace Platform
