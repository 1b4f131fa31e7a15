#pragma once

#include <algorithm>
#include <string>

namespace Platform {

/// For names and codes: letters outside ASCII stay as they are.
inline std::string LowerCase(std::string text) {
    std::ranges::transform(text, text.begin(),
                           [](char sign) { return sign >= 'A' && sign <= 'Z' ? char(sign - 'A' + 'a') : sign; });
    return text;
}

}   // namespace Platform
