#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"
#include "Platform/Media/Bitmap.h"

#include <cstdint>
#include <vector>

namespace Brastel {

enum WitchGameWindowLevel : std::uint32_t {
    WINDOWS_NUM_4,
    WINDOWS_NUM_5,
    WINDOWS_NUM_6,
    WINDOWS_NUM_7,
    WINDOWS_NUM_8,
    WINDOWS_NUM_9,
    WINDOWS_NUM_INVALID
};

/// How hard the witch is to find. Each game makes the next one harder or easier.
struct WitchDifficulty {
    static constexpr double WITCH_MAX_SHOW_TIME = 2;

    void Won();
    void Lost();

    std::uint32_t currGameLevel = WINDOWS_NUM_4;
    double currSpeed = WITCH_MAX_SHOW_TIME;   // seconds in one window
    std::uint32_t neededHitsToFinish = 5;
};

/// The nine places for windows, column by column, in pixels of the palace's picture.
std::vector<Rectangle> WindowPlaces(int palaceWidth, int windowWidth, int windowHeight);
bool IsWindowOpen(std::uint32_t level, std::size_t place);   // throws for a level that does not exist
/// A copy of the palace with a hole at each place, wherever the window's picture is not fully transparent.
Ref<Bitmap> CutOutWindows(const Bitmap& palace, const Bitmap& window);

}   // namespace Brastel
