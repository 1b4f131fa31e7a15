/*
 * Keeps one image on the stage and passes its taps to a callback, after the click sound. The image
 * exists from AddSceneObject to RemoveSceneObject, and the tracker can only follow an existing
 * one.
 */
#include "Brastel/IconsControls/SimpleButtonControl.h"

#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {

SimpleButtonControl::SimpleButtonControl(const XmlElement& xml, Callback onButtonClick, Scene& scene)
    : IconBaseControl(scene),
      onButtonClick_(std::move(onButtonClick)),
      picture_(xml, scene, xml.Text("file"), xml.Text("name")) {}

void SimpleButtonControl::AddSceneObject() {
    // Adding twice must not leave the earlier image on the stage.
    RemoveSceneObject();
    image_ = picture_.MakeImage();
    scene().stage().AddChild(image_);
}

void SimpleButtonControl::AddEventsListners() {
    // Listeners may be asked for before the object was added, so the image is made here if need
    // be.
    if (!image_)
        AddSceneObject();
    image_->SetTexture(picture_.texture());   // a new language has brought another one
    buttonClickTracker_.StartTracking(image_);
}

void SimpleButtonControl::ButtonClicked(DisplayObject*) {
    scene().gameInfo().soundMngr().PlayClickSound();
    if (onButtonClick_)
        onButtonClick_();
}

void SimpleButtonControl::RemoveSceneObject() {
    if (const Ref<Image> image = std::exchange(image_, nullptr))
        image->RemoveFromParent();
}

void SimpleButtonControl::UpdateX(std::int32_t x) {
    // The place is stored even without an image, so that x() reports it.
    picture_.dimensions.x = x;
    if (image_)
        image_->SetX(x);
}

void SimpleButtonControl::UpdateY(std::uint32_t y) {
    picture_.dimensions.y = y;
    if (image_)
        image_->SetY(y);
}

}   // namespace Brastel
