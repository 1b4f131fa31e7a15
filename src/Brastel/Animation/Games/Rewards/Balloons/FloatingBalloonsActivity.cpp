/*
 * Lets balloons sink down the screen to be popped by touch. BalloonSky plans the ways, Play turns
 * each plan into a tween, and both a touch and the end of a tween lead to
 * BalloonAnimationComplete. The list balloons_ decides what still counts: a balloon leaves it at
 * once, its picture leaves the screen only after shrinking, and the empty list ends the visit.
 */
#include "Brastel/Animation/Games/Rewards/Balloons/FloatingBalloonsActivity.h"

#include "Platform/Core/Random.h"
#include "Platform/Display/Touch.h"

#include <algorithm>

namespace Brastel {

FloatingBalloonsActivity::FloatingBalloonsActivity(const XmlElement& xml)
    : MiniGame("floating_balloons",
               ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC | FeedbackIfAsked(xml)),
      atlas_(assets().AddAtlas(RequiredText(xml, "spritesheet_path"))),
      background_(xml.Has("background") ? &assets().AddPicture(xml.Text("background")) : nullptr),
      setPrefixes_(RequiredTexts(xml.RequiredChild("balloon_sets"), "set", "texture_prefix")),
      popSound_(assets().AddSound(xml.RequiredChild("balloon_pop_sound"))),
      sky_{RequiredCount(xml, "balloon_count"), xml.Number("min_scale", 0.5), xml.Number("max_scale", 1)} {}

class FloatingBalloonsActivity::Play : public Visit {
public:
    explicit Play(FloatingBalloonsActivity& game) : Visit(game), game_(game) {
        if (game.background_)
            AddBackground(game.background_->texture(), Fit::MIDDLE);
        // One set for the whole visit; each balloon then draws its picture from it.
        InitializeBalloons(game.atlas_.Frames(RandomElement(game.setPrefixes_)));
        OnTouches([this](const TouchEvent& event) { OnTouchHandler(event); });
    }

private:
    static constexpr double VANISH_SECONDS = 0.3;

    void InitializeBalloons(const std::vector<Ref<Texture>>& set) {
        for (int i = 0; i < game_.sky_.balloonCount; ++i) {
            balloons_.push_back(screen().AddImage(RandomElement(set), {}));
            // A drift gives the place of the middle, so the position has to mean the middle too.
            balloons_.back()->AlignPivot(0.5, 0.5);
            balloons_.back()->SetScale(scale());
        }
        // The first balloon is measured now, at the common scale and unturned, as Drifts expects;
        // LetDrift changes both. There must be at least one.
        const auto drifts =
            game_.sky_.Drifts({0, 0, stageWidth(), stageHeight()}, balloons_[0]->StageBounds(), scale());
        for (std::size_t i = 0; i < drifts.size(); ++i)
            LetDrift(*balloons_[i], drifts[i]);
    }

    void LetDrift(Image& balloon, const BalloonDrift& drift) {
        balloon.SetPosition(drift.from);
        balloon.SetScale(drift.scale);
        balloon.SetRotation(drift.firstRotation);
        animator()
            .Animate(balloon, drift.seconds)
            .Delay(drift.delay)
            .MoveTo(drift.to.x, drift.to.y)
            .Rotation(drift.lastRotation)
            .OnComplete([this, &balloon] { BalloonAnimationComplete(balloon); });
    }

    /// One balloon at most for each event. A palm that rests on the screen does not stand in the way of a finger.
    void OnTouchHandler(const TouchEvent& event) {
        for (const Touch& touch : event.touches()) {
            // Any phase but STATIONARY pops, so a finger that slides does too.
            Image* const balloon = touch.phase == TouchPhase::STATIONARY ? nullptr : BalloonAt(touch.position);
            if (balloon) {
                sounds().Play(game_.popSound_);
                game_.TaskIsDone();
                // Leaves the loop at once, since the call takes the balloon out of balloons_ and
                // may end the visit.
                return BalloonAnimationComplete(*balloon);
            }
        }
    }

    Image* BalloonAt(Point place) const {
        // Where balloons overlap, the one added first is taken.
        for (const Ref<Image>& balloon : balloons_)
            if (balloon->StageBounds().Contains(place))
                return balloon.get();
        return nullptr;
    }

    /// A popped balloon sinks on while it shrinks, and may reach the ground meanwhile: it counts once.
    void BalloonAnimationComplete(Image& balloon) {
        // The screen still holds the picture after this, so the reference stays good for the tween
        // and its callback.
        if (std::erase(balloons_, Ref(balloon)) == 0)
            return;
        animator()
            .Animate(balloon, VANISH_SECONDS, EaseOut)
            .ScaleTo(0)
            .Rotation(RandomInteger(1, 2))
            .OnComplete([&balloon] { balloon.RemoveFromParent(); });
        // End is called while the last balloon is still shrinking.
        if (balloons_.empty())
            End();
    }

    FloatingBalloonsActivity& game_;
    std::vector<Ref<Image>> balloons_;   // those that can still be popped
};

std::unique_ptr<Visit> FloatingBalloonsActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
