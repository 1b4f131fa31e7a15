#pragma once

#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Brastel/Animation/MiniGame/Visit.h"

namespace Brastel {

struct CountingResults {
    std::uint32_t correctAnswers = 0;
    std::uint32_t wrongAnswers = 0;
    std::uint32_t seconds = 0;
};

/// Dims the screen, and shows the three numbers on a popup in its middle.
void PrintResults(Visit& visit, GameAtlas& atlas, const CountingResults& results);

}   // namespace Brastel
