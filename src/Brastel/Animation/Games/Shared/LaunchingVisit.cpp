/*
 * Plans all launches up front, but draws each travel time only at its launch.
 */
#include "Brastel/Animation/Games/Shared/LaunchingVisit.h"

namespace Brastel {

void LaunchingVisit::Start() {
    const std::vector<double> startTimes = schedule_.StartTimes(count_);
    for (int index = 0; index < count_; ++index)
        After(startTimes[index], [this, index] { Launch(index, schedule_.TravelTime()); });
}

void LaunchingVisit::OneIsDone() {
    // The first test keeps surplus calls from ending it twice.
    if (doneCount_ < count_ && ++doneCount_ == count_)
        AllAreDone();
}

}   // namespace Brastel
