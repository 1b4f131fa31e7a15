/*
 * Queues tweens on the caller's animator and returns at once; the motion itself happens as that
 * animator advances. Most functions first move the pivot, so that the object squashes on its feet
 * or turns about its centre. Targets are worked out from the object's state at the call, so a call
 * in the middle of another motion takes the half-way values as its starting point.
 */
#include "Brastel/Animation/AnimationColllection.h"

#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"

#include <algorithm>
#include <cmath>

namespace Brastel {
namespace {

constexpr double SECONDS_UNTIL_SETTLED = 3;   // a motion and a rest after it

/// To so many times its present size, and back.
Tween& Swell(Animator& animator, DisplayObject& object, double wider, double higher, double seconds, Easing easing) {
    // The factors multiply the present scale: from 0.5, a factor of 1.2 leads to 0.6. The second
    // run goes backwards, so the whole takes twice `seconds`.
    return animator.Animate(object, seconds, easing)
        .ScaleX(object.scaleX() * wider)
        .ScaleY(object.scaleY() * higher)
        .Repeat(2)
        .Reverse();
}

void CallLater(Animator& animator, Callback call, double seconds) {
    if (call)
        animator.DelayCall(std::move(call), seconds);
}

}   // namespace

// ---- jumping ----

void AnimationColllection::Jump(Animator& animator, DisplayObject& object, Callback onComplete) {
    object.AlignPivot(0.5, 1);
    // Both crouches are set up before either has begun, so they share the same resting scale. They
    // fill 0 to 1 and 1.5 to 2.5 seconds, and the leap fills 0.8 to 1.8.
    for (const double delay : {0.0, 1.5})
        Swell(animator, object, 1.2, 0.8, 0.5, EaseInOutBack).Delay(delay);
    // The pivot is at the feet, so a y equal to the height puts the top edge at 0.
    animator.Animate(object, 0.5, EaseOut).Y(object.height()).Repeat(2).Reverse().Delay(0.8);
    CallLater(animator, std::move(onComplete), SECONDS_UNTIL_SETTLED);
}

void AnimationColllection::JumpDown(Animator& animator, DisplayObject& object, double y, Callback onComplete,
                                    bool isTimeProportional) {
    constexpr double SECONDS_PER_SCREEN = 2;
    object.AlignPivot(0.5, 1);
    const double floor = y + object.height();
    // A fall of half the stage height takes one second.
    const double fall = std::abs(object.y() - floor) / Application::instance().stage().height() * SECONDS_PER_SCREEN;
    animator.Animate(object, isTimeProportional ? fall : 0.5, EaseIn).Y(floor);
    Swell(animator, object, 1.1, 0.9, 0.5, EaseOutBack)
        .Delay(isTimeProportional ? fall : 0)
        .OnComplete(std::move(onComplete));
}

// ---- travelling ----

void AnimationColllection::RollForthAndBack(Animator& animator, DisplayObject& object, double targetX,
                                            Callback onComplete) {
    const Point pivot{object.pivotX(), object.pivotY()};
    // Measured before the pivot moves, because that changes x as well. From x 100 to 300 the
    // distance is 200; if centring makes x 150, the tween ends at 350.
    const double distance = targetX - object.x();
    object.AlignPivot(0.5, 0.5);
    animator.Animate(object, 1, EaseInOutBack)
        .X(object.x() + distance)
        .Rotation(object.rotation() + (distance < 0 ? -2 : 2) * PI)
        .Repeat(2)
        .Reverse()
        .OnComplete([rolled = Weak<DisplayObject>(object), pivot, onComplete = std::move(onComplete)]() mutable {
            // The old pivot is back before the caller hears of the end.
            if (rolled)
                rolled->MovePivotTo(pivot);
            CallOnce(onComplete);
        });
}

void AnimationColllection::RollForth(Animator& animator, DisplayObject& object, double targetX, double fullScreenTime,
                                     Callback afterTwoSeconds, Callback onEnd) {
    constexpr double TURNS_PER_SCREEN = 4;
    const double distance = targetX - object.x();
    const double screens = std::abs(distance) / Application::instance().stage().width();
    // Rounded up to whole turns, with the sign of the direction: -0.3 of a screen gives 1.2, so
    // two turns backwards. The target angle is absolute, so the object ends upright whatever angle
    // it began with.
    const double turns = std::copysign(std::ceil(screens * TURNS_PER_SCREEN), distance);
    object.AlignPivot(0.5, 0.5);
    animator.Animate(object, screens * fullScreenTime, EaseOutBack)
        .X(object.x() + distance)
        .Rotation(2 * PI * turns)
        .OnComplete(std::move(onEnd));
    CallLater(animator, std::move(afterTwoSeconds), 2);
}

void AnimationColllection::ExitScreen(Animator& animator, DisplayObject& object, double fullScreenTime, bool loop) {
    const double edge = Application::instance().stage().width();
    // The time shrinks with the way that is left, which keeps the speed the same in each round. On
    // a stage 1000 wide with a time of 4 seconds, x 250 takes 3 seconds and x -200 takes 4.8.
    // Beyond the edge the time is 0.
    Tween& crossing = animator.Animate(object, std::max(edge - object.x(), 0.0) / edge * fullScreenTime).X(edge);
    if (loop)
        crossing.OnComplete([&animator, &object, fullScreenTime] {   // it does not come once either has gone
            object.SetX(-object.width());
            ExitScreen(animator, object, fullScreenTime, true);
        });
}

// ---- pulsing ----

void AnimationColllection::PumpOnce(Animator& animator, DisplayObject& object, Callback onComplete, double factor) {
    object.AlignPivot(0.5, 0.5);
    Swell(animator, object, factor, factor, 0.25, Linear);
    CallLater(animator, std::move(onComplete), SECONDS_UNTIL_SETTLED);
}

void AnimationColllection::PumpForever(Animator& animator, DisplayObject& object, double factor, double period) {
    object.AlignPivot(0.5, 0.5);
    // This replaces the two runs that Swell has set; the reversing stays, so one swell and shrink
    // takes twice `period`.
    Swell(animator, object, factor, factor, period, Linear).Repeat(Tween::ENDLESS);
}

void AnimationColllection::PumpTwice(Animator& animator, DisplayObject& object) {
    constexpr double SQUEEZE_SECONDS = 0.25;
    object.AlignPivot(0.5, 0.5);
    // A second squeeze would take the squeezed scale for the resting one, and the object would
    // slowly change its shape.
    if (animator.HasTweensOf(object))
        return;
    animator.Animate(object, SQUEEZE_SECONDS).ScaleX(object.scaleX() * 1.1).ScaleY(object.scaleY() / 1.3);
    // The scales are read now, before the squeeze has begun, so this leads back to the resting
    // size.
    animator.Animate(object, 0.75, EaseOutElastic)
        .ScaleX(object.scaleX())
        .ScaleY(object.scaleY())
        .Delay(SQUEEZE_SECONDS);
}

}   // namespace Brastel
