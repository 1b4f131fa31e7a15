/*
 * Throws the fisher's line to a point and winds it in again, by tweening the stretch of one bone.
 * Cast starts the way out, and each update looks for a fish under the hook. The first one found
 * turns the line back at once; otherwise it goes on fishing on the way in. Either way onBack_ is
 * called when the line is in, and hasFish_ decides which of the two ways reports.
 */
#include "Brastel/Animation/Games/Hunting/NewFisher/FishingRod.h"

#include <cmath>
#include <stdexcept>

namespace Brastel::NewFisher {

FishingRod::FishingRod(Visit& visit, const FishingGear& gear, Container& page, const FishesPool& pool, OnBack onBack)
    : visit_(visit),
      gear_(gear),
      page_(page),
      pool_(pool),
      onBack_(std::move(onBack)),
      fisher_(visit.NewFigure(gear.figures, "0")),
      hook_(fisher_->GetDisplay("rod_end")) {
    constexpr double LEFT = 59;
    constexpr double DIAGONAL_SECONDS = 1.5;
    fisher_->SetName("fisher");
    fisher_->SetTouchable(false);
    fisher_->SetScale(visit.scale());
    fisher_->SetPosition({LEFT * visit.scale(), visit.stageHeight() / 2 - fisher_->height()});
    page.AddChild(fisher_);

    const Figure& rig = fisher_->rigView();
    fisherBounds_ = fisher_->Bounds(&page);
    tip_ = rig.ToSpace(&page).Apply(rig.BonePosition("wire"));
    restingLength_ = Distance(tip_, rig.ToSpace(&page).Apply(rig.BonePosition("rod_end")));
    // A stage of 799 by 599 gives a diagonal of 1000, so about 667 pixels a second.
    speed_ = std::hypot(visit.stageWidth() + 1, visit.stageHeight() + 1) / DIAGONAL_SECONDS;
    if (!hook_ || restingLength_ == 0)
        throw std::invalid_argument("The fisher has no line with a \"rod_end\" in " + gear.folder);

    fisher_->PlayAnimation("Idle");
    fisher_->AnimationOnComplete([fisher = fisher_.get()] { fisher->PlayAnimation("Idle"); });
}

void FishingRod::Cast(Point place) {
    const double distance = Distance(tip_, place);
    hasFish_ = false;
    // The arguments are x before y, so that straight down is 0; a place as far to the right as it
    // is below gives a quarter of PI.
    angle_ = std::atan2(place.x - tip_.x, place.y - tip_.y);
    reelSeconds_ = distance / visit_.scale() / speed_;
    fisher_->rigView().SetLimbTarget("wire", place, &page_);
    fisher_->PlayAnimation("Throw", 1);
    visit_.sounds().PlayOneOf(gear_.throws);
    StretchWire(distance / restingLength_, distance / speed_, EaseInOut)
        .OnUpdate([this] { TryToFish(); })
        .OnComplete([this] {
            // A fish met in the very last update has already started its own way back, which
            // ReelInEmpty would replace.
            if (!hasFish_)
                ReelInEmpty();
        });
}

// The stretch is a multiple of the resting length: 100 at rest and 450 to go gives 4.5, and 1
// brings the line in. The running tween is removed first, so that two never pull at the same bone.
Tween& FishingRod::StretchWire(double stretch, double seconds, Easing easing) {
    Figure& rig = fisher_->rigView();
    visit_.animator().Remove(wireTween_);
    wireTween_ = Create<Tween>(rig, seconds, easing);
    visit_.animator().Add(wireTween_);
    return wireTween_->Number([&rig] { return rig.BoneOffset("wire").scaleX; },
                              [&rig](double now) { rig.SetBoneOffset("wire", {.scaleX = now}); }, stretch);
}

void FishingRod::TryToFish() {
    const Rectangle hook = HookBounds();
    if (Fish* const fish = hasFish_ ? nullptr : pool_.FirstIn({hook.x, hook.y, 0.8 * hook.width, 0.5 * hook.height}))
        ReelIn(*fish);
}

void FishingRod::ReelInEmpty() {
    StretchWire(1, reelSeconds_, Linear).OnUpdate([this] { TryToFish(); }).OnComplete([this] {
        if (!hasFish_)
            onBack_(nullptr);
    });
}

void FishingRod::ReelIn(Fish& fish) {
    hasFish_ = true;
    fish.Bite(angle_);
    GetFishWithYou(fish);
    StretchWire(1, reelSeconds_, Linear).OnUpdate([this, &fish] { GetFishWithYou(fish); }).OnComplete([this, &fish] {
        onBack_(&fish);
    });
}

/// Its nose is in the ring.
void FishingRod::GetFishWithYou(Fish& fish) const {
    // The direction is the line's own, away from the fisher: at angle 0 a fish 100 long hangs 40
    // below the middle of the ring.
    fish.SetPosition(HookBounds().center() + Point{std::sin(angle_), std::cos(angle_)} * (0.4 * fish.length()));
}

void FishingRod::React(const std::string& animation) {
    constexpr double SPEED = 0.8;
    fisher_->PlayAnimation(animation, 1, SPEED);
}

}   // namespace Brastel::NewFisher
