/*
 * Plays a menu of activity cards inside a small game whose other scenes are a second menu and two
 * hosts. A test describes the cards as XML, starts the game with them, taps cards and checks which
 * scene it arrives in, what was paid and which badges are left. Starting again within a test acts
 * as a kill and relaunch: the game and the context are new, and what the stores have saved
 * remains. Coins, purchases and paid time are therefore checked across starts, with 15 coins at
 * the beginning of each test.
 */
#include "Brastel/Scenes/ActivitySelectionScene.h"

#include "../FakeAds.h"
#include "../Finger.h"
#include "../GameInterface/SmallGame.h"
#include "Brastel/IconsControls/IconBaseControl.h"
#include "Brastel/SceneInfra/Widgets/NumberSprite.h"
#include "Platform/Device/DeviceFacts.h"
#include "Platform/Display/TextField.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

/// Home, a menu whose cards a test chooses, a second menu, a host that has "frog", "witch" and "pizza", and one that
/// has nothing.
class MenusGame : public SmallGame {
public:
    // The values are the ids the scenes are made with, and MENU is also used as the index into
    // Scenes().
    enum : std::uint32_t { START, MENU, MARKET, HOST, DESERTED_HOST };
    struct Menus {
        std::string cards;   // of the first: attributes and all but the pictures
        std::string more = "";
        std::string attributes = "";
        std::string marketCards = "<section id='pizza'/>";
        std::string counter = "";   // more attributes of it
    };
    class Menu : public ActivitySelectionScene {
    public:
        using ActivitySelectionScene::ActivitySelectionScene;
        // The section is dereferenced unchecked, so ask only for a card that the menu really
        // shows.
        Container& Card(const std::string& id) { return *sectionsInfo().Section(id)->sprite(); }
    };

    MenusGame(Menus menus, GameInfo& gameInfo)
        : SmallGame(XmlElement::Parse("<game><game_utils><coins spritesheet='coins' initial_value='15' "
                                      "sound='coin.mp3' decrease_sound='coin.mp3'/></game_utils></game>"),
                    gameInfo),
          menus_(std::move(menus)) {}
    Menu& menu() { return static_cast<Menu&>(*Scenes().at(MENU)); }

    // Each card id leads to a scene, and the flag tells whether the id is handed on as the
    // selected activity. "frog" has it and arrives as "frog", while "balloons" has not and leaves
    // the selection empty.
    ActivitiesDictionary games{{"frog", {HOST, true}},
                               {"witch", {HOST, true}},
                               {"chick", {HOST, true}},
                               {"balloons", {HOST, false}},
                               {"puzzles", {DESERTED_HOST, false}},
                               {"fisher", {EMPTY, false}},
                               {"market", {MARKET, false}},
                               {"newcake", {HOST, true}},
                               {"pizza", {DESERTED_HOST, true}}};
    ActivitiesDictionary market{{"pizza", {HOST, true}}, {"farmer", {HOST, true}}, {"games", {MENU, false}}};

protected:
    std::unique_ptr<Scene> Instantiate_Scene(const XmlElement& dataXml, std::uint32_t id) override {
        switch (id) {
            case MENU:
                return MakeMenu(id, menus_, games);
            case MARKET:
                // This global is what takes the "newcake" card to the second menu, although the
                // map names the host for it.
                gameInfo().globals().Set(GlobalVariables::CAKES_SELECTION_SCENE_ID, id);
                return MakeMenu(id, {.cards = menus_.marketCards}, market);
            case HOST:
                return std::make_unique<NotedHost>(id, *this, notes, NotedHost::Games{"frog", "witch", "pizza"});
            case DESERTED_HOST:
                return std::make_unique<NotedHost>(id, *this, notes, NotedHost::Games{});
        }
        return SmallGame::Instantiate_Scene(dataXml, id);
    }

private:
    // Puts the test's cards and attributes into a complete menu. The map is passed by reference
    // and belongs to the game.
    std::unique_ptr<Scene> MakeMenu(std::uint32_t id, const Menus& menu, ActivitiesDictionary& map) {
        XmlElement xml = XmlElement::Parse("<menu " + menu.attributes + R"(>
            <spritesheets><spritesheet id="menu" path="menu"/></spritesheets>
            <click_sound file="coin.mp3" volume="1"/>
            <grid height="0.7" starting_y="0.2" num_rows="3" num_cols="3" margin_percent="0.1"/>
            <icons_control>
                <coins_counter width="190" height="76" max_digits="3" numbers_width="8" numbers_height="4" )" +
                                           menu.counter + R"(/>
            </icons_control>
            <app_sections name="game_selected">)" +
                                           menu.cards + "</app_sections>" + menu.more + "</menu>");
        // Every card gets its own id as the name of its picture, so a card that is to be shown
        // needs a picture of that name in the "menu" atlas. What is set here also replaces such
        // attributes in the test's XML.
        for (XmlElement card : xml.Child("app_sections").Children())
            card.Set("name", card.Text("id"))
                .Set("spritesheet_id", "menu")
                .Set("width", 200)
                .Set("height", 200)
                .Set("entry_spritesheet", "menu")
                .Set("cost_info", "spritesheet=menu;texture=badge");
        return std::make_unique<Menu>(id, xml, *this, gameInfo(), map);
    }
    Menus menus_;
};

