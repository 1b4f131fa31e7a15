/*
 * Tests a prize wheel: how often each prize comes, what a spin pays, and how free spins and videos
 * refill the supply. The fixture makes the clock follow the application, so running the game also
 * runs the countdown. Each game starts from a stored number of spins and a stored time for the
 * next free one. Tests then tap, run past the ten seconds of a spin and compare coins and spins
 * with those before.
 */
#include "Brastel/Animation/Games/Rewards/Spinner/Prizes.h"
#include "Brastel/Animation/Games/Rewards/Spinner/SpinnerActivity.h"
#include "Brastel/Controls/Reward.h"
#include "Platform/Core/Random.h"
#include "tests/Games/GameFixture.h"

#include <cmath>
#include <map>

namespace Brastel {

TEST(WheelPrizes, ComeAsOftenAsTheyShould) {
    using Shares = std::map<std::string, double>;
    const Shares FIRST{{"num_100_gold", 0.5}, {"num_200_gold", 0.5}};
    const Shares LATER{{"num_10_gold", 0.155},   {"num_20_gold", 0.25},     {"num_50_gold", 0.292},
                       {"num_100_gold", 0.0868}, {"num_200_gold", 0.049},   {"num_500_gold", 0.0005},
                       {"num_1_spinner", 0.12},  {"num_2_spinner", 0.03},   {"num_3_spinner", 0.01},
                       {"num_4_spinner", 0.005}, {"num_5_spinner", 0.0015}, {"num_10_spinner", 0.0002}};
    constexpr int SPINS = 200'000;
    SeedRandom(1);
    for (const bool isFirst : {true, false}) {
        std::map<const Prize*, int> won;
        for (int spin = 0; spin < SPINS; ++spin)
            ++won[&CalcSelectedArc(RandomNumber(), isFirst)];
        const Shares& shares = isFirst ? FIRST : LATER;
        // A prize that never came would be absent from the counts, so the sizes are compared
        // before the shares.
        ASSERT_EQ(won.size(), shares.size());
        for (const auto& [prize, count] : won) {
            const double expected = SPINS * shares.at(prize->key());
            // Four standard deviations are allowed. The rarest share, 0.0002, expects 40 wins in
            // 200,000 spins and passes from about 15 to 65.
            EXPECT_NEAR(count, expected, 4 * std::sqrt(expected)) << prize->key();
        }
    }
    // The largest number below 1 must still land on a prize and not run off the end.
    EXPECT_EQ(CalcSelectedArc(std::nextafter(1.0, 0.0), false).key(), "num_5_spinner");
}

class SpinnerTest : public GameFixture {
protected:
    static constexpr double HOUR_MS = 60 * 60 * 1000;

    SpinnerTest() {
        SeedRandom(1);
        SetClockFollowsApp(true);
        std::vector<std::string> names{"background", "light_1",  "coin",        "spinner_icon", "spinner_1",
                                       "play",       "back",     "free_button", "dots",         "watch_video",
                                       "elipse_1",   "elipse_2", "elipse_3"};
        for (const int amount : {1, 2, 3, 4, 5, 10, 20, 50, 100, 200, 500})
            names.push_back("num_" + std::to_string(amount));
        for (int digit = 0; digit <= 9; ++digit)
            names.push_back("next_" + std::to_string(digit));
        WriteAtlas("assets/global/wheel/spinner", names);
        for (const std::string file : {"border", "spinner_3"})
            WritePicture("assets/global/wheel/" + file + ".png", 400, 400);
        for (const std::string file : {"pen-click-01", "magic-chime-01"})
            WriteSound("assets/global/wheel/" + file + ".mp3");
    }
    // The clock setting outlives the fixture, so it is put back for the tests that follow.
    ~SpinnerTest() override { SetClockFollowsApp(false); }

    void PlayWheel(int spinCount, double msUntilFreeSpin = HOUR_MS) {
        // Both values must be stored before the game starts, as it begins from them. A negative
        // time means that the free spin is already overdue.
        store().Set("Spinner", spinCount);
        store().Set("nextSpin", NowMs() + msUntilFreeSpin);
        Play<SpinnerActivity>("<animation_activity id='spinner' folder='wheel'/>");
    }
    KeyValueStore& store() { return setting().appSettingObject(); }
    static int spins() { return Spins().value().AsInteger(); }
    static int coins() { return int(CoinsCounterState::Instance("activities").Value()); }

