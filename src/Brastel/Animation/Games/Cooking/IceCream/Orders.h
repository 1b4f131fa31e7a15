#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"

#include <string>
#include <vector>

namespace Brastel {

/// A cone, a scoop, a topping or a piece of cake in what a customer wishes for.
struct OrderElement {
    std::string name;   // of its picture: "biscuit_1", "ball_2", "candy_3", "cake_1"
    Point center;       // from the corner of the landscape shop's bubble, in design units
    Point size;
    bool isBehind = false;   // it lies behind what was served before it
};
using Order = std::vector<OrderElement>;   // as it is served; the cone comes first

constexpr std::uint32_t ORDER_COUNT = 9;
Order OrderNumber(std::uint32_t index);

/// The thing on the table that gives this element: "flavor_2" for "ball_2".
std::string TableItemFor(const std::string& element);

}   // namespace Brastel
