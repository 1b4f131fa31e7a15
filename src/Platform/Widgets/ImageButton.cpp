/*
 * Follows one finger from landing to lifting, shrinks the picture while the finger is on it, and
 * calls onPressed_ if it lifts there. Follow keeps the finger's id in finger_, and Show derives
 * the look from isEnabled_.
 */
#include "Platform/Widgets/ImageButton.h"

namespace Platform {

ImageButton::ImageButton(Ref<Texture> up, Callback onPressed, Ref<Texture> disabled)
    : up_(std::move(up)),
      disabled_(std::move(disabled)),
      picture_(AddImage(up_, {})),
      area_(picture_->OwnBounds()),
      onPressed_(std::move(onPressed)) {
    picture_->AlignPivot(0.5, 0.5);
    touches_.Listen(*this);
}

void ImageButton::SetEnabled(bool isEnabled) {
    isEnabled_ = isEnabled;
    // A press under way is forgotten, so lifting that finger later presses nothing.
    finger_.reset();
    Show(false);
}

DisplayObject* ImageButton::HitTest(Point local) {
    return visible() && touchable() && isMaskHit(local) && area_.Contains(local) ? this : nullptr;
}

void ImageButton::Follow(const TouchEvent& event) {
    if (const Touch* const began = event.TouchOn(*this, TouchPhase::BEGAN); began && isEnabled_ && !finger_)
        finger_ = began->id;
    if (!finger_)
        return;
    // A finger that is missing from the event gives null and is dropped without a press.
    const Touch* const touch = event.TouchWithId(*finger_);
    const bool isOnIt = touch && !touch->isCancelled && area_.Contains(touch->PositionIn(*this));
    if (touch && touch->phase != TouchPhase::ENDED)
        return Show(isOnIt);
    finger_.reset();
    Show(false);
    // A copy is called, so it stays whole even if the listener gets rid of the button.
    if (const Callback tell = onPressed_; tell && isOnIt)
        tell();
}

void ImageButton::Show(bool isDown) {
    constexpr double SCALE_WHEN_DOWN = 0.9;
    constexpr double ALPHA_WHEN_DISABLED = 0.5;
    picture_->SetTexture(isEnabled_ || !disabled_ ? up_ : disabled_);
    picture_->SetAlpha(isEnabled_ || disabled_ ? 1 : ALPHA_WHEN_DISABLED);
    picture_->SetScale(isDown ? SCALE_WHEN_DOWN : 1);
}

}   // namespace Platform
