/*
 * Plays the picture chooser with finger input and checks the cards on the stage, the stored files
 * and the scene that a tap leads to. The fixture writes sounds and atlases and starts the context;
 * then Start builds a game from pieces of XML, Enter opens the chooser and TakeGift taps the gift
 * away, in that order. Tests change the XML fields, the clock or the stored paintings before
 * Start, because the game is built from them there. Restart keeps what is stored but drops the
 * game, so Start has to follow it.
 */
#include "QuillamoreApp/Chooser/SelectionScrollControllerScene.h"

#include "Platform/Device/Files.h"
#include "tests/Brastel/FakeAds.h"
#include "tests/Brastel/Finger.h"
#include "tests/Brastel/GameInterface/SmallGame.h"

#include <gmock/gmock.h>

namespace QuillamoreApp {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;
using Names = std::vector<std::string>;

/// Home, the chooser, and the scene it leads to.
class ChooserGame : public SmallGame {
public:
    static constexpr std::uint32_t CHOOSER = 1;
    static constexpr std::uint32_t BOARD = 2;
    using SmallGame::SmallGame;

protected:
    std::unique_ptr<Scene> Instantiate_Scene(const XmlElement& dataXml, std::uint32_t id) override {
        // Only the chooser is the real scene here; the board and the start scene come from
        // SmallGame, which is enough to see where a tap leads.
        if (id != CHOOSER)
            return SmallGame::Instantiate_Scene(dataXml, id);
        return std::make_unique<SelectionScrollControllerScene>(id, dataXml.Child("chooser"), *this, gameInfo());
    }
};

/// Two cards a row, because a tall phone of 1080 pixels and 420 dots per inch is 6.5 cm wide.
class ChooserTest : public AppFixture {
protected:
    explicit ChooserTest(double dotsPerInch = 420) : AppFixture(DeviceFacts{.dotsPerInch = dotsPerInch}) {
        // This equals the version that Start gives to the cat, which makes the cat the one picture
        // that changed in the running version.
        data.Child("os_info").Append("android").Append("version").Set("version", "2.0.0");
        StartContext();
        for (const char* sound : {"music", "click"})
            WriteSound("assets/global/sounds/" + std::string(sound) + ".mp3");
        WriteAtlas("assets/global/images", {"card", "loading_circle", "question_mark", "cat", "dog", "cow", "duck",
                                            "daily_1", "daily_2", "daily_10"});
        WriteAtlas("assets/global/categories",
                   {"cat_new", "animals", "birds", "shelf", "paper", "question_mark", "no_video", "retry"});
        Names buttons{"back_2",
                      "library_off",
                      "library_on",
                      "my_artwork_off",
                      "my_artwork_on",
                      "hurry_up",
                      "get_this_art",
                      "pro_img_icn",
                      "pop_up_bg",
                      "cup",
                      "Lucky_you",
                      "square",
                      "Get_daily_reward",
                      "x1",
                      "get",
                      "magic_off",
                      "magic_on",
                      "focus_off",
                      "focus_on",
                      "snail_color_off",
                      "dot_9_plus",
                      "snail_color_on"};
        Names days{"card", "triangle_dn", "triangle_rt", "new"};
        for (int i = 1; i <= 31; ++i) {
            // The dots stop at 9 because dot_9_plus is already in the list. For i = 10 the loop
            // adds no dot, the month name 10, and d_10, d_10_off and d_10_on.
            if (i < 10)
                buttons.push_back("dot_" + std::to_string(i));
            if (i <= 12)
                days.push_back(std::to_string(i));
            for (const char* state : {"", "_off", "_on"})
                days.push_back("d_" + std::to_string(i) + state);
        }
        WriteAtlas("assets/global/buttons", buttons);
        WriteAtlas("assets/global/days", days);
    }
    ~ChooserTest() override { game.reset(); }

