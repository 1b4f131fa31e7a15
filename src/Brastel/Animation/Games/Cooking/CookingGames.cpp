#include "Brastel/Animation/Games/Cooking/CookingGames.h"

#include "Brastel/Animation/Games/Cooking/Farmer/FarmerActivity.h"
#include "Brastel/Animation/Games/Cooking/IceCream/IceCreamActivity.h"
#include "Brastel/Animation/Games/Cooking/NewCake/NewCakePrepareActivity.h"
#include "Brastel/Animation/Games/Cooking/Pizza/PizzaActivity.h"
#include "Brastel/Animation/Games/Cooking/TieredCake/CakePrepareActivity.h"

namespace Brastel {

ActivityMakers CookingGames() {
    return {
        {"cake", Make<CakePrepareActivity>},   {"farmer", Make<FarmerActivity>},
        {"ice_cream", Make<IceCreamActivity>}, {"new_cake", Make<NewCakePrepareActivity>},
        {"pizza", Make<PizzaActivity>},
    };
}

}   // namespace Brastel
