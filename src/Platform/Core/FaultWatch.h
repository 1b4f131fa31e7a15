#pragma once

#include <cstdint>

namespace Platform {

/// Tells whether a fault has been caught and reported since it was made, however deep inside a call (see Guarded).
///
///     const FaultWatch watch;
///     animator.AdvanceTime(seconds);
///     if (watch.hasSeenFault())
///         GiveUp();
class FaultWatch {
public:
    bool hasSeenFault() const { return FaultCount() != before_; }

private:
    static std::uint64_t FaultCount();

    std::uint64_t before_ = FaultCount();
};

}   // namespace Platform
