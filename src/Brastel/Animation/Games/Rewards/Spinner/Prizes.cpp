#include "Brastel/Animation/Games/Rewards/Spinner/Prizes.h"

#include <algorithm>

namespace Brastel {

// In the text order of their keys.
const std::array<Prize, ARC_COUNT> WHEEL_PRIZES{{
    {100, Prize::GOLD, 0.5, 0.0868},
    {10, Prize::GOLD, 0, 0.155},
    {10, Prize::SPINS, 0, 0.0002},
    {1, Prize::SPINS, 0, 0.12},
    {200, Prize::GOLD, 0.5, 0.049},
    {20, Prize::GOLD, 0, 0.25},
    {2, Prize::SPINS, 0, 0.03},
    {3, Prize::SPINS, 0, 0.01},
    {4, Prize::SPINS, 0, 0.005},
    {500, Prize::GOLD, 0, 0.0005},
    {50, Prize::GOLD, 0, 0.292},
    {5, Prize::SPINS, 0, 0.0015},
}};

const Prize& CalcSelectedArc(double chance, bool isFirstSpin) {
    double sum = 0;
    for (const Prize& prize : WHEEL_PRIZES) {
        sum += isFirstSpin ? prize.firstWeight : prize.weight;
        if (sum > chance)
            return prize;
    }
    return WHEEL_PRIZES.back();   // rounding has left the sum just below 1
}

const Prize* FindPrize(std::string_view key) {
    const auto prize = std::ranges::find_if(WHEEL_PRIZES, [&](const Prize& one) { return one.key() == key; });
    return prize == WHEEL_PRIZES.end() ? nullptr : &*prize;
}

}   // namespace Brastel
