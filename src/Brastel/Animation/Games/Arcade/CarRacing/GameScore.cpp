/*
 * Keeps the coins, cars and speed of the race in a key-value store, with nothing cached, so each
 * getter reads the current value. The constructor repairs the entries first, which lets the
 * getters read them without checks. Single changes go through Write, while Buy gathers its changes
 * for one flush.
 */
#include "Brastel/Animation/Games/Arcade/CarRacing/GameScore.h"

#include "Brastel/Animation/Games/Arcade/CarRacing/RoadSpeed.h"
#include "Brastel/Config/StoredValues.h"

#include <algorithm>

namespace Brastel::CarRacing {
namespace {

constexpr std::string_view COINS_KEY = "totalNumOfCoins";
constexpr std::string_view UNLOCKED_KEY = "unlockedCarsIndexes";
constexpr std::string_view SELECTED_KEY = "selectedCar";
constexpr std::string_view TIME_KEY = "totalTimeToCompleteStageHeight";

}   // namespace

GameScore::GameScore() {
    const auto prepare = [this](std::string_view key, const ValueCheck& isSound, Value first) {
        // A value that is missing or fails its check is replaced by the first one; a sound value
        // stays as it is.
        if (CheckStored(*store_, key, isSound).isNone())
            store_->Set(key, std::move(first));
    };
    prepare(COINS_KEY, IsCount, 0);
    prepare(UNLOCKED_KEY, &Value::isList, Value::List({"0", "1", "2"}));
    prepare(SELECTED_KEY, IsBetween(0, CAR_COUNT - 1), 0);
    // The lower bound also keeps zero away from the road speed, which divides by this time.
    prepare(TIME_KEY, IsBetween(0.1, 1e6), MAX_TIME_TO_COMPLETE_STAGE_HEIGHT);
    store_->FlushOrReport();
}

std::uint32_t GameScore::TotalNumOfCoins() const {
    return store_->Get(COINS_KEY).AsUnsigned();
}

void GameScore::SetTotalNumOfCoins(std::uint32_t coins) {
    Write(COINS_KEY, coins);
}

std::uint32_t GameScore::SelectedCar() const {
    return store_->Get(SELECTED_KEY).AsUnsigned();
}

void GameScore::SetSelectedCar(std::uint32_t car) {
    Write(SELECTED_KEY, car);
}

double GameScore::TotalTimeToCompleteStageHeight() const {
    return store_->Get(TIME_KEY).AsNumber();
}

void GameScore::SetTotalTimeToCompleteStageHeight(double seconds) {
    Write(TIME_KEY, seconds);
}

/// The first three cars are stored as texts, those that were bought as numbers.
bool GameScore::isUnlocked(std::uint32_t car) const {
    return std::ranges::any_of(store_->Get(UNLOCKED_KEY).items(),
                               [car](const Value& entry) { return entry.AsNumber() == car; });
}

void GameScore::Buy(std::uint32_t car) {
    // The amounts are unsigned, so without this test the subtraction below would wrap round. With
    // 250 coins, car 2 at 200 leaves 50. Whether the car is already owned is for the caller to
    // ask.
    if (TotalNumOfCoins() < PriceOf(car))
        return;
    store_->Set(COINS_KEY, TotalNumOfCoins() - PriceOf(car));
    store_->Edit(UNLOCKED_KEY).items().emplace_back(car);
    SetSelectedCar(car);   // one write for all three: nobody pays without getting the car
}

void GameScore::Write(std::string_view key, Value value) {
    store_->Set(key, std::move(value));
    store_->FlushOrReport();
}

}   // namespace Brastel::CarRacing
