/*
 * Opens the shop for coins and spins through utils, taps its buttons by name and compares both
 * balances and the number of times the end was told. StartShop() starts a game with the shop's
 * layout, Open() shows the shop and waits until it takes taps, and the callback given there counts
 * in closed. Videos are played by hand through video->reward() and video->close(), in either
 * order. A derived fixture puts a parents' question in front of the same shop.
 */
#include "../Controls/CoinsFixture.h"
#include "Brastel/SceneInfra/Dialogs/ItemsShop.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

class ItemsShopTest : public CoinsFixture {
protected:
    // The device facts come in as a parameter because the base fixture needs them at construction;
    // GuardedShopTest passes those of another platform.
    explicit ItemsShopTest(DeviceFacts facts = {}) : CoinsFixture(std::move(facts)) {
        WriteAtlas("assets/global/shop", {"board", "exit", "coins_1", "coins_2", "spins_1", "spins_2",
                                          "rewarded_video_coins", "rewarded_video_spins"});
        StartShop();
    }
    // Ends the running game first, so it can be called again after the data has changed, as
    // GuardedShopTest does.
    void StartShop() {
        EndGame();
        // One video pays 25 coins or 2 spins, the amounts the cases below count on. Both lists lie
        // on the same rectangle, so the tab decides which one can be tapped.
        StartGame(R"(<popups_collection>
                <popup name="spins_and_coins_shop" spritesheet_path="shop" item_types="coins, spins" mode="relative">
                    <coins iap_items="rewarded_video_coins" values="25"/>
                    <spins iap_items="rewarded_video_spins" values="2"/>
                    <object name="board" x="100" y="200" width="500" height="900"/>
                    <object name="coins_selection_btn" x="100" y="200" width="100" height="100"/>
                    <object name="spins_selection_btn" x="300" y="200" width="100" height="100"/>
                    <object name="coins" x="100" y="400" width="400" height="300"/>
                    <object name="spins" x="100" y="400" width="400" height="300"/>
                    <object name="exit" x="100" y="1000" width="100" height="100"/>
                </popup>
            </popups_collection>)");
    }

    void Open(const std::string& view = "") {
        utils->ShowSpinsAndCoinsShop(view, [this] { ++closed; });
        RunUntilIdle();
        Run(0.5);   // a second tap on what has opened the shop chooses nothing in it
    }
    // Judged by the board alone; while a question stands in front of the shop, this is false.
    bool isOpen() { return stage().ChildByName("board"); }
    void TapOn(const std::string& name) {
        DisplayObject* const button = Find(stage(), name);
        // A failed assertion leaves just this helper, not the test that called it.
        ASSERT_TRUE(button) << name;
        Tap(button->StageBounds().center());
    }
    // Searches depth first and skips a hidden object together with all it contains, so a button on
    // a hidden tab is not found. The pointer is valid only as long as the container keeps the
    // object.
    static DisplayObject* Find(Container& container, const std::string& name) {
        for (const auto& child : container.children()) {
            if (!child->visible())
                continue;
            if (child->name() == name)
                return child.get();
            if (const Ref<Container> inner = As<Container>(child))
                if (DisplayObject* const found = Find(*inner, name))
                    return found;
        }
        return nullptr;
    }
    // Read from the stored settings, not from a display.
    static std::uint32_t Spins() { return SettingsObject("Spinner").value().AsUnsigned(); }

    int closed = 0;
};

TEST_F(ItemsShopTest, AVideoPaysOnceAndTheEndIsToldOnce) {
    const struct {
        const char* what;
        const char* tab;
        std::function<void()> use;
        std::uint32_t coins, spins;
    } CASES[] = {
        {"watched", "coins",
         [&] {
             TapOn("rewarded_video_coins");
             video->reward(), video->close();
         },
         25, 0},
        {"the reward comes late", "coins",
         [&] {
             TapOn("rewarded_video_coins");
             // The shop is left between the end of the video and its reward, which must still be
             // paid.
             video->close();
             TapOn("exit");
             video->reward();
         },
         25, 0},
        {"on the other tab", "coins",
         [&] {
             TapOn("spins_selection_btn");
             TapOn("rewarded_video_spins");
             video->reward(), video->close();
         },
         0, 2},
        {"closed early, then again", "spins",
         [&] {
             TapOn("rewarded_video_spins");
             // Closing without a reward pays nothing and leaves the shop open. The second try is
             // then paid although its reward comes after the close.
             video->close();
             EXPECT_TRUE(isOpen());
             TapOn("rewarded_video_spins");
             video->close(), video->reward();
         },
         0, 2},
        {"no video is ready", "coins",
         [&] {
             // This stays false for the case that follows, which needs no video.
             video->areReady = false;
             TapOn("rewarded_video_coins");
             EXPECT_THAT(video->asked, testing::Contains("load"));
             EXPECT_TRUE(isOpen());
             TapOn("exit");
         },
         0, 0},
        {"a tap beside it", "coins",
         [&] {
             Tap({5, 1200});
         },
         0, 0},
    };
    for (const auto& [what, tab, use, coins, spins] : CASES) {
        SCOPED_TRACE(what);
        const std::uint32_t coinsBefore = counter->Value();
        const std::uint32_t spinsBefore = Spins();
        // Reset for each case, while the balances run on and are compared as differences.
        closed = 0;
        Open(tab);
        ASSERT_TRUE(isOpen());
        use();
        EXPECT_EQ(counter->Value(), coinsBefore + coins) << "at once";
        EXPECT_EQ(Spins(), spinsBefore + spins);
        // Time for the shop to go: after a payout it closes by itself, without a tap on exit.
        Run(5);
        EXPECT_FALSE(isOpen());
        EXPECT_EQ(closed, 1);
    }
}

