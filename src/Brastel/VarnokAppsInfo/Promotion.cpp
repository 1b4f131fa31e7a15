/*
 * Draws an app to promote and opens its store page. The constructor settles the weights and the
 * ads mode, randomizer() builds the drawing object at the first request, and RandomApp() draws
 * from it. OpenStorePage() then turns an id into a link for the platform's link service.
 */
#include "Brastel/VarnokAppsInfo/Promotion.h"

#include "Brastel/VarnokAppsInfo/AdsUtils.h"
#include "Brastel/VarnokAppsInfo/AppsWeights.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "Platform/Services/Services.h"

namespace Brastel {

Promotion::Promotion(std::uint32_t ownAppId, std::string storeName, VarnokAppsRandomizer::Weights weights,
                     Filter hasPictures)
    : ownAppId_(ownAppId),
      storeName_(std::move(storeName)),
      weights_(weights.empty() ? AppsWeights::VarnokAppsWeights(ownAppId) : std::move(weights)),
      hasPictures_(std::move(hasPictures)),
      isAdsModeEnabled_(AdsUtils::IsAdsModeEnabled()) {}

VarnokAppsRandomizer& Promotion::randomizer() {
    if (!randomizer_) {
        // This has to come before the emplace: the randomizer takes its original weights from this
        // list, and a reset would otherwise bring apps without pictures back.
        for (std::uint32_t id = 0; id < VarnokApps::NUM_APPS; ++id)
            if (!hasPictures_(VarnokApps::App(id)))
                weights_.at(id) = 0;
        randomizer_.emplace(ownAppId_, storeName_, weights_);
    }
    return *randomizer_;
}

std::optional<std::uint32_t> Promotion::RandomApp() {
    if (randomizer().numActiveApps() == 0)
        randomizer().ResetCurrAppsWeights();
    // Still none after the reset: every original weight is zero, and a draw would throw.
    if (randomizer().numActiveApps() == 0)
        return std::nullopt;
    return randomizer().RandomApp();
}

void Promotion::OpenStorePage(std::uint32_t id, const std::string& errorName) const {
    Links* const links = Services::instance().links.get();
    if (!links || !links->Open(VarnokApps::App(id).AppAdLink(isAdsModeEnabled_)))
        FirebaseWrapper::LogError(errorName, "");
}

}   // namespace Brastel
