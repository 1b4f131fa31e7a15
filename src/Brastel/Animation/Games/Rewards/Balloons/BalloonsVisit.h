#pragma once

#include "Brastel/Animation/Games/Shared/LaunchingVisit.h"

namespace Brastel {

/// Balloons cross the screen one after another, and burst when they are tapped. It is over when each has burst or left.
/// A game says how its balloons and their bursts look.
class BalloonsVisit : public LaunchingVisit {
public:
    struct Rules {
        int balloonCount = 0;
        LaunchSchedule schedule{.sprintChance = 0.15};
        bool isFalling = false;
        SoundId burstSound = 0;
    };
    BalloonsVisit(MiniGame& game, const Rules& rules)
        : LaunchingVisit(game, rules.schedule, rules.balloonCount), rules_(rules) {}

protected:
    virtual Ref<Image> NewBalloon(int index) = 0;   // in its size
    /// Already playing; calls BalloonIsDone when it is over. It is given the place and the size of its balloon.
    virtual Ref<Image> NewBurst(int index) = 0;
    void BalloonIsDone() { OneIsDone(); }

private:
    void Launch(int index, double travelSeconds) override;
    void BalloonClicked(int index, DisplayObject& balloon);
    void BalloonTweenCompleted(DisplayObject& balloon);

    Rules rules_;
};

}   // namespace Brastel
