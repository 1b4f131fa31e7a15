#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Xml.h"
#include "Platform/Services/Rater.h"

#include <optional>

namespace Brastel {

/// Asks the family for a review in the store, once the child has played enough.
///
///     RateWrapper::instance().ReportAchievement(2);      // a game was finished
///     RateWrapper::instance().Show(true);                // asks, if it is time
///
/// Without `<in_app_rate>`, or without an id for the store, it never asks.
class RateWrapper {
public:
    static RateWrapper& instance();

    /// Reads the thresholds and labels of `<in_app_rate>`, and counts this start.
    void Init(const XmlElement& xml);
    void ReportAchievement(int count);
    /// False when it is not the time. Else the counts begin anew, even where the store has no such prompt.
    bool Show(bool onlyIfConditionsMet);
    bool ShowConditionsMet() const;

private:
    std::optional<Rater> rater_;
};

}   // namespace Brastel
