/*
 * Keeps three flags for each daily picture in a store, under its name plus a suffix, beside the
 * day count and the flag for new pictures. Meet fills in what is missing, and StateOf reads it
 * back.
 */
#include "QuillamoreApp/Daily/DailyPictureStates.h"

#include "Brastel/Config/StoredValues.h"
#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace QuillamoreApp {
namespace {

constexpr const char* DAY_COUNT = "differenceDays";
constexpr const char* HAS_NEW = "has_new";
constexpr const char* IS_NEW = "_isNew";
constexpr const char* IS_UNLOCKED = "_enabled";
constexpr const char* IS_HIDDEN = "_isHidden";

bool hasLuck(int tenths) {
    // With 3 tenths the numbers 0, 1 and 2 win.
    return Utils::RandomRange(0, 9) < tenths;
}

}   // namespace

DailyPictureStates::DailyPictureStates(int dayCount) {
    const auto days = std::uint32_t(std::max(dayCount, 0));
    // Compared before the new count replaces the old one. On the very first start there is none,
    // which does not count as another day.
    const bool isAnotherDay = store_->Has(DAY_COUNT) && store_->Get(DAY_COUNT).AsUnsigned() != days;
    store_->Set(DAY_COUNT, days);
    SetHasNew(isAnotherDay || store_->Get(HAS_NEW).AsFlag());
}

DailyPictureStates::State DailyPictureStates::Meet(const std::string& picture, bool isFirstRun, bool areCoinsInUse) {
    const auto decide = [&](const char* key, auto choose) {
        // A stored flag is kept, so meeting a picture again does not roll the dice anew.
        if (CheckStored(*store_, picture + key, IsFlag).isNone())
            store_->Set(picture + key, choose());
    };
    decide(IS_NEW, [&] { return !isFirstRun; });
    decide(IS_UNLOCKED, [] { return hasLuck(5); });
    // Reads the flag decided above, so the order matters.
    const bool mayHide = isFirstRun || store_->Get(picture + IS_NEW).AsFlag();
    decide(IS_HIDDEN, [&] { return mayHide && hasLuck(3); });
    if (areCoinsInUse)
        store_->Set(picture + IS_UNLOCKED, true);
    return StateOf(picture);
}

DailyPictureStates::State DailyPictureStates::StateOf(const std::string& picture) const {
    return {store_->Get(picture + IS_NEW).AsFlag(), store_->Get(picture + IS_UNLOCKED).AsFlag(),
            store_->Get(picture + IS_HIDDEN).AsFlag()};
}

void DailyPictureStates::MarkOpened(const std::string& picture) {
    store_->Set(picture + IS_NEW, false);
    store_->FlushOrReport();
}

void DailyPictureStates::Unlock(const std::string& picture) {
    store_->Set(picture + IS_UNLOCKED, true);
}

void DailyPictureStates::SetHasNew(bool hasNew) {
    hasNew_ = hasNew;
    store_->Set(HAS_NEW, hasNew);
    store_->FlushOrReport();
}

}   // namespace QuillamoreApp
