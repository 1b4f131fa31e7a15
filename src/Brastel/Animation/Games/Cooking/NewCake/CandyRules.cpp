#include "Brastel/Animation/Games/Cooking/NewCake/CandyRules.h"

#include "Platform/Core/Random.h"

#include <cstdlib>

namespace Brastel {
namespace {

constexpr int TOP_COLUMNS = 6;
constexpr int SIDE_COLUMNS = 17;
constexpr int MIDDLE_SIDE_COLUMN = 9;
constexpr double SIDE_BEGINS = 0.6;   // of the cake's height

/// Columns count from 1.
double LeftEdgeInColumn(const Rectangle& area, int columns, int column, double width) {
    return area.x + (column - 0.5) * area.width / columns - width / 2;
}

}   // namespace

Point CakeShape::PlaceFor(Dish dish, Point size) const {
    if (IsTopOnlyDecoration(dish))
        return {LeftEdgeInColumn(topLayer, TOP_COLUMNS, RandomInteger(2, TOP_COLUMNS - 1), size.x),
                whole.y + topLayer.height / 2 - size.y};
    const int column = RandomInteger(2, SIDE_COLUMNS) / 2 * 2;
    const double sag = 1 - double(std::abs(column - MIDDLE_SIDE_COLUMN)) / MIDDLE_SIDE_COLUMN;
    return {LeftEdgeInColumn(whole, SIDE_COLUMNS, column, size.x), whole.y + SIDE_BEGINS * whole.height + sag * size.y};
}

bool CakeShape::Accepts(Dish dish, const Rectangle& dropped) const {
    const bool isOnTheTop = dropped.Intersects(topLayer);
    return IsTopOnlyDecoration(dish) ? isOnTheTop : !isOnTheTop && dropped.Intersects(whole);
}

}   // namespace Brastel
