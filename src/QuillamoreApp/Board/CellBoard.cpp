#include "QuillamoreApp/Board/CellBoard.h"

#include "Platform/Display/Painter.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

namespace QuillamoreApp {
namespace {

constexpr Color ALMOST_WHITE = 0xECECEC;   // for what would not be seen on white
constexpr Color RGB = 0xFFFFFF;
constexpr int LIGHT = 100;

/// What waits for another paint must not look like what waits for the chosen one.
Color ApartFromSelected(Color gray) {
    constexpr int SELECTED = GreenOf(CellBoard::SELECTED_COLOR);
    constexpr int LEAST = 24;
    const int difference = RedOf(gray) - SELECTED;
    if (std::abs(difference) >= LEAST)
        return gray;
    const auto value = std::uint8_t(SELECTED + (difference < 0 ? -LEAST : LEAST));
    return MakeColor(0, value, value, value);
}

Ref<Texture> Find(const TextureAtlas& atlas, const std::string& name) {
    if (Ref<Texture> texture = atlas.Find(name))
        return texture;
    throw std::runtime_error("A numbered picture needs the texture " + name);
}

}   // namespace

Color CellBoard::GrayOf(Color color, int offset) {
    const double sum = RedOf(color) / 3.0 + GreenOf(color) / 2.0 + BlueOf(color) / 6.0 + offset;
    const auto gray = std::uint8_t(std::clamp(std::lround(sum), 0L, 255L));
    return AlphaOf(color) == 0 ? 0 : MakeColor(AlphaOf(color), gray, gray, gray);
}

CellBoard::CellBoard(const CellGrid& grid, const TextureAtlas& atlas, bool isHidden)
    : grid_(grid),
      isHidden_(isHidden),
      square_(Find(atlas, "white_square")),
      dot_(Find(atlas, "selected_dot")),
      numbers_{nullptr} {
    std::vector<Color> defaults{WHITE};
    for (int number = 1; number <= grid.numberCount(); ++number) {
        numbers_.push_back(Find(atlas, "numb_" + std::to_string(number)));
        const Color gray = GrayOf(grid.ColorOf(number), LIGHT) & RGB;
        defaults.push_back(gray == WHITE ? ALMOST_WHITE : ApartFromSelected(gray));
    }
    for (int index = 0; index < grid.cellCount(); ++index) {
        const int number = grid.NumberAt(grid.CellAt(index));
        const Color color = defaults[std::size_t(number)];
        looks_.push_back({.number = number, .defaultColor = color, .color = color});
    }
}

Cell CellBoard::CellUnder(Point local) const {
    return {int(std::floor(local.y / CELL_SIZE)), int(std::floor(local.x / CELL_SIZE))};
}

bool CellBoard::isPaintable(Cell cell) const {
    return grid_.NumberAt(cell) != 0 && !isPainted(cell) && (!isHidden_ || LookOf(cell).number == selectedNumber_);
}

bool CellBoard::isPainted(Cell cell) const {
    return LookOf(cell).state == State::PAINTED;
}

bool CellBoard::isTouched(Cell cell) const {
    return LookOf(cell).isInFront;
}

void CellBoard::Select(int number) {
    const auto tintUnpainted = [this](int ofNumber, bool isSelected) {
        if (ofNumber != 0)
            for (const Cell cell : grid_.CellsOf(ofNumber))
                if (Look& look = LookOf(cell); !look.isInFront)
                    look.color = isSelected ? SELECTED_COLOR : look.defaultColor;
    };
    tintUnpainted(selectedNumber_, false);
    selectedNumber_ = number;
    tintUnpainted(number, true);
    Changed();
}

void CellBoard::Paint(Cell cell) {
    Look& look = LookOf(cell);
    look.color = grid_.ColorAt(cell) & RGB;
    look.state = State::PAINTED;
    look.isInFront = true;
    look.alpha = 1;
    Changed();
}

void CellBoard::PaintWrongly(Cell cell, Color color) {
    Look& look = LookOf(cell);
    look.color = color;
    look.state = State::WRONG;
    look.isInFront = true;
    Changed();
}

bool CellBoard::isPaintedWrongly(Cell cell, Color color) const {
    return LookOf(cell).state == State::WRONG && LookOf(cell).color == color;
}

void CellBoard::Return(Cell cell) {
    Look& look = LookOf(cell);
    look.color = look.defaultColor;
    look.state = State::UNPAINTED;
    look.isInFront = false;
    look.alpha = 1;
    Changed();
}

void CellBoard::ClearLook() {
    for (Look& look : looks_) {
        look.color = look.defaultColor;
        look.state = State::UNPAINTED;
    }
    Changed();
}

void CellBoard::ReturnAll() {
    ClearLook();
    for (Look& look : looks_)
        look.isInFront = false;
}

void CellBoard::SetNumbersAlpha(double alpha) {
    numbersAlpha_ = std::clamp(alpha, 0.0, 1.0);
    Changed();
}

void CellBoard::SetCellAlpha(Cell cell, double alpha) {
    LookOf(cell).alpha = float(alpha);
    Changed();
}

Rectangle CellBoard::BoundsThrough(const Matrix& matrix) const {
    return matrix.Apply(Rectangle{0, 0, double(grid_.columnCount() * CELL_SIZE), double(grid_.rowCount() * CELL_SIZE)});
}

bool CellBoard::hasNumber(const Look& look) const {
    return look.number != 0 && look.state != State::PAINTED && (!isHidden_ || look.number == selectedNumber_);
}

/// Dots and numbers come after all squares, so that everything has the same texture and stays together.
void CellBoard::Draw(Painter& painter) {
    const double farAlpha = std::clamp(1 - 3 * numbersAlpha_, 0.0, 1.0);   // of what gives way to the numbers
    const double othersAlpha = isHidden_ ? 0 : farAlpha;
    const auto forEachCell = [&](auto draw) {
        for (int column = 0, index = 0; column < grid_.columnCount(); ++column)
            for (int row = 0; row < grid_.rowCount(); ++row, ++index)
                draw(looks_[std::size_t(index)], Point{(column + 0.5) * CELL_SIZE, (row + 0.5) * CELL_SIZE});
    };
    const auto drawSquare = [&](const Texture& texture, Point center, Color color, double alpha) {
        if (alpha > 0)
            painter.DrawSprite(texture, center, {CELL_SIZE, CELL_SIZE}, 0,
                               {RedOf(color) / 255.0F, GreenOf(color) / 255.0F, BlueOf(color) / 255.0F, float(alpha)});
    };
    forEachCell([&](const Look& look, Point center) {
        const bool isSeen = look.isInFront || (look.number == selectedNumber_ && look.number != 0);
        drawSquare(*square_, center, look.color, look.alpha * (isSeen ? 1 : othersAlpha));
    });
    if (farAlpha > 0)
        forEachCell([&](const Look& look, Point center) {
            if (!look.isInFront && look.color == SELECTED_COLOR)
                drawSquare(*dot_, center, WHITE, farAlpha);
        });
    if (numbersAlpha_ > 0)
        forEachCell([&](const Look& look, Point center) {
            if (hasNumber(look))
                drawSquare(*numbers_[std::size_t(look.number)], center, WHITE, numbersAlpha_);
        });
}

}   // namespace QuillamoreApp
