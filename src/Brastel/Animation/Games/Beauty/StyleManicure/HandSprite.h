#pragma once

#include "Brastel/Animation/Games/Beauty/NailEditor/Finger.h"
#include "Brastel/Animation/MiniGame/Visit.h"

namespace Brastel {

/// The hand in the salon with its five nails. Rings pulse on those that still want something done.
class HandSprite : public Container {
public:
    HandSprite(Visit& visit, GameAtlas& atlas, Ref<Texture> hand);

    const Image& Hand() const { return *hand_; }
    void UpdateHand(Ref<Texture> hand) { hand_->SetTexture(std::move(hand)); }
    void UpdateNails(const HandFingers& fingers);   // also leaves their pictures in the cache
    void AddHints(const HandFingers& fingers);

    std::function<void(std::uint32_t nailNumber)> NailClickHandler;
    NailType HintShowPhase = NailType::BROKEN;

private:
    Ref<Container> NewNail(const Nails::Finger& finger) const;
    void AddMark(const DisplayObject& nail, double alpha, double size, Easing easing);

    Visit& visit_;
    GameAtlas& atlas_;
    Ref<Image> hand_;
    Ref<Container> nails_ = Create<Container>();
    Ref<Container> marks_ = Create<Container>();
};

}   // namespace Brastel
