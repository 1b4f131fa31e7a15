#include "QuillamoreApp/Board/LeftColors.h"

#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace QuillamoreApp {
namespace {

constexpr double SIZE = 100;
constexpr double DIGITS_SIZE = 40;   // of the longer side

}   // namespace

LeftColors::LeftColors(Ref<Texture> background, std::vector<Ref<Texture>> digits)
    : digits_(std::move(digits)), background_(Create<Image>(std::move(background))) {
    SetName("left_colors");
    SetTouchable(false);
    background_->SetWidth(SIZE);
    background_->SetHeight(SIZE);
    background_->SetAlpha(0.5);
    AddChild(background_);
}

void LeftColors::SetCount(int count) {
    if (count == count_)
        return;
    count_ = count;
    if (number_)
        number_->RemoveFromParent();
    number_ = Utils::Number2Image(std::to_string(count), digits_, fgColor_);
    number_->AlignPivot(0.5, 0.5);
    number_->SetScale(DIGITS_SIZE / std::max(number_->width(), number_->height()));
    number_->SetPosition({SIZE / 2, SIZE / 2});
    AddChild(number_);
}

}   // namespace QuillamoreApp
