#pragma once

#include "Brastel/Animation/Games/Hunting/NewFisher/FishingRod.h"
#include "Brastel/Animation/Games/Hunting/NewFisher/StarsInfo.h"
#include "Brastel/Animation/Games/Hunting/NewFisher/TaskDisplays.h"
#include "Brastel/Animation/Kit/TimeProgressBarVertical.h"
#include "Brastel/Controls/CoinsCounter.h"
#include "Platform/Display/Touch.h"

namespace Brastel::NewFisher {

/// One level, from its first fish to its last catch. It has the visit's animator to itself, and empties it when it
/// goes.
class FishingLevel {
public:
    struct Events {
        Callback onTimeOut;   // play goes on: a fish that is on its way in still counts
        Callback onDone;      // once; the clock stands from here on
        Callback onPassed;    // a moment later
    };

    /// It lies on the page just above the background. Without a counter, coins go straight to the balance.
    FishingLevel(Visit& visit, const FishingGear& gear, int number, Container& page, CoinsCounter* counter,
                 bool& isLastFromLeft, Events events);
    ~FishingLevel();

    void AddTime(double seconds);
    void RemindOfTimeOut();   // tells of it again, when there is no time left

    int number() const { return number_; }
    const LevelTask& task() const { return task_; }
    int stars() const { return caughtStars_; }
    int coins() const { return totalCoinsPerLevel_; }
    int seconds() const;   // that have passed

private:
    void AddFishingArea();
    void AddStarsAndTask();
    void StartClock();

    void FisherAreaTouched(const TouchEvent& event);
    void LineIsBack(Fish* fish);
    void CatchStar(Fish& star);
    void CatchFish(Fish& fish);
    void React(Kind kind, const HuntScore& score);
    void FlyToFisher(Fish& fish);
    void ShowPoints(int points);
    void Pay(int coins, Point from);
    void Finish();

    Visit& visit_;
    const FishingGear& gear_;
    int number_;
    CoinsCounter* counter_;
    Events events_;
    LevelTask task_;

    Ref<Container> page_ = Create<Container>();
    FishesPool pool_;
    FishingRod rod_;
    Ref<Image> area_;
    Ref<StarsInfo> stars_;
    Ref<TaskDisplay> taskDisplay_;
    Ref<TimeProgressBarVertical> clock_;
    Ref<Image> pointsPopUp_;
    Ref<SoundChannel> sea_;

    bool fishIsEnabled_ = true;
    bool isDone_ = false;
    int totalCoinsPerLevel_ = 0;
    int caughtStars_ = 0;   // one may still be on its way to the others
    Listener<TouchEvent> touches_{[this](TouchEvent& event) { FisherAreaTouched(event); }};
};

}   // namespace Brastel::NewFisher
