#include "ColoringApp/Scenes/ColoringStartScene.h"

#include "Brastel/Controls/CoinsCounterState.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "tests/Brastel/Finger.h"
#include "tests/Brastel/GameInterface/SmallGame.h"

namespace ColoringApp {
namespace {

class GameWithHost : public SmallGame {
public:
    using SmallGame::SmallGame;

protected:
    std::unique_ptr<Scene> Instantiate_Scene(const XmlElement& dataXml, std::uint32_t id) override {
        return id == 2 ? std::make_unique<NotedHost>(id, *this, notes, NotedHost::Games{"frog"})
                       : SmallGame::Instantiate_Scene(dataXml, id);
    }
};

/// A land of three screens with a few places. The game has scenes 0 to 4; scene 2 hosts the activity "frog".
class LandscapeTest : public AppFixture {
protected:
    LandscapeTest() {
        WriteSound("assets/global/click.mp3");
        WriteAtlas("assets/global/land",
                   {"ground", "empty_painting", "easel", "frog_pond", "witch_house", "nowhere", "stone", "buy_coins",
                    "s_0", "s_1", "s_2", "s_3", "s_4", "s_5", "s_6", "s_7", "s_8", "s_9"});
        game = std::make_unique<GameWithHost>(XmlElement::Parse("<game/>"), gameInfo());
        game->Start();
        RunUntil([this] { return game->IsGameReady(); });
        game->ActivateStartScene();
        Run(0.5);
    }
    ~LandscapeTest() override {
        scene.reset();
        game.reset();
    }

    void Enter(const std::string& costs = "") {
        if (!scene)
            scene = std::make_unique<ColoringStartScene>(0, XmlElement::Parse(R"(<new_start_scene>
                <click_sound file="click.mp3" volume="1"/>
                <bg_layer spritesheet_path="land">
                    <object name="ground" x="0" y="0" width="2304" height="1280"/>
                    <object name="painting_frame" id="free_drawing" x="800" y="100" width="200" height="200"/>
                    <object name="easel" id="free_drawing" x="1100" y="100" width="200" height="200"/>
                    <object name="frog_pond" id="frog" x="800" y="500" width="200" height="200"/>
                    <object name="witch_house" id="witch" x="1100" y="500" width="200" height="200"/>
                    <object name="nowhere" id="balloons" x="800" y="900" width="200" height="200"/>
                    <object name="stone" id="stone" x="1100" y="900" width="200" height="200"/>
                </bg_layer>)" + costs + "</new_start_scene>"),
                                                         *game, gameInfo(), 0, &activities);
        bool isLoaded = false;
        scene->Load([&] { isLoaded = true; });
        RunUntil([&] { return isLoaded; });
        scene->AddSceneObjects();
        scene->AddEventsListners();
        Run(2);   // the view comes to the middle
    }
    void Leave() {
        scene->RemoveEventsListners();
        scene->RemoveSceneObjects();
        scene->Unload(true);
    }
    DisplayObject& Find(const std::string& name) {
        DisplayObject* found = nullptr;
        const std::function<void(Container&)> search = [&](Container& inside) {
            for (const Ref<DisplayObject>& child : inside.children())
                if (child->name() == name)
                    found = child.get();
                else if (auto* const inner = dynamic_cast<Container*>(child.get()))
                    search(*inner);
        };
        search(stage());
        return *found;
    }
    void Tap(const std::string& name) { Finger().Down(Find(name).StageBounds().center()).Up(); }

    const ActivitiesDictionary activities{{"free_drawing", {SmallGame::HOME, false}},
                                          {"frog", {2, true}},
                                          {"witch", {2, true}},
                                          {"balloons", {SmallGame::EMPTY, false}}};
    std::unique_ptr<SmallGame> game;
    std::unique_ptr<ColoringStartScene> scene;
};

TEST_F(LandscapeTest, OnlyPlacesThatLeadSomewhereAreShown) {
    Enter();
    for (const auto& [name, isShown] :
         {std::pair{"easel", true}, {"frog_pond", true}, {"witch_house", false}, {"nowhere", false}, {"stone", true}})
        EXPECT_EQ(Find(name).visible(), isShown) << name;
}

TEST_F(LandscapeTest, ATapOpensOneDoor) {
    Enter();
    Tap("stone");
    Run(0.5);
    ASSERT_EQ(game->currentSceneId(), 0u);
    const Point pond = Find("frog_pond").StageBounds().center();
    Tap("easel");
    Finger().Down(pond).Up();   // a child taps on
    EXPECT_TRUE(ColoringGlobalVariables::IsFreeDrawingMode(gameInfo().globals()));
    EXPECT_EQ(gameInfo().globals().Get<std::string>(GlobalVariables::SELECTED_ACTIVITY_ID), "free_drawing");
    RunUntil([this] { return !game->isSwitchPending(); });
    EXPECT_EQ(game->currentSceneId(), SmallGame::HOME);
    game->LoadPreviousScene();
    RunUntil([this] { return !game->isSwitchPending(); });
    EXPECT_EQ(game->currentSceneId(), 0u) << "the way back is remembered";
}

TEST_F(LandscapeTest, APlaceWithAPriceOpensWhenItIsPaid) {
    Enter(R"(<costs><asset name="frog" type="coins" price="9"/></costs>)");
    Tap("frog_pond");
    Run(0.5);
    ASSERT_EQ(game->currentSceneId(), 0u);
    CoinsCounterState::Instance("activities").Update(20);
    Tap("frog_pond");
    Run(0.5);
    EXPECT_EQ(CoinsCounterState::Instance("activities").Value(), 11u);
    Tap("frog_pond");
    Run(0.5);
    EXPECT_EQ(game->currentSceneId(), 2u);
}

TEST_F(LandscapeTest, TheLatestPaintingHangsInTheFrame) {
    const std::string icon = "new_icon_user_pictures/3.png";
    Enter();
    Image& frame = static_cast<Image&>(Find("painting_frame"));
    const Rectangle place = frame.StageBounds();
    const Ref<Texture> empty = frame.texture();
    EXPECT_EQ(empty->width(), 10) << "an empty sheet";
    Leave();

    WritePicture("storage/assets/global/" + icon, 256, 256);
    SettingsObject("recent_user_painted_image").SetValue(icon);
    Enter();
    EXPECT_EQ(frame.texture()->width(), 256);
    EXPECT_EQ(frame.StageBounds().width, place.width);
    EXPECT_EQ(frame.StageBounds().x, place.x);
    Leave();

    WritePicture("storage/assets/global/" + icon, 128, 128);   // painted on since
    Enter();
    EXPECT_EQ(frame.texture()->width(), 128);
    Leave();

    const std::vector<std::string> before = errors();
    std::filesystem::remove(folder.PathOf("storage/assets/global/" + icon));
    Enter();
    EXPECT_EQ(frame.texture(), empty);
    EXPECT_EQ(errors(), before) << "nothing to be sorry for";
}

}   // namespace
}   // namespace ColoringApp
