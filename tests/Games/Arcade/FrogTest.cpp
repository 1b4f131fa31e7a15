/*
 * Checks how the wheel of the frog game is filled for a card and a level. One test looks at the
 * order, number and angles of the things in single fillings, the other gathers names over many
 * random fillings to learn which insects a card can bring.
 */
#include "Brastel/Animation/Games/Arcade/Frog/FrogLevels.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

namespace Brastel::FrogLevels {

TEST(FrogLevels, InsectsComeFirstAndEverythingHasASlotOfItsOwn) {
    const struct {
        int card, level;
        long insects, hazards;
    } CASES[] = {{0, 1, 4, 1}, {2, 1, 4, 1}, {1, 3, 6, 2},  {2, 8, 4, 3},
                 {3, 9, 7, 3}, {2, 9, 8, 3}, {0, 10, 7, 3}, {2, 10, 8, 3}};
    for (const auto& [card, level, insects, hazards] : CASES) {
        const std::vector<Item> items = FillWheelWithRandomThings(card, level);
        std::set<double> slots;
        for (const Item& item : items) {
            // The number of slots seen so far doubles as the item's index: with 4 insects and 1
            // hazard, sizes 0 to 3 demand an insect and size 4 a hazard. A repeated angle would
            // not grow the set, and the total below would fall short.
            EXPECT_TRUE(item.name.starts_with(std::ssize(slots) < insects ? "insect_" : "hazard_"));
            slots.insert(item.angle);
        }
        EXPECT_EQ(std::ssize(slots), insects + hazards) << card << " at " << level;
    }
    EXPECT_NEAR(SlotAngles(2).at(5), 2.847, 0.001);
    EXPECT_NEAR(SlotAngles(2).at(11), 6, 0.001);
    EXPECT_NEAR(SlotAngles(0).at(9), 5.766, 0.001);
}

TEST(FrogLevels, EachWheelCarriesItsOwnInsects) {
    const struct {
        int card;
        std::size_t kinds;
        const char* never;
    } CASES[] = {{0, 16, "insect_13"}, {1, 17, "insect_19"}, {2, 16, "insect_16"}, {3, 7, "insect_15"}};
    for (const auto& [card, kinds, never] : CASES) {
        std::set<std::string> seen;
        // The fillings are random, so many are needed before all kinds have turned up. Card 0 must
        // show 16 insects and 2 hazards, 18 names in all.
        for (int game = 0; game < 200; ++game)
            for (const Item& item : FillWheelWithRandomThings(card, 10))
                seen.insert(item.name);
        EXPECT_EQ(seen.size(), kinds + 2) << "with both hazards";
        EXPECT_FALSE(seen.contains(never));
    }
}

}   // namespace Brastel::FrogLevels
