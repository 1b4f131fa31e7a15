#include "QuillamoreApp/Board/QuillamoreScene.h"

#include "Brastel/GameInterface/GameUtils.h"
#include "Platform/Device/Files.h"
#include "Platform/Display/Painter.h"
#include "TinyPicture.h"
#include "tests/Brastel/FakeAds.h"
#include "tests/Brastel/Finger.h"
#include "tests/Brastel/GameInterface/SmallGame.h"

#include <gmock/gmock.h>

#include <algorithm>

namespace QuillamoreApp {
namespace {

/// A chooser, and the board behind it.
class NumbersGame : public SmallGame {
public:
    static constexpr std::uint32_t BOARD = 2;
    using SmallGame::SmallGame;

protected:
    std::unique_ptr<Scene> Instantiate_Scene(const XmlElement& dataXml, std::uint32_t id) override {
        if (id != BOARD)
            return SmallGame::Instantiate_Scene(dataXml, id);
        return std::make_unique<QuillamoreScene>(id, dataXml.Child("board"), *this, gameInfo());
    }
};

class QuillamoreSceneTest : public AppFixture {
protected:
    static constexpr const char* SAVED_PICTURE = "assets/global/new_icon_user_pictures/animals/cat.png";

    QuillamoreSceneTest() {
        std::vector<std::string> names{"white_square",
                                       "selected_dot",
                                       "board_frame",
                                       "shelf",
                                       "paint",
                                       "empty_big_b_square",
                                       "chosen_color",
                                       "finished_color",
                                       "size_1",
                                       "share",
                                       "reply",
                                       "back",
                                       "save",
                                       "share_facebook",
                                       "share_instagram",
                                       "other",
                                       "watch_ad",
                                       "focus_tool_use",
                                       "you_got_one_more",
                                       "plus",
                                       "dot_9_plus"};
        for (const char* tool : {"magic_", "snail_color_", "focus_"})
            for (const char* state : {"on", "off"})
                names.push_back(std::string(tool) + state);
        for (int number = 0; number < 10; ++number)
            for (const char* prefix : {"ads_bubble_", "s_", "dot_", "numb_", "big_w_num_", "big_b_num_"})
                names.push_back(prefix + std::to_string(number));
        WriteAtlas("assets/global/buttons", names);
        WriteAtlas("assets/global/help", {"long_press_1"});
        for (const char* sound : {"one_color_is_finished", "picture_coloring_is_finished"})
            WriteSound("assets/global/audio/" + std::string(sound) + ".mp3");
        SetPicture({"1122", "1132", "0132"});
    }
    ~QuillamoreSceneTest() override { game.reset(); }

    void SetPicture(const Rows& rows) {
        rowCount = int(rows.size());
        columnCount = int(rows[0].size());
        folder.Write("assets/global/numbers/animals/cat.png", EncodePng(*TinyPicture(rows)));
    }
    /// As a child who has seen all the help.
    void Start() {
        for (const char* seen : {"magicWindUsed", "snailColoringUsed"})
            appSettings().Set(seen, true);
        appSettings().Set("isLongTouchTutorialNeeded", false);
        game = std::make_unique<NumbersGame>(XmlElement::Parse(R"(<game><board>
            <images_folder name="numbers/"/>
            <spritesheets><spritesheet id="buttons" path="buttons"/><spritesheet id="first_time_play" path="help"/>
            </spritesheets></board></game>)"),
                                             gameInfo());
        game->Start();
        RunUntil([this] { return game->IsGameReady(); });
        game->ActivateStartScene();
        Run(0.5);
        Enter();
    }
    void Enter() {
        gameInfo().challengeId = "animals|cat";
        game->LoadScene(NumbersGame::BOARD, true);
        RunUntil([this] { return !game->isSwitchPending(); });
        Run(0.1);
    }
    void Leave() {
        game->LoadPreviousScene();
        RunUntil([this] { return !game->isSwitchPending(); });
    }
    void KillAndStart() {
        game.reset();
        EndContext();
        KeyValueStore::CloseAll();
        StartContext();
        Start();
        Run(1);   // a second tap would not count
    }

