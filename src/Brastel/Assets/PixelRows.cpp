#include "Brastel/Assets/PixelRows.h"

#include <algorithm>
#include <bit>
#include <cstring>

namespace Brastel {

namespace {

using Word = PixelRow::Word;
constexpr int WORD_BITS = PixelRow::WORD_BITS;
constexpr Word ALL = ~Word(0);

/// The pixels first … end − 1, as far as they lie in that word.
Word Mask(int word, int first, int end) {
    const int from = std::max(first - word * WORD_BITS, 0);
    const int to = std::min(end - word * WORD_BITS, WORD_BITS);
    return from >= to ? 0 : ALL >> (WORD_BITS - (to - from)) << from;
}

/// Eight bytes of 0 or 1 become eight bits: the product moves each of them to its place in the highest byte.
Word Pack(const std::uint8_t* flags) {
    Word bytes = 0;
    std::memcpy(&bytes, flags, sizeof bytes);
    return bytes * 0x0102040810204080 >> 56;
}

}   // namespace

void PixelRow::Set(int first, int end) const {
    for (int word = first / WORD_BITS; word * WORD_BITS < end; ++word)
        words_[word] |= Mask(word, first, end);
}

void PixelRow::Clear(int first, int end) const {
    for (int word = first / WORD_BITS; word * WORD_BITS < end; ++word)
        words_[word] &= ~Mask(word, first, end);
}

PixelRow::Word PixelRow::WhereEqual(const Color* pixels, Color color, int word) const {
    std::uint8_t flags[WORD_BITS] = {};
    const Color* first = pixels + word * WORD_BITS;
    if ((word + 1) * WORD_BITS <= width_) {
        for (int i = 0; i < WORD_BITS; ++i)   // of a known length: the compiler makes vectors of it
            flags[i] = first[i] == color;
    } else {
        for (int i = 0; i < width_ % WORD_BITS; ++i)
            flags[i] = first[i] == color;
    }
    Word equal = 0;
    for (int i = 0; i < WORD_BITS; i += 8)
        equal |= Pack(flags + i) << i;
    return equal;
}

int PixelRow::Find(int from, int end, Word inversion) const {
    if (from >= end)
        return end;
    int word = from / WORD_BITS;
    Word found = (words_[word] ^ inversion) & (ALL << (from % WORD_BITS));
    while (!found) {
        if (++word * WORD_BITS >= end)
            return end;
        found = words_[word] ^ inversion;
    }
    return std::min(word * WORD_BITS + std::countr_zero(found), end);
}

int PixelRow::StartOfRun(int x) const {
    int word = x / WORD_BITS;
    Word clear = ~words_[word] & Mask(word, 0, x);
    while (!clear) {
        if (word == 0)
            return 0;
        clear = ~words_[--word];
    }
    return (word + 1) * WORD_BITS - std::countl_zero(clear);
}

}   // namespace Brastel
