/*
 * Draws the chances of the counting game from random numbers; nothing is kept between the calls.
 */
#include "Brastel/Animation/Games/Learning/Counting/CountingOdds.h"

#include "Brastel/Utils/Utils.h"

namespace Brastel {

int DrawRequestedContent(int contentCount) {
    return contentCount > 1 ? RandomInteger(1, contentCount - 1) : 0;
}

int DrawCarriedContent(int contentCount, int requested) {
    constexpr int OFFERED = 5;
    const bool mustRepeat = contentCount < OFFERED;
    std::vector<std::int32_t> offers = Utils::PickFromRandomRange(OFFERED, 0, contentCount - 1, mustRepeat);
    offers.push_back(requested);
    // The requested content may also be among the five, which raises its odds: with ten contents
    // it comes up in (1 + 5/10) / 6, a quarter of the draws.
    return RandomElement(offers);
}

double DrawFlightSeconds(bool hasShooter) {
    return (hasShooter ? 1.5 : 3) + 0.5 * RandomInteger(0, 4);
}

}   // namespace Brastel
