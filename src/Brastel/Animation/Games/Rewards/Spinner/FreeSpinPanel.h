#pragma once

#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Brastel/Animation/MiniGame/Visit.h"

#include <array>

namespace Brastel {

/// Tells how long it is until the next free spin, in hours, minutes and seconds. It is hidden at first.
class FreeSpinPanel {
public:
    FreeSpinPanel(Visit& visit, GameAtlas& atlas, Point middle);

    void SetVisible(bool isVisible) { panel_->SetVisible(isVisible); }
    void updateTime(double remainingMs);

private:
    void LayOutRow();

    GameAtlas& atlas_;
    double gap_;
    Ref<Container> panel_ = Create<Container>();
    Ref<Image> board_;
    Ref<Container> row_ = Create<Container>();   // hours, dots, minutes, dots, seconds
    std::array<std::uint32_t, 3> shown_{};
};

}   // namespace Brastel
