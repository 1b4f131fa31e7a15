/*
 * Keeps the hunt's progress in two key-value stores: one for hammers, best score and first play,
 * the other for levels and stars. Reads from the first store pass a check such as IsHammerName or
 * IsCount; writes go through Remember, which sets and flushes in one step. LevelsManager checks
 * its store once, in the constructor, and its later reads rely on that.
 */
#include "Brastel/Animation/Games/Hunting/Moles/MoleProgress.h"

#include "Brastel/Animation/Games/Hunting/Moles/MoleRules.h"
#include "Brastel/Config/StoredValues.h"
#include "Brastel/Controls/CoinsCounterState.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"

#include <algorithm>

namespace Brastel::Moles {
namespace {

constexpr const char* OPENED_HAMMERS = "openedHammersArray";
constexpr const char* LEVEL_TO_STARS = "levelToStars";

Ref<KeyValueStore> InfoStore() {
    return KeyValueStore::Open("ANIMAL_HUNT_INFO");
}

void Remember(const char* key, Value value) {
    const Ref<KeyValueStore> store = InfoStore();
    store->Set(key, std::move(value));
    store->FlushOrReport();
}

bool IsHammerName(const Value& value) {
    return std::ranges::any_of(HAMMERS, [&](const Hammer& hammer) { return value == Value(hammer.name); });
}

/// The first one is everybody's.
Value GetOpenedHammers() {
    // The first hammer is put in whenever the list lacks it, so a new player already owns one.
    Value opened = CheckStored(*InfoStore(), OPENED_HAMMERS, &Value::isList);
    if (std::ranges::count(opened.items(), Value(HAMMERS[0].name)) == 0)
        opened.items().emplace_back(HAMMERS[0].name);
    return opened;
}

Value OpenedHammersWith(const std::string& name) {
    Value opened = GetOpenedHammers();
    opened.items().emplace_back(name);
    return opened;
}

}   // namespace

std::string AnimalHunterInfo::GetCurrentHammer() {
    const Value current = CheckStored(*InfoStore(), "currentHammer", IsHammerName);
    return current.isNone() ? HAMMERS[0].name : current.AsText();
}

void AnimalHunterInfo::SetCurrentHammer(const std::string& name) {
    Remember("currentHammer", name);
}

bool AnimalHunterInfo::IsHammerOpened(const std::string& name) {
    const Value opened = GetOpenedHammers();
    return std::ranges::count(opened.items(), Value(name)) > 0;
}

void AnimalHunterInfo::OpenHammer(const std::string& name) {
    Remember(OPENED_HAMMERS, OpenedHammersWith(name));
}

// Price, store, key and the finished list go to Buy in one call, instead of through Remember.
// BY_VIDEO is -1, not an amount, so pass a hammer with a real price.
void AnimalHunterInfo::BuyHammer(const Hammer& hammer) {
    CoinsCounterState::Instance("activities")
        .Buy(hammer.price, *InfoStore(), OPENED_HAMMERS, OpenedHammersWith(hammer.name));
}

int AnimalHunterInfo::GetBestScore() {
    return CheckStored(*InfoStore(), "bestScore", IsCount).AsInteger();
}

void AnimalHunterInfo::SetBestScore(int score) {
    Remember("bestScore", score);
}

// The presence of the key decides, not its value.
bool AnimalHunterInfo::IsFirstPlay() {
    return !InfoStore()->Has("played");
}

void AnimalHunterInfo::SetPlayed() {
    Remember("played", true);
}

// ---- levels ----

LevelsManager::LevelsManager(int levelCount) : levelCount_(levelCount) {
    CheckStored(*store_, "currLevel", IsBetween(0, levelCount - 1));
    Value stars = CheckStored(*store_, LEVEL_TO_STARS, &Value::isRecord);
    // Keeps entries from 0 to MOST_STARS; a 4 is dropped. If nothing was erased, there is nothing
    // to write back.
    if (std::erase_if(stars.members(), [](const auto& entry) { return !IsBetween(0, MOST_STARS)(entry.second); }) == 0)
        return;
    FirebaseWrapper::LogError("LevelsManager", "Impossible stars in " + store_->name());
    store_->Set(LEVEL_TO_STARS, stars);
}

int LevelsManager::currLevel() const {
    return store_->Get("currLevel").AsInteger();
}

int LevelsManager::StarsOf(int level) const {
    return store_->Get(LEVEL_TO_STARS).Get(std::to_string(level)).AsInteger();
}

void LevelsManager::UpdateLevel(int level, int stars) {
    // A replay cannot lower the result: 1 star after 3 leaves 3.
    const int best = std::max(stars, StarsOf(level));
    store_->Edit(LEVEL_TO_STARS).members()[std::to_string(level)] = best;
    // Winning an earlier level again opens nothing. With 10 levels, winning level 9 stays at 9.
    if (level == currLevel())
        store_->Set("currLevel", std::min(level + 1, levelCount_ - 1));
    store_->FlushOrReport();
}

}   // namespace Brastel::Moles
