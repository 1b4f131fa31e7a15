#include "Brastel/Controls/ProgressBar.h"

#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"

#include <algorithm>

namespace Brastel {

ProgressBar::ProgressBar(double width, double height, std::uint32_t steps, Ref<Texture> foreground,
                         Ref<Texture> background, Ref<Texture> stroke, bool isMasked)
    : width_(width), steps_(steps), isMasked_(isMasked) {
    const auto holder = isMasked ? Create<Container>() : Ref<Container>(*this);
    const auto add = [&](const Ref<Texture>& texture) {
        const Ref<Image> image = holder->AddImage(texture, {0, 0});
        image->SetWidth(width);
        image->SetHeight(height);
        return image;
    };
    background_ = add(background);
    background_->SetName("bg");
    foreground_ = add(foreground);
    foreground_->SetName("fg");
    if (stroke)
        add(stroke);
    if (isMasked) {
        const auto shape = Create<Image>(background);
        shape->SetWidth(width);
        shape->SetHeight(height);
        holder->SetMask(shape);
        AddChild(holder);
        foreground_->SetX(-width);
    } else {
        foreground_->SetWidth(0);
    }
}

void ProgressBar::Increment(std::uint32_t steps, Callback onOverflow) {
    value_ += steps;
    if (value_ > steps_)
        CallOnce(onOverflow);
    ShowValue();
}

void ProgressBar::Decrement(std::uint32_t steps) {
    if (value_ == 0)
        return;
    value_ -= std::min(steps, value_);
    if (value_ <= steps_)
        ShowValue();
}

void ProgressBar::ShowValue() {
    const double filled = width_ * std::min(value_, steps_) / std::max(steps_, 1u);
    if (!useTweens) {
        isMasked_ ? foreground_->SetX(filled - width_) : foreground_->SetWidth(filled);
        return;
    }
    Tween& tween = Application::instance().animator().Animate(*foreground_, tweenTimeout);
    isMasked_ ? tween.X(filled - width_) : tween.Width(filled);
}

Rectangle ProgressBar::BoundsThrough(const Matrix& matrix) const {
    return background_ ? background_->BoundsThrough(background_->ToParent().Then(matrix)) : Rectangle{};
}

}   // namespace Brastel
