/*
 * Sends a balloon across the screen and sees to it that it is reported done once: by its tween
 * when it leaves, or by its burst when it was tapped.
 */
#include "Brastel/Animation/Games/Rewards/Balloons/BalloonsVisit.h"

#include "Platform/Core/Random.h"

namespace Brastel {

void BalloonsVisit::Launch(int index, double travelSeconds) {
    const Ref<Image> picture = NewBalloon(index);
    picture->LimitTouchesToShape();
    DisplayObject& balloon = screen().AddChild(picture);
    const double above = -balloon.height();
    const double below = stageHeight() + balloon.height();
    balloon.SetName(std::to_string(index));
    // Anywhere across where its whole width fits, and out of sight above or below.
    balloon.SetPosition({RandomNumber() * (stageWidth() - balloon.width()), rules_.isFalling ? above : below});
    OnTap(Ref(balloon), [this, index](DisplayObject& tapped) { BalloonClicked(index, tapped); });
    animator().Animate(balloon, travelSeconds).Y(rules_.isFalling ? below : above).OnComplete([this, &balloon] {
        BalloonTweenCompleted(balloon);
    });
}

void BalloonsVisit::BalloonClicked(int index, DisplayObject& balloon) {
    DisplayObject& burst = screen().AddChild(NewBurst(index));
    burst.SetWidth(balloon.width());
    burst.SetHeight(balloon.height());
    burst.SetPosition(balloon.position());
    burst.SetTouchable(false);
    sounds().Play(rules_.burstSound);
    // Without this the tween would run on and report the balloon a second time, beside its burst.
    animator().RemoveTweensOf(balloon);
    balloon.RemoveFromParent();
}

void BalloonsVisit::BalloonTweenCompleted(DisplayObject& balloon) {
    balloon.RemoveFromParent();
    BalloonIsDone();
}

}   // namespace Brastel
