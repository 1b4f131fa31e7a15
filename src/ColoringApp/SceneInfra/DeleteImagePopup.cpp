/*
 * Shows a yes/no dialog built from an inline XML layout, and hands the tapped answer to one of two
 * callbacks once the dialog has been closed.
 */
#include "ColoringApp/SceneInfra/DeleteImagePopup.h"

namespace ColoringApp {

constexpr const char* LAYOUT = R"(
<delete_image_popup mode="relative" x="84" y="525">
    <object name="delete_picture" x="0" y="0" width="600" height="230"/>
    <object name="yes" x="42.075" y="114.575" width="130" height="72"/>
    <object name="no" x="418.325" y="117.725" width="130" height="72"/>
</delete_image_popup>)";

DeleteImagePopup::DeleteImagePopup(TextureAtlas* atlas, Callback onDelete, Callback onCancel)
    : dialog_(XmlElement::Parse(LAYOUT)) {
    if (atlas)
        atlas_ = *atlas;
    dialog_.Init({{"yes", [this, onDelete = std::move(onDelete)] { Answer(onDelete); }},
                  {"no", [this, onCancel = std::move(onCancel)] { Answer(onCancel); }}});
}

void DeleteImagePopup::Show() {
    dialog_.SetAtlas(atlas_.get());
    dialog_.ShowDialog();
}

void DeleteImagePopup::Answer(const Callback& answer) {
    // A copy, because the reference points into a handler given to the dialog; the answer can then
    // be called whatever closing does to that handler.
    const Callback call = answer;
    dialog_.CloseDialog();
    call();
}

}   // namespace ColoringApp
