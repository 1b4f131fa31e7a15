#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/KeyValueStore.h"

#include <cstdint>
#include <string>
#include <vector>

namespace Brastel {

/// The child's balance, on disk as soon as it changes. To give her coins, see Reward.
///
///     CoinsCounterState::Instance("activities").Buy(price, *stickers, "unicorn");
class CoinsCounterState {
public:
    static CoinsCounterState& Instance(const std::string& id);   // "activities" is the one of the app
    explicit CoinsCounterState(const std::string& normalId);

    std::uint32_t Value() const { return value_; }
    void Update(std::uint32_t value);
    /// Gives the new balance. What is pending in the other stores is on disk in the same moment.
    std::uint32_t Increase(std::uint32_t count, std::vector<Ref<KeyValueStore>> storedWith = {});
    /// One of the coins that come many a second. It is as safe from a kill, but costs only a mark at the end of a file,
    /// where a flush could take a part of a step.
    void Tally();
    std::uint32_t Refresh();   // reads it from the store again

    /// Takes the price, and sets what it buys to `paid` in its own store. Both are on disk or, after a kill, neither.
    /// The balance must suffice.
    void Buy(std::uint32_t price, KeyValueStore& itemsStore, const std::string& itemName, Platform::Value paid = false);

    /// Takes the price of something that is used up in a moment. Until Spend says that it was, the coins can come back:
    /// by GiveBack, or at the next start.
    void Reserve(std::uint32_t price);
    void Spend(std::uint32_t reserved);
    void GiveBack(std::uint32_t reserved);

private:
    void Add(std::uint32_t count);
    void SettleTally();

    Ref<KeyValueStore> store_;
    std::string tallyFile_;   // a byte for each coin
    std::uint32_t value_ = 0;
};

}   // namespace Brastel
