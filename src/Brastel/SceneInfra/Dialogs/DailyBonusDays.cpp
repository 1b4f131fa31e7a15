/*
 * Keeps the progress of the daily presents in the app settings: the last day taken, the index of
 * the next present and the number taken so far. The object has no fields of its own, so the
 * methods read the store afresh, and Claim changes all three values together.
 */
#include "Brastel/SceneInfra/Dialogs/DailyBonusDays.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Device/DeviceFacts.h"

#include <algorithm>
#include <cmath>

namespace Brastel {
namespace {

constexpr const char* START_DAY = "bonus_period_start_day";
constexpr const char* END_DAY = "bonus_period_end_day";   // of the last present
constexpr const char* INDEX = "bonus_day_index";
constexpr const char* GRANT_TIMES = "bonus_grant_times";
constexpr double DAY_MS = 86400000;

// Days are counted from 1: one and a half days' worth of milliseconds gives 2.
double Today() {
    return std::ceil(NowMs() / DAY_MS);
}

KeyValueStore& Store() {
    return GameInfo::gloablGameInfo().setting().appSettingObject();
}

}   // namespace

DailyBonusDays::DailyBonusDays() {
    const double start = SettingsObject(START_DAY, Today() - 1).value().AsNumber();
    const double end = SettingsObject(END_DAY, Today() - 1).value().AsNumber();
    // A start of 100 and an end of 109 give 9 % 7 = 2. The max matters because fmod keeps the sign
    // of a negative difference.
    SettingsObject(INDEX, std::fmod(std::max(end - start, 0.0), CYCLE));
    SettingsObject(GRANT_TIMES, 0);
}

bool DailyBonusDays::isGrantedToday() const {
    return Store().Get(END_DAY).AsNumber() == Today();
}

std::uint32_t DailyBonusDays::index() const {
    return Store().Get(INDEX).AsUnsigned() % CYCLE;
}

std::uint32_t DailyBonusDays::Claim() {
    const std::uint32_t grantTimes = Store().Get(GRANT_TIMES).AsUnsigned() + 1;
    // After 6 comes 0. From here index() names the next present, so callers must read today's
    // before they claim.
    Store().Set(INDEX, (index() + 1) % CYCLE);
    Store().Set(END_DAY, Today());
    Store().Set(GRANT_TIMES, grantTimes);
    return grantTimes;
}

Ref<KeyValueStore> DailyBonusDays::store() const {
    return Ref(Store());
}

}   // namespace Brastel
