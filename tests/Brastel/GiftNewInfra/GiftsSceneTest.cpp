/*
 * Plays a gift scene with a finger on a real stage and checks two outcomes: where the pictures
 * lie, and what the key-value store holds once it is opened again. The fixture writes the atlas,
 * the sound and the moving figure to disk first, because loading a scene needs them. A visit is
 * Enter, some taps or drags, then Leave, and the scene object itself lasts across visits. PlacesOf
 * tells offered gifts from placed ones by their height, and taps and drags begin at the places it
 * finds.
 */
#include "Brastel/GiftNewInfra/GiftsScene.h"

#include "../Finger.h"
#include "../GameInterface/SmallGame.h"
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"
#include "Platform/Device/KeyValueStore.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;
using Names = std::vector<std::string>;

/// Six stickers and one award to choose from, on a tall phone: the board ends at 1756, the strip begins at 1825.
class GiftsSceneTest : public AppFixture {
protected:
    // A picture whose middle is below this y counts as offered, any other as placed. That holds
    // for the tall stage alone.
    static constexpr double STRIP = 1825;

    GiftsSceneTest() {
        Names pictures{"empty_board", "stickers", "animated_stickers", "awards", "white_dot", "gray_dot",
                       "back",        "award_1"};
        for (int number = 1; number <= 6; ++number)
            pictures.push_back("dec_" + std::to_string(number));
        WriteAtlas("assets/global/gifts", pictures);
        WriteSound("assets/global/gift.mp3");
        WriteFigure("assets/global/moving/1");
        game = std::make_unique<SmallGame>(XmlElement::Parse("<game/>"), gameInfo());
        MakeScene();
    }
    // The scene was built on a reference to the game, so it has to go first.
    ~GiftsSceneTest() override {
        scene.reset();
        game.reset();
    }
    void MakeScene() {
        scene = std::make_unique<GiftsScene>(SmallGame::GIFTS, XmlElement::Parse(R"(<gifts_scene>
            <spritesheets><spritesheet id="main" path="gifts"/></spritesheets>
            <back_button spritesheet_id="main" name="back" x="0" y="0" width="100" height="100"/>
            <gift_select_sound file="gift.mp3" volume="1"/>
            <animated_stickers_selector banner_name="empty_board">
                <skelda_animations path="moving"><skelda_animation id="1"/></skelda_animations>
            </animated_stickers_selector>
            <stickers_selector num_images="6" banner_name="empty_board"/>
            <awards_selector num_images="1" images_prefix="award_" banner_name="empty_board"/></gifts_scene>)"),
                                             *game, gameInfo());
    }
    // One visit up to the point where touches count. The flags are set before Load so that they
    // are in place when the scene starts. Without arguments this is a visit that offers plain
    // stickers.
    void Enter(bool isGallery = false, bool isStickers = true) {
        gameInfo().globals().SetFlag(GlobalVariables::GIFT_GALLERY_MODE_ENABLED, isGallery);
        gameInfo().globals().SetFlag(GlobalVariables::STICKERS_GIFT_MODE_ENABLED, isStickers);
        bool isLoaded = false;
        // The atlases are requested from inside Load's callback, so they follow the load itself,
        // and the scene gets its objects only after both have reported back.
        scene->Load([&] { scene->LoadAtlasesAsync([&] { isLoaded = true; }); });
        RunUntil([&] { return isLoaded; });
        scene->AddSceneObjects();
        scene->AddEventsListners();
        Run(0.1);
    }
    // The listeners go before the assets and the objects, so no touch can reach a scene that is
    // half taken down.
    void Leave() {
        scene->RemoveEventsListners();
        scene->UnloadUnneccessaryAssets(nullptr);
        scene->RemoveSceneObjects();
        scene->Unload(true);
    }

