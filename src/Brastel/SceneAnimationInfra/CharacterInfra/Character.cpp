#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"

namespace Brastel {

Character& Character::instance() {
    static Character character;
    return character;
}

}   // namespace Brastel
