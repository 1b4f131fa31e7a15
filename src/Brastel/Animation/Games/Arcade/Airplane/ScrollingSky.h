#pragma once

#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Brastel/Animation/MiniGame/Visit.h"

namespace Brastel {

/// Puts a sky below everything, which moves upwards without end once the visit's time runs. It is two screens high;
/// each is the picture "back", with all pictures "partial_bg_…" strewn over it.
void AddScrollingSky(Visit& visit, GameAtlas& atlas);

}   // namespace Brastel
