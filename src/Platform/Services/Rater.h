#pragma once

#include "Platform/Device/KeyValueStore.h"

namespace Platform {

/// Counts how much somebody has used the app, and knows when it is time to ask what they think of it.
///
///     Rater rater({.days = 2, .launches = 3, .events = 10});
///     rater.ReportLaunch();
///     if (rater.AreConditionsMet()) {
///         review.Request();
///         rater.Reset();
///     }
///
/// The counts outlive the run. Days are those of the calendar.
class Rater {
public:
    struct Thresholds {
        int days = 0;
        int launches = 0;
        int events = 0;
    };
    explicit Rater(Thresholds thresholds);

    void ReportLaunch();
    void ReportEvents(int count);   // things worth asking about: a finished picture, a game
    bool AreConditionsMet() const;
    void Reset();

private:
    void Store(std::string_view key, Value value);

    Thresholds thresholds_;
    Ref<KeyValueStore> counts_ = KeyValueStore::Open("Rater");
};

}   // namespace Platform
