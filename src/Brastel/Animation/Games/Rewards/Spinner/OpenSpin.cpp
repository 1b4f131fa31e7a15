#include "Brastel/Animation/Games/Rewards/Spinner/OpenSpin.h"

#include "Brastel/Controls/Reward.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Core/Random.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr const char* OPEN_SPIN = "openSpin";

}   // namespace

const Prize& OpenSpin() {
    const AppSetting& setting = GameInfo::gloablGameInfo().setting();
    const Prize& prize = CalcSelectedArc(RandomNumber(), !setting.WasSpinnerUsed());
    setting.appSettingObject().Set(OPEN_SPIN, prize.key());
    setting.appSettingObject().FlushOrReport();
    return prize;
}

const Prize* SettleSpin() {
    AppSetting& setting = GameInfo::gloablGameInfo().setting();
    KeyValueStore& store = setting.appSettingObject();
    const auto prizeOf = [](const Value& key) { return FindPrize(key.AsText()); };
    const Prize* const prize = prizeOf(CheckStored(store, OPEN_SPIN, prizeOf));
    if (!prize)
        return nullptr;
    const std::uint32_t spins = Spins().value().AsUnsigned();
    store.Remove(OPEN_SPIN);
    store.Set("Spinner", std::max(spins, 1u) - 1);
    store.Set("wasSpinnerUsed", true);
    Grant({.coins = prize->kind == Prize::GOLD ? prize->amount : 0,
           .spins = prize->kind == Prize::SPINS ? prize->amount : 0,
           .storedWith = {Ref(store)}});
    setting.MarkSpinnerUsed();
    return prize;
}

}   // namespace Brastel