    // Puts layout among the attributes of the categories element and costs in front of it. The
    // fields firstCategory, moreCategories and utils are read here, so a later change has no
    // effect on this game. The animals are listed by name, while birds takes the images that begin
    // with du, which is the duck alone. Without a cost_manager in costs, the cat is locked behind
    // a video; with an empty one, a tap opens it at once.
    void Start(const std::string& layout = "", const std::string& costs = "") {
        game = std::make_unique<ChooserGame>(
            XmlElement::Parse("<game>" + utils + R"(<chooser>
            <spritesheets><spritesheet id="buttons" path="buttons"/></spritesheets>
            <images_spritesheet path="images"/><card bg="card"/>
            <banner name="shelf" y="0" height="100" images_banner="paper"/>)" +
                              costs + "<categories spritesheet=\"categories\" " + layout + ">" + firstCategory + R"(
                <category name="animals"><image name="cat" version="2.0.0"/><image name="dog" hidden="True" index="-1"/>
                                         <image name="cow"/></category>
                <category name="birds" prefix="du"/>)" +
                              moreCategories + "</categories></chooser></game>"),
            gameInfo());
        game->Start();
        // The start scene is activated only after the game reports that it is ready.
        RunUntil([this] { return game->IsGameReady(); });
        game->ActivateStartScene();
        Run(0.1);
    }
    void Enter() {
        game->LoadScene(ChooserGame::CHOOSER, true);
        RunUntil([this] { return !game->isSwitchPending(); });
        Run(0.5);   // all cards are finished
    }
    // Needs the chooser to be open with the gift on show, since Tap fails when it finds no visible
    // object of that name. One call per Start is enough: tests that leave and enter again do not
    // repeat it.
    void TakeGift() {
        Run(1);
        Tap("get");
        Run(0.5);   // a second tap would not count
    }
    // Goes one scene back: from the board to the chooser, from the chooser to the start scene.
    void Leave() {
        game->LoadPreviousScene();
        RunUntil([this] { return !game->isSwitchPending(); });
    }
    std::uint32_t SceneAfterTap(const std::string& name) {
        const DisplayObject* const object = Find(stage(), name);
        // An object that is absent or hidden gives NO_SCENE, so the caller's expectation fails
        // instead of a null pointer being followed.
        return object ? SceneAfterTap(object->StageBounds().center()) : ChooserGame::NO_SCENE;
    }
    std::uint32_t SceneAfterTap(Point place) {
        Finger().Down(place).Up();
        // The tap needs a moment to begin a switch. Without it the wait below could end at once
        // and report the scene from before. A tap that starts no switch gives the current scene.
        Run(0.1);
        RunUntil([this] { return !game->isSwitchPending(); });
        return game->currentSceneId();
    }
    void Restart() {
        // Acts like closing and reopening the app. Values are flushed before the stores are
        // closed, and the game goes before the stores it may use. Afterwards game is null until
        // the next Start.
        KeyValueStore::FlushAll();
        game.reset();
        KeyValueStore::CloseAll();
        StartContext();
    }

    /// The cards that can be seen, in their order.
    Names Cards() {
        Names names;
        Collect(stage(), names);
        return names;
    }
    // Walks depth first in child order, so the names come out in the order of the list. A hidden
    // container is passed over with everything inside it, and a card is not searched any further.
    static void Collect(const Container& in, Names& names) {
        for (const Ref<DisplayObject>& child : in.children())
            if (const auto card = As<PictureCard>(child))
                names.push_back(card->picture().name);
            else if (const auto container = As<Container>(child); container && container->visible())
                Collect(*container, names);
    }
    // Searches from the last child to the first and finishes the whole subtree of a child before
    // it turns to the one before it. Of several visible objects with one name, the one added
    // latest is therefore found. Hidden objects hide their children too, and the container passed
    // in is not itself compared. The result is null when nothing matches.
    static DisplayObject* Find(const Container& in, const std::string& name) {
        for (int i = in.childCount() - 1; i >= 0; --i) {
            DisplayObject* const child = in.ChildAt(i);
            if (!child->visible())
                continue;
            if (child->name() == name)
                return child;
            if (const auto* container = dynamic_cast<Container*>(child))
                if (DisplayObject* const found = Find(*container, name))
                    return found;
        }
        return nullptr;
    }
    void Tap(const std::string& name) {
        const DisplayObject* const object = Find(stage(), name);
        // A failed assertion leaves only this method; the test that called it goes on. No time
        // passes after the tap either, so the caller runs the game before it looks at anything
        // that takes time.
        ASSERT_TRUE(object) << name;
        Finger().Down(object->StageBounds().center()).Up();
    }
    // A painting has two parts, the picture file and the drawing sequence in the store of the
    // picture. Tests that expect a painting to be kept or cleared look at both.
    void SavePainting(const PictureId& picture) {
        Folder::Storage().Write("assets/global/" + picture.SavedPicture(), EncodePng(Bitmap(20, 20, 0xFFFF0000)));
        KeyValueStore::Open(picture.StoreName())->Set("drawingSequence", "cells");
    }
    static bool hasPainting(const PictureId& picture) {
        return Folder::Storage().Exists("assets/global/" + picture.SavedPicture());
    }

    // The date is day, month, year. The pictures follow each other by number, one a day: daily_1
    // on 30 April, daily_2 on 1 May, daily_10 on 2 May, and daily_1 again on 3 May.
    std::string firstCategory = R"(<category name="cat_new" prefix="daily_" type="daily" start_date="30.4.2026"
                                             daily_control_spritesheet="days"/>)";
    std::string moreCategories;
    std::string utils;
    std::unique_ptr<ChooserGame> game;
};

