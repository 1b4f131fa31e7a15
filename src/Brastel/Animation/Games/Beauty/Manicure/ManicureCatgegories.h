#pragma once

#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Brastel/Animation/MiniGame/Visit.h"
#include "Brastel/SceneInfra/DecorationItemSelector/DecorationSelector.h"

#include <array>

namespace Brastel {

/// The six trays of the classic manicure: a row of buttons above the banner, and on it the designs of the chosen one.
class ManicureCatgegories {
public:
    static constexpr unsigned NUM_CATEGORIES = 6;

    ManicureCatgegories(Visit& visit, GameAtlas& atlas, SoundId selectSound, DropHandler onDrop);

    void AddCategories(const Rectangle& banner);   // they pop in, and the second one is open
    void AddSelectionFrame();

private:
    struct ManicureCategory {
        std::string name;
        Rectangle place;   // of its button, once that has grown
        Ref<Image> button;
        std::unique_ptr<DecorationSelector> designs;   // from its first use
    };
    void AddCategory(ManicureCategory& category, const Rectangle& square);
    void Tapped(ManicureCategory& category);
    void AddCategoryItems(bool animatesFirstPage);
    void PlaceFrame();

    Visit& visit_;
    GameAtlas& atlas_;
    SoundId selectSound_;
    DropHandler onDrop_;
    Rectangle band_;   // of the designs
    std::array<ManicureCategory, NUM_CATEGORIES> categories_;
    ManicureCategory* current_ = &categories_[1];
    Ref<Image> frame_;
};

}   // namespace Brastel
