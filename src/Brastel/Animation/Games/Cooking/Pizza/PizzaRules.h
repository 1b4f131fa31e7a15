#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"

#include <optional>
#include <string>
#include <vector>

/// Where the sauce goes on a pizza, and where a topping sticks.
namespace Brastel::PizzaRules {

constexpr int DOUGH_COUNT = 4;
constexpr int PLATE_COUNT = 6;
constexpr double PLATE_SIZE = 660;   // design units, of the big plate under the pizza
constexpr double DROP_SIZE = 85;
constexpr const char* BARE_TAG = "tomato_sauce_";   // and the number of the drop
constexpr const char* CHEESE_PLATE = "plate_1";     // its pieces lie beneath all others

/// The top left corners of the drops of dough 1 … 4, from that of the big plate: a square, a heart, a round, a star.
std::vector<Point> SauceLayout(int dough);

/// A drop of sauce has room for one piece of cheese and one of anything else.
struct Drop {
    Rectangle box;
    std::string tag;   // bare, or the names of the plates whose pieces have landed on it
};

/// The drop with room that the piece covers most, if that is more than 35 % of the piece.
std::optional<std::size_t> DropFor(const std::vector<Drop>& drops, const Rectangle& piece, const std::string& plate);
std::string TagWith(const std::string& tag, const std::string& plate);

}   // namespace Brastel::PizzaRules
