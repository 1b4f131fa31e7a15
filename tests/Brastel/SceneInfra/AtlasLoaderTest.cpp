/*
 * Writes small atlases into a folder, loads them through AtlasLoader and the classes around it,
 * and checks what can be found, what stays in memory and what happens when files are missing or
 * faulty. Loading is asynchronous: a test hands over a callback and lets the app run until it has
 * been called, before it looks for pictures. Loaders of the same path share one asset, so the
 * order of loading and unloading decides when its pixels and textures go.
 */
#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"

#include "../Fixture.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasBackgroundImages.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasFiles.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasItemInfo.h"
#include "Brastel/SceneInfra/Widgets/StoreBadges.h"
#include "Platform/Media/Loading.h"

#include <chrono>
#include <thread>

namespace Brastel {
namespace {

class AtlasLoaderTest : public AppFixture {
protected:
    // The optional stays empty until the callback has come, which tells a load that failed from
    // one still under way.
    bool Load(AtlasLoader& loader) {
        std::optional<bool> result;
        loader.Load([&](bool isLoaded) { result = isLoaded; });
        RunUntil([&] { return result.has_value(); });
        return *result;
    }
    static std::string Names(const std::vector<Ref<Texture>>& textures) {
        std::string names;
        for (const Ref<Texture>& texture : textures)
            names += texture->name() + " ";
        return names;
    }
};

TEST_F(AtlasLoaderTest, PicturesAreFoundByNameAndByPrefix) {
    WriteAtlas("assets/global/hands", {"hand_2", "sun", "hand_10", "hand_1"});
    AtlasLoader hands("hands");
    EXPECT_EQ(hands.AtlasTextureFromName("sun"), nullptr);   // nothing is loaded
    EXPECT_TRUE(Load(hands));
    // The order is that of the names as text, not of the atlas or of the numbers: hand_10 stands
    // before hand_2 because the character 1 comes before 2.
    EXPECT_EQ(Names(hands.AtlasTextures("hand_")), "hand_1 hand_10 hand_2 ");
    EXPECT_EQ(Names(hands.AtlasTextures("foot_")), "");
    EXPECT_EQ(hands.AtlasTextureFromName("moon"), nullptr);

    const AssetDimensions place(10, 20, 30, 40);
    AtlasItemInfo sun({}, "sun", -1, &place);
    sun.AssignTexture(hands.AtlasTexture(sun));
    EXPECT_EQ(sun.image()->StageBounds(), (Rectangle{10, 20, 30, 40}));
    hands.Unload();
    EXPECT_EQ(sun.image()->texture()->width(), 10);   // still shown, so still there
}

TEST_F(AtlasLoaderTest, TheSameAtlasInTwoHostsStaysUntilBothHaveLeft) {
    WriteAtlas("assets/global/frog", {"frog"});
    AtlasLoader home("frog");
    AtlasLoader gifts("frog");
    EXPECT_TRUE(Load(home));
    EXPECT_TRUE(Load(gifts));   // the new host loads before the old one leaves
    home.Unload();
    // The second call must not count: if it did, it would give up the hold of the other loader,
    // and the picture would be gone for gifts.
    home.Unload();
    EXPECT_TRUE(gifts.AtlasTextureFromName("frog"));
    gifts.Unload();
    EXPECT_FALSE(gifts.AtlasTextureFromName("frog"));
    EXPECT_FALSE(assets().Asset(gifts.ImageAssetId()).bitmap());
    EXPECT_TRUE(Load(home));
}

TEST_F(AtlasLoaderTest, APersistentAtlasComesBackWithoutReadingItsPicture) {
    WriteAtlas("assets/global/home", {"play"});
    AtlasLoader home("home", true);
    EXPECT_TRUE(Load(home));
    home.Unload();
    // With the file gone, the second load can succeed only from pixels that were kept in memory.
    folder.Delete("assets/global/home.png");
    EXPECT_TRUE(Load(home));
    EXPECT_TRUE(home.AtlasTextureFromName("play"));
}

TEST_F(AtlasLoaderTest, OnlyAPersistentAtlasKeepsItsPixelsBesideTheTexture) {
    for (const bool isPersistent : {false, true}) {
        const std::string path = isPersistent ? "kept" : "shown";
        WriteAtlas("assets/global/" + path, {"play"});
        AtlasLoader loader(path, isPersistent);
        for (int visit = 0; visit < 2; ++visit) {
            ASSERT_TRUE(Load(loader));
            EXPECT_EQ(bool(assets().Asset(loader.ImageAssetId()).bitmap()), isPersistent);
            // A weak reference does not keep the texture alive, so it shows whether Unload let go
            // of it. That must happen for the persistent atlas as well; only its bitmap stays.
            const Weak<TextureStorage> storage = loader.AtlasTextureFromName("play")->storage();
            loader.Unload();
            EXPECT_FALSE(storage) << path;
        }
    }
}

TEST_F(AtlasLoaderTest, AnAtlasThatLeavesDuringItsUploadComesBackWhole) {
    WriteAtlas("assets/global/home", {"play"});
    AtlasFiles home(assets(), "home", "global");
    // Unloading first makes isLoaded turn true only for files read anew. While waiting, only
    // finished work is delivered, so an upload begun before is still under way afterwards.
    const auto readFiles = [&] {
        home.picture().Unload();
        home.description().Unload();
        home.picture().Load("assets/global", nullptr);
        home.description().Load("assets/global", nullptr);
        while (!home.picture().isLoaded() || !home.description().isLoaded()) {
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
            Workers::instance().DeliverFinished();   // no whole step: the upload stands still meanwhile
        }
    };
    readFiles();
    home.Upload(nullptr);
    WriteAtlas("assets/global/home", {"play", "stop"});   // as another language may have it
    readFiles();
    std::optional<bool> isThere;
    // This request meets the upload of the old picture, which was given no callback. It must end
    // with the new atlas, recognisable by "stop".
    home.Upload([&](bool isWell) { isThere = isWell; });
    RunUntil([&] { return isThere.has_value(); });
    EXPECT_TRUE(*isThere);
    EXPECT_TRUE(home.Get()->Find("stop"));
}

TEST_F(AtlasLoaderTest, AnAtlasThatCannotBeHadSaysSoAndShowsNothing) {
    WriteAtlas("assets/global/no_text", {"play"});
    WriteText("assets/global/no_text.xml", "<atlas");
    WriteAtlas("assets/global/no_picture", {"play"});
    folder.Delete("assets/global/no_picture.png");
    WriteAtlas("assets/global/too_small", {"play", "stop"});
    // The two pictures do not fit into 5 by 5 pixels, so the description points outside the
    // bitmap.
    WritePicture("assets/global/too_small.png", 5, 5);
    for (const char* const path : {"no_text", "no_picture", "too_small"}) {
        AtlasLoader loader(path);
        EXPECT_FALSE(Load(loader)) << path;
        EXPECT_EQ(loader.AtlasTextureFromName("play"), nullptr) << path;
        EXPECT_FALSE(errors().empty()) << path;
    }
}

TEST_F(AtlasLoaderTest, AListLoadsOneAtlasAfterAnotherAndAFaultyOneDoesNotStopIt) {
    WriteAtlas("assets/global/a", {"sun"});
    WriteAtlas("assets/global/c", {"moon"});
    const XmlElement xml = XmlElement::Parse(R"(<spritesheets>
        <spritesheet id="first" path="a"/><spritesheet id="second" path="b"/><spritesheet id="third" path="c"/>
    </spritesheets>)");
    // Nothing writes b, so the second load fails and the list goes on to c. Three atlases bring
    // four updates.
    AtlasesLoader loader(xml);
    int updates = 0;
    int calls = 0;
    loader.Load([&] { ++calls; }, [&] { ++updates; });
    RunUntil([&] { return calls > 0; });
    EXPECT_EQ(updates, 4);
    EXPECT_TRUE(loader.Atlas("first")->Find("sun"));
    EXPECT_EQ(loader.Atlas("second"), nullptr);
    EXPECT_TRUE(loader.Atlas("third")->Find("moon"));
    EXPECT_EQ(loader.Loader("fourth"), nullptr);
}

TEST_F(AtlasLoaderTest, APictureOfALayoutKnowsItsAtlasAndItsPlace) {
    const XmlElement xml = XmlElement::Parse(R"(<star name="star" x="100" y="200" width="300" height="400"/>)");
    AtlasItemInfo star(xml, "", -1, nullptr, "ignored");
    // The name comes from the element's own attribute, although the constructor is handed two
    // other texts as well.
    EXPECT_EQ(star.name(), "star");
    EXPECT_EQ(star.atlasId(), "");
    EXPECT_DOUBLE_EQ(star.dim().y, 450);
    EXPECT_DOUBLE_EQ(AtlasItemInfo(xml, "", 2).dim().y, 400);
}

TEST_F(AtlasLoaderTest, ABackgroundFillsTheStageAndItsPartsLieOnTop) {
    WriteAtlas("assets/global/home", {"tree", "meadow", "unused"});
    const auto home = std::make_shared<AtlasLoader>("home");
    // "missing" is not in the atlas and is left out, of the two backgrounds only the first is
    // shown, and the partial one lies above it although the list names it earlier.
    AtlasBackgroundImages images(home, XmlElement::Parse(R"(<atlas>
        <partial_background name="missing"/><partial_background name="tree" x="100" y="200" width="300" height="400"/>
        <background name="meadow"/><background name="unused"/></atlas>)"));
    EXPECT_TRUE(Load(*home));
    images.AddSceneObjects();
    // A second call must not double the objects: the count below is still 2.
    images.AddSceneObjects();
    ASSERT_EQ(stage().childCount(), 2);
    EXPECT_EQ(stage().ChildAt(0), images.GetBackground("meadow").get());
    EXPECT_EQ(stage().ChildAt(0)->StageBounds(), (Rectangle{0, 0, STAGE_WIDTH, STAGE_HEIGHT}));
    EXPECT_EQ(stage().ChildAt(1), images.GetBackground("tree").get());
    EXPECT_DOUBLE_EQ(stage().ChildAt(1)->y(), 450);
    images.Dispose();
    EXPECT_EQ(stage().childCount(), 0);
}

TEST_F(AtlasLoaderTest, ABadgeSpeaksTheLanguageOfTheAppOrElseEnglish) {
    // With the language set to de, its own badge is taken if the atlas has one, or else the
    // English one. With only fr there is no image, and the comparison below must not ask a null
    // image for its texture.
    const struct {
        std::vector<std::string> pictures;
        std::string badge;
    } CASES[] = {{{"en", "de"}, "de"}, {{"en", "fr"}, "en"}, {{"fr"}, ""}};
    setting().SwitchLanguage("de");
    for (const auto& [pictures, badge] : CASES) {
        WriteAtlas("assets/global/badges", pictures);
        StoreBadges badges("badges", true, setting());
        bool isDone = false;
        badges.Load([&] { isDone = true; });
        RunUntil([&] { return isDone; });
        const Ref<Image> image = badges.badgeImage();
        EXPECT_EQ(image ? image->texture()->name() : "", badge);
    }
}

}   // namespace
}   // namespace Brastel
