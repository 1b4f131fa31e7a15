#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"

#include <cstdint>
#include <vector>

namespace Brastel {

/// One board of the shapes game: a shape for each column, a colour for each row, and the cell that is asked for next.
/// Cells are counted row by row, from the top left.
class ShapesBoard {
public:
    static constexpr int SIDE = 3;
    static constexpr int CELLS = SIDE * SIDE;
    static constexpr int EXAMPLES = 2;   // so many cells solve themselves

    /// Deals three of so many shapes, and three of so many colours.
    ShapesBoard(std::uint32_t shapeCount, std::uint32_t colorCount);

    std::uint32_t ShapeOfColumn(int column) const { return currentShapesIndexes_.at(column); }
    std::uint32_t ColorOfRow(int row) const { return currentColorsIndexes_.at(row); }

    int currentCell() const { return int(shapesShowOrder_.at(solvedShapesCount_)); }
    std::uint32_t currentShape() const { return ShapeOfColumn(currentCell() % SIDE); }
    std::uint32_t currentColor() const { return ColorOfRow(currentCell() / SIDE); }
    void SolveCurrentCell() { ++solvedShapesCount_; }

    bool isShowingExamples() const { return solvedShapesCount_ < EXAMPLES; }
    bool isSolved() const { return solvedShapesCount_ == CELLS; }

private:
    std::vector<std::uint32_t> currentShapesIndexes_;
    std::vector<std::uint32_t> currentColorsIndexes_;
    std::vector<std::uint32_t> shapesShowOrder_;
    std::int32_t solvedShapesCount_ = 0;
};

/// More than two thirds of it, both across and down.
bool CoversQuestionMark(const Rectangle& shape, const Rectangle& questionMark);

/// Where things stand, in pixels: the board beside the turtle on a wide stage, and above it on an upright one.
struct ShapesLayout {
    ShapesLayout(double stageWidth, double stageHeight, double scale, const Rectangle& turtle);

    Rectangle board;
    Point turtleStop;
};

}   // namespace Brastel
