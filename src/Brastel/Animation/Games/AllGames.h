#pragma once

#include "Brastel/Animation/AnimationActivities.h"

namespace Brastel {

/// Every game there is, by id: the tables of all families, joined. The program hands them to the factory at its start.
ActivityMakers AllGames();

}   // namespace Brastel
