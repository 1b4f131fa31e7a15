/*
 * Numbers the apps and keeps one static table with an entry for each number. Callers hand an Id to
 * App(), which fills the table on first use through the private Add methods; each group method
 * passes its rows on to AddApps(). No object of the class exists, so all callers share the table
 * and whatever its entries have cached.
 */
#pragma once

#include "Brastel/VarnokAppsInfo/VarnokAppInfo.h"

#include <initializer_list>
#include <optional>
#include <vector>

namespace Brastel {

/// The catalogue of the maker's apps. An app is known by its place in it.
///
///     const VarnokAppInfo& app = VarnokApps::App(VarnokApps::CAR_RACE_ID);
class VarnokApps {
public:
    // clang-format off
    enum Id : std::uint32_t {   // stored with the weights: new apps go to the end, and CURR_VERSION up
        // Counting starts at 0 and no value is set by hand. A name inserted midway would shift all
        // that follow, and with them the iOS store numbers, which are made by adding the id.
        MEMORY_ANIMALS_ID, MEMORY_DINOSAURS_ID, MEMORY_FRUITS_ID, MEMORY_CARS_ID, MEMORY_PRINCESSES_ID,
        MEMORY_NUMBERS_ID, MEMORY_TOYS_ID, MEMORY_OCEAN_ID,
        SLIDE_ANIMALS_ID, SLIDE_DINOSAURS_ID, SLIDE_CARS_ID, SLIDE_PRINCESSES_ID,
        JIGSAW_ANIMALS_ID, JIGSAW_DINOSAURS_ID, JIGSAW_FRUITS_ID, JIGSAW_CARS_ID, JIGSAW_PRINCESSES_ID,
        JIGSAW_FARM_ID, JIGSAW_OCEAN_ID, JIGSAW_UNICORNS_ID, JIGSAW_TRAINS_ID, JIGSAW_FAIRY_TALES_ID,
        COLORING_ANIMALS_ID, COLORING_DINOSAURS_ID, COLORING_DINOSAUR_EGGS_ID, COLORING_ROBOTS_ID,
        COLORING_CARS_ID, COLORING_TRUCKS_ID, COLORING_PRINCESSES_ID, COLORING_UNICORNS_ID,
        COLORING_MERMAIDS_ID, COLORING_FASHION_ID, COLORING_DOLLS_ID, DROVANA_ID, COLORING_FAIRIES_ID,
        COLORING_PETS_ID, COLORING_FARM_ID, COLORING_OCEAN_ID, COLORING_BIRDS_ID, COLORING_BUTTERFLIES_ID,
        COLORING_FLOWERS_ID, COLORING_CASTLES_ID, COLORING_PIRATES_ID, COLORING_SPACE_ID,
        COLORING_TRAINS_ID, COLORING_WINTER_ID, COLORING_SPRING_ID, COLORING_PATTERNS_ID,
        COLORING_CUPCAKES_ID, COLORING_LETTERS_ID,
        PRESCHOOL_ISLAND_ID, PRESCHOOL_FOREST_ID, PRESCHOOL_TOWN_ID,
        MATHS_GARDEN_ID, MATHS_MARKET_ID, MATHS_TRAIN_ID,
        LEARN_LETTERS_ID, LEARN_COLORS_ID, LEARN_SHAPES_ID, LEARN_NUMBERS_ID, LEARN_CLOCK_ID,
        TODDLER_ANIMALS_ID, TODDLER_CARS_ID, TODDLER_FARM_ID, TODDLER_TOYS_ID, TODDLER_DINOSAURS_ID,
        TODDLER_SHAPES_ID,
        DRESSING_PRINCESSES_ID,
        NAIL_SALON_ID, HAIR_SALON_ID, BEAUTY_SALON_ID, CAKE_BAKERY_ID, ICE_CREAM_TRUCK_ID, PIZZA_OVEN_ID,
        CAR_WASH_ID, CAR_RACE_ID, TRUCK_BUILDER_ID, TRAIN_DRIVER_ID, DINOSAUR_PARK_ID, DINOSAUR_RACE_ID,
        PET_CARE_ID, PET_SALON_ID, FARM_DAY_ID, AQUARIUM_ID, BALLOON_PARTY_ID, ANIMAL_PIANO_ID,
        FIRST_DRUMS_ID, BEDTIME_ID, HIDE_AND_SEEK_ID, DOT_TO_DOT_ID, GARDEN_MAZE_ID, FIND_THE_DIFFERENCE_ID,
        PICTURE_DOMINO_ID, SOAP_BUBBLES_ID, UNICORN_RUN_ID, PRINCESS_CASTLE_ID, TREASURE_ISLAND_ID,
        STAR_CATCHER_ID,
        // Must stay last: it is one past the highest id and so the number of apps, 98 here. Weight
        // lists have to be exactly this long.
        NUM_APPS
    };
    // clang-format on
    static constexpr std::uint32_t INVALID_APP_ID = NUM_APPS;   // no app at all
    // A randomizer that finds another number in its store clears it and starts again from the
    // original weights.
    static constexpr std::uint32_t CURR_VERSION = 62;

    VarnokApps() = delete;
    static const VarnokAppInfo& App(std::uint32_t id);   // the first call builds the catalogue
    static void Dispose();                               // the next one builds it anew, for another device

private:
    // Defined in the .cpp file; the declaration of AddApps() needs no more than the name.
    struct Row;
    static void Init();
    static void AddMemoryApps();
    static void AddSlidePuzzlesApps();
    static void AddJigsawPuzzlesApps();
    static void AddColoringApps();
    static void AddPreSchoolAdvApps();
    static void AddMathsApps();
    static void AddLearningApps();
    static void AddToddlerPuzzlesApps();
    static void AddDressingApps();
    static void AddOtherApps();
    static void AddApps(std::uint32_t categories, std::initializer_list<Row> rows);

    // Indexed by Id, and empty until the first App(). The entries are optional because
    // VarnokAppInfo has no default constructor, and so that Init() can find a place without a row.
    static inline std::vector<std::optional<VarnokAppInfo>> apps_;
};

}   // namespace Brastel
