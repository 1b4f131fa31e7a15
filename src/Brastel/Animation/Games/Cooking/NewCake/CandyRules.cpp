#include "Brastel/Animation/Games/Cooking/NewCake/CandyRules.h"

#include "Brastel/Utils/Utils.h"

#include <algorithm>
#include <cstdlib>

namespace Brastel {
namespace {

constexpr int TOP_COLUMNS = 6;
constexpr int SIDE_COLUMNS = 17;
constexpr int MIDDLE_SIDE_COLUMN = 9;

/// Columns count from 1; half a column lies between two.
double LeftEdgeInColumn(const Rectangle& area, int columns, double column, double width) {
    return area.x + (column - 0.5) * area.width / columns - width / 2;
}

/// 0 to 1: how much of the one that it covers most.
double HiddenBy(const Rectangle& place, const std::vector<Rectangle>& candies) {
    double most = 0;
    for (const Rectangle& candy : candies)
        most = std::max(most, place.Intersection(candy).area() / candy.area());
    return most;
}

}   // namespace

/// The first row is filled first.
Rectangle CakeShape::PlaceFor(Dish dish, Point size, const std::vector<Rectangle>& candies) const {
    constexpr int ROWS = 3;
    constexpr double STILL_SEEN = 0.55;   // hidden no more than this
    std::vector<Rectangle> places;
    for (int row = 0; row < ROWS; ++row) {
        std::vector<Rectangle> next = IsTopOnlyDecoration(dish) ? TopRow(row, size) : SideRow(row, size);
        Utils::RandomizeVector(next);
        places.insert(places.end(), next.begin(), next.end());
    }
    return *std::ranges::min_element(
        places, {}, [&](const Rectangle& place) { return std::max(HiddenBy(place, candies), STILL_SEEN); });
}

/// Each row stands nearer than the one before, and in its gaps.
std::vector<Rectangle> CakeShape::TopRow(int row, Point size) const {
    constexpr double FIRST_ROW = 0.5;   // of the top's depth
    constexpr double NEARER = 0.18;
    const double foot = whole.y + (FIRST_ROW + row * NEARER) * topLayer.height;
    std::vector<Rectangle> places;
    for (double column = row % 2 ? 1.5 : 2; column < TOP_COLUMNS; ++column)
        places.push_back({LeftEdgeInColumn(topLayer, TOP_COLUMNS, column, size.x), foot - size.y, size.x, size.y});
    return places;
}

/// Each row hangs higher than the one before.
std::vector<Rectangle> CakeShape::SideRow(int row, Point size) const {
    constexpr double FIRST_ROW = 0.6;   // of the cake's height
    constexpr double HIGHER = 0.9;      // of a candy
    std::vector<Rectangle> places;
    for (int column = 2; column < SIDE_COLUMNS; column += 2) {
        const double sag = 1 - double(std::abs(column - MIDDLE_SIDE_COLUMN)) / MIDDLE_SIDE_COLUMN;
        places.push_back({LeftEdgeInColumn(whole, SIDE_COLUMNS, column, size.x),
                          whole.y + FIRST_ROW * whole.height + (sag - row * HIGHER) * size.y, size.x, size.y});
    }
    return places;
}

bool CakeShape::Accepts(Dish dish, const Rectangle& dropped) const {
    const bool isOnTheTop = dropped.Intersects(topLayer);
    return IsTopOnlyDecoration(dish) ? isOnTheTop : !isOnTheTop && dropped.Intersects(whole);
}

}   // namespace Brastel
