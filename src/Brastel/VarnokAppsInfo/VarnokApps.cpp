/*
 * Builds the table of apps from short rows and hands out its entries by number. The first App()
 * runs Init(), which sizes the table, has each group method pass its rows to AddApps(), and then
 * checks that no place stayed empty. AddApps() derives package names, iOS store numbers and
 * picture paths from a row's name, id and edition bits. All of them work on one static table,
 * which Dispose() empties.
 */
#include "Brastel/VarnokAppsInfo/VarnokApps.h"

#include <algorithm>
#include <array>
#include <cctype>
#include <stdexcept>

namespace Brastel {
namespace {

// Bits to be combined. ANDROID_ONLY is not an edition but a restriction: FREE | PAID |
// ANDROID_ONLY is 1 + 2 + 8 = 11 and leaves the iOS editions empty. PRO has an effect on Android
// only.
enum Edition : std::uint32_t { FREE = 1, PAID = 2, PRO = 4, ANDROID_ONLY = 8 };

// The two iOS ranges start 200 apart, so they cannot overlap while there are at most 200 apps.
// COLORING_ANIMALS_ID is 22, which gives 1000000122 for its free edition and 1000000322 for its
// paid one.
constexpr std::uint32_t FIRST_IOS_FREE_ID = 1000000100;   // an app's own number is added
constexpr std::uint32_t FIRST_IOS_PAID_ID = 1000000300;

/// Those with pictures of their own for the poster and the banner.
constexpr std::array PROMOTED = {VarnokApps::COLORING_ANIMALS_ID, VarnokApps::COLORING_PRINCESSES_ID,
                                 VarnokApps::COLORING_CARS_ID,    VarnokApps::PET_CARE_ID,
                                 VarnokApps::CAKE_BAKERY_ID,      VarnokApps::JIGSAW_ANIMALS_ID};

}   // namespace

/// What cannot be told from an app's name.
struct VarnokApps::Row {
    // Also decides the place in the table, so the order of the rows has no meaning.
    Id id;
    // In capitals. AddApps() keeps it so as the app's name and lower-cases a copy for packages and
    // pictures.
    std::string name;
    std::uint32_t editions = FREE | PAID;
    std::uint32_t attributes = 0;
};

// An id of NUM_APPS or more makes at() throw std::out_of_range. The reference points into the
// table, so it must not be used after Dispose().
const VarnokAppInfo& VarnokApps::App(std::uint32_t id) {
    Init();
    return apps_.at(id).value();
}

// The cached installation answers go with the entries, and the platform is asked for again when
// they are rebuilt. It is the empty table that tells Init() to build.
void VarnokApps::Dispose() {
    apps_.clear();
}

void VarnokApps::Init() {
    if (!apps_.empty())
        return;
    // Sized before any row arrives, because AddApps() writes to the place of an id and never
    // appends. As the vector does not grow afterwards, references from App() stay valid until
    // Dispose().
    apps_.resize(NUM_APPS);
    AddMemoryApps();
    AddSlidePuzzlesApps();
    AddJigsawPuzzlesApps();
    AddColoringApps();
    AddPreSchoolAdvApps();
    AddMathsApps();
    AddLearningApps();
    AddToddlerPuzzlesApps();
    AddDressingApps();
    AddOtherApps();
    // Catches an Id that was added to the enum without a row.
    if (!std::ranges::all_of(apps_, &std::optional<VarnokAppInfo>::has_value))
        throw std::logic_error("Invalid APP Info!!!");
}

void VarnokApps::AddMemoryApps() {
    AddApps(VarnokAppInfo::APP_MEMORY_CATEGORY, {{MEMORY_ANIMALS_ID, "MEMORY_ANIMALS"},
                                                 {MEMORY_DINOSAURS_ID, "MEMORY_DINOSAURS"},
                                                 {MEMORY_FRUITS_ID, "MEMORY_FRUITS"},
                                                 {MEMORY_CARS_ID, "MEMORY_CARS"},
                                                 {MEMORY_PRINCESSES_ID, "MEMORY_PRINCESSES"},
                                                 {MEMORY_NUMBERS_ID, "MEMORY_NUMBERS"},
                                                 {MEMORY_TOYS_ID, "MEMORY_TOYS"},
                                                 {MEMORY_OCEAN_ID, "MEMORY_OCEAN"}});
}

void VarnokApps::AddSlidePuzzlesApps() {
    AddApps(VarnokAppInfo::APP_SLIDE_PUZZLE_CATEGORY, {{SLIDE_ANIMALS_ID, "SLIDE_ANIMALS"},
                                                       {SLIDE_DINOSAURS_ID, "SLIDE_DINOSAURS"},
                                                       {SLIDE_CARS_ID, "SLIDE_CARS"},
                                                       {SLIDE_PRINCESSES_ID, "SLIDE_PRINCESSES"}});
}

// JIGSAW_FAIRY_TALES has no free edition. Its free link therefore leads to the paid page, and the
// randomizer gives it a weight of zero in ads mode, except on iOS.
void VarnokApps::AddJigsawPuzzlesApps() {
    AddApps(VarnokAppInfo::APP_JIGSAW_PUZZLE_CATEGORY, {{JIGSAW_ANIMALS_ID, "JIGSAW_ANIMALS"},
                                                        {JIGSAW_DINOSAURS_ID, "JIGSAW_DINOSAURS"},
                                                        {JIGSAW_FRUITS_ID, "JIGSAW_FRUITS"},
                                                        {JIGSAW_CARS_ID, "JIGSAW_CARS"},
                                                        {JIGSAW_PRINCESSES_ID, "JIGSAW_PRINCESSES"},
                                                        {JIGSAW_FARM_ID, "JIGSAW_FARM"},
                                                        {JIGSAW_OCEAN_ID, "JIGSAW_OCEAN"},
                                                        {JIGSAW_UNICORNS_ID, "JIGSAW_UNICORNS"},
                                                        {JIGSAW_TRAINS_ID, "JIGSAW_TRAINS"},
                                                        {JIGSAW_FAIRY_TALES_ID, "JIGSAW_FAIRY_TALES", PAID}});
}

// COLORING_DOLLS is free only, so its paid link leads to the free page. COLORING_WINTER is not
// available on iOS and never drawn there. For COLORING_ANIMALS and DROVANA the PRO bit makes a
// device that holds just the pro edition count as having the app.
void VarnokApps::AddColoringApps() {
    AddApps(VarnokAppInfo::APP_COLORING_CATEGORY, {{COLORING_ANIMALS_ID, "COLORING_ANIMALS", FREE | PAID | PRO},
                                                   {COLORING_DINOSAURS_ID, "COLORING_DINOSAURS"},
                                                   {COLORING_DINOSAUR_EGGS_ID, "COLORING_DINOSAUR_EGGS"},
                                                   {COLORING_ROBOTS_ID, "COLORING_ROBOTS"},
                                                   {COLORING_CARS_ID, "COLORING_CARS"},
                                                   {COLORING_TRUCKS_ID, "COLORING_TRUCKS"},
                                                   {COLORING_PRINCESSES_ID, "COLORING_PRINCESSES"},
                                                   {COLORING_UNICORNS_ID, "COLORING_UNICORNS"},
                                                   {COLORING_MERMAIDS_ID, "COLORING_MERMAIDS"},
                                                   {COLORING_FASHION_ID, "COLORING_FASHION"},
                                                   {COLORING_DOLLS_ID, "COLORING_DOLLS", FREE},
                                                   {DROVANA_ID, "DROVANA", FREE | PAID | PRO},
                                                   {COLORING_FAIRIES_ID, "COLORING_FAIRIES"},
                                                   {COLORING_PETS_ID, "COLORING_PETS"},
                                                   {COLORING_FARM_ID, "COLORING_FARM"},
                                                   {COLORING_OCEAN_ID, "COLORING_OCEAN"},
                                                   {COLORING_BIRDS_ID, "COLORING_BIRDS"},
                                                   {COLORING_BUTTERFLIES_ID, "COLORING_BUTTERFLIES"},
                                                   {COLORING_FLOWERS_ID, "COLORING_FLOWERS"},
                                                   {COLORING_CASTLES_ID, "COLORING_CASTLES"},
                                                   {COLORING_PIRATES_ID, "COLORING_PIRATES"},
                                                   {COLORING_SPACE_ID, "COLORING_SPACE"},
                                                   {COLORING_TRAINS_ID, "COLORING_TRAINS"},
                                                   {COLORING_WINTER_ID, "COLORING_WINTER", FREE | PAID | ANDROID_ONLY},
                                                   {COLORING_SPRING_ID, "COLORING_SPRING"},
                                                   {COLORING_PATTERNS_ID, "COLORING_PATTERNS"},
                                                   {COLORING_CUPCAKES_ID, "COLORING_CUPCAKES"},
                                                   {COLORING_LETTERS_ID, "COLORING_LETTERS"}});
}

// A category of 0 means none. PRESCHOOL_TOWN has a paid edition, but its attribute keeps
// AppAdLink() on the free one in either mode. The default editions are spelled out there because
// the attributes come after them in a Row.
void VarnokApps::AddPreSchoolAdvApps() {
    AddApps(0, {{PRESCHOOL_ISLAND_ID, "PRESCHOOL_ISLAND"},
                {PRESCHOOL_FOREST_ID, "PRESCHOOL_FOREST"},
                {PRESCHOOL_TOWN_ID, "PRESCHOOL_TOWN", FREE | PAID, VarnokAppInfo::APP_ATTRIBUTE_PREFER_FREE_APP}});
}

void VarnokApps::AddMathsApps() {
    AddApps(
        0,
        {{MATHS_GARDEN_ID, "MATHS_GARDEN"}, {MATHS_MARKET_ID, "MATHS_MARKET"}, {MATHS_TRAIN_ID, "MATHS_TRAIN", PAID}});
}

void VarnokApps::AddLearningApps() {
    AddApps(0, {{LEARN_LETTERS_ID, "LEARN_LETTERS"},
                {LEARN_COLORS_ID, "LEARN_COLORS"},
                {LEARN_SHAPES_ID, "LEARN_SHAPES", FREE | PAID, VarnokAppInfo::APP_ATTRIBUTE_PREFER_FREE_APP},
                {LEARN_NUMBERS_ID, "LEARN_NUMBERS"},
                {LEARN_CLOCK_ID, "LEARN_CLOCK", FREE}});
}

void VarnokApps::AddToddlerPuzzlesApps() {
    AddApps(0, {{TODDLER_ANIMALS_ID, "TODDLER_ANIMALS"},
                {TODDLER_CARS_ID, "TODDLER_CARS"},
                {TODDLER_FARM_ID, "TODDLER_FARM"},
                {TODDLER_TOYS_ID, "TODDLER_TOYS"},
                {TODDLER_DINOSAURS_ID, "TODDLER_DINOSAURS"},
                {TODDLER_SHAPES_ID, "TODDLER_SHAPES", FREE}});
}

// A single row still needs both pairs of braces: the outer one is the list, the inner one the Row.
void VarnokApps::AddDressingApps() {
    AddApps(VarnokAppInfo::APP_DRESSING_CATEGORY, {{DRESSING_PRINCESSES_ID, "DRESSING_PRINCESSES"}});
}

// CAKE_BAKERY and PET_CARE are also in PROMOTED, so of this group only they get poster and banner
// paths.
void VarnokApps::AddOtherApps() {
    AddApps(0, {{NAIL_SALON_ID, "NAIL_SALON"},
                {HAIR_SALON_ID, "HAIR_SALON"},
                {BEAUTY_SALON_ID, "BEAUTY_SALON"},
                {CAKE_BAKERY_ID, "CAKE_BAKERY"},
                {ICE_CREAM_TRUCK_ID, "ICE_CREAM_TRUCK"},
                {PIZZA_OVEN_ID, "PIZZA_OVEN"},
                {CAR_WASH_ID, "CAR_WASH"},
                {CAR_RACE_ID, "CAR_RACE"},
                {TRUCK_BUILDER_ID, "TRUCK_BUILDER"},
                {TRAIN_DRIVER_ID, "TRAIN_DRIVER"},
                {DINOSAUR_PARK_ID, "DINOSAUR_PARK"},
                {DINOSAUR_RACE_ID, "DINOSAUR_RACE"},
                {PET_CARE_ID, "PET_CARE"},
                {PET_SALON_ID, "PET_SALON"},
                {FARM_DAY_ID, "FARM_DAY"},
                {AQUARIUM_ID, "AQUARIUM"},
                {BALLOON_PARTY_ID, "BALLOON_PARTY", FREE | PAID, VarnokAppInfo::APP_ATTRIBUTE_PREFER_FREE_APP},
                {ANIMAL_PIANO_ID, "ANIMAL_PIANO", FREE | PAID, VarnokAppInfo::APP_ATTRIBUTE_PREFER_FREE_APP},
                {FIRST_DRUMS_ID, "FIRST_DRUMS", FREE},
                {BEDTIME_ID, "BEDTIME", PAID},
                {HIDE_AND_SEEK_ID, "HIDE_AND_SEEK"},
                {DOT_TO_DOT_ID, "DOT_TO_DOT"},
                {GARDEN_MAZE_ID, "GARDEN_MAZE", FREE | PAID | ANDROID_ONLY},
                {FIND_THE_DIFFERENCE_ID, "FIND_THE_DIFFERENCE"},
                {PICTURE_DOMINO_ID, "PICTURE_DOMINO"},
                {SOAP_BUBBLES_ID, "SOAP_BUBBLES", FREE},
                {UNICORN_RUN_ID, "UNICORN_RUN"},
                {PRINCESS_CASTLE_ID, "PRINCESS_CASTLE"},
                {TREASURE_ISLAND_ID, "TREASURE_ISLAND"},
                {STAR_CATCHER_ID, "STAR_CATCHER"}});
}

// Places one entry for each row, so the table must have its full size by now. The editions of both
// platforms are worked out here, and the constructor of VarnokAppInfo keeps those of the running
// one.
void VarnokApps::AddApps(std::uint32_t categories, std::initializer_list<Row> rows) {
    for (const Row& row : rows) {
        std::string name = row.name;
        // The parameter is an unsigned char because std::tolower is undefined for negative values
        // other than EOF, which a plain char may hold. Underscores pass unchanged: COLORING_CARS
        // becomes coloring_cars.
        std::ranges::transform(name, name.begin(), [](unsigned char letter) { return std::tolower(letter); });
        // An empty string marks an edition that is not sold. With FREE | PAID, which is 3, asking
        // for PAID gives 3 & 2 = 2 and the id passes; asking for PRO gives 3 & 4 = 0 and an empty
        // string.
        const auto ifSold = [&](std::uint32_t edition, std::string id) {
            return row.editions & edition ? std::move(id) : std::string();
        };
        const std::string package = "com.example." + name;
        const VarnokAppInfo::Editions android{ifSold(FREE, package), ifSold(PAID, package + ".full"),
                                              ifSold(PRO, package + ".pro")};
        // Stays empty for an ANDROID_ONLY app, which makes isAvailable() false on iOS.
        VarnokAppInfo::Editions ios;
        if (!(row.editions & ANDROID_ONLY))
            ios = {ifSold(FREE, std::to_string(FIRST_IOS_FREE_ID + row.id)),
                   ifSold(PAID, std::to_string(FIRST_IOS_PAID_ID + row.id)), ""};
        // Without an entry in PROMOTED an app has an icon only. COLORING_CARS is in it and gets
        // varnok_ads_popup/coloring_cars.jpg, varnok_banner/coloring_cars_1.png and
        // varnok_banner/coloring_cars_2.png.
        VarnokAppInfo::Pictures pictures{.icon = name, .largePopUp = "", .banner1 = "", .banner2 = ""};
        if (std::ranges::find(PROMOTED, row.id) != PROMOTED.end())
            pictures = {name, "varnok_ads_popup/" + name + ".jpg", "varnok_banner/" + name + "_1.png",
                        "varnok_banner/" + name + "_2.png"};
        // A second row with the same id would replace the first.
        apps_[row.id].emplace(row.name, android, ios, std::move(pictures), categories, row.attributes);
    }
}

}   // namespace Brastel
