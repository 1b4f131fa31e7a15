#include "Platform/Display/Typeface.h"

#include <ft2build.h>
#include FT_FREETYPE_H

#include <cmath>
#include <map>
#include <stdexcept>

namespace Platform {

struct Typeface::Implementation {
    FT_Library library = nullptr;
    FT_Face face = nullptr;
    std::map<char32_t, double> advances;
    std::map<std::pair<char32_t, int>, Letter> letters;   // with the size in 1/64 pixels

    ~Implementation() {
        FT_Done_Face(face);
        FT_Done_FreeType(library);
    }
};

Typeface::Typeface(const std::string& file) : implementation_(std::make_unique<Implementation>()) {
    Implementation& own = *implementation_;
    if (FT_Init_FreeType(&own.library) != 0 || FT_New_Face(own.library, file.c_str(), 0, &own.face) != 0 ||
        !FT_IS_SCALABLE(own.face))
        throw std::runtime_error("No typeface in " + file);
}

Typeface::~Typeface() = default;

bool Typeface::Has(char32_t letter) const {
    return FT_Get_Char_Index(implementation_->face, letter) != 0;
}

double Typeface::Advance(char32_t letter) {
    Implementation& own = *implementation_;
    const auto [entry, isNew] = own.advances.try_emplace(letter, 0);
    if (isNew && FT_Load_Char(own.face, letter, FT_LOAD_NO_SCALE) == 0)
        entry->second = double(own.face->glyph->advance.x) / own.face->units_per_EM;
    return entry->second;
}

double Typeface::lineHeight() const {
    return double(implementation_->face->height) / implementation_->face->units_per_EM;
}

double Typeface::ascent() const {
    return double(implementation_->face->ascender) / implementation_->face->units_per_EM;
}

const Typeface::Letter& Typeface::Draw(char32_t letter, double size) {
    constexpr std::size_t MOST_LETTERS = 2000;   // a size that is tweened must not fill the memory
    Implementation& own = *implementation_;
    const int size64 = int(std::lround(size * 64));
    if (own.letters.size() > MOST_LETTERS)
        own.letters.clear();
    const auto [entry, isNew] = own.letters.try_emplace({letter, size64});
    if (!isNew || FT_Set_Char_Size(own.face, size64, size64, 72, 72) != 0 ||
        FT_Load_Char(own.face, letter, FT_LOAD_RENDER | FT_LOAD_NO_HINTING) != 0)
        return entry->second;
    const FT_GlyphSlot slot = own.face->glyph;
    Letter& drawn = entry->second;
    drawn = {int(slot->bitmap.width), int(slot->bitmap.rows), slot->bitmap_left, slot->bitmap_top, {}};
    for (int row = 0; row < drawn.height; ++row) {
        const unsigned char* from = slot->bitmap.buffer + std::ptrdiff_t(row) * slot->bitmap.pitch;
        drawn.coverage.insert(drawn.coverage.end(), from, from + drawn.width);
    }
    return drawn;
}

}   // namespace Platform
