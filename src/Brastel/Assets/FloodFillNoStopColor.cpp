/*
 * Fills one connected area of a page and gives back an overlay with what this fill painted, while
 * the working colours of the page are updated beside it. Fill first clears what the previous fill
 * left in the overlay, then has a Pass find the area and its outlines and paint them, with a
 * second pass if the area borders on the new colour. The steps of a Pass share rows of bits, one
 * bit for a pixel, so finding must be complete before painting starts.
 */
#include "Brastel/Assets/FloodFillNoStopColor.h"

#include "Brastel/Assets/PixelRows.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"

#include <algorithm>
#include <bit>
#include <stdexcept>
#include <vector>

namespace Brastel {

namespace {

constexpr Color OPEN = 0xFFFFFFFF;   // what is no outline
constexpr Color OPAQUE_BLACK = 0xFF000000;

const Color* RowOf(const Bitmap& bitmap, int y) {
    return bitmap.pixels().data() + std::size_t(y) * bitmap.width();
}
Color* RowOf(Bitmap& bitmap, int y) {
    return bitmap.pixels().data() + std::size_t(y) * bitmap.width();
}

/// What one fill is about.
struct Request {
    const Bitmap& lineArt;
    int x;
    int y;
    Color fillColor;
    Bitmap& workingBitmap;
    AtOutlines atOutlines;
    const Bitmap* pattern;
    bool erase;

    // Black is left out because Tint would turn any outline, and the pixels around it, into plain
    // black.
    bool isTinting() const { return !erase && fillColor != OPAQUE_BLACK; }
    Color ColorAt(int pixelX, int pixelY) const {
        // The pattern repeats from the top left corner of the page: if it is 64 pixels wide,
        // column 70 takes its column 6.
        return pattern ? pattern->Pixel(pixelX % pattern->width(), pixelY % pattern->height()) : fillColor;
    }
};

/// The outline seen through the colour. A white one leaves it as it is.
Color Tint(Color outline, Color color) {
    const auto multiply = [](unsigned a, unsigned b) {
        // For 200 and 100 the product is 20000, product >> 8 is 78, and 20079 >> 8 gives 78, just
        // as 20000 / 255 rounded down.
        const unsigned product = a * b;
        return (product + 1 + (product >> 8)) >> 8;   // ⌊product / 255⌋, which is slower
    };
    if (color == OPEN)
        return outline;
    return OPAQUE_BLACK | multiply(RedOf(color), RedOf(outline)) << 16 |
           multiply(GreenOf(color), GreenOf(outline)) << 8 | multiply(BlueOf(color), BlueOf(outline));
}

}   // namespace

/// Finds the area run by run, then the outlines that it touches, and only then paints, row by row. It belongs to pages
/// of one size and keeps its memory from fill to fill.
class FloodFillNoStopColor::Pass {
public:
    Pass(int width, int height)
        : width_(width),
          height_(height),
          paintable_(width, height),
          area_(width, height),
          outlines_(width, height),
          tinted_(width, 1),
          isCompared_(height) {}
    bool isFor(const Bitmap& lineArt) const { return width_ == lineArt.width() && height_ == lineArt.height(); }

    /// Tells whether the area met pixels of the new colour, so that another pass has to take them in.
    bool Run(const Request& request, Color pixelColor, Bitmap& overlay);
    Rectangle TakeChangedArea();

private:
    struct Pixels {
        int y, first, end;
    };
    void FindArea(const Request& request, Color pixelColor);
    PixelRow Paintable(const Request& request, Color pixelColor, int y);
    void TakeRunAround(int x, int y);
    PixelRow::Word Reached(const Request& request, int y, int word);
    void FindOutlines(const Request& request, int y);
    bool HasMetNewColor(const Request& request, int y);
    void PaintArea(const Request& request, int y, Bitmap& overlay);
    void TintOutlines(const Request& request, int y, Bitmap& overlay);
    void HasChanged(int y, int first, int end);

