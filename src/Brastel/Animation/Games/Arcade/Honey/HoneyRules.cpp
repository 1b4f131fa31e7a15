#include "Brastel/Animation/Games/Arcade/Honey/HoneyRules.h"

#include "Platform/Core/Random.h"

#include <array>

namespace Brastel {

int HoneyLevel::fliesNumber() const {
    constexpr std::array<int, MAX_LEVEL> FLIES{0, 1, 2, 2, 3, 3, 4, 4, 5, 5};
    return FLIES.at(std::size_t(number - 1));
}

int HoneyLevel::ChooseDropsToCollect() const {
    if (number == 1)
        return 3;
    return number <= 3 ? RandomInteger(4, 6) : RandomInteger(5, 9);
}

double HoneyLevel::GetTimeToHome(double distance, double stageWidth) const {
    return distance / (stageWidth / 10) - 0.75 * number;
}

bool DropChance::Take(std::size_t falling) {
    ++lastDrop_;
    if (RandomInteger(0, 30) != 5 || lastDrop_ <= leastGap_ || falling >= MOST_FALLING)
        return false;
    lastDrop_ = 0;
    return true;
}

bool HitsBasketBee(const Rectangle& drop, bool isHoney, const Rectangle& bee) {
    const Rectangle basket{bee.x, bee.y + 50.0 / 160 * bee.height, 70.0 / 135 * bee.width, bee.height / 20};
    const Rectangle head{bee.x + 65.0 / 135 * bee.width, bee.y, 67.0 / 135 * bee.width, bee.height / 20};
    return drop.Intersects(basket) || (!isHoney && drop.Intersects(head));
}

bool HitsHoneyPot(const Rectangle& drop, const Rectangle& catcher) {
    return drop.Intersects({catcher.x, catcher.y + catcher.height / 3, catcher.width / 2, catcher.height / 20});
}

}   // namespace Brastel
