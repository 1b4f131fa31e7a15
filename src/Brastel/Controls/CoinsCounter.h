#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Device/KeyValueStore.h"
#include "Platform/Display/Container.h"

#include <cstdint>
#include <string>

namespace Brastel {

/// The child's coins. All counters of one id share one balance, and it is on disk as soon as it changes.
class CoinsCounter : public Container {
public:
    static constexpr const char* DEFAULT_BACKGROUND = "coins_counter";

    /// Pictures come from the coins atlas; `digits` is where the number stands on the background, in its own units.
    struct Look {
        std::uint32_t maxDigits = 0;
        Rectangle digits;
        bool animatesDecrease = true;
        std::string background = DEFAULT_BACKGROUND;
    };

    explicit CoinsCounter(const std::string& id) : CoinsCounter(id, Look()) {}
    CoinsCounter(const std::string& id, Look look);
    static inline Weak<CoinsCounter> instance;   // the one that came to the screen last

    std::uint32_t Value() const { return store_->Get("value").AsUnsigned(); }
    void SetValue(std::uint32_t value);        // a lower one is how coins are spent
    void RefreshValue(bool rebuild = false);   // another counter may have changed it
    void ShowMoreCoinsDialog();
    /// Coins fly here from a point of the stage. They are the child's at once.
    void flyCoins(std::uint32_t numCoins, Point flyFrom, Callback onComplete = nullptr);
    std::string ClassName() const override { return "CoinsCounter"; }

private:
    Look look_;
    Ref<KeyValueStore> store_;
    Ref<Container> number_;
};

}   // namespace Brastel
