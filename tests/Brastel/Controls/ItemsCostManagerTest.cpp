/*
 * Puts one priced card on the stage and checks what a tap costs, when the item is used and which
 * badge remains. Show builds the card, a click tracker that counts uses and an ItemsCostManager
 * that is handed both; HideCard takes them away again. The tests then tap, let app time run, end
 * videos by hand, or leave the scene and restart, and compare the coins, the badge and the uses.
 * What must survive a new manager is kept in the store "shelf_items_costs", so tests that show the
 * card twice also check what was written there.
 */
#include "CoinsFixture.h"

#include "Brastel/Controls/ActiveCostItems.h"
#include "Brastel/Controls/ItemsCostManager.h"
#include "Platform/Core/Errors.h"
#include "Platform/Display/Quad.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

// Holds the card, its tracker and its manager, which Show replaces together. The use count is not
// reset by Show, so it adds up within a test unless the test sets it to 0.
class ItemsCostTest : public CoinsFixture {
protected:
    explicit ItemsCostTest(DeviceFacts facts = {}) : CoinsFixture(std::move(facts)) {}

    /// A card with an item on it, and its price.
    void Show(const std::string& costs, const std::string& name = "crown") {
        // A second Show in the same test starts from a new card and a new manager, so only stored
        // state can carry over.
        HideCard();
        card = Create<Container>();
        card->AddChild(Create<Quad>(100, 200));
        card->SetPosition({300, 600});
        stage().AddChild(card);
        tap = std::make_unique<ButtonClickTracker>([this] {
            // Counted before onUse runs, because onUse may call HideCard and so destroy the
            // tracker that owns this lambda. Nothing of the lambda may be touched after that call.
            ++uses;
            if (onUse)
                onUse();
        });
        tap->StartTracking(card);
        prices = std::make_unique<ItemsCostManager>("shelf", XmlElement::Parse(costs));
        prices->Parse();
        prices->AddCost(name, *card, {tap.get()}, *utils->CoinsAtlas());
    }
    void HideCard() {
        if (card)
            card->RemoveFromParent();
        // The manager goes before the tracker, since it was given a raw pointer to it.
        prices.reset();
        tap.reset();
    }
    // The card covers 300 to 400 across and 600 to 800 down, so this point lies on it, near its
    // top edge.
    void TapCard() { Tap({350, 620}); }
    // Returns the coin badge or else the video badge, and null once the item costs nothing any
    // more.
    const DisplayObject* Badge() const {
        const DisplayObject* const coins = card->ChildByName("buy_coins");
        return coins ? coins : card->ChildByName("video");
    }

    static constexpr const char* CROWN = "<cost><asset name='crown' type='coins' price='40'/></cost>";
    static constexpr const char* ONE_USE =
        "<cost coins_consume_method='one_use' video_consume_method='one_use' consume_immediately_after_purchase=''>"
        "<asset name='crown' type='coins' price='40'/><asset name='cat' type='video'/></cost>";

    Ref<Container> card;
    std::unique_ptr<ButtonClickTracker> tap;
    std::unique_ptr<ItemsCostManager> prices;
    int uses = 0;
    std::function<void()> onUse;
};

// The price is 40: 30 coins buy nothing and open the box, while 50 leave 10. Without immediate
// consumption the paying tap does not use the item; a later tap does.
TEST_F(ItemsCostTest, WhatIsPaidForStaysPaidFor) {
    Show(CROWN);
    counter->SetValue(30);
    TapCard();
    EXPECT_TRUE(Badge()) << "too few coins";
    EXPECT_TRUE(stage().ChildByName("box")) << "more are offered";
    Tap(stage().ChildByName("exit")->StageBounds().center());
    Run(0.5);

    counter->SetValue(50);
    TapCard();
    // Follows the paying tap at once. It must neither pay again nor count as a use, hence 10 coins
    // and still no use after 0.2 seconds.
    TapCard();   // a child does not wait
    EXPECT_EQ(counter->Value(), 10);
    EXPECT_FALSE(Badge());
    Run(0.2);
    EXPECT_EQ(uses, 0);
    TapCard();
    EXPECT_EQ(uses, 1);
    HideCard();

    // Card and manager are built anew after the restart, so the missing badge can only come from
    // what was stored.
    KillAndRestart();
    Show(CROWN);
    EXPECT_EQ(counter->Value(), 10);
    EXPECT_FALSE(Badge());
}

