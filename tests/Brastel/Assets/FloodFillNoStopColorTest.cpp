/*
 * Fills areas of a drawing and checks both results of a fill: the overlay it returns and the page
 * of colours it changes. The line art stops the fill, while the colours say what is being
 * replaced. Two small pages drawn as letters show the rules, and then 600 random pages compare the
 * fast fill with a slow one pixel by pixel.
 */
#include "Brastel/Assets/FloodFillNoStopColor.h"
#include "Platform/Core/Random.h"
#include "tests/Brastel/Assets/SlowFill.h"
#include "tests/Platform/LetterPictures.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <map>
#include <string>
#include <vector>

namespace Brastel {
namespace {

constexpr Color OPEN = 0xFFFFFFFF;
constexpr Color GREY = 0xFF808080;
constexpr Color INK = 0xFF000000;
constexpr Color RED = 0xFFFF0000;

// Compares the run of pixels only; the widths of the two bitmaps are not looked at.
bool AreEqual(const Bitmap& a, const Bitmap& b) {
    return std::ranges::equal(a.pixels(), b.pixels());
}

/// '.' is open, '+' the soft edge of an outline, '#' ink, 'r' red paint, 'd' the soft edge seen through it.
const LetterPictures PICTURES{{{'.', OPEN}, {'+', GREY}, {'#', INK}, {'r', RED}, {'d', 0xFF800000}, {' ', 0}}};

TEST(FloodFillNoStopColor, PaintsUpToTheOutlineAndTintsItsSoftEdge) {
    const Ref<Bitmap> page = PICTURES.Draw({".......",   //
                                            "..+++..",   //
                                            ".+...+.",   //
                                            "..+++..",   //
                                            "......."});
    const Ref<Bitmap> colors = page->Clone();
    FloodFillNoStopColor fill(7, 5);
    // The overlay reaches two pixels beyond the filled area, without the outermost corners, so it
    // also covers the outline and the open page behind it. Red over the grey edge gives half red,
    // 0x80. The colours below change only in the three pixels inside the ring.
    EXPECT_EQ(PICTURES.Describe(fill.Fill(*page, 3, 2, OPEN, RED, *colors)), (Rows{" rrrrr ",      //
                                                                                   "rrdddrr",      //
                                                                                   "rdrrrdr",      //
                                                                                   "rrdddrr",      //
                                                                                   " rrrrr "}));   //
    EXPECT_EQ(PICTURES.Describe(*colors), (Rows{".......", "..+++..", ".+rrr+.", "..+++..", "......."}));
}

TEST(FloodFillNoStopColor, PaintOfTheOutlinesColorStaysInItsArea) {
    const Ref<Bitmap> page = PICTURES.Draw({"..###.."});
    const Ref<Bitmap> colors = page->Clone();
    FloodFillNoStopColor fill(7, 1);
    // The replaced colour is read from the colours as earlier taps left them, so the taps build on
    // one another and their order matters.
    const auto tap = [&](int x, Color paint) {
        return PICTURES.Describe(fill.Fill(*page, x, 0, colors->Pixel(x, 0), paint, *colors))[0];
    };
    EXPECT_EQ(tap(0, INK), "##     ");
    EXPECT_EQ(tap(6, INK), "     ##");
    // The colours are ink from 0 to 4 by now, yet only the line art bounds the fill, so red stays
    // in the first two pixels. The overlay covers two more, where red over ink is still black.
    EXPECT_EQ(tap(0, RED), "rr##   ") << "the dark area next door is left alone";
    EXPECT_EQ(PICTURES.Describe(*colors)[0], "rr#####");
}

/// Blots, lines and paint of earlier fills, on pages whose rows end at, before and after a word's end.
class Page {
public:
    Page() : lineArt(Create<Bitmap>(Side(), Side(), OPEN)) {
        for (int line = RandomInteger(0, 12); line > 0; --line)
            DrawLine(RandomInteger(0, 1) ? INK : GREY);
        colors = lineArt->Clone();
        // Blots go into the colours only, so an area of one colour need not end at a line. They
        // may lie past the edge of a small page, for example at 60 on a side of 9, which counts on
        // Fill cutting them off.
        for (int blot = RandomInteger(0, 3); blot > 0; --blot)
            colors->Fill(RandomInteger(0, 60), RandomInteger(0, 60), RandomInteger(1, 40), RandomInteger(1, 40),
                         PAINTS[RandomInteger(0, 3)]);
    }
    static constexpr Color PAINTS[]{RED, OPEN, INK, 0xFF3C9A17};

