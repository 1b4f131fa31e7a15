/*
 * Gives each app a weight at the index of its id, in passes that run from the weakest rule to the
 * strongest.
 */
#include "Brastel/VarnokAppsInfo/AppsWeights.h"

#include "Brastel/VarnokAppsInfo/AppPriority.h"

namespace Brastel {

/// Later lines overrule earlier ones.
std::vector<std::uint32_t> AppsWeights::VarnokAppsWeights(std::uint32_t ownAppId, std::uint32_t categoryMask) {
    std::vector<std::uint32_t> weights(VarnokApps::NUM_APPS, DEFAULT_WEIGHT);
    weights[VarnokApps::BEDTIME_ID] = VERY_LOW_WEIGHT;
    weights[VarnokApps::FIRST_DRUMS_ID] = VERY_LOW_WEIGHT;
    weights[VarnokApps::SOAP_BUBBLES_ID] = LOW_WEIGHT;
    for (std::uint32_t id = 0; id < VarnokApps::NUM_APPS; ++id)
        if (VarnokApps::App(id).categories() & categoryMask)
            weights[id] = LOW_WEIGHT;
    for (const std::uint32_t id : AppPriority::HighPriorityApps(ownAppId))
        weights[id] = HIGH_WEIGHT;
    // COLORING_CARS_ID in a masked category goes from 100 to 20, then to 500, and ends here at
    // 2000.
    for (const std::uint32_t id : AppPriority::VeryHighPrioApps())
        weights[id] = VERY_HEIGHT_WEIGHT;
    return weights;
}

}   // namespace Brastel
