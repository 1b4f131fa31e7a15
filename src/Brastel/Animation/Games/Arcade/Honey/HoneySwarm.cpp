/*
 * Flies a bee and some flies back and forth above the stage, lets drops fall from them and brings
 * flies down. A flight is a tween in the sky: its updates may let a drop fall, and its completion
 * turns the insect and starts the next flight, so the loop runs until the flight is stopped.
 * Sinking flies and the final exit run on the sky's effects instead, which go on while flights are
 * frozen. These tweens call back into the swarm, so it has to outlive them.
 */
#include "Brastel/Animation/Games/Arcade/Honey/HoneySwarm.h"

#include "Brastel/Animation/Games/Shared/Explosion.h"
#include "Platform/Animation/Easing.h"
#include "Platform/Core/Random.h"

#include <algorithm>

namespace Brastel {

HoneySwarm::HoneySwarm(Visit& visit, GameAtlas& atlas, HoneySky& sky, HoneyLevel level, std::function<bool()> mayDrop)
    : visit_(visit),
      atlas_(atlas),
      sky_(sky),
      level_(level),
      mayDrop_(std::move(mayDrop)),
      stageWidth_(visit.stageWidth()),
      bee_(sky.AddInsect(atlas.Frames("bee_f_"), Insect::RIGHT)) {
    // The scale is set first, because the width that hides the bee beyond the left edge depends on
    // it.
    bee_->SetScale(visit.scale());
    bee_->SetX(-bee_->width());
    FlyBee();
    for (int index = 0; index < level.fliesNumber(); ++index)
        AddFly(index);
}

// ---- flights ----

double HoneySwarm::RandomHeight() const {
    return RandomInteger(int(visit_.stageHeight() / 10), int(visit_.stageHeight() / 6));
}

void HoneySwarm::FlyBee() {
    const double width = bee_->width();
    bee_->SetY(RandomHeight());
    sky_.Fly(*bee_, bee_->facesRight() ? stageWidth_ : -width, level_.GetTimeToHome(stageWidth_ + width, stageWidth_))
        .OnUpdate([this] { ShootHonney(*bee_); })
        .OnComplete([this, width] {
            // Turning mirrors her about x, so at the right edge x moves by one width to keep her
            // on the same spot. At the left edge she turns from x = -width to fill -width to 0,
            // which is still out of view.
            if (bee_->facesRight())
                bee_->SetX(bee_->x() + width);
            bee_->Turn();
            FlyBee();
        });
}

void HoneySwarm::AddFly(int index) {
    const Ref<Insect> fly = sky_.AddInsect(atlas_.Frames("fly_"), Insect::LEFT);
    SetDesignSize(visit_, *fly, 139, 137);
    flies_.push_back({fly});
    const double width = fly->width();
    // The first four flies wait 0, 0.5, 2 and 4.5 widths further out, so they come in one after
    // another.
    const double behind = width * index * index / 2;
    const bool isOnTheLeft = RandomChance(0.5);
    if (isOnTheLeft)
        fly->Turn();
    fly->SetX(isOnTheLeft ? -width - behind : stageWidth_ + behind);
    FlyFly(*fly, isOnTheLeft ? 1 : 1 + width / stageWidth_).Delay(0.5 * index);
}

/// One screen takes 10 to 14 seconds.
Tween& HoneySwarm::FlyFly(Insect& fly, double screens) {
    fly.SetY(RandomHeight());
    return sky_.Fly(fly, fly.facesRight() ? stageWidth_ + fly.width() : -fly.width(), screens * RandomInteger(10, 14))
        .OnUpdate([this, &fly] { ShootHonney(fly); })
        .OnComplete([this, &fly] { TurnFly(fly); });
}

void HoneySwarm::TurnFly(Insect& fly) {
    const bool isOnTheRight = fly.facesRight();
    fly.Turn();
    if (isOnTheRight)
        fly.SetX(fly.x() + fly.width());
    // From the left, a fly 100 wide on a stage of 1000 goes from -100 to 1100, which is 1.2
    // screens.
    FlyFly(fly, 1 + (isOnTheRight ? 1 : 2) * fly.width() / stageWidth_);
}

void HoneySwarm::ShootHonney(const Insect& insect) {
    const bool isHoney = &insect == bee_.get();
    // The sky's chance is asked last, so a fly that loses its own draw does not use it up.
    if (!mayDrop_() || (!isHoney && RandomInteger(10, 20) > 15) || !sky_.TakeDropChance())
        return;
    if (insect.x() >= insect.width() / 2 && insect.x() <= stageWidth_ - 1.5 * insect.width())
        sky_.LetFall(atlas_.NewImage(isHoney ? "drop_honey" : "drop_poison"), isHoney, insect, RandomBetween(1.5, 3.5));
}

void HoneySwarm::FlyBeeOutOfScreen(Callback onGone) {
    constexpr double SECONDS = 0.5;
    sky_.StopFlight(*bee_);
    // Facing left she is mirrored and lies to the left of x, so 0 is already out of view.
    sky_.effects().Animate(*bee_, SECONDS).X(bee_->facesRight() ? stageWidth_ : 0);
    for (const Fly& fly : flies_) {
        sky_.StopFlight(*fly.clip);
        sky_.effects()
            .Animate(*fly.clip, SECONDS)
            .X(fly.clip->facesRight() ? stageWidth_ + fly.clip->width() : -fly.clip->width());
    }
    sky_.effects().DelayCall(std::move(onGone), SECONDS);
}

// ---- what the tools do ----

bool HoneySwarm::isAnyFlyFlying() const {
    return std::ranges::any_of(flies_, [this](const Fly& fly) { return sky_.isFlying(*fly.clip); });
}

Insect* HoneySwarm::TargetFly() {
    for (Fly& fly : flies_) {
        const double margin = fly.clip->width() / 2;
        const bool isInView = fly.clip->x() >= margin && fly.clip->x() <= stageWidth_ - margin;
        // The flag is set last, so a fly that is out of view or not flying can still become a
        // target later.
        if (isInView && sky_.isFlying(*fly.clip) && !std::exchange(fly.isTargeted, true))
            return fly.clip.get();
    }
    return nullptr;
}

void HoneySwarm::KillFly(const Insect* fly, const Callback& onDown) {
    // A fly that was killed before is skipped, so its onDown does not come twice.
    for (Fly& one : flies_)
        if ((!fly || fly == one.clip.get()) && !std::exchange(one.isKilled, true))
            Sink(*one.clip, onDown);
}

void HoneySwarm::Sink(Insect& fly, const Callback& onDown) {
    const Ref<Insect> injured = sky_.AddInsect(atlas_.Frames("dfly_"), Insect::LEFT);
    injured->SetScaleX(fly.scaleX());
    injured->SetScaleY(fly.scaleY());
    injured->SetPosition(fly.position());
    sky_.StopFlight(fly);
    // The clip leaves the screen but stays alive in flies_, and its place and size are still read
    // below.
    fly.RemoveFromParent();

    const double seconds = RandomBetween(1, 3);
    sky_.effects().Animate(*injured, seconds).Y(visit_.stageHeight() - fly.height());
    // The sideways sway, not the fall, decides when the fly counts as down.
    sky_.effects()
        .Animate(*injured, seconds / 4, EaseInOut)
        .X(fly.x() + RandomInteger(40, 80))
        .Repeat(RandomInteger(3, 5))
        .Reverse()
        .OnComplete([this, &fly, injured, onDown] {
            injured->RemoveFromParent();
            ShowDeadFly(fly);
            onDown();
        });
}

void HoneySwarm::ShowDeadFly(const Insect& fly) {
    const Ref<Image> dead = atlas_.NewImage("dead_fly");
    if (fly.isMirrored())
        dead->SetScaleX(-dead->scaleX());
    dead->SetPosition({fly.x() - fly.width() / 2, visit_.stageHeight() - dead->height()});
    sky_.layer().AddChild(dead);
    sky_.effects().DelayCall([dead] { dead->RemoveFromParent(); }, 1);
}

}   // namespace Brastel
