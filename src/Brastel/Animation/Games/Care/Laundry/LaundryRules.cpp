/*
 * Holds the rules of the game as plain calculations on names and rectangles, apart from any scene;
 * only Wrinkles keeps a state between calls.
 */
#include "Brastel/Animation/Games/Care/Laundry/LaundryRules.h"

#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr int FEWEST_CLOTHES = 5;
constexpr int MOST_CLOTHES = 8;
constexpr double IRON_ON_CLOTH = 0.3;
constexpr int MOVES_PER_STEP = 5;
constexpr int MOVES_PER_PUFF = 20;

}   // namespace

ClothKind KindOfCloth(std::string_view name) {
    return name.starts_with("clo_") ? ClothKind::COLOURED_CLOTH : ClothKind::WHITE_CLOTH;
}

// Keeps everything up to the first underscore and from the last one on: "cl_dirty_3" with "clean"
// becomes "cl_" + "clean" + "_3". A name without an underscore makes substr throw.
std::string ClothInState(const std::string& name, std::string_view state) {
    return name.substr(0, name.find('_') + 1) + std::string(state) + name.substr(name.rfind('_'));
}

std::string BasketWord(ClothKind kind) {
    return kind == ClothKind::WHITE_CLOTH ? "white" : "color";
}

std::vector<std::string> DealClothes(std::vector<std::string> names) {
    Utils::RandomizeVector(names);
    // The minimum lets resize only shorten the list, so no empty names are added.
    names.resize(std::min(names.size(), std::size_t(RandomInteger(FEWEST_CLOTHES, MOST_CLOTHES))));
    return names;
}

bool LiesOn(const Rectangle& thing, const Rectangle& target, double share) {
    return thing.Intersection(target).area() > share * thing.area();
}

Rectangle BoardDropArea(const Rectangle& board, double scale) {
    // The offset is in picture units and needs the scale; the board's size is already measured. At
    // scale 1 a board 693 wide gives 165 to 691.68, just inside its right end.
    return {board.x + 165 * scale, board.y, 0.76 * board.width, 0.3 * board.height};
}

Point BackOntoTable(const Rectangle& iron, const Rectangle& table) {
    // At most one term of each sum differs from zero as long as the iron is smaller than the
    // table: an iron at x 30 and a table at 52 give 22.
    return {std::max(table.x - iron.x, 0.0) + std::min(table.right() - iron.right(), 0.0),
            std::max(table.y - iron.y, 0.0) + std::min(table.bottom() - iron.bottom(), 0.0)};
}

Wrinkles::Stroke Wrinkles::Iron(const Rectangle& iron, const Rectangle& cloth) {
    // Counting starts at 1 and goes on beside the cloth too. Moves 5, 10, 15 and 20 can smooth,
    // and 20 also steams. Forty steps thus take at least 200 moves.
    const int move = ironedCount_++;
    if (areGone() || move % MOVES_PER_STEP != 0 || !LiesOn(iron, cloth, IRON_ON_CLOTH))
        return {};
    --stepsLeft_;
    return {.smooths = true, .steams = move % MOVES_PER_PUFF == 0};
}

}   // namespace Brastel
