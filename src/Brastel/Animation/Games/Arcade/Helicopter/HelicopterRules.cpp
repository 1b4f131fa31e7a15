/*
 * Works out drops, catches and resting places from rectangles and numbers, keeping no state. Most
 * fractions are shares of a picture's size, so the rules scale with the pictures. Both catch tests
 * adjust the object's sides and then ask ReachesInto whether it meets the opening.
 */
#include "Brastel/Animation/Games/Arcade/Helicopter/HelicopterRules.h"

#include "Platform/Core/Random.h"

#include <cmath>
#include <stdexcept>

namespace Brastel::HelicopterRules {
namespace {

/// Whether something that reaches from left to right, and down to bottom, is in the basket's opening or below it.
bool ReachesInto(const Rectangle& basket, double left, double right, double bottom, double stageHeight) {
    // For a basket at x 100, 280 wide and 240 high on a stage 1000 high, the bottom must reach
    // 1000 - 168 = 832 and the sides must meet 128 to 352.
    return std::floor(bottom) >= std::floor(stageHeight - 280.0 / 400 * basket.height) &&
           std::floor(right) >= std::floor(basket.x + 0.1 * basket.width) &&
           std::floor(left) <= std::floor(basket.x + 0.9 * basket.width);
}

}   // namespace

std::optional<double> NextDropX(double droppedX, double room, bool isFlyingRight) {
    // Flying right with room 800, a drop at 400 is early (below 480), and the next may come at 640
    // to 800.
    const bool wasEarly = isFlyingRight ? droppedX < 0.6 * room : droppedX > 0.6 * room;
    if (!wasEarly || !RandomChance(0.5))
        return std::nullopt;
    return std::floor(room * (isFlyingRight ? RandomBetween(0.8, 1) : RandomBetween(0, 0.2)));
}

bool CatchesGift(const Rectangle& basket, const Rectangle& gift, double stageHeight) {
    // Once its top is below this line a gift is lost, even if the basket is moved under it.
    return gift.y < stageHeight - 263.0 / 400 * basket.height &&
           ReachesInto(basket, gift.x + 20.0 / 300 * gift.width, gift.x + 380.0 / 300 * gift.width,
                       gift.y + 0.95 * gift.height, stageHeight);
}

bool CatchesBomb(const Rectangle& basket, const Rectangle& bomb, double stageHeight) {
    return bomb.y < stageHeight - 50.0 / 300 * bomb.height &&
           ReachesInto(basket, bomb.x + 50.0 / 300 * bomb.width, bomb.x + 235.0 / 300 * bomb.width, bomb.bottom(),
                       stageHeight);
}

Point PlaceInBasket(int slot, const Rectangle& basket, double giftWidth) {
    constexpr struct {
        double giftsFromMiddle;
        double top;   // of 400
    } SLOTS[] = {{-0.5, 70}, {0.2, 70}, {-1.2, 70}, {-1, 20}, {0, 20}, {-0.5, 0}};
    if (slot < 0 || slot >= std::ssize(SLOTS))
        throw std::logic_error("Unexpected Flow!!!!");
    // Slot 0 of a basket 280 by 240 with gifts 70 wide gives x 140 - 35 = 105 and y 42.
    return {std::trunc(basket.width / 2 + SLOTS[slot].giftsFromMiddle * giftWidth),
            std::trunc(SLOTS[slot].top * basket.height / 400)};
}

}   // namespace Brastel::HelicopterRules
