#pragma once

#include "Brastel/Config/AppSetting.h"
#include "Brastel/Controls/CoinsCounter.h"

#include <cstdint>
#include <vector>

namespace Brastel {

/// What a child has won. It is hers the moment it is granted; whatever flies afterwards only shows it.
///
///     Grant({.coins = 3}, {.from = mole.StageBounds().center()});
///
///     levels->Set("unlocked", 5);                                    // not flushed: it goes with the coins
///     Grant({.coins = 20, .storedWith = {levels}}, {.from = chest}, callbacks_.Bind([this] { ShowResult(); }));
struct Reward {
    std::uint32_t coins = 0;
    std::uint32_t spins = 0;
    /// Stores that have been told what the reward was for. A killed app has all of it or nothing, so that it is neither
    /// lost nor won twice.
    std::vector<Ref<KeyValueStore>> storedWith;
};

/// Stores it and shows nothing: counters catch up when they are next refreshed.
void Grant(const Reward& reward);

/// Stores it, and lets its coins fly to the counter; without one, to whichever is on the stage. They fly on through a
/// pause of the game. `onLanded` comes after the last, or at once when nothing can fly; a change of scene drops it.
void Grant(const Reward& reward, const CoinsFlight& flight, Callback onLanded = nullptr);
void Grant(const Reward& reward, CoinsCounter* counter, const CoinsFlight& flight, Callback onLanded = nullptr);

/// How often the child may turn the prize wheel.
SettingsObject Spins();

/// Shows spins that have been granted: pictures that fly one after the other, each landing with a chime. Without a
/// picture or a target `onLanded` comes at once.
void FlySpins(std::uint32_t count, const Ref<Texture>& picture, Point from, const DisplayObject* target,
              Callback onLanded = nullptr);

}   // namespace Brastel
