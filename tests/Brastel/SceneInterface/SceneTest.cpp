/*
 * Runs scenes through their life by hand: build from XML, load, add the objects, remove them,
 * unload. The fixture holds one small game and one scene at a time, and the tests look at the
 * stage, the sounds and the requests noted by the fake ads between these steps. Many tests enter
 * the same scene object more than once, because what a scene keeps or forgets between visits is
 * part of what they check. Sequences of scenes are tested the same way, through a subclass that
 * makes its own children.
 */
#include "../FakeAds.h"
#include "../GameInterface/SmallGame.h"

#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/GameInterface/SceneSequence.h"
#include "Brastel/SceneInterface/AdScene.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;

// Overrides only the scene's name and inherits the constructors, so a test builds it with the
// arguments of Base.
template <class Base>
class Named : public Base {
public:
    using Base::Base;

protected:
    std::string CurrentSceneName() const override { return "Named"; }
};

class SceneTest : public AppFixture {
protected:
    SceneTest() {
        // The group is added before the context starts, so it is in the data the context starts
        // with. The test of background sounds refers to it by its id "birds".
        data.Child("global_sounds").Append(XmlElement::Parse(R"(<shared_global_sounds>
            <sounds_group id="birds" is_startup_group="true"><sound file="bird.mp3" volume="1"/></sounds_group>
            </shared_global_sounds>)"));
        StartContext([this] {
            auto made = std::make_unique<FakeAds>();
            // The context takes ownership of the fake, so this pointer is good only as long as
            // that context lives.
            ads = made.get();
            return made;
        });
        game = std::make_unique<SmallGame>(XmlElement::Parse("<game/>"), gameInfo());
    }
    ~SceneTest() override {
        // The scene was built with a reference to the game, so it has to go first.
        scene.reset();
        game.reset();
    }

    // Replaces the fixture's scene, so a reference from an earlier call dangles afterwards.
    // Further arguments go to the constructor behind the game info, as the two numbers for AdScene
    // do.
    template <class SceneClass = Named<Scene>, class... Arguments>
    SceneClass& Make(const std::string& xml, Arguments... arguments) {
        auto made = std::make_unique<SceneClass>(1, XmlElement::Parse(xml), *game, gameInfo(), arguments...);
        SceneClass& result = *made;
        scene = std::move(made);
        return result;
    }
    // Returns once the scene has reported that it is loaded, but adds nothing to the stage. A test
    // can therefore look at what is shown between loading and entering.
    void Load() {
        bool isLoaded = false;
        scene->Load([&] { isLoaded = true; });
        RunUntil([&] { return isLoaded; });
    }
    void Enter() {
        Load();
        scene->AddSceneObjects();
    }
    void Leave() {
        scene->RemoveSceneObjects();
        scene->Unload(true);
    }

    FakeAds* ads = nullptr;
    std::unique_ptr<SmallGame> game;
    std::unique_ptr<Scene> scene;
};

TEST_F(SceneTest, BackgroundsHaveTheirPlacesOrderAndLight) {
    for (const char* name : {"sky", "hill", "tree", "day", "night"})
        WritePicture("assets/global/" + std::string(name) + ".png", 10, 10);
    // The five pictures first lie as they are listed: sky 0, tree 1, hill 2, day 3, night 4.
    // ReorderAssets lifts the tree to the front, which gives sky 0, hill 1, day 2, night 3, tree
    // 4. The indices for day and night below hold only after that call.
    Make(R"(<meadow_scene><backgrounds>
        <background file="sky.png" width="3" ordering="back"/>
        <partial_background file="tree.png" width="10" height="10" ordering="front" name="tree"/>
        <partial_background file="hill.png" width="10" height="10"/>
        <partial_background light_on_file="day.png" light_off_file="night.png" width="10" height="10"/>
        </backgrounds></meadow_scene>)");
    Enter();
    EXPECT_EQ(scene->analyticsReportName(), "meadow");
    EXPECT_EQ(stage().childCount(), 5);
    // The width counts stages: a sky three stages wide starts one stage to the left, so its middle
    // third fills the view.
    EXPECT_DOUBLE_EQ(stage().ChildAt(0)->x(), -STAGE_WIDTH);
    EXPECT_DOUBLE_EQ(stage().ChildAt(0)->width(), 3 * STAGE_WIDTH);

    const Ref<Image> tree = scene->GetBackground("tree");
    EXPECT_EQ(stage().IndexOf(*tree), 1);
    scene->ReorderAssets();
    EXPECT_EQ(stage().IndexOf(*tree), 4);

    const DisplayObject& day = *stage().ChildAt(2);
    const DisplayObject& night = *stage().ChildAt(3);
    // Compared with the setting and not with a fixed value, so the test holds whichever mode it
    // starts in.
    EXPECT_EQ(day.visible(), setting().isLightModeOn());
    setting().SwitchLightModeState();
    scene->UpdateBackgroundVisibility();
    EXPECT_EQ(day.visible(), setting().isLightModeOn());
    EXPECT_NE(day.visible(), night.visible());
    Leave();
    EXPECT_EQ(stage().childCount(), 0);
}

TEST_F(SceneTest, TheLoadingPageComesWhenItIsWantedAndGoesWithTheScene) {
    WriteAtlas("assets/global/loading", {"loading_1", "loading_2", "loading_3", "loading_4"});
    GameUtils utils(XmlElement::Parse(R"(<game_utils><loading_animation path="loading"
                                         loading_function="ProgressBarLoader"/></game_utils>)"),
                    gameInfo(), *game);
    bool isReady = false;
    utils.Load([&] { isReady = true; });
    RunUntil([&] { return isReady; });

    const struct {
        const char* mode;
        std::vector<bool> isShown;   // at the first entry, the second and the third
    } CASES[] = {
        {"always", {true, true, true}},
        {"on_first_load", {true, false, false}},
        {"on_not_first_load", {false, true, true}},
        {"never", {false, false, false}},
    };
    // Each mode gets a new scene, whose first load counts as the first again, while the three
    // visits share that one scene. The scene has no pictures of its own, so the page is the only
    // possible child: a wanted page means a count of 1, and entering brings it back to 0.
    for (const auto& [mode, isShown] : CASES) {
        Make("<scene enable_loading_page=\"" + std::string(mode) + "\"/>");
        for (const bool isPageWanted : isShown) {
            Load();
            EXPECT_EQ(stage().childCount(), isPageWanted) << mode;
            scene->AddSceneObjects();
            EXPECT_EQ(stage().childCount(), 0) << mode;
            Leave();
        }
    }
}

TEST_F(SceneTest, AnAtlasLiesBelowThePicturesWhenItFillsTheStageAndElseAboveThem) {
    WriteAtlas("assets/global/farm", {"barn"});
    WritePicture("assets/global/hill.png", 10, 10);
    // The hill is listed before the atlas both times, so it is the kind of the picture that
    // decides: a background goes to 0, under the hill, and a partial one to 1, above it.
    for (const auto& [kind, depth] : {std::pair{"background", 0}, {"partial_background", 1}}) {
        Make(R"(<scene><spritesheets><spritesheet id="farm" path="farm"/></spritesheets><backgrounds>
                <partial_background file="hill.png" width="10" height="10"/><atlas id="farm"><)" +
             std::string(kind) + R"( name="barn" width="10" height="10"/></atlas></backgrounds></scene>)");
        Enter();
        ASSERT_EQ(stage().childCount(), 2) << kind;
        EXPECT_EQ(stage().IndexOf(*scene->GetBackground("barn")), depth) << kind;
        Leave();
    }
}

