/*
 * Holds the rules for difficulty and for the windows: where they are, which are open at a level,
 * and how they are cut from the palace picture. Window places are numbered down each column, and
 * both the drawing and the layouts rely on that order.
 */
#include "Brastel/Animation/Games/Arcade/Witch/WitchRules.h"

#include <array>
#include <stdexcept>
#include <string>

namespace Brastel {
namespace {

constexpr int NUM_WINDOWS_IN_ROW = 3;
constexpr int NUM_WINDOWS_IN_COL = 3;
constexpr int FIRST_ROW = 200;
constexpr int SIDE_MARGIN = 50;
constexpr int BETWEEN_ROWS = 40;

// For each level its rows from the top; an O is open.
constexpr std::array<std::array<std::string_view, NUM_WINDOWS_IN_COL>, WINDOWS_NUM_INVALID> LAYOUTS{{
    {".O.", "O.O", ".O."},
    {"O.O", ".O.", "O.O"},
    {"OOO", "...", "OOO"},
    {"OOO", ".O.", "OOO"},
    {"OOO", "O.O", "OOO"},
    {"OOO", "OOO", "OOO"},
}};

}   // namespace

void WitchDifficulty::Won() {
    // The time shrinks by a fifth while it is above 0.8, so the last step may go below: 0.9
    // becomes 0.72.
    if (currSpeed > 0.8)
        currSpeed *= 0.8;
    if (neededHitsToFinish < 15)
        ++neededHitsToFinish;
    if (currGameLevel < WINDOWS_NUM_9)
        ++currGameLevel;
}

void WitchDifficulty::Lost() {
    // A loss gives more time and fewer windows, but the number of hits needed stays.
    if (currSpeed < WITCH_MAX_SHOW_TIME)
        currSpeed *= 1.2;
    if (currGameLevel > WINDOWS_NUM_4)
        --currGameLevel;
}

std::vector<Rectangle> WindowPlaces(int palaceWidth, int windowWidth, int windowHeight) {
    // A palace 700 wide with windows 100 wide has gaps of 150, so the columns start at 50, 300 and
    // 550.
    const int gap = (palaceWidth - 2 * SIDE_MARGIN - NUM_WINDOWS_IN_ROW * windowWidth) / 2;
    std::vector<Rectangle> places;
    for (int column = 0; column < NUM_WINDOWS_IN_ROW; ++column)
        for (int row = 0; row < NUM_WINDOWS_IN_COL; ++row)
            places.push_back({double(SIDE_MARGIN + column * (gap + windowWidth)),
                              double(FIRST_ROW + row * (BETWEEN_ROWS + windowHeight)), double(windowWidth),
                              double(windowHeight)});
    return places;
}

bool IsWindowOpen(std::uint32_t level, std::size_t place) {
    if (level >= WINDOWS_NUM_INVALID)
        throw std::out_of_range("invalid level id!! " + std::to_string(level));
    // Place 5 is row 2 of column 1. The place must be below 9, while the level is checked above.
    return LAYOUTS[level][place % NUM_WINDOWS_IN_COL][place / NUM_WINDOWS_IN_COL] == 'O';
}

Ref<Bitmap> CutOutWindows(const Bitmap& palace, const Bitmap& window) {
    const Ref<Bitmap> cutOut = palace.Clone();
    for (const Rectangle& place : WindowPlaces(palace.width(), window.width(), window.height()))
        for (int y = 0; y < window.height(); ++y)
            for (int x = 0; x < window.width(); ++x)
                if (window.Pixel(x, y) != 0)
                    cutOut->SetPixel(int(place.x) + x, int(place.y) + y, 0);
    return cutOut;
}

}   // namespace Brastel
