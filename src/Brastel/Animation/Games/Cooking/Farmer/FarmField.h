#pragma once

#include "Brastel/Animation/Games/Cooking/Farmer/FarmRules.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"

#include <array>

namespace Brastel {

/// One row of the field, and all that stands in it.
struct FarmingRowInfo {
    enum Product { ONION_PRODUCT = 1, CABBAGE_PRODUCT = 2, RADISH_PRODUCT = 3 };

    /// Where one vegetable grows. Each picture is null before its time and after it.
    struct Mound {
        Rectangle box;   // of the soil, once it has grown
        Ref<Image> soil;
        Ref<Image> seed;
        Ref<Image> plant;
        Ref<Tween> plantTween;
        Ref<Image> product;
    };

    std::string productName() const;
    void Reset();   // empties the row, on the screen too

    double y = 0;   // its top
    Product productType = CABBAGE_PRODUCT;
    std::vector<Ref<Image>> grooves;
    std::size_t currAvailableGroove = 0;   // the first that does not show yet
    std::vector<Mound> mounds;             // from left to right
};

/// What the four stages of the work share.
struct FarmField {
    FarmField(Visit& visit, GameAtlas& atlas);

    Ref<Image> AddPicture(const std::string& name, double scale) const;   // on top; it takes no touches
    double wheelLine(int row) const;                                      // where a vehicle meets the ground
    std::size_t moundCount() const { return rows.size() * rows[0].mounds.size(); }
    /// Whether the tool covers more of the thing than half a mound.
    bool IsOver(const DisplayObject& tool, const DisplayObject& thing) const;

    Visit& visit;
    GameAtlas& atlas;
    std::array<FarmingRowInfo, FarmRules::NUM_FARMING_ROWS> rows;
};

/// Takes the picture off the screen, and forgets it. Harmless for none.
void ReleaseFarmPicture(Ref<Image>& picture);

}   // namespace Brastel
