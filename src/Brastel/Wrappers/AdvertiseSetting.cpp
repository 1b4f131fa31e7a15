/*
 * Decides when a full-screen ad is due, by a count of opportunities and a clock of play time. The
 * constructor takes the stored values, adapts the frequency to the run before and stores both;
 * UpdateAdvertiseCounter then stores the count at each opportunity. The clock is kept in memory
 * alone and starts anew with each run.
 */
#include "Brastel/Wrappers/AdvertiseSetting.h"

#include "Brastel/Config/StoredValues.h"
#include "Platform/Device/Timer.h"

#include <algorithm>
#include <utility>

namespace Brastel {

namespace {
constexpr std::uint32_t MOST_OFTEN = 2;
constexpr std::uint32_t LEAST_OFTEN = 3;
}   // namespace

AdvertiseSetting::AdvertiseSetting(std::uint32_t plays, std::uint32_t launches) {
    if (const Value& frequency = CheckStored(*adSettingObject_, "advertiseFreq", IsCount); !frequency.isNone()) {
        advertiseFreq_ = frequency.AsUnsigned();
        advertiseCounter_ = CheckStored(*adSettingObject_, "advertiseCounter", IsCount).AsUnsigned();
    }
    if (plays != 0 && launches > 1) {   // whoever plays much in each run sees fewer
        // The old frequency weighs as much as there were launches: 3 with 2 launches and 1 play
        // gives 7 / 3 = 2.33, cut to 2; with 10 plays it gives 5.33, held to 3.
        const double average = (double(advertiseFreq_) * launches + plays) / (double(launches) + 1);
        advertiseFreq_ = std::uint32_t(std::clamp<double>(average, MOST_OFTEN, LEAST_OFTEN));
    }
    if (launches <= 1)
        ++advertiseFreq_;
    advertiseFreq_ = std::max(advertiseFreq_, MOST_OFTEN);
    // The max above keeps this subtraction from wrapping. By count alone, an ad is due at the
    // second opportunity of a run at the earliest: at 3 the counter starts at 1 at most.
    advertiseCounter_ = std::min(advertiseCounter_, advertiseFreq_ - MOST_OFTEN);

    adSettingObject_->Set("advertiseFreq", advertiseFreq_);
    adSettingObject_->Set("advertiseCounter", advertiseCounter_);
    adSettingObject_->FlushOrReport();
}

bool AdvertiseSetting::UpdateAdvertiseCounter() {
    // Otherwise CountTime would add the whole clock reading, counted from 0.
    if (lastTimeVal_ == 0)
        Resume();
    CountTime();
    ++advertiseCounter_;
    const bool isDue = advertiseCounter_ >= advertiseFreq_ || currentAdvertiseTime_ > ADVERTISE_TIME;
    if (isDue) {
        advertiseCounter_ = 0;
        currentAdvertiseTime_ = 0;
    }
    adSettingObject_->Set("advertiseCounter", advertiseCounter_);
    adSettingObject_->FlushOrReport();
    return isDue;
}

std::uint32_t AdvertiseSetting::UpdateAdvertiseFreq(std::uint32_t frequency) {
    return std::exchange(advertiseFreq_, frequency);
}

void AdvertiseSetting::Suspend() {
    CountTime();   // before the first opportunity: all the time since the start
}

void AdvertiseSetting::Resume() {
    lastTimeVal_ = Timer::NowMs();
}

void AdvertiseSetting::CountTime() {
    const double now = Timer::NowMs();
    currentAdvertiseTime_ += now - std::exchange(lastTimeVal_, now);
}

}   // namespace Brastel
