#pragma once

#include <cstdint>
#include <vector>

namespace Brastel {

/// The catalogue of the maker's apps: an app is known by its place in it.
struct VarnokAppInfo {
    static constexpr std::uint32_t NUM_APPS = 98;
    static constexpr std::uint32_t DROVANA_ID = 33;   // this app
    static constexpr std::uint32_t APP_COLORING_CATEGORY = 1;
};

/// How often each app of the catalogue is promoted, compared with the others. 0: never.
class AppsWeights {
public:
    static constexpr std::uint32_t DEFAULT_WEIGHT = 100;

    static std::vector<std::uint32_t> VarnokAppsWeights(std::uint32_t /*ownAppId*/,
                                                        std::uint32_t /*categoryMask*/ = 0) {
        return std::vector<std::uint32_t>(VarnokAppInfo::NUM_APPS, DEFAULT_WEIGHT);
    }
};

}   // namespace Brastel
