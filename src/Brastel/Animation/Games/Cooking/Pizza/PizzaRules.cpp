/*
 * Holds the geometry and the bookkeeping of the pizza, without touching the display. SauceLayout
 * gives the places of the drops for a dough. DropFor then picks the drop on which a released piece
 * lands, and TagWith gives the new tag that the caller must store on that drop. The tag is the
 * whole memory of what a drop carries, so DropFor judges rightly only if each landing is written
 * back.
 */
#include "Brastel/Animation/Games/Cooking/Pizza/PizzaRules.h"

namespace Brastel::PizzaRules {
namespace {

// Measured against the piece, not the drop: a piece more than about three times as large as a drop
// can never stick.
constexpr double STICKING_SHARE = 0.35;

constexpr Point HEART[] = {
    {147.2, 150.342}, {207.5, 150.5}, {367.5, 150.5}, {427.5, 150.5}, {119.5, 202.5}, {174.5, 202.5}, {230.5, 202.5},
    {344.5, 202.5},   {400.5, 202.5}, {455.5, 202.5}, {287.5, 219.5}, {139.5, 261.5}, {197.5, 261.5}, {257.5, 261.5},
    {317.5, 261.5},   {377.5, 261.5}, {435.5, 261.5}, {173.5, 320.5}, {229.5, 320.5}, {287.5, 320.5}, {345.5, 320.5},
    {401.5, 320.5},   {221.5, 377.5}, {265.5, 377.5}, {309.5, 377.5}, {353.5, 377.5}, {287.5, 433.5}};
constexpr Point ROUND[] = {
    {458.2, 315.376}, {434.3, 369},   {391.9, 412.9}, {335.6, 439.4}, {273, 444.8},   {212.6, 428.4},
    {162.5, 392.5},   {129.5, 341.8}, {118, 283.3},   {129.6, 224.8}, {162.8, 174.2}, {213, 138.4},
    {273.5, 122.2},   {336, 127.7},   {392.2, 154.4}, {434.5, 198.4}, {457.1, 254},   {282, 402},
    {190, 185},       {250, 185},     {310, 185},     {370, 185},     {190, 245},     {250, 245},
    {310, 245},       {370, 245},     {190, 305},     {250, 305},     {310, 305},     {370, 305},
    {190, 365},       {250, 365},     {310, 365},     {370, 365},     {412, 245},     {412, 315}};
constexpr Point STAR[] = {
    {163.6, 277.165}, {125.8, 243},   {183.6, 235.5}, {233.4, 221.1}, {287.5, 125.5}, {262.6, 178.1}, {312.4, 178.1},
    {341.6, 221.1},   {449.2, 243},   {391.4, 235.5}, {406.8, 283},   {375, 323.9},   {387.4, 433},   {376.7, 375.8},
    {336.3, 405.1},   {287.5, 387.5}, {187.6, 433},   {238.7, 405.1}, {198.3, 375.8}, {205, 310},     {250, 245},
    {310, 245},       {250, 305},     {310, 305},     {250, 365},     {310, 365},     {360, 282}};

// Six by six corners, 60 apart, from (130, 125) to (430, 425). A drop is 85 wide, so neighbours
// overlap by 25 and leave no gaps.
std::vector<Point> Square() {
    std::vector<Point> corners;
    for (int row = 0; row < 6; ++row)
        for (int column = 0; column < 6; ++column)
            corners.push_back({130.0 + 60 * column, 125.0 + 60 * row});
    return corners;
}

// Cheese fits unless the tag already names its plate; anything else needs a bare drop or one with
// cheese alone. So "plate_4" still takes cheese, while "plate_1plate_4" takes nothing more. The
// search for "plate_1" would also hit "plate_10", so plate numbers must stay below ten.
bool HasRoom(const std::string& tag, const std::string& plate) {
    if (plate == CHEESE_PLATE)
        return tag.find(CHEESE_PLATE) == std::string::npos;
    return tag.starts_with(BARE_TAG) || tag == CHEESE_PLATE;
}

}   // namespace

std::vector<Point> SauceLayout(int dough) {
    switch (dough) {
        case 2:
            return {std::begin(HEART), std::end(HEART)};
        case 3:
            return {std::begin(ROUND), std::end(ROUND)};
        case 4:
            return {std::begin(STAR), std::end(STAR)};
        default:
            return Square();
    }
}

// The threshold starts at the least share and rises to each better overlap. For a piece of area
// 10000 it starts at 3500: overlaps of 3400, 5000 and 5000 choose the second drop, as a tie keeps
// the earlier one. A full drop is passed over without raising the threshold, so a neighbour with
// less overlap can still win.
std::optional<std::size_t> DropFor(const std::vector<Drop>& drops, const Rectangle& piece, const std::string& plate) {
    std::optional<std::size_t> best;
    double threshold = STICKING_SHARE * piece.area();
    for (std::size_t index = 0; index < drops.size(); ++index) {
        const double overlap = drops[index].box.Intersection(piece).area();
        if (overlap > threshold && HasRoom(drops[index].tag, plate)) {
            best = index;
            threshold = overlap;
        }
    }
    return best;
}

// The first piece replaces the bare tag, the second is appended: "tomato_sauce_3" becomes
// "plate_4", then "plate_4plate_1".
std::string TagWith(const std::string& tag, const std::string& plate) {
    return tag.starts_with(BARE_TAG) ? plate : tag + plate;
}

}   // namespace Brastel::PizzaRules
