#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/KeyValueStore.h"

namespace Brastel {

/// How often the child has had a hint; after so many times it needs it no more. Every change is on disk at once.
class HintCounter {
public:
    HintCounter(KeyValueStore& store, std::string key, std::uint32_t enough);

    bool isHintNeeded() const { return count_ < enough_; }
    void Raise();   // only while the hint is needed

private:
    void Store();

    KeyValueStore& store_;
    std::string key_;
    std::uint32_t enough_;
    std::uint32_t count_ = 0;
};

}   // namespace Brastel
