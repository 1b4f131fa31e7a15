#pragma once

#include <string>
#include <vector>

/// What sits on the frog's wheel in each level.
namespace Brastel::FrogLevels {

constexpr int MAX_LEVEL = 10;

struct Item {
    std::string name;   // "insect_…" or "hazard_…", also of its picture
    double angle;       // radians, clockwise from the top
};

std::string GetWheelName(int card);   // for reports; cards are counted from 0
std::vector<double> SlotAngles(int card);
/// The insects, then the hazards, each in a slot of its own. Levels are counted from 1.
std::vector<Item> FillWheelWithRandomThings(int card, int level);
inline double SecondsPerTurn(int level) {
    return 12 - level;
}

}   // namespace Brastel::FrogLevels
