/*
 * Builds the two lists of app ids that are to be promoted most. Both start from the ids of
 * TempVeryHighPrioApps and grow through AddApp, which keeps an id at its first place and drops
 * repeats. HighPriorityApps goes on with a fixed set and with what the family of the running app
 * likes, while VeryHighPrioApps goes on with a set chosen by platform. Each call builds a fresh
 * list; only the family table is kept between calls.
 */
#include "Brastel/VarnokAppsInfo/AppPriority.h"

#include "Brastel/VarnokAppsInfo/VarnokApps.h"

#include <algorithm>

namespace Brastel {
namespace {

using Id = VarnokApps;

/// Whoever has one of the members may like the apps beside them. An app belongs to the first family that lists it.
struct Family {
    // Only these ids lead to the family. COLORING_TRUCKS_ID is liked by the car family but is in
    // no members list, so as ownAppId it finds no family at all.
    AppPriority::Apps members;
    AppPriority::Apps liked;
};

const std::vector<Family>& Families() {
    // The order counts where families overlap: COLORING_ROBOTS_ID is a member of both the dinosaur
    // and the car family, and gets what the dinosaur family likes because that entry stands first.
    static const std::vector<Family> FAMILIES = {
        {{Id::COLORING_DINOSAURS_ID, Id::COLORING_DINOSAUR_EGGS_ID, Id::MEMORY_DINOSAURS_ID, Id::SLIDE_DINOSAURS_ID,
          Id::JIGSAW_DINOSAURS_ID, Id::TODDLER_DINOSAURS_ID, Id::DINOSAUR_PARK_ID, Id::COLORING_ROBOTS_ID},
         {Id::COLORING_DINOSAURS_ID, Id::COLORING_DINOSAUR_EGGS_ID, Id::MEMORY_DINOSAURS_ID, Id::JIGSAW_DINOSAURS_ID,
          Id::DINOSAUR_PARK_ID, Id::DINOSAUR_RACE_ID, Id::COLORING_ROBOTS_ID}},
        {{Id::MEMORY_FRUITS_ID, Id::JIGSAW_FRUITS_ID}, {Id::MEMORY_FRUITS_ID, Id::JIGSAW_FRUITS_ID}},
        {{Id::LEARN_LETTERS_ID, Id::LEARN_COLORS_ID}, {Id::LEARN_LETTERS_ID, Id::LEARN_COLORS_ID, Id::LEARN_SHAPES_ID}},
        {{Id::MATHS_GARDEN_ID, Id::MATHS_MARKET_ID, Id::MATHS_TRAIN_ID, Id::LEARN_NUMBERS_ID, Id::MEMORY_NUMBERS_ID},
         {Id::MATHS_GARDEN_ID, Id::MATHS_MARKET_ID, Id::MATHS_TRAIN_ID, Id::LEARN_NUMBERS_ID, Id::MEMORY_NUMBERS_ID}},
        {{Id::COLORING_CARS_ID, Id::COLORING_ROBOTS_ID, Id::MEMORY_CARS_ID, Id::SLIDE_CARS_ID, Id::JIGSAW_CARS_ID,
          Id::DROVANA_ID},
         {Id::COLORING_CARS_ID, Id::COLORING_TRUCKS_ID, Id::MEMORY_CARS_ID, Id::SLIDE_CARS_ID, Id::JIGSAW_CARS_ID,
          Id::DROVANA_ID, Id::CAR_RACE_ID, Id::CAR_WASH_ID}},
        {{Id::COLORING_PRINCESSES_ID, Id::COLORING_UNICORNS_ID, Id::COLORING_MERMAIDS_ID, Id::COLORING_FASHION_ID,
          Id::COLORING_DOLLS_ID, Id::MEMORY_PRINCESSES_ID, Id::SLIDE_PRINCESSES_ID, Id::JIGSAW_PRINCESSES_ID,
          Id::JIGSAW_UNICORNS_ID, Id::DRESSING_PRINCESSES_ID, Id::NAIL_SALON_ID, Id::HAIR_SALON_ID,
          Id::BEAUTY_SALON_ID},
         {Id::COLORING_PRINCESSES_ID, Id::COLORING_UNICORNS_ID, Id::COLORING_FASHION_ID, Id::DRESSING_PRINCESSES_ID,
          Id::NAIL_SALON_ID, Id::HAIR_SALON_ID, Id::PRINCESS_CASTLE_ID}},
        {{Id::COLORING_ANIMALS_ID, Id::MEMORY_ANIMALS_ID, Id::SLIDE_ANIMALS_ID, Id::JIGSAW_ANIMALS_ID,
          Id::TODDLER_ANIMALS_ID},
         {Id::COLORING_ANIMALS_ID, Id::COLORING_PETS_ID, Id::COLORING_FARM_ID, Id::MEMORY_ANIMALS_ID,
          Id::SLIDE_ANIMALS_ID, Id::JIGSAW_ANIMALS_ID, Id::TODDLER_ANIMALS_ID, Id::PET_CARE_ID, Id::ANIMAL_PIANO_ID}},
        {{Id::PRESCHOOL_ISLAND_ID, Id::PRESCHOOL_FOREST_ID, Id::PRESCHOOL_TOWN_ID, Id::HIDE_AND_SEEK_ID},
         {Id::PRESCHOOL_ISLAND_ID, Id::PRESCHOOL_FOREST_ID, Id::PRESCHOOL_TOWN_ID, Id::HIDE_AND_SEEK_ID,
          Id::DOT_TO_DOT_ID, Id::GARDEN_MAZE_ID, Id::FIND_THE_DIFFERENCE_ID, Id::PICTURE_DOMINO_ID,
          Id::BALLOON_PARTY_ID}},
    };
    return FAMILIES;
}

}   // namespace

AppPriority::Apps AppPriority::HighPriorityApps(std::uint32_t ownAppId) {
    Apps list = TempVeryHighPrioApps();
    for (const std::uint32_t id :
         {Id::COLORING_FLOWERS_ID, Id::COLORING_CASTLES_ID, Id::JIGSAW_FARM_ID, Id::MEMORY_TOYS_ID, Id::TODDLER_FARM_ID,
          Id::PIZZA_OVEN_ID, Id::TRAIN_DRIVER_ID, Id::AQUARIUM_ID, Id::FARM_DAY_ID, Id::TREASURE_ISLAND_ID})
        AddApp(id, list);
    const auto family = std::ranges::find_if(Families(), [&](const Family& candidate) {
        return std::ranges::find(candidate.members, ownAppId) != candidate.members.end();
    });
    // Families() hands out the same static vector on each call, so its end() can be compared with
    // the iterator found above. An app without a family is left with the common ids.
    if (family != Families().end())
        for (const std::uint32_t id : family->liked)
            AddApp(id, list);
    return list;
}

AppPriority::Apps AppPriority::VeryHighPrioApps() {
    Apps list = TempVeryHighPrioApps();
    // Each branch is a complete list: an app wanted on both sides must be named in both, as
    // NAIL_SALON_ID is.
    const Apps more =
        AppOperatingSystems::RunsOn("ios")
            ? Apps{Id::NAIL_SALON_ID, Id::CAR_RACE_ID, Id::DINOSAUR_PARK_ID, Id::PRESCHOOL_ISLAND_ID}
            : Apps{Id::NAIL_SALON_ID,    Id::CAR_RACE_ID,        Id::DINOSAUR_PARK_ID, Id::PRESCHOOL_FOREST_ID,
                   Id::HAIR_SALON_ID,    Id::ICE_CREAM_TRUCK_ID, Id::TRUCK_BUILDER_ID, Id::PET_SALON_ID,
                   Id::BALLOON_PARTY_ID, Id::UNICORN_RUN_ID,     Id::STAR_CATCHER_ID,  Id::LEARN_LETTERS_ID};
    for (const std::uint32_t id : more)
        AddApp(id, list);
    return list;
}

/// The apps that come first everywhere.
AppPriority::Apps AppPriority::TempVeryHighPrioApps() {
    return {Id::COLORING_ANIMALS_ID, Id::COLORING_PRINCESSES_ID, Id::COLORING_CARS_ID,
            Id::PET_CARE_ID,         Id::CAKE_BAKERY_ID,         Id::JIGSAW_ANIMALS_ID};
}

// For a car app the liked list brings COLORING_CARS_ID, which TempVeryHighPrioApps has already put
// in, so the second one is dropped here.
void AppPriority::AddApp(std::uint32_t id, Apps& list) {
    if (std::ranges::find(list, id) == list.end())
        list.push_back(id);
}

}   // namespace Brastel
