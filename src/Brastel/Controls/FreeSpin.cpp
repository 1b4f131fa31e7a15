/*
 * Keeps the time of the next free spin, in milliseconds, in the app's settings, and grants the
 * spin once that time has passed.
 */
#include "Brastel/Controls/FreeSpin.h"

#include "Brastel/Controls/Reward.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Device/DeviceFacts.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr const char* NEXT_SPIN = "nextSpin";
constexpr double FREE_SPIN_WAIT_MS = 180 * 60 * 1000;

double FreeSpinTime(double now) {
    KeyValueStore& store = GameInfo::gloablGameInfo().setting().appSettingObject();
    const Value& stored = CheckStored(store, NEXT_SPIN, &Value::isNumber);
    // With no stored time the wait starts now, so MsUntilFreeSpin gives the full 10,800,000.
    return stored.isNumber() ? stored.AsNumber() : now + FREE_SPIN_WAIT_MS;
}

}   // namespace

void GiveOldSpin() {
    KeyValueStore& store = GameInfo::gloablGameInfo().setting().appSettingObject();
    const double now = NowMs();
    const double latest = now + FREE_SPIN_WAIT_MS;
    // Read before Set replaces it, since the grant below still depends on the old time.
    const double due = FreeSpinTime(now);
    // A clock that was set back must not keep the child waiting for longer than ever.
    store.Set(NEXT_SPIN, due < now ? latest : std::min(due, latest));
    // Five hours overdue still gives one spin, and the next is due three hours from now.
    Grant({.spins = due < now ? 1u : 0u, .storedWith = {Ref(store)}});
}

double MsUntilFreeSpin() {
    const double now = NowMs();
    return FreeSpinTime(now) - now;
}

}   // namespace Brastel
