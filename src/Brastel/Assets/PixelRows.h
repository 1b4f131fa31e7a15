#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Color.h"

#include <cstddef>
#include <cstdint>
#include <vector>

namespace Brastel {

/// Yes or no for each pixel of a row, 64 of them in a word: whole rows are compared, joined and widened in a few steps.
/// A light handle on the words of a PixelRows. Pixels beyond the row's width are never set.
class PixelRow {
public:
    using Word = std::uint64_t;
    static constexpr int WORD_BITS = 64;
    static constexpr int WordCount(int width) { return (width + WORD_BITS - 1) / WORD_BITS; }

    PixelRow(Word* words, int width) : words_(words), width_(width) {}

    int wordCount() const { return WordCount(width_); }
    Word& operator[](int word) const { return words_[word]; }
    /// A word of this row in which the neighbours left and right of every set pixel are set too.
    Word Widened(int word) const {
        const bool isLast = word + 1 == wordCount();
        const Word here = words_[word];
        const Word before = word > 0 ? words_[word - 1] >> (WORD_BITS - 1) : 0;
        const Word after = isLast ? 0 : words_[word + 1] << (WORD_BITS - 1);
        const Word inside = isLast ? ~Word(0) >> (wordCount() * WORD_BITS - width_) : ~Word(0);
        return (here | here << 1 | here >> 1 | before | after) & inside;
    }

    bool Has(int x) const { return words_[x / WORD_BITS] >> (x % WORD_BITS) & 1; }
    void Set(int first, int end) const;
    void Clear(int first, int end) const;
    /// Which of the 64 pixels of that word have the colour; `pixels` are those of the whole row.
    Word WhereEqual(const Color* pixels, Color color, int word) const;

    int FindSet(int from, int end) const { return Find(from, end, 0); }   // or `end`
    int FindClear(int from, int end) const { return Find(from, end, ~Word(0)); }
    int StartOfRun(int x) const;   // of the set pixels that x is one of

    /// `use(first, end)` for all set pixels that stand side by side.
    template <class F>
    void ForEachRun(F&& use) const {
        for (int first = FindSet(0, width_); first < width_;) {
            const int end = FindClear(first, width_);
            use(first, end);
            first = FindSet(end, width_);
        }
    }

private:
    int Find(int from, int end, Word inversion) const;

    Word* words_;
    int width_;
};

/// The same for a whole picture.
///
///     PixelRows red(width, height);
///     red[y].Set(20, 30);     // ten pixels
///     red[y].ForEachRun([](int first, int end) { … });
class PixelRows {
public:
    PixelRows(int width, int height)
        : width_(width), words_(std::size_t(PixelRow::WordCount(width)) * std::size_t(height)) {}

    PixelRow operator[](int y) { return {words_.data() + std::size_t(PixelRow::WordCount(width_)) * y, width_}; }
    void Clear() { words_.assign(words_.size(), 0); }

private:
    int width_;
    std::vector<PixelRow::Word> words_;
};

}   // namespace Brastel
