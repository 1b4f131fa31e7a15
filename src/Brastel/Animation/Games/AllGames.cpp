/*
 * Joins the tables of the eight game families into one local table and returns it by value, so
 * each call builds the whole again and keeps no state. A game reaches the result only if its
 * family's own table lists it and that table is merged here.
 */
#include "Brastel/Animation/Games/AllGames.h"

#include "Brastel/Animation/Games/Arcade/ArcadeGames.h"
#include "Brastel/Animation/Games/Beauty/BeautyGames.h"
#include "Brastel/Animation/Games/Care/CareGames.h"
#include "Brastel/Animation/Games/Cooking/CookingGames.h"
#include "Brastel/Animation/Games/Hunting/HuntingGames.h"
#include "Brastel/Animation/Games/Jumper/JumperGames.h"
#include "Brastel/Animation/Games/Learning/LearningGames.h"
#include "Brastel/Animation/Games/Rewards/RewardGames.h"

namespace Brastel {

/// A family is a folder here, with one table, and one line below.
ActivityMakers AllGames() {
    ActivityMakers games;
    games.merge(ArcadeGames());
    games.merge(BeautyGames());
    games.merge(CareGames());
    games.merge(CookingGames());
    games.merge(HuntingGames());
    games.merge(JumperGames());
    games.merge(LearningGames());
    games.merge(RewardGames());
    return games;
}

}   // namespace Brastel
