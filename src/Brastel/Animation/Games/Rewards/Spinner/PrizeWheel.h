#pragma once

#include "Brastel/Animation/Games/Rewards/Spinner/Prizes.h"
#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Brastel/Animation/MiniGame/Visit.h"

#include <vector>

namespace Brastel {

/// The wheel itself, in the top right corner: its prizes in a new order, the rim with its lights, and the pointer.
class PrizeWheel {
public:
    PrizeWheel(Visit& visit, GameAtlas& atlas, Ref<Texture> face, Ref<Texture> rim);

    /// Many times round, ever more slowly, until that prize lies under the pointer. It ticks once a round.
    void TurnTo(const Prize& prize, SoundId tick, Callback onStop);
    Point pointerTip() const;
    double bottom() const { return bottom_; }   // of the room that it claims

private:
    Ref<Image> AddCentred(Container& parent, Ref<Image> picture, Point place) const;
    void AddLights(double radius);
    void AddArcs(double radius);
    void AddPointer();

    Visit& visit_;
    GameAtlas& atlas_;
    Point centre_;
    Ref<Container> wheel_ = Create<Container>();
    double rimRadius_ = 0;
    double bottom_ = 0;
    std::vector<const Prize*> arcs_;   // clockwise; at rest the first one lies 30° below the right
    int currentArc_ = 3;               // under the pointer
};

}   // namespace Brastel
