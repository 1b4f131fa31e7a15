#pragma once

#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Brastel/Animation/MiniGame/Visit.h"

namespace Brastel {

/// Numbers of the wheel's screen: the digits edge to edge, at the design scale.
Ref<Container> NewDigitRow(GameAtlas& atlas, const std::string& digits);

/// The button that turns the wheel. In its corner: how many spins are left, or how to get one more.
class SpinButton {
public:
    /// It stands to the left of the screen's middle, in the room below that height.
    SpinButton(Visit& visit, GameAtlas& atlas, double roomTop);

    const Ref<Image>& picture() const { return picture_; }
    void ShowCount(std::uint32_t count);
    void ShowVideoIcon();   // a present on a computer, and a lock on a phone without videos
    void ClearCorner();
    void PumpCorner();

private:
    void PutInCorner(DisplayObject& thing) const;
    void ShowCorner(Ref<DisplayObject> corner);

    Visit& visit_;
    GameAtlas& atlas_;
    Ref<Image> picture_;
    Ref<DisplayObject> corner_;
};

}   // namespace Brastel
