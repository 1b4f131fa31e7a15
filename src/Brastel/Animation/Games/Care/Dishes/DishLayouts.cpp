/*
 * Holds the fixed layouts for the dish games: where soap lies on each dish, how wide that dish was
 * when the soap was laid out, and what stands where in the dishwasher. The soap tables run in
 * parallel, so a new dish needs an entry at the same position in both. DishesToClean draws its
 * number from the length of the first.
 */
#include "Brastel/Animation/Games/Care/Dishes/DishLayouts.h"

#include "Platform/Core/Random.h"

#include <algorithm>
#include <array>

namespace Brastel {
namespace {

constexpr std::int32_t FEWEST_DISHES = 7;

// clang-format off
const std::vector<Point> PLATE_SOAP = {{20, 12}, {63, 38}, {-9, 52}, {53, 78}, {-7, 90}, {35, 105}, {43, 120}};
/// Where a place is listed twice, the lather is twice as thick.
const std::vector<std::vector<Point>> SOAP_LAYOUTS = {
    PLATE_SOAP,
    PLATE_SOAP,
    {{44, 0}, {0, -8}, {88, -6}, {8, 20}, {80, 22}, {44, 38}},   // bowl
    {{70, 0}, {150, -4}, {230, 2}, {306, -2}, {0, 28}, {374, 26}, {100, 26}, {186, 28}, {270, 26}, {68, 54},
     {128, 58}, {188, 54}, {248, 58}, {308, 54}},                // rolling pin
    {{0, 0}, {31, 14}, {0, 34}, {31, 52}, {0, 70}, {10, 86}},    // mug
    {{89, 0}, {50, 34}, {128, 34}, {0, 66}, {89, 68}, {178, 66}, {30, 102}, {150, 102}, {89, 112}, {28, 140},
     {150, 140}, {44, 176}, {134, 176}, {89, 160}, {89, 160}},   // pot
    {{0, 0}, {80, -4}, {4, 32}, {84, 30}, {193, 4}, {140, 14}, {10, 66}, {76, 66}, {76, 66}},   // saucepan
    {{10, 0}, {80, 4}, {143, 8}, {30, 30}, {104, 34}, {0, 8}, {66, 58}},                        // sauce boat
    {{66, 0}, {20, 30}, {112, 30}, {66, 44}, {0, 68}, {131, 68}, {66, 84}, {0, 106}, {131, 106}, {66, 122},
     {20, 144}, {112, 144}, {66, 174}, {66, 174}, {66, 152}, {66, 152}},                        // platter
    {{103, 0}, {10, 0}},   // spoon
    {{76, 0}, {0, 0}},     // fork
};
// For eight of the eleven dishes this is the rightmost corner plus the width of a patch, as for
// the bowl: 88 + 96 = 184. The two plates and the rolling pin differ.
constexpr std::array SOAP_FRAME_WIDTHS{157, 157, 184, 539, 127, 274, 289, 239, 227, 199, 172};

// The order decides what covers what: the second rack comes last and so stands in front of every
// other piece, while the first has only three pieces behind it.
constexpr WasherPlace WASHER_LAYOUT[] = {
    {"machine_dirty_3",  {129, 189, 184,  83}},
    {"machine_dirty_4",  {317, 194,  76,  78}},
    {"machine_dirty_5",  {408, 212, 147,  60}},
    {"dishes_1",         {123, 133, 445, 228}, true},
    {"machine_dirty_7",  {341, 420, 227, 226}},
    {"machine_dirty_2",  {376, 467, 158, 158}},
    {"machine_dirty_1",  {376, 488, 158, 158}},
    {"machine_dirty_8",  {432, 442,  50, 199}},
    {"machine_dirty_9",  {466, 456,  50, 172}},
    {"machine_dirty_10", {255, 446,  30, 201}},
    {"machine_dirty_11", {221, 442,  31, 204}},
    {"machine_dirty_12", {189, 377,  32, 269}},
    {"machine_dirty_13", {154, 377,  35, 269}},
    {"dishes_2",         {134, 505, 443, 152}, true},
};
// clang-format on

}   // namespace

// With 20 kinds the most is 11, the length of the soap table, and the number lies between 7 and
// 11. With 5 kinds both limits become 5. The first time always gets the lower limit.
std::uint32_t DishesToClean(bool isFirstTime, std::size_t kinds) {
    const auto most = std::int32_t(std::min(kinds, SOAP_LAYOUTS.size()));
    const std::int32_t fewest = std::min(FEWEST_DISHES, most);
    return isFirstTime ? fewest : RandomInteger(fewest, most);
}

// Dishes count from 1. A 0 wraps round to a huge index, so at() throws for it just as it does for
// 12.
const std::vector<Point>& SoapLayout(std::size_t dish) {
    return SOAP_LAYOUTS.at(dish - 1);
}

double SoapFrameWidth(std::size_t dish) {
    return SOAP_FRAME_WIDTHS.at(dish - 1);
}

// The span points into a constant table that lives as long as the program, so callers may keep it.
std::span<const WasherPlace> WasherLayout() {
    return WASHER_LAYOUT;
}

}   // namespace Brastel