    const Prize* PrizeUnderThePointer() {
        const Point hub = Find("wheel")->position();
        for (const Prize& prize : WHEEL_PRIZES) {
            const Point way = Find(prize.key())->StageBounds().center() - hub;
            // With y growing downwards, 2 * PI / 3 points to the lower left of the hub. The
            // tolerance is so small that a wheel standing between two prizes gives null.
            if (std::abs(std::atan2(way.y, way.x) - 2 * PI / 3) < 0.001)
                return &prize;
        }
        return nullptr;
    }
};

TEST_F(SpinnerTest, PaysWhatItStopsOnAndTakesNoTapsMeanwhile) {
    PlayWheel(12);
    for (int spin = 0; spin < 12; ++spin) {
        const int spinsBefore = spins(), coinsBefore = coins();
        Tap("play");
        Run(5);
        // Halfway through the spin neither button may do anything, and nothing has been paid yet.
        Tap("play");
        Tap("back_button");
        ASSERT_FALSE(hasEnded());
        EXPECT_EQ(coins(), coinsBefore);
        Run(5);
        const Prize* const prize = PrizeUnderThePointer();
        ASSERT_TRUE(prize);
        EXPECT_EQ(coins() - coinsBefore, prize->kind == Prize::GOLD ? prize->amount : 0);
        // A spin costs one, which the + 1 puts back: from 12 spins, winning 3 leaves 14, and 14 -
        // 12 + 1 = 3.
        EXPECT_EQ(spins() - spinsBefore + 1, prize->kind == Prize::SPINS ? prize->amount : 0);
    }
}

TEST_F(SpinnerTest, ASpinThatIsLeftHalfWayIsPaidOnce) {
    PlayWheel(1);
    const int before = coins();
    Tap("play");
    LeaveAndReturn();
    PressBack();
    RunUntilInMenu();
    const int won = coins() - before;
    // The first spin ever pays 100 or 200 and nothing else, so leaving halfway must still have
    // brought one of these.
    EXPECT_TRUE(won == 100 || won == 200) << won;
    EXPECT_TRUE(setting().WasSpinnerUsed());
    Enter();
    Run(11);
    // Staying for longer than a whole spin after the return shows that the prize is not paid
    // again.
    EXPECT_EQ(coins(), before + won);
    EXPECT_EQ(spins(), 0);
}

TEST_F(SpinnerTest, TheCountdownBringsASpin) {
    PlayWheel(0, 5000);
    EXPECT_TRUE(Find("free_spin") && Find("video") && !Find("CounterImage"));
    Run(5.1);
    EXPECT_TRUE(!Find("free_spin") && !Find("video") && Find("CounterImage"));
    EXPECT_EQ(spins(), 1);
    // The next free spin is due three hours after this one; 5 s are allowed for the time that has
    // passed since.
    EXPECT_NEAR(store().Get("nextSpin").AsNumber() - NowMs(), 3 * HOUR_MS, 5000);
}

TEST_F(SpinnerTest, AFreeSpinThatFellDueDuringTheLastSpinIsNotLost) {
    PlayWheel(1, 5000);
    Tap("play");
    Run(10.1);
    // The only spin is used up and the free one falls due at 5 s, halfway through it, so exactly
    // one is left at the end.
    EXPECT_EQ(spins(), 1);
}

TEST_F(SpinnerTest, ManyHoursAwayBringOneSpin) {
    PlayWheel(0, -20 * HOUR_MS);
    Run(1);
    // Twenty hours would hold six waits of three hours, but overdue spins do not pile up.
    EXPECT_EQ(spins(), 1);
}

TEST_F(SpinnerTest, AVideoStartsASpinOrKeepsItForAChildWhoHasLeft) {
    PlayWheel(0);
    const int before = coins();
    Tap("play");
    ads->reward();
    Run(10.1);
    // The reward starts the spin directly. As it is the first, it pays at least 100, and no spin
    // is left over.
    EXPECT_GE(coins(), before + 100);
    EXPECT_EQ(spins(), 0);

    Tap("play");
    Tap("back_button");
    RunUntilInMenu();
    // The reward arrives after the child is back in the menu, so it is stored as a spin for later.
    ads->reward();
    EXPECT_EQ(spins(), 1);
}

TEST_F(SpinnerTest, WithoutAVideoAndWithoutAShopATapOnlyAsksForAVideo) {
    PlayWheel(0);
    ads->areReady = false;
    // Clears what was asked at the start, so that the list holds just the requests that follow the
    // tap.
    ads->asked.clear();
    Tap("play");
    Run(1);
    EXPECT_EQ(ads->asked, std::vector<std::string>{"load"});
    EXPECT_EQ(Find("wheel")->rotation(), 0);
    EXPECT_TRUE(Find("video") && !Find("CounterImage"));
}

}   // namespace Brastel
