#pragma once

#include "Brastel/VarnokAppsInfo/VarnokAppInfo.h"
#include "Brastel/VarnokAppsInfo/VarnokAppsRandomizer.h"

#include <functional>

namespace Brastel {

/// What one place of promotion, such as the banner, chooses its apps with.
///
/// It reads its store, and asks the device which apps it has, when a choice is first needed and not at start-up.
class Promotion {
public:
    using Filter = std::function<bool(const VarnokAppInfo&)>;

    /// Without weights: those of AppsWeights. An app that this place has no pictures for never comes.
    Promotion(std::uint32_t ownAppId, std::string storeName, VarnokAppsRandomizer::Weights weights, Filter hasPictures);

    VarnokAppsRandomizer& randomizer();
    std::optional<std::uint32_t> RandomApp();   // none: there is nothing to promote
    /// A failure is reported under that name.
    void OpenStorePage(std::uint32_t id, const std::string& errorName) const;

private:
    std::uint32_t ownAppId_;
    std::string storeName_;
    VarnokAppsRandomizer::Weights weights_;
    Filter hasPictures_;
    bool isAdsModeEnabled_;
    std::optional<VarnokAppsRandomizer> randomizer_;
};

}   // namespace Brastel
