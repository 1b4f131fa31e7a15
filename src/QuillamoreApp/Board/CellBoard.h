#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/DisplayObject.h"
#include "Platform/Display/TextureAtlas.h"
#include "QuillamoreApp/Board/CellGrid.h"

#include <vector>

namespace QuillamoreApp {

/// What a numbered picture looks like while it is being painted: a square for each cell, and its number on it.
///
///     auto board = Create<CellBoard>(grid, atlas, false);
///     board->Select(3);                  // all that wait for the third colour stand out
///     board->Paint({4, 7});
///     board->SetNumbersAlpha(0.5);       // whoever zooms in begins to see numbers
///
/// Thousands of cells are one display object, drawn in one go. The atlas has their pictures: "white_square", which is
/// tinted, "numb_1" and so on, and "selected_dot": grey cells may lie beside others that are painted grey.
class CellBoard : public DisplayObject {
public:
    static constexpr int CELL_SIZE = 10;
    static constexpr Color SELECTED_COLOR = 0xC6CACA;

    /// A hidden picture shows only what is painted, and the cells of the chosen number.
    CellBoard(const CellGrid& grid, const TextureAtlas& atlas, bool isHidden);

    Cell CellUnder(Point local) const;   // perhaps outside
    /// Not empty, not painted yet, and in a hidden picture: shown.
    bool isPaintable(Cell cell) const;
    bool isTouched(Cell cell) const;   // painted, be it rightly or wrongly

    void Select(int number);   // 0: none
    int selectedNumber() const { return selectedNumber_; }
    bool isPainted(Cell cell) const;   // in its right colour
    void Paint(Cell cell);             // in its own colour
    void PaintWrongly(Cell cell, Color color);
    bool isPaintedWrongly(Cell cell, Color color) const;
    /// As if it had never been painted.
    void Return(Cell cell);
    /// Every cell looks unpainted. Those of a hidden picture that had been painted can still be seen.
    void ClearLook();
    void ReturnAll();

    void SetNumbersAlpha(double alpha);
    double CellAlpha(Cell cell) const { return LookOf(cell).alpha; }
    void SetCellAlpha(Cell cell, double alpha);

    Rectangle BoundsThrough(const Matrix& matrix) const override;
    void Draw(Painter& painter) override;

    /// What a colour looks like as long as nobody has painted it.
    static Color GrayOf(Color color, int offset);

private:
    enum class State { UNPAINTED, WRONG, PAINTED };
    struct Look {
        int number;
        Color defaultColor;
        Color color;
        State state = State::UNPAINTED;
        bool isInFront = false;   // has been painted, and is seen whatever number is chosen
        float alpha = 1;
    };
    Look& LookOf(Cell cell) { return looks_[std::size_t(grid_.IndexOf(cell))]; }
    const Look& LookOf(Cell cell) const { return looks_[std::size_t(grid_.IndexOf(cell))]; }
    bool hasNumber(const Look& look) const;

    const CellGrid& grid_;
    bool isHidden_;
    Ref<Texture> square_;
    Ref<Texture> dot_;
    std::vector<Ref<Texture>> numbers_;
    std::vector<Look> looks_;   // by index
    int selectedNumber_ = 0;
    double numbersAlpha_ = 0;
};

}   // namespace QuillamoreApp
