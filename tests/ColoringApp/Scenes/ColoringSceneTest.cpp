#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/Utils/Utils.h"
#include "ColoringApp/Game/ColoringSceneIndex.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "ColoringApp/Scenes/ColoringScene.h"
#include "Platform/Device/Files.h"
#include "tests/Brastel/Finger.h"
#include "tests/Brastel/GameInterface/SmallGame.h"
#include "tests/DyingDisk.h"
#include "tests/RefusingCard.h"

#include <algorithm>
#include <functional>

namespace ColoringApp {
namespace {

using Index = ColoringSceneIndex;

const XmlElement CANVAS = XmlElement::Parse(R"(<coloring_scene>
    <spritesheets><spritesheet id="main" path="main"/></spritesheets>
    <decor num_images="1"/>
    <paint_images><image file="page.png" width="750" height="750"/></paint_images>
    <color_fill_sounds/><magic_wand_sounds/>
    <color_change_sound file="click.mp3"/><save_image_sound file="click.mp3"/><activity_button_sound file="click.mp3"/>
    <eraser_sound file="click.mp3"/><pencil_write_sound file="click.mp3"/>
    <loading_animation spritesheet_id="main" fps="30" width="10" height="10"/>
    <patterns_cost/>
    <animation_activities>
        <animation_activity id="empty" name="above" atlas="game"/>
        <animation_activity id="empty" name="beside" atlas="game" bits="1"/>
        <animation_activity id="empty" name="broken" atlas="missing" bits="1"/>
    </animation_activities>
</coloring_scene>)");

/// A game in which nothing happens.
class EmptyGame : public MiniGame {
public:
    explicit EmptyGame(const XmlElement& xml) : MiniGame(xml.Text("name"), xml.Unsigned("bits")) {
        assets().AddAtlas(xml.Text("atlas"));
    }

private:
    std::unique_ptr<Visit> NewVisit() override { return std::make_unique<Visit>(*this); }
};

/// The canvas between scenes that only write down what is asked of them.
class CanvasGame : public GameBase {
public:
    explicit CanvasGame(GameInfo& gameInfo)
        : GameBase(
              XmlElement::Parse("<game/>"), Index::NUM_SCENES, gameInfo, 0, 0, 0, [] { return 1; },
              [](std::uint32_t) { return 1; }, Index::GIFTS_SCENE_INDEX) {}
    ColoringScene& canvas() { return static_cast<ColoringScene&>(*Scenes().at(Index::PLAY_SCENE_INDEX)); }
    NotedScene::Notes notes;

protected:
    std::unique_ptr<Scene> Instantiate_Scene(const XmlElement&, std::uint32_t id) override {
        if (id == Index::PLAY_SCENE_INDEX)
            return std::make_unique<ColoringScene>(id, CANVAS, *this, gameInfo());
        return std::make_unique<NotedScene>(id, XmlElement::Parse("<scene/>"), *this, notes);
    }
};

/// A page of one white area; the paint is orange.
class ColoringSceneTest : public AppFixture {
protected:
    static constexpr Color ORANGE = 0xFFFF8000;
    static constexpr Color PAPER = 0xFFFFFFFF;

    ColoringSceneTest() {
        WriteSound("assets/global/click.mp3");
        WritePicture("assets/global/page.png", ColoringCanvas::SIZE, ColoringCanvas::SIZE, PAPER);
        WritePicture("assets/global/backgrounds/coloring_bg.png", 8, 8);
        WritePicture("assets/global/backgrounds/transparent_window.png", 8, 8);
        std::vector<std::string> names{"size_1", "size_2", "size_3", "size_4", "colors_banner", "loading_01", "lt_btn"};
        names.insert(names.end(), {"trash_bin_1", "eyedropper_btn_1", "choose_spectrum_color"});
        for (int i = 0; i < ColorsPicker::COLORS_COUNT; ++i) {
            const std::string number = Utils::AddLeadingZero(i, 2);
            for (const char* prefix : {"pan_00", "pen_00"})
                names.push_back(prefix + number + "_img");
            for (const char* prefix : {"patt_buck_", "patt_pen_", "pattern_"})
                names.push_back(prefix + number);
        }
        WriteAtlas("assets/global/main", names);
        WriteAtlas("assets/global/game", {"ball"});
        AnimationActivities::SetMakers({{"empty", Make<EmptyGame>}});
        gameInfo().challengeId = "1";
        game = std::make_unique<CanvasGame>(gameInfo());
        game->Start();
        RunUntil([&] { return game->IsGameReady(); });
        game->ActivateStartScene();
        EnterCanvas();
    }
    ~ColoringSceneTest() override {
        game.reset();
        AnimationActivities::SetMakers({});
    }

