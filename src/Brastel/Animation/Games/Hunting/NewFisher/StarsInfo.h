#pragma once

#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Display/Container.h"

#include <array>

namespace Brastel::NewFisher {

/// A row of three stars, filled from the left.
class StarsInfo : public Container {
public:
    static constexpr int MOST = 3;

    StarsInfo(GameAtlas& atlas, double scale, int fullCount, const std::string& emptyTexture);

    /// The next empty one shrinks away, and a full one lies under it.
    void AddStar(Animator& animator);
    Point LandingPlace() const;   // of a star that is caught, in the row's parent: at first the middle one

private:
    Ref<Image> PutStar(int slot, const std::string& texture);

    GameAtlas& atlas_;
    double size_;
    double spacing_;
    int fullCount_;
    std::array<Ref<Image>, MOST> stars_;
};

}   // namespace Brastel::NewFisher
