/*
 * Measures the memory of this process in two ways: its resident peak, told by the system, and the
 * heap in use right now. The constructor notes the peak with an empty window, and megabytes
 * subtracts that from later peaks, so it must run before the app loads anything.
 */
#include "PeakMemory.h"

#include "Platform/Display/Painter.h"

#include <malloc.h>

#include <cstdio>
#include <fstream>
#include <stdexcept>
#include <string>

namespace {

/// Of this program alone: `getrusage` would begin with the peak of whoever started it.
double ResidentPeak() {
    std::ifstream status("/proc/self/status");
    double kibibytes = 0;
    // Goes through the status word by word to the peak, which is given in units of 1024 bytes:
    // 250000 becomes 256 MB.
    for (std::string word; status >> word;)
        if (word == "VmHWM:" && status >> kibibytes)
            return kibibytes * 1024 / 1e6;
    throw std::runtime_error("The system does not tell how much memory is in use");
}

}   // namespace

PeakMemory::PeakMemory(Platform::Window& window) {
    window.painter().BeginFrame(window.width(), window.height(), Platform::WHITE);
    window.painter().EndFrame();
    window.Present();
    emptyWindow_ = ResidentPeak();
}

double PeakMemory::megabytes() const {
    return ResidentPeak() - emptyWindow_;
}

double PeakMemory::megabytesInUse() {
    const struct mallinfo2 heap = mallinfo2();
    // Adds the blocks that malloc has mapped singly, which uordblks leaves out.
    return double(heap.uordblks + heap.hblkhd) / 1e6;
}

void PeakMemory::Print() const {
    std::printf("memory: at most %.0f MB above the %.0f MB of the empty window\n", megabytes(), emptyWindow_);
}
