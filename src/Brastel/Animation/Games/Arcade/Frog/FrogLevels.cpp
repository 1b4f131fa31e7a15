/*
 * Works out what a wheel carries at a level: how many insects and hazards, which pictures, and at
 * what angles. The tables are indexed by the card's number and by the level less one, and the
 * angles are in radians.
 */
#include "Brastel/Animation/Games/Arcade/Frog/FrogLevels.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Geometry.h"
#include "Platform/Core/Random.h"

#include <array>

namespace Brastel::FrogLevels {
namespace {

struct Wheel {
    const char* name;
    std::vector<int> insects;   // the numbers of those that it may carry
};
const std::array<Wheel, 4> WHEELS{{
    {"flower", {1, 2, 3, 4, 5, 7, 8, 9, 11, 12, 14, 16, 17, 18, 19, 20}},
    {"cucumber", {1, 2, 3, 4, 5, 7, 8, 9, 11, 12, 13, 14, 15, 16, 17, 18, 20}},
    {"corn", {1, 2, 3, 4, 5, 7, 8, 9, 12, 13, 14, 15, 17, 18, 19, 20}},
    {"watermelon", {11, 14, 16, 17, 18, 19, 20}},
}};
constexpr int CORN = 2;   // it has twelve slots, and one insect more in the last two levels
constexpr std::array<int, MAX_LEVEL> INSECTS{4, 6, 6, 5, 5, 5, 6, 4, 7, 7};
constexpr std::array<int, MAX_LEVEL> HAZARDS{1, 1, 2, 2, 2, 2, 2, 3, 3, 3};

}   // namespace

std::string GetWheelName(int card) {
    // A negative card turns into a huge number here, so it too gives "unknown".
    return std::size_t(card) < WHEELS.size() ? WHEELS[card].name : "unknown";
}

std::vector<double> SlotAngles(int card) {
    std::vector<double> angles;
    if (card == CORN) {
        double sum = 0;
        // The angles are running sums: 55 / 360 is 0.153, then 255 / 360 is 0.708, up to 2160 /
        // 360 = 6, short of a full turn.
        for (const int gap : {55, 200, 210, 160, 180, 220, 180, 150, 165, 210, 220, 210})   // 360 to the radian
            angles.push_back((sum += gap) / 360);
    } else {
        for (int slot = 0; slot < 10; ++slot)
            angles.push_back(40.0 / 360 + slot * 2 * PI / 10);
    }
    return angles;
}

std::vector<Item> FillWheelWithRandomThings(int card, int level) {
    // The counts must fit the slots: level 10 needs 7 + 3 = 10 of ten, and 8 + 3 = 11 of twelve on
    // the corn. A level outside 1 to 10 throws.
    const int insects = INSECTS.at(level - 1) + (card == CORN && level >= 9);
    std::vector<double> angles = SlotAngles(card);
    // Taking the shuffled angles in order puts no two things in one slot, though an insect's kind
    // may repeat.
    Utils::RandomizeVector(angles);
    std::vector<Item> items;
    for (int slot = 0; slot < insects + HAZARDS.at(level - 1); ++slot)
        items.push_back({slot < insects ? "insect_" + std::to_string(RandomElement(WHEELS.at(card).insects))
                                        : "hazard_" + std::to_string(RandomInteger(1, 2)),
                         angles.at(slot)});
    return items;
}

}   // namespace Brastel::FrogLevels
