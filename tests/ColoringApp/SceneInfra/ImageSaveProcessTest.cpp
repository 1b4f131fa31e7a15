/*
 * Saves a small picture through ImageSaveProcess and checks the three files that make it up: the
 * painting, the icon and the colour map. The fixture puts a canvas on the stage, and Save() paints
 * it and the colour map in one colour, so files from two different saves can be told apart by a
 * single pixel. Two tests then let the disk die or fill up at one point after another and demand a
 * complete old or new set. The last two check the order in which savers and waiters are called
 * back.
 */
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "ColoringApp/SceneInfra/ImageSaveProcess.h"
#include "Platform/Device/Files.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/RenderTexture.h"
#include "tests/Brastel/Fixture.h"
#include "tests/DyingDisk.h"

#include <array>
#include <filesystem>
#include <optional>
#include <string>

namespace ColoringApp {
namespace {

constexpr Color RED = 0xFFFF0000;
constexpr Color GREEN = 0xFF00FF00;

class ImageSaveProcessTest : public AppFixture {
protected:
    // Where the canvas lies on the stage. Line art and colour map have half its width and height,
    // so one of their pixels covers two by two of the canvas.
    static constexpr Rectangle AREA{40, 60, 100, 100};

    /// What the files of picture number 4 hold.
    static constexpr std::array PATHS{"assets/global/new_user_pictures/3.png",
                                      "assets/global/new_icon_user_pictures/4.png",
                                      "assets/global/new_user_pictures/3_pencil_lines.png"};
    using Colors = std::array<Color, 3>;

    ImageSaveProcessTest() {
        lineArt->Fill(0, 0, 25, 50, 0);   // the left half of the page is no part of the picture
        const Ref<Container> sprite = Create<Container>();
        // StartSave() is not handed the canvas; it only hangs on the stage, under these two names.
        sprite->SetName(std::string(ColoringGlobalVariables::COLORING_DRAWING_SPRITE));
        sprite->SetPosition({AREA.x, AREA.y});
        sprite->AddImage(canvas, {0, 0})->SetName("render_texture_image");
        stage().AddChild(sprite);
    }

    /// Paints all over and saves; tells whether the saver calls it a success.
    bool Save(ImageSaveProcess& saver, Color color) {
        // Canvas and colour map get the same colour, so after a whole save the three files agree
        // in SavedColor().
        canvas->Clear(color);
        colorMap->Fill(color);
        std::optional<bool> result;
        saver.StartSave([&](bool isSaved) { result = isSaved; }, nullptr, 3, lineArt, colorMap);
        RunUntil([&] { return !saver.isSaveInProgress(); });
        // Throws when the save has ended without calling back, which fails the test.
        return result.value();
    }

    // Gives 0 for a missing file, which no saved colour equals. The pixel is taken at the right
    // edge, halfway down, because the left half of the icon is transparent.
    Color SavedColor(const std::string& path) const {
        const Folder storage = Folder::Storage();
        if (!storage.Exists(path))
            return 0;
        const Ref<Bitmap> picture = DecodePicture(storage.Read(path));
        return picture->Pixel(picture->width() - 1, picture->height() / 2);
    }
    Colors SavedColors() const { return {SavedColor(PATHS[0]), SavedColor(PATHS[1]), SavedColor(PATHS[2])}; }