class ActivitySelectionSceneTest : public AppFixture {
protected:
    ActivitySelectionSceneTest() {
        WriteCoins();
        WriteAtlas("assets/global/menu",
                   {"frog", "witch", "balloons", "market", "newcake", "pizza", "badge", "label_new"});
    }
    // Takes back what Skip has added to the clock, so the next test starts from the right time.
    ~ActivitySelectionSceneTest() override { SetNow(NowMs() - skippedMs); }

    /// Starts the app, after a kill if it was running, and opens the first menu.
    void Start(MenusGame::Menus menus, bool hasAds = true) {
        // The stores are closed before the teardown and again after it, so the new context opens
        // them afresh even if the teardown has opened one once more.
        KeyValueStore::CloseAll();
        game.reset();
        EndContext();
        // Drops animations that could still refer to the game just destroyed.
        application().animator().Purge();
        KeyValueStore::CloseAll();
        // Each start brings a new fake, so a pointer or a card kept from before is no longer
        // valid.
        video = StartContextWithVideo(hasAds);
        game = std::make_unique<MenusGame>(std::move(menus), gameInfo());
        game->Start();
        RunUntil([this] { return game->IsGameReady(); });
        // The start scene is activated before the menu is loaded, so going back from the menu has
        // somewhere to lead.
        game->ActivateStartScene();
        game->LoadScene(MenusGame::MENU, true);
        Arrival();
    }
    // Also returns when no switch was pending, with the id of the scene that stayed. That is how a
    // test sees that a tap opened nothing.
    std::uint32_t Arrival() {
        RunUntil([this] { return !game->isSwitchPending(); });
        Run(1);   // a second tap would not count
        return game->currentSceneId();
    }
    void Tap(const std::string& id) { Finger().Down(game->menu().Card(id).StageBounds().center()).Up(); }
    std::uint32_t Open(const std::string& id) {
        Tap(id);
        return Arrival();
    }
    std::uint32_t GoBack() {
        game->LoadPreviousScene();
        return Arrival();
    }
    // Moves only the clock. Animations and timers do not advance, so a test that needs the open
    // menu to react has to call Run as well.
    void Skip(double ms) {
        SetNow(NowMs() + ms);
        skippedMs += ms;
    }
    bool HasBadge(const std::string& id, const char* badge) { return game->menu().Card(id).ChildByName(badge); }
    std::string SelectedId() { return gameInfo().globals().Get<std::string>(GlobalVariables::SELECTED_ACTIVITY_ID); }
    static std::uint32_t Coins() { return CoinsCounterState::Instance("activities").Value(); }

    FakeVideo* video = nullptr;
    double skippedMs = 0;
    std::unique_ptr<MenusGame> game;
};

TEST_F(ActivitySelectionSceneTest, OnlyCardsThatLeadToAGameAreShown) {
    using testing::UnorderedElementsAre;
    // Frog is among the host's games, balloons needs no game of its own there, and market leads to
    // a menu with a playable card. Chick is missing from its host, puzzles leads to a host without
    // games and fisher to an empty scene. The last two ids are not in the map.
    const std::string cards =
        "<section id='frog'/><section id='chick'/><section id='balloons'/><section id='puzzles'/>"
        "<section id='fisher'/><section id='market'/><section id='rooms'/><section id='unheard_of'/>";
    Start({.cards = cards});
    EXPECT_THAT(game->menu().OrderedSections(), UnorderedElementsAre("frog", "balloons", "market"));
    Open("frog");
    GoBack();
    // The menu has been entered twice by now, yet the unknown id may be reported only once.
    EXPECT_THAT(errors(), testing::Contains(testing::HasSubstr("unheard_of")).Times(1));

    // Farmer is not among the host's games, so the second menu has only the card back to the
    // first, and the first only the card to the second. The check must come to an end on this
    // circle and find the door closed.
    Start({.cards = "<section id='market'/>", .marketCards = "<section id='farmer'/><section id='games'/>"});
    EXPECT_FALSE(IsDoorOpen(*game, MenusGame::MENU)) << "two menus that have only each other";
}