TEST_F(ItemsShopTest, ASecondTapOnAPriceStartsNoVideo) {
    Tap({420, 1040});   // a price, where the shop will have its video
    // Opened without Open(), whose pause of half a second would make the next tap count as a new
    // one. Here the tap comes right after the one above and must be ignored.
    utils->ShowSpinsAndCoinsShop("coins", nullptr);
    RunUntilIdle();
    TapOn("rewarded_video_coins");
    EXPECT_FALSE(video->reward) << "a video has begun";
    EXPECT_TRUE(isOpen());
}

TEST_F(ItemsShopTest, WhoeverAsksWhileItIsOpenHearsOfTheSameEnd) {
    Open();
    // The second request joins the shop that is already open, so a single exit calls both
    // callbacks.
    Open("spins");
    EXPECT_EQ(closed, 0);
    TapOn("exit");
    EXPECT_EQ(closed, 2);
}

TEST_F(ItemsShopTest, ItOpensAgainAfterItsSceneHasGone) {
    Open();
    // Leaving the scene is not an end that is told: closed stays 0 for the open shop as well as
    // for the one still loading.
    LeaveScene();
    utils->ShowSpinsAndCoinsShop("", [this] { ++closed; });
    LeaveScene();   // while its pictures load
    // Lets the interrupted loading finish; it must not bring up a shop afterwards.
    RunUntilIdle();
    EXPECT_FALSE(isOpen());
    EXPECT_EQ(closed, 0) << "whoever waited has gone too";
    Open();
    EXPECT_TRUE(isOpen());
}

TEST_F(ItemsShopTest, ALongListScrollsToTheItemThatMattersAndThatOnePulses) {
    EndGame();
    // The list is 30 high and has three items, so the second one starts below what can be seen.
    StartGame(R"(<popups_collection>
            <popup name="spins_and_coins_shop" spritesheet_path="long_shop" item_types="coins" mode="relative"
                   button_texture_prefix="button_">
                <coins iap_items="rewarded_video_1,rewarded_video_2,rewarded_video_3" values="1,2,3"/>
                <object name="coins" x="100" y="400" width="400" height="30"/>
            </popup>
        </popups_collection>)");
    WriteAtlas("assets/global/long_shop",
               {"button_rewarded_video_1", "button_rewarded_video_2", "button_rewarded_video_3"});
    utils->ShowSpinsAndCoinsShop("coins", nullptr, "rewarded_video_2");
    // Stops as soon as the item exists, because its place before the scrolling is checked next.
    RunUntil([&] { return Find(stage(), "rewarded_video_2"); });
    const DisplayObject& item = *Find(stage(), "rewarded_video_2");
    const double top = Find(stage(), "coins")->StageBounds().y;
    EXPECT_GT(item.StageBounds().y, top + 30);
    Run(0.7);
    // The item that was asked for pulses, and here it has shrunk to about 0.95 of its size.
    EXPECT_NEAR(item.scale(), 0.95, 0.01);
    Run(11);
    // By now the list has scrolled until the item stands at its upper edge.
    EXPECT_NEAR(item.StageBounds().y, top, 2);
}

class GuardedShopTest : public ItemsShopTest {
protected:
    GuardedShopTest() : ItemsShopTest(FactsOf("ios")) {
        WriteAtlas("assets/global/question", {"exit", "answer", "num_0"});
        data.Append(XmlElement::Parse(R"(<parents_control spritesheet_path="question">
            <popup mode="relative" spritesheet_path="question">
                <object name="exit" x="300" y="300" width="100" height="100"/>
                <answers_area x="0" y="500" width="600" height="400" cols_count="3" rows_count="2" answer_bg="answer"/>
            </popup></parents_control>)"));
        // The base constructor has already started a game without the question, so another one
        // must start with the added data.
        StartShop();
    }
};

TEST_F(GuardedShopTest, AQuestionThatNobodyAnswersIsTheEndOfIt) {
    Open();
    EXPECT_FALSE(isOpen());
    EXPECT_EQ(closed, 0);
    // The shop is not there yet, so this finds the exit of the question. Leaving the question
    // counts as the end of the request and is told once.
    TapOn("exit");
    EXPECT_FALSE(isOpen());
    EXPECT_EQ(closed, 1);
}

}   // namespace
}   // namespace Brastel
