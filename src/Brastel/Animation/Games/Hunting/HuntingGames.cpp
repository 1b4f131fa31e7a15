#include "Brastel/Animation/Games/Hunting/HuntingGames.h"

#include "Brastel/Animation/Games/Hunting/NewFisher/FisherGamePlay.h"

namespace Brastel {

ActivityMakers HuntingGames() {
    return {
        {"new_fisher", Make<FisherGamePlay>},
    };
}

}   // namespace Brastel
