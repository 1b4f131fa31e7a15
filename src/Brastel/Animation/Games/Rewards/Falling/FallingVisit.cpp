/*
 * Shared steps for games in which things fall: Drop starts a fall and listens for a tap, SendAway
 * lets something leave the screen. A tap does not stop the fall by itself. Unless Tapped removes
 * the tween, FallingTweenCompleted still follows for the same thing, so a subclass must decide
 * which of the two counts it.
 */
#include "Brastel/Animation/Games/Rewards/Falling/FallingVisit.h"

#include "Brastel/Animation/Games/Shared/Explosion.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Platform/Core/Random.h"

namespace Brastel {

LaunchSchedule FallingVisit::EggSchedule(const MiniGame& game) {
    const Stage& stage = game.gameInfo().stage();
    const double travelBase = stage.width() > stage.height() ? 3 : 4;
    return {.gapBase = 3.5, .joinChance = 0.15, .travelBase = travelBase, .sprintChance = 0.2};
}

Ref<Clip> FallingVisit::NewClip(std::vector<Ref<Texture>> frames, double framesPerSecond, Point designSize) {
    const Ref<Clip> clip = Visit::NewClip(std::move(frames), framesPerSecond);
    SetDesignSize(*this, *clip, designSize.x, designSize.y);
    return clip;
}

void FallingVisit::Drop(const Ref<Image>& thing, int index, Fall fall) {
    thing->SetName(std::to_string(index));
    // The width is taken off so that the thing stays within the sides: one of 153 on a stage of
    // 768 starts between 0 and 615.
    thing->SetPosition({RandomNumber() * (stageWidth() - thing->width()), fall.fromY});
    thing->LimitTouchesToShape();
    screen().AddChild(thing);
    OnTap(thing, [this, &tapped = *thing] {
        if (!tapped.touchable())
            return;   // another finger was quicker
        tapped.SetTouchable(false);
        // The temporary Ref keeps the thing alive for the whole call, even if Tapped takes it off
        // the screen and drops its tween. The handler itself holds only a plain reference.
        Tapped(*Ref(tapped));
    });
    animator().Animate(*thing, fall.seconds).Y(fall.toY).OnComplete(Bind([this, &fallen = *thing] {
        // A landed thing takes no more taps, so Tapped cannot come after the landing.
        fallen.SetTouchable(false);
        FallingTweenCompleted(*Ref(fallen));
    }));
}

void FallingVisit::SendAway(const Ref<Clip>& runaway, Escape escape, Callback onGone) {
    runaway->SetTouchable(false);
    screen().AddChild(runaway);
    animator()
        .Animate(*runaway, escape.seconds)
        .MoveTo(escape.target.x, escape.target.y)
        .OnComplete([&gone = *runaway, onGone = std::move(onGone)] {
            gone.RemoveFromParent();
            onGone();
        });
}

}   // namespace Brastel
