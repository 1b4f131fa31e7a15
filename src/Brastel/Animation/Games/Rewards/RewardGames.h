#pragma once

#include "Brastel/Animation/AnimationActivities.h"

namespace Brastel {

/// The short games in which things cross the screen and are tapped. Nobody wins or loses them.
ActivityMakers RewardGames();

}   // namespace Brastel
