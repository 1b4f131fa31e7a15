#pragma once

#include "Brastel/Animation/Games/Cooking/NewCake/CandyRules.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/Controls/HintManager.h"

#include <map>

namespace Brastel {

/// A dish that the hand points at has still not been chosen.
struct DishStatus {
    static constexpr std::uint32_t CHOOSEN = 0;
    static constexpr std::uint32_t UNDER_HINT = 1;
    static constexpr std::uint32_t NON_CHOOSEN = 1;
};

/// Three buttons that choose a tray, and the hand that points at one which the child has not yet opened.
class DishBar {
public:
    DishBar(Visit& visit, GameAtlas& atlas, double bottom, std::function<void(Dish)> onChosen);

    double top() const { return bar_->y(); }
    void Choose(Dish dish);
    void ShowCategorySelectionHint(std::uint32_t candyCount);
    void StopHint() { hint_.Stop(); }
    void Close();

private:
    struct Button {
        Ref<Image> image;
        std::uint32_t status = DishStatus::NON_CHOOSEN;
    };
    void onCandyDishClicked(Dish dish);
    void PointAt(Button& button);

    Visit& visit_;
    std::function<void(Dish)> onChosen_;
    Ref<Container> bar_ = Create<Container>();
    std::map<Dish, Button> buttons_;
    HintManager hint_;
};

}   // namespace Brastel