TEST_F(ChooserTest, TheChildTurnsFromCategoryToCategory) {
    Start();
    Enter();
    TakeGift();
    // The dog has index -1 and so comes before the cat and the cow, which keep the order of the
    // XML.
    EXPECT_THAT(Cards(), ElementsAre("dog", "cat", "cow")) << "By their index";
    Tap("birds");
    Run(0.2);
    EXPECT_THAT(Cards(), ElementsAre("duck")) << "Only the list on the screen has cards";
    // The steps add up to 800 pixels to the right, from x = 200 to x = 1000, which pulls in the
    // page before the birds.
    Finger().Drag({200, 1500}, {{300, 0}, {300, 0}, {200, 0}});
    Run(2);
    EXPECT_THAT(Cards(), ElementsAre("dog", "cat", "cow")) << "A finger turns the pages too";

    Tap("birds");
    Leave();
    Enter();
    EXPECT_THAT(Cards(), ElementsAre("duck")) << "It opens as it was left";
    EXPECT_THAT(errors(), IsEmpty());
}

TEST_F(ChooserTest, TheBarComesFromItsEndToTheChosenCategory) {
    // Thirty more categories make the bar much longer than the screen, so its two ends cannot be
    // visible together.
    for (int i = 0; i < 30; ++i)
        moreCategories += R"(<category name="birds" prefix="du"/>)";
    Start();
    // Enter is not used here, because its extra half second would let the bar move on before its
    // first position is checked.
    game->LoadScene(ChooserGame::CHOOSER, true);
    RunUntil([this] { return Find(stage(), "animals"); });
    const DisplayObject& icon = *Find(stage(), "animals");
    // A right edge below 0 means that the icon is still entirely off the left side; the bar shows
    // its far end first.
    EXPECT_LT(icon.StageBounds().right(), 0);
    Run(2.1);
    EXPECT_GE(icon.StageBounds().x, 0);
}

TEST_F(ChooserTest, WithoutDailyPicturesThePageOfTheChosenCategoryIsShown) {
    firstCategory.clear();
    Start();
    Enter();
    const DisplayObject* const card = Find(stage(), "duck");
    ASSERT_TRUE(card);
    // It is not enough that the card exists. Its left edge must lie within the width of the screen
    // and not on a page further to the right.
    EXPECT_LT(card->StageBounds().x, stage().width());
}

TEST_F(ChooserTest, AGridOpensOneCategoryAndBackClosesIt) {
    Start(R"(horizontal_scroller="")");
    Enter();
    TakeGift();
    Tap("birds");
    Run(0.2);
    EXPECT_TRUE(Find(stage(), "duck"));
    // The first press closes the category and leaves the chooser in place, with the tiles back at
    // once. Only the second press starts a switch of scenes.
    EXPECT_FALSE(game->BackButtonHandler());
    EXPECT_FALSE(Find(stage(), "duck"));
    EXPECT_TRUE(Find(stage(), "birds"));
    EXPECT_FALSE(game->isSwitchPending());
    game->BackButtonHandler();
    EXPECT_TRUE(game->isSwitchPending());
}

