#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/KeyValueStore.h"

#include <cstdint>
#include <map>
#include <optional>
#include <string>

namespace Brastel::PetCare {

/// What a pet wears, and when it was last bathed and fed. Times are those of NowMs.
struct AnimalStatus {
    static constexpr double CARE_LASTS_MS = 3 * 60 * 60 * 1000;

    std::string hat = "none";
    std::string buckle = "none";
    std::string glasses = "none";
    std::optional<double> washLastTime;
    std::optional<double> eatLastTime;
    std::uint32_t eatCount = 0;   // meals since it was last quite hungry

    // From 100, all is well, down to 0. A clock that was set back counts as no time at all.
    double WashNeed(double now) const;
    double FoodNeed(double now) const;   // 20 for each meal that still lasts
    bool isClean(double now) const { return WashNeed(now) > 30; }
    bool hasDigestedAll(double now) const { return eatLastTime && now - *eatLastTime >= CARE_LASTS_MS; }
};

/// The pets' records and their food in the store "AnimalWash". Every change is on disk when its call returns, and an
/// entry that makes no sense costs only itself.
class AnimalStatusManager {
public:
    using FoodCounts = std::map<std::string, std::uint32_t>;   // in text order; none is 0

    AnimalStatus Status(const std::string& pet) const;
    void UpdateClothes(const std::string& pet, const std::string& hat, const std::string& glasses,
                       const std::string& buckle);
    void Update(const std::string& pet, const std::string& field, Value value);

    FoodCounts foodCounts() const;
    void AddFood(const std::string& food);
    std::uint32_t Feed(const std::string& pet, const std::string& food, double now);   // gives what is left of it

    void BeginDressing();

private:
    Value::Members& Record(const std::string& pet);
    void SetFoodCounts(const FoodCounts& counts);

    Ref<KeyValueStore> store_ = KeyValueStore::Open("AnimalWash");
};

}   // namespace Brastel::PetCare