// Leaves or kills the app right after the tap, before any time has run. A lasting purchase keeps
// its effect, 100 - 40 = 60 coins and a free item; a single use that did not take place leaves all
// 100 coins and the price.
TEST_F(ItemsCostTest, ALeftSceneOrAKilledAppLosesNeitherCoinsNorWhatTheyPaidFor) {
    const struct {
        const char* what;
        const char* costs;
        bool isKilled;
        std::uint32_t coins;
        bool isFree;
    } CASES[] = {
        {"bought, then left", CROWN, false, 60, true},
        {"bought, then killed", CROWN, true, 60, true},
        {"to be used once, but left", ONE_USE, false, 100, false},
        {"to be used once, but killed", ONE_USE, true, 100, false},
    };
    for (const auto& [what, costs, isKilled, coins, isFree] : CASES) {
        SCOPED_TRACE(what);
        // All cases share this store, and a purchase from the case before would make the item free
        // from the start.
        KeyValueStore::Open("shelf_items_costs")->Clear();
        counter->SetValue(100);
        Show(costs);
        TapCard();
        HideCard();
        isKilled ? KillAndRestart() : LeaveScene();
        EXPECT_EQ(CoinsCounterState::Instance("activities").Value(), coins);
        // A second manager of the same name reads what the first one left behind.
        ItemsCostManager next("shelf", XmlElement::Parse(costs));
        next.Parse();
        EXPECT_EQ(next.IsFree("crown"), isFree);
        if (!isKilled)
            stage().AddChild(counter);
    }
}

// Two uses at 40 each take the coins from 100 to 60 and then 20, and the badge stays. The video
// item brings the third use as soon as the video has been rewarded and closed, with no further
// tap.
TEST_F(ItemsCostTest, EveryUseIsPaidWhenThatIsTheMethod) {
    Show(ONE_USE);
    for (const std::uint32_t left : {60u, 20u}) {
        TapCard();
        EXPECT_EQ(counter->Value(), left);
        Run(1);
        EXPECT_TRUE(Badge());
    }
    EXPECT_EQ(uses, 2);
    Show(ONE_USE, "cat");
    TapCard();
    video->reward();
    video->close();
    EXPECT_EQ(uses, 3);
    EXPECT_TRUE(Badge());
    EXPECT_THROW(ItemsCostManager("", XmlElement::Parse("<cost coins_consume_method='one_use'/>")).Parse(),
                 std::invalid_argument);
}

// The use callback destroys the card, the tracker and the manager while the purchase is still
// being carried out. Both ways of paying are tried, and each must count one use and touch nothing
// that has gone.
TEST_F(ItemsCostTest, UsingAnItemMayCloseTheShelf) {
    onUse = [this] { HideCard(); };
    Show(ONE_USE);
    TapCard();
    Run(1);
    EXPECT_EQ(uses, 1);
    EXPECT_EQ(counter->Value(), 60);
    Show(ONE_USE, "cat");
    TapCard();
    video->reward();
    video->close();
    EXPECT_EQ(uses, 2);
}

TEST_F(ItemsCostTest, WhatIsPaidForWhileItsSceneIsLeftIsBoughtButNotUsed) {
    Show("<cost consume_immediately_after_purchase=''><asset name='crown' type='coins' price='40'/></cost>");
    counter->SetValue(100);
    TapCard();
    // Stops the tracker between payment and use. The item must stay paid for, without a use and
    // without an uncaught error.
    tap->StopTracking();
    int reports = 0;
    SetErrorWitness([&](const UncaughtError&) { ++reports; });
    Run(2);
    // The witness refers to a local variable, so it is removed before the test returns.
    SetErrorWitness(nullptr);
    EXPECT_EQ(reports, 0);
    EXPECT_EQ(uses, 0);
    EXPECT_TRUE(prices->IsFree("crown"));
}

