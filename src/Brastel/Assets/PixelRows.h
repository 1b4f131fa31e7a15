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
    Word Widened(int word) const;

    bool Has(int x) const { return words_[x / WORD_BITS] >> (x % WORD_BITS) & 1; }
    void Set(int first, int end) const;
    void Clear(int first, int end) const;
    void SetWhereEqual(const Color* pixels, Color color) const;   // all others are cleared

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
    Word PixelsInside(int word) const;

    Word* words_;
    int width_;
};

/// The same for a whole picture.
///
///     PixelRows red(width, height);
///     red[y].SetWhereEqual(pixelsOfTheRow, 0xFFFF0000);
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
