#pragma once

#include "Brastel/Animation/MiniGame/Visit.h"
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"

namespace Brastel {

/// The cook, who watches from behind the table. A game without figures does without him.
///
/// His figure is drawn in the coordinates of the backgrounds, round their middle: so he is at the table's edge on any
/// screen.
class PizzaCook {
public:
    PizzaCook(Visit& visit, SkeldaGroupLoader* figures);

    void StandOn(const Ref<DisplayObject>& backdrop);   // directly above it; without one he is away
    void Act(const std::string& motion);                // once, and then he watches again

private:
    Ref<SkeldaSprite> figure_;
};

}   // namespace Brastel
