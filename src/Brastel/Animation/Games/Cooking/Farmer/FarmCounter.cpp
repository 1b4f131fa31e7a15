#include "Brastel/Animation/Games/Cooking/Farmer/FarmCounter.h"

#include "Brastel/Config/StoredValues.h"

namespace Brastel {

FarmCounter::FarmCounter(KeyValueStore& store, std::string key, std::uint32_t enough)
    : store_(store), key_(std::move(key)), enough_(enough) {
    const Value& stored = CheckStored(store, key_, IsCount);
    count_ = stored.AsUnsigned();
    if (stored.isNone())
        Store();
}

void FarmCounter::Raise() {
    if (!isHintNeeded())
        return;
    ++count_;
    Store();
}

void FarmCounter::Store() {
    store_.Set(key_, count_);
    store_.FlushOrReport();
}

}   // namespace Brastel
