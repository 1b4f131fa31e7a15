#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/KeyValueStore.h"
#include "Platform/Display/Container.h"

#include <cstdint>
#include <string>

namespace Brastel {

/// The child's coins. All counters of one id share one balance, and it is on disk as soon as it changes.
class CoinsCounter : public Container {
public:
    explicit CoinsCounter(const std::string& id);

    std::uint32_t Value() const { return store_->Get("value").AsUnsigned(); }
    void SetValue(std::uint32_t value);   // a lower one is how coins are spent
    void ShowMoreCoinsDialog();
    std::string ClassName() const override { return "CoinsCounter"; }

private:
    Ref<KeyValueStore> store_;
};

}   // namespace Brastel
