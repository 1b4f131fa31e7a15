#pragma once

#include "Brastel/VarnokAppsInfo/VarnokApps.h"

#include <cstdint>
#include <vector>

namespace Brastel {

/// How often each app of the catalogue is promoted, compared with the others. 0: never.
class AppsWeights {
public:
    static constexpr std::uint32_t VERY_LOW_WEIGHT = 5;
    static constexpr std::uint32_t LOW_WEIGHT = 20;
    static constexpr std::uint32_t DEFAULT_WEIGHT = 100;
    static constexpr std::uint32_t HIGH_WEIGHT = 500;
    static constexpr std::uint32_t VERY_HEIGHT_WEIGHT = 2000;

    AppsWeights() = delete;
    /// Apps of these categories come rarely: whoever has this app wants something else for a change.
    static std::vector<std::uint32_t> VarnokAppsWeights(std::uint32_t ownAppId, std::uint32_t categoryMask = 0);
};

}   // namespace Brastel
