/*
 * Turns stored bath and meal times into needs from 0 to 100, and keeps what pets wear and how much
 * food is left. Reads of both records pass through ReadMended, so later code meets only entries
 * that passed the checks. Changes to a pet go through Record, which gives a reference into the
 * store itself, and the public call that made them flushes at its end. SetFoodCounts does not
 * flush, so its callers have to.
 */
#include "Brastel/Animation/Games/Care/AnimalWasher/AnimalStatus.h"

#include "Brastel/Config/StoredValues.h"

#include <algorithm>
#include <cmath>

namespace Brastel::PetCare {
namespace {

constexpr const char* PETS_KEY = "AnimalStatusDic";
constexpr const char* FOOD_KEY = "foodDictionary";
constexpr const char* DRESSING_KEY = "dressingFileName";

// With CARE_LASTS_MS at 10,800,000, a time 5,400,000 ms ago gives 0.5, and anything older than
// three hours stays at 1.
double ShareGone(double since, double now) {
    return std::clamp((now - since) / AnimalStatus::CARE_LASTS_MS, 0.0, 1.0);
}

// A time may be none, which is what Record writes for a pet that was not yet bathed or fed.
bool IsSoundField(const Value::Members::value_type& field) {
    const auto& [name, value] = field;
    if (name == "eatCount")
        return IsCount(value);
    return name.ends_with("LastTime") ? value.isNumber() || value.isNone() : value.isText();
}

Value SoundPets(Value pets) {
    for (auto& [pet, record] : pets.members())
        std::erase_if(record.members(), std::not_fn(IsSoundField));
    return pets;
}

// A count of 0 is dropped too, as a missing food already means none; SetFoodCounts leaves zeros
// out in the same way.
Value SoundFoods(Value foods) {
    std::erase_if(foods.members(), [](const auto& food) {
        return !food.first.starts_with("food_") || !IsCount(food.second) || food.second.AsUnsigned() == 0;
    });
    return foods;
}

/// The record under that key, or none. What `mend` leaves out of it is reported, once.
const Value& ReadMended(KeyValueStore& store, const char* key, Value (*mend)(Value)) {
    const Value stored = store.Get(key);
    // Mending a mended record changes nothing, so the next read passes this check and writes
    // nothing. A stored value that is no record at all is not rewritten here.
    if (CheckStored(store, key, [&](const Value& value) { return mend(value) == value; }).isNone() &&
        stored.isRecord()) {
        store.Set(key, mend(stored));
        store.FlushOrReport();
    }
    return store.Get(key);
}

// At the largest count, count + 1 wraps to 0 and the maximum keeps the old count.
std::uint32_t OneMore(std::uint32_t count) {
    return std::max(count, count + 1);
}

}   // namespace

// Half the time gone gives 50; a pet that was never bathed has 0.
double AnimalStatus::WashNeed(double now) const {
    return washLastTime ? (1 - ShareGone(*washLastTime, now)) * 100 : 0;
}

// Meals are used up in equal parts of the three hours. With 3 meals and half the time gone,
// floor(1.5) = 1 is used and 2 * 20 = 40 remain; 8 meals with a quarter gone leave 6, which is
// capped at 100.
double AnimalStatus::FoodNeed(double now) const {
    if (!eatLastTime)
        return 0;
    const double gone = ShareGone(*eatLastTime, now);
    return eatCount == 0 ? (1 - gone) * 100 : std::min(20 * (eatCount - std::floor(gone * eatCount)), 100.0);
}

// ---- the pets ----

AnimalStatus AnimalStatusManager::Status(const std::string& pet) const {
    const Value& record = ReadMended(*store_, PETS_KEY, SoundPets).Get(pet);
    const auto worn = [&](const char* kind) { return record.Has(kind) ? record.Get(kind).AsText() : "none"; };
    const auto time = [&](const char* field) {
        return record.Get(field).isNumber() ? std::optional(record.Get(field).AsNumber()) : std::nullopt;
    };
    // Filled by position, so the order has to be that of the struct's fields; UpdateClothes takes
    // glasses before buckle.
    return {worn("hat"),          worn("buckle"),      worn("glasses"),
            time("washLastTime"), time("eatLastTime"), record.Get("eatCount").AsUnsigned()};
}

Value::Members& AnimalStatusManager::Record(const std::string& pet) {
    Value::Members& record = store_->Edit(PETS_KEY).members()[pet].members();
    // insert leaves fields that are already there as they are, so this completes an old record
    // without resetting it.
    record.insert({{"hat", "none"},
                   {"buckle", "none"},
                   {"glasses", "none"},
                   {"washLastTime", nullptr},
                   {"eatLastTime", nullptr},
                   {"eatCount", 0}});
    return record;
}

void AnimalStatusManager::UpdateClothes(const std::string& pet, const std::string& hat, const std::string& glasses,
                                        const std::string& buckle) {
    Value::Members& record = Record(pet);
    record["hat"] = hat;
    record["glasses"] = glasses;
    record["buckle"] = buckle;
    store_->FlushOrReport();
}

void AnimalStatusManager::Update(const std::string& pet, const std::string& field, Value value) {
    // An unknown field is ignored, but the flush below still happens; Feed relies on it.
    if (Value::Members& record = Record(pet); record.contains(field))
        record[field] = std::move(value);
    store_->FlushOrReport();
}

void AnimalStatusManager::BeginDressing() {
    if (!store_->Has(DRESSING_KEY))
        store_->Set(DRESSING_KEY, "0");
}

// ---- their food ----

AnimalStatusManager::FoodCounts AnimalStatusManager::foodCounts() const {
    const Value& stored = ReadMended(*store_, FOOD_KEY, SoundFoods);
    // The starter foods are given while nothing is stored. Once counts are saved, even an empty
    // record, eaten food does not come back.
    if (stored.isNone())
        return {{"food_1", 1}, {"food_3", 1}, {"food_5", 1}, {"food_6", 1}};
    FoodCounts counts;
    for (const auto& [food, count] : stored.members())
        counts[food] = count.AsUnsigned();
    return counts;
}

void AnimalStatusManager::SetFoodCounts(const FoodCounts& counts) {
    Value stored = Value::Record();
    for (const auto& [food, count] : counts)
        if (count > 0)
            stored.members()[food] = count;
    store_->Set(FOOD_KEY, std::move(stored));
}

void AnimalStatusManager::AddFood(const std::string& food) {
    FoodCounts counts = foodCounts();
    counts[food] = OneMore(counts[food]);
    SetFoodCounts(counts);
    store_->FlushOrReport();
}

/// The meal and the food that it took go to the disk together.
std::uint32_t AnimalStatusManager::Feed(const std::string& pet, const std::string& food, double now) {
    const std::uint32_t meals = OneMore(Status(pet).eatCount);
    FoodCounts counts = foodCounts();
    // Raising 0 to 1 first keeps the unsigned count from wrapping when none is left.
    counts[food] = std::max(counts[food], 1u) - 1;
    SetFoodCounts(counts);
    // Set before Update, whose flush then writes the food, the meal count and the time in one go.
    Record(pet)["eatCount"] = meals;
    Update(pet, "eatLastTime", now);
    return counts[food];
}

}   // namespace Brastel::PetCare
