#pragma once

#include "Brastel/Animation/AnimationActivities.h"

namespace Brastel {

/// The games of the puzzle tent, which the youngest can play: things are matched, counted and looked for.
ActivityMakers LearningGames();

}   // namespace Brastel
