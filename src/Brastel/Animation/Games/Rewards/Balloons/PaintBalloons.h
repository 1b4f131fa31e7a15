#pragma once

#include "Brastel/Animation/Games/Rewards/Balloons/BalloonsVisit.h"
#include "Brastel/Animation/MiniGame/GameAssets.h"

namespace Brastel {

/// The balloons of BalloonsGift, as its element names them. The flip-book lets them rise too.
struct PaintBalloons {
    PaintBalloons() = default;   // none at all
    PaintBalloons(const XmlElement& xml, GameAssets& assets);

    struct Kind {
        IAsset& whole;
        IAsset& burst;
    };
    std::vector<Kind> kinds;
    BalloonsVisit::Rules rules;
};

/// A tapped one leaves a splash that fades.
class PaintBalloonsVisit : public BalloonsVisit {
public:
    PaintBalloonsVisit(MiniGame& game, const PaintBalloons& balloons)
        : BalloonsVisit(game, balloons.rules), kinds_(balloons.kinds) {}

private:
    Ref<Image> NewBalloon(int index) override;
    Ref<Image> NewBurst(int index) override;
    const PaintBalloons::Kind& KindOf(int index) const { return kinds_[index % kinds_.size()]; }

    const std::vector<PaintBalloons::Kind>& kinds_;
};

}   // namespace Brastel
