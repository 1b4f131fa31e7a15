#include "Brastel/Animation/Games/AllGames.h"

namespace Brastel {

/// A family is a folder here, with one table: `ActivityMakers BalloonsGames()` in Balloons/BalloonsGames.h.
ActivityMakers AllGames() {
    ActivityMakers games;
    // One line for each family: games.merge(BalloonsGames());
    return games;
}

}   // namespace Brastel