    int width_;
    int height_;
    // A pixel's bit is cleared as soon as its run joins the area, so no pixel is taken twice and
    // the search comes to an end.
    PixelRows paintable_;   // what may still join the area
    PixelRows area_;
    PixelRows outlines_;             // those that the area covers or touches
    PixelRows tinted_;               // a single row
    std::vector<char> isCompared_;   // which rows of paintable_ are filled in
    std::vector<Pixels> runs_;       // of the area, their neighbours not yet looked at
    int top_ = 0;                    // rows of the area
    int bottom_ = 0;
    int left_ = 0, right_ = 0, upper_ = 0, lower_ = 0;   // around all that was painted; the ends are outside
};

FloodFillNoStopColor::FloodFillNoStopColor(int width, int height) : width_(width), height_(height) {}

FloodFillNoStopColor::~FloodFillNoStopColor() = default;

const Bitmap& FloodFillNoStopColor::Fill(const Bitmap& lineArt, int x, int y, Color pixelColor, Color fillColor,
                                         Bitmap& workingBitmap, AtOutlines atOutlines, const Bitmap* patternBitmap,
                                         bool erase) {
    InitIfNeeded(lineArt);
    if (!lineArt.Contains(x, y))
        return *overlay_;
    try {
        // The pass was made to the size of lineArt, so this also compares the two bitmaps with
        // each other. The overlay may be larger than the page, since RowOf steps by the width of
        // the bitmap it is given.
        if (lineArt.width() > width_ || lineArt.height() > height_ || !pass_->isFor(workingBitmap))
            throw std::invalid_argument("Pages and their colours must have one size, and fit the overlay");
        const Request request{lineArt, x, y, fillColor, workingBitmap, atOutlines, patternBitmap, erase};
        // The first pass has turned the area into fillColor, so a search for fillColor from the
        // same pixel now takes in both the area and the neighbours that had this colour before.
        // They are then painted into the overlay as one piece.
        if (pass_->Run(request, pixelColor, *overlay_))
            pass_->Run(request, fillColor, *overlay_);
    } catch (const std::exception&) {
        FirebaseWrapper::LogError("FloodFillError", "Fill Helper failed");
    }
    // Taken after an exception too, so that the next fill clears whatever was painted before it.
    changedArea_ = pass_->TakeChangedArea();
    return *overlay_;
}

void FloodFillNoStopColor::ReleaseMemory() {
    overlay_ = nullptr;
    pass_.reset();
    changedArea_ = {};
}

void FloodFillNoStopColor::InitIfNeeded(const Bitmap& lineArt) {
    if (!overlay_)
        overlay_ = Create<Bitmap>(width_, height_);
    if (!pass_ || !pass_->isFor(lineArt))
        pass_ = std::make_unique<Pass>(lineArt.width(), lineArt.height());
    // Clearing just the rectangle of the last fill spares a walk over the whole overlay; it relies
    // on HasChanged being told of each painted run.
    overlay_->Fill(int(changedArea_.x), int(changedArea_.y), int(changedArea_.width), int(changedArea_.height), 0);
    changedArea_ = {};
}

bool FloodFillNoStopColor::Pass::Run(const Request& request, Color pixelColor, Bitmap& overlay) {
    FindArea(request, pixelColor);
    // Outlines can lie one row beyond the area, and tinting spreads one row further. For an area
    // in rows 10 to 20, outlines are sought in rows 9 to 21 and painting covers rows 8 to 22, cut
    // off at the page's edges.
    if (!request.erase)
        for (int y = std::max(top_ - 1, 0); y <= std::min(bottom_ + 1, height_ - 1); ++y)
            FindOutlines(request, y);

    bool hasMetNewColor = false;
    for (int y = std::max(top_ - 2, 0); y <= std::min(bottom_ + 2, height_ - 1); ++y) {
        // Must look at a row before TintOutlines does: with STOP_AND_TINT, that writes the new
        // colour into working pixels outside the area, which would then pass for neighbours that
        // had it already.
        hasMetNewColor = hasMetNewColor || HasMetNewColor(request, y);
        PaintArea(request, y, overlay);
        if (request.isTinting())
            TintOutlines(request, y, overlay);
    }
    return hasMetNewColor;
}

void FloodFillNoStopColor::Pass::FindArea(const Request& request, Color pixelColor) {
    area_.Clear();
    outlines_.Clear();
    // The working colours change between two passes, so rows compared earlier no longer hold.
    std::ranges::fill(isCompared_, false);
    runs_.clear();
    top_ = bottom_ = request.y;

    // If the first pixel cannot be painted, the area stays empty, but top_ and bottom_ still point
    // to its row, so an outline that was hit directly can be tinted.
    if (Paintable(request, pixelColor, request.y).Has(request.x))
        TakeRunAround(request.x, request.y);
    while (!runs_.empty()) {
        const Pixels run = runs_.back();
        runs_.pop_back();
        for (const int y : {run.y - 1, run.y + 1}) {
            if (y < 0 || y >= height_)
                continue;
            const PixelRow row = Paintable(request, pixelColor, y);
            // Looks only at the columns of the run itself, so the area does not spread diagonally,
            // though a run found here may reach further on both sides. For a run over columns 3 to
            // 6 and a neighbouring row open at 1 to 4 and 6 to 9, it takes 1 to 4 from column 3,
            // then finds 6 and takes 6 to 9.
            for (int x = row.FindSet(run.first, run.end); x < run.end; x = row.FindSet(x, run.end))
                TakeRunAround(x, y);
        }
    }
}

PixelRow FloodFillNoStopColor::Pass::Paintable(const Request& request, Color pixelColor, int y) {
    const PixelRow row = paintable_[y];
    if (isCompared_[y])
        return row;
    // Rows are compared on their first visit only. Doing it again within a pass would bring back
    // the bits that TakeRunAround has cleared.
    isCompared_[y] = true;
    for (int word = 0; word < row.wordCount(); ++word)
        row[word] = row.WhereEqual(RowOf(request.workingBitmap, y), pixelColor, word);
    // Unless the fill goes on at outlines, a pixel must also be open in the line art, even when
    // its working colour matches.
    if (request.atOutlines != AtOutlines::GO_ON)
        for (int word = 0; word < row.wordCount(); ++word)
            row[word] &= row.WhereEqual(RowOf(request.lineArt, y), OPEN, word);
    return row;
}

void FloodFillNoStopColor::Pass::TakeRunAround(int x, int y) {
    const PixelRow row = paintable_[y];
    const Pixels run{y, row.StartOfRun(x), row.FindClear(x, width_)};
    row.Clear(run.first, run.end);
    area_[y].Set(run.first, run.end);
    runs_.push_back(run);
    top_ = std::min(top_, y);
    bottom_ = std::max(bottom_, y);
}

/// The area, its neighbours on all four sides, and the first pixel even if it was not to be painted.
PixelRow::Word FloodFillNoStopColor::Pass::Reached(const Request& request, int y, int word) {
    PixelRow::Word reached = area_[y].Widened(word);
    if (y > 0)
        reached |= area_[y - 1][word];
    if (y + 1 < height_)
        reached |= area_[y + 1][word];
    if (y == request.y && word == request.x / PixelRow::WORD_BITS)
        reached |= PixelRow::Word(1) << request.x % PixelRow::WORD_BITS;
    return reached;
}

void FloodFillNoStopColor::Pass::FindOutlines(const Request& request, int y) {
    const PixelRow outlines = outlines_[y];
    for (int word = 0; word < outlines.wordCount(); ++word)
        if (const PixelRow::Word reached = Reached(request, y, word))
            outlines[word] = reached & ~outlines.WhereEqual(RowOf(request.lineArt, y), OPEN, word);
}

bool FloodFillNoStopColor::Pass::HasMetNewColor(const Request& request, int y) {
    const Color* colors = RowOf(request.workingBitmap, y);
    const PixelRow area = area_[y];
    for (int word = 0; word < area.wordCount(); ++word)
        for (PixelRow::Word edge = Reached(request, y, word) & ~area[word]; edge; edge &= edge - 1)
            if (const int x = word * PixelRow::WORD_BITS + std::countr_zero(edge); colors[x] == request.ColorAt(x, y))
                return true;
    return false;
}

void FloodFillNoStopColor::Pass::PaintArea(const Request& request, int y, Bitmap& overlay) {
    const Color* lineArt = RowOf(request.lineArt, y);
    Color* colors = RowOf(request.workingBitmap, y);
    Color* painted = RowOf(overlay, y);
    area_[y].ForEachRun([&](int first, int end) {
        HasChanged(y, first, end);
        if (request.erase) {
            std::copy(lineArt + first, lineArt + end, painted + first);
            std::copy(lineArt + first, lineArt + end, colors + first);
            return;
        }
        if (request.pattern)
            for (int x = first; x < end; ++x)
                painted[x] = request.ColorAt(x, y);
        else
            std::fill(painted + first, painted + end, request.fillColor);
        // The working page gets the plain fillColor even under a pattern, so a later search can
        // match the area by a single colour.
        std::fill(colors + first, colors + end, request.fillColor);
    });
    // Outlines inside the area get their line art colour back in the working page, while the
    // overlay keeps the fill there until TintOutlines replaces it. When erasing, outlines_ is
    // empty and nothing happens here.
    for (int word = 0; word < area_[y].wordCount(); ++word)
        for (PixelRow::Word outlines = area_[y][word] & outlines_[y][word]; outlines; outlines &= outlines - 1) {
            const int x = word * PixelRow::WORD_BITS + std::countr_zero(outlines);
            colors[x] = lineArt[x];
        }
}

/// Together with all pixels around them, so that the soft edge of a line has no gaps.
void FloodFillNoStopColor::Pass::TintOutlines(const Request& request, int y, Bitmap& overlay) {
    const PixelRow tinted = tinted_[0];
    // Widening three rows sideways marks a block of three by three: an outline at column 10 of row
    // 5 marks columns 9 to 11 in rows 4 to 6.
    for (int word = 0; word < tinted.wordCount(); ++word) {
        tinted[word] = outlines_[y].Widened(word);
        if (y > 0)
            tinted[word] |= outlines_[y - 1].Widened(word);
        if (y + 1 < height_)
            tinted[word] |= outlines_[y + 1].Widened(word);
    }
    const Color* lineArt = RowOf(request.lineArt, y);
    Color* painted = RowOf(overlay, y);
    tinted.ForEachRun([&](int first, int end) {
        HasChanged(y, first, end);
        // Overwrites what PaintArea put into this row, so it has to run after it. A white pixel
        // beside a line simply gets the fill colour, since 255 times a channel divided by 255 is
        // that channel.
        for (int x = first; x < end; ++x)
            painted[x] = Tint(lineArt[x], request.ColorAt(x, y));
        if (request.atOutlines == AtOutlines::STOP_AND_TINT)
            std::copy(painted + first, painted + end, RowOf(request.workingBitmap, y) + first);
    });
}

void FloodFillNoStopColor::Pass::HasChanged(int y, int first, int end) {
    // lower_ is at least 1 after any change, so 0 means that there was none yet. Without this
    // case, left_ and upper_ would stay at their initial 0. A first run over columns 10 to 19 in
    // row 4 gives left 10, right 20, upper 4 and lower 5.
    const bool isFirst = lower_ == 0;
    left_ = isFirst ? first : std::min(left_, first);
    right_ = std::max(right_, end);
    upper_ = isFirst ? y : std::min(upper_, y);
    lower_ = std::max(lower_, y + 1);
}

Rectangle FloodFillNoStopColor::Pass::TakeChangedArea() {
    const Rectangle area{double(left_), double(upper_), double(right_ - left_), double(lower_ - upper_)};
    // Both passes of a fill add to one rectangle, so it starts anew only here. If nothing was
    // painted, the result has no width or height.
    left_ = right_ = upper_ = lower_ = 0;
    return area;
}

}   // namespace Brastel
