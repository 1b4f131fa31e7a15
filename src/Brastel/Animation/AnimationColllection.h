#pragma once

#include "Brastel/Names.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Display/DisplayObject.h"

namespace Brastel {

/// Ready-made motions for anything on the screen.
///
///     AnimationColllection::PumpForever(animator(), *playButton, 1.1);
///
/// Each runs on the animator that it is given, and so pauses and ends with that. All but ExitScreen move the object's
/// pivot, without moving its picture. A `targetX` is the x that the object would have there with the pivot it has now.
class AnimationColllection {
public:
    /// Crouches, leaps to the top edge of its parent, and crouches again. `onComplete` comes after three seconds.
    static void Jump(Animator& animator, DisplayObject& object, Callback onComplete = nullptr);
    /// Falls until its top is at `y`, and bounces. Without `isTimeProportional` it does both at once, in a fixed time.
    static void JumpDown(Animator& animator, DisplayObject& object, double y, Callback onComplete = nullptr,
                         bool isTimeProportional = true);

    /// Rolls one turn towards `targetX` and back, in two seconds, and gets its pivot back.
    static void RollForthAndBack(Animator& animator, DisplayObject& object, double targetX,
                                 Callback onComplete = nullptr);
    /// Rolls there in whole turns, at a speed that would cross the screen in `fullScreenTime`.
    static void RollForth(Animator& animator, DisplayObject& object, double targetX, double fullScreenTime,
                          Callback afterTwoSeconds = nullptr, Callback onEnd = nullptr);
    /// Leaves to the right; with `loop` it comes in again from the left, for ever.
    static void ExitScreen(Animator& animator, DisplayObject& object, double fullScreenTime, bool loop);

    /// Swells and shrinks in half a second. `onComplete` comes after three.
    static void PumpOnce(Animator& animator, DisplayObject& object, Callback onComplete = nullptr, double factor = 1.2);
    static void PumpForever(Animator& animator, DisplayObject& object, double factor = 1.2, double period = 0.75);
    /// Is squeezed and wobbles back, unless that animator is moving it already.
    static void PumpTwice(Animator& animator, DisplayObject& object);
};

}   // namespace Brastel
