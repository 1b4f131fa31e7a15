#include "Brastel/Animation/Games/Arcade/Honey/FlyTools.h"

namespace Brastel {

FlyTools::FlyTools(Visit& visit, GameAtlas& atlas, const Sounds& sounds, CoinsCounter& coins, Level level,
                   const DisplayObject& above)
    : visit_(visit),
      atlas_(atlas),
      sounds_(sounds),
      coins_(coins),
      level_(level),
      smasherButton_(AddButton("smasher_x", HoneyLevel::SMASHER_PRICE, true)),
      poisonButton_(AddButton("x_poison", level.poisonPrice, false)) {
    visit.screen().AddBelow(buttons_, above);
    visit.OnTap(smasherButton_, [this] { OnSmasherClickTracker(); });
    visit.OnTap(poisonButton_, [this] { OnPoisonClickTracker(); });
    refreshSmasherAndExplosionButtons();
}

Ref<Image> FlyTools::AddButton(std::string_view texture, std::uint32_t price, bool isAboveMiddle) {
    const Ref<Image> button = atlas_.NewImage(texture);
    button->SetPosition({visit_.stageWidth() - 102 * visit_.scale(),
                         visit_.stageHeight() / 2 + (isAboveMiddle ? -button->height() : 7 * visit_.scale())});
    const Ref<Image> label = atlas_.NewImage("w_" + std::to_string(price));
    label->SetPosition(button->position() + Point{button->width() / 2 + 10 * visit_.scale(), 0.78 * button->height()});
    label->SetTouchable(false);
    buttons_->AddChild(button);
    buttons_->AddChild(label);
    return button;
}

void FlyTools::SetEnabled(bool isEnabled) {
    isEnabled_ = isEnabled;
    if (isEnabled)
        refreshSmasherAndExplosionButtons();
}

void FlyTools::refreshSmasherAndExplosionButtons() {
    poisonButton_->SetTexture(atlas_.Get(coins_.Value() >= level_.poisonPrice ? "x_poison" : "x_poison_off"));
    smasherButton_->SetTexture(atlas_.Get(coins_.Value() >= HoneyLevel::SMASHER_PRICE ? "smasher_x" : "x_smasher_off"));
}

bool FlyTools::CanAffordOrOffer(std::uint32_t price) {
    if (coins_.Value() >= price)
        return true;
    coins_.ShowMoreCoinsDialog();
    return false;
}

void FlyTools::OnSmasherClickTracker() {
    if (!isEnabled_ || isPoisonAtWork_ || !CanAffordOrOffer(HoneyLevel::SMASHER_PRICE))
        return;
    if (smasher_)
        smasher_->RemoveFromParent();
    const Insect* const fly = level_.swarm.TargetFly();
    if (!fly)
        return;
    coins_.SetValue(coins_.Value() - HoneyLevel::SMASHER_PRICE);
    visit_.sounds().PlayOneOf(sounds_.smashes);
    smasher_ = atlas_.NewImage("smasher_tool");
    smasher_->SetPosition({fly->x() - (fly->isMirrored() ? fly->width() / 2 : 0), fly->y()});
    level_.sky.layer().AddChild(smasher_);
    KillAfterClip("exp_", fly)->SetPosition(smasher_->position() - Point{smasher_->width(), smasher_->height()} * 0.5);
    level_.sky.effects().DelayCall([smasher = smasher_] { smasher->RemoveFromParent(); }, 1);
}

void FlyTools::OnPoisonClickTracker() {
    if (!isEnabled_ || isPoisonAtWork_ || !CanAffordOrOffer(level_.poisonPrice) || !level_.swarm.isAnyFlyFlying())
        return;
    isPoisonAtWork_ = true;
    coins_.SetValue(coins_.Value() - level_.poisonPrice);
    visit_.sounds().Play(sounds_.explosion);
    const Ref<Clip> cloud = KillAfterClip("poison_", nullptr);
    cloud->SetPosition({(visit_.stageWidth() - cloud->width()) / 2, visit_.stageHeight() / 3 - cloud->height()});
}

Ref<Clip> FlyTools::KillAfterClip(std::string_view prefix, const Insect* fly) {
    const Ref<Clip> clip = Create<Clip>(atlas_.Frames(prefix), Insect::FRAMES_PER_SECOND);
    clip->SetScale(visit_.scale());
    clip->SetLooping(false);
    level_.sky.layer().AddChild(clip);
    level_.sky.effects().Add(clip);
    const auto kill = [this, clip, fly] {
        clip->RemoveFromParent();
        level_.swarm.KillFly(fly, [this] { isPoisonAtWork_ &= level_.swarm.isAnyFlyFlying(); });
        visit_.sounds().Play(sounds_.flyDown);
    };
    level_.sky.effects().DelayCall(kill, clip->totalSeconds());
    return clip;
}

}   // namespace Brastel
