/*
 * Maps the elapsed share of a movement, 0 to 1, to the share of the way covered. Each family
 * defines one curve, and the helpers Backwards, InThenOut and OutThenIn derive its other three
 * forms; EasingByName finds any of them by its name in text. The functions keep no state, and some
 * leave the range from 0 to 1 on their way.
 */
#include "Platform/Animation/Easing.h"

#include "Platform/Core/Geometry.h"

#include <cmath>
#include <stdexcept>
#include <string>

namespace Platform {

namespace {

// Every family is told by how it begins; its other forms are that movement turned round and put together.
double Backwards(Easing in, double t) {
    return 1 - in(1 - t);
}
// Each half runs one curve at double speed over half the way, so both meet at 0.5. With EaseIn, t
// = 0.25 gives 0.125 / 2 = 0.0625, and t = 0.75 gives 0.5 + 0.875 / 2 = 0.9375.
double InThenOut(Easing in, double t) {
    return t < 0.5 ? in(2 * t) / 2 : 0.5 + Backwards(in, 2 * t - 1) / 2;
}
double OutThenIn(Easing in, double t) {
    return t < 0.5 ? Backwards(in, 2 * t) / 2 : 0.5 + in(2 * t - 1) / 2;
}

}   // namespace

double Linear(double t) {
    return t;
}

double EaseIn(double t) {
    return t * t * t;
}
double EaseOut(double t) {
    return Backwards(EaseIn, t);
}
double EaseInOut(double t) {
    return InThenOut(EaseIn, t);
}
double EaseOutIn(double t) {
    return OutThenIn(EaseIn, t);
}

// Negative until t = 1.70158 / 2.70158, about 0.63, so what it drives must bear values below 0.
double EaseInBack(double t) {
    constexpr double SWING = 1.70158;   // a tenth of the way backwards first
    return t * t * ((SWING + 1) * t - SWING);
}
double EaseOutBack(double t) {
    return Backwards(EaseInBack, t);
}
double EaseInOutBack(double t) {
    return InThenOut(EaseInBack, t);
}
double EaseOutInBack(double t) {
    return OutThenIn(EaseInBack, t);
}

double EaseInElastic(double t) {
    constexpr double PERIOD = 0.3;
    // The formula misses 0 at the start by about 0.0005, so the ends are given exactly.
    if (t <= 0 || t >= 1)
        return t;
    return -std::exp2(10 * (t - 1)) * std::sin((t - 1 - PERIOD / 4) * 2 * PI / PERIOD);
}
double EaseOutElastic(double t) {
    return Backwards(EaseInElastic, t);
}
double EaseInOutElastic(double t) {
    return InThenOut(EaseInElastic, t);
}
double EaseOutInElastic(double t) {
    return OutThenIn(EaseInElastic, t);
}

// Here the "out" form is the one written out, and "in" is derived from it.
double EaseInBounce(double t) {
    return Backwards(EaseOutBounce, t);
}
double EaseOutBounce(double t) {
    // A ball that falls, then bounces three times; `middle` is where it is highest, `floor` how low that is.
    constexpr struct {
        double until, middle, floor;
    } BOUNCES[] = {{1, 0, 0}, {2, 1.5, 0.75}, {2.5, 2.25, 0.9375}, {2.75, 2.625, 0.984375}};
    // The first arc not yet over applies. For t = 0.5, way is 1.375, in the second arc: 0.125
    // squared + 0.75 = 0.765625. Neighbouring arcs meet at 1, as at way = 2: 0.25 + 0.75.
    for (const auto& [until, middle, floor] : BOUNCES)
        if (const double way = t * 2.75; way < until)
            return (way - middle) * (way - middle) + floor;
    // Reached from t = 1 on, where way is no longer below 2.75.
    return 1;
}
double EaseInOutBounce(double t) {
    return InThenOut(EaseInBounce, t);
}
double EaseOutInBounce(double t) {
    return OutThenIn(EaseInBounce, t);
}

// Names must match exactly, capitals included; an unknown one throws and does not fall back to
// Linear.
Easing EasingByName(std::string_view name) {
    constexpr struct {
        std::string_view name;
        Easing easing;
    } EASINGS[] = {
        {"linear", Linear},
        {"easeIn", EaseIn},
        {"easeOut", EaseOut},
        {"easeInOut", EaseInOut},
        {"easeOutIn", EaseOutIn},
        {"easeInBack", EaseInBack},
        {"easeOutBack", EaseOutBack},
        {"easeInOutBack", EaseInOutBack},
        {"easeOutInBack", EaseOutInBack},
        {"easeInElastic", EaseInElastic},
        {"easeOutElastic", EaseOutElastic},
        {"easeInOutElastic", EaseInOutElastic},
        {"easeOutInElastic", EaseOutInElastic},
        {"easeInBounce", EaseInBounce},
        {"easeOutBounce", EaseOutBounce},
        {"easeInOutBounce", EaseInOutBounce},
        {"easeOutInBounce", EaseOutInBounce},
    };
    for (const auto& [known, easing] : EASINGS)
        if (known == name)
            return easing;
    throw std::invalid_argument("No movement is called \"" + std::string(name) + "\"");
}

}   // namespace Platform
