#pragma once

#include <algorithm>
#include <bit>
#include <cstddef>
#include <cstdint>
#include <vector>

namespace Brastel {

/// Yes or no for every pixel of a picture, 64 of them in a word, so that a whole row is compared, joined or widened in
/// a few steps.
///
///     PixelRows painted(750, 750);
///     PixelRows::Set(painted.Row(y), 10, 20);     // ten pixels, from 10 on
///     painted.ForEachRun(y, [](int first, int end) { … });
class PixelRows {
public:
    using Word = std::uint64_t;
    static constexpr int WORD_BITS = 64;
    static constexpr int WordCount(int width) { return (width + WORD_BITS - 1) / WORD_BITS; }

    PixelRows() = default;
    PixelRows(int width, int height) : wordCount_(WordCount(width)), words_(std::size_t(wordCount_) * height) {}

    Word* Row(int y) { return words_.data() + std::size_t(y) * wordCount_; }
    const Word* Row(int y) const { return words_.data() + std::size_t(y) * wordCount_; }
    void ClearRow(int y) { std::fill_n(Row(y), wordCount_, 0); }

private:
    int wordCount_ = 0;
    std::vector<Word> words_;
};

}   // namespace Brastel
