/*
 * Grants coins and spins and checks that the stored amounts are right at once, however the flight
 * of the coins ends. WinLevel ties a reward to a level number in another store; the tests then
 * restart at awkward moments and compare level, coins and spins as one text.
 */
#include "Brastel/Controls/Reward.h"

#include "CoinsFixture.h"

#include <filesystem>

namespace Brastel {
namespace {

class RewardTest : public CoinsFixture {
protected:
    // The level is set before Grant, which receives the store so that both are saved together.
    static void WinLevel(int level) {
        const Ref<KeyValueStore> levels = KeyValueStore::Open("levels");
        levels->Set("won", level);
        Grant({.coins = 7, .spins = 2, .storedWith = {levels}}, {.from = {100, 900}});
    }
    std::string Stored() const {
        return "level " + std::to_string(KeyValueStore::Open("levels")->Get("won").AsUnsigned()) + ", " +
               std::to_string(counter->Value()) + " coins, " + std::to_string(Spins().value().AsUnsigned()) + " spins";
    }
    /// The disk refuses to make or replace this file, so all that follows is left undone, as by a kill.
    void KillAt(const std::string& file, int level) {
        KeyValueStore::Open("levels");   // it is read before anything is in the way
        std::filesystem::create_directories(Folder::Storage().PathOf(file + "/in the way"));
        WinLevel(level);
        // The obstacle is taken away before the restart, so that the restarted app can finish what
        // was left undone.
        Folder::Storage().Delete(file);
        KillAndRestart();
    }
};

// The counter holds 125 from the start, while its digits are at 112 halfway and reach 125 later.
// The 25 coins fly as 4, hence 4 landings but one end.
TEST_F(RewardTest, TheDigitsCatchUpAndNothingIsPaidTwice) {
    int landings = 0;
    int ends = 0;
    Grant({.coins = 25}, {.from = {100, 900}, .mostCoins = 4, .onEachLanding = [&] { ++landings; }}, [&] { ++ends; });
    EXPECT_EQ(counter->Value(), 125);
    Run(1.15);
    EXPECT_EQ(Shown(), "00112");
    EXPECT_EQ(ends, 0);
    Run(2);
    EXPECT_EQ(Shown(), "00125");
    EXPECT_EQ(counter->Value(), 125);
    EXPECT_EQ(landings, 4);
    EXPECT_EQ(ends, 1);

    counter->RemoveFromParent();
    Grant({.coins = 5}, {.from = {100, 900}}, [&] { ++ends; });
    EXPECT_EQ(ends, 2) << "nobody waits for coins that have nowhere to fly";
    KillAndRestart();
    EXPECT_EQ(counter->Value(), 130);
}

TEST_F(RewardTest, AKillNeverPartsARewardFromWhatItWasFor) {
    KillAt("stores/levels.json", 1);
    EXPECT_EQ(Stored(), "level 1, 107 coins, 3 spins") << "killed while the files were moved";

    // Using up the spins and restarting shows that a completed reward is not applied again.
    Spins().SetValue(0);
    KillAndRestart();
    EXPECT_EQ(Stored(), "level 1, 107 coins, 0 spins") << "spins that were used do not come back";

    WinLevel(2);
    KillAndRestart();
    EXPECT_EQ(Stored(), "level 2, 114 coins, 2 spins") << "killed while the coins flew";
}

}   // namespace
}   // namespace Brastel
