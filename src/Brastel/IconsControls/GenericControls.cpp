/*
 * Runs two controls whose action the scene supplies, a plain button and a switch. Both make their
 * display object anew in AddSceneObject and drop it in RemoveSceneObject, while key, pictures and
 * handler stay with the control.
 */
#include "Brastel/IconsControls/GenericControls.h"

#include "Brastel/IconsControls/IconsControls.h"
#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {

GenericIconControl::GenericIconControl(const XmlElement& xml, Scene& scene)
    : IconBaseControl(scene), key_(IconsControls::KeyOf(xml)), picture_(xml, scene, "", xml.Text("name")) {}

void GenericIconControl::AddSceneObject() {
    // Takes away the image of an earlier call, so that two never stand on the stage.
    RemoveSceneObject();
    image_ = picture_.MakeImage();
    scene().stage().AddChild(image_);
}

void GenericIconControl::AddEventsListners() {
    if (image_)
        tracker_.StartTracking(image_);
}

void GenericIconControl::ButtonClicked(DisplayObject*) {
    scene().gameInfo().soundMngr().PlayClickSound();
    if (!onClick_)
        return;
    ReportButton(key_);
    const Callback call = onClick_;   // it may set another one
    call();
}

void GenericIconControl::RemoveSceneObject() {
    // The member is emptied first, so icon() answers null during the removal and a second call
    // does nothing.
    if (const Ref<Image> image = std::exchange(image_, nullptr))
        image->RemoveFromParent();
}

GenericToggleIcon::GenericToggleIcon(const XmlElement& xml, Scene& scene)
    : IconBaseControl(scene),
      key_(IconsControls::KeyOf(xml)),
      off_(xml, scene, "", xml.Text("off_name")),
      on_(xml, scene, "", xml.Text("on_name")),
      isSticky_(xml.Flag("sticky")) {}

void GenericToggleIcon::AddSceneObject() {
    RemoveSceneObject();
    button_ = Create<ToggleButton>(off_.texture(), on_.texture());
    // Only the dimensions of off_ count; on_ gives no more than its texture.
    off_.dimensions.InitDisplayObjectDims(*button_);
    scene().stage().AddChild(button_);
}

void GenericToggleIcon::AddEventsListners() {
    if (button_)
        tracker_.StartTracking(button_);
}

void GenericToggleIcon::ButtonClicked(DisplayObject*) {
    scene().gameInfo().soundMngr().PlayClickSound();
    if (IsOn() && isSticky_)
        return;
    SetOn(!IsOn());
    // The state is asked again after the change: switching off ends here, and so does a tap
    // without a button_, where SetOn changed nothing. Only a switch to on is reported and acted
    // upon.
    if (!IsOn() || !onToggleOn_)
        return;
    ReportButton(key_);
    const Callback call = onToggleOn_;
    call();
}

void GenericToggleIcon::SetOn(bool isOn) {
    if (button_)
        button_->SetSelected(isOn);
}

void GenericToggleIcon::RemoveSceneObject() {
    if (const Ref<ToggleButton> button = std::exchange(button_, nullptr))
        button->RemoveFromParent();
}

}   // namespace Brastel
