/*
 * Keeps the open levels and their stars as a list of short texts in a key-value store. Each call
 * reads the store afresh and nothing is cached, so a change is seen by the next reader. Opening a
 * level and saving its stars are the same operation, with 0 stars for opening.
 */
#include "Brastel/Animation/Games/Hunting/NewFisher/NewFisherInfo.h"

#include "Brastel/Config/StoredValues.h"

#include <algorithm>
#include <charconv>
#include <optional>

namespace Brastel::NewFisher {
namespace {

constexpr const char* PROGRESS_STORE = "NEW_FISHER_INFO";
constexpr const char* OPENED_LEVELS = "openedLevelsArray";

/// "12_3" is level 12 with three stars.
std::optional<std::pair<int, int>> ReadEntry(const Value& entry) {
    const std::string text = entry.AsText();
    int level = 0;
    // For "12_3" this leaves "_3". If no number can be read, or it is too large for an int, level
    // stays 0 and the entry is refused below.
    const std::string_view stars = std::from_chars(text.data(), text.data() + text.size(), level).ptr;
    if (level < 1 || stars.size() != 2 || stars[0] != '_' || stars[1] < '0' || stars[1] > '3')
        return std::nullopt;
    return std::pair(level, stars[1] - '0');
}

bool AreEntries(const Value& list) {
    return list.isList() &&
           std::ranges::all_of(list.items(), [](const Value& entry) { return bool(ReadEntry(entry)); });
}

void WriteLevels(KeyValueStore& store, const NewFisherInfo::StarsByLevel& levels) {
    Value::Items entries;
    for (const auto& [level, stars] : levels)
        entries.emplace_back(std::to_string(level) + "_" + std::to_string(stars));
    store.Set(OPENED_LEVELS, Value::List(std::move(entries)));
    store.FlushOrReport();
}

}   // namespace

NewFisherInfo::StarsByLevel NewFisherInfo::GetOpenedLevels() {
    const Ref<KeyValueStore> store = KeyValueStore::Open(PROGRESS_STORE);
    // Starting with level 1 keeps the map from ever being empty. Of two entries for one level the
    // greater number of stars counts.
    StarsByLevel levels{{1, 0}};
    for (const Value& entry : store->Get(OPENED_LEVELS).items())
        if (const auto read = ReadEntry(entry))
            levels[read->first] = std::max(levels[read->first], read->second);
    if (CheckStored(*store, OPENED_LEVELS, AreEntries).isNone())
        WriteLevels(*store, levels);   // a bad entry costs that entry alone
    return levels;
}

int NewFisherInfo::GetTotalRank() {
    int total = 0;
    for (const auto& [level, stars] : GetOpenedLevels())
        total += stars;
    return total;
}

void NewFisherInfo::SaveRank(int level, int stars) {
    StarsByLevel levels = GetOpenedLevels();
    // Presence is asked first, since a level that is missing must be written even with 0 stars.
    if (levels.contains(level) && levels[level] >= stars)
        return;
    levels[level] = stars;
    WriteLevels(*KeyValueStore::Open(PROGRESS_STORE), levels);
}

}   // namespace Brastel::NewFisher
