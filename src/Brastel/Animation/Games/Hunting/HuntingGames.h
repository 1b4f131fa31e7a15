#pragma once

#include "Brastel/Animation/AnimationActivities.h"

namespace Brastel {

/// The games in which something quick is to be caught.
ActivityMakers HuntingGames();

}   // namespace Brastel
