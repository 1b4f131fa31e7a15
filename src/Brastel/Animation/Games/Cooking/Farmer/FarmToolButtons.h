#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/Assets/AssetDimensions.h"

#include <array>

namespace Brastel {

/// The farm's four buttons, of which at most one is enabled, and the hand that points at it.
class FarmToolButtons {
public:
    enum Tool { TRACTOR, SEEDS, WATER, REAP };
    using Boxes = std::array<AssetDimensions, 4>;   // in that order

    /// `onChosen` hears of a tap on the enabled one, which is disabled by then.
    FarmToolButtons(Visit& visit, GameAtlas& atlas, const Boxes& boxes, std::function<void(Tool)> onChosen);

    void Enable(Tool tool, bool showsHand);
    Point CenterOf(Tool tool) const { return buttons_[tool].on->StageBounds().center(); }

private:
    struct Button {
        Ref<Image> on;
        Ref<Image> off;
        void SetEnabled(bool isEnabled);
    };
    void AddButton(Tool tool, const std::string& name, const AssetDimensions& box);
    void Clicked(Tool tool);
    void AddHandHint(const Rectangle& button);

    Visit& visit_;
    GameAtlas& atlas_;
    std::function<void(Tool)> onChosen_;
    std::array<Button, 4> buttons_;
    Ref<Image> handHint_;
};

}   // namespace Brastel
