#pragma once

#include <cstdint>

namespace Brastel {

/// Whose name the splash screen shows.
struct AppDevelopers {
    static constexpr std::uint32_t VARNOK = 0;
    static constexpr std::uint32_t PELU = 1;
    static constexpr std::uint32_t QUANDREL = 2;
    static constexpr std::uint32_t TUMBI = 3;
    static constexpr std::uint32_t NUM_DEVELOPERS = 4;
};

}   // namespace Brastel
