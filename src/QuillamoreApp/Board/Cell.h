#pragma once

namespace QuillamoreApp {

/// A square of a numbered picture, counted from the top left.
struct Cell {
    int row = 0;
    int column = 0;
    bool operator==(const Cell&) const = default;
};

}   // namespace QuillamoreApp
