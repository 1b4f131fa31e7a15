/*
 * Loads a whole and a burst picture for each kind, and gives them to the balloons of a
 * BalloonsVisit by index. The base launches and places them; Play picks a size and fades the
 * burst.
 */
#include "Brastel/Animation/Games/Rewards/Balloons/BalloonsGift.h"

#include "Platform/Core/Random.h"

#include <algorithm>
#include <array>

namespace Brastel {

BalloonsGift::BalloonsGift(const XmlElement& xml) : MiniGame("balloons_gift") {
    const int kindCount = RequiredCount(xml, "num_balloons");
    for (int kind = 0; kind < kindCount; ++kind) {
        const std::string path = RequiredText(xml, "folder") + "/" + std::to_string(kind);
        kinds_.push_back({assets().AddPicture(path + ".png"), assets().AddPicture(path + "b.png")});
    }
    // With 5 kinds eight balloons fly, and kinds 0 to 2 come twice; with 12 kinds each comes once.
    rules_.balloonCount = std::max(8, kindCount);
    rules_.burstSound = assets().AddSound(xml.RequiredChild("click_sound"));
}

class BalloonsGift::Play : public BalloonsVisit {
public:
    explicit Play(BalloonsGift& game) : BalloonsVisit(game, game.rules_), game_(game) {}

private:
    static constexpr std::array SIZES{1.25, 1.5, 1.0};
    static constexpr double FADE_SECONDS = 1;

    Ref<Image> NewBalloon(int index) override {
        auto balloon = Create<Image>(KindOf(index).whole.texture());
        balloon->SetScale(scale() * RandomElement(SIZES));
        return balloon;
    }

    Ref<Image> NewBurst(int index) override {
        // No scale here: BalloonClicked gives the burst the size of its balloon afterwards.
        auto burst = Create<Image>(KindOf(index).burst.texture());
        // The callback holds a Ref to the burst, so the picture lives until it has been taken off
        // the screen and counted.
        animator().Animate(*burst, FADE_SECONDS).Alpha(0).OnComplete([this, burst] {
            burst->RemoveFromParent();
            BalloonIsDone();
        });
        return burst;
    }

    const Kind& KindOf(int index) const { return game_.kinds_[index % game_.kinds_.size()]; }

    BalloonsGift& game_;
};

std::unique_ptr<Visit> BalloonsGift::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
