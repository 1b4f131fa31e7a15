/*
 * Pays out coins or spins and then makes the payment visible. A tap books the whole amount first
 * and only then sends the icons, one shortly after another, from the bubble across the stage. As
 * each one arrives, Land refreshes the counter and plays the sound. InitMessageSprite lays out new
 * icons for every show, and the tap takes them out of icons_. With no icons or no target, Land
 * runs once, straight away.
 */
#include "Brastel/SceneAnimationInfra/CharacterInfra/RewardMessage.h"

#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/Controls/Reward.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/IconsControls/IconBaseControl.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Device/Application.h"

#include <algorithm>

namespace Brastel {
namespace {

// Null without a current game or scene, so callers test the result before they use it.
IconBaseControl* ControlOfScene(const char* name) {
    const Scene* const scene = GameBase::CurrentGame ? GameBase::CurrentGame->CurrentScene() : nullptr;
    return scene ? scene->GetControl(name) : nullptr;
}

/// What was credited before can now be seen, and heard.
void Land(const std::string& type) {
    if (IconBaseControl* const counter = ControlOfScene(type == "spins" ? "spinner" : "coins_counter"))
        counter->Refresh();
    if (const GameUtils* const utils = GameUtils::instance())
        utils->PlayCoinsSound();
}

}   // namespace

RewardMessage::RewardMessage(const XmlElement& xml, Ref<Bubble> bubble)
    : MessageBase(xml, std::move(bubble)), type_(xml.Text("type")), amount_(xml.Unsigned("amount")) {
    Spins();
}

/// The icons lie in two staggered columns, a little differently each time.
void RewardMessage::InitMessageSprite(const TextureAtlas& atlas) {
    constexpr double FIRST = 0.35;   // of the picture's width
    constexpr double STEP = 0.15;

    // Built anew each time, because a tap moves the icons away to the stage.
    picture_->RemoveChildren();
    icons_.clear();
    const Ref<Texture> texture = atlas.Find(TextureName());
    if (!texture)
        return;
    // An invisible quad of twice the texture's size gives the picture an extent that doesn't hang
    // on the number of icons.
    const Ref<Quad> frame = Create<Quad>(2 * texture->width(), 2 * texture->height());
    frame->SetAlpha(0);
    picture_->AddChild(frame);
    const double first = FIRST * frame->width();
    const double step = STEP * frame->width();
    for (std::uint32_t i = 0; i < amount_; ++i) {
        const Ref<Image> icon = Create<Image>(texture);
        Utils::AlignPivots(*icon);
        // For a texture 100 wide the frame is 200, first is 70 and step is 30. Icon 0 then lies at
        // x 70 to 100 and y 70 to 100, icon 1 at x 100 to 130 and y 85 to 115, icon 2 back in the
        // left column at y 100 to 130.
        icon->SetPosition(
            {first + (i % 2 + EffectRandomBetween(0, 1)) * step, first + (i / 2.0 + EffectRandomBetween(0, 1)) * step});
        picture_->AddChild(icon);
        icons_.push_back(icon);
    }
}

bool RewardMessage::MessageClicked() {
    // Booked before anything moves, so the payment doesn't depend on the flight reaching its end.
    Credit();
    const std::optional<Point> target = Target();
    const std::vector<Ref<DisplayObject>> icons = std::exchange(icons_, {});
    if (!target || icons.empty()) {
        Land(type_);
        return false;
    }
    constexpr double SECONDS_BETWEEN_ICONS = 0.03;
    double delay = 0;
    // The delay grows before it is used: three icons start after 0.03, 0.06 and 0.09 seconds.
    for (const Ref<DisplayObject>& icon : icons)
        FlyIcon(*icon, *target, delay += SECONDS_BETWEEN_ICONS);
    return false;
}

void RewardMessage::Credit() const {
    if (type_ == "coins")
        Grant({.coins = COINS_PER_ICON * amount_});
    else if (type_ == "spins")
        Grant({.spins = amount_});
}

/// Coins fly to their counter, where there is one; all else leaves to the right.
std::optional<Point> RewardMessage::Target() const {
    const Stage& stage = GameInfo::gloablGameInfo().stage();
    if (type_ != "coins")
        return Point{stage.width(), stage.height() / 2};
    // Coins need a counter that has a place in the scene; without it the result is empty and
    // nothing flies.
    const IconBaseControl* const counter = ControlOfScene("coins_counter");
    const std::optional<Rectangle> place = counter ? counter->Place() : std::nullopt;
    return place ? std::optional(place->center()) : std::nullopt;
}

/// It falls out of the bubble, and then goes where it belongs.
void RewardMessage::FlyIcon(DisplayObject& icon, Point target, double delay) const {
    constexpr double FALL = 150;   // design units
    constexpr double FALL_SECONDS = 1;
    constexpr double FLIGHT_SECONDS = 0.7;
    constexpr double SMALL = 0.1;

    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    Animator& animator = CentralAnimator();
    // Taken while the icon still has its place in the bubble's picture; after ChangeParent its x
    // is a stage coordinate. The offset keeps the icons spread out around the middle of the stage.
    const double offset = icon.x() - bubble().width() / 2;
    Utils::ChangeParent(icon, context.stage());
    icon.SetTouchable(false);
    auto* const counter = dynamic_cast<CoinsCounter*>(context.stage().FindByClass("CoinsCounter"));
    // Credit has already booked the full sum, so each coin icon holds back its own 10 until it
    // lands. For other types this is null, and the reset below does nothing.
    std::shared_ptr<void> unseen = counter && type_ == "coins" ? counter->HoldBack(COINS_PER_ICON) : nullptr;
    // Half an icon above the banner, as the pivot is in the middle: stage 1000, banner 100 and
    // icon 80 give 860.
    const double floor = context.stage().height() - context.currentBannerHeight() - icon.height() / 2;
    animator.Animate(icon, FALL_SECONDS, EaseOutBounce)
        .Y(std::min(icon.y() + FALL * context.scale(), floor))
        .Delay(delay);
    animator.Animate(icon, FALL_SECONDS).X(context.stage().width() / 2 + offset).Delay(delay);
    // Separate from the animation of y, so that only the sideways movement gets this easing.
    animator.Animate(icon, FLIGHT_SECONDS, EaseInBack).X(target.x).Delay(FALL_SECONDS);
    animator.Animate(icon, FLIGHT_SECONDS)
        .Y(target.y)
        .ScaleTo(SMALL)
        .Delay(FALL_SECONDS)
        .OnComplete([flying = Weak<DisplayObject>(icon), type = type_, unseen]() mutable {
            flying->RemoveFromParent();
            // Released before Land, so that the refresh comes after the hold has gone. The type is
            // captured by value, which keeps the callback independent of this message.
            unseen.reset();
            Land(type);
        });
}

}   // namespace Brastel
