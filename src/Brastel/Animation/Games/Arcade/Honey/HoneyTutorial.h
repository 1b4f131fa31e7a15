#pragma once

#include "Brastel/Animation/Games/Arcade/Honey/BasketBee.h"
#include "Brastel/Controls/HintManager.h"

#include <optional>

namespace Brastel {

/// Teaches a child to steer, once on a device: a hand presses the right half until the bee has gone there, then the
/// left.
class HoneyTutorial {
public:
    HoneyTutorial(Visit& visit, GameAtlas& atlas, const DisplayObject& bee);

    bool isTutorialRun() const { return isTutorialRun_; }   // it was needed when this visit began
    bool isDone() const { return !step_; }

    void TweenTutorial();     // shows the step that is due, if any
    void StopHintManager();   // hides it
    void SideTouched(BasketBee::Side side);

private:
    void GrayHalfScreen(Point hand);

    Visit& visit_;
    GameAtlas& atlas_;
    const DisplayObject& bee_;
    bool isTutorialRun_;
    std::optional<BasketBee::Side> step_;
    HintManager hand_;
    Ref<Container> shading_;
};

}   // namespace Brastel
