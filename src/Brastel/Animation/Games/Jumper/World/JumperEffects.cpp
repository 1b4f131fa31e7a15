/*
 * Keeps the flags and countdowns of the jumper's effects, and works out from them where the
 * pictures lie. Step takes one off each counter, down to 0; the rectangles are computed when asked
 * for, from what is left.
 */
#include "Brastel/Animation/Games/Jumper/World/JumperEffects.h"

#include "Platform/Animation/Easing.h"

#include <algorithm>
#include <cmath>

namespace Brastel::Jumping {
namespace {

constexpr int FIRE_SHRINKING_STEPS = STEPS_PER_SECOND;
constexpr int GRACE_STEPS = 2 * STEPS_PER_SECOND;
constexpr int BUBBLE_SWELLING_STEPS = STEPS_PER_SECOND / 10;
constexpr double BUBBLE_SWELLING = 0.2;

Rectangle CenteredAt(double y, Size size) {
    return {-size.width / 2, y - size.height / 2, size.width, size.height};
}

}   // namespace

JumperEffects::JumperEffects(const World& world, Size character)
    : world_(world),
      character_(character),
      fire_(world.pictureSize("fire_").AsWideAs(character.width)),
      flash_(world.pictureSize("superjump_").AsWideAs(character.width)) {}

void JumperEffects::Step() {
    for (int* const steps : {&shrinkingSteps_, &bubbleSteps_, &graceSteps_})
        *steps = std::max(*steps - 1, 0);
}

void JumperEffects::AttachRocket() {
    isBurning_ = true;
    // A rocket caught while the old fire shrinks burns at full size at once.
    shrinkingSteps_ = 0;
    world_.events.OnSound(JumperSound::JETPACK);
}

void JumperEffects::StartTurningJetpackOff() {
    // The column calls this at each scrolling step near the end of a flight, and only the first
    // call starts the shrinking.
    if (!std::exchange(isBurning_, false))
        return;
    shrinkingSteps_ = FIRE_SHRINKING_STEPS;
    world_.events.OnSound(JumperSound::JETPACK_OFF);
}

void JumperEffects::AttachBubbleShield() {
    bubbleSteps_ = int(Constants::ARMOR_TIME * STEPS_PER_SECOND);
}

void JumperEffects::SpikeTouched() {
    // A second spike within the grace time doesn't prolong it.
    if (!IsProtected())
        graceSteps_ = GRACE_STEPS;
}

Size JumperEffects::fireSize() const {
    return shrinkingSteps_ > 0 ? fire_.Scaled(1 - EaseInOutBounce(1 - double(shrinkingSteps_) / FIRE_SHRINKING_STEPS))
                               : fire_;
}

Rectangle JumperEffects::fire() const {
    // The centre is worked out from the full fire, so it stays in place while the fire shrinks.
    return isBurning_ || shrinkingSteps_ > 0 ? CenteredAt(character_.height - fire_.height / 10, fireSize())
                                             : Rectangle();
}

Rectangle JumperEffects::flash() const {
    return hasFlash_ ? CenteredAt(character_.height, flash_) : Rectangle();
}

Rectangle JumperEffects::bubble() const {
    // The bubble swells and shrinks in turn. If BUBBLE_SWELLING_STEPS were 6, 18 steps left would
    // give a factor of 1.2, 15 give 1.1 and 12 give 1.
    const int fromWidest = std::abs(bubbleSteps_ % (2 * BUBBLE_SWELLING_STEPS) - BUBBLE_SWELLING_STEPS);
    const double swollen = 1 + BUBBLE_SWELLING * (1 - double(fromWidest) / BUBBLE_SWELLING_STEPS);
    return bubbleSteps_ > 0 ? CenteredAt(0, character_.Scaled(swollen)) : Rectangle();
}

}   // namespace Brastel::Jumping
