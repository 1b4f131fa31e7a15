/*
 * Tests a photo album kept as numbered files, along with the two selectors that put a background
 * behind a picture. Keep fills the folder with old red photos, Open loads the grid and shows it,
 * and Touch finds things on the stage by name and presses them. New photos are green or blue, so
 * the colour of a file tells whether it was replaced. Errors go to a handler that collects them in
 * a list, which lets the tests count the failures of background work.
 */
#include "Brastel/Controls/Gallery/BackgroundPopupSelector.h"
#include "Brastel/Controls/Gallery/BackgroundSelector.h"
#include "Brastel/Controls/Gallery/GalleryGrid.h"
#include "Platform/Core/Errors.h"
#include "tests/Brastel/Finger.h"
#include "tests/Brastel/Fixture.h"
#include "tests/DyingDisk.h"

#include <filesystem>

namespace Brastel {
namespace {

constexpr Color RED_PHOTO = 0xFFFF0000;
constexpr Color GREEN_PHOTO = 0xFF00FF00;
constexpr Color BLUE_PHOTO = 0xFF0000FF;

class GalleryTest : public AppFixture {
protected:
    GalleryTest() {
        SetErrorHandler([this](const UncaughtError& error) { faults.push_back(error.message); });
    }
    // The handler captures this fixture, so it has to be removed before the fixture is gone.
    ~GalleryTest() override { SetErrorHandler(nullptr); }

    static Ref<Texture> Plain(Color color, int side = 100) { return Texture::FromBitmap(Bitmap(side, side, color)); }
    // The entries have sizes but no positions, as the tests look at names and widths and not at
    // what the pictures show.
    static Ref<TextureAtlas> MakeAtlas() {
        XmlElement xml = XmlElement::Parse("<atlas/>");
        const auto add = [&](const std::string& name, double width, double height) {
            xml.Append("picture").Set("name", name).Set("width", width).Set("height", height);
        };
        for (const char* name : {"puzzle_btn", "delete", "s_0", "s_1", "s_2", "change_bg", "done"})
            add(name, 100, 100);
        for (const char* ending : {"_up", "_dn", "_lt", "_rt"})
            for (const std::string frame : {"frm_01", "frm_02"})
                add(frame + ending, 10, 10);
        add("choose_frame_banner", 500, 80);
        add("pop_up_bg", 400, 500);
        add("frm", 300, 300);
        return Create<TextureAtlas>(Plain(WHITE, 500), xml);
    }
    std::string FileOf(const std::string& name) { return assets().globalAssetsPath() + "/dolls/" + name; }
    /// Each one newer than the one before.
    void Keep(const std::vector<std::string>& files) {
        // Starting an hour back and adding a second per file keeps them all in the past, so a
        // photo saved by a test is newer than any of them.
        auto time = std::filesystem::file_time_type::clock::now() - std::chrono::hours(1);
        for (const std::string& file : files) {
            Folder::Storage().Write(FileOf(file), EncodePng(Bitmap(8, 8, RED_PHOTO)));
            std::filesystem::last_write_time(Folder::Storage().PathOf(FileOf(file)), time += std::chrono::seconds(1));
        }
    }
    std::vector<std::string> files() { return Folder::Storage().Files(FileOf("")); }
    Color ColorOf(const std::string& file) { return DecodePicture(Folder::Storage().Read(FileOf(file)))->Pixel(0, 0); }
    void Open() {
        bool isLoaded = false;
        gallery->Load([&] { isLoaded = true; });
        RunUntil([&] { return isLoaded; });
        // The grid is filled after loading has finished and before the gallery goes on the stage.
        gallery->InitGrid(*atlas, *atlas, Plain(WHITE));
        stage().AddChild(gallery);
    }
    /// By its name or that of its texture.
    static DisplayObject* Search(DisplayObject& in, const std::string& name) {
        // Goes depth first and returns the first match, the object itself included, or null when
        // there is none. Textures count too, since a card may be known only by its picture's name.
        const auto* const image = dynamic_cast<Image*>(&in);
        if (in.name() == name || (image && image->texture()->name() == name))
            return &in;
        if (const auto* const container = dynamic_cast<Container*>(&in))
            for (const Ref<DisplayObject>& child : container->children())
                if (DisplayObject* const found = Search(*child, name))
                    return found;
        return nullptr;
    }
    // Holding for more than a second is a long press, which offers the bin, while a short touch
    // opens the photo. If nothing has that name, the assertion ends this helper but not the test
    // that called it.
    void Touch(const std::string& name, double seconds = 0) {
        const DisplayObject* const object = Search(stage(), name);
        ASSERT_TRUE(object) << name;
        Finger finger;
        finger.Down(object->StageBounds().center());
        Run(seconds);
        finger.Up();
    }

