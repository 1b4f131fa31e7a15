#pragma once

#include "Platform/Media/Bitmap.h"

#include <string>
#include <vector>

namespace QuillamoreApp {

using Rows = std::vector<std::string>;

/// A picture with a pixel for each letter: '0' is transparent, every other letter is a colour of its own.
inline Platform::Ref<Platform::Bitmap> TinyPicture(const Rows& rows) {
    auto picture = Platform::Create<Platform::Bitmap>(int(rows[0].size()), int(rows.size()));
    for (int row = 0; row < picture->height(); ++row)
        for (int column = 0; column < picture->width(); ++column)
            if (const char letter = rows[std::size_t(row)][std::size_t(column)]; letter != '0')
                picture->SetPixel(column, row, 0xFF000000 | Platform::Color(letter) * 0x020301);
    return picture;
}

}   // namespace QuillamoreApp
