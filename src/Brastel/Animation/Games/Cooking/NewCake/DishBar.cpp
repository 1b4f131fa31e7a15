/*
 * Lays out the three dish buttons on a board as wide as the stage and passes each choice to the
 * owner through a callback. Taps and calls from outside both end in Choose, which dims the other
 * dishes and reports the choice. The owner passes in the number of candies, and from it the bar
 * decides when a hand points at a dish.
 */
#include "Brastel/Animation/Games/Cooking/NewCake/DishBar.h"

#include "Brastel/GameInterface/GlobalGameInfo.h"

namespace Brastel {
namespace {

// Indexed by the value of Dish, so the entries have to keep the order of that enum.
constexpr struct {
    const char* key;
    const char* picture;
} DISH_NAMES[] = {{"up", "up_objects"}, {"side", "down_objects"}, {"animated", "animated_objects"}};
constexpr double DISH_HEIGHT = 0.9;   // of the bar's
constexpr double UNCHOSEN_ALPHA = 0.3;
constexpr double DISH_HAND_SCALE = 0.6;
// The count has to exceed these, so the hand can come with the third candy for the top and the
// fifth for the side.
constexpr std::uint32_t UP_HINT_AFTER = 2;   // candies
constexpr std::uint32_t SIDE_HINT_AFTER = 4;

}   // namespace

DishBar::DishBar(Visit& visit, GameAtlas& atlas, double bottom, std::function<void(Dish)> onChosen)
    : visit_(visit),
      onChosen_(std::move(onChosen)),
      hint_(atlas.Get("hand_pointer_side"), DISH_HAND_SCALE, HintManager::ENDLESS, std::nullopt, &visit.screen()) {
    const Ref<Image> board = bar_->AddImage(atlas.Get("choose_objects_banner"), {});
    board->SetScale(visit.stageWidth() / board->width());
    double left = 0;
    double gap = 0;
    for (const Dish dish : ALL_DISHES) {
        const Ref<Image> image = bar_->AddImage(atlas.Get(DISH_NAMES[int(dish)].picture), {});
        image->SetName(DISH_NAMES[int(dish)].key);
        image->SetScale(DISH_HEIGHT * board->height() / image->height());
        // The first picture's width stands for all three. On a stage of 768 with pictures 150 wide
        // the gap is (768 - 450) / 4 = 79.5, before, between and after them.
        if (buttons_.empty())
            gap = (visit.stageWidth() - 3 * image->width()) / 4;
        image->SetPosition({left + gap, (board->height() - image->height()) / 2});
        left = image->x() + image->width();
        visit.OnTap(image, [this, dish] { onCandyDishClicked(dish); });
        buttons_[dish] = {image};
    }
    bar_->SetName("dishes");
    bar_->SetY(bottom - board->height());
    visit.screen().AddChild(bar_);
}

void DishBar::onCandyDishClicked(Dish dish) {
    if (!bar_->touchable())
        return;   // the finger came down before the party
    visit_.activity().gameInfo().soundMngr().PlayClickSound();
    if (buttons_.at(dish).status == DishStatus::UNDER_HINT)
        hint_.Stop();
    Choose(dish);
}

void DishBar::Choose(Dish dish) {
    for (const auto& [other, button] : buttons_)
        button.image->SetAlpha(other == dish ? 1 : UNCHOSEN_ALPHA);
    // The exchange returns the status from before, so a dish that was already chosen is not
    // reported again.
    if (std::exchange(buttons_.at(dish).status, DishStatus::CHOOSEN) == DishStatus::NON_CHOOSEN)
        visit_.activity().gameInfo().ReportEventWithParam("cake_dish_selection", DISH_NAMES[int(dish)].key);
    onChosen_(dish);
}

void DishBar::ShowCategorySelectionHint(std::uint32_t candyCount) {
    Button& up = buttons_.at(Dish::UP);
    Button& side = buttons_.at(Dish::SIDE);
    if (candyCount > UP_HINT_AFTER && up.status == DishStatus::NON_CHOOSEN)
        PointAt(up);
    else if (candyCount > SIDE_HINT_AFTER && side.status == DishStatus::NON_CHOOSEN)
        PointAt(side);
}

void DishBar::PointAt(Button& button) {
    button.status = DishStatus::UNDER_HINT;
    const Rectangle bounds = button.image->StageBounds();
    const double middle = bounds.y + 0.4 * bounds.height;   // of a hand that points to the left, above a banner
    // For a dish of 100 by 100 at 200, 600 and a hand 60 high, the hint goes to x = 280 and y =
    // 640 - 30 = 610.
    HintManager::ShowClickHint(hint_, {bounds.x + 0.8 * bounds.width, middle - hint_.HintHeight() / 2});
}

void DishBar::Close() {
    hint_.Stop();
    // This also tells onCandyDishClicked to ignore a tap that is still under way. A direct call of
    // Choose still works.
    bar_->SetTouchable(false);
}

}   // namespace Brastel
