/*
 * Turns a card's entry type from text into its number by comparing whole words, so "video" is
 * never taken for "video_cost".
 */
#include "Brastel/SectionSelectionInfra/Infra/EntryType.h"

#include <algorithm>
#include <cctype>

namespace Brastel {

std::uint32_t EntryType::GetType(std::string_view text) {
    constexpr std::pair<std::string_view, std::uint32_t> TYPES[] = {
        {"new", NEW}, {"video", VIDEO}, {"video_cost", VIDEO_COST}, {"ad", AD}};
    // Only the first letter is lowered, so the names in the table must be in lower case.
    const auto isSameLetter = [](unsigned char a, unsigned char b) { return std::tolower(a) == b; };
    for (const auto& [name, type] : TYPES)
        if (std::ranges::equal(text, name, isSameLetter))
            return type;
    return NONE;
}

}   // namespace Brastel
