/*
 * Puts the picture into a container and lets an endless, reversing tween change the container's
 * scale. AddSceneObject builds both and starts the breathing; with a resize time set, StartTween
 * and StopTween then schedule each other through CallLater until RemoveSceneObject releases the
 * pending call. InitAnimationParameters belongs before AddSceneObject, which reads the start
 * delay.
 */
#include "Brastel/IconsControls/ResizedIconControl.h"

#include "Brastel/SceneInterface/Scene.h"
#include "Platform/Device/Application.h"

#include <stdexcept>

namespace Brastel {

ResizedIconControl::ResizedIconControl(const XmlElement& xml, Scene& scene, std::unique_ptr<ButtonClickTracker> tracker,
                                       double from, double to, double seconds, const std::string& transition)
    : IconBaseControl(scene),
      picture_(IconPicture::ForPulse(xml, scene, from, to)),
      fromPrecentage_(from),
      toPrecentage_(to),
      TWEEN_DURATION(seconds),
      transition_(EasingByName(transition)),
      buttonClickTracker_(std::move(tracker)) {}

void ResizedIconControl::InitAnimationParameters(double total, double start, double resize) {
    const bool isAlways = total == 0 && start == 0 && resize == 0;
    // With a one-second tween, total 10, start 2 and resize 3 pass: it breathes from 2 to 5
    // seconds, rests for 7 and begins again at 12. A start of 8 would throw, since 8 + 3 is more
    // than 10.
    if (!isAlways && (start + resize > total || resize < TWEEN_DURATION))
        throw std::invalid_argument("Invalid configuration!!!");
    totalAnimationTime_ = total;
    startAnimationTime_ = start;
    resizeTime_ = resize;
}

void ResizedIconControl::AddSceneObject() {
    RemoveSceneObject();
    image_ = picture_.MakeImage();
    // Half the size to the left and up brings the middle of the picture to the container's origin;
    // PlaceSprite adds the same half again to the container's position.
    image_->SetPosition({-picture_.dimensions.width / 2, -picture_.dimensions.height / 2});
    sprite_ = Create<Container>();
    sprite_->AddChild(image_);
    sprite_->SetScale(fromPrecentage_);
    PlaceSprite();
    scene().stage().AddChild(sprite_);
    if (!isAnimationEnabled())
        return;
    if (startAnimationTime_ > 0)
        CallLater(&ResizedIconControl::StartTween, startAnimationTime_);
    else
        StartTween();
}

void ResizedIconControl::AddEventsListners() {
    if (!sprite_)
        return;
    image_->SetTexture(picture_.texture());   // a new language has brought another one
    buttonClickTracker_->StartTracking(sprite_);
}

/// From the scale at which the last one was stopped to the end that is further away: else it might hardly move.
void ResizedIconControl::StartTween() {
    const double scale = sprite_->scale();
    // Between 0.9 and 1.1, a breath stopped at 1.05 has 0.05 to go up and 0.15 down, so it shrinks
    // first. A fresh sprite at 0.9 grows.
    const bool isSmall = toPrecentage_ - scale >= scale - fromPrecentage_;
    tween_ = Create<Tween>(*sprite_, TWEEN_DURATION, transition_);
    tween_->ScaleTo(isSmall ? toPrecentage_ : fromPrecentage_).Repeat(Tween::ENDLESS).Reverse();
    CentralAnimator().Add(tween_);
    // A resize time of 0 schedules no stop, so the tween runs until the object is removed.
    if (resizeTime_ > 0)
        CallLater(&ResizedIconControl::StopTween, resizeTime_);
}

void ResizedIconControl::StopTween() {
    CentralAnimator().Remove(tween_);
    CallLater(&ResizedIconControl::StartTween, totalAnimationTime_ - resizeTime_);
}

void ResizedIconControl::CallLater(void (ResizedIconControl::*step)(), double seconds) {
    CentralAnimator().DelayCall(windowCalls_.Bind([this, step] { (this->*step)(); }), seconds);
}

void ResizedIconControl::RemoveSceneObject() {
    // The pending call has to go first: StartTween uses sprite_ without a check, and it is null
    // from here on.
    windowCalls_.Release();
    CentralAnimator().Remove(std::exchange(tween_, nullptr));
    if (const Ref<Container> sprite = std::exchange(sprite_, nullptr))
        sprite->RemoveFromParent();
}

void ResizedIconControl::UpdateX(std::int32_t x) {
    picture_.dimensions.x = x;
    PlaceSprite();
}

void ResizedIconControl::UpdateY(std::uint32_t y) {
    picture_.dimensions.y = y;
    PlaceSprite();
}

void ResizedIconControl::PlaceSprite() {
    const AssetDimensions& place = picture_.dimensions;
    if (sprite_)
        sprite_->SetPosition({place.x + place.width / 2, place.y + place.height / 2});
}

}   // namespace Brastel
