/*
 * Wraps the animated figure: its motions, its foam and the clothes in its slots. The state lives
 * in the shared sprite and not in Pet, which is why even the methods that change it are const.
 */
#include "Brastel/Animation/Games/Care/AnimalWasher/Pet.h"

#include <stdexcept>

namespace Brastel::PetCare {
namespace {

constexpr double BLEND_SECONDS = 0.15;   // from one motion into the next

}   // namespace

Pet::Pet(Ref<SkeldaSprite> figure, double scale) : sprite_(std::move(figure)) {
    sprite_->SetScale(scale);
    sprite_->SetTouchable(false);
    sprite_->rigView().SetSlotAnchor("hat", {0.5, 1});
    for (const Ref<Image>& patch : FoamPatches())
        patch->SetAlpha(0);
    for (const char* const kind : KINDS)
        TakeOff(kind);
}

void Pet::Play(const std::string& animation) const {
    sprite_->PlayAnimation(animation, SkeldaSprite::ENDLESS, 1, false, BLEND_SECONDS);
}

Pet::Motion Pet::PlayOnce(const std::string& animation, double speed) const {
    return sprite_->PlayAnimation(animation, 1, speed, true, BLEND_SECONDS / speed);
}

Image& Pet::Slot(const std::string& name) const {
    if (Image* const slot = sprite_->GetDisplay(name))
        return *slot;
    throw std::out_of_range("The figure " + sprite_->id() + " has no slot " + name);
}

std::vector<Ref<Image>> Pet::FoamPatches() const {
    std::vector<Ref<Image>> patches;
    for (const std::string& name : sprite_->rigView().SlotNames())
        if (name.find("bubbles_white") != std::string::npos)
            patches.emplace_back(Slot(name));
    return patches;
}

// The slot's name is the only record of what is worn, and Worn reads it back. A null picture hides
// the slot, but the name is still set, which is how TakeOff leaves "none" there.
void Pet::Wear(const std::string& kind, const std::string& item, Ref<Texture> picture) const {
    Image& slot = Slot(kind);
    slot.SetAlpha(picture ? 1 : 0);
    slot.SetName(item);
    slot.SetTexture(std::move(picture));
}

void Pet::TakeOff(const std::string& kind) const {
    Wear(kind, "none", nullptr);
}

}   // namespace Brastel::PetCare
