#pragma once

#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Brastel/Animation/MiniGame/Visit.h"

namespace Brastel::NewFisher {

/// Lets one to four far fish swim slowly behind everything on the page. They are only to be looked at.
void RunShadowFishes(Visit& visit, GameAtlas& atlas, Container& page);

}   // namespace Brastel::NewFisher
