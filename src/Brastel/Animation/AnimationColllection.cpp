#include "Brastel/Animation/AnimationColllection.h"

#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"

namespace Brastel {

void AnimationColllection::RollForthAndBack(DisplayObject& object, double targetX, Callback onComplete) {
    const Point pivot{object.pivotX(), object.pivotY()};
    const double distance = targetX - object.x();
    object.AlignPivot(0.5, 0.5);
    CentralAnimator()
        .Animate(object, 1, EaseInOutBack)
        .X(object.x() + distance)
        .Rotation(object.rotation() + (distance < 0 ? -2 : 2) * PI)
        .Repeat(2)
        .Reverse()
        .OnComplete([rolled = Weak<DisplayObject>(object), pivot, onComplete = std::move(onComplete)]() mutable {
            if (rolled)
                rolled->MovePivotTo(pivot);
            CallOnce(onComplete);
        });
}

void AnimationColllection::PumpForever(DisplayObject& object, double factor, double period) {
    object.AlignPivot(0.5, 0.5);
    CentralAnimator()
        .Animate(object, period)
        .ScaleX(object.scaleX() * factor)
        .ScaleY(object.scaleY() * factor)
        .Repeat(Tween::ENDLESS)
        .Reverse();
}

}   // namespace Brastel
