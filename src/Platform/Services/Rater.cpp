/*
 * Keeps three counts in a key-value store and compares them with the thresholds. Only Store calls
 * FlushOrReport, so where several counts change, it must come last.
 */
#include "Platform/Services/Rater.h"

#include "Platform/Device/DeviceFacts.h"

#include <algorithm>

namespace Platform {

Rater::Rater(Thresholds thresholds) : thresholds_(thresholds) {
    // One count that fails this test starts all three anew; NaN fails it too.
    const auto isSound = [](const Value& count) { return count.isNumber() && count.AsNumber() >= 0; };
    if (!isSound(counts_->Get("since")) || !isSound(counts_->Get("launches")) || !isSound(counts_->Get("events")))
        Reset();
}

void Rater::ReportLaunch() {
    // After a clock that ran ahead has been set right, the days count from now on.
    counts_->Set("since", std::min(counts_->Get("since").AsNumber(), NowMs()));
    Store("launches", counts_->Get("launches").AsNumber() + 1);
}

void Rater::ReportEvents(int count) {
    if (count > 0)
        Store("events", counts_->Get("events").AsNumber() + count);
}

bool Rater::AreConditionsMet() const {
    // From 23:50 to 00:10 is one day. The max below keeps a clock set back before "since" from
    // failing a threshold of 0 days.
    const int days = DaysBetween(LocalDay(counts_->Get("since").AsNumber()), LocalDay(NowMs()));
    return std::max(days, 0) >= thresholds_.days && counts_->Get("launches").AsNumber() >= thresholds_.launches &&
           counts_->Get("events").AsNumber() >= thresholds_.events;
}

void Rater::Reset() {
    counts_->Set("since", NowMs());
    counts_->Set("launches", 0);
    Store("events", 0);
}

void Rater::Store(std::string_view key, Value value) {
    counts_->Set(key, std::move(value));
    counts_->FlushOrReport();
}

}   // namespace Platform