TEST_F(ChooserTest, ASecondTapOnATileOpensNoPictureBelow) {
    Start(R"(horizontal_scroller="")", "<cost_manager/>");
    Enter();
    TakeGift();
    // A category tile lies at this place, and once the category is open, one of its cards does.
    // The second tap follows almost at once and must not reach that card; after a further second
    // the same tap opens the picture.
    const Point onBoth = {275, 800};
    EXPECT_EQ(SceneAfterTap(onBoth), ChooserGame::CHOOSER) << "opens the category";
    EXPECT_EQ(SceneAfterTap(onBoth), ChooserGame::CHOOSER);
    Run(1);
    EXPECT_EQ(SceneAfterTap(onBoth), ChooserGame::BOARD);
}

TEST_F(ChooserTest, AGridOfTwoStillLeadsToItsPictures) {
    firstCategory.clear();
    Start(R"(horizontal_scroller="")");
    Enter();
    TakeGift();
    Tap("animals");
    Run(0.2);
    EXPECT_THAT(Cards(), ElementsAre("dog", "cat", "cow"));
}

TEST_F(ChooserTest, TheGroundOfEveryListReachesTheEndsOfTheScreen) {
    Start();
    Enter();
    TakeGift();
    for (const auto& [tab, list] :
         {std::pair{"library", "animals_pictures"}, {"my_artwork", "artwork_scroller"}, {"daily", "daily_scroller"}}) {
        Tap(tab);
        // The ground is the first child of each list. It must end exactly at the right edge of the
        // screen but may reach below the bottom.
        const Rectangle ground = dynamic_cast<Container&>(*Find(stage(), list)).ChildAt(0)->StageBounds();
        EXPECT_DOUBLE_EQ(ground.right(), stage().width()) << tab;
        EXPECT_GE(ground.bottom(), stage().height()) << tab;
    }
}

class TabletChooserTest : public ChooserTest {
protected:
    // At 160 dots per inch, 1080 pixels are about 17 cm, against 6.5 cm on the phone.
    TabletChooserTest() : ChooserTest(160) {}
};

TEST_F(TabletChooserTest, MoreCardsShareARow) {
    Start();
    Enter();
    // The cards of one row have the same parent. With two cards a row, the cow would be third
    // after dog and cat and start a row of its own.
    EXPECT_EQ(Find(stage(), "cow")->parent(), Find(stage(), "dog")->parent());
}

TEST_F(ChooserTest, APictureOpensWithWhatTheBoardMustKnow) {
    Start("", "<cost_manager/>");
    Enter();
    TakeGift();
    Tap("dog");
    // The id and the hidden flag are set by the tap itself, so they are checked before the switch
    // has ended. The flag comes from the hidden attribute of the dog.
    EXPECT_EQ(gameInfo().challengeId, "animals|dog");
    EXPECT_TRUE(gameInfo().globals().Get<bool>(PictureVisit::IS_HIDDEN));
    RunUntil([this] { return !game->isSwitchPending(); });
    EXPECT_EQ(game->currentSceneId(), ChooserGame::BOARD);
}

/// Videos that end as the test wants it.
struct Videos : FakeAds {
    enum End { NONE_THERE, CLOSED_EARLY, WATCHED };
    explicit Videos(const End& end) : end(end) {}
    // Calls back before it returns, and calls exactly one of the three. The result tells whether a
    // video was shown, so one that was closed early still gives true.
    bool ShowRewardedVideo(Callback onReward, Callback onNoVideo, Callback onClose) override {
        if (end == NONE_THERE) {
            onNoVideo();
            return false;
        }
        if (end == WATCHED)
            onReward();
        else
            onClose();
        return true;
    }
    // A reference, so that a test can choose another ending after the context has taken over this
    // object.
    const End& end;
};