TEST_F(SceneTest, ItsOwnSoundsFiguresAndPersistentPicturesComeWithIt) {
    WriteAtlas("assets/global/farm", {"barn"});
    WriteSound("assets/global/moo.mp3");
    WriteFigure("assets/global/cow");
    Make(R"(<scene><spritesheets><spritesheet id="farm" path="farm" persistent_bitmap="true"/></spritesheets>
            <sounds><sound name="moo" file="moo.mp3" volume="1"/></sounds>
            <sk_animations><skelda_animation id="cow" path="cow"/></sk_animations></scene>)");
    const IAsset& farm = scene->Asset(scene->AtlasSceneAssetId("farm"));
    const std::uint32_t moo = scene->SoundsMap().at("moo");
    bool isReadAhead = false;
    // Only the startup assets are loaded here. The persistent atlas has its bitmap from now on and
    // must keep it through both visits, while the sound and the figure come and go with each.
    scene->LoadStartupAssets([&] { isReadAhead = true; });
    RunUntil([&] { return isReadAhead; });
    EXPECT_TRUE(farm.bitmap());
    for (int visit = 0; visit < 2; ++visit) {
        Enter();
        EXPECT_TRUE(scene->AtlasTextureFromName("farm", "barn"));
        EXPECT_TRUE(soundMngr().GetSound(moo));
        EXPECT_TRUE(scene->GetSkeldaAnimation("cow"));
        Leave();
        EXPECT_TRUE(farm.bitmap());
        EXPECT_FALSE(soundMngr().GetSound(moo));
        EXPECT_FALSE(scene->GetSkeldaAnimation("cow"));
    }
}