    const Ref<RenderTexture> canvas = Create<RenderTexture>(AREA.width, AREA.height);
    const Ref<Bitmap> lineArt = Create<Bitmap>(50, 50, 0xFFFFFFFF);
    const Ref<Bitmap> colorMap = Create<Bitmap>(50, 50);
};

TEST_F(ImageSaveProcessTest, APictureIsThreeFiles) {
    ImageSaveProcess saver(gameInfo());
    const Ref<Quad> sticker = Create<Quad>(100, 20, GREEN);   // lies on the picture, but is no part of the painting
    const Ref<Quad> bin = Create<Quad>(100, 100, BLACK);      // is there while a sticker is dragged
    bin->SetTouchable(false);
    // Child 0 of the stage is the sprite from the constructor. Sticker and bin both lie in it, yet
    // only the sticker may show up in the icon; the untouchable bin may not.
    for (const Ref<Quad>& layer : {bin, sticker})
        static_cast<Container&>(*stage().ChildAt(0)).AddChild(layer);
    stage().AddChild(Create<Quad>(STAGE_WIDTH, STAGE_HEIGHT, BLACK));   // a popup
    ASSERT_TRUE(Save(saver, RED));

    const Folder storage = Folder::Storage();
    const Ref<Bitmap> painting = DecodePicture(storage.Read(PATHS[0]));
    EXPECT_EQ(painting->width(), 100);
    // This spot lies under the sticker, which reaches 20 down, and still shows the paint.
    EXPECT_EQ(painting->Pixel(80, 10), RED);
    const Ref<Bitmap> icon = DecodePicture(storage.Read(PATHS[1]));
    EXPECT_EQ(icon->width(), 256);
    // The icon shows the area of 100 by 100 at 256 by 256. Row 20 is about 8 down in the area and
    // hits the sticker; row 200 is about 78 down and hits the paint. Column 20 is about 8 across,
    // in the half that the line art leaves out.
    EXPECT_EQ(icon->Pixel(200, 20), GREEN);
    EXPECT_EQ(icon->Pixel(200, 200), RED);
    EXPECT_EQ(icon->Pixel(20, 200), 0);
    EXPECT_EQ(DecodePicture(storage.Read(PATHS[2]))->width(), 50);
    EXPECT_EQ(setting().appSettingObject().Get("recent_user_painted_image").AsText(), "new_icon_user_pictures/4.png");
}

TEST_F(ImageSaveProcessTest, APageOfTheChildsOwnLiesElsewhere) {
    ImageSaveProcess saver(gameInfo());
    ColoringGlobalVariables::SetFreeDrawingMode(gameInfo().globals(), true);
    canvas->Clear(RED);
    // The folders are settled by the mode at this call, not by the mode when the files are
    // written. Both callbacks may be null.
    saver.StartSave(nullptr, nullptr, 3, lineArt, colorMap);
    ColoringGlobalVariables::SetFreeDrawingMode(gameInfo().globals(), false);   // the child is already elsewhere
    RunUntil([&] { return !saver.isSaveInProgress(); });
    for (const char* path :
         {"free_draw_pictures/3.png", "new_icon_free_draw_pictures/4.png", "free_draw_pictures/3_pencil_lines.png"})
        EXPECT_TRUE(Folder::Storage().Exists(std::string("assets/global/") + path)) << path;
    EXPECT_TRUE(setting().appSettingObject().Get("recent_user_painted_image").isNone());
}

TEST_F(ImageSaveProcessTest, APowerCutLeavesOneWholePainting) {
    constexpr int FAR_MORE_THAN_NEEDED = 100;
    int changes = 0;
    // Each round allows the disk one more change than the round before, so the save is cut at
    // every step in turn. The loop ends with the first save that gets through.
    for (bool hasDied = true; hasDied; ++changes) {
        ASSERT_LT(changes, FAR_MORE_THAN_NEEDED);
        // Every round starts from a whole red painting, whatever the cut before has left.
        ASSERT_TRUE(Save(*std::make_unique<ImageSaveProcess>(gameInfo()), RED));
        {
            ImageSaveProcess saver(gameInfo());
            const DyingDisk disk = DyingDisk::KilledAfter(changes);
            Save(saver, GREEN);
            hasDied = disk.hasFailed();
        }
        // What had not reached the disk is lost in a power cut, so these files keep their names
        // but lose their content.
        for (const std::string& file : FilesNotOnDisk(Folder::Storage().PathOf("assets")))
            std::filesystem::resize_file(file, 0);
        // Constructing the saver is all that happens at the next start, so the constructor alone
        // has to finish the cut save or drop it.
        const ImageSaveProcess nextStart(gameInfo());
        const Colors colors = SavedColors();
        EXPECT_TRUE(colors == (Colors{RED, RED, RED}) || colors == (Colors{GREEN, GREEN, GREEN}))
            << "cut after " << changes << " changes";
        EXPECT_FALSE(Folder::Storage().Exists("assets/global/painting.unfinished"));
    }
    // Guards the test itself: with few changes the loop would have proved little.
    EXPECT_GT(changes, 15);
}

TEST_F(ImageSaveProcessTest, AFullDiskKeepsTheOldPainting) {
    ImageSaveProcess saver(gameInfo());
    ASSERT_TRUE(Save(saver, RED));
    int failures = 0;
    // The room grows by 37 bytes a round, from 0, until a save fits. The same saver is used
    // throughout, so it also has to recover from its own failures.
    for (std::size_t bytes = 0;; bytes += 37) {
        const DyingDisk disk = DyingDisk::FullAfter(bytes);
        const bool isSaved = Save(saver, GREEN);
        // The answer given to the caller has to agree with what happened on the disk.
        ASSERT_EQ(isSaved, !disk.hasFailed()) << bytes;
        if (isSaved)
            break;
        ++failures;
        ASSERT_EQ(SavedColors(), (Colors{RED, RED, RED})) << bytes;
    }
    // More than ten failures mean that even 370 bytes were too few, so the disk filled up at many
    // different places.
    EXPECT_GT(failures, 10);
    EXPECT_EQ(SavedColors(), (Colors{GREEN, GREEN, GREEN}));
}

TEST_F(ImageSaveProcessTest, WhoeverWaitsHearsAfterTheLastSave) {
    ImageSaveProcess saver(gameInfo());
    std::string heard;
    // Nothing is being saved yet, so this waiter is not held up by the saves below.
    saver.WaitSaveCompletion([&] { heard += "idle "; });
    const auto again = [&](bool) { heard += "second "; };
    saver.StartSave(
        [&](bool) {
            heard += "first ";
            // A save may be started from the callback of the one before. The waiter for "done" is
            // registered during the first save but has to wait for this one too.
            saver.StartSave(again, nullptr, 4, lineArt, colorMap);
        },
        nullptr, 3, lineArt, colorMap);
    saver.WaitSaveCompletion([&] { heard += "done"; });
    application().Deactivate();   // both are still brought to their end
    Run(2);
    EXPECT_EQ(heard, "idle first second done");
}

/// As when the app goes to the background while the child leaves the canvas, and a quiet save is still running.
TEST_F(ImageSaveProcessTest, SavesThatWaitFollowOneAnother) {
    ImageSaveProcess saver(gameInfo());
    std::string heard;
    const auto save = [&](const char* name) {
        // `name` is captured by value because it is a parameter of `save` and is gone by the time
        // a waiting callback runs.
        saver.WaitSaveCompletion([&, name] {
            saver.StartSave([&, name](bool isSaved) { heard += isSaved ? name : "failure "; }, nullptr, 3, lineArt,
                            colorMap);
        });
    };
    // The second and third wait for the same save. When it ends, only one of them may start; the
    // other has to go on waiting, or two saves would overlap.
    for (const char* name : {"first ", "second ", "third "})
        save(name);
    Run(2);
    EXPECT_EQ(heard, "first second third ");
}

}   // namespace
}   // namespace ColoringApp
