#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"

#include <array>
#include <cstdint>
#include <vector>

namespace Brastel {

/// The three kinds of candy, in the order of their dishes on the bar.
enum class Dish { UP, SIDE, ANIMATED };
inline constexpr std::array ALL_DISHES{Dish::UP, Dish::SIDE, Dish::ANIMATED};
constexpr std::uint32_t CANDIES_TO_COLLECT = 8;   // for the party

constexpr bool IsTopOnlyDecoration(Dish dish) {
    return dish != Dish::SIDE;
}

/// Where candies belong on a cake that stands there.
struct CakeShape {
    Rectangle whole;   // with its dish
    Rectangle topLayer;

    /// Where a tapped candy of that size goes, by chance: in the middle of the top, or along the curve of the side.
    /// It hides none of those that are there, for as long as there is room.
    Rectangle PlaceFor(Dish dish, Point size, const std::vector<Rectangle>& candies) const;
    bool Accepts(Dish dish, const Rectangle& dropped) const;

private:
    std::vector<Rectangle> TopRow(int row, Point size) const;
    std::vector<Rectangle> SideRow(int row, Point size) const;
};

}   // namespace Brastel
