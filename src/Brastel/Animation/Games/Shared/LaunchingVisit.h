#pragma once

#include "Brastel/Animation/Games/Shared/LaunchSchedule.h"
#include "Brastel/Animation/MiniGame/Visit.h"

namespace Brastel {

/// A game in which so many things set off by a schedule, and which is over when each of them is done, tapped or not.
///
///     class Play : public LaunchingVisit {
///         explicit Play(Ladybirds& game) : LaunchingVisit(game, {.gapBase = 1.5, .travelBase = 6}, 10) {}
///         void Launch(int index, double travelSeconds) override;   // shows one; in the end it calls OneIsDone
///     };
class LaunchingVisit : public Visit {
public:
    LaunchingVisit(MiniGame& game, const LaunchSchedule& schedule, int count)
        : Visit(game), schedule_(schedule), count_(count) {}

protected:
    void Start() override;
    virtual void Launch(int index, double travelSeconds) = 0;
    void OneIsDone();   // calls beyond the last change nothing
    int undoneCount() const { return count_ - doneCount_; }
    virtual void AllAreDone() { End(); }

private:
    LaunchSchedule schedule_;
    int count_;
    int doneCount_ = 0;
};

}   // namespace Brastel
