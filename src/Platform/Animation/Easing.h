#pragma once

#include <functional>
#include <string_view>

namespace Platform {

/// How a movement runs from 0 to 1. Also found by the names that layouts use: "linear", and each of "easeIn",
/// "easeOut", "easeInOut", "easeOutIn", alone or followed by "Back", "Elastic" or "Bounce".
using Easing = double (*)(double progress);

double Linear(double t);
double EaseIn(double t);
double EaseOut(double t);
double EaseInOut(double t);
double EaseOutIn(double t);
double EaseInBack(double t);
double EaseOutBack(double t);
double EaseInOutBack(double t);
double EaseOutInBack(double t);
double EaseInElastic(double t);
double EaseOutElastic(double t);
double EaseInOutElastic(double t);
double EaseOutInElastic(double t);
double EaseInBounce(double t);
double EaseOutBounce(double t);
double EaseInOutBounce(double t);
double EaseOutInBounce(double t);

/// Throws std::invalid_argument when there is no movement of that name.
Easing EasingByName(std::string_view name);

}   // namespace Platform
