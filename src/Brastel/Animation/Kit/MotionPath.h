#pragma once

#include "Brastel/Names.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Display/DisplayObject.h"

#include <functional>

namespace Brastel {

/// Leads an object along a curve: from wherever it stands, bent towards a control point, to its target.
///
///     fall_ = std::make_unique<MotionPath>(animator(), *alien, MotionPath::Curve{.target = ground, .control = bend},
///     4,
///                                          [this](DisplayObject& landed) { Explode(landed); });
///     fall_->StartMotion();
///
/// It stops when it is destroyed, which its own handlers may do, and when the object is gone.
class MotionPath {
public:
    struct Curve {
        Point target;
        Point control;
    };
    using OnComplete = std::function<void(DisplayObject&)>;
    using OnUpdate = std::function<void(DisplayObject&, double progress)>;   // 0 … 1, in hundredths

    MotionPath(Animator& animator, DisplayObject& object, Curve curve, double seconds, OnComplete onComplete = nullptr,
               OnUpdate onUpdate = nullptr);
    MotionPath(const MotionPath&) = delete;
    ~MotionPath() { StopMotion(); }

    void StartMotion();   // at any time; it takes the whole time again
    void StopMotion();    // the object stays where it is

    /// One coordinate of a quadratic Bézier curve, at `share` of the way.
    static double CalculateBezierPath(double start, double target, double control, double share);

private:
    Weak<Animator> animator_;
    Weak<DisplayObject> object_;
    Curve curve_;
    double seconds_;
    OnComplete onComplete_;
    OnUpdate onUpdate_;
    Weak<Tween> tween_;
};

}   // namespace Brastel
