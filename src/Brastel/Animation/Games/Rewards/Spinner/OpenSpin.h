#pragma once

#include "Brastel/Animation/Games/Rewards/Spinner/Prizes.h"

namespace Brastel {

// A spin is open from the moment its prize is drawn until it is paid. That is on disk, so it is paid exactly once: when
// the wheel stops, when the child leaves before that, or on her next visit when the app was killed in between.

const Prize& OpenSpin();   // draws the prize
/// Takes the spin and grants its prize, all in one write. Null when none is open.
const Prize* SettleSpin();

}   // namespace Brastel
