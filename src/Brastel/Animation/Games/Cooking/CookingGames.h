#pragma once

#include "Brastel/Animation/AnimationActivities.h"

namespace Brastel {

/// The games of the market in which something to eat is grown, made and served.
ActivityMakers CookingGames();

}   // namespace Brastel
