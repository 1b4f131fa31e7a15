/*
 * Builds the table that leads from the id of a learning activity to the function that makes it.
 * Games with a class of their own are listed one by one; the puzzles that share
 * ObjectsOrginizationActivity are added in two loops, which put their ids together from short
 * lists.
 */
#include "Brastel/Animation/Games/Learning/LearningGames.h"

#include "Brastel/Animation/Games/Learning/Counting/TorvexBounsActivity.h"
#include "Brastel/Animation/Games/Learning/ObjectsOrginization/ObjectsOrginizationActivity.h"
#include "Brastel/Animation/Games/Learning/Rooms/Princess1ObjectsOrginizationActivity.h"
#include "Brastel/Animation/Games/Learning/Rooms/RoomActivity.h"
#include "Brastel/Animation/Games/Learning/Rooms/RoomsActivity.h"
#include "Brastel/Animation/Games/Learning/Shapes/ShapesAndColorsMatch.h"
#include "Brastel/Animation/Games/Learning/Tree/TreeActivity.h"

namespace Brastel {
namespace {

/// These differ only in their pictures and their <layout>.
constexpr const char* SILHOUETTE_PUZZLES[] = {
    "animals_1", "animals_2", "animals_3", "animals_4", "animals_5",   "animals_6",   "kids_1",      "kids_2",
    "kids_3",    "cars_1",    "cars_2",    "cars_5",    "superhero_1", "superhero_2", "superhero_3", "dino_1",
    "dino_2",    "dino_3",    "dino_4",    "dino_5",    "dino_6",      "dino_7",      "dino_8",      "dino_9",
};
// Room 1 is not among them, because it has a class of its own in the table below.
constexpr int PRINCESS_ROOMS[] = {2, 4, 5, 6, 7, 8};   // likewise

}   // namespace

ActivityMakers LearningGames() {
    ActivityMakers games{
        {"colors_and_shapes_activity", Make<ShapesAndColorsMatch>},
        {"kids_torvex_activity", Make<TorvexBounsActivity>},
        {"princess_room_1_orginization", Make<Princess1ObjectsOrginizationActivity>},
        {"room_activity", Make<RoomActivity>},
        {"rooms", Make<RoomsActivity>},
        {"tree", Make<TreeActivity>},
    };
    // Gives ids such as princess_room_2_orginization. The spelling is part of the key, so an id
    // has to be written the same way wherever it is looked up.
    for (const int room : PRINCESS_ROOMS)
        games["princess_room_" + std::to_string(room) + "_orginization"] = Make<ObjectsOrginizationActivity>;
    // Each name is copied into a std::string, because two plain C strings could not be joined with
    // a plus. An entry that is already in the table would be replaced.
    for (const std::string puzzle : SILHOUETTE_PUZZLES)
        games[puzzle + "_orginization"] = Make<ObjectsOrginizationActivity>;
    return games;
}

}   // namespace Brastel
