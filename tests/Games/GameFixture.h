#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/Scenes/ActivityScene.h"
#include "Platform/Core/Errors.h"
#include "Platform/Services/StandIns.h"
#include "tests/Brastel/FakeAds.h"
#include "tests/Brastel/Finger.h"
#include "tests/Brastel/GameInterface/SmallGame.h"

namespace Brastel {

/// A game in its host, behind an empty menu, without the package: the test writes the few files that it needs.
///
///     class LadybirdsTest : public GameFixture {};
///     TEST_F(LadybirdsTest, EndsWhenTheLastOneHasFlown) {
///         WriteAtlas("assets/global/ladybirds", {"leaf", "back", "ladybird"});
///         Play<LadybirdsActivity>(R"(<animation_activity id="ladybirds" path="ladybirds"/>)");
///         Tap("ladybird");
///         Run(1.5);
///         EXPECT_TRUE(isInMenu());
///     }
///
/// An exception that reaches the app fails the test, unless the test takes it out of `faults`.
class GameFixture : public AppFixture {
protected:
    static constexpr std::uint32_t MENU = 0;
    static constexpr std::uint32_t HOST = 1;

    explicit GameFixture(DeviceFacts facts = {}) : AppFixture(std::move(facts)) {
        WriteSound("assets/global/sounds/music.mp3");
        WriteSound("assets/global/sounds/click.mp3");
        WriteAtlas("assets/global/exit", {"ok", "cancel"});
        ads = StartContextWithVideo();
        SetErrorHandler([this](const UncaughtError& error) { faults.push_back(error.message); });
        rests_.Listen(application(), EventType::DEACTIVATE);
        wakes_.Listen(application(), EventType::ACTIVATE);
        keys_.Listen(application());
    }
    ~GameFixture() override {
        EXPECT_EQ(faults, std::vector<std::string>());
        if (app) {
            GameUtils::instance()->StopActivity();
            host().Unload(true);
            RunUntilIdle();
        }
        app.reset();
        SoundDevice::instance().StopAll();
        SetErrorHandler(nullptr);
        AnimationActivities::SetMakers({});
    }

    /// Starts the app with this one game, and enters it.
    template <class Activity>
    Activity& Play(const std::string& element) {
        const XmlElement xml = XmlElement::Parse(element);
        StartApp({{xml.Text("id"), Make<Activity>}}, element);
        Enter();
        return dynamic_cast<Activity&>(*host().activities().Activity(xml.Text("unique_id", xml.Text("id"))));
    }
    void StartApp(ActivityMakers makers, const std::string& elements) {
        AnimationActivities::SetMakers(std::move(makers));
        app = std::make_unique<HostingApp>(
            XmlElement::Parse("<game><game_utils>" + gameUtils + "</game_utils><menu/><host>" + hostChildren +
                              "<animation_activities>" + elements + "</animation_activities></host></game>"),
            gameInfo());
        app->Start();
        RunUntil([this] { return app->IsGameReady(); });
        app->ActivateStartScene();
    }
    /// From the menu, until the game has started. Without a key: the next in turn.
    void Enter(const std::string& key = "") {
        gameInfo().globals().Set(GlobalVariables::SELECTED_ACTIVITY_ID, key);
        app->LoadScene(HOST, true);
        RunUntil([this] { return !app->isSwitchPending(); });
    }
    bool isInMenu() const { return app->currentSceneId() == MENU; }
    void RunUntilInMenu() {
        RunUntil([this] { return isInMenu(); });
    }
    ActivityScene& host() const { return static_cast<ActivityScene&>(*app->Scenes().at(HOST)); }

    // ---- the child ----
    void Tap(Point place) { Finger().Down(place).Up(); }
    void Tap(const std::string& name) {
        const DisplayObject* const object = Find(name);
        ASSERT_TRUE(object) << "Nothing on the stage is called " << name;
        Tap(object->StageBounds().center());
    }
    void PressBack() { application().PressKey(Key::BACK); }
    void LeaveAndReturn() {
        application().Deactivate();
        Run(1);
        application().Activate();
    }

    // ---- what can be seen ----
    Visit* visit() const {
        const auto* const game = dynamic_cast<MiniGame*>(host().CurrentActivity());
        return game ? game->visit() : nullptr;
    }
    Container& screen() const { return visit()->screen(); }
    bool hasEnded() const { return !visit() || visit()->hasEnded(); }
    /// The topmost visible object of that name, or null.
    DisplayObject* Find(const std::string& name) { return FindIn(stage(), name); }
    /// Which of the names that were given to WriteAtlas an image shows, from 0.
    static int PlaceInAtlas(const DisplayObject& image) {
        return int(dynamic_cast<const Image&>(image).texture()->region().x / 10);
    }
    static std::vector<Value> Reported(const std::string& event) {
        std::vector<Value> parameters;
        for (const ReportedEvent& reported : ReportedEvents())
            if (reported.name == event)
                parameters.push_back(reported.parameters);
        return parameters;
    }

    /// What <game_utils> and the host's element hold; add to them before the app starts.
    std::string gameUtils = R"(<exit_dialog spritesheet_path="exit" mode="relative">
        <object name="ok" x="100" y="800" width="100" height="100"/>
        <object name="cancel" x="300" y="800" width="100" height="100"/></exit_dialog>)";
    std::string hostChildren;
    std::unique_ptr<GameBase> app;
    FakeVideo* ads = nullptr;
    std::vector<std::string> faults;

private:
    class HostingApp : public GameBase {
    public:
        HostingApp(const XmlElement& dataXml, GameInfo& gameInfo)
            : GameBase(
                  dataXml, 2, gameInfo, MENU, MENU, MENU, [] { return HOST; }, [](std::uint32_t) { return HOST; }) {}

    private:
        std::unique_ptr<Scene> Instantiate_Scene(const XmlElement& dataXml, std::uint32_t id) override {
            if (id == MENU)
                return std::make_unique<NotedScene>(id, dataXml.Child("menu"), *this, notes_);
            return std::make_unique<ActivityScene>(id, dataXml.Child("host"), *this, gameInfo());
        }
        NotedScene::Notes notes_;
    };

    static DisplayObject* FindIn(DisplayObject& object, const std::string& name) {
        if (!object.visible())
            return nullptr;
        if (const auto* const container = dynamic_cast<Container*>(&object))
            for (int index = container->childCount() - 1; index >= 0; --index)
                if (DisplayObject* const found = FindIn(*container->ChildAt(index), name))
                    return found;
        return object.name() == name ? &object : nullptr;
    }

    Listener<> rests_{[this](Event&) { app->AppDeactiveHandler(); }};
    Listener<> wakes_{[this](Event&) { app->AppActiveHandler(); }};
    Listener<KeyEvent> keys_{[this](KeyEvent& event) {
        event.PreventDefault();
        app->BackButtonHandler();
    }};
};

}   // namespace Brastel
