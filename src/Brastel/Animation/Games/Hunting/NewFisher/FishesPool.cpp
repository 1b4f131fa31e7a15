/*
 * Fills the water of a level and finds the fish at a given place. Each fish of a shoal gets a
 * random kind of that shoal, the side opposite to the last one, and a depth that suits its type,
 * before it is sent swimming.
 */
#include "Brastel/Animation/Games/Hunting/NewFisher/FishesPool.h"

#include "Brastel/Utils/Utils.h"

namespace Brastel::NewFisher {

double TakeRow(std::vector<double>& freeRows, int rowCount) {
    if (freeRows.empty()) {
        // Eight rows give shares from 0.55 to 0.90. They are shuffled and used up from the back,
        // so none comes twice before the list is filled again.
        for (int row = 0; row < rowCount; ++row)
            freeRows.push_back(0.55 + 0.05 * row);
        Utils::RandomizeVector(freeRows);
    }
    const double taken = freeRows.back();
    freeRows.pop_back();
    return taken;
}

void FishesPool::BuidFishes(const LevelSettings& settings) {
    for (const Shoal& shoal : settings.Shoals())
        for (int fish = 0; fish < shoal.count; ++fish)
            PutFish(shoal);
}

void FishesPool::PutStar() {
    PutFish({FishType::STAR, 1, {26, 27, 28}});
}

void FishesPool::PutFish(const Shoal& shoal) {
    const Kind kind = RandomElement(shoal.kinds);
    // Turned before the fish is made, because EntryY below picks the rows of the same side.
    isLastFromLeft_ = !isLastFromLeft_;
    const Ref<Fish> fish =
        Create<Fish>(visit_, kind, shoal, visit_.NewFigure(gear_.figures, std::to_string(kind)), isLastFromLeft_);
    fishes_.push_back(fish);
    page_.AddChild(fish);
    fish->Enter(EntryY(shoal, fish->girth()));
}

double FishesPool::EntryY(const Shoal& shoal, double girth) {
    constexpr int ROWS = 8;
    const double height = visit_.stageHeight();
    if (shoal.isGround())
        return Utils::RandomRange(height - girth, height - girth / 2);
    if (shoal.type == FishType::STAR)
        return Utils::RandomRange(0.625 * height, 0.9 * height);
    // The row marks the upper edge of the fish, but its place is its middle: a share of 0.6 at a
    // height of 800 and a girth of 40 gives 480 + 20 = 500.
    return TakeRow(freeRows_[isLastFromLeft_], ROWS) * height + girth / 2;
}

Fish* FishesPool::FirstIn(const Rectangle& place) const {
    // The earliest added fish wins where several overlap. Caught fish and stars that have left
    // stay in the list but are not free.
    for (const Ref<Fish>& fish : fishes_)
        if (fish->isFree() && fish->Bounds(&page_).Intersects(place))
            return fish.get();
    return nullptr;
}

}   // namespace Brastel::NewFisher
