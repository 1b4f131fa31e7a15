/*
 * Draws apps at random in proportion to their weights and keeps the current weights in a key-value
 * store, so that they outlast the object. The constructor works out the original weights afresh,
 * then takes the current ones from the store where these still fit. Callers reduce current
 * weights, and a reset restores them from the original ones. Changes are written at once, except
 * between SaveCurrAppsWeight() and RestoreCurrAppsWeight(), when they stay in memory.
 */
#include "Brastel/VarnokAppsInfo/VarnokAppsRandomizer.h"

#include "Brastel/VarnokAppsInfo/AdsUtils.h"
#include "Brastel/VarnokAppsInfo/AppsWeights.h"
#include "Platform/Core/Random.h"

#include <algorithm>
#include <numeric>
#include <stdexcept>

namespace Brastel {

VarnokAppsRandomizer::VarnokAppsRandomizer(std::uint32_t ownAppId, const std::string& storeName,
                                           const std::optional<Weights>& weights)
    : appsWeightsObj_(KeyValueStore::Open(storeName)) {
    for (const std::uint32_t weight :
         UpdateWeights(ownAppId, weights ? *weights : AppsWeights::VarnokAppsWeights(ownAppId)))
        appWeights_.emplace_back(weight);
    // The original weights must be in place by now: ReadStore() checks the stored list against
    // their number and lets an original zero override a stored value.
    if (!ReadStore())
        WriteStore();
}

/// The weights that a reset gives back.
VarnokAppsRandomizer::Weights VarnokAppsRandomizer::UpdateWeights(std::uint32_t ownAppId, Weights weights) {
    if (weights.size() != VarnokApps::NUM_APPS)
        throw std::invalid_argument("Invalid weight!!");
    // INVALID_APP_ID stands for no own app. It equals the size of the list, so at() would throw on
    // it.
    if (ownAppId != VarnokApps::INVALID_APP_ID)
        weights.at(ownAppId) = 0;
    const bool mustBeFree = !AppOperatingSystems::RunsOn("ios") && AdsUtils::IsAdsModeEnabled();
    for (std::uint32_t id = 0; id < VarnokApps::NUM_APPS; ++id) {
        const VarnokAppInfo& app = VarnokApps::App(id);
        // Availability is tested first, so the device is not searched for an app that its platform
        // does not sell.
        if (!app.isAvailable() || app.isInstalled() || (mustBeFree && !app.hasFreeApp()))
            weights[id] = 0;
    }
    return weights;
}

/// False when the store has to be written: it was made for another catalogue, or has an app that must not come.
bool VarnokAppsRandomizer::ReadStore() {
    const Value::Items& stored = appsWeightsObj_->Get("weights").items();
    if (appsWeightsObj_->Get("version") != Value(VarnokApps::CURR_VERSION) || stored.size() != appWeights_.size()) {
        appsWeightsObj_->Clear();
        appsWeightsObj_->Set("version", VarnokApps::CURR_VERSION);
        return false;
    }
    bool isCurrent = true;
    for (std::size_t id = 0; id < appWeights_.size(); ++id) {
        VarnokAppWeight& weight = appWeights_[id];
        const std::uint32_t storedWeight = stored[id].AsUnsigned();
        // An app now ruled out with a stored weight of 5 gets 0; as 0 differs from 5, the result
        // is false and the store is rewritten.
        weight.SetCurrWeight(weight.origWeight() == 0 ? 0 : storedWeight);
        isCurrent &= weight.currWeight() == storedWeight;
    }
    return isCurrent;
}

void VarnokAppsRandomizer::WriteStore() {
    if (currAppsWeightBackup_)
        return;
    Value::Items weights;
    for (const VarnokAppWeight& weight : appWeights_)
        weights.emplace_back(weight.currWeight());
    appsWeightsObj_->Set("weights", Value::List(std::move(weights)));
    appsWeightsObj_->FlushOrReport();
}

// ---- drawing ----

std::uint32_t VarnokAppsRandomizer::RandomApp() {
    if (TotalCurrAppWeights() == 0)
        ResetCurrAppsWeights();
    const std::uint64_t total = TotalCurrAppWeights();
    if (total == 0)
        throw std::runtime_error("Unexpected flow!!!");
    return AppAt(std::uint64_t(RandomNumber() * double(total)), CurrAppsWeights());
}

// The number must be below the sum of the weights, or at() throws. With weights 2, 0 and 3 the
// running ends are 2, 2 and 5: number 1 gives app 0, while number 2 passes both ends at 2 and
// gives app 2. A weight of zero is thus never hit.
std::uint32_t VarnokAppsRandomizer::AppAt(std::uint64_t number, const Weights& weights) {
    std::uint32_t id = 0;
    for (std::uint64_t end = weights.at(0); number >= end; end += weights.at(id))
        ++id;
    return id;
}

VarnokAppsRandomizer::Weights VarnokAppsRandomizer::CurrAppsWeights() const {
    Weights weights;
    std::ranges::transform(appWeights_, std::back_inserter(weights), &VarnokAppWeight::currWeight);
    return weights;
}

std::uint64_t VarnokAppsRandomizer::TotalCurrAppWeights() const {
    const Weights weights = CurrAppsWeights();
    // The 64-bit start value makes the whole sum 64-bit, so large weights do not wrap.
    return std::accumulate(weights.begin(), weights.end(), std::uint64_t(0));
}

std::uint32_t VarnokAppsRandomizer::numActiveApps() const {
    return std::uint32_t(std::ranges::count_if(appWeights_, &VarnokAppWeight::currWeight));
}

// ---- changing weights ----

void VarnokAppsRandomizer::ReduceCurrWeight(std::uint32_t id) {
    appWeights_.at(id).ReduceCurrWeight();
    WriteStore();
}

void VarnokAppsRandomizer::DisableApps(const std::vector<std::uint32_t>& ids) {
    // The original weight is cleared, so that a later reset does not bring the app back.
    for (const std::uint32_t id : ids)
        appWeights_.at(id).UpdateOrigWeight(0);
    WriteStore();
}

void VarnokAppsRandomizer::ResetCurrAppsWeights() {
    std::ranges::for_each(appWeights_, &VarnokAppWeight::ResetCurrWeight);
    WriteStore();
}

void VarnokAppsRandomizer::SaveCurrAppsWeight() {
    currAppsWeightBackup_ = CurrAppsWeights();
}

void VarnokAppsRandomizer::RestoreCurrAppsWeight() {
    // The backup is taken out first, because WriteStore() does nothing while there is one.
    const std::optional<Weights> saved = std::exchange(currAppsWeightBackup_, std::nullopt);
    if (!saved)
        return;
    for (std::size_t id = 0; id < appWeights_.size(); ++id)
        if (appWeights_[id].origWeight() != 0)   // disabled meanwhile: it stays so
            appWeights_[id].SetCurrWeight(saved->at(id));
    WriteStore();
}

}   // namespace Brastel
