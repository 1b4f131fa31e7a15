#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

#include <array>

namespace Brastel::CarRacing {

/// The street: two pages as large as the stage, which follow each other down the screen without a seam.
class Background {
public:
    Background(Visit& visit, GameAtlas& atlas);

    void SetStageHeightTime(double seconds);
    double DyChangePerFrame() const { return dy_; }
    void Step();

private:
    std::array<Ref<Container>, 2> pages_;
    double height_;
    double dy_ = 0;
};

}   // namespace Brastel::CarRacing
