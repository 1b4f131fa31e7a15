/*
 * Ties the names of three catching games to the makers that build them, so that an activity can be
 * created from its name.
 */
#include "Brastel/Animation/Games/Hunting/HuntingGames.h"

#include "Brastel/Animation/Games/Hunting/ClassicMoles/AnimalsHunter.h"
#include "Brastel/Animation/Games/Hunting/Moles/AnimalsHunterNew.h"
#include "Brastel/Animation/Games/Hunting/NewFisher/FisherGamePlay.h"

namespace Brastel {

ActivityMakers HuntingGames() {
    return {
        {"hunt_animals", Make<AnimalsHunter>},
        {"hunt_animals_new", Make<AnimalsHunterNew>},
        {"new_fisher", Make<FisherGamePlay>},
    };
}

}   // namespace Brastel
