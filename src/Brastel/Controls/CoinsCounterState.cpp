/*
 * Keeps a coin balance per id in its own key-value store, with a copy in value_ that each change
 * adjusts and writes back. Two more entries make interrupted work recoverable: a reserved sum that
 * has left the balance but may return, and the number of marks in the tally file that the balance
 * already contains. The constructor settles both before an instance is handed out.
 */
#include "Brastel/Controls/CoinsCounterState.h"

#include "Brastel/Config/Globals.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Platform/Core/Errors.h"
#include "Platform/Device/Files.h"

#include <algorithm>
#include <cctype>
#include <limits>
#include <map>
#include <memory>

namespace Brastel {
namespace {

constexpr const char* VALUE = "value";
constexpr const char* RESERVED = "reserved";   // taken from the balance for something not yet used
constexpr const char* TALLIED = "tallied";     // so many marks of the tally are part of the value

/// "activities", however it is written, stands for the one balance of the app.
std::string NormalId(const std::string& id) {
    // The lower-case copy serves only the comparison: "Activities" gives the shared id, but "Shop"
    // and "shop" remain two counters.
    std::string lower = id;
    std::ranges::transform(lower, lower.begin(), [](unsigned char letter) { return char(std::tolower(letter)); });
    return lower == "activities" ? std::string(GlobalVariables::ACTIVITIES_COINS_COUNTER_ID) : id;
}

}   // namespace

CoinsCounterState& CoinsCounterState::Instance(const std::string& id) {
    using States = std::map<std::string, CoinsCounterState>;
    Globals& globals = GameInfo::gloablGameInfo().globals();
    auto states = globals.Get<std::shared_ptr<States>>(GlobalVariables::COINS_COUNTER_MAP);
    if (!states) {
        states = std::make_shared<States>();
        globals.Set(GlobalVariables::COINS_COUNTER_MAP, states);
    }
    const std::string normalId = NormalId(id);
    // Builds a counter only for a new id. Map nodes do not move, so the reference stays good while
    // others are added.
    return states->try_emplace(normalId, normalId).first->second;
}

CoinsCounterState::CoinsCounterState(const std::string& normalId)
    : store_(KeyValueStore::Open(normalId + "_CoinsCounter")), tallyFile_("stores/" + store_->name() + ".tally") {
    CheckStored(*store_, TALLIED, IsCount);
    CheckStored(*store_, RESERVED, IsCount);
    if (CheckStored(*store_, VALUE, IsCount).isNone())
        store_->Set(VALUE, GameUtils::instance() ? GameUtils::instance()->InitialCoinsValue() : 0);
    // Must precede SettleTally: Add works on value_, which is still 0 here. With 40 stored and 3
    // new marks, the balance would otherwise become 3.
    Refresh();
    Guarded("store", [this] { SettleTally(); });
    // What is still reserved at a start was never confirmed by Spend: 70 coins with 30 reserved
    // become 100 and 0.
    GiveBack(store_->Get(RESERVED).AsUnsigned());
}

void CoinsCounterState::Update(std::uint32_t value) {
    value_ = value;
    store_->Set(VALUE, value);
    store_->FlushOrReport();
}

std::uint32_t CoinsCounterState::Increase(std::uint32_t count, std::vector<Ref<KeyValueStore>> storedWith) {
    if (count > 0) {
        Add(count);
        storedWith.push_back(store_);
    }
    Guarded("store", [&] { KeyValueStore::FlushTogether(std::move(storedWith)); });
    return value_;
}

void CoinsCounterState::Tally() {
    Add(1);
    Guarded("store", [this] {
        // The mark comes before the count. If Append throws, TALLIED does not claim a mark that
        // was never written.
        Folder::Storage().Append(tallyFile_, Bytes{'|'});
        store_->Set(TALLIED, store_->Get(TALLIED).AsUnsigned() + 1);
    });
}

/// Adds the marks that the stored value does not know. The tally itself goes at a later start, which finds them all in
/// the value: neither a kill nor a power cut on the way counts one twice, or never.
void CoinsCounterState::SettleTally() {
    const Folder storage = Folder::Storage();
    if (storage.Exists(tallyFile_)) {
        const auto marks = std::uint32_t(storage.Read(tallyFile_).size());
        // With 5 marks and 2 known, 3 coins are added and TALLIED becomes 5 in the same flush. The
        // file stays until a start finds 5 against 5.
        if (const std::uint32_t known = store_->Get(TALLIED).AsUnsigned(); marks > known) {
            Add(marks - known);
            store_->Set(TALLIED, marks);
            return store_->Flush();
        }
        // The file must go before its count. The other way round, a kill in between would leave
        // marks without a count, and the next start would add them all again.
        storage.Delete(tallyFile_);
    }
    if (store_->Has(TALLIED)) {
        store_->Remove(TALLIED);
        store_->Flush();
    }
}

void CoinsCounterState::Add(std::uint32_t count) {
    // Stops at the maximum instead of wrapping: 2 below it, a count of 5 adds 2.
    value_ += std::min(count, std::numeric_limits<std::uint32_t>::max() - value_);
    store_->Set(VALUE, value_);
}

std::uint32_t CoinsCounterState::Refresh() {
    return value_ = store_->Get(VALUE).AsUnsigned();
}

// ---- paying ----

void CoinsCounterState::Buy(std::uint32_t price, KeyValueStore& itemsStore, const std::string& itemName,
                            Platform::Value paid) {
    value_ -= std::min(price, value_);
    store_->Set(VALUE, value_);
    itemsStore.Set(itemName, std::move(paid));
    Guarded("store", [&] { KeyValueStore::FlushTogether({store_, Ref(itemsStore)}); });
}

void CoinsCounterState::Reserve(std::uint32_t price) {
    // Not flushed here: Update flushes the reserve together with the lowered balance.
    store_->Set(RESERVED, store_->Get(RESERVED).AsUnsigned() + price);
    Update(value_ - std::min(price, value_));
}

void CoinsCounterState::Spend(std::uint32_t reserved) {
    const std::uint32_t all = store_->Get(RESERVED).AsUnsigned();
    store_->Set(RESERVED, all - std::min(reserved, all));
    store_->FlushOrReport();
}

void CoinsCounterState::GiveBack(std::uint32_t reserved) {
    if (reserved == 0)
        return;
    const std::uint32_t all = store_->Get(RESERVED).AsUnsigned();
    store_->Set(RESERVED, all - std::min(reserved, all));
    Increase(reserved);
}

}   // namespace Brastel
