/*
 * Puts a count in the middle of a tinted square image: Show sets the tint and the colour of the
 * digits, and SetCount replaces the number alone, in the colour last chosen.
 */
#include "QuillamoreApp/Board/LeftColors.h"

#include "Brastel/Utils/Utils.h"
#include "QuillamoreApp/Board/CellBoard.h"

#include <algorithm>

namespace QuillamoreApp {
namespace {

constexpr double SIZE = 100;
constexpr double DIGITS_WIDTH = 68;   // at most
constexpr double DIGITS_HEIGHT = 46;
constexpr Color INK = 0x4A2B63;

}   // namespace

LeftColors::LeftColors(Ref<Texture> background, std::vector<Ref<Texture>> digits)
    : digits_(std::move(digits)), background_(Create<Image>(std::move(background))) {
    SetName("left_colors");
    SetTouchable(false);
    background_->SetWidth(SIZE);
    background_->SetHeight(SIZE);
    AddChild(background_);
}

void LeftColors::Show(int count, Color paint) {
    constexpr int BRIGHT = 160;
    background_->SetColor(paint & WHITE);
    // White digits stand on a paint whose grey is below 160, INK on a brighter one.
    digitsColor_ = RedOf(CellBoard::GrayOf(paint, 0)) < BRIGHT ? WHITE : INK;
    SetCount(count);
}

void LeftColors::SetCount(int count) {
    if (number_)
        number_->RemoveFromParent();
    number_ = Utils::Number2Image(std::to_string(count), digits_, digitsColor_);
    number_->AlignPivot(0.5, 0.5);
    // The smaller ratio keeps both sides within the limits: digits 136 wide and 46 high are
    // halved.
    number_->SetScale(std::min(DIGITS_WIDTH / number_->width(), DIGITS_HEIGHT / number_->height()));
    number_->SetPosition({SIZE / 2, SIZE / 2});
    AddChild(number_);
}

}   // namespace QuillamoreApp
