/*
 * Registers files by path and loads them through the running application, then checks what each
 * asset holds, which language folder it came from and what happens when a file is broken, shared
 * or let go too early. Assets are addressed by the index that AddAsset returns, and files are
 * written into the fixture's folder beforehand. Loading is asynchronous, so a test runs the
 * application until the callback has come.
 */
#include "Brastel/Assets/Assets.h"

#include "../Fixture.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

class AssetsTest : public AppFixture {
protected:
    /// Loads it from where its owner would, and waits for the end.
    IAsset& Load(std::uint32_t index) {
        bool isDone = false;
        // The base path is looked up anew at each load, so a change of language shows only in
        // loads that start after it.
        assets().Asset(index).Load(assets().BasePathOf(index, setting().language().path()), [&] { isDone = true; });
        RunUntil([&] { return isDone; });
        return assets().Asset(index);
    }
    // The tests give their pictures different widths, so the width tells which file was loaded.
    int WidthOf(std::uint32_t index) { return int(Load(index).image()->width()); }
};

TEST_F(AssetsTest, ThePathDecidesTheKind) {
    WriteText("assets/global/bear_skeleton.json", R"({"bones": 3})");
    WriteText("assets/global/level.bdat", R"([1, 2])");
    WriteText("assets/global/home.xml", "<atlas/>");
    WriteText("assets/global/sparkle.prt", "<particles/>");
    WritePicture("assets/global/sun.png", 4, 2);
    EXPECT_EQ(Load(assets().AddAsset("bear_skeleton.json")).json()->Get("bones").AsNumber(), 3);
    // A .bdat file is parsed as JSON: the two items are those of the array.
    EXPECT_EQ(Load(assets().AddAsset("level.bdat")).rawData()->items().size(), 2);
    EXPECT_EQ(Load(assets().AddAsset("home.xml")).xml().name(), "atlas");
    EXPECT_EQ(Load(assets().AddAsset("sparkle.prt")).xml().name(), "particles");
    EXPECT_EQ(WidthOf(assets().AddAsset("sun.png")), 4);
    // The name alone decides, including its case, and it is refused on registration, before a file
    // is looked for.
    for (const char* const unknown : {"sun.jpeg", "sun.PNG", "sun", "notes.txt"})
        EXPECT_THROW(assets().AddAsset(unknown), std::invalid_argument) << unknown;
}

TEST_F(AssetsTest, AFigureIsThreeFiles) {
    WriteFigure("assets/global/figures/bear");
    // One path registers three assets, each with an index of its own, and they have to be loaded
    // one by one.
    const Assets::SkeldaAsset bear = assets().AddSkeldaAsset("figures/bear");
    EXPECT_EQ(Load(bear.skeletonJson).json()->Get("default").AsText(), "idle");
    EXPECT_EQ(Load(bear.textureJson).json()->Get("body").Get("width").AsNumber(), 20);
    EXPECT_EQ(WidthOf(bear.texturePng), 20);
}

TEST_F(AssetsTest, APictureComesInTheLanguageOfTheAppOrElseInTheCommonOne) {
    WritePicture("assets/en/title.png", 10, 1);
    WritePicture("assets/de/title.png", 20, 1);
    WritePicture("assets/en/word.png", 30, 1);
    WritePicture("assets/global/sun.png", 40, 1);
    const std::uint32_t title = assets().AddAsset("title.png");
    const std::uint32_t word = assets().AddAsset("word.png");
    const std::uint32_t sun = assets().AddAsset("sun.png");
    EXPECT_EQ(WidthOf(title), 10);
    EXPECT_EQ(WidthOf(word), 30);
    EXPECT_EQ(WidthOf(sun), 40);

    setting().SwitchLanguage("de");
    // Only pictures that depend on the language need loading again. The sun from the common folder
    // stays loaded, while the title now comes from de; the word exists only in en and is still
    // found there.
    assets().LanguageChanged();
    EXPECT_TRUE(assets().Asset(sun).isLoaded());
    EXPECT_EQ(WidthOf(title), 20);
    EXPECT_EQ(WidthOf(word), 30);
}

TEST_F(AssetsTest, TheSamePictureTwiceUnderOneKeyHasTwoImagesOverOneFile) {
    WritePicture("assets/global/sun.png", 4, 2);
    const std::uint32_t first = assets().AddAsset("sun.png", false, nullptr, true, true, "3");
    const std::uint32_t other = assets().AddAsset("sun.png", false, nullptr, true, true, "4");
    // The same path and key give a new asset that shares the file of the first, while the search
    // by key keeps finding the first. The key "4" stands apart and is not loaded along with them.
    IAsset& copy = assets().Asset(assets().AddAsset("sun.png", false, nullptr, true, true, "3"));
    EXPECT_EQ(assets().FindAssetIndex("sun.png", "3"), first);
    EXPECT_EQ(assets().FindAssetIndex("sun.png"), NONE);

    int calls = 0;
    assets().Asset(first).Load(assets().globalAssetsPath(), [&] { ++calls; });
    copy.Load(assets().globalAssetsPath(), [&] { ++calls; });   // while the first one is on its way
    RunUntil([&] { return calls == 2; });
    // Held on to until the end, so that the old image stays alive and its address cannot be given
    // to the new one compared with it below.
    const Ref<Image> image = copy.image();
    EXPECT_NE(image, assets().Asset(first).image());
    EXPECT_EQ(image->texture(), assets().Asset(first).texture());
    EXPECT_FALSE(assets().Asset(other).isLoaded());

    // Letting go of the first takes the image from the copy as well, and loading the first again
    // gives the copy a new one without a call of its own.
    assets().Asset(first).Unload();
    EXPECT_EQ(copy.image(), nullptr);
    Load(first);
    EXPECT_NE(copy.image(), image);
    EXPECT_EQ(copy.image()->texture(), assets().Asset(first).texture());
}

