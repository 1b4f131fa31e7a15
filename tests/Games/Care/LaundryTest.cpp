/*
 * Checks the laundry rules without a screen: pegs that take a cloth, the random deal of clothes,
 * the ironing and the limits of the table. Pegs and Wrinkles remember earlier calls, so the order
 * of the calls matters in their tests.
 */
#include "Brastel/Animation/Games/Care/Laundry/LaundryRules.h"
#include "Brastel/Animation/Games/Care/Pegs.h"
#include "Platform/Core/Random.h"

#include <gtest/gtest.h>

#include <set>

namespace Brastel {

TEST(Pegs, TheFirstFreeOneThatIsCoveredByMoreThanItsShareTakesTheCloth) {
    Pegs pegs({{0, 0, 40, 60}, {100, 0, 40, 60}}, 0.5);
    const Rectangle overBoth{0, 0, 200, 200};
    // Covers 30 of the 60 pixels of each peg's height, which is the share of 0.5 but not more.
    EXPECT_EQ(pegs.Take({0, 30, 200, 200}), std::nullopt) << "exactly half";
    EXPECT_EQ(pegs.Take(overBoth), 0u);
    EXPECT_EQ(pegs.Take(overBoth), 1u);
    EXPECT_EQ(pegs.Take(overBoth), std::nullopt);
}

TEST(Laundry, DealsFiveToEightDifferentClothes) {
    // A fixed seed makes the 60 rounds the same on every run, so the set of counts cannot differ
    // by chance.
    SeedRandom(1);
    std::set<std::size_t> counts;
    for (int round = 0; round < 60; ++round) {
        const std::vector<std::string> dealt = DealClothes({"a", "b", "c", "d", "e", "f", "g", "h", "i", "j"});
        EXPECT_EQ(std::set(dealt.begin(), dealt.end()).size(), dealt.size());
        counts.insert(dealt.size());
    }
    EXPECT_EQ(counts, (std::set<std::size_t>{5, 6, 7, 8}));
    EXPECT_EQ(DealClothes({"a", "b"}).size(), 2u);
}

TEST(Laundry, WrinklesAreGoneAfterFortyCountedMoves) {
    const Rectangle cloth{0, 0, 500, 500};
    Wrinkles wrinkles;
    for (int move = 0; move < 100; ++move)
        wrinkles.Iron({470, 0, 100, 100}, cloth);   // with only 30 % of the iron
    EXPECT_EQ(wrinkles.opacity(), 1);

    int moves = 0;
    int puffs = 0;
    // Only every fifth move counts, so 40 counted moves take 200, with a puff at every 20th. The
    // limit of 1000 ends the loop if the wrinkles never go.
    for (; !wrinkles.areGone() && moves < 1000; ++moves)
        puffs += wrinkles.Iron({100, 100, 100, 100}, cloth).steams;
    EXPECT_EQ(moves, 200);
    EXPECT_EQ(puffs, 10);
    EXPECT_EQ(wrinkles.opacity(), 0);
}

TEST(Laundry, TheIronStaysOnTheTable) {
    const Rectangle table{100, 100, 600, 900};
    // The result is the way to move, not the new place: 900 + 200 reaches 100 below the table's
    // end at 1000, hence -100.
    EXPECT_EQ(BackOntoTable({200, 200, 100, 200}, table), (Point{0, 0}));
    EXPECT_EQ(BackOntoTable({40, 900, 100, 200}, table), (Point{60, -100}));
    EXPECT_EQ(BackOntoTable({650, 0, 100, 200}, table), (Point{-50, 100}));
}

}   // namespace Brastel
