#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/KeyValueStore.h"

#include <cstdint>

namespace Brastel {

/// Which present is next, and whether today's has been taken. A day begins at midnight UTC; whoever skips some goes on
/// where they were.
///
///     DailyBonusDays days;
///     if (!days.isGrantedToday()) {
///         const std::uint32_t coins = PRESENTS[days.index()];
///         days.Claim();
///         Grant({.coins = coins, .storedWith = {days.store()}});
///     }
class DailyBonusDays {
public:
    static constexpr std::uint32_t CYCLE = 7;

    DailyBonusDays();

    bool isGrantedToday() const;
    std::uint32_t index() const;   // 0 … 6
    /// Takes today's present, and gives how many there were. It is not on disk yet: the store goes with the Reward.
    std::uint32_t Claim();
    Ref<KeyValueStore> store() const;
};

}   // namespace Brastel
