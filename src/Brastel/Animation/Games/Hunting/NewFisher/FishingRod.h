#pragma once

#include "Brastel/Animation/Games/Hunting/NewFisher/FishesPool.h"

namespace Brastel::NewFisher {

/// The fisher in his boat. His line flies to a place and comes back, with the first fish that its ring meets.
///
/// The line is the bone "wire" of his figure, which is aimed and stretched whatever else he does.
class FishingRod {
public:
    using OnBack = std::function<void(Fish* caught)>;   // or null

    FishingRod(Visit& visit, const FishingGear& gear, Container& page, const FishesPool& pool, OnBack onBack);

    void Cast(Point place);                                           // only while the line is in
    void React(const std::string& animation);                         // and then he is idle again
    const Rectangle& fisherBounds() const { return fisherBounds_; }   // at rest
    Rectangle HookBounds() const { return hook_->Bounds(&page_); }

private:
    Tween& StretchWire(double stretch, double seconds, Easing easing);
    void TryToFish();
    void ReelInEmpty();
    void ReelIn(Fish& fish);
    void GetFishWithYou(Fish& fish) const;

    Visit& visit_;
    const FishingGear& gear_;
    Container& page_;
    const FishesPool& pool_;
    OnBack onBack_;

    Ref<SkeldaSprite> fisher_;
    Image* hook_;
    Rectangle fisherBounds_;
    Point tip_;
    double restingLength_;
    double speed_;   // pixels a second

    Ref<Tween> wireTween_;
    double angle_ = 0;   // 0 is straight down, more is to the right
    double reelSeconds_ = 0;
    bool hasFish_ = false;
};

}   // namespace Brastel::NewFisher
