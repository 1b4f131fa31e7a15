#pragma once

#include "Brastel/Animation/Games/Arcade/Honey/HoneyRules.h"
#include "Brastel/Animation/MiniGame/Visit.h"

#include <functional>

namespace Brastel {

/// A bee or a fly. Against the way it was drawn it is mirrored about its origin, and then lies to the left of its x.
class Insect : public Clip {
public:
    static constexpr double FRAMES_PER_SECOND = 10;
    enum Facing { LEFT, RIGHT };

    Insect(std::vector<Ref<Texture>> frames, Facing drawn)
        : Clip(std::move(frames), FRAMES_PER_SECOND), drawn_(drawn) {}

    bool isMirrored() const { return scaleX() < 0; }
    bool facesRight() const { return (drawn_ == RIGHT) != isMirrored(); }
    void Turn() { SetScaleX(-scaleX()); }

private:
    Facing drawn_;
};

/// What both honey games have above the catcher: insects that fly to and fro, the drops that they let fall, and the
/// number that rises from a catch. It takes no touches, and all in it stops when it is destroyed.
class HoneySky {
public:
    struct Catcher {
        std::function<bool(const Rectangle& drop, bool isHoney)> isHit;
        std::function<void(Point middle, bool isHoney)> onCaught;   // the drop has gone already
        std::function<void(bool isHoney)> onMissed = nullptr;
    };

    HoneySky(Visit& visit, Catcher catcher);   // on top of the screen
    HoneySky(const HoneySky&) = delete;
    ~HoneySky();

    Container& layer() const { return *layer_; }
    Animator& effects() const { return *effects_; }   // goes on while the flights are frozen
    void Freeze(bool isFrozen);                       // insects and drops stand still; wings go on beating

    Ref<Insect> AddInsect(std::vector<Ref<Texture>> frames, Insect::Facing drawn);
    Tween& Fly(Insect& insect, double toX, double seconds);   // on top of the others, in place of its last flight
    void StopFlight(const Insect& insect) { flights_->RemoveTweensOf(insect); }
    bool isFlying(const Insect& insect) const { return flights_->HasTweensOf(insect); }

    bool TakeDropChance() { return chance_.Take(drops_.size()); }
    void LetFall(const Ref<Image>& drop, bool isHoney, const Insect& from, double seconds);
    void RemoveDropsFromScreen();
    void ShowCatchCount(const Ref<DisplayObject>& label);   // where it stands, in place of the last one

private:
    void HoneyDropingDown(Image& drop, bool isHoney);
    void Remove(Image& drop);

    double bottom_;
    Catcher catcher_;
    DropChance chance_;
    Ref<Container> layer_ = Create<Container>();
    Ref<Animator> flights_ = Create<Animator>();
    Ref<Animator> effects_ = Create<Animator>();
    std::vector<Ref<Image>> drops_;
    Ref<DisplayObject> catchCount_;
};

}   // namespace Brastel
