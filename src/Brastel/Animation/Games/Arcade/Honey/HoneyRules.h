#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"

#include <cstdint>

namespace Brastel {

/// What one of the ten levels asks for.
struct HoneyLevel {
    static constexpr int MAX_LEVEL = 10;
    static constexpr std::uint32_t SMASHER_PRICE = 10;

    int fliesNumber() const;
    std::uint32_t poisonPrice() const { return number < 5 ? 15 : 20; }
    int ChooseDropsToCollect() const;
    double GetTimeToHome(double distance, double stageWidth) const;   // seconds for a pass of the flying bee

    int number = 1;
};

/// When a drop may fall. All insects share it, so that more of them drop more often.
class DropChance {
public:
    static constexpr std::size_t MOST_FALLING = 5;

    DropChance(double stageWidth, double stageHeight) : leastGap_(int(90 * stageWidth / stageHeight)) {}
    bool Take(std::size_t falling);   // asked in each step of a flight

private:
    int leastGap_;
    int lastDrop_ = 0;   // so many steps ago
};

bool HitsBasketBee(const Rectangle& drop, bool isHoney, const Rectangle& bee);   // the basket; poison also her head
bool HitsHoneyPot(const Rectangle& drop, const Rectangle& catcher);

}   // namespace Brastel
