#pragma once

#include "Brastel/Names.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Core/Value.h"

namespace Brastel {

/// Gives a tween what data.xml says in JSON: end values of properties, and how it runs.
///
///     {"y": 300, "alpha": 1, "delay": 0.5, "repeatCount": 2, "repeatDelay": 0.1, "reverse": true}
///
/// "transition" is for whoever makes the tween. Any other name throws.
void ApplyTweenRecord(Tween& tween, const Value& record);

}   // namespace Brastel
