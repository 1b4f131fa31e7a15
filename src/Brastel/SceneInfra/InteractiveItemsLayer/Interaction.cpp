/*
 * Reads what a tap on an item brings, coins, an animation or both, and carries it out. Taps change
 * nothing in the object itself, so one interaction can serve several items.
 */
#include "Brastel/SceneInfra/InteractiveItemsLayer/Interaction.h"

#include "Brastel/Animation/ParticleAnimator.h"
#include "Brastel/Animation/TweenRecord.h"
#include "Brastel/Controls/Reward.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"

#include <stdexcept>

namespace Brastel {
namespace {

Value ReadAnimation(const XmlElement& xml) {
    const std::string text = xml.Text("on_click_animation");
    if (text.empty())
        return {};
    // Parsed when the layer is built, so malformed JSON fails there, with the element's path, and
    // not at a tap.
    try {
        return Value::FromJson(text);
    } catch (const std::exception& fault) {
        throw std::invalid_argument("on_click_animation of " + xml.Path() + ": " + fault.what());
    }
}

}   // namespace

Interaction::Interaction(const XmlElement& xml)
    : animation_(ReadAnimation(xml)),
      isRewarding_(!xml.Text("reward_type").empty()),
      rewardAmount_(xml.Unsigned("reward_amount")) {}

void Interaction::ItemClicked(DisplayObject& item) const {
    constexpr double SECONDS = 0.2;
    if (isRewarding_)
        EarnCoins(item, rewardAmount_);
    if (!animation_.isRecord())
        return;
    const std::string transition = animation_.Get("transition").AsText();
    // Without a "transition" in the record the motion is linear.
    Tween& tween = CentralAnimator().Animate(item, SECONDS, transition.empty() ? Linear : EasingByName(transition));
    ApplyTweenRecord(tween, animation_);
}

void Interaction::EarnCoins(DisplayObject& object, std::uint32_t coins) {
    constexpr double SMOKE_SECONDS = 0.1;
    // The position is relative to the parent, so the parent converts it, and the item must still
    // have one.
    Grant({.coins = coins}, {.from = object.parent()->LocalToStage(object.position())});
    GameUtils* const utils = GameUtils::instance();
    // The coins are granted by now; only the smoke is skipped.
    if (!utils)
        return;
    if (const auto smoke = utils->globalParticles().find("smoke"); smoke != utils->globalParticles().end())
        smoke->second->Animate(object, SMOKE_SECONDS);
}

}   // namespace Brastel
