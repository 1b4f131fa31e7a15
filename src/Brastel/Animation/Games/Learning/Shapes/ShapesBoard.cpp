/*
 * Deals the random contents of one board, decides when a shape lies far enough over a question
 * mark, and works out where the board and the turtle stand. The three parts share no state.
 */
#include "Brastel/Animation/Games/Learning/Shapes/ShapesBoard.h"

#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr Rectangle LANDSCAPE_BOARD{564, 14, 692, 743};   // design units
constexpr double LANDSCAPE_TURTLE_X = 10;                 // pixels

}   // namespace

ShapesBoard::ShapesBoard(std::uint32_t shapeCount, std::uint32_t colorCount)
    : currentShapesIndexes_(Utils::GetRandomIndexes(shapeCount - 1, SIDE)),
      currentColorsIndexes_(Utils::GetRandomIndexes(colorCount - 1, SIDE)),
      shapesShowOrder_(Utils::GetRandomIndexes(CELLS - 1, CELLS)) {}

bool CoversQuestionMark(const Rectangle& shape, const Rectangle& questionMark) {
    const Rectangle overlap = shape.Intersection(questionMark);
    // Two thirds of each side: a mark 90 wide needs an overlap of more than 60, and exactly 60
    // fails.
    return overlap.width > questionMark.width / 1.5 && overlap.height > questionMark.height / 1.5;
}

ShapesLayout::ShapesLayout(double stageWidth, double stageHeight, double scale, const Rectangle& turtle)
    : board{LANDSCAPE_BOARD.x * scale, LANDSCAPE_BOARD.y * scale, LANDSCAPE_BOARD.width * scale,
            LANDSCAPE_BOARD.height * scale},
      turtleStop{LANDSCAPE_TURTLE_X, stageHeight - turtle.height} {
    if (stageWidth > stageHeight)
        return;
    board.x = (stageWidth - board.width) / 2;
    // The middle of the room above the turtle; if that would be higher than the scaled top margin,
    // the margin wins.
    board.y = std::max(board.y, (turtleStop.y - board.height) / 2);
    turtleStop.x = (stageWidth - turtle.width) / 2;
}

}   // namespace Brastel
