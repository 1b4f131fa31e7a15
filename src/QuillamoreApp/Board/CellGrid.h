#pragma once

#include "Platform/Media/Bitmap.h"
#include "QuillamoreApp/Board/Cell.h"

#include <vector>

namespace QuillamoreApp {

/// The numbered cells of a colour-by-number picture.
///
/// Each pixel of the picture is a cell, and each of its colours a number, from 1 on in the order in which one meets
/// them column by column. Transparent pixels are empty cells: number 0, never painted.
///
/// The grid knows the rules of the picture and nothing of the screen, so a test needs no window.
///
///     const CellGrid flower(*picture);
///     flower.ConnectedCells({1, 1});            // what the magic wand paints
///     flower.CellsOf(flower.NumberAt({1, 1}));   // all that wait for the same paint
class CellGrid {
public:
    explicit CellGrid(const Platform::Bitmap& picture);

    int columnCount() const { return columnCount_; }
    int rowCount() const { return rowCount_; }
    int numberCount() const { return int(colors_.size()) - 1; }
    int numberedCellCount() const { return numberedCellCount_; }

    int NumberAt(Cell cell) const { return Contains(cell) ? numbers_[std::size_t(IndexOf(cell))] : 0; }
    Platform::Color ColorOf(int number) const { return colors_[std::size_t(number)]; }   // 0xAARRGGBB
    Platform::Color ColorAt(Cell cell) const { return ColorOf(NumberAt(cell)); }
    const std::vector<Cell>& CellsOf(int number) const { return cells_[std::size_t(number)]; }

    /// Stored progress counts the cells so: column by column, each from the top.
    int IndexOf(Cell cell) const { return cell.column * rowCount_ + cell.row; }
    Cell CellAt(int index) const { return {index % rowCount_, index / rowCount_}; }
    int cellCount() const { return int(numbers_.size()); }
    bool Contains(Cell cell) const {
        return cell.row >= 0 && cell.row < rowCount_ && cell.column >= 0 && cell.column < columnCount_;
    }

    /// The cells of the same number that touch edge to edge, from the start outwards.
    std::vector<Cell> ConnectedCells(Cell start) const;
    /// The cells around the centre, ring after ring, empty ones too. Corners of a ring come twice.
    std::vector<Cell> SpiralCells(Cell centre) const;

private:
    int columnCount_;
    int rowCount_;
    int numberedCellCount_ = 0;
    std::vector<int> numbers_;               // by index
    std::vector<Platform::Color> colors_;    // by number
    std::vector<std::vector<Cell>> cells_;   // by number
};

}   // namespace QuillamoreApp
