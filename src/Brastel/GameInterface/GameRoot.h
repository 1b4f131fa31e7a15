#pragma once

#include "Brastel/GameInterface/AppDevelopers.h"
#include "Brastel/GameInterface/AppInput.h"
#include "Platform/Device/Application.h"
#include "Platform/Device/Timer.h"

#include <memory>
#include <vector>

namespace Brastel {

class GameBase;
class GameInfo;
class ISplashScreen;

/// Leads from the splash screen to the first scene, and tells the game what the device tells the app.
///
///     splash → data.xml → context and game → the game makes its scenes → the start scene
///
/// Every now and then it looks whether the start scene is ready and the splash has been seen long enough.
class GameRoot {
public:
    GameRoot();
    ~GameRoot();
    static GameRoot* instance() { return instance_; }

    void Start(const AppInput& appInput, std::uint32_t appId, std::vector<std::uint32_t> appsWeights,
               Application& application, std::uint32_t appDeveloper = AppDevelopers::VARNOK);
    std::uint32_t appDeveloper() const { return appDeveloper_; }
    static void KeepDeviceAwake() { Application::instance().SetKeepsAwake(true); }

private:
    std::unique_ptr<ISplashScreen> MakeSplash();
    void LoadDataXml();
    void StartGame(const XmlElement& data);
    void TimerExpired();
    void FinishSplash();
    bool isWelcomeAdSettled();

    void AppActiveHandler();
    void AppDeactiveHandler();
    void AppKeydownHandler(KeyEvent& event);

    static inline GameRoot* instance_ = nullptr;

    AppInput appInput_;
    std::uint32_t appId_ = 0;
    std::vector<std::uint32_t> appsWeights_;
    std::uint32_t appDeveloper_ = AppDevelopers::VARNOK;
    Application* application_ = nullptr;
    double initialFrameRate_ = 0;
    int welcomeAdCounter_ = 0;   // tries without an ad
    std::unique_ptr<ISplashScreen> splash_;
    std::unique_ptr<GameInfo> gameInfo_;
    std::unique_ptr<GameBase> game_;
    std::unique_ptr<Timer> readinessTimer_;
    Listener<> activations_{[this](Event&) { AppActiveHandler(); }};
    Listener<> deactivations_{[this](Event&) { AppDeactiveHandler(); }};
    Listener<KeyEvent> keys_{[this](KeyEvent& event) { AppKeydownHandler(event); }};
    CallbackScope callbacks_;
};

}   // namespace Brastel
