#pragma once

#include <cstddef>

namespace Platform {

/// Room for large pictures without waiting in the middle of a step.
///
/// The system hands out a fresh page only when it is first touched, which costs a picture of 1024 × 1024 some ten
/// milliseconds. So what is given back stays with the app for the next picture, and a worker touches the rest.

void KeepFreedMemory();                    // once, before the first thread begins
void MakeRoomFor(std::size_t byteCount);   // on a worker: whoever asks for so much next gets it at once

}   // namespace Platform
