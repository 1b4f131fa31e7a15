#pragma once

#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"

#include <array>
#include <string>
#include <vector>

namespace Brastel::PetCare {

/// The lamb on the screen. Copies are one and the same lamb, which is how it is handed from scene to scene.
class Pet {
public:
    static constexpr std::array KINDS{"hat", "glasses", "buckle"};   // of what it can wear
    using Motion = Ref<const Figure::Performance>;

    Pet(Ref<SkeldaSprite> figure, double scale);   // without foam or clothes; it takes no touches

    const Ref<SkeldaSprite>& sprite() const { return sprite_; }
    SkeldaSprite* operator->() const { return sprite_.get(); }

    void Play(const std::string& animation) const;   // until another one starts
    Motion PlayOnce(const std::string& animation, double speed = 1) const;

    Image& Slot(const std::string& name) const;   // throws when the figure has none
    std::vector<Ref<Image>> FoamPatches() const;
    void Wear(const std::string& kind, const std::string& item, Ref<Texture> picture) const;
    void TakeOff(const std::string& kind) const;
    const std::string& Worn(const std::string& kind) const { return Slot(kind).name(); }   // or "none"

private:
    Ref<SkeldaSprite> sprite_;
};

}   // namespace Brastel::PetCare
