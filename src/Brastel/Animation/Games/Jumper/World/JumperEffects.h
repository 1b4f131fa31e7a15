#pragma once

#include "Brastel/Animation/Games/Jumper/World/World.h"

namespace Brastel::Jumping {

/// What items leave on the jumper for a while: the jetpack's fire, the spring's flash, the bubble, and the grace time
/// after a spike. Places are measured from the middle of the character.
class JumperEffects {
public:
    JumperEffects(const World& world, Size character);
    void Step();

    void AttachRocket();
    void StartTurningJetpackOff();
    void AnimateSpringJump() { hasFlash_ = true; }
    void EndSpringJump() { hasFlash_ = false; }
    void AttachBubbleShield();
    void SpikeTouched();

    bool IsProtected() const { return bubbleSteps_ > 0 || isInGraceTime(); }
    bool isInGraceTime() const { return graceSteps_ > 0; }
    bool isFireBurning() const { return isBurning_; }
    Size fireSize() const;   // shown or not

    // Each is empty while it is not there.
    Rectangle fire() const;
    Rectangle flash() const;
    Rectangle bubble() const;

private:
    const World& world_;
    Size character_;
    Size fire_;
    Size flash_;
    bool isBurning_ = false;
    bool hasFlash_ = false;
    int shrinkingSteps_ = 0;   // all three count down
    int bubbleSteps_ = 0;
    int graceSteps_ = 0;
};

}   // namespace Brastel::Jumping
