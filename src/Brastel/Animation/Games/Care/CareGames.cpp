/*
 * Pairs five activity names with the makers of their classes; "new_washer" and "washer" are
 * separate laundry games with a class each, so neither name can stand in for the other.
 */
#include "Brastel/Animation/Games/Care/CareGames.h"

#include "Brastel/Animation/Games/Care/AnimalWasher/AnimalWasher.h"
#include "Brastel/Animation/Games/Care/Dishes/WashingDishes.h"
#include "Brastel/Animation/Games/Care/Doctor/DoctorActivity.h"
#include "Brastel/Animation/Games/Care/Laundry/NewWasherActivity.h"
#include "Brastel/Animation/Games/Care/PegLaundry/WasherActivity.h"

namespace Brastel {

ActivityMakers CareGames() {
    return {
        {"animal_wash", Make<AnimalWasher>},     {"doctor", Make<DoctorActivity>},
        {"new_washer", Make<NewWasherActivity>}, {"washer", Make<WasherActivity>},
        {"washing_dishes", Make<WashingDishes>},
    };
}

}   // namespace Brastel
