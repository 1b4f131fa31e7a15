#pragma once

#include "Brastel/Animation/Games/Hunting/NewFisher/Fish.h"
#include "Brastel/Animation/Games/Hunting/NewFisher/FishingGear.h"

#include <array>

namespace Brastel::NewFisher {

/// The fish of one level. They come in from the right and from the left by turns, each on a row of its own.
class FishesPool {
public:
    /// `isLastFromLeft` runs on from level to level.
    FishesPool(Visit& visit, const FishingGear& gear, Container& page, bool& isLastFromLeft)
        : visit_(visit), gear_(gear), page_(page), isLastFromLeft_(isLastFromLeft) {}

    void BuidFishes(const LevelSettings& settings);
    void PutStar();
    Fish* FirstIn(const Rectangle& place) const;   // of those that swim freely; or null

private:
    void PutFish(const Shoal& shoal);
    double EntryY(const Shoal& shoal, double girth);

    Visit& visit_;
    const FishingGear& gear_;
    Container& page_;
    bool& isLastFromLeft_;
    std::vector<Ref<Fish>> fishes_;
    std::array<std::vector<double>, 2> freeRows_;   // of each side, in shares of the screen
};

/// Takes one of so many rows, which lie 5 % apart from 55 % of the screen down. When none is left all are free again.
double TakeRow(std::vector<double>& freeRows, int rowCount);

}   // namespace Brastel::NewFisher
