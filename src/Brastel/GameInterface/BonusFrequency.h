#pragma once

#include "Brastel/Names.h"

#include <cstdint>
#include <map>
#include <string>

namespace Brastel {

/// How often a scene plays a bonus game between its levels.
///
///     frequency.Reset("9", 3, 5);           // the third, fourth or fifth request first, then every three to five
///     if (frequency.CountRequest("9")) …    // a bonus is due
///
/// A scene without a frequency never plays one. Every start of the app counts afresh.
class BonusFrequency {
public:
    void Reset(const std::string& sceneId, std::uint32_t min, std::uint32_t max);
    bool CountRequest(const std::string& sceneId);
    bool isNextDue(const std::string& sceneId) const;

private:
    struct Frequency {
        std::uint32_t min;
        std::uint32_t max;
        std::int64_t countdown;   // requests until the next bonus
    };
    std::map<std::string, Frequency> frequencies_;
};

}   // namespace Brastel