TEST_F(ActivitySelectionSceneTest, ACardTellsItsHostWhatToPlay) {
    // The order matters: "newcake" leaves the selection alone, so the "frog" expected there comes
    // from the case before it.
    const struct {
        const char* card;
        std::uint32_t scene;
        const char* selected;
    } CASES[] = {
        {"frog", MenusGame::HOST, "frog"},
        {"newcake", MenusGame::MARKET, "frog"},   // whatever the map says
        {"balloons", MenusGame::HOST, ""},
        {"pizza", MenusGame::HOST, "pizza"},   // the later menu has written over the entry of the first
    };
    Start({.cards = "<section id='frog'/><section id='newcake'/><section id='balloons'/><section id='pizza'/>"});
    for (const auto& [card, scene, selected] : CASES) {
        EXPECT_EQ(Open(card), scene) << card;
        EXPECT_EQ(SelectedId(), selected) << card;
        EXPECT_EQ(GoBack(), MenusGame::MENU) << card;
    }
}

TEST_F(ActivitySelectionSceneTest, APriceIsPaidOnceAndKeptWithItsPayment) {
    const MenusGame::Menus menus{
        .cards = "<section id='frog'/><section id='witch'/>",
        .more =
            "<costs><asset name='frog' type='coins' price='10'/><asset name='witch' type='coins' price='5'/></costs>"};
    Start(menus);
    EXPECT_TRUE(HasBadge("frog", "buy_coins"));
    Tap("frog");
    EXPECT_FALSE(game->isSwitchPending()) << "the first tap buys";

    // Started again straight after the tap, without another frame, so the purchase and its payment
    // must both be saved by then: 15 - 10 = 5, and the badge is gone.
    Start(menus);
    EXPECT_EQ(Coins(), 5u);
    EXPECT_FALSE(HasBadge("frog", "buy_coins"));
    const Point frog = game->menu().Card("frog").StageBounds().center();
    // The witch costs exactly the 5 coins that are left, so the second finger could buy it. The
    // first finger is lifted first and starts the switch, after which the other must have no
    // effect.
    Finger(1).Down(frog);
    Finger second(2);
    second.Down(game->menu().Card("witch").StageBounds().center());
    application().TouchEnded(1, frog);
    second.Up();
    EXPECT_EQ(Arrival(), MenusGame::HOST);
    EXPECT_EQ(Coins(), 5u) << "nothing is bought on the way out";
}