    void EnterCanvas() {
        RunUntil([&] { return !game->isSwitchPending(); });
        game->LoadScene(Index::PLAY_SCENE_INDEX, true);
        RunUntil([&] { return !game->isSwitchPending(); });
        Run(1);   // a second tap would not count
    }
    void PaintAll() {
        const AssetDimensions& sheet = game->canvas().DrawingSpriteDims();
        Finger().Down({sheet.x + sheet.width / 2, sheet.y + sheet.height / 2}).Up();
        Run(0.1);
    }
    Color SavedColor(const std::string& file, const std::string& folder = "new_user_pictures") const {
        const std::string path = "assets/global/" + folder + "/" + file;
        return Folder::Storage().Exists(path) ? DecodePicture(Folder::Storage().Read(path))->Pixel(100, 100) : 0;
    }

    std::unique_ptr<CanvasGame> game;
};

TEST_F(ColoringSceneTest, NoWayOutCostsAPainting) {
    ColoringScene& canvas = game->canvas();
    const std::pair<const char*, std::function<void()>> WAYS[] = {
        {"home", [&] { canvas.LoadPreviousHandler(true); }},
        {"share", [&] { canvas.ShareButtonHandler(true); }},
        {"gifts", [&] { canvas.GiftGalleryButtonHandler(true); }},
        {"the back key", [&] { game->BackButtonHandler(); }},
        {"somebody else's button", [&] { game->LoadScene(Index::GIFTS_SCENE_INDEX, true); }},
        {"the background",
         [&] {
             application().Deactivate();
             Run(2);
             application().Activate();
             game->LoadPreviousScene();
         }},
    };
    for (const auto& [way, leave] : WAYS) {
        PaintAll();
        leave();
        leave();   // a second tap
        RunUntil([&] { return game->currentSceneId() != Index::PLAY_SCENE_INDEX; });
        EXPECT_EQ(SavedColor("0.png"), ORANGE) << way;
        EXPECT_EQ(SavedColor("0_pencil_lines.png"), ORANGE) << way;
        Folder::Storage().Delete("assets/global/new_user_pictures");
        EnterCanvas();
    }
}

TEST_F(ColoringSceneTest, AnEmptyPageCanBePainted) {
    game->LoadPreviousScene();
    ColoringScene::SetFreeDrawingMode(true);
    EnterCanvas();
    game->canvas().FillButtonHandler(true);
    PaintAll();
    game->canvas().LoadPreviousHandler(true);
    RunUntil([&] { return game->currentSceneId() != Index::PLAY_SCENE_INDEX; });
    EXPECT_EQ(SavedColor("0.png", "free_draw_pictures"), ORANGE);
}

TEST_F(ColoringSceneTest, TheFirstStrokeIsWholeThoughHelpLayThere) {
    const AssetDimensions& sheet = game->canvas().DrawingSpriteDims();
    const auto at = [&](double share) { return Point{sheet.x + share * sheet.width, sheet.y + sheet.height / 2}; };
    game->canvas().PencilButtonHandler(true);
    Finger finger;
    finger.Down(at(0.1));
    for (double share = 0.15; share < 0.9; share += 0.05)
        finger.To(at(share));
    finger.Up();
    Run(0.1);
    game->canvas().LoadPreviousHandler(true);
    RunUntil([&] { return game->currentSceneId() != Index::PLAY_SCENE_INDEX; });
    const Ref<Bitmap> saved = DecodePicture(Folder::Storage().Read("assets/global/new_user_pictures/0.png"));
    for (const double share : {0.15, 0.3, 0.5, 0.7})
        EXPECT_EQ(saved->Pixel(int(share * saved->width()), saved->height() / 2), ORANGE) << share;
}

TEST_F(ColoringSceneTest, WhileTheChildPaintsOnItIsSavedQuietly) {
    PaintAll();
    Run(20);
    EXPECT_EQ(SavedColor("0.png"), ORANGE);
}

TEST_F(ColoringSceneTest, AFullDiskKeepsThePaintingOnTheCanvas) {
    PaintAll();
    {
        const DyingDisk disk = DyingDisk::FullAfter(0);
        game->canvas().SaveButtonHandler(true);
        Run(2);
        EXPECT_EQ(SavedColor("0.png"), 0u);
        EXPECT_EQ(game->currentSceneId(), Index::PLAY_SCENE_INDEX) << "no present for a painting that is not safe";
    }
    game->canvas().SaveButtonHandler(true);
    Run(2);
    EXPECT_EQ(SavedColor("0.png"), ORANGE);
}

TEST_F(ColoringSceneTest, APaintingThatIsNotSafeEarnsNoPresentAndTheFamilyHearsOfIt) {
    PaintAll();
    const DyingDisk disk = DyingDisk::FullAfter(0);
    game->canvas().LoadPreviousHandler(true);
    RunUntil([this] { return application().deviceLayer().childCount() > 0; });
    application().PressKey(Key::BACK);
    RunUntil([&] { return game->currentSceneId() != Index::PLAY_SCENE_INDEX; });
    EXPECT_NE(game->currentSceneId(), Index::GIFTS_SCENE_INDEX);
}

TEST_F(ColoringSceneTest, AGraphicsCardThatRefusesCostsNoPainting) {
    const auto leave = [&] {
        game->canvas().LoadPreviousHandler(true);
        RunUntil([&] { return game->currentSceneId() != Index::PLAY_SCENE_INDEX; });
    };
    PaintAll();
    leave();
    bool hasRefused = true;
    for (int granted = 1; hasRefused; granted += 2) {   // all of them would take twice as long
        {
            const RefusingCard card(granted);
            EnterCanvas();
            if (game->currentSceneId() == Index::PLAY_SCENE_INDEX) {
                const AssetDimensions& sheet = game->canvas().DrawingSpriteDims();
                game->canvas().PencilButtonHandler(true);
                Finger().Drag({sheet.x + sheet.width / 2, sheet.y + sheet.height / 2}, {{sheet.width / 4, 0}});
                Run(0.1);
                leave();
            }
            hasRefused = card.hasRefused();
        }
        for (const char* file : {"0.png", "0_pencil_lines.png"}) {
            const Ref<Bitmap> saved =
                DecodePicture(Folder::Storage().Read("assets/global/new_user_pictures/" + std::string(file)));
            EXPECT_EQ(std::ranges::count(saved->pixels(), PAPER), 0) << file << " after " << granted;
        }
    }
}

TEST_F(ColoringSceneTest, AWandThatIsCutShortLeavesTheOldPainting) {
    PaintAll();
    game->canvas().MagicButtonHandler(true);
    const auto* const saver =
        gameInfo().globals().Get<ImageSaveProcess*>(ColoringGlobalVariables::COLORING_IMAGE_SAVE_PROCESS);
    RunUntil([&] { return !saver->isCanvasWanted(); });
    Run(1.0 / 60);   // the sheet is white by now
    game->BackButtonHandler();
    EXPECT_FALSE(game->isSwitchPending());   // it waits for the wand
    game->LoadPreviousScene();
    RunUntil([&] { return game->currentSceneId() != Index::PLAY_SCENE_INDEX; });
    EXPECT_EQ(SavedColor("0.png"), ORANGE);
    EXPECT_EQ(SavedColor("0_pencil_lines.png"), ORANGE);
}

TEST_F(ColoringSceneTest, AnUnreadablePaintingIsSetAside) {
    game->LoadPreviousScene();
    WriteText("storage/assets/global/new_user_pictures/0.png", "no picture");
    EnterCanvas();
    EXPECT_TRUE(Folder::Storage().Exists("assets/global/new_user_pictures/0.png.unreadable"));
    PaintAll();
    game->canvas().LoadPreviousHandler(true);
    Run(2);
    EXPECT_EQ(SavedColor("0.png"), ORANGE);
}

TEST_F(ColoringSceneTest, AnEmptyPageIsWhitePaper) {
    game->LoadPreviousScene();
    ColoringScene::SetFreeDrawingMode(true);
    EnterCanvas();
    const AssetDimensions& sheet = game->canvas().DrawingSpriteDims();
    Finger().Drag({sheet.x + sheet.width / 4, sheet.y + sheet.height / 2}, {{sheet.width / 2, 0}});
    Run(0.1);
    game->canvas().LoadPreviousHandler(true);
    Run(2);
    const Ref<Bitmap> page = DecodePicture(Folder::Storage().Read("assets/global/free_draw_pictures/0.png"));
    EXPECT_EQ(page->Pixel(10, 10), PAPER);
    EXPECT_EQ(page->Pixel(page->width() / 2, page->height() / 2), ORANGE);
}

TEST_F(ColoringSceneTest, TheBrushPaintsOnWhenTheNextSceneCannotBeLoaded) {
    static_cast<NotedScene&>(*game->Scenes().at(Index::GIFTS_SCENE_INDEX)).failsIn = "Load";
    game->canvas().GiftGalleryButtonHandler(true);
    RunUntil([&] { return !game->isSwitchPending(); });
    ASSERT_EQ(game->currentSceneId(), Index::PLAY_SCENE_INDEX);
    game->canvas().PencilButtonHandler(true);

    const AssetDimensions& sheet = game->canvas().DrawingSpriteDims();
    const double pixel = sheet.width / ColoringCanvas::SIZE;
    Finger().Drag({sheet.x + 20 * pixel, sheet.y + 100 * pixel}, {{80 * pixel, 0}, {80 * pixel, 0}});
    Run(20);
    EXPECT_EQ(SavedColor("0_pencil_lines.png"), ORANGE);
}

TEST_F(ColoringSceneTest, WithoutItsToolsTheCanvasLeadsBack) {
    game->LoadPreviousScene();
    folder.Delete("assets/global/main.png");
    EnterCanvas();
    EXPECT_EQ(game->currentSceneId(), 0u);
    EXPECT_FALSE(errors().empty());
}

TEST_F(ColoringSceneTest, NothingKeepsTheAtlasWhenTheChildHasLeft) {
    const Weak<TextureStorage> atlas = game->canvas().Atlas(ColoringScene::ATLAS_NAME)->texture()->storage();
    PaintAll();
    game->canvas().LoadPreviousHandler(true);
    RunUntil([&] { return game->currentSceneId() != Index::PLAY_SCENE_INDEX; });
    EXPECT_FALSE(atlas);
}

TEST_F(ColoringSceneTest, AfterEveryKindOfGameTheChildPaintsOn) {
    const int layers = stage().childCount() - 2;   // the two pictures of the zoom help do not come back
    for (const std::string name : {"above", "beside", "broken"}) {
        SCOPED_TRACE(name);
        game->canvas().ActivitiesButtonHandler(true);
        Run(2.5);
        if (name != "broken") {
            ASSERT_TRUE(stage().ChildByName(name));
            EXPECT_EQ(stage().childCount() == 1, name == "beside") << "with a background of its own it is alone";
            application().PressKey(Key::BACK);
            Run(3);
        }
        EXPECT_FALSE(stage().ChildByName(name));
        EXPECT_EQ(stage().childCount(), layers);
    }
    PaintAll();
    game->canvas().SaveButtonHandler(true);
    Run(2);
    EXPECT_EQ(game->currentSceneId(), Index::GIFTS_SCENE_INDEX) << "there was something to save";
}

TEST_F(ColoringSceneTest, TheFirstSaveEarnsAPresentThenEverySecondOrThird) {
    std::vector<bool> presents;
    for (int visit = 0; visit < 4; ++visit) {
        PaintAll();
        game->canvas().SaveButtonHandler(true);
        Run(2);
        presents.push_back(game->currentSceneId() == Index::GIFTS_SCENE_INDEX);
        if (presents.back())
            EnterCanvas();
        game->canvas().ResetButtonHandler(true);   // white again
        Run(0.1);
    }
    EXPECT_TRUE(presents[0]);
    EXPECT_FALSE(presents[1]);
    EXPECT_TRUE(presents[2] || presents[3]);
}

}   // namespace
}   // namespace ColoringApp
