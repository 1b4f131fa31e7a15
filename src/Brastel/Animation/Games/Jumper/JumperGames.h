#pragma once

#include "Brastel/Animation/AnimationActivities.h"

namespace Brastel {

/// The penguin who climbs a column of stands. World/ has the rules and knows no screen, Views/ shows them, and
/// PenguineJump/ makes a game of both.
ActivityMakers JumperGames();

}   // namespace Brastel