TEST_F(ActivitySelectionSceneTest, ACostOpensACardForThreeMinutes) {
    const MenusGame::Menus menus{.cards = "<section id='frog' entry_type='none' cost='7'/>"};
    Start(menus);
    EXPECT_TRUE(HasBadge("frog", "cost"));
    EXPECT_EQ(Open("frog"), MenusGame::HOST);

    // 170 s is within the three minutes, so the second opening is free even after a new start and
    // the coins stay at 15 - 7 = 8.
    Skip(170'000);
    Start(menus);
    EXPECT_FALSE(HasBadge("frog", "cost"));
    EXPECT_EQ(Open("frog"), MenusGame::HOST);
    EXPECT_EQ(Coins(), 8u);
    GoBack();
    Skip(10'000);
    // The clock is now past 180 s. The run gives the open menu time to put the badge back, and the
    // next opening costs 7 again, which leaves 1.
    Run(10.1);
    EXPECT_TRUE(HasBadge("frog", "cost"));
    EXPECT_EQ(Open("frog"), MenusGame::HOST);
    EXPECT_EQ(Coins(), 1u);
}

TEST_F(ActivitySelectionSceneTest, TheCounterShowsWhatACardCostUnlessItIsToldNotTo) {
    // Without the animation the counter reads the new amount, 15 - 7 = 8, filled up to three
    // digits. With it, the price itself is shown as "-7".
    const std::pair<std::string, std::string> CASES[] = {{"animate_coins_decrease='False'", "008"}, {"", "-7"}};
    for (const auto& [attributes, shown] : CASES) {
        Start({.cards = "<section id='market' entry_type='none' cost='7'/>", .counter = attributes});
        const Ref<Container> counter = As<Container>(game->menu().GetControl("coins_counter")->icon());
        Tap("market");
        ASSERT_TRUE(game->isSwitchPending()) << "the menu is still in sight";
        const auto* const number = static_cast<NumberSprite*>(counter->FindByClass("NumberSprite"));
        // The counter may show a number made of pictures or a text field, so whichever is there is
        // read.
        EXPECT_EQ(number ? number->value() : static_cast<TextField*>(counter->FindByClass("TextField"))->text(), shown);
        Arrival();
        // Ends the three minutes that were paid for, or the next case would open the card without
        // paying.
        Skip(200'000);
    }
}

TEST_F(ActivitySelectionSceneTest, AKillLosesNoPaidTime) {
    const MenusGame::Menus menus{.cards = "<section id='frog' entry_type='none' cost='7'/>"};
    Start(menus);
    Open("frog");

    // The app is killed while the game is still open, with no way back through the menu, so the
    // paid time must have been saved by then.
    Start(menus);
    EXPECT_EQ(Open("frog"), MenusGame::HOST);
    EXPECT_EQ(Coins(), 8u);
}

TEST_F(ActivitySelectionSceneTest, OnlyAGameThatOpensLeadsBackPastASubMenu) {
    Start({.cards = "<section id='frog'/><section id='witch' entry_type='none' cost='20'/>",
           .attributes = "sub_activity='True'"});
    // The price of 20 is more than the 15 coins, so the card does not open, nothing is taken, and
    // the mark for going back two steps must stay unset.
    EXPECT_EQ(Open("witch"), MenusGame::MENU);
    EXPECT_EQ(Coins(), 15u);
    EXPECT_FALSE(gameInfo().globals().Get<bool>(GlobalVariables::DOUBLE_BACK));

    GoBack();   // from the offer of more coins
    game->LoadScene(MenusGame::MENU, true);
    Arrival();
    EXPECT_EQ(Open("frog"), MenusGame::HOST);
    // Opening the frog did set the mark, so one step back passes over the menu.
    EXPECT_EQ(GoBack(), MenusGame::START);
}

TEST_F(ActivitySelectionSceneTest, ACardIsNewUntilItWasOpened) {
    const MenusGame::Menus menus{.cards =
                                     "<section id='frog' entry_type='new'/><section id='witch' entry_type='new'/>"};
    Start(menus);
    EXPECT_TRUE(HasBadge("frog", "newImage"));
    Open("frog");
    Start(menus);
    EXPECT_FALSE(HasBadge("frog", "newImage"));
    EXPECT_TRUE(HasBadge("witch", "newImage"));
}

TEST_F(ActivitySelectionSceneTest, AVideoThatWasWatchedToItsEndOpensACardForGood) {
    const MenusGame::Menus menus{.cards = "<section id='frog' entry_type='video' cost='7'/>"};
    Start(menus);
    video->areReady = false;
    EXPECT_EQ(Open("frog"), MenusGame::MENU);
    EXPECT_EQ(video->asked.back(), "load");

    video->areReady = true;
    Tap("frog");
    // The callback is taken out before it is called, so a close found after the next tap can only
    // come from a new video.
    std::exchange(video->close, nullptr)();   // early
    EXPECT_TRUE(HasBadge("frog", "watchVideo"));
    Tap("frog");
    ASSERT_TRUE(video->close) << "the card answers again";
    video->reward();
    video->close();
    EXPECT_EQ(Arrival(), MenusGame::HOST);
    EXPECT_EQ(Coins(), 15u) << "the video comes before the coins";

    Start(menus);
    EXPECT_FALSE(HasBadge("frog", "watchVideo"));
    EXPECT_EQ(Open("frog"), MenusGame::HOST);
    // The video replaced the price for the opening that followed it. After the new start the card
    // asks for no video but costs its 7 coins.
    EXPECT_EQ(Coins(), 8u);
}

TEST_F(ActivitySelectionSceneTest, BadgesLieOnTheirCards) {
    Start({.cards = "<section id='frog' entry_type='new'/><section id='witch' entry_type='video_cost'/>"});
    Container &frog = game->menu().Card("frog"), &witch = game->menu().Card("witch");
    // The new label sits in the card's upper left corner at half the picture's width. The video
    // badge below is also half as wide, but is centred on the picture's lower edge.
    const Rectangle label = frog.ChildByName("newImage")->Bounds(&frog);
    EXPECT_EQ(Point(label.x, label.y), Point(0, 0));
    EXPECT_NEAR(label.width, frog.ChildAt(0)->width() * frog.scaleX() / 2, 0.01);

    const Rectangle picture = witch.ChildAt(0)->Bounds(&witch), badge = witch.children().back()->Bounds(&witch);
    EXPECT_NEAR(badge.width, picture.width / 2, 0.01);
    EXPECT_NEAR(badge.center().x, picture.center().x, 0.01);
    EXPECT_NEAR(badge.center().y, picture.bottom(), 0.01);
}

TEST_F(ActivitySelectionSceneTest, WithoutAnAdServiceNoVideoIsNeeded) {
    Start({.cards = "<section id='frog' entry_type='video_cost'/>"}, false);
    EXPECT_EQ(Open("frog"), MenusGame::HOST);
}

}   // namespace
}   // namespace Brastel
