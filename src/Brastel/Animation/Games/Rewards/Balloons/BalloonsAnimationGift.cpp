/*
 * Turns the XML into rules for a BalloonsVisit and supplies the pictures: whole balloons from an
 * atlas, and bursts as clips. The base launches the balloons and handles the taps; Play answers
 * for the look of the balloon with a given index.
 */
#include "Brastel/Animation/Games/Rewards/Balloons/BalloonsAnimationGift.h"

#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace Brastel {

BalloonsAnimationGift::BalloonsAnimationGift(const XmlElement& xml)
    : MiniGame("balloons_animation", FeedbackIfAsked(xml)),
      atlas_(assets().AddAtlas(RequiredText(xml, "spritesheet_path"))),
      fullImages_(RequiredTexts(xml, "balloon", "full_image")),
      burstPrefixes_(RequiredTexts(xml, "balloon", "images_prefix")),
      fps_(xml.Number("fps")),
      minScale_(xml.Number("min_scale", 0.7)),
      maxScale_(xml.Number("max_scale", 2.2)) {
    const int asked = xml.Integer("num_balloons");
    // At least one balloon of each kind: 3 asked with 5 kinds gives 5. Without a positive number
    // it is 7, or more if there are more kinds.
    rules_.balloonCount = std::max(asked > 0 ? asked : 7, int(fullImages_.size()));
    rules_.schedule.gapBase = gameInfo().stage().width() > gameInfo().stage().height() ? 3 : 1;
    rules_.schedule.joinChance = 0.33;
    rules_.isFalling = xml.Text("direction") == "down";
    rules_.burstSound = assets().AddSound(xml.RequiredChild("click_sound"));
}

class BalloonsAnimationGift::Play : public BalloonsVisit {
public:
    explicit Play(BalloonsAnimationGift& game) : BalloonsVisit(game, game.rules_), game_(game) {}

private:
    Ref<Image> NewBalloon(int index) override {
        Ref<Image> balloon = game_.atlas_.NewImage(game_.fullImages_[KindOf(index)]);
        balloon->SetScale(scale() * Utils::RandomRange(game_.minScale_, game_.maxScale_));   // in whole steps
        return balloon;
    }

    Ref<Image> NewBurst(int index) override {
        const std::vector<Ref<Texture>> frames = game_.atlas_.Frames(game_.burstPrefixes_[KindOf(index)]);
        // A clip with fewer frames than the default rate lasts one second; a longer one runs at
        // the default rate.
        const double fittingFps = std::min(double(frames.size()), Clip::DEFAULT_FRAMES_PER_SECOND);
        Ref<Clip> burst = NewClip(frames, game_.fps_ > 0 ? game_.fps_ : fittingFps);
        // The tap stops the balloon's own tween, so this is the one report that it is done.
        PlayOnce(*burst, [this] { BalloonIsDone(); });
        return burst;
    }

    // Shared by balloon and burst, so that they match: with 3 kinds, index 5 is kind 2.
    std::size_t KindOf(int index) const { return index % game_.fullImages_.size(); }

    BalloonsAnimationGift& game_;
};

std::unique_ptr<Visit> BalloonsAnimationGift::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
