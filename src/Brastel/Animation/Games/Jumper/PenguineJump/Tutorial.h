#pragma once

#include "Brastel/Animation/Games/Jumper/Views/JumperGameInfo.h"
#include "Brastel/Animation/Games/Jumper/World/World.h"
#include "Brastel/Controls/HintManager.h"

namespace Brastel::Jumping {

/// Teaches one half of the screen: a hand presses on it, and a shade spreads over it.
class Tutorial {
public:
    Tutorial(const JumperGameInfo& info, Container& parent, Side side);
    ~Tutorial() { layer_->RemoveFromParent(); }

    Side side() const { return side_; }
    void SetPaused(bool isPaused) { isPaused ? hand_.Pause() : hand_.Resume(); }

private:
    void GrayHalfScreen(const JumperGameInfo& info, Point point);

    Side side_;
    Ref<Container> layer_ = Create<Container>();
    HintManager hand_;
};

}   // namespace Brastel::Jumping
