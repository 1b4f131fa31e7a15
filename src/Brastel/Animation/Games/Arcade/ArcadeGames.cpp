/*
 * Pairs the ids of ten arcade games with the functions that make them, for AllGames to join with
 * the other families.
 */
#include "Brastel/Animation/Games/Arcade/ArcadeGames.h"

#include "Brastel/Animation/Games/Arcade/Airplane/AirplaneWarAnimation.h"
#include "Brastel/Animation/Games/Arcade/Aliens/AlliensAnimation.h"
#include "Brastel/Animation/Games/Arcade/CarObstacles/CarObstaclesActivity.h"
#include "Brastel/Animation/Games/Arcade/CarRacing/CarRacingActivity.h"
#include "Brastel/Animation/Games/Arcade/DinoStone/DinoStoneActivity.h"
#include "Brastel/Animation/Games/Arcade/Frog/Frog.h"
#include "Brastel/Animation/Games/Arcade/Helicopter/HelicopterBombAnimation.h"
#include "Brastel/Animation/Games/Arcade/Honey/HoneyCatcher.h"
#include "Brastel/Animation/Games/Arcade/Honey/HoneyLevels.h"
#include "Brastel/Animation/Games/Arcade/Witch/WitchActivity.h"

namespace Brastel {

ActivityMakers ArcadeGames() {
    // Each entry names an instance of Make without calling it, so building the table creates no
    // game. A new game needs its header above, because Make takes the class itself, and an id of
    // its own.
    return {
        {"airplane_war", Make<AirplaneWarAnimation>},
        {"alliens", Make<AlliensAnimation>},
        {"car_obstacles", Make<CarObstaclesActivity>},
        {"car_racing_activity", Make<CarRacingActivity>},
        {"dino_stone", Make<DinoStoneActivity>},
        {"frog", Make<Frog>},
        {"helicopter_bomb", Make<HelicopterBombAnimation>},
        {"honey_catcher", Make<HoneyCatcher>},
        {"honey_levels", Make<HoneyLevels>},
        {"witch", Make<WitchActivity>},
    };
}

}   // namespace Brastel
