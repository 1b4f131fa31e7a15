#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/KeyValueStore.h"

#include <cstdint>

namespace Brastel {

/// How often a full-screen ad may come: every second or third time there is an opportunity, or after a minute and a
/// half of play without one.
///
///     AdvertiseSetting capping(setting.lastGamePlayingCounter(), setting.gameInvokationCounter());
///     if (capping.UpdateAdvertiseCounter())
///         interstitial.Show();
class AdvertiseSetting {
public:
    static constexpr double ADVERTISE_TIME = 90'000;   // ms

    /// `plays`: of the run before this one; `launches`: this one included.
    AdvertiseSetting(std::uint32_t plays, std::uint32_t launches);

    bool UpdateAdvertiseCounter();   // one opportunity more: is an ad due?
    std::uint32_t advertiseFreq() const { return advertiseFreq_; }
    std::uint32_t UpdateAdvertiseFreq(std::uint32_t frequency);   // for this run; gives the one before

    /// Time between the two does not count as play.
    void Suspend();
    void Resume();

private:
    void CountTime();

    Ref<KeyValueStore> adSettingObject_ = KeyValueStore::Open("AdvertiseSetting");
    std::uint32_t advertiseFreq_ = 2;
    std::uint32_t advertiseCounter_ = 0;
    double currentAdvertiseTime_ = 0;
    double lastTimeVal_ = 0;   // 0: the clock has not started
};

}   // namespace Brastel