TEST_F(SceneTest, BackgroundSoundsKeepTheirPaceWhenTheSceneIsEnteredAnew) {
    const SoundDevice quiet(SoundDevice::Kind::SILENT);
    WriteSound("assets/global/bird.mp3");
    soundMngr().LoadGlobalSounds(nullptr);
    RunUntilIdle();
    // Samples 0.1 s after each full second, at 1.1, 2.1, 3.1, 4.1 and 5.1 s, and notes how many
    // sounds are playing. A sound that starts every 2 s is caught by the second and the fourth
    // sample, hence "01010".
    const auto heardInFiveSeconds = [this] {
        std::string heard;
        Run(0.1);
        for (int second = 0; second < 5; ++second) {
            Run(1);
            heard += std::to_string(SoundDevice::instance().playingCount());
        }
        return heard;
    };
    Make(R"(<scene><background_sound id="birds" min_freq="2" max_freq="2"/></scene>)");
    Enter();
    EXPECT_EQ(heardInFiveSeconds(), "01010");
    // Only the objects are removed here, without an unload. The same "01010" afterwards shows that
    // the pace is counted from the new entry and that no beat of the first visit goes on beside
    // it.
    scene->RemoveSceneObjects();
    Enter();
    EXPECT_EQ(heardInFiveSeconds(), "01010");
    Leave();
    EXPECT_EQ(heardInFiveSeconds(), "00000");
}

TEST_F(SceneTest, TheAdBannerShowsOnlyWhereItIsAskedForAndGoesWithAnyScene) {
    for (const auto& [xml, count] : {std::pair{"<scene><ad_banner/></scene>", 1}, {"<scene/>", 0}}) {
        Make<Named<AdScene>>(xml);
        // Cleared just before entering, so requests from the previous case are not counted. On
        // leaving, the last request must be to take the banner away, even for the scene that never
        // asked for one.
        ads->asked.clear();
        Enter();
        EXPECT_EQ(std::ranges::count(ads->asked, "banner"), count) << xml;
        Leave();
        EXPECT_EQ(ads->asked.back(), "no banner") << xml;
    }
}

TEST_F(SceneTest, AnInterstitialComesAfterSomeEntries) {
    // The number is how many entries pass before the first ad: with 1 the first entry is free and
    // the second and third ask, with 0 all three ask.
    const struct {
        int after;
        std::vector<bool> isAsked;
    } CASES[] = {{1, {false, true, true}}, {0, {true, true, true}}, {AdScene::NEVER, {false, false, false}}};
    for (const auto& [after, isAsked] : CASES) {
        Make<Named<AdScene>>("<scene/>", 0, after);
        for (const bool isAdWanted : isAsked) {
            ads->asked.clear();
            Enter();
            EXPECT_EQ(std::ranges::count(ads->asked, "interstitial"), isAdWanted) << after;
            EXPECT_EQ(scene->interstitialWasShown(), isAdWanted);
            Leave();
        }
    }
}

/// Its children are pictures of a row; the third one is loaded when it is shown.
class Slides : public Named<SceneSequence> {
public:
    Slides(std::uint32_t id, const XmlElement& xml, GameBase& game, GameInfo&) : Named(id, xml, game) {
        // This has to be called here and not in a base constructor, because while a base is being
        // constructed the call would not reach the InstantiateScene below.
        InstantiateScenes();
    }

protected:
    class Slide : public Named<Scene> {
    public:
        using Named::Named;
        XmlElement XMLTag() const override { return xml(); }
    };
    std::unique_ptr<Scene> InstantiateScene(const XmlElement& xml, std::uint32_t index) override {
        // The ids start at 10 to keep clear of the sequence's own id, which Make sets to 1.
        return std::make_unique<Slide>(10 + index, xml, game(), gameInfo());
    }
};

TEST_F(SceneTest, ASequenceShowsOneChildAtATimeAndBeginsAnew) {
    auto& slides = Make<Slides>(R"(<slides_scene_sequence><scenes>
        <scene lazyload="false"/><scene lazyload="false"/><scene lazyload="true"/></scenes></slides_scene_sequence>)");
    EXPECT_EQ(slides.analyticsReportName(), "slides");
    Enter();
    std::vector<std::uint32_t> seen;
    // Four steps over three children: the last call finds no next scene and stays at 2. The short
    // run after each step gives the third child, which is loaded late, time to become active.
    for (int i = 0; i < 4; ++i) {
        seen.push_back(slides.currentSceneIndex());
        EXPECT_TRUE(slides.currentChild().IsSceneActive());
        slides.GoToNextScene();
        Run(0.2);
    }
    EXPECT_THAT(seen, ElementsAre(0, 1, 2, 2));
    Leave();
    EXPECT_EQ(slides.currentSceneIndex(), 0);
}

TEST_F(SceneTest, TheChildrenOfASequenceDrawFromItsAtlases) {
    WriteAtlas("assets/global/shared", {"frame"});
    WriteAtlas("assets/global/own", {"cat"});
    auto& slides = Make<Slides>(R"(<slides><spritesheets><spritesheet id="shared" path="shared"/></spritesheets><scenes>
        <scene><spritesheets><spritesheet id="own" path="own"/></spritesheets></scene></scenes></slides>)");
    Enter();
    // Both pictures are asked of the child. It declares only "own", so "shared" has to be found
    // through the sequence around it.
    EXPECT_TRUE(slides.currentChild().AtlasTextureFromName("own", "cat"));
    EXPECT_TRUE(slides.currentChild().AtlasTextureFromName("shared", "frame"));
    Leave();
}

}   // namespace
}   // namespace Brastel
