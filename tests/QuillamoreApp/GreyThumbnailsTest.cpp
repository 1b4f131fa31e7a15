#include "QuillamoreApp/Chooser/GreyThumbnails.h"

#include "tests/Brastel/Fixture.h"
namespace QuillamoreApp {
namespace {

class GreyThumbnailsTest : public AppFixture {};

/// A picture of 3 × 2 cells, of which the atlas has kept the two in the middle column; a neighbour lies beside them.
TEST_F(GreyThumbnailsTest, CellsBecomeGreySquaresOnWhite) {
    constexpr Color WHITE_PAPER = 0xFFFFFFFF;
    const auto atlas = Create<Bitmap>(4, 4, 0xFF00FF00);
    atlas->SetPixel(1, 1, 0xFF000000);
    atlas->SetPixel(1, 2, 0xFFFF0000);
    const Texture picture(*Texture::FromBitmap(*atlas), {1, 1, 1, 2}, {-1, 0, 3, 2});

    GreyThumbnails thumbnails;
    thumbnails.SetAtlas(atlas);
    const Bitmap& drawing = thumbnails.Draw(picture);
    constexpr int SIZE = GreyThumbnails::CELL_SIZE;
    ASSERT_EQ(drawing.width(), 3 * SIZE);
    ASSERT_EQ(drawing.height(), 2 * SIZE);
    for (int y = 0; y < 2 * SIZE; ++y)
        for (int x = 0; x < 3 * SIZE; ++x) {
            const Color color = drawing.Pixel(x, y);
            EXPECT_TRUE(RedOf(color) == GreenOf(color) && GreenOf(color) == BlueOf(color));
            const Color expected = x / SIZE != 1 ? WHITE_PAPER : y < SIZE ? 0xFF000000 : drawing.Pixel(SIZE, SIZE);
            EXPECT_EQ(color, expected) << x << ", " << y;
        }
    EXPECT_GT(RedOf(drawing.Pixel(SIZE, SIZE)), 0x40) << "Red is grey, not black";
}

}   // namespace
}   // namespace QuillamoreApp
