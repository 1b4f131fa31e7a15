#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"

#include <string>
#include <string_view>
#include <vector>

namespace Brastel {

/// White and coloured clothes are washed apart.
enum class ClothKind { WHITE_CLOTH, COLOURED_CLOTH };

// A cloth is named by its kind, its state and its number: "cl_dirty_3" is white, "clo_clean_12" coloured.
ClothKind KindOfCloth(std::string_view name);
std::string ClothInState(const std::string& name, std::string_view state);
std::string BasketWord(ClothKind kind);   // what the names of its basket and its detergent begin with

/// Five to eight different ones, or all when there are fewer.
std::vector<std::string> DealClothes(std::vector<std::string> names);

/// Whether more than that share of the thing lies on the target.
bool LiesOn(const Rectangle& thing, const Rectangle& target, double share);
/// The top of the ironing board; `scale` is that of its picture.
Rectangle BoardDropArea(const Rectangle& board, double scale);
/// How far the iron must move to be within the table.
Point BackOntoTable(const Rectangle& iron, const Rectangle& table);

/// The wrinkles of one cloth. They go in whole steps, so the last one always comes.
class Wrinkles {
public:
    struct Stroke {
        bool smooths = false;
        bool steams = false;
    };
    /// Every move of the iron, on the cloth or beside it.
    Stroke Iron(const Rectangle& iron, const Rectangle& cloth);

    double opacity() const { return double(stepsLeft_) / STEPS; }
    bool areGone() const { return stepsLeft_ == 0; }

private:
    static constexpr int STEPS = 40;
    int stepsLeft_ = STEPS;
    int ironedCount_ = 1;
};

}   // namespace Brastel
