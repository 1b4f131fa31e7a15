#pragma once

#include <cstdint>

namespace Brastel {

/// Which present is next, and whether today's has been taken. A day begins at midnight UTC; whoever skips some goes on
/// where they were.
///
///     DailyBonusDays days;
///     if (!days.isGrantedToday())
///         Give(days.index()), days.Claim();
class DailyBonusDays {
public:
    static constexpr std::uint32_t CYCLE = 7;

    DailyBonusDays();

    bool isGrantedToday() const;
    std::uint32_t index() const;   // 0 … 6
    /// Takes today's present, and its spins are the child's in the same moment. Gives how many presents there were.
    std::uint32_t Claim(std::uint32_t spins = 0);
};

}   // namespace Brastel
