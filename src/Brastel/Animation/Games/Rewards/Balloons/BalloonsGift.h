#pragma once

#include "Brastel/Animation/Games/Rewards/Balloons/PaintBalloons.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// Balloons rise over whatever is on the screen; a tapped one leaves a splash that fades.
///
///     <animation_activity id="balloons_boom" folder="…" num_balloons="12">     0.png and its splash 0b.png, 1.png …
///         <click_sound file="…" volume="0.8"/>
///     </animation_activity>
class BalloonsGift : public MiniGame {
public:
    explicit BalloonsGift(const XmlElement& xml) : MiniGame("balloons_gift"), balloons_(xml, assets()) {}

private:
    std::unique_ptr<Visit> NewVisit() override { return std::make_unique<PaintBalloonsVisit>(*this, balloons_); }

    PaintBalloons balloons_;
};

}   // namespace Brastel
