/*
 * A two-faced button whose look comes from IsOnIconVisible, which the derived class answers. A tap
 * runs the callback that changes the setting and then asks again, so the button keeps no setting
 * of its own.
 */
#include "Brastel/IconsControls/OnOffButtonControl.h"

#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {
namespace {

IconPicture Face(const XmlElement& xml, Scene& scene, const std::string& face) {
    // For "on" this reads on_file and on_name; with a spritesheet the file stays empty and the
    // name picks the picture.
    return {xml, scene, xml.Has("spritesheet_id") ? "" : xml.Text(face + "_file"), xml.Text(face + "_name")};
}

}   // namespace

OnOffButtonControl::OnOffButtonControl(const XmlElement& xml, Callback onButtonClick, Scene& scene)
    : IconBaseControl(scene),
      onButtonClick_(std::move(onButtonClick)),
      on_(Face(xml, scene, "on")),
      off_(Face(xml, scene, "off")) {}

void OnOffButtonControl::AddSceneObject() {
    RemoveSceneObject();
    button_ = Create<ToggleButton>(off_.texture(), on_.texture());
    button_->SetSmoothing(Smoothing::TRILINEAR);
    // Both faces share the place and size of the "on" picture, so width() and UpdateDim use on_ as
    // well.
    on_.dimensions.InitDisplayObjectDims(*button_);
    scene().stage().AddChild(button_);
    UpdateImagesState();
}

void OnOffButtonControl::AddEventsListners() {
    if (button_)
        clickTracker_.StartTracking(button_);
}

/// The click comes last, so that switching the sounds off is silent and switching them on is heard.
void OnOffButtonControl::ButtonClicked(DisplayObject*) {
    // Runs before UpdateImagesState, which would otherwise show the setting from before the tap.
    if (onButtonClick_)
        onButtonClick_();
    UpdateImagesState();
    scene().gameInfo().soundMngr().PlayClickSound();
}

void OnOffButtonControl::UpdateImagesState() {
    if (button_)
        button_->SetSelected(IsOnIconVisible());
}

void OnOffButtonControl::UpdateDim(const AssetDimensions& dimensions) {
    // Stored even without a button, so that the next AddSceneObject starts from it.
    on_.dimensions = dimensions;
    if (button_)
        dimensions.InitDisplayObjectDims(*button_);
}

void OnOffButtonControl::RemoveSceneObject() {
    if (const Ref<ToggleButton> button = std::exchange(button_, nullptr))
        button->RemoveFromParent();
}

}   // namespace Brastel
