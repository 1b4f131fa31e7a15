/*
 * Counts the requests of each scene down from a random start and draws a new start whenever a
 * bonus falls due.
 */
#include "Brastel/GameInterface/BonusFrequency.h"

#include "Platform/Core/Random.h"

#include <algorithm>

namespace Brastel {

void BonusFrequency::Reset(const std::string& sceneId, std::uint32_t min, std::uint32_t max) {
    const auto [fewest, most] = std::minmax(min, max);
    // With 3 and 5, a random 0.5 gives 3 + int(0.5 * 3) = 4; the + 1.0 brings the larger bound
    // within reach.
    frequencies_[sceneId] = {min, max, fewest + std::int64_t(RandomNumber() * double(most - fewest + 1.0))};
}

bool BonusFrequency::CountRequest(const std::string& sceneId) {
    const auto found = frequencies_.find(sceneId);
    if (found == frequencies_.end() || --found->second.countdown > 0)
        return false;
    Reset(sceneId, found->second.min, found->second.max);
    return true;
}

bool BonusFrequency::isNextDue(const std::string& sceneId) const {
    const auto found = frequencies_.find(sceneId);
    return found != frequencies_.end() && found->second.countdown <= 1;
}

}   // namespace Brastel
