/*
 * Maps the activity name "penguine_jump" to the maker of the PenguineJump activity.
 */
#include "Brastel/Animation/Games/Jumper/JumperGames.h"

#include "Brastel/Animation/Games/Jumper/PenguineJump/PenguineJump.h"

namespace Brastel {

ActivityMakers JumperGames() {
    return {{"penguine_jump", Make<Jumping::PenguineJump>}};
}

}   // namespace Brastel