    /// The middle of each visible picture of that number, in the strip or on the board.
    std::vector<Point> PlacesOf(const std::string& gift, bool isInStrip) {
        std::vector<Point> places;
        Search(stage(), gift, isInStrip, places);
        return places;
    }
    // Goes down through nested containers and collects the leaves that bear the name. A
    // SkeldaSprite is treated as a leaf although it is a container, since it is itself the picture
    // of a moving sticker. Only the leaf's own visibility is checked, not that of the containers
    // around it.
    static void Search(const Container& in, const std::string& gift, bool isInStrip, std::vector<Point>& places) {
        for (const Ref<DisplayObject>& child : in.children()) {
            const Point middle = child->StageBounds().center();
            if (const auto container = As<Container>(child); container && !As<SkeldaSprite>(child))
                Search(*container, gift, isInStrip, places);
            else if (child->name() == gift && child->visible() && (middle.y > STRIP) == isInStrip)
                places.push_back(middle);
        }
    }
    // Throws std::out_of_range if the strip shows no such gift, so a missing picture fails the
    // test instead of tapping at nothing.
    void Tap(const std::string& gift) { finger.Down(PlacesOf(gift, true).at(0)).Up(); }

    /// As a killed app finds it when it starts again.
    static Names Kept(const char* key = "userStickersName") {
        // Closing the stores first makes Open read what was really written, not what is still in
        // memory.
        KeyValueStore::CloseAll();
        Names gifts;
        for (const Value& gift : KeyValueStore::Open("AppSetting")->Get(key).items())
            gifts.push_back(gift.AsText());
        return gifts;
    }

    std::unique_ptr<SmallGame> game;
    std::unique_ptr<GiftsScene> scene;
    Finger finger;
};

// The accepted drop stands last in the table: a gift that stays on the board would be counted in
// the cases after it. In every case the strip must show its picture again afterwards.
TEST_F(GiftsSceneTest, AGiftMustLieOnTheBoardAsAWhole) {
    const struct {
        const char* where;
        Point way;
        bool isKept;
    } CASES[] = {{"back in the strip", {0, -60}, false},
                 {"half on the board", {0, -350}, false},
                 {"over the left edge", {-120, -900}, false},
                 {"on the board", {0, -900}, true}};
    Enter();
    for (const auto& [where, way, isKept] : CASES) {
        // The two steps add up to way: {-120, -900} becomes {0, -50} and then {-120, -850}.
        finger.Drag(PlacesOf("1", true).at(0), {{0, -50}, way - Point{0, -50}});
        Run(1);
        EXPECT_EQ(PlacesOf("1", false).size(), isKept ? 1u : 0u) << where;
        EXPECT_EQ(PlacesOf("1", true).size(), 1u) << where;
    }
    EXPECT_THAT(Kept(), ElementsAre("1"));
}

// The first gift taken uses up the visit, so both taps on "4" do nothing, even after the listeners
// were removed and added again. The next visit allows one more, and the same sticker may be chosen
// twice. Stickers and awards are kept under keys of their own.
TEST_F(GiftsSceneTest, OneGiftAVisitAndAllOfThemStay) {
    Enter();
    Tap("3");
    Tap("4");
    scene->RemoveEventsListners();   // a popup comes and goes
    scene->AddEventsListners();
    Tap("4");
    EXPECT_THAT(Kept(), ElementsAre("3"));
    Leave();

    Enter();
    EXPECT_EQ(PlacesOf("3", false).size(), 1u);
    Tap("3");
    Run(1);
    EXPECT_EQ(PlacesOf("3", false).size(), 2u);
    Leave();
    // With both sticker flags off the scene offers awards.
    Enter(false, false);
    Tap("1");
    Leave();
    EXPECT_THAT(Kept("userAwardsName"), ElementsAre("1"));
    EXPECT_THAT(Kept(), ElementsAre("3", "3"));
}

TEST_F(GiftsSceneTest, AStickerThatMovesIsCollectedLikeAnyOther) {
    // Enter leaves this flag alone, so it also holds for the gallery visit below, which must show
    // the sticker that was kept.
    gameInfo().globals().SetFlag(GlobalVariables::ANIMATED_STICKERS_GIFT_MODE_ENABLED, true);
    Enter(false, false);
    finger.Drag(PlacesOf("1", true).at(0), {{0, -50}, {0, -850}});
    Run(1);
    EXPECT_EQ(PlacesOf("1", false).size(), 1u);
    Leave();
    Enter(true, false);
    EXPECT_EQ(PlacesOf("1", false).size(), 1u);
    Leave();
    EXPECT_THAT(Kept("userAnimatedStickersName"), ElementsAre("1"));
}

