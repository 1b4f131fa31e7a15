/*
 * Checks the balance of coins, the counter that shows it, and the offer of more coins. The balance
 * changes at once, while the displayed number follows as coins land, so tests compare Value() and
 * Shown() separately. Time runs only through Run(), and KillAndRestart() together with DyingDisk
 * shows what survives an interrupted write. The balance starts at 100 in each test, and the offer
 * is answered by a simulated video.
 */
#include "CoinsFixture.h"

#include "Platform/Display/TextField.h"
#include "tests/DyingDisk.h"

#include <gmock/gmock.h>

#include <future>

namespace Brastel {
namespace {

using testing::ElementsAre;

constexpr Point FROM{200, 900};

/// It is made on another thread, so that it dies for this one.
std::unique_ptr<DyingDisk> DiskThatDiesAfter(int changes) {
    // get() waits until the disk exists, so it is in place for the next change that the caller
    // makes. The caller owns it, and the end of its scope removes it.
    return std::unique_ptr<DyingDisk>(
        std::async(std::launch::async, [=] { return new DyingDisk(DyingDisk::KilledAfter(changes)); }).get());
}

class CoinsCounterTest : public CoinsFixture {};

TEST_F(CoinsCounterTest, CoinsAreTheChildsAtOnceAndCountAsTheyLand) {
    int ends = 0;
    counter->flyCoins(3, FROM, [&] { ++ends; });
    EXPECT_EQ(counter->Value(), 103);
    std::vector<std::string> shown;
    // The first coin lands after 1 s and the others 0.1 s apart. The samples at 0.95, 1.05, 1.15
    // and 1.25 s therefore lie between the landings, and the callback comes with the last coin.
    for (const double seconds : {0.95, 0.1, 0.1, 0.1}) {
        Run(seconds);
        shown.push_back(Shown() + (ends ? " and over" : ""));
    }
    EXPECT_THAT(shown, ElementsAre("00100", "00101", "00102", "00103 and over"));
    Run(2);
    EXPECT_EQ(ends, 1);
}

TEST_F(CoinsCounterTest, CoinsThatOthersBringCountPortionByPortion) {
    counter->Increase(20, false);
    // A held portion is in the balance but not yet in the displayed number. Of 120 coins 20 are
    // held, so 100 are shown; letting go of each handle releases its ten.
    std::shared_ptr<void> portions[] = {counter->HoldBack(10), counter->HoldBack(10)};
    std::vector<std::string> shown;
    for (std::shared_ptr<void>& portion : portions) {
        portion.reset();
        Run(1);
        shown.push_back(Shown());
    }
    EXPECT_THAT(shown, ElementsAre("00110", "00120"));
}

TEST_F(CoinsCounterTest, NothingIsLostOnTheWay) {
    const struct {
        const char* what;
        std::function<void()> interrupt;
    } CASES[] = {
        {"the scene is left", [&] { LeaveScene(), stage().AddChild(counter), counter->RefreshValue(true); }},
        {"somebody clears the coins away", [&] { Utils::removeCoins(), application().animator().Purge(); }},
        {"the app is killed", [&] { KillAndRestart(); }},
    };
    std::uint32_t expected = 100;
    for (const auto& [what, interrupt] : CASES) {
        // One interruption comes before the first coin lands and one just after it, when a part is
        // already counted. The balance grows by 25 in each of the six rounds, so a coin lost or
        // counted twice would show in the rounds that follow as well.
        for (const double seconds : {0.05, 1.05}) {
            SCOPED_TRACE(what);
            counter->flyTooMuchCoins(25, FROM);
            expected += 25;
            Run(seconds);
            interrupt();
            Run(0.1);
            EXPECT_EQ(counter->Value(), expected);
            EXPECT_EQ(Shown(), "00" + std::to_string(expected));
            // A landing changes the size of the counter for a moment, and an interruption must not
            // leave it that way.
            EXPECT_EQ(counter->scale(), gameInfo().scale());
        }
    }
}

TEST_F(CoinsCounterTest, AnyAmountFliesInElevenCoinsAtMost) {
    // Up to 11 coins carry one each; beyond that the first carries amount / 11, rounded down, so
    // 100 gives 9 and 21 gives 1. The last of ten coins lands at 1 + 9 * 0.1 = 1.9 s, the eleventh
    // at 2 s. For an amount of 0 the callback comes inside the call.
    const struct {
        std::uint32_t amount, first;   // in all, and with the first coin
        double seconds;
    } CASES[] = {{0, 0, 0}, {1, 1, 1}, {10, 1, 1.9}, {11, 1, 2}, {21, 1, 2}, {100, 9, 2}};
    counter->SetAnimateCoinsDecrease(false);
    for (const auto& [amount, first, seconds] : CASES) {
        SCOPED_TRACE(amount);
        counter->SetValue(0);
        bool isOver = false;
        counter->flyTooMuchCoins(amount, FROM, [&] { isOver = true; });
        if (amount > 0) {
            // At 1.02 s the first coin has landed and the second, due at 1.1 s, has not.
            Run(1.02);
            EXPECT_EQ(std::stoul(Shown()), first);
            Run(seconds - 1.02 + 0.05);
        }
        EXPECT_TRUE(isOver);
        EXPECT_EQ(std::stoul(Shown()), amount);
    }
}

TEST_F(CoinsCounterTest, ACallerMayCountByItself) {
    // This flight adds nothing to the balance. The caller raises it by itself and without display,
    // so the number stays at 100 when the first coin lands and jumps to 120 when the end of the
    // flight refreshes it.
    counter->flyCoins(2, FROM, [&] { counter->RefreshValue(); }, {.increaseCounter = false});
    counter->Increase(20, false);
    Run(1.05);
    EXPECT_EQ(Shown(), "00100");
    Run(0.2);
    EXPECT_EQ(Shown(), "00120");
}

TEST_F(CoinsCounterTest, ManyFlightsLeaveItsSizeAndPlaceAsTheyWere) {
    const auto bar = Create<Container>();
    bar->SetPosition({50, 70});
    bar->SetScale(0.5);
    stage().AddChild(bar);
    bar->AddChild(counter);
    counter->SetPosition({10, 20});
    const Rectangle before = counter->StageBounds();
    // The flights start 0.13 s apart and take more than 1 s, so they overlap. Each must restore
    // the counter to its true place in the bar, not to the state in which an earlier flight has
    // put it.
    for (int flight = 0; flight < 8; ++flight) {
        counter->flyCoins(2, FROM);
        Run(0.13);
    }
    Run(3);
    EXPECT_EQ(counter->parent(), bar.get());
    EXPECT_EQ(counter->StageBounds(), before);
}

TEST_F(CoinsCounterTest, SpendingShowsWhatWentForASecond) {
    const auto text = [&]() -> std::string {
        const auto* field = static_cast<TextField*>(counter->FindByClass("TextField"));
        return field ? field->text() : "";
    };
    counter->SetValue(60);
    EXPECT_EQ(text(), "-40");
    Run(1.1);
    EXPECT_EQ(text(), "");
    EXPECT_EQ(Shown(), "00060");

    counter->SetValue(90);
    EXPECT_EQ(text(), "") << "coins that come";
    counter->SetAnimateCoinsDecrease(false);
    counter->SetValue(80);
    EXPECT_EQ(text(), "");

    // A payment is displayed without changing the balance, which stays at 80. Leaving the scene
    // has to clear the text at once, since no time runs for it afterwards.
    counter->ShowPayment(5);
    LeaveScene();
    EXPECT_EQ(text(), "");
    EXPECT_EQ(Shown(), "00080") << "the number is back, although nobody could wait for the end";
}

TEST_F(CoinsCounterTest, TheNameOfTheBalanceIsReadInAnyCase) {
    CoinsCounterState& balance = CoinsCounterState::Instance("activities");
    EXPECT_EQ(&CoinsCounterState::Instance("ACTIVITIES"), &balance);
    EXPECT_NE(&CoinsCounterState::Instance("Frog"), &balance);
    CoinsCounterState::Instance("Frog").Update(7);
    EXPECT_EQ(KeyValueStore::Open("Frog_CoinsCounter")->Get("value").AsUnsigned(), 7);
    // The balance stops at the largest 32-bit value. Without that limit, adding 100 here would
    // wrap round to 94.
    balance.Update(4'294'967'290);
    EXPECT_EQ(balance.Increase(100), 4'294'967'295) << "more than a balance can hold";
    EXPECT_EQ(KeyValueStore::Open("ActivitiesCoinsCounter_CoinsCounter")->Get("value").AsUnsigned(), 4'294'967'295);
}

TEST_F(CoinsCounterTest, TalliedCoinsOutliveAKillAndCountOnce) {
    const auto balance = [] { return &CoinsCounterState::Instance("activities"); };
    std::uint32_t expected = 100;
    bool hasFailed = true;
    // Each round tallies three coins and spends two, so the balance grows by 1. The moment of the
    // failure moves one change further each time, until a start gets through without any.
    for (int moment = 0; hasFailed; ++moment) {
        SCOPED_TRACE(testing::Message() << "the next start is killed at " << moment);
        balance()->Tally();
        balance()->Buy(2, *KeyValueStore::Open("hats"), "red");   // stores the first, but not the next two
        balance()->Tally();
        balance()->Tally();
        {
            // The first start finds coins that are tallied but not yet stored in the balance, and
            // is cut off while it takes them over. The disk goes with this block, so the second
            // start can finish the work, and must not count a coin again.
            const auto disk = DiskThatDiesAfter(moment);
            KillAndRestart();
            hasFailed = disk->hasFailed();
        }
        KillAndRestart();
        EXPECT_EQ(counter->Value(), ++expected);
    }
    // This takes at least six rounds. The last one goes through, so the disk has failed in five or
    // more.
    EXPECT_GT(expected, 105u) << "the disk has never died";
}

TEST_F(CoinsCounterTest, APurchaseIsWholeOrUndoneWheneverTheAppIsKilled) {
    const auto hats = [] { return KeyValueStore::Open("hats"); };
    int moment = 0;
    for (bool hasFailed = true; hasFailed; ++moment) {
        SCOPED_TRACE(testing::Message() << "killed at " << moment);
        counter->SetValue(100);
        hats()->Set("owned", 0);
        hats()->Flush();
        {
            const auto disk = DiskThatDiesAfter(moment);
            CoinsCounterState::Instance("activities").Buy(30, *hats(), "owned", 1);
            hasFailed = disk->hasFailed();
            // The first start still runs on the failing disk, so the repair of a broken purchase
            // may be interrupted as well. The next one, after the block, has a working disk.
            KillAndRestart();
        }
        KillAndRestart();
        // Either 100 coins and no hat or 70 coins and one hat: a price paid for nothing or a hat
        // for free breaks the equation.
        EXPECT_EQ(counter->Value(), 100 - 30 * hats()->Get("owned").AsInteger());
    }
    EXPECT_GT(moment, 2) << "the disk has never died";
    EXPECT_EQ(counter->Value(), 70);

    // If a later start carried out the finished purchase again, it would set the number back to 1.
    hats()->Set("owned", 2);
    hats()->Flush();
    KillAndRestart();
    EXPECT_EQ(hats()->Get("owned").AsInteger(), 2) << "a present that came after the purchase";
}

// ---- the offer of more coins ----

class MoreCoinsTest : public CoinsFixture {
protected:
    MoreCoinsTest() {
        counter->OnMoreCoinsShowed([&] { heard.push_back("showed"); });
        counter->OnMoreCoinsClosed([&] { heard.push_back("closed"); });
    }
    void TapCounter() { Tap(counter->StageBounds().center()); }
    void TapChild(const char* name) { Tap(stage().ChildByName(name)->StageBounds().center()); }
    std::vector<std::string> heard;
};

TEST_F(MoreCoinsTest, OffersCoinsForAVideo) {
    TapCounter();
    ASSERT_TRUE(stage().ChildByName("box"));
    // A request while the dialog is open is ignored, which is why "showed" is heard once.
    counter->ShowMoreCoinsDialog();   // a price that cannot be paid, meanwhile
    EXPECT_THAT(heard, ElementsAre("showed"));
    const Rectangle box = stage().ChildByName("box")->StageBounds();
    EXPECT_NEAR(box.center().x, STAGE_WIDTH / 2, 0.01);
    EXPECT_NEAR(box.center().y, STAGE_HEIGHT / 2, 0.01);

    const auto price = static_cast<NumberSprite*>(stage().ChildByName("coins_price"))->value();
    TapChild("video");
    video->reward();
    video->close();
    // The reward is in the balance before any coin has landed; the 8 s after it leave time for the
    // flight.
    EXPECT_EQ(counter->Value(), 100 + std::stoul(price));
    Run(8);
    // With the counter right above the exit, the tap that closes the dialog and the next one hit
    // the same spot. For a short while the counter must not answer, or a double tap on the exit
    // would open the offer again. After 1 s it does.
    Utils::CenterAt(*counter, stage().ChildByName("exit")->StageBounds().center());
    TapChild("exit");
    EXPECT_FALSE(stage().ChildByName("box"));
    EXPECT_THAT(heard, ElementsAre("showed", "closed"));
    TapCounter();
    EXPECT_FALSE(stage().ChildByName("box")) << "A second tap buys nothing that lies below";
    Run(1);
    TapCounter();
    EXPECT_EQ(static_cast<NumberSprite*>(stage().ChildByName("coins_price"))->value(), price);
}

TEST_F(MoreCoinsTest, SaysThatThereIsNoVideoAndAsksForOne) {
    video->areReady = false;
    TapCounter();
    EXPECT_TRUE(stage().ChildByName("no_video"));
    // The missing video is requested at this point, so that a later tap can offer one.
    EXPECT_THAT(video->asked, ElementsAre("load"));
    TapChild("exit");
    EXPECT_THAT(heard, ElementsAre("showed", "closed"));
    Run(1);
    video->areReady = true;
    TapCounter();
    EXPECT_TRUE(stage().ChildByName("box"));
    // Nobody closes the popup here, so the counter has to forget by itself that it was open;
    // otherwise it would ignore the tap in the next scene.
    LeaveScene();   // with the popup open
    stage().AddChild(counter);
    Run(1);
    TapCounter();
    EXPECT_TRUE(stage().ChildByName("box")) << "it opens again in the next scene";
}

}   // namespace
}   // namespace Brastel
