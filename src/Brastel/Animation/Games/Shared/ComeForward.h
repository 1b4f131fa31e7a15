#pragma once

#include "Brastel/Animation/MiniGame/Visit.h"

namespace Brastel {

/// A large figure that takes no touches: it stays pale until the first thing to touch has come, so that nobody taps it.
void ComeForward(Visit& visit, DisplayObject& figure);

}   // namespace Brastel
