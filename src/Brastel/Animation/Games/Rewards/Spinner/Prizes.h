#pragma once

#include <array>
#include <cstdint>
#include <string>
#include <string_view>

namespace Brastel {

/// What one arc of the prize wheel pays, and how likely it is.
struct Prize {
    enum Kind { GOLD, SPINS };
    std::uint32_t amount;
    Kind kind;
    double firstWeight;   // of the very first spin, which is always a lucky one
    double weight;        // of all later ones

    std::string label() const { return "num_" + std::to_string(amount); }
    std::string key() const { return label() + (kind == GOLD ? "_gold" : "_spinner"); }
};

constexpr int ARC_COUNT = 12;
extern const std::array<Prize, ARC_COUNT> WHEEL_PRIZES;

const Prize& CalcSelectedArc(double chance, bool isFirstSpin);   // 0 ≤ chance < 1
const Prize* FindPrize(std::string_view key);                    // or null

/// By how many arcs the wheel turns on, clockwise, to bring one arc to where another is.
constexpr int CalcSteps(int currentArc, int targetArc) {
    return (currentArc - targetArc + ARC_COUNT) % ARC_COUNT;
}

}   // namespace Brastel
