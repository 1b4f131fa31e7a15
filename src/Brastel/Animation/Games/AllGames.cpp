#include "Brastel/Animation/Games/AllGames.h"

namespace Brastel {

ActivityMakers AllGames() {
    return {};
}

}   // namespace Brastel
