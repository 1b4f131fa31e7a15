/*
 * Draws strokes on tiny pages written as text and compares the two results of Stamp: the colour
 * map, which later fills rely on, and the overlay, which is what one sees. Add collects the
 * segments of a stroke, and Stamp then applies them as paint or as eraser.
 */
#include "ColoringApp/SceneInfra/BrushStrokes.h"
#include "tests/Platform/LetterPictures.h"

#include <gtest/gtest.h>

#include <map>
#include <string>
#include <vector>

namespace ColoringApp {
namespace {

constexpr Color OPEN = 0xFFFFFFFF;
constexpr Color INK = 0xFF202020;
constexpr Color PAINT = 0xFFFF0000;

// The letter d is INK multiplied by PAINT: red stays 0x20, green and blue become 0.
const LetterPictures PICTURES{{{'.', OPEN}, {'#', INK}, {'r', PAINT}, {'d', 0xFF200000}, {' ', 0}}};

class BrushStrokesTest : public testing::Test {
protected:
    BrushStrokesTest() {
        strokes.SetPage(page->width(), page->height());
        strokes.SetBrush(Bitmap(1, 1, PAINT));
    }
    const Ref<Bitmap> page = PICTURES.Draw({"...#....",   //
                                            "...#....",   //
                                            "...#...."});
    const Ref<Bitmap> colorMap = page->Clone();
    FloodFillNoStopColor fill{8, 3};
    BrushStrokes strokes{fill};
};

TEST_F(BrushStrokesTest, AStrokeCrossesOutlinesAndTheEraserGivesThePageBack) {
    // A segment leaves out its end point, where the next one would begin: from 1.5 to 6.5 the
    // pixels 1 to 5 are painted.
    strokes.Add({1.5, 1.5}, {6.5, 1.5}, 1);
    strokes.Stamp(*page, *colorMap, {.value = PAINT});
    EXPECT_EQ(PICTURES.Describe(*colorMap), (Rows{"...#....", ".rr#rr..", "...#...."}));
    EXPECT_EQ(PICTURES.Describe(strokes.overlay())[1].substr(0, 6), " rrdrr")
        << "the outline stays dark under the paint";

    strokes.ClearOverlay();
    EXPECT_FALSE(strokes.hasOverlay());
    strokes.Add({0.5, 1.5}, {7.5, 1.5}, 1);
    strokes.Stamp(*page, *colorMap, {.value = PAINT, .erases = true});
    EXPECT_EQ(PICTURES.Describe(*colorMap), PICTURES.Describe(*page)) << "a later tap must find white areas again";
    EXPECT_EQ(PICTURES.Describe(strokes.overlay())[1], "...#... ");
}

TEST_F(BrushStrokesTest, AStrokeEndsAtTheEdgeOfThePage) {
    strokes.Add({5.5, 0.5}, {15.5, 0.5}, 1);
    // This segment leaves no paint, although it ends on the page at x = 2.
    strokes.Add({-3, 2.5}, {2, 2.5}, 1);   // begins outside
    strokes.Stamp(*page, *colorMap, {.value = PAINT});
    EXPECT_EQ(PICTURES.Describe(*colorMap), (Rows{"...#.rrr", "...#....", "...#...."}));
}

TEST_F(BrushStrokesTest, AQuickFingerThatLeavesThePageAndComesBackHasDrawnBothWays) {
    const Point way[] = {{5.5, 0.5}, {9.5, 0.5}, {9.5, 2.5}, {7.5, 2.5}, {4.5, 2.5}};
    for (int i = 0; i < 4; ++i)
        strokes.Add(way[i], way[i + 1], 1);
    strokes.Stamp(*page, *colorMap, {.value = PAINT});
    EXPECT_EQ(PICTURES.Describe(strokes.overlay()), (Rows{"     rrr", "        ", "     rrr"}));
}

TEST(BrushStrokes, ALevelStrokeOfARoundBrushHasStraightEdges) {
    const Ref<Bitmap> page = Create<Bitmap>(11, 5, OPEN);
    const Ref<Bitmap> colorMap = page->Clone();
    FloodFillNoStopColor fill(11, 5);
    BrushStrokes strokes(fill);
    strokes.SetPage(11, 5);
    strokes.SetBrush(*PICTURES.Draw({"  r  ", " rrr ", "rrrrr", " rrr ", "  r  "}));
    // Stamps two apart sit on the pixels 3, 5 and 7. The map gets the middle 3 by 3 of each,
    // columns 2 to 4, 4 to 6 and 6 to 8, so the tips of the brush leave no teeth.
    strokes.Add({3.5, 2.5}, {8.5, 2.5}, 2);
    strokes.Stamp(*page, *colorMap, {.value = PAINT});
    EXPECT_EQ(PICTURES.Describe(*colorMap),
              (Rows{"...........", "..rrrrrrr..", "..rrrrrrr..", "..rrrrrrr..", "..........."}));
}

}   // namespace
}   // namespace ColoringApp