TEST_F(ChooserTest, ALockedPictureIsTheChildsForAVideo) {
    Videos::End end = Videos::NONE_THERE;
    // Replaces the context that the fixture has already started, and so has to come before Start
    // builds the game.
    StartContext([&] { return std::make_unique<Videos>(end); });
    Start();
    Enter();
    TakeGift();
    Tap("cat");
    Run(1.1);
    Tap("get_this_art");
    EXPECT_FALSE(stage().FindByClass("PlayVideoPopup")) << "The next try brings its own";
    // With no video to show, the popup gives way to an offer to retry. Tapping that brings a new
    // popup, whose button is tapped next.
    Tap("retry");
    Run(1.1);
    EXPECT_FALSE(Find(stage(), "retry"));
    end = Videos::CLOSED_EARLY;
    Tap("get_this_art");
    Run(0.2);
    // A video that was closed early gives no reward, so the chooser stays and the same button can
    // be tapped again.
    EXPECT_EQ(game->currentSceneId(), ChooserGame::CHOOSER);
    end = Videos::WATCHED;
    Tap("get_this_art");
    RunUntil([this] { return !game->isSwitchPending(); });
    EXPECT_EQ(game->currentSceneId(), ChooserGame::BOARD);
    EXPECT_TRUE(gameInfo().globals().Get<bool>(PictureVisit::NEED_TO_CLEAN)) << "It changed in this version";

    Leave();
    Run(0.5);
    Tap("cat");
    RunUntil([this] { return !game->isSwitchPending(); });
    EXPECT_EQ(game->currentSceneId(), ChooserGame::BOARD) << "And it stays open";
    // The painting was to be cleaned on the first visit only. A second cleaning would cost the
    // child what was painted since.
    EXPECT_FALSE(gameInfo().globals().Get<bool>(PictureVisit::NEED_TO_CLEAN));
}

TEST_F(ChooserTest, WhatWasPaintedComesFirstAmongTheArtwork) {
    SavePainting({"animals", "cow"});
    Start("", "<cost_manager/>");
    Enter();
    TakeGift();
    Tap("cat");
    RunUntil([this] { return !game->isSwitchPending(); });
    Run(1.1);   // the clock of files knows seconds at least
    // The cat is now the newer file, so it comes before the cow, although the cow was painted
    // before the game started.
    SavePainting({"animals", "cat"});
    Leave();
    Run(0.5);
    Tap("my_artwork");
    Run(0.2);
    EXPECT_THAT(Cards(), ElementsAre("cat", "cow"));
}

TEST_F(ChooserTest, APaintingOutlivesItsPicture) {
    const PictureId gone{"fish", "carp"};
    SavePainting(gone);
    Start();
    Enter();
    TakeGift();
    Tap("my_artwork");
    Run(0.2);
    // The carp is in no category and has no image. Its card comes from the saved file alone, and a
    // tap on it opens no board.
    EXPECT_EQ(SceneAfterTap("carp"), ChooserGame::CHOOSER);
    EXPECT_THAT(Cards(), ElementsAre("carp"));
    EXPECT_TRUE(hasPainting(gone));
    EXPECT_THAT(errors(), IsEmpty());
}

TEST_F(ChooserTest, OnlyWhatNobodyHasPaintedIsForSale) {
    WriteCoins();
    utils = "<game_utils><coins spritesheet='coins' sound='coin.mp3' decrease_sound='coin.mp3'/></game_utils>";
    SavePainting({"animals", "cow"});
    Start("", R"(<cost_manager><asset name="cat" type="coins" price="90"/><asset name="cow" type="coins" price="90"/>
                 </cost_manager>)");
    Enter();
    TakeGift();
    // Looks for the price inside one card, so that the price of another card cannot count. The
    // card itself must be visible, as the result of the first search is used unchecked.
    const auto hasPrice = [this](const char* card) {
        return Find(dynamic_cast<Container&>(*Find(stage(), card)), "buy_coins") != nullptr;
    };
    EXPECT_TRUE(hasPrice("cat"));
    // Both pictures have a price of 90 in the XML; the saved painting alone makes the difference.
    EXPECT_FALSE(hasPrice("cow"));
    EXPECT_EQ(SceneAfterTap("cow"), ChooserGame::BOARD);
}

TEST_F(ChooserTest, APaintingThatCannotBeReadLeavesItsPictureToPaint) {
    Folder::Storage().WriteText("assets/global/" + PictureId{"animals", "cow"}.SavedPicture(), "no picture");
    Start("", "<cost_manager/>");
    Enter();
    TakeGift();
    // The broken file is reported once, and the card still leads to the board.
    EXPECT_EQ(errors().size(), 1U);
    EXPECT_EQ(SceneAfterTap("cow"), ChooserGame::BOARD);
}

