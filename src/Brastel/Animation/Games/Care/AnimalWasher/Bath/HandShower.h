#pragma once

#include "Brastel/Animation/Games/Care/AnimalWasher/GamePlay.h"
#include "Platform/Display/ParticleSystem.h"

namespace Brastel::PetCare {

/// The shower on its hose, and its water. It lies in a container at the stage's origin.
///
/// The figure has the bone and slot "head", and a chain of bones "hose_0", "hose_1" … from there to the wall.
class HandShower : public Container {
public:
    /// It hangs at the right edge, at that height, and runs. What falls into the drain is not seen.
    HandShower(GamePlay& play, double y, const Rectangle& drain);

    Image& head() const { return *head_; }   // to be dragged
    void MoveBy(Point way);                  // as far as the hose and the screen allow
    void SetKind(const std::string& kind);   // the colour of head and water
    void TurnOff();

private:
    Point Rose() const;   // where the water comes out, on the stage
    void BendHose(Point pull);

    GamePlay& play_;
    Ref<SkeldaSprite> figure_;
    Ref<Image> head_;
    std::vector<Point> hose_;   // its joints at rest
    Point roseAtRest_;
    Ref<Container> water_ = Create<Container>();
    Ref<ParticleSystem> jet_;
};

}   // namespace Brastel::PetCare
