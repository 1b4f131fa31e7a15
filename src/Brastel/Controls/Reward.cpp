/*
 * Stores what was won before anything is shown, then lets it fly. The longer Grant() overloads go
 * through the one that takes only a reward, which hands the coins and all stores concerned to
 * CoinsCounterState in one call. FlySpins() only draws and stores nothing.
 */
#include "Brastel/Controls/Reward.h"

#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Device/Application.h"

#include <algorithm>
#include <limits>

namespace Brastel {
namespace {

constexpr const char* SPINS_KEY = "Spinner";
constexpr std::uint32_t SPINS_OF_A_NEW_CHILD = 1;
constexpr double SECONDS_BETWEEN_SPINS = 0.1;

/// Not yet on disk, and neither is anything else of that store.
Ref<KeyValueStore> AddSpins(std::uint32_t count) {
    KeyValueStore& store = GameInfo::gloablGameInfo().setting().appSettingObject();
    // A missing entry counts as the one spin that Spins() also starts from, so a first win of 2
    // stores 3.
    const std::uint32_t before = store.Has(SPINS_KEY) ? store.Get(SPINS_KEY).AsUnsigned() : SPINS_OF_A_NEW_CHILD;
    // Adds only what still fits, so the sum stops at the largest value instead of wrapping round.
    store.Set(SPINS_KEY, before + std::min(count, std::numeric_limits<std::uint32_t>::max() - before));
    return Ref(store);
}

void PlaySpinChime() {
    if (GameUtils* const utils = GameUtils::instance())
        utils->PlayRandomSound({"chime"});
}

}   // namespace

void Grant(const Reward& reward) {
    std::vector<Ref<KeyValueStore>> stores = reward.storedWith;
    if (reward.spins > 0)
        stores.push_back(AddSpins(reward.spins));
    CoinsCounterState::Instance("activities").Increase(reward.coins, std::move(stores));
}

void Grant(const Reward& reward, const CoinsFlight& flight, Callback onLanded) {
    Grant(reward, nullptr, flight, std::move(onLanded));
}

void Grant(const Reward& reward, CoinsCounter* counter, const CoinsFlight& flight, Callback onLanded) {
    Grant(reward);
    if (!counter)
        counter = dynamic_cast<CoinsCounter*>(GameInfo::gloablGameInfo().stage().FindByClass("CoinsCounter"));
    if (counter)
        counter->ShowEarned(reward.coins, flight, std::move(onLanded));
    else
        CallOnce(onLanded);
}

SettingsObject Spins() {
    return SettingsObject(SPINS_KEY, SPINS_OF_A_NEW_CHILD);
}

void FlySpins(std::uint32_t count, const Ref<Texture>& picture, Point from, const DisplayObject* target,
              Callback onLanded) {
    if (!picture || !target)
        return CallOnce(onLanded);
    const Callback land = [countOne = AfterCalls(count, std::move(onLanded))] {
        PlaySpinChime();
        countOne();
    };
    // The target is measured once, now: it need not outlive this call, and if it moves, the
    // pictures do not follow.
    const Callback launch = [picture, from, to = target->StageBounds().center(), land] {
        Utils::AnimateCoin(picture, Application::instance().stage(), from.x, from.y, to.x, to.y, land);
    };
    // Three spins start after 0, 0.1 and 0.2 seconds.
    for (std::uint32_t spin = 0; spin < count; ++spin)
        CentralAnimator().DelayCall(launch, spin * SECONDS_BETWEEN_SPINS);
}

}   // namespace Brastel
