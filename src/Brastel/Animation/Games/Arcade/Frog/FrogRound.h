#pragma once

#include "Brastel/Animation/Games/Arcade/Frog/FrogHelps.h"
#include "Brastel/Animation/Kit/LifesInfo.h"
#include "Platform/Display/Quad.h"

namespace Brastel {

/// One game on one wheel: ten levels and three lives. With it go its pictures and all that it still had to do.
class FrogRound {
public:
    /// Both ends leave the visit paused, until AddLife or until the round is destroyed.
    FrogRound(Pond& pond, int card, Callback onFirstLevel, Callback onWon, Callback onLost);
    FrogRound(const FrogRound&) = delete;
    ~FrogRound();

    int level() const { return level_; }
    void AddLife();

private:
    struct Stroke {
        bool hasTouched = false;
        bool hasHitHazard = false;
        bool wasLastTestHazard = false;
        bool isGraceUsed = false;
    };

    Point WheelCentre() const;
    void StartWheelLevel();
    void GoToLevel();
    void ShowLevelLabel();
    void StartTongue();
    Ref<Clip> NewTongue(std::string_view prefix);
    void ReturnTongueIn();
    void TestTongue(const Clip& tongue);
    void Eat();
    void Hurt(const std::string& hazard, bool costsLife);

    Pond& pond_;
    Visit& visit_;
    int card_;
    Callback onFirstLevel_;
    Callback onWon_;
    Callback onLost_;
    Ref<Container> layer_ = Create<Container>();
    Ref<Animator> clock_ = Create<Animator>();
    Ref<Animator> steadyClock_ = Create<Animator>();   // goes on in a pause
    LifesInfo lifes_{*steadyClock_, visit_.activity().gameInfo(), 30, 40};
    FrogWheel wheel_{*clock_, pond_.atlas, visit_.scale(), WheelCentre()};
    FrogHelps helps_{pond_, *layer_, wheel_, *clock_, *steadyClock_};
    Ref<Container> tongues_ = Create<Container>();
    Ref<Quad> tongueArea_;
    Ref<Image> label_;
    Stroke stroke_;
    int level_ = 0;
    bool isTongueGoingOut_ = false;
    bool isLost_ = false;
    CallbackScope callbacks_;
};

}   // namespace Brastel
