#include "QuillamoreApp/Board/CellBoard.h"

#include "Platform/Display/RenderTexture.h"
#include "tests/Brastel/Fixture.h"

#include <cstdlib>

namespace QuillamoreApp {
namespace {

using namespace Brastel;

class CellBoardTest : public AppFixture {
protected:
    static constexpr int SIZE = CellBoard::CELL_SIZE;

    /// Plain squares, and a small black dot.
    static Ref<TextureAtlas> MakeAtlas() {
        Bitmap pictures(2 * SIZE, SIZE);
        pictures.Fill(0, 0, SIZE, SIZE, 0xFFFFFFFF);
        pictures.Fill(SIZE + 4, 4, 2, 2, 0xFF000000);
        return Create<TextureAtlas>(Texture::FromBitmap(pictures), XmlElement::Parse(R"(<atlas picture="">
            <picture name="white_square" x="0" y="0" width="10" height="10"/>
            <picture name="numb_1" x="0" y="0" width="10" height="10"/>
            <picture name="numb_2" x="0" y="0" width="10" height="10"/>
            <picture name="selected_dot" x="10" y="0" width="10" height="10"/></atlas>)"));
    }
};

TEST_F(CellBoardTest, CellsOfTheChosenPaintDifferFromAllAroundThem) {
    constexpr int SEEN = 20;
    const struct {
        const char* what;
        Color neighbour;
        bool isPainted;
        int place;   // in both cells
    } CASES[] = {
        {"waits in the same grey", 0xFF656565, false, 1},
        {"waits in a lighter one", 0xFF6E6E6E, false, 1},
        {"waits in a darker one", 0xFF5C5C5C, false, 1},
        {"is painted in the same grey", 0xFF000000 | CellBoard::SELECTED_COLOR, true, SIZE / 2},
    };
    for (const auto& [what, neighbour, isPainted, place] : CASES) {
        Bitmap picture(2, 1);
        picture.SetPixel(0, 0, 0xFFFF0000);
        picture.SetPixel(1, 0, neighbour);
        const CellGrid grid(picture);
        const auto board = Create<CellBoard>(grid, *MakeAtlas(), false);
        board->Select(1);
        if (isPainted)
            board->Paint({0, 1});
        const Ref<Bitmap> seen = DrawToBitmap(*board, 2 * SIZE, SIZE);
        EXPECT_GE(std::abs(RedOf(seen->Pixel(place, place)) - RedOf(seen->Pixel(SIZE + place, place))), SEEN) << what;

        board->Paint({0, 0});
        EXPECT_EQ(DrawToBitmap(*board, 2 * SIZE, SIZE)->Pixel(SIZE / 2, SIZE / 2), 0xFFFF0000) << "no dot is left";
    }
}

}   // namespace
}   // namespace QuillamoreApp
