#include "Brastel/Animation/Games/Cooking/CookingGames.h"

#include "Brastel/Animation/Games/Cooking/Farmer/FarmerActivity.h"
#include "Brastel/Animation/Games/Cooking/Pizza/PizzaActivity.h"

namespace Brastel {

ActivityMakers CookingGames() {
    return {
        {"farmer", Make<FarmerActivity>},
        {"pizza", Make<PizzaActivity>},
    };
}

}   // namespace Brastel
