/*
 * Keeps a stored count that stops rising at its limit: with 3 as enough_, counts 0, 1 and 2 still
 * need the hint, and 3 is never exceeded by Raise.
 */
#include "Brastel/Animation/Games/Shared/HintCounter.h"

#include "Brastel/Config/StoredValues.h"

namespace Brastel {

HintCounter::HintCounter(KeyValueStore& store, std::string key, std::uint32_t enough)
    : store_(store), key_(std::move(key)), enough_(enough) {
    const Value& stored = CheckStored(store, key_, IsCount);
    count_ = stored.AsUnsigned();
    if (stored.isNone())
        Store();
}

void HintCounter::Raise() {
    if (!isHintNeeded())
        return;
    ++count_;
    Store();
}

void HintCounter::Store() {
    store_.Set(key_, count_);
    store_.FlushOrReport();
}

}   // namespace Brastel
