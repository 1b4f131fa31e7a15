/*
 * Reads numbered pairs of pictures, a whole balloon and its burst, and turns them into the sprites
 * that the visit asks for by index. Balloon and splash both go through KindOf, so the same index
 * gives a matching pair.
 */
#include "Brastel/Animation/Games/Rewards/Balloons/PaintBalloons.h"

#include "Brastel/Animation/MiniGame/GameElement.h"
#include "Platform/Core/Random.h"

#include <algorithm>
#include <array>

namespace Brastel {

PaintBalloons::PaintBalloons(const XmlElement& xml, GameAssets& assets) {
    const int kindCount = RequiredCount(xml, "num_balloons");
    for (int kind = 0; kind < kindCount; ++kind) {
        const std::string path = RequiredText(xml, "folder") + "/" + std::to_string(kind);
        kinds.push_back({assets.AddPicture(path + ".png"), assets.AddPicture(path + "b.png")});
    }
    // With 5 kinds there are still 8 balloons, and indices 5 to 7 repeat kinds 0 to 2; with 12
    // kinds there are 12, one of each.
    rules.balloonCount = std::max(8, kindCount);
    rules.burstSound = assets.AddSound(xml.RequiredChild("click_sound"));
}

Ref<Image> PaintBalloonsVisit::NewBalloon(int index) {
    static constexpr std::array SIZES{1.25, 1.5, 1.0};
    auto balloon = Create<Image>(KindOf(index).whole.texture());
    balloon->SetScale(scale() * RandomElement(SIZES));
    return balloon;
}

Ref<Image> PaintBalloonsVisit::NewBurst(int index) {
    constexpr double FADE_SECONDS = 1;
    auto burst = Create<Image>(KindOf(index).burst.texture());
    // The balloon counts as done only after the fade, a second after the splash was made. The
    // captured Ref keeps the splash alive until then.
    animator().Animate(*burst, FADE_SECONDS).Alpha(0).OnComplete([this, burst] {
        burst->RemoveFromParent();
        BalloonIsDone();
    });
    return burst;
}

}   // namespace Brastel