/// After a year there are hundreds.
TEST_F(ChooserTest, APaintingTakesOnePixelACell) {
    SavePainting({"animals", "cow"});
    Start();
    Enter();
    const auto& card = dynamic_cast<const PictureCard&>(*Find(stage(), "cow"));
    // The saved painting is 20 pixels wide, so a width of 2 means that ten saved pixels become
    // one.
    EXPECT_EQ(card.pictureTexture()->storage().width(), 2);
}

/// There are three, so that each comes back every three days.
TEST_F(ChooserTest, APictureOfTheDayStaysPaintedWhenItComesBack) {
    const PictureId picture{"cat_new", "daily_1"};
    const auto openTodays = [&](const CalendarDay& today) {
        // One second past midnight, so the time is clearly within the day that is meant.
        SetNow(StartOfDayMs(today) + 1000);
        Start("", "<cost_manager/>");
        Enter();
        TakeGift();
        Tap("daily");
        Run(0.5);
        // The list begins with today's picture, so this tap on its first card must set the id of
        // daily_1 on both dates.
        Finger().Down({200, 600}).Up();
        Run(0.1);
        EXPECT_EQ(gameInfo().challengeId, picture.ChallengeId());
    };
    openTodays({2026, 4, 30});
    SavePainting(picture);
    Restart();
    // Three days after the start, with three pictures, the turn is back at the first one.
    openTodays({2026, 5, 3});
    EXPECT_TRUE(hasPainting(picture));
    EXPECT_TRUE(KeyValueStore::Open(picture.StoreName())->Has("drawingSequence"));
}

TEST_F(ChooserTest, EachDayHasItsPictureUntilItsMonthIsFoldedUp) {
    SetNow(StartOfDayMs({2026, 5, 2}) + 1000);
    setting().appSettingObject().Set("running_version", "2.0.0");   // not the first run, so there is something new
    Start("", "<cost_manager/>");
    Enter();
    TakeGift();
    Tap("daily");
    Run(0.5);
    EXPECT_THAT(Cards(), ElementsAre("daily_10", "daily_2", "daily_1")) << "Today's first";
    // Folds up May, which hides daily_10 and daily_2. What remains is daily_1, the picture of 30
    // April.
    Tap("month_5");
    EXPECT_THAT(Cards(), ElementsAre("daily_1"));
    Leave();
    Enter();
    EXPECT_THAT(Cards(), ElementsAre("daily_1")) << "as it was left";
    Run(1);   // a second tap would not count
    // The second tap on the month unfolds it again, so that daily_10 can be tapped.
    Tap("month_5");
    Run(0.1);
    const Ref<KeyValueStore> states = KeyValueStore::Open("DailyImage");
    EXPECT_TRUE(states->Get("daily_10_isNew").AsFlag());
    Tap("daily_10");
    RunUntil([this] { return !game->isSwitchPending(); });
    EXPECT_EQ(gameInfo().challengeId, "cat_new|daily_10");
    EXPECT_FALSE(states->Get("daily_10_isNew").AsFlag());
    // Opening a picture takes the mark of being new from that picture alone.
    EXPECT_TRUE(states->Get("daily_2_isNew").AsFlag());
}

/// A picture that changed in this version begins anew, once, whenever the child comes to the chooser for the first
/// time.
TEST_F(ChooserTest, OnlyPicturesThatChangedLoseWhatWasPainted) {
    const PictureId changed{"animals", "cat"};
    const PictureId unchanged{"animals", "cow"};
    SavePainting(changed);
    SavePainting(unchanged);
    // The last run was 1.9.0 and the cat carries version 2.0.0, so it changed in between. The cow
    // has no version and counts as unchanged.
    setting().appSettingObject().Set("running_version", "1.9.0");
    Start();
    Restart();   // the chooser was not opened in the first run of the version
    // A start without entering the chooser must neither clear the painting nor use up the one
    // chance to do so.
    EXPECT_TRUE(hasPainting(changed));
    Start();
    Enter();
    EXPECT_FALSE(hasPainting(changed));
    EXPECT_FALSE(KeyValueStore::Open(changed.StoreName())->Has("drawingSequence"));
    EXPECT_TRUE(hasPainting(unchanged));

    // Painted anew after the clearing, the cat must survive another start, since its change in
    // 2.0.0 has already been dealt with.
    SavePainting(changed);
    Restart();
    Start();
    Enter();
    EXPECT_TRUE(hasPainting(changed));
}

}   // namespace
}   // namespace QuillamoreApp
