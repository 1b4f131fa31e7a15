/*
 * Moves an object along a quadratic Bézier curve by setting its position in a tween's update
 * handler. StartMotion replaces any tween still running and begins at the object's present
 * position. Animator, object and tween are held weakly, so this class keeps none of them alive.
 */
#include "Brastel/Animation/Kit/MotionPath.h"

#include <cmath>

namespace Brastel {

MotionPath::MotionPath(Animator& animator, DisplayObject& object, Curve curve, double seconds, OnComplete onComplete,
                       OnUpdate onUpdate)
    : animator_(animator),
      object_(object),
      curve_(curve),
      seconds_(seconds),
      onComplete_(std::move(onComplete)),
      onUpdate_(std::move(onUpdate)) {}

/// The tween gets copies of all it needs, so a handler may be the end of us.
void MotionPath::StartMotion() {
    constexpr double STEPS = 100;
    StopMotion();
    if (!animator_ || !object_)
        return;
    DisplayObject& object = *object_;
    Tween& tween = animator_->Animate(object, seconds_);
    tween.OnUpdate([&tween, &object, start = object.position(), curve = curve_, tell = onUpdate_] {
        // Rounds down to hundredths: 0.456 becomes 0.45. The small addition is needed because 0.29
        // * 100 is slightly under 29 in floating point and would become 28.
        const double share = std::floor((tween.progress() + TIME_ROUNDING) * STEPS) / STEPS;
        object.SetPosition({CalculateBezierPath(start.x, curve.target.x, curve.control.x, share),
                            CalculateBezierPath(start.y, curve.target.y, curve.control.y, share)});
        if (tell)
            tell(object, share);
    });
    tween.OnComplete([arrived = object_, tell = onComplete_] {
        // Locking keeps the object alive until its handler returns.
        if (const Ref<DisplayObject> kept = arrived.Lock(); kept && tell)
            tell(*kept);
    });
    tween_ = tween;
}

void MotionPath::StopMotion() {
    if (animator_)
        animator_->Remove(tween_.Lock());
}

double MotionPath::CalculateBezierPath(double start, double target, double control, double share) {
    const double rest = 1 - share;
    // From 0 to 100 with the control at 0, half the way gives 25. Shares 0 and 1 give exactly
    // start and target.
    return rest * rest * start + 2 * rest * share * control + share * share * target;
}

}   // namespace Brastel