    KeyValueStore& appSettings() { return setting().appSettingObject(); }
    CellBoard& board() { return dynamic_cast<CellBoard&>(*stage().FindByClass("CellBoard")); }
    Point PlaceOf(Cell cell) {
        return board().LocalToStage(Point{cell.column + 0.5, cell.row + 0.5} * CellBoard::CELL_SIZE);
    }
    void Tap(Point place) { Finger().Down(place).Up(); }
    void Tap(Cell cell) { Tap(PlaceOf(cell)); }
    void Tap(const char* name) { Tap(stage().ChildByName(name)->StageBounds().center()); }
    /// '*' for what is painted, rightly or wrongly.
    Rows Painted() {
        Rows rows(std::size_t(rowCount), std::string(std::size_t(columnCount), '.'));
        for (int row = 0; row < rowCount; ++row)
            for (int column = 0; column < columnCount; ++column)
                if (board().isTouched({row, column}))
                    rows[std::size_t(row)][std::size_t(column)] = '*';
        return rows;
    }
    std::size_t StoredCells() { return KeyValueStore::Open("animals_cat")->Get("drawingSequence").items().size(); }

    int rowCount = 0;
    int columnCount = 0;
    std::unique_ptr<NumbersGame> game;
};

TEST_F(QuillamoreSceneTest, AKilledAppLosesTheLastTwoSecondsAtMost) {
    Start();
    Tap(Cell{0, 0});
    Tap(Cell{1, 1});
    Run(2);
    Tap(Cell{0, 1});
    KillAndStart();
    EXPECT_EQ(Painted(), (Rows{"*...", ".*..", "...."}));
    Tap(Cell{0, 1});
    Leave();
    Enter();
    EXPECT_EQ(Painted(), (Rows{"**..", ".*..", "...."}));
}

TEST_F(QuillamoreSceneTest, AWrongPaintFadesAndIsForgotten) {
    Start();
    Tap(Cell{0, 3});
    Tap(Cell{2, 0});   // empty
    EXPECT_EQ(Painted(), (Rows{"...*", "....", "...."}));
    Run(1.5);
    EXPECT_NEAR(board().CellAlpha({0, 3}), 0.5, 0.1);
    Run(0.7);
    EXPECT_EQ(Painted(), Rows(3, "...."));

    Tap(Cell{0, 3});
    Tap(Cell{0, 3});   // takes it back
    EXPECT_EQ(Painted(), Rows(3, "...."));
    Tap(Cell{0, 3});
    Tap("colors_toolbar");   // the middle one, its own paint
    EXPECT_EQ(Painted(), Rows(3, "...."));
    Tap(Cell{0, 3});
    Run(3);
    EXPECT_EQ(Painted(), (Rows{"...*", "....", "...."}));
    EXPECT_EQ(StoredCells(), 1U);
}

TEST_F(QuillamoreSceneTest, ToolsPaintWhatTheyPromiseForACharge) {
    const struct {
        const char* tool;
        Cell tapped;
        Rows painted;
    } CASES[] = {
        {"magicWandColor", {0, 3}, {"..**", "...*", "...*"}},
        {"SnailColor", {1, 1}, {"****", "****", ".***"}},
    };
    for (const auto& [tool, tapped, painted] : CASES) {
        KeyValueStore::Open("animals_cat")->Clear();
        if (!game)
            Start();
        else
            Enter();
        const std::uint32_t charges = appSettings().Get(tool).AsUnsigned();
        Tap(tool);
        Tap(Cell{2, 0});   // empty: the tool waits for a better place
        EXPECT_EQ(appSettings().Get(tool).AsUnsigned(), charges) << tool;
        Tap(tapped);
        Run(1);
        EXPECT_EQ(Painted(), painted) << tool;
        EXPECT_EQ(appSettings().Get(tool).AsUnsigned(), charges - 1) << tool;
        Leave();
    }
}

TEST_F(QuillamoreSceneTest, AChargeIsNeverSpentForLessThanItsCells) {
    gameInfo().globals().Set(PictureVisit::IS_HIDDEN, true);
    Start();
    Tap("magicWandColor");
    Tap(Cell{0, 0});
    Tap("colors_toolbar");   // another paint, while the wand is at work
    Run(0.5);
    EXPECT_EQ(Painted(), (Rows{"**..", "**..", ".*.."}));

    Tap("magicWandColor");
    Tap(Cell{0, 3});
    KillAndStart();
    EXPECT_EQ(appSettings().Get("magicWandColor").AsUnsigned(), 1U);
    EXPECT_EQ(Painted(), (Rows{"****", "**.*", ".*.*"}));
    EXPECT_EQ(StoredCells(), 9U);
}

TEST_F(QuillamoreSceneTest, RubbingWithAWrongPaintLeavesItsMarks) {
    Start();
    Finger finger;
    finger.Down(PlaceOf({0, 2}));
    Run(0.3);   // a finger that rests begins to paint
    finger.To(PlaceOf({0, 3})).To(PlaceOf({2, 3})).To(PlaceOf({0, 3})).Up();
    EXPECT_THAT(Painted(), testing::Each(testing::EndsWith("*")));
}

TEST_F(QuillamoreSceneTest, TheLensLeadsToTheNextCellAndBackToTheFinger) {
    Start();
    Tap(Cell{0, 0});
    Tap("FocusButton");
    Run(3.2);
    const Point corner = board().LocalToStage({0, CellBoard::CELL_SIZE});   // of the cell below
    EXPECT_NEAR(corner.x, STAGE_WIDTH / 2, 1);
    EXPECT_NEAR(corner.y, STAGE_HEIGHT / 2, 1);
    Tap(Point{corner.x + 50, corner.y + 50});
    EXPECT_EQ(Painted(), (Rows{"*...", "*...", "...."}));
}

TEST_F(QuillamoreSceneTest, AFinishedPictureIsSavedAndCountedOnce) {
    SetPicture({"12", "02"});
    Start();
    for (const Cell cell : {Cell{0, 0}, Cell{0, 1}, Cell{1, 1}})   // the next paint is at hand when one is finished
        Tap(cell);
    Tap("FocusButton");   // too late: the picture is about to be shown
    Run(3);
    EXPECT_EQ(appSettings().Get("FocusButton").AsUnsigned(), 1U);
    ASSERT_TRUE(stage().ChildByName("share_bar"));
    EXPECT_TRUE(stage().ChildByName("share_bar")->visible());
    EXPECT_EQ(Painted(), (Rows{"**", ".*"}));
    const Ref<Bitmap> saved = DecodePicture(Folder::Storage().Read(SAVED_PICTURE));
    EXPECT_EQ(saved->width(), 20);
    EXPECT_EQ(saved->Pixel(15, 15), TinyPicture({"12", "02"})->Pixel(1, 1));
    EXPECT_EQ(saved->Pixel(5, 15), 0U);

    game->BackButtonHandler();
    RunUntil([this] { return !game->isSwitchPending(); });
    EXPECT_NE(game->currentSceneId(), NumbersGame::BOARD);
    Enter();
    EXPECT_TRUE(stage().ChildByName("share_bar"));
    Run(2);
    EXPECT_EQ(appSettings().Get("animals_images_finished").AsUnsigned(), 1U);
    EXPECT_EQ(appSettings().Get("animals_images_started").AsUnsigned(), 1U);
}

TEST_F(QuillamoreSceneTest, WhoeverSavesWhileThePictureRepaintsItselfGetsAllOfIt) {
    const Rows rows(12, std::string(12, '1'));
    SetPicture(rows);
    Start();
    Tap("magicWandColor");
    Tap(Cell{0, 0});
    RunUntil([this] { return stage().ChildByName("share_bar") != nullptr; });
    Tap(dynamic_cast<Container*>(stage().ChildByName("share_bar"))->ChildByName("save")->StageBounds().center());
    EXPECT_FALSE(board().isPainted({11, 11}));
    const Ref<Bitmap> kept = DecodePicture(Folder::Storage().Read("gallery/Quillamore.png"));
    EXPECT_EQ(kept->Pixel(kept->width() - 1, kept->height() - 1), TinyPicture(rows)->Pixel(0, 0));
}

/// Back asks whether to leave.
class AskingQuillamoreSceneTest : public QuillamoreSceneTest {
protected:
    AskingQuillamoreSceneTest() {
        WriteAtlas("assets/global/exit", {"ok", "cancel"});
        SetPicture(Rows(12, std::string(12, '1')));
        Start();
        utils_ = std::make_unique<GameUtils>(data_, gameInfo(), *game);
    }

private:
    const XmlElement data_ = XmlElement::Parse(R"(<game_utils><exit_dialog spritesheet_path="exit" mode="relative">
        <object name="ok" x="100" y="800" width="100" height="100"/>
        <object name="cancel" x="300" y="800" width="100" height="100"/></exit_dialog></game_utils>)");
    std::unique_ptr<GameUtils> utils_;
};

TEST_F(AskingQuillamoreSceneTest, TheEndWaitsForAnAnswer) {
    Tap("magicWandColor");
    Tap(Cell{0, 0});   // it has more than a second to do
    game->BackButtonHandler();
    Run(4);
    EXPECT_EQ(StoredCells(), 144U);
    EXPECT_FALSE(stage().ChildByName("share_bar"));
    Tap("cancel");
    Run(2);
    EXPECT_TRUE(stage().ChildByName("share_bar"));
}

TEST_F(AskingQuillamoreSceneTest, TwoHandsMayLeaveAndShareAtOnce) {
    const Point back = stage().ChildByName("back")->StageBounds().center();
    const Point share{stage().width() - back.x, back.y};
    application().TouchBegan(1, back);
    application().TouchBegan(2, share);
    application().Step();
    application().TouchEnded(1, back);
    application().TouchEnded(2, share);
    Run(1.1);
    Tap("cancel");
    Run(0.5);   // the finished view has not come yet
    EXPECT_FALSE(stage().ChildByName("share_bar"));
    game->BackButtonHandler();
    Run(1);
    EXPECT_TRUE(stage().ChildByName("cancel")) << "Back asks again";
}

TEST_F(QuillamoreSceneTest, TheLastPaintIsOnTheScreen) {
    const Rows rows{"1234567899"};
    SetPicture(rows);
    const CellGrid grid(*TinyPicture(rows));
    PictureProgress painted(grid, "animals_cat");
    for (int column = 1; column < columnCount; ++column)
        painted.Add({0, column});
    painted.Flush();
    Start();
    const Rectangle last = dynamic_cast<ColorsToolbar&>(*stage().ChildByName("colors_toolbar"))
                               .content()
                               .ChildByName("color_1")
                               ->StageBounds();
    EXPECT_GE(last.x, 0);
    EXPECT_LE(last.x + last.width, STAGE_WIDTH);
}

TEST_F(QuillamoreSceneTest, TheShareViewOfAHalfPictureLeadsBackToThePaints) {
    Start();
    Tap(Cell{0, 0});
    Tap("magicWandColor");
    Tap(Cell{0, 3});   // the whole second paint
    Run(0.5);
    const Rows before = Painted();
    Tap(Point{STAGE_WIDTH - 70, stage().ChildByName("back")->StageBounds().center().y});   // the share button
    Run(0.1);
    ASSERT_TRUE(stage().ChildByName("share_bar"));
    game->BackButtonHandler();
    EXPECT_FALSE(stage().ChildByName("share_bar"));
    EXPECT_EQ(Painted(), before);
    Tap(Cell{1, 0});
    EXPECT_EQ(StoredCells(), 6U);
}

TEST_F(QuillamoreSceneTest, VideosPayForCharges) {
    FakeVideo* const ads = StartContextWithVideo();
    appSettings().Set("FocusButton", 0);
    Start();
    const auto charges = [this] {
        std::vector<std::uint32_t> counts;
        for (const char* tool : {"magicWandColor", "SnailColor", "FocusButton"})
            counts.push_back(appSettings().Get(tool).AsUnsigned());
        return counts;
    };
    using Counts = std::vector<std::uint32_t>;
    Tap("FocusButton");
    Tap(Point{5, STAGE_HEIGHT / 2});   // beside the offer
    EXPECT_FALSE(stage().FindByClass("WatchVideoPopUp"));
    EXPECT_EQ(charges(), (Counts{3, 1, 0}));
    Tap("FocusButton");
    Tap(dynamic_cast<Container*>(stage().FindByClass("WatchVideoPopUp"))
            ->ChildByName("watch_ad")
            ->StageBounds()
            .center());
    ads->reward();
    EXPECT_FALSE(stage().FindByClass("WatchVideoPopUp"));
    EXPECT_EQ(charges(), (Counts{3, 1, 1}));

    Tap(Point{STAGE_WIDTH - 70, stage().ChildByName("back")->StageBounds().center().y});   // to the share view
    game->BackButtonHandler();
    ads->areReady = false;
    Run(92);
    EXPECT_EQ(stage().ChildByName("bubble_ad")->alpha(), 0);   // nothing to offer: it tries again a whole wait later
    ads->areReady = true;
    Run(91);
    Tap("bubble_ad");
    ads->reward();
    Counts more = charges();
    for (std::size_t i = 0; i < more.size(); ++i)
        more[i] -= Counts{3, 1, 1}[i];
    std::ranges::sort(more);
    EXPECT_EQ(more, (Counts{0, 1, 1}));
}

TEST_F(QuillamoreSceneTest, AHiddenPictureIsWorthSavingWhenSomethingCanBeSeen) {
    gameInfo().globals().Set(PictureVisit::IS_HIDDEN, true);
    Start();
    Tap(Cell{0, 3});   // its number does not show
    EXPECT_EQ(Painted(), Rows(3, "...."));
    for (const bool isSaved : {false, true}) {
        Tap(isSaved ? Cell{1, 0} : Cell{0, 0});   // one of eleven, then two
        game->AppDeactiveHandler();
        RunUntilIdle();
        EXPECT_EQ(Folder::Storage().Exists(SAVED_PICTURE), isSaved);
    }
}

TEST_F(QuillamoreSceneTest, APictureThatCannotBeReadLeadsBackToTheChooser) {
    WriteText("assets/global/numbers/animals/cat.png", "rubbish");
    Start();
    RunUntil([this] { return !game->isSwitchPending(); });
    EXPECT_EQ(game->currentSceneId(), 0U);
    EXPECT_FALSE(errors().empty());
}

TEST_F(QuillamoreSceneTest, ThePictureCannotGetLost) {
    Start();
    const Rectangle fitted = board().StageBounds();
    Finger one(1), two(2);
    const auto pinch = [&](double from, double to) {
        one.Down({STAGE_WIDTH / 2 - from, 1200});
        two.Down({STAGE_WIDTH / 2 + from, 1200});
        for (int i = 1; i <= 10; ++i) {
            one.To({STAGE_WIDTH / 2 - from - (to - from) * i / 10, 1200});
            two.To({STAGE_WIDTH / 2 + from + (to - from) * i / 10, 1200});
        }
        one.Up();
        two.Up();
    };
    const auto pushAway = [] {
        for (int i = 0; i < 12; ++i)
            Finger().Drag({100, 1000}, {{400, 400}, {400, 400}});
    };
    for (int i = 0; i < 3; ++i)
        pinch(100, 500);
    EXPECT_NEAR(board().StageBounds().width, 8 * fitted.width, 1);
    pushAway();
    EXPECT_NEAR(board().StageBounds().x, STAGE_WIDTH / 2, 1);   // its first cell is in the middle
    EXPECT_NEAR(board().StageBounds().y, STAGE_HEIGHT / 2, 1);
    for (int i = 0; i < 4; ++i)
        pinch(500, 100);
    pushAway();
    EXPECT_NEAR(board().StageBounds().width, fitted.width, 1);
    EXPECT_NEAR(board().StageBounds().x, fitted.x, 1);
    EXPECT_NEAR(board().StageBounds().y, fitted.y, 1);
}

TEST_F(QuillamoreSceneTest, AFullBoardIsDrawnInAFewCalls) {
    Rows rows(50, std::string(50, '1'));
    for (std::size_t i = 0; i < 2500; ++i)
        rows[i / 50][i % 50] = char('1' + i * 7 % 9);
    SetPicture(rows);
    Start();
    board().SetNumbersAlpha(0.2);
    application().Draw();
    EXPECT_GT(Painter::instance().statistics().quads, 5000);
    EXPECT_LE(Painter::instance().statistics().drawCalls, 24);
}

}   // namespace
}   // namespace QuillamoreApp
