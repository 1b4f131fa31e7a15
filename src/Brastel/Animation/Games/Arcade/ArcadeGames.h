#pragma once

#include "Brastel/Animation/AnimationActivities.h"

namespace Brastel {

/// The games of a quick finger, which can be won and lost.
ActivityMakers ArcadeGames();

}   // namespace Brastel
