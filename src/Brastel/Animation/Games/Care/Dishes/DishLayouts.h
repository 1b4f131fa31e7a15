#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"

#include <cstdint>
#include <span>
#include <string_view>
#include <vector>

namespace Brastel {

/// How many dishes are washed by hand, when there are pictures of so many kinds.
std::uint32_t DishesToClean(bool isFirstTime, std::size_t kinds);

constexpr Point SOAP_PATCH_SIZE{96, 52};
/// The corners of the patches of soap on a dish, which are counted from 1; in design units.
const std::vector<Point>& SoapLayout(std::size_t dish);
double SoapFrameWidth(std::size_t dish);   // of the dish that they were laid out for; on a larger one they grow

/// A place in the dishwasher, in design units from its corner, and the picture that belongs there.
struct WasherPlace {
    std::string_view texture;
    Rectangle box;
    bool isRack = false;
};
constexpr Point WASHER_ORIGIN{88, 389};
std::span<const WasherPlace> WasherLayout();   // from back to front

}   // namespace Brastel
