#pragma once

#include "Brastel/Animation/AnimationActivities.h"

namespace Brastel {

/// The games in which somebody is made pretty: nails and clothes.
ActivityMakers BeautyGames();

}   // namespace Brastel
