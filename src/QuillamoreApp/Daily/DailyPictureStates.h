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
    void MarkSeen(const std::string& picture);
    void Unlock(const std::string& picture);   // on disk when it returns

    bool hasNew() const { return hasNew_; }
    void SetHasNew(bool hasNew);   // likewise

private:
    Ref<KeyValueStore> store_ = KeyValueStore::Open("DailyImage");
    bool hasNew_ = false;
};

}   // namespace QuillamoreApp
