/*
 * Binds a message read from XML to a bubble that it is handed from outside. Show fills the
 * picture, gives it to the bubble and then opens it; Hide clears the flag that lets the next Show
 * through.
 */
#include "Brastel/SceneAnimationInfra/CharacterInfra/MessageBase.h"

#include "Brastel/Utils/Utils.h"

namespace Brastel {

MessageBase::MessageBase(const XmlElement& xml, Ref<Bubble> bubble)
    : name_(xml.Text("name")),
      textureName_(xml.Text("texture_name")),
      sounds_(Utils::Split(xml.Text("sound"))),
      animationName_(xml.Text("animation_name")),
      id_(xml.Text("id")),
      costId_(xml.Text("cost_id")),
      bubble_(std::move(bubble)) {}

bool MessageBase::Show(const TextureAtlas& atlas, bool animate) {
    // Tested and set in one step: a second call before Hide leaves the bubble alone.
    if (std::exchange(isShown_, true))
        return false;
    InitMessageSprite(atlas);
    bubble_->SetContent(picture_);
    bubble_->Show(animate);
    return true;
}

void MessageBase::InitMessageSprite(const TextureAtlas& atlas) {
    // Filled once; later shows keep the first image, whatever atlas they bring.
    if (picture_->childCount() == 0)
        picture_->AddImage(atlas.Find(textureName_), {0, 0});
}

void MessageBase::Hide(bool animate) {
    isShown_ = false;
    bubble_->Hide(animate);
}

}   // namespace Brastel
