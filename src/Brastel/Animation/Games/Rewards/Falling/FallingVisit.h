#pragma once

#include "Brastel/Animation/Games/Rewards/Falling/Flights.h"
#include "Brastel/Animation/Games/Shared/LaunchingVisit.h"

namespace Brastel {

/// Things come down one after another, and each may be tapped once on its way.
class FallingVisit : public LaunchingVisit {
public:
    using LaunchingVisit::LaunchingVisit;

protected:
    static LaunchSchedule EggSchedule(const MiniGame& game);   // for dinosaurs and turtles alike

    Point stageSize() const { return {stageWidth(), stageHeight()}; }
    Ref<Clip> NewClip(std::vector<Ref<Texture>> frames, double framesPerSecond, Point designSize);

    struct Fall {
        double fromY;
        double toY;
        double seconds;
    };
    /// Straight down, anywhere across the screen. It is named after its index.
    void Drop(const Ref<Image>& thing, int index, Fall fall);
    virtual void Tapped(Image& thing) = 0;
    virtual void FallingTweenCompleted(Image& thing) = 0;

    /// It comes on top, takes no touches, and has gone when `onGone` comes.
    void SendAway(const Ref<Clip>& runaway, Escape escape, Callback onGone);
};

}   // namespace Brastel
