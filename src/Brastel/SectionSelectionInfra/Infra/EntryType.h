#pragma once

#include <cstdint>
#include <string_view>

namespace Brastel {

/// How a card can be entered: at once, or after something else.
struct EntryType {
    static constexpr std::uint32_t NONE = 0;
    static constexpr std::uint32_t NEW = 1;
    static constexpr std::uint32_t VIDEO = 2;
    static constexpr std::uint32_t VIDEO_COST = 3;   // a video, or coins
    static constexpr std::uint32_t AD = 4;

    static std::uint32_t GetType(std::string_view text);   // whatever its case; NONE for any other text
};

}   // namespace Brastel
