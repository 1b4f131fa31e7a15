#pragma once

#include "Platform/Device/KeyValueStore.h"

#include "Brastel/Names.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

namespace Brastel {

/// How often one app is drawn.
class VarnokAppWeight {
public:
    explicit VarnokAppWeight(std::uint32_t weight = 0) : origWeight_(weight), currWeight_(weight) {}

    std::uint32_t origWeight() const { return origWeight_; }
    std::uint32_t currWeight() const { return currWeight_; }
    void ResetCurrWeight() { currWeight_ = origWeight_; }
    void UpdateOrigWeight(std::uint32_t weight) { origWeight_ = currWeight_ = weight; }
    void ReduceCurrWeight() { currWeight_ = 0; }
    void SetCurrWeight(std::uint32_t weight) { currWeight_ = weight; }

private:
    std::uint32_t origWeight_;
    std::uint32_t currWeight_;
};

/// Chooses the app that a banner, a card or a popup promotes next. Important ones come often; one that the child has
/// tapped comes again when all others have had their turn, also after a restart.
///
///     VarnokAppsRandomizer chooser_{gameInfo.appID(), "BannerAppsWeights", gameInfo.appWeights()};
///     const std::uint32_t id = chooser_.RandomApp();
///     …
///     chooser_.ReduceCurrWeight(id);      // it was tapped
///
/// Choosing several at once must not use them up:
///
///     chooser_.SaveCurrAppsWeight();
///     for (Card& card : cards)
///         chooser_.ReduceCurrWeight(card.app = chooser_.RandomApp());     // no app twice
///     chooser_.RestoreCurrAppsWeight();
class VarnokAppsRandomizer {
public:
    using Weights = std::vector<std::uint32_t>;   // by catalogue id

    /// Without weights: those of AppsWeights. This app, installed ones and those that are not sold here never come.
    VarnokAppsRandomizer(std::uint32_t ownAppId, const std::string& storeName,
                         const std::optional<Weights>& weights = std::nullopt);

    std::uint32_t RandomApp();   // throws when there is none to choose from
    void ReduceCurrWeight(std::uint32_t id);
    void DisableApp(std::uint32_t id) { DisableApps({id}); }   // for this run
    void DisableApps(const std::vector<std::uint32_t>& ids);   // with one write to the disk
    void ResetCurrAppsWeights();

    std::uint32_t CurrAppWeight(std::uint32_t id) const { return appWeights_.at(id).currWeight(); }
    std::uint32_t numActiveApps() const;

    void SaveCurrAppsWeight();      // nothing goes to the disk …
    void RestoreCurrAppsWeight();   // … until here

    /// The app that a number below the sum of all weights falls to: each has a share as long as its weight.
    static std::uint32_t AppAt(std::uint64_t number, const Weights& weights);

private:
    static Weights UpdateWeights(std::uint32_t ownAppId, Weights weights);
    bool ReadStore();
    void WriteStore();
    Weights CurrAppsWeights() const;
    std::uint64_t TotalCurrAppWeights() const;

    std::vector<VarnokAppWeight> appWeights_;
    Ref<KeyValueStore> appsWeightsObj_;
    std::optional<Weights> currAppsWeightBackup_;
};

}   // namespace Brastel
