/*
 * Draws a picture that swings endlessly between two scales and passes taps to the tracker it was
 * given. AddSceneObject makes the image and its tween together, and RemoveSceneObject ends both.
 */
#include "Brastel/IconsControls/NewResizedIconControl.h"

#include "Brastel/SceneInterface/Scene.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"

namespace Brastel {

NewResizedIconControl::NewResizedIconControl(const XmlElement& xml, Scene& scene,
                                             std::unique_ptr<ButtonClickTracker> tracker, double from, double to,
                                             double seconds)
    : IconBaseControl(scene),
      picture_(IconPicture::ForPulse(xml, scene, from, to)),
      fromPrecentage_(from),
      toPrecentage_(to),
      TWEEN_DURATION(seconds),
      buttonClickTracker_(std::move(tracker)) {}

void NewResizedIconControl::AddSceneObject() {
    RemoveSceneObject();
    image_ = picture_.MakeImage();
    scene().stage().AddChild(image_);
    if (!isAnimationEnabled())
        return;
    // With the pivot in the middle the picture grows and shrinks around its centre and not around
    // a corner.
    image_->AlignPivot(0.5, 0.5);
    // The shares apply to the scale the image already has: at 0.5, with 0.9 and 1.1, it swings
    // between 0.45 and 0.55.
    const double scale = image_->scale();
    image_->SetScale(scale * fromPrecentage_);
    CentralAnimator().Animate(*image_, TWEEN_DURATION).ScaleTo(scale * toPrecentage_).Repeat(Tween::ENDLESS).Reverse();
}

void NewResizedIconControl::AddEventsListners() {
    if (image_)
        buttonClickTracker_->StartTracking(image_);
}

void NewResizedIconControl::RemoveSceneObject() {
    const Ref<Image> image = std::exchange(image_, nullptr);
    if (!image)
        return;
    // The tween repeats for ever and would not end by itself when the image leaves the stage.
    CentralAnimator().RemoveTweensOf(*image);
    image->RemoveFromParent();
}

}   // namespace Brastel
