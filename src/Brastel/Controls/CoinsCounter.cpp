#include "Brastel/Controls/CoinsCounter.h"

#include "Brastel/Config/Globals.h"
#include "Brastel/Controls/CoinsCounterState.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/Utils/Utils.h"

#include <algorithm>
#include <cctype>
#include <map>

namespace Brastel {
namespace {

/// "activities", however it is written, stands for the one balance of the app.
std::string NormalId(const std::string& id) {
    std::string lower = id;
    std::ranges::transform(lower, lower.begin(), [](unsigned char letter) { return char(std::tolower(letter)); });
    return lower == "activities" ? std::string(GlobalVariables::ACTIVITIES_COINS_COUNTER_ID) : id;
}

TextureAtlas* Pictures() {
    return GameUtils::instance() ? GameUtils::instance()->CoinsAtlas() : nullptr;
}

}   // namespace

CoinsCounter::CoinsCounter(const std::string& id, Look look)
    : look_(std::move(look)), store_(KeyValueStore::Open(NormalId(id) + "_CoinsCounter")) {
    if (!store_->Has("value"))
        store_->Set("value", GameUtils::instance() ? GameUtils::instance()->InitialCoinsValue() : 0);
    if (const TextureAtlas* pictures = Pictures())
        AddImage(pictures->Find(look_.background), {0, 0});
    SetScale(GameInfo::gloablGameInfo().scale());
    RefreshValue();
    instance = *this;
}

void CoinsCounter::RefreshValue(bool) {
    const TextureAtlas* pictures = Pictures();
    if (!pictures || look_.digits.isEmpty())
        return;
    if (number_)
        number_->RemoveFromParent();
    const std::string text = Utils::AddLeadingZero(Value(), look_.maxDigits);
    number_ = Utils::Number2Image(text, pictures->FindAll("digit_"));
    number_->SetWidth(look_.digits.width);
    number_->SetHeight(look_.digits.height);
    number_->SetPosition({look_.digits.x, look_.digits.y});
    AddChild(number_);
}

void CoinsCounter::SetValue(std::uint32_t value) {
    if (GameUtils* utils = GameUtils::instance(); utils && value < Value())
        utils->PlayCoinsDecreaseSound();
    store_->Set("value", value);
    store_->Flush();
    RefreshValue();
}

void CoinsCounter::flyCoins(std::uint32_t numCoins, Point flyFrom, Callback onComplete) {
    SetValue(Value() + numCoins);
    const Ref<Texture> coin = Pictures() ? Pictures()->Find("coin") : nullptr;
    const Callback countOne = AfterCalls(coin && stage() ? numCoins : 0, std::move(onComplete));
    const Rectangle end = StageBounds();
    for (std::uint32_t i = 0; coin && stage() && i < numCoins; ++i)
        Utils::DelayedFunctionCall(100 * i, [coin, flyFrom, end, countOne] {
            Utils::AnimateCoin(coin, GameInfo::gloablGameInfo().stage(), flyFrom.x, flyFrom.y, end.x + end.width / 2,
                               end.y + end.height / 2, countOne);
        });
}

void CoinsCounter::ShowMoreCoinsDialog() {
    if (GameUtils* utils = GameUtils::instance())
        utils->ShowSpinsAndCoinsShop("coins");
}

// ---- the balance ----

CoinsCounterState& CoinsCounterState::Instance(const std::string& id) {
    static std::map<std::string, CoinsCounterState> states;
    const std::string store = NormalId(id) + "_CoinsCounter";
    return states.try_emplace(store, CoinsCounterState(store)).first->second;
}

std::uint32_t CoinsCounterState::Value() const {
    return KeyValueStore::Open(store_)->Get("value").AsUnsigned();
}

void CoinsCounterState::Update(std::uint32_t value) {
    const Ref<KeyValueStore> store = KeyValueStore::Open(store_);
    store->Set("value", value);
    store->Flush();
}

std::uint32_t CoinsCounterState::Increase(std::uint32_t count) {
    Update(Value() + count);
    return Value();
}

}   // namespace Brastel
