#include "Brastel/Animation/Games/Rewards/RewardGames.h"

#include "Brastel/Animation/Games/Rewards/Balloons/BalloonsAnimationGift.h"
#include "Brastel/Animation/Games/Rewards/Balloons/BalloonsGift.h"
#include "Brastel/Animation/Games/Rewards/Balloons/FloatingBalloonsActivity.h"
#include "Brastel/Animation/Games/Rewards/Balloons/ImagesAnimationActivity.h"
#include "Brastel/Animation/Games/Rewards/Falling/ChickAnimation.h"
#include "Brastel/Animation/Games/Rewards/Falling/DinoEggs.h"
#include "Brastel/Animation/Games/Rewards/Falling/MeteorsAnimation.h"
#include "Brastel/Animation/Games/Rewards/Falling/TurtleEggsActivity.h"
#include "Brastel/Animation/Games/Rewards/Fruits/FruitsSlicer.h"
#include "Brastel/Animation/Games/Rewards/Rockets/RocketsActivity.h"
#include "Brastel/Animation/Games/Rewards/Spinner/SpinnerActivity.h"

namespace Brastel {

ActivityMakers RewardGames() {
    return {
        {"balloons_boom", Make<BalloonsGift>},
        {"chick", Make<ChickAnimation>},
        {"dino_eggs", Make<DinoEggs>},
        {"falling_balloons", Make<BalloonsAnimationGift>},
        {"floating_balloons", Make<FloatingBalloonsActivity>},
        {"fruits_slicer", Make<FruitsSlicer>},
        {"images_animation_activity", Make<ImagesAnimationActivity>},
        {"meteors", Make<MeteorsAnimation>},
        {"rockets_activity", Make<RocketsActivity>},
        {"spinner", Make<SpinnerActivity>},
        {"turtle_eggs", Make<TurtleEggsActivity>},
    };
}

}   // namespace Brastel
