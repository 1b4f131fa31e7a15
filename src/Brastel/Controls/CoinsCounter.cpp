#include "Brastel/Controls/CoinsCounter.h"

#include "Brastel/Config/Globals.h"
#include "Brastel/GameInterface/GameUtils.h"

#include <algorithm>
#include <cctype>

namespace Brastel {
namespace {

/// "activities", however it is written, stands for the one balance of the app.
std::string NormalId(const std::string& id) {
    std::string lower = id;
    std::ranges::transform(lower, lower.begin(), [](unsigned char letter) { return char(std::tolower(letter)); });
    return lower == "activities" ? std::string(GlobalVariables::ACTIVITIES_COINS_COUNTER_ID) : id;
}

}   // namespace

CoinsCounter::CoinsCounter(const std::string& id) : store_(KeyValueStore::Open(NormalId(id) + "_CoinsCounter")) {
    if (!store_->Has("value"))
        store_->Set("value", GameUtils::instance() ? GameUtils::instance()->InitialCoinsValue() : 0);
}

void CoinsCounter::SetValue(std::uint32_t value) {
    if (GameUtils* utils = GameUtils::instance(); utils && value < Value())
        utils->PlayCoinsDecreaseSound();
    store_->Set("value", value);
    store_->Flush();
}

void CoinsCounter::ShowMoreCoinsDialog() {
    if (GameUtils* utils = GameUtils::instance())
        utils->ShowSpinsAndCoinsShop("coins");
}

}   // namespace Brastel
