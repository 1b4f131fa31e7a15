#pragma once

#include <cctype>
#include <string>

namespace Brastel {

/// For words of data.xml that count however they are written.
inline std::string LowerCase(std::string text) {
    for (char& letter : text)
        letter = char(std::tolower(static_cast<unsigned char>(letter)));
    return text;
}

}   // namespace Brastel
