#include "Brastel/Animation/Games/Rewards/Rockets/RocketsActivity.h"

#include "Platform/Core/Random.h"

namespace Brastel {

RocketsActivity::RocketsActivity(const XmlElement& xml)
    : MiniGame("rocket", ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC | FeedbackIfAsked(xml)),
      atlas_(assets().AddAtlas(RequiredText(xml, "spritesheet_path"))),
      background_(xml.Has("background") ? &assets().AddPicture(xml.Text("background")) : nullptr),
      rocketPrefixes_(RequiredTexts(xml.RequiredChild("rockets"), "rocket", "texture_prefix")),
      rocketSounds_(assets().AddSounds(xml.RequiredChild("rocket_sounds"))),
      rocketsCount_(RequiredCount(xml, "rockets_count")) {}

class RocketsActivity::Play : public Visit {
public:
    explicit Play(RocketsActivity& game) : Visit(game), game_(game) {
        if (game.background_)
            AddBackground(game.background_->texture(), Fit::MIDDLE);
        for (int column = 0; column < game.rocketsCount_; ++column)
            AddRocket(column * stageWidth() / game.rocketsCount_);
    }

private:
    static constexpr double LAUNCH_SECONDS = 0.5;

    void AddRocket(double x) {
        const Ref<Clip> rocket = NewClip(game_.atlas_.Frames(RandomElement(game_.rocketPrefixes_)));
        rocket->SetScale(scale());
        rocket->SetPosition({x, stageHeight()});
        screen().AddChild(rocket);
        OnTap(rocket, [this](DisplayObject& tapped) { OnRocketClick(tapped); });
        const double delay = RandomBetween(0, 5);
        FlyOut(*rocket, RandomBetween(2, 5), Linear).Delay(delay);
    }

    void OnRocketClick(DisplayObject& rocket) {
        rocket.SetTouchable(false);
        sounds().PlayOneOf(game_.rocketSounds_);
        animator().RemoveTweensOf(rocket);
        FlyOut(rocket, LAUNCH_SECONDS, EaseInBack);
    }

    Tween& FlyOut(DisplayObject& rocket, double seconds, Easing easing) {
        return animator().Animate(rocket, seconds, easing).Y(-rocket.height()).OnComplete([this, &rocket] {
            RocketAnimationComplete(rocket);
        });
    }

    void RocketAnimationComplete(DisplayObject& rocket) {
        rocket.RemoveFromParent();
        if (++goneCount_ == game_.rocketsCount_)
            End();
    }

    RocketsActivity& game_;
    int goneCount_ = 0;
};

std::unique_ptr<Visit> RocketsActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