// A "session" reward lasts as long as this manager, a "never" reward also reaches the next one,
// and a video closed without reward unlocks nothing. The store is not cleared between the cases,
// so the lasting one has to come last.
TEST_F(ItemsCostTest, AVideoUnlocksForGoodOrForThisVisit) {
    const struct {
        const char* method;
        bool isRewarded;
        bool isFreeNow, isFreeNextTime;
    } CASES[] = {{"session", false, false, false}, {"session", true, true, false}, {"never", true, true, true}};
    for (const auto& [method, isRewarded, isFreeNow, isFreeNextTime] : CASES) {
        SCOPED_TRACE(method);
        const std::string costs =
            "<cost video_consume_method='" + std::string(method) + "'><asset name='cat' type='video'/></cost>";
        uses = 0;
        Show(costs, "cat");
        TapCard();
        if (isRewarded)
            video->reward();
        video->close();
        Run(2.1);
        EXPECT_EQ(!Badge(), isFreeNow);
        EXPECT_EQ(card->position(), (Point{300, 600})) << "it has rolled, and is back";
        TapCard();
        EXPECT_EQ(uses, isFreeNow ? 1 : 0);
        Show(costs, "cat");
        EXPECT_EQ(!Badge(), isFreeNextTime);
    }
}

TEST_F(ItemsCostTest, BadgesLieWhereTheElementOrTheCallerSays) {
    const struct {
        const char* attributes;
        double width, y;      // asked of the caller
        Rectangle expected;   // the badge's picture is twice as high as wide, the card 100 × 200
    } CASES[] = {
        {"", 0.75, 0, {12.5, 50, 75, 150}},
        {"cost_width_percentage='0.5'", 0.75, 0, {25, 100, 50, 100}},
        {"cost_width_percentage='0.5'", 0.6, 0, {20, 80, 60, 120}},
        {"cost_width_percentage='0.5' cost_y_percentage='0.5'", 0.75, 0, {25, 50, 50, 100}},
        {"cost_width_percentage='0.5' cost_y_percentage='0.5'", 0.75, 0.25, {25, 0, 50, 100}},
    };
    for (const auto& [attributes, width, y, expected] : CASES) {
        SCOPED_TRACE(attributes);
        Show("<cost " + std::string(attributes) + "><asset name='crown' type='coins' price='40'/></cost>");
        // Show has already added a badge to this card. The two children counted below are the quad
        // and that one badge, laid out again.
        prices->AddCost("crown", *card, {tap.get()}, *utils->CoinsAtlas(), width, y);
        const Rectangle badge = Badge()->Bounds(card.get());
        EXPECT_NEAR(badge.x, expected.x, 1e-6);
        EXPECT_NEAR(badge.y, expected.y, 1e-6);
        EXPECT_NEAR(badge.width, expected.width, 1e-6);
        EXPECT_NEAR(badge.height, expected.height, 1e-6);
        EXPECT_EQ(card->childCount(), 2) << "one badge, however often it is asked for";
    }
}

TEST_F(ItemsCostTest, OtherBadgesOfAPaidItemGoTogether) {
    Show(CROWN);
    // In this store false means that the item has no price left.
    KeyValueStore::Open("shelf_items_costs")->Set("crown", false);   // paid elsewhere
    ActiveCostItems::Instance().RefreshCosts("buy_coins");
    EXPECT_FALSE(Badge());
    Run(2.1);
    TapCard();
    EXPECT_EQ(uses, 1);
    HideCard();
    // The singleton outlives the manager, so this refresh must no longer reach it or the card.
    ActiveCostItems::Instance().RefreshCosts("buy_coins");   // the manager has gone
}

class ItemsCostOnIosTest : public ItemsCostTest {
protected:
    ItemsCostOnIosTest() : ItemsCostTest(FactsOf("ios")) {}
};

// The ios_ attributes replace the common ones: "cat" becomes free and shows no badge, and "crown"
// costs 20 instead of 30, which leaves 80 of 100 coins.
TEST_F(ItemsCostOnIosTest, ItsOwnPricesWin) {
    const char* const costs =
        "<cost><asset name='crown' type='coins' price='30' ios_price='20'/>"
        "<asset name='cat' type='video' ios_type='free'/></cost>";
    Show(costs, "cat");
    EXPECT_FALSE(Badge());
    Show(costs);
    TapCard();
    EXPECT_EQ(counter->Value(), 80);
}

}   // namespace
}   // namespace Brastel
