#include "Brastel/Animation/Games/Hunting/FisherScene/PondFish.h"

#include "Brastel/Utils/Utils.h"

namespace Brastel {

PondFish::PondFish(int identity, const Ref<Texture>& picture, const Ref<Texture>& content, double length, Water water)
    : identity_(identity), water_(water), picture_(AddImage(picture, {})) {
    SetName(std::to_string(identity));
    picture_->AlignPivot(0.5, 0.5);
    picture_->SetPosition({});
    picture_->SetScale(length / picture->width());
    if (!content)
        return;
    const Ref<Image> carried = AddImage(content, {});
    carried->SetAlpha(0.8);
    carried->SetScale(0.4 * girth() / content->height());
    Utils::CenterAt(*carried, {});
}

void PondFish::Swim(bool isRightwards) {
    const double way = isRightwards ? water_.width - x() + length() / 2 : x() + length() / 2;
    Face(isRightwards);
    water_.time.Animate(*this, water_.crossingSeconds * way / water_.width)
        .X(isRightwards ? water_.width - length() / 2 : length() / 2)
        .OnComplete([this, isRightwards] { Swim(!isRightwards); });
}

void PondFish::Face(bool isRightwards) {
    picture_->SetScaleX(isRightwards ? picture_->scaleY() : -picture_->scaleY());
}

void PondFish::Wiggle() {
    water_.time.RemoveTweensOf(*this);
    water_.time.Animate(*this, 0.1).X(x() - 20).Repeat(20).Reverse();
}

void PondFish::HangNoseUp() {
    water_.time.RemoveTweensOf(*this);
    Face(true);
    SetRotation(-PI / 2);
}

}   // namespace Brastel