// One of the 299 stored names has no picture. It must neither raise an error nor be dropped: 299
// and the new one make 300, and a gallery visit leaves that count as it is.
TEST_F(GiftsSceneTest, TheThreeHundredthGiftFindsItsPlace) {
    KeyValueStore& store = setting().appSettingObject();
    for (int gift = 0; gift < 299; ++gift)
        store.Edit("userStickersName").items().emplace_back(gift == 7 ? "no such picture" : "2");
    Enter();
    Tap("5");
    Run(2);
    const std::vector<Point> places = PlacesOf("5", false);
    // Stops the test here, as places[0] below needs an element.
    ASSERT_EQ(places.size(), 1u);
    EXPECT_TRUE(Rectangle(0, 0, STAGE_WIDTH, STRIP).Contains(places[0])) << "its page must be open";
    Leave();
    Enter(true);
    Leave();
    EXPECT_EQ(Kept().size(), 300u);
    EXPECT_THAT(errors(), ElementsAre());
}

TEST_F(GiftsSceneTest, WithoutTheFirstPictureTheOthersCanStillBeHad) {
    // The atlas is replaced before Enter loads it. The selector still asks for six stickers, but
    // just dec_2 and dec_3 exist.
    WriteAtlas("assets/global/gifts", {"empty_board", "stickers", "white_dot", "gray_dot", "back", "dec_2", "dec_3"});
    Enter();
    Tap("3");
    Run(1);
    EXPECT_EQ(PlacesOf("3", false).size(), 1u);
}

TEST_F(GiftsSceneTest, AnAlbumOffersNothing) {
    gameInfo().globals().SetFlag(GlobalVariables::GIFT_SCENE_POP_2_SCENES_ON_BACK, true);
    Enter(true);
    EXPECT_EQ(scene->HardwareBackButtonStepDistance(), 2u);
    Tap("1");
    // The strip still shows the picture in gallery mode, or at(0) would throw; tapping and
    // dragging it merely has no effect.
    finger.Drag(PlacesOf("1", true).at(0), {{0, -50}, {0, -850}});
    EXPECT_THAT(Kept(), ElementsAre());
    Leave();
    Enter(true);
    EXPECT_EQ(scene->HardwareBackButtonStepDistance(), 1u) << "that was for one visit";
}

TEST_F(GiftsSceneTest, WhoeverShowsItMayTakeOverTheWayBack) {
    int backCount = 0;
    // The handler replaces the scene's own way back, so the button calls it once and the game
    // starts no switch.
    scene->backHandler = [&] { ++backCount; };
    Enter(true);
    finger.Down(stage().ChildByName("back_button")->StageBounds().center()).Up();
    EXPECT_EQ(backCount, 1);
    EXPECT_FALSE(game->isSwitchPending());
}

TEST_F(GiftsSceneTest, OnAScreenThatLiesOnItsSideAPageHoldsTwoRowsOfSix) {
    // Game and scene were made for the tall stage. Both go before the resize, and new ones are
    // made from the new context.
    scene.reset();
    game.reset();
    stage().Resize(1280, 768);
    StartContext();
    game = std::make_unique<SmallGame>(XmlElement::Parse("<game/>"), gameInfo());
    MakeScene();
    // Twelve fill one page of two rows by six, and the thirteenth shows that the page takes no
    // more.
    for (int gift = 0; gift < 13; ++gift)
        setting().appSettingObject().Edit("userStickersName").items().emplace_back("2");
    Enter(true);
    std::set<long> columns, rows;
    // A stage 768 high never reaches STRIP, so PlacesOf does not separate strip and board here;
    // the rectangle does. Rounding lets places that differ by a fraction of a pixel fall into one
    // column or row.
    for (const Point place : PlacesOf("2", false))
        if (Rectangle(0, 0, 1280, 680).Contains(place))   // the board
            columns.insert(std::lround(place.x)), rows.insert(std::lround(place.y));
    EXPECT_EQ(columns.size(), 6u);
    EXPECT_EQ(rows.size(), 2u);
}

}   // namespace
}   // namespace Brastel
