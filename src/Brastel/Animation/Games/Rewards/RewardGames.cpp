#include "Brastel/Animation/Games/Rewards/RewardGames.h"

#include "Brastel/Animation/Games/Rewards/Balloons/BalloonsAnimationGift.h"
#include "Brastel/Animation/Games/Rewards/Balloons/BalloonsGift.h"
#include "Brastel/Animation/Games/Rewards/Balloons/FloatingBalloonsActivity.h"
#include "Brastel/Animation/Games/Rewards/Rockets/RocketsActivity.h"

namespace Brastel {

ActivityMakers RewardGames() {
    return {
        {"balloons_boom", Make<BalloonsGift>},
        {"falling_balloons", Make<BalloonsAnimationGift>},
        {"floating_balloons", Make<FloatingBalloonsActivity>},
        {"rockets_activity", Make<RocketsActivity>},
    };
}

}   // namespace Brastel
