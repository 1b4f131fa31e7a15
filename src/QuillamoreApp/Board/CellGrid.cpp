#include "QuillamoreApp/Board/CellGrid.h"

#include <algorithm>
#include <array>

namespace QuillamoreApp {

using Platform::Color;

CellGrid::CellGrid(const Platform::Bitmap& picture)
    : columnCount_(picture.width()), rowCount_(picture.height()), colors_{0}, cells_(1) {
    numbers_.reserve(std::size_t(columnCount_) * std::size_t(rowCount_));
    for (int column = 0; column < columnCount_; ++column) {
        for (int row = 0; row < rowCount_; ++row) {
            const Color color = picture.Pixel(column, row);
            const auto known = std::ranges::find(colors_, color);
            const auto number = std::size_t(known - colors_.begin());
            if (known == colors_.end()) {
                colors_.push_back(color);
                cells_.emplace_back();
            }
            numbers_.push_back(int(number));
            cells_[number].push_back({row, column});
            numberedCellCount_ += number != 0;
        }
    }
}

std::vector<Cell> CellGrid::ConnectedCells(Cell start) const {
    constexpr std::array<Cell, 8> AROUND{{{-1, 0}, {-1, 1}, {0, 1}, {1, 1}, {1, 0}, {1, -1}, {0, -1}, {-1, -1}}};
    const int number = NumberAt(start);
    std::vector<bool> isKnown(numbers_.size());
    std::vector<Cell> connected;
    if (number == 0)
        return connected;
    connected.push_back(start);
    isKnown[std::size_t(IndexOf(start))] = true;
    for (std::size_t next = 0; next < connected.size(); ++next) {
        const Cell cell = connected[next];
        const auto hasNumber = [&](std::size_t direction) {
            const Cell step = AROUND[direction % AROUND.size()];
            return NumberAt({cell.row + step.row, cell.column + step.column}) == number;
        };
        for (std::size_t direction = 0; direction < AROUND.size(); ++direction) {
            const bool isCorner = direction % 2 == 1;
            if (!hasNumber(direction) || (isCorner && !hasNumber(direction - 1) && !hasNumber(direction + 1)))
                continue;
            const Cell neighbour{cell.row + AROUND[direction].row, cell.column + AROUND[direction].column};
            if (const auto index = std::size_t(IndexOf(neighbour)); !isKnown[index]) {
                isKnown[index] = true;
                connected.push_back(neighbour);
            }
        }
    }
    return connected;
}

std::vector<Cell> CellGrid::SpiralCells(Cell centre) const {
    constexpr int RINGS = 6;
    std::vector<Cell> spiral{centre};
    const auto add = [&](int row, int column) {
        if (Contains({row, column}))
            spiral.push_back({row, column});
    };
    for (int distance = 1; distance <= RINGS; ++distance) {
        const int top = centre.row - distance, bottom = centre.row + distance;
        const int left = centre.column - distance, right = centre.column + distance;
        for (int row = centre.row; row >= top; --row)
            add(row, right);
        for (int column = right; column >= left; --column)
            add(top, column);
        for (int row = top; row <= bottom; ++row)
            add(row, left);
        for (int column = left; column <= right; ++column)
            add(bottom, column);
        for (int row = bottom - 1; row >= centre.row; --row)
            add(row, right);
    }
    return spiral;
}

}   // namespace QuillamoreApp
