/*
 * Provides the basket and the draggable cloth that the phases build their scenes from. A basket
 * stacks its back, a masked pile and its front, and the pile can be taken out and put back. A
 * cloth wraps an image from a layer: a touch first runs Lift, which remembers where it was, and
 * then the phase's handler, which may later call GoBack or FallInto.
 */
#include "Brastel/Animation/Games/Care/Laundry/LaundryThings.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Core/EffectChance.h"
#include "Platform/Device/Application.h"

#include <array>

namespace Brastel {
namespace {

constexpr Color BLINK_GREY = 0xC0C0C0;
constexpr double BLINK_SECONDS = 0.6;
constexpr double BELOW_CLOTHES = 0.62;   // of a basket's height

}   // namespace

LaundryBasket::LaundryBasket(const LaundryLayer& layer, ClothKind kind, Ref<Texture> mask, MaskOn maskOn)
    : front_(layer[BasketWord(kind) + "_basket_up"]) {
    const Ref<Image> back = layer[BasketWord(kind) + "_basket_down"];
    // Measured while the back still hangs in its layer. The basket then uses these numbers as its
    // own coordinates.
    place_ = back->StageBounds();
    const Rectangle covered = maskOn == MaskOn::BACK ? place_ : front_->StageBounds();
    mask_ = Utils::CreateImage(std::move(mask), covered.x, covered.y, covered.width, covered.height);
    mask_->SetTouchable(false);
    back->SetVisible(true);
    front_->SetVisible(true);
    SetName(BasketWord(kind) + "_basket");
    content_->SetName("pile");
    AddChild(back);
    AddChild(front_);
    PutBackContent();
}

// The result is in the basket's coordinates. With lower 0.2 and a height of 242 it lies 24.2 to
// 72.6 below the middle.
Point LaundryBasket::SomewhereInside(double lower) const {
    return place_.center() +
           Point{RandomBetween(-0.1, 0.1) * place_.width, (lower + RandomBetween(-0.1, 0.1)) * place_.height};
}

Point LaundryBasket::HintPoint() const {
    // Goes through LocalToStage because the basket may have moved since place_ was measured.
    return LocalToStage({place_.center().x, place_.y + BELOW_CLOTHES * place_.height});
}

void LaundryBasket::TakeOutContent(Container& newParent) {
    mask_->RemoveFromParent();
    // The mask stays behind with the basket, so the pile must let go of it before it moves
    // elsewhere.
    content_->SetMask(nullptr);
    Utils::ChangeParent(*content_, newParent);
}

void LaundryBasket::PutBackContent() {
    AddBelow(mask_, *front_);
    AddBelow(content_, *front_);
    content_->SetScale(1);
    // With the position equal to the pivot and the scale at 1, the pile's coordinates match the
    // basket's again, whatever pivot was set while it was out.
    content_->SetPosition({content_->pivotX(), content_->pivotY()});
    content_->SetMask(mask_);
}

// The initialisers read image_, not the parameter, which has been moved from by then; image_ must
// therefore stay the first member.
LaundryCloth::LaundryCloth(Ref<Image> image, Container& scene, Animator& clock, Handler onLift, Handler onDrop)
    : image_(std::move(image)),
      scene_(scene),
      clock_(clock),
      layoutScale_{image_->scaleX(), image_->scaleY()},
      tint_(image_->color()),
      tracker_(
          [this, onLift] {
              // Lift comes before the handler, so the phase finds the cloth upright, at full size
              // and on top of the scene.
              Lift();
              onLift(*this);
          },
          [this, onDrop] { onDrop(*this); }) {
    image_->AlignPivot(0.5, 0.5);
    image_->SetVisible(true);
    image_->LimitTouchesToShape();
    SetDraggable(true);
}

void LaundryCloth::SetDraggable(bool isDraggable) {
    isDraggable ? tracker_.StartTracking(image_) : tracker_.StopTracking();
    image_->SetTouchable(isDraggable);
}

void LaundryCloth::FallInto(const LaundryBasket& basket, double lower) {
    constexpr std::array TURNS{-0.4, -0.25, 0.25, 0.4};
    image_->SetPosition(basket.SomewhereInside(lower));
    image_->SetRotation(EffectRandomElement(TURNS));
    basket.content()->AddChild(image_);
}

void LaundryCloth::Lift() {
    CentralAnimator().RemoveTweensOf(*image_);   // a quick finger finds it still popping in
    // A pop-in that was cut short would leave the cloth too small, hence the scale noted at
    // construction.
    image_->SetScaleX(layoutScale_.x);
    image_->SetScaleY(layoutScale_.y);
    // Noted before the change of parent, in the old parent's coordinates. GoBack therefore needs a
    // parent with the same coordinates.
    start_ = image_->position();
    startRotation_ = image_->rotation();
    image_->SetRotation(0);
    scene_.AddChild(image_);
    StopTweenClotheColor();
}

void LaundryCloth::GoBack(Container& parent) {
    image_->SetPosition(start_);
    image_->SetRotation(startRotation_);
    parent.AddChild(image_);
}

void LaundryCloth::StartTweenClotheColor() {
    // A second call while it blinks changes nothing, so there is one endless tween at most and
    // StopTweenClotheColor can end it.
    if (!blink_)
        blink_ = Ref(clock_.Animate(*image_, BLINK_SECONDS).Tint(BLINK_GREY).Repeat(Tween::ENDLESS).Reverse());
}

void LaundryCloth::StopTweenClotheColor() {
    clock_.Remove(std::exchange(blink_, nullptr));
    // The tween may stop halfway to grey, so the first colour is set again.
    image_->SetColor(tint_);
}

}   // namespace Brastel
