#include "Brastel/Animation/Games/Arcade/ArcadeGames.h"

#include "Brastel/Animation/Games/Arcade/Airplane/AirplaneWarAnimation.h"
#include "Brastel/Animation/Games/Arcade/Aliens/AlliensAnimation.h"
#include "Brastel/Animation/Games/Arcade/DinoStone/DinoStoneActivity.h"
#include "Brastel/Animation/Games/Arcade/Helicopter/HelicopterBombAnimation.h"

namespace Brastel {

ActivityMakers ArcadeGames() {
    return {
        {"airplane_war", Make<AirplaneWarAnimation>},
        {"alliens", Make<AlliensAnimation>},
        {"dino_stone", Make<DinoStoneActivity>},
        {"helicopter_bomb", Make<HelicopterBombAnimation>},
    };
}

}   // namespace Brastel
