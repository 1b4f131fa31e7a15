/*
 * Checks what a scene's list of assets keeps, frees and reads again as scenes and languages
 * change. Assets are registered with the shared store first, and the list then refers to them by
 * the index it hands out. Load() drives the loop until the list reports its end, so the checks
 * after it see finished pictures. Unload(true) plays the part of leaving the scene.
 */
#include "Brastel/SceneInfra/Loading/SceneAssets.h"

#include "../Fixture.h"
#include "Platform/Display/Quad.h"

#include <algorithm>

namespace Brastel {
namespace {

class SceneAssetsTest : public AppFixture {
protected:
    void Load() {
        bool isDone = false;
        list.Load([&] { isDone = true; });
        RunUntil([&] { return isDone; });
    }
    std::uint32_t Register(const std::string& path, bool isAtlas = false) {
        // A plain picture sets both of the later flags and an atlas clears both, which is why an
        // atlas is checked by its bitmap and not by an image.
        return assets().AddAsset(path, false, nullptr, !isAtlas, !isAtlas, "3");
    }
    SceneAssets list{assets(), setting()};
};

TEST_F(SceneAssetsTest, LeavingASceneKeepsOnlyWhatIsMeantToStay) {
    for (const char* const name : {"sun", "moon", "atlas", "kept_atlas", "shared"})
        WritePicture("assets/global/" + std::string(name) + ".png", 4, 2);
    WriteText("assets/global/atlas.xml", "<atlas/>");
    const std::uint32_t sun = list.AddAssetInfo({Register("sun.png")});
    const std::uint32_t moon = list.AddAssetInfo({Register("moon.png"), {}, true});
    const std::uint32_t atlas = list.AddAssetInfo({Register("atlas.png", true)});
    const std::uint32_t keptAtlas = list.AddAssetInfo({Register("kept_atlas.png", true), {}, true});
    const std::uint32_t description = list.AddAssetInfo({Register("atlas.xml")});
    const std::uint32_t shared = list.AddAssetInfo({Register("shared.png")});
    // Registered a second time without joining the list, so this picture has another user and has
    // to keep its image when the list unloads.
    Register("shared.png");
    Load();
    EXPECT_EQ(list.image(sun)->width(), 4);

    list.Unload(true);
    EXPECT_FALSE(list.isLoaded());
    EXPECT_FALSE(list.Asset(sun).bitmap());
    // The entry marked true loses its image but keeps its bitmap, while the unmarked sun loses
    // both. The next Load() has to give the two of them an image again.
    EXPECT_FALSE(list.Asset(moon).image());
    EXPECT_TRUE(list.Asset(moon).bitmap());
    EXPECT_FALSE(list.Asset(atlas).bitmap());
    EXPECT_TRUE(list.Asset(keptAtlas).bitmap());
    // The XML description was not marked to stay either, yet it remains loaded.
    EXPECT_TRUE(list.Asset(description).isLoaded());
    EXPECT_TRUE(list.Asset(shared).image());
    Load();
    EXPECT_TRUE(list.image(sun) && list.image(moon));
}

TEST_F(SceneAssetsTest, ABackgroundIsKeptOnceAndOnlyWhileItsSceneIsThere) {
    WritePicture("assets/global/meadow.png", 4, 2);
    const std::uint32_t meadow = list.AddAssetInfo({Register("meadow.png"), AssetDimensions(0, 0, 40, 20)});
    for (int visit = 0; visit < 2; ++visit) {
        Load();
        EXPECT_FALSE(list.Asset(meadow).bitmap());
        // A weak reference does not keep the texture alive, so it turns empty only if unloading
        // lets go of the last owner. The second visit shows that the picture comes back and is
        // freed again.
        const Weak<Texture> texture = list.image(meadow)->texture();
        list.Unload(true);
        EXPECT_FALSE(texture);
    }
}

TEST_F(SceneAssetsTest, EveryoneWhoAsksIsCalledEvenWhenAFileIsMissingTwice) {
    list.AddAssetInfo({Register("missing.png")});
    list.AddAssetInfo({Register("missing.png")});
    int calls = 0;
    list.Load([&] { ++calls; });
    // Asked before the loop has run, so two callers wait for one list. Both are called although
    // neither file exists, and the failed entries give null images.
    list.Load([&] { ++calls; });
    RunUntilIdle();
    EXPECT_EQ(calls, 2);
    EXPECT_EQ(list.image(0), nullptr);
    EXPECT_EQ(list.image(1), nullptr);
}

TEST_F(SceneAssetsTest, APictureThatFailedIsReadAgainAtTheNextVisit) {
    const std::uint32_t sun = list.AddAssetInfo({Register("sun.png")});
    Load();
    EXPECT_FALSE(list.image(sun));
    list.Unload(true);
    WritePicture("assets/global/sun.png", 4, 2);
    Load();
    EXPECT_TRUE(list.image(sun));
}

TEST_F(SceneAssetsTest, ANewLanguageShowsItsPicturesWhereTheOldOnesWere) {
    for (const char* const name : {"title", "hint"}) {
        WritePicture("assets/en/" + std::string(name) + ".png", 10, 10);
        WritePicture("assets/de/" + std::string(name) + ".png", 20, 10);
    }
    const std::uint32_t title = list.AddAsset("title.png", AssetDimensions(5, 6, 70, 80));
    const std::uint32_t hint = list.AddAsset("hint.png", AssetDimensions(0, 0, 10, 10));
    Load();
    const auto addQuad = [&] { stage().AddChild(Create<Quad>(1, 1, WHITE)); };
    addQuad();
    // The hint goes below the title although it was registered after it, so the order on the stage
    // differs from the order in the list.
    stage().AddChild(list.image(hint));
    stage().AddChild(list.image(title));
    addQuad();

    setting().SwitchLanguage("de");
    list.ResetLoadingIndication();
    list.RemoveLanguageSceneObjects(stage());
    EXPECT_EQ(stage().childCount(), 2);
    assets().LanguageChanged();
    // A second removal finds nothing on the stage and must not spoil the remembered places: the
    // pictures still return to 1 and 2, between the two quads.
    list.RemoveLanguageSceneObjects(stage());
    Load();
    list.AddLanguageSceneObjects(stage());
    EXPECT_EQ(stage().childCount(), 4);
    EXPECT_EQ(stage().IndexOf(*list.image(hint)), 1);
    EXPECT_EQ(stage().IndexOf(*list.image(title)), 2);
    // The German file is 20 wide and the English one 10, so the width tells which was read. The
    // bounds stay those given at registration.
    EXPECT_EQ(list.image(title)->texture()->width(), 20);
    EXPECT_EQ(list.image(title)->StageBounds(), (Rectangle{5, 6, 70, 80}));
}

TEST_F(SceneAssetsTest, ARandomChoiceNamesNobodyTwice) {
    for (const char* const name : {"a.png", "b.png", "c.png"})
        list.AddAsset(name, AssetDimensions());
    std::vector<IAsset*> chosen = list.RandomAsset(9);
    // Sorting brings equal pointers together, so adjacent_find would meet a repeated asset. Asking
    // for 9 out of 3 gives just the 3.
    std::ranges::sort(chosen);
    EXPECT_EQ(chosen.size(), 3);
    EXPECT_EQ(std::ranges::adjacent_find(chosen), chosen.end());
}

}   // namespace
}   // namespace Brastel
