#include "Brastel/Animation/Games/Cooking/Farmer/FarmToolButtons.h"

#include "Brastel/Animation/Games/Cooking/Farmer/FarmField.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel {

void FarmToolButtons::Button::SetEnabled(bool isEnabled) {
    on->SetVisible(isEnabled);
    off->SetVisible(!isEnabled);
}

FarmToolButtons::FarmToolButtons(Visit& visit, GameAtlas& atlas, const Boxes& boxes, std::function<void(Tool)> onChosen)
    : visit_(visit), atlas_(atlas), onChosen_(std::move(onChosen)) {
    AddButton(TRACTOR, "btn_tractor", boxes[TRACTOR]);
    AddButton(WATER, "btn_water", boxes[WATER]);
    AddButton(SEEDS, "btn_seeds", boxes[SEEDS]);
    AddButton(REAP, "btn_reap", boxes[REAP]);
}

void FarmToolButtons::AddButton(Tool tool, const std::string& name, const AssetDimensions& box) {
    Button& button = buttons_[tool];
    button.on = Utils::CreateImage(atlas_.Get(name), 0, 0, box.width, box.height);
    button.off = Utils::CreateImage(atlas_.Get(name + "_off"), 0, 0, box.width, box.height);
    button.SetEnabled(false);

    const Ref<Container> both = Create<Container>();
    both->SetName(name);
    both->SetPosition({box.x, box.y});
    both->AddChild(button.on);
    both->AddChild(button.off);
    visit_.screen().AddChild(both);
    visit_.OnTap(both, [this, tool] { Clicked(tool); });
}

void FarmToolButtons::Enable(Tool tool, bool showsHand) {
    buttons_[tool].SetEnabled(true);
    if (showsHand)
        AddHandHint(buttons_[tool].on->StageBounds());
}

void FarmToolButtons::AddHandHint(const Rectangle& button) {
    constexpr double SECONDS = 0.8;
    ReleaseFarmPicture(handHint_);
    handHint_ = visit_.screen().AddImage(atlas_.Get("hand"), {button.center().x, button.y + 0.66 * button.height});
    handHint_->SetName("hand");
    handHint_->SetTouchable(false);
    handHint_->SetRotation(PI / 4);
    handHint_->SetScale(0.5 * visit_.scale());
    visit_.animator()
        .Animate(*handHint_, SECONDS)
        .Y(handHint_->y() + 0.4 * button.height)
        .Repeat(Tween::ENDLESS)
        .Reverse();
}

void FarmToolButtons::Clicked(Tool tool) {
    visit_.activity().gameInfo().soundMngr().PlayClickSound();
    if (!buttons_[tool].on->visible())
        return;
    ReleaseFarmPicture(handHint_);
    buttons_[tool].SetEnabled(false);
    onChosen_(tool);
}

}   // namespace Brastel
