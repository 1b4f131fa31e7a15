#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/KeyValueStore.h"

#include <string>

namespace QuillamoreApp {

/// What is remembered of each daily picture, in the store "DailyImage". Chance decides it when the picture is first
/// seen.
///
///     DailyPictureStates states(DaysBetween(start, today));
///     const DailyPictureStates::State state = states.Meet("daily_12", isFirstRun, areCoinsInUse);
///
/// Once all pictures have had their day they come again, and what the child has painted of them is still there.
class DailyPictureStates {
public:
    struct State {
        bool isNew = false;        // until the child opens it
        bool isUnlocked = false;   // otherwise a video comes first
        bool isHidden = false;     // it shows only as it is painted
    };

    /// Another day than the last time brings something new.
    explicit DailyPictureStates(int dayCount);

    /// `isFirstRun`: of a version of the app, in which nothing counts as new. Where pictures cost coins, none is
    /// locked.
    State Meet(const std::string& picture, bool isFirstRun, bool areCoinsInUse);
    State StateOf(const std::string& picture) const;
    void Unlock(const std::string& picture);

    // On disk when they return
    void MarkOpened(const std::string& picture);
    void SetHasNew(bool hasNew);
    bool hasNew() const { return hasNew_; }

private:
    Ref<KeyValueStore> store_ = KeyValueStore::Open("DailyImage");
    bool hasNew_ = false;
};

}   // namespace QuillamoreApp
