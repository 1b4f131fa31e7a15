#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/DisplayObject.h"

namespace Brastel {

/// Ready-made motions for anything on the screen.
///
///     AnimationColllection::PumpForever(*playButton, 1.1);
class AnimationColllection {
public:
    /// Rolls one turn towards `targetX` and back, in two seconds.
    static void RollForthAndBack(DisplayObject& object, double targetX, Callback onComplete = nullptr);
    static void PumpForever(DisplayObject& object, double factor = 1.2, double period = 0.75);
};

}   // namespace Brastel
