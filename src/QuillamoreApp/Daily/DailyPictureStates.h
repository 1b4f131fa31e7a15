#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/KeyValueStore.h"

#include <string>

namespace QuillamoreApp {

/// What is remembered of each daily picture, in the store "DailyImage". Chance decides it when the picture is first
/// seen.
///
///     DailyPictureStates states(DaysBetween(start, today));
///     const DailyPictureStates::State state = states.Meet("daily_12", round, isFirstRun, areCoinsInUse);
///
/// Once all pictures have had their day they come again, in another round, and each is new once more.
class DailyPictureStates {
public:
    struct State {
        bool isNew = false;        // until the child opens it
        bool isUnlocked = false;   // otherwise a video comes first
        bool isHidden = false;     // it shows only as it is painted
        bool isBack = false;   // the child opened it in an earlier round, so what it painted then is not of this one
    };

    /// Another day than the last time brings something new.
    explicit DailyPictureStates(int dayCount);

    /// `isFirstRun`: of a version of the app, in which nothing counts as new. Where pictures cost coins, none is
    /// locked.
    State Meet(const std::string& picture, int round, bool isFirstRun, bool areCoinsInUse);
    State StateOf(const std::string& picture, int round) const;
    void Unlock(const std::string& picture);

    // On disk when they return
    void MarkOpened(const std::string& picture, int round);
    void SetHasNew(bool hasNew);
    bool hasNew() const { return hasNew_; }

private:
    int LastRound(const std::string& picture, int round) const;

    Ref<KeyValueStore> store_ = KeyValueStore::Open("DailyImage");
    bool hasNew_ = false;
};

}   // namespace QuillamoreApp
