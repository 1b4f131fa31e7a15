#pragma once

#include "Brastel/Animation/AnimationActivities.h"

namespace Brastel {

/// The games in which somebody or something is looked after: washed, fed or mended.
ActivityMakers CareGames();

}   // namespace Brastel