    Ref<Bitmap> lineArt;
    Ref<Bitmap> colors;

private:
    static int Side() {
        constexpr int SIDES[]{1, 9, 63, 64, 65, 100, 128, 130};
        return SIDES[RandomInteger(0, 7)];
    }
    void DrawLine(Color color) {
        double x = RandomInteger(0, lineArt->width());
        double y = RandomInteger(0, lineArt->height());
        // Steps of at most one pixel in each direction keep neighbouring dabs touching, so a line
        // has no holes.
        const double dx = RandomNumber() * 2 - 1;
        const double dy = RandomNumber() * 2 - 1;
        for (int step = RandomInteger(5, 200); step > 0; --step, x += dx, y += dy)
            lineArt->Fill(int(x), int(y), 2, 1, color);
    }
};

TEST(FloodFillNoStopColor, IsExactOnAnyPage) {
    // A fixed seed makes the pages the same in every run, so the round named in a failure can be
    // reached again.
    SeedRandom(5102);
    // Built for the largest side in use, 130, and given smaller pages too. Its overlay keeps that
    // size, which is why the expected overlay is 130 × 130 as well.
    FloodFillNoStopColor fast(130, 130);   // one for all: what a fill leaves behind must not show in the next
    const Ref<Bitmap> pattern = Create<Bitmap>(7, 5, 0xFF12AB34);
    pattern->Fill(2, 1, 3, 3, OPEN);
    pattern->Fill(0, 0, 2, 2, RED);

    int secondPasses = 0;
    for (int round = 0; round < 600; ++round) {
        const Page page;
        const int x = RandomInteger(0, page.lineArt->width());   // also just outside
        const int y = RandomInteger(0, page.lineArt->height() - 1);
        const Color color = Page::PAINTS[RandomInteger(0, 3)];
        // The bounds are inclusive, so this takes three values of the enum; tiles come in one
        // round of three and erasing in one of five.
        const auto atOutlines = AtOutlines(RandomInteger(0, 2));
        const Bitmap* const tiles = RandomInteger(0, 2) == 0 ? pattern.get() : nullptr;
        const bool erases = RandomInteger(0, 4) == 0;
        if (atOutlines == AtOutlines::STOP_AND_TINT && RandomInteger(0, 1))
            page.colors->Fill(0);   // as the magic wand begins
        // Read after the colours may have been cleared, as the fill has to look for the colour
        // that is there now.
        const Color target = page.colors->Pixel(x, y);

        // Copied before the fast fill runs, because both fills write into the colours they are
        // given.
        const Ref<Bitmap> expectedColors = page.colors->Clone();
        const Ref<Bitmap> expected = Create<Bitmap>(130, 130);
        SlowFill slow{*page.lineArt, *expectedColors, *expected, color, atOutlines, tiles, erases};
        slow.Fill(x, y, target);

        const Bitmap& overlay = fast.Fill(*page.lineArt, x, y, target, color, *page.colors, atOutlines, tiles, erases);
        ASSERT_TRUE(AreEqual(overlay, *expected)) << "overlay of round " << round;
        ASSERT_TRUE(AreEqual(*page.colors, *expectedColors)) << "colours of round " << round;
        secondPasses += slow.passCount == 2;
    }
    // Makes sure that the random pages really reach the case of a second pass often enough, so
    // that the comparison does not pass without testing it.
    EXPECT_GT(secondPasses, 40);
}

}   // namespace
}   // namespace Brastel
