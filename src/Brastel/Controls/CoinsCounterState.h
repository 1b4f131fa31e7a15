#pragma once

#include "Brastel/Names.h"

#include <cstdint>
#include <string>

namespace Brastel {

/// The child's balance, on disk as soon as it changes.
///
///     CoinsCounterState::Instance("activities").Increase(25);
class CoinsCounterState {
public:
    static CoinsCounterState& Instance(const std::string& id);   // "activities" is the one of the app

    std::uint32_t Value() const;
    void Update(std::uint32_t value);
    std::uint32_t Increase(std::uint32_t count);

private:
    explicit CoinsCounterState(std::string store) : store_(std::move(store)) {}
    std::string store_;
};

}   // namespace Brastel
