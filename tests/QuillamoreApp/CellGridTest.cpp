#include "QuillamoreApp/Board/CellGrid.h"
#include "TinyPicture.h"

#include <gtest/gtest.h>

namespace QuillamoreApp {
namespace {

/// '*' marks the cells, or with `isOrdered` the first turn of each, from 'a' on.
Rows Mark(Rows picture, const std::vector<Cell>& cells, bool isOrdered = false) {
    char next = 'a';
    for (const Cell cell : cells)
        if (char& letter = picture[std::size_t(cell.row)][std::size_t(cell.column)]; letter < 'a')
            letter = isOrdered ? next++ : '*';
    return picture;
}

TEST(CellGrid, ColoursAreNumberedColumnByColumn) {
    const CellGrid grid(*TinyPicture({"cab", "a0b"}));
    EXPECT_EQ(grid.numberCount(), 3);
    EXPECT_EQ(grid.numberedCellCount(), 5);
    const Rows NUMBERS{"123", "203"};
    for (int index = 0; index < grid.cellCount(); ++index) {
        const Cell cell = grid.CellAt(index);
        EXPECT_EQ(grid.NumberAt(cell), NUMBERS[std::size_t(cell.row)][std::size_t(cell.column)] - '0') << index;
        EXPECT_EQ(grid.IndexOf(cell), index);
    }
    EXPECT_EQ(grid.CellAt(1), (Cell{1, 0}));
}

TEST(CellGrid, MagicWandPaintsOnePatchAndNothingElse) {
    // The child taps the top left cell; '*' marks what the wand paints.
    const struct {
        const char* what;
        Rows picture, painted;
    } CASES[] = {
        {"goes round a bend", {"112", "212"}, {"**2", "2*2"}},
        {"does not cross a corner", {"12", "21"}, {"*2", "21"}},
        {"leaves the patch next door", {"121", "121"}, {"*21", "*21"}},
        {"does not go on at the top of the next column", {"12", "11", "22", "21"}, {"*2", "**", "22", "21"}},
        {"paints no empty cells", {"00", "01"}, {"00", "01"}},
    };
    for (const auto& [what, picture, painted] : CASES)
        EXPECT_EQ(Mark(picture, CellGrid(*TinyPicture(picture)).ConnectedCells({0, 0})), painted) << what;
}

TEST(CellGrid, TheSpiralGoesRoundItsCentreAndStaysInside) {
    const Rows picture(5, "111");
    const CellGrid grid(*TinyPicture(picture));
    EXPECT_EQ(Mark(picture, grid.SpiralCells({2, 1}), true), (Rows{"lkj", "edc", "fab", "ghi", "mno"}));
    EXPECT_EQ(Mark(picture, grid.SpiralCells({0, 0}), true).size(), 5U);   // in a corner
    EXPECT_EQ(Mark(Rows(1, std::string(9, '1')), CellGrid(*TinyPicture({std::string(9, '1')})).SpiralCells({0, 0})),
              (Rows{"*******11"}));
}

}   // namespace
}   // namespace QuillamoreApp
