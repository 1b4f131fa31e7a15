#pragma once

#include "Brastel/Animation/Games/Arcade/Honey/HoneySky.h"
#include "Brastel/Animation/MiniGame/GameAtlas.h"

namespace Brastel {

/// The insects of one level: a bee that drops honey, and flies that drop poison.
class HoneySwarm {
public:
    /// They set off at once, and drop nothing until `mayDrop` says so.
    HoneySwarm(Visit& visit, GameAtlas& atlas, HoneySky& sky, HoneyLevel level, std::function<bool()> mayDrop);

    bool isAnyFlyFlying() const;
    Insect* TargetFly();   // the first in view that has not been a target yet, or null
    /// It sinks to the ground, and never flies again. `onDown` comes for each that lies there.
    void KillFly(const Insect* fly, const Callback& onDown);   // null: all of them
    void FlyBeeOutOfScreen(Callback onGone);                   // and the flies with her

private:
    struct Fly {
        Ref<Insect> clip;
        bool isTargeted = false;
        bool isKilled = false;
    };
    double RandomHeight() const;
    void FlyBee();
    void AddFly(int index);
    Tween& FlyFly(Insect& fly, double screens);
    void TurnFly(Insect& fly);
    void ShootHonney(const Insect& insect);
    void Sink(Insect& fly, const Callback& onDown);
    void ShowDeadFly(const Insect& fly);

    Visit& visit_;
    GameAtlas& atlas_;
    HoneySky& sky_;
    HoneyLevel level_;
    std::function<bool()> mayDrop_;
    double stageWidth_;
    Ref<Insect> bee_;
    std::vector<Fly> flies_;
};

}   // namespace Brastel