    std::vector<std::string> faults;
    Ref<TextureAtlas> atlas = MakeAtlas();
    Ref<GalleryGrid> gallery = Create<GalleryGrid>(
        "dolls", XmlElement::Parse(R"(<g height="0.8" starting_y="0.1" num_rows="3" num_cols="2"/>)"));
};

TEST_F(GalleryTest, NamesTheNextPhoto) {
    const struct {
        std::vector<std::string> files;
        const char* next;
        std::uint32_t count;
    } CASES[] = {
        {{}, "1", 0},
        {{"1.png", "2.png", "4.png"}, "3", 3},
        {{"4.png", "1.png", "2.png", "3.png", "5.png", "6.png"}, "4", 6},
        {{"notes.txt", "01.png", "1.png.png", "1.png", "2.png", "3.png"}, "4", 3},
        {{"1.png", "2.png", "3.png", "4.png", "5.png", "6.png", "7.png"}, "8", 7},
    };
    for (const auto& [kept, next, count] : CASES) {
        // Without this the files of the previous case would be counted again.
        Folder::Storage().Delete(FileOf(""));
        Keep(kept);
        EXPECT_EQ(gallery->FilenameToSave(), next);
        EXPECT_EQ(gallery->PhotosNumber(), count);
    }
}

TEST_F(GalleryTest, TwoPhotosAtOnceAreBothKeptThoughTheGameIsLeft) {
    Open();
    gallery->Save(Create<Bitmap>(8, 8, GREEN_PHOTO));
    // The first photo may not be on disk yet, so its name has to be taken already, or both would
    // become 1.png.
    gallery->Save(Create<Bitmap>(8, 8, BLUE_PHOTO));
    gallery->Unload();
    RunUntilIdle();
    ASSERT_EQ(files(), (std::vector<std::string>{"1.png", "2.png"}));
    // It does not matter which photo got which name, just that neither replaced the other.
    EXPECT_NE(ColorOf("1.png"), ColorOf("2.png"));
}

TEST_F(GalleryTest, AFullAlbumKeepsTheNewPhotosThoughTheClockIsBehind) {
    constexpr double AN_HOUR_MS = 3'600'000;
    Keep({"1.png", "2.png", "3.png", "4.png", "5.png", "6.png"});
    for (const std::string file : {"1.png", "2.png", "3.png", "4.png", "5.png", "6.png"})
        Folder::Storage().SetModifiedMs(FileOf(file), Folder::Storage().ModifiedMs(FileOf(file)) + 2 * AN_HOUR_MS);
    gallery->Save(Create<Bitmap>(8, 8, GREEN_PHOTO));
    RunUntilIdle();
    gallery->Save(Create<Bitmap>(8, 8, BLUE_PHOTO));
    RunUntilIdle();
    EXPECT_EQ(ColorOf("1.png"), GREEN_PHOTO);
    EXPECT_EQ(ColorOf("2.png"), BLUE_PHOTO);
}

TEST_F(GalleryTest, ADiskThatRefusesCostsNoOldPhoto) {
    // The last entry makes a folder under the name that the unfinished 1.png would have, so
    // writing the new photo fails.
    Keep({"1.png", "2.png", "3.png", "4.png", "5.png", "6.png", std::string("1.png") + Folder::UNFINISHED + "/block"});
    bool isDone = false;
    gallery->Save(Create<Bitmap>(8, 8, GREEN_PHOTO), [&] { isDone = true; });
    // The callback comes after a failed save too, otherwise this wait would not end.
    RunUntil([&] { return isDone; });
    EXPECT_EQ(faults.size(), 1u);
    EXPECT_EQ(ColorOf("1.png"), RED_PHOTO);
}

TEST_F(GalleryTest, AKillOrAFullDiskLeavesTheOldPhotoOrTheNewOne) {
    for (const bool isKilled : {true, false}) {
        bool hasFailed = true;
        // Each round lets the disk fail a little later, until a save gets through. In this way
        // every step of the save is interrupted once.
        for (int moment = 0; hasFailed; ++moment) {
            SCOPED_TRACE(testing::Message() << (isKilled ? "killed at " : "full at ") << moment);
            Keep({"1.png", "2.png", "3.png", "4.png", "5.png", "6.png"});   // beside what the last kill has left
            faults.clear();
            {
                // The failing disk lasts until the end of this block, so the checks below read
                // from a working one.
                const DyingDisk disk = isKilled ? DyingDisk::KilledAfter(moment) : DyingDisk::FullAfter(30 * moment);
                gallery->Save(Create<Bitmap>(8, 8, GREEN_PHOTO));
                RunUntilIdle();
                hasFailed = disk.hasFailed();
            }
            // At moment 0 the save must fail, otherwise the loop would end without having tested a
            // failure.
            EXPECT_TRUE(hasFailed || moment > 0);
            EXPECT_EQ(ColorOf("1.png"), hasFailed ? RED_PHOTO : GREEN_PHOTO);
            Open();
            // What an interrupted save leaves behind must not be taken for a seventh photo.
            EXPECT_EQ(gallery->PhotosNumber(), 6u);
            EXPECT_EQ(faults.size(), hasFailed ? 1u : 0u);
        }
    }
}

TEST_F(GalleryTest, ABrokenPhotoCostsOnlyItself) {
    Keep({"1.png", "3.png"});
    Folder::Storage().WriteText(FileOf("2.png"), "half a pict");
    Open();
    EXPECT_TRUE(Search(*gallery, "1") && Search(*gallery, "3") && !Search(*gallery, "2"));
    // The damaged file is renamed and not deleted, so it no longer counts as a photo but its
    // contents remain.
    EXPECT_EQ(files(), (std::vector<std::string>{"1.png", "2.png.unreadable", "3.png"}));
    EXPECT_EQ(faults.size(), 1u);
}

TEST_F(GalleryTest, TheBinTakesOnlyThePhotoThatItWasOfferedFor) {
    Keep({"1.png", "2.png", "3.png", "4.png", "5.png", "6.png"});
    Open();
    gallery->Save(Create<Bitmap>(8, 8, GREEN_PHOTO));   // becomes 1, whose card still shows the old one
    RunUntilIdle();
    // The long press offers the bin for 6 and must not open the photo as well. Touching 2 then
    // withdraws the offer, and both photos are still there at the end.
    Touch("6", 1.1);
    EXPECT_FALSE(Search(*gallery, "image"));
    Touch("2");   // beside the bin
    for (const char* name : {"5", "3", "1"}) {
        Touch(name, 1.1);
        Touch("delete");
        Run(0.4);
        EXPECT_FALSE(Search(*gallery, name));
    }
    EXPECT_EQ(files(), (std::vector<std::string>{"1.png", "2.png", "4.png", "6.png"}));
}

TEST_F(GalleryTest, APhotoOpensInTheFirstFrameWhateverWasChosenBefore) {
    Keep({"1.png"});
    Open();
    Touch("1");
    const double framed = Search(*gallery, "image")->width();
    Touch("00");
    // In a frame the photo is shrunk to 0.85 of its size, so choosing no frame makes it wider by 1
    // / 0.85.
    EXPECT_NEAR(Search(*gallery, "image")->width(), framed / 0.85, 0.01);
    EXPECT_FALSE(Search(*gallery, "frm_01_up"));
    Touch("02");
    EXPECT_TRUE(Search(*gallery, "frm_02_dn"));
    Finger().Down({540, 250}).Up();   // the black around it
    EXPECT_FALSE(Search(*gallery, "image"));

    Touch("1");
    // Frame 02 was chosen before the photo was closed, but opening it again begins with 01.
    EXPECT_TRUE(Search(*gallery, "frm_01_up"));
    Touch("02");
    EXPECT_TRUE(Search(*gallery, "frm_02_up"));
    // The button of the chosen frame is enlarged by 1.2, and 01 is back at its normal size.
    EXPECT_NEAR(Search(*gallery, "02")->width(), 1.2 * Search(*gallery, "01")->width(), 0.01);
}

TEST_F(GalleryTest, DoneInTheMiddleOfASlideTakesTheNewBackground) {
    std::vector<Ref<Bitmap>> photos;
    const auto selector = Create<BackgroundPopupSelector>(
        std::vector{Plain(RED_PHOTO), Plain(GREEN_PHOTO), Plain(BLUE_PHOTO)}, Create<Quad>(10, 40, BLACK), *atlas,
        [&](Container& content) { photos.push_back(PhotoOf(content)); });
    selector->Show(stage());
    Run(0.1);
    EXPECT_EQ(selector->ChildAt(0)->StageBounds().width, stage().width()) << "The dark sheet grows with the popup";
    Run(0.5);
    // The second change comes while the first is still sliding and has no effect, or the
    // background would be blue. The second done must not deliver another photo.
    for (const char* button : {"change_bg", "change_bg", "done", "done"})
        Touch(button, 0.1);
    ASSERT_EQ(photos.size(), 1u);
    // 300 is the width of the frame picture in the atlas, and the photo covers 0.88 of it at the
    // game's scale.
    EXPECT_NEAR(photos[0]->width(), 0.88 * 300 * gameInfo().scale(), 1);
    EXPECT_EQ(photos[0]->Pixel(0, 0), GREEN_PHOTO);
    // The corner shows the background, and the centre shows the black quad that stands for the
    // picture.
    EXPECT_EQ(photos[0]->Pixel(photos[0]->width() / 2, photos[0]->height() / 2), 0xFF000000);
}

TEST_F(GalleryTest, TheRibbonChoosesTheBackgroundOfThePicture) {
    const std::vector backgrounds{Plain(RED_PHOTO), Plain(GREEN_PHOTO)};
    const auto selector = Create<BackgroundSelector>(backgrounds, backgrounds, Create<Quad>(10, 40, BLACK),
                                                     Plain(WHITE), Plain(WHITE), Plain(WHITE));
    stage().AddChild(selector);
    Run(1.1);
    EXPECT_EQ(DecodePicture(selector->ScenePng())->Pixel(5, 5), RED_PHOTO);
    // The second background is found by its index as a name, and the new colour is in the picture
    // without waiting.
    Touch("1");
    EXPECT_EQ(DecodePicture(selector->ScenePng())->Pixel(5, 5), GREEN_PHOTO);
    selector->Destroy();
}

}   // namespace
}   // namespace Brastel