TEST_F(AssetsTest, AFileThatCannotBeUsedIsReportedOnceAndNobodyWaitsForIt) {
    WriteText("assets/global/cut.xml", "<atlas><picture");
    WriteText("assets/global/cut.json", "{\"a\": ");
    WriteText("assets/global/cut.mp3", "no sound");
    WriteText("assets/global/cut.png", "no picture");
    for (const char* const file : {"cut.xml", "cut.json", "cut.mp3", "cut.png", "missing.png", "missing.mp3"}) {
        const std::size_t before = errors().size();
        // The return of Load is itself part of the check: it waits for the callback, which has to
        // come for a failed file too.
        const IAsset& asset = Load(assets().AddAsset(file));
        EXPECT_TRUE(asset.isLoadFailed()) << file;
        // A picture that failed still counts as loaded, unlike the other kinds, so isLoaded alone
        // does not tell that there is an image.
        EXPECT_EQ(asset.isLoaded(), std::string(file).ends_with(".png")) << file;
        ASSERT_EQ(errors().size(), before + 1) << file;
        EXPECT_EQ(errors().back(), file);
    }
}

TEST_F(AssetsTest, APictureThatKeptItsPixelsComesBackWithoutItsFile) {
    WritePicture("assets/global/sun.png", 4, 2);
    const std::uint32_t sun = assets().AddAsset("sun.png");
    // UnloadImage drops the image but keeps the pixels, which is why the file can be deleted. The
    // full Unload further down drops both, and after that there is nothing to build an image from.
    Load(sun).UnloadImage();
    EXPECT_FALSE(assets().Asset(sun).isLoaded());
    folder.Delete("assets/global/sun.png");
    EXPECT_EQ(WidthOf(sun), 4);
    assets().Asset(sun).Unload();
    EXPECT_EQ(Load(sun).image(), nullptr);
}

TEST_F(AssetsTest, WhoeverWaitsIsCalledWhenTheFileIsLetGoMeanwhile) {
    WritePicture("assets/global/sun.png", 300, 300);
    WriteText("assets/global/home.xml", "<atlas/>");
    const std::uint32_t sun = assets().AddAsset("sun.png");
    for (const std::uint32_t index : {sun, assets().AddAsset("home.xml")})
        for (const int stepsBefore : {0, 1, 2}) {   // while it is read, and while it is uploaded
            int calls = 0;
            IAsset& asset = assets().Asset(index);
            asset.Load(assets().globalAssetsPath(), [&] { ++calls; });
            // Stops early if the load has ended by itself; Unload then meets a finished asset, and
            // the count must still be one.
            for (int step = 0; step < stepsBefore && calls == 0; ++step)
                application().Step();
            asset.Unload();
            EXPECT_FALSE(asset.isLoadingInProgress());
            // Gives late work the chance to call a second time or to bring the asset back, before
            // the checks and before the counter goes out of scope.
            RunUntilIdle();
            EXPECT_EQ(calls, 1);
            EXPECT_FALSE(asset.isLoaded());
        }
    EXPECT_EQ(WidthOf(sun), 300);
}

TEST_F(AssetsTest, PixelsBecomeAnImageWhenSomebodyWantsToSeeThem) {
    WritePicture("assets/global/page.png", 4, 2);
    // With the last two flags off, loading ends at the bitmap, and no texture is made until
    // LoadImage is called.
    IAsset& page = Load(assets().AddAsset("page.png", false, nullptr, false, false));
    EXPECT_EQ(page.bitmap()->width(), 4);
    EXPECT_EQ(page.texture(), nullptr);
    bool isShown = false;
    page.LoadImage([&] { isShown = true; });
    RunUntil([&] { return isShown; });
    EXPECT_EQ(page.image()->width(), 4);
}

TEST_F(AssetsTest, TheChildsPicturesLieInTheStorageFolder) {
    // Asked once before the file exists and once after, so a first "no" must not be remembered.
    // Without the flag only the app's own assets are searched.
    EXPECT_FALSE(assets().IsAssetAvailable("cat.png", true));
    WritePicture("storage/assets/global/cat.png", 6, 6);
    EXPECT_TRUE(assets().IsAssetAvailable("cat.png", true));
    EXPECT_FALSE(assets().IsAssetAvailable("cat.png"));
    EXPECT_EQ(WidthOf(assets().AddAsset("cat.png", true)), 6);
}

}   // namespace
}   // namespace Brastel
