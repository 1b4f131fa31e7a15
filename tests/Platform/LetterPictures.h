#pragma once

#include "Platform/Media/Bitmap.h"

#include <map>
#include <string>
#include <vector>

namespace Platform {

/// Small pictures that a test can show: a text for each row, a letter for each colour.
///
///     const LetterPictures pictures{{{'.', 0xFFFFFFFF}, {'#', 0xFF000000}}};
///     EXPECT_EQ(pictures.Describe(*pictures.Draw({"..#", ".##"})), (Rows{"..#", ".##"}));
using Rows = std::vector<std::string>;

struct LetterPictures {
    std::map<char, Color> colors;

    Ref<Bitmap> Draw(const Rows& rows) const {
        const Ref<Bitmap> bitmap = Create<Bitmap>(int(rows[0].size()), int(rows.size()));
        for (int y = 0; y < bitmap->height(); ++y)
            for (int x = 0; x < bitmap->width(); ++x)
                bitmap->SetPixel(x, y, colors.at(rows[y][x]));
        return bitmap;
    }

    Rows Describe(const Bitmap& bitmap) const {   // '?' for any other colour
        Rows rows(bitmap.height(), std::string(bitmap.width(), '?'));
        for (int y = 0; y < bitmap.height(); ++y)
            for (int x = 0; x < bitmap.width(); ++x)
                for (const auto& [letter, color] : colors)
                    if (color == bitmap.Pixel(x, y))
                        rows[y][x] = letter;
        return rows;
    }
};

}   // namespace Platform
