/*
 * Shows a value by scaling a mask over a filling of full size; the constructor and SetRange both
 * end in SetValue, which keeps the value in range and sets the mask.
 */
#include "Platform/Widgets/Gauge.h"

#include <algorithm>
#include <stdexcept>

namespace Platform {

Gauge::Gauge(Ref<DisplayObject> background, Ref<DisplayObject> filling, Direction direction) : direction_(direction) {
    area_ = AddChild(std::move(background)).Bounds(this);

    const auto window = Create<Container>();
    AddChild(window);
    window->AddChild(filling);
    filling->SetWidth(area_.width);
    filling->SetHeight(area_.height);
    // Measured after the resizing, so that a pivot or offset of the filling's own is made up for.
    const Rectangle lies = filling->Bounds(this);
    filling->SetPosition(filling->position() + Point{area_.x - lies.x, area_.y - lies.y});

    filled_ = Create<Quad>(area_.width, area_.height);
    filled_->SetPivotY(area_.height);   // it grows from the bottom left
    filled_->SetPosition({area_.x, area_.bottom()});
    window->SetMask(filled_);
    SetValue(minimum_);
}

void Gauge::SetRange(double minimum, double maximum) {
    // The negated test also refuses NaN.
    if (!(minimum < maximum))
        throw std::invalid_argument("A gauge needs a minimum below its maximum");
    minimum_ = minimum;
    maximum_ = maximum;
    SetValue(value_);
}

void Gauge::SetValue(double value) {
    // NaN fails this comparison and becomes the minimum.
    value_ = value > minimum_ ? std::min(value, maximum_) : minimum_;
    // In a range of 20 to 120, a value of 60 gives 40 / 100 = 0.4.
    const double share = (value_ - minimum_) / (maximum_ - minimum_);
    direction_ == Direction::UPWARDS ? filled_->SetScaleY(share) : filled_->SetScaleX(share);
}

}   // namespace Platform
