/*
 * Carries the app from splash screen to start scene. The splash calls back once it is loaded,
 * which starts the reading of data.xml; from that the context and then the game are made.
 * Meanwhile an endless timer keeps asking whether the game is ready and the splash is over, and it
 * is the timer, not the loading, that finally activates the start scene. Until the game exists,
 * the device events are ignored, except that Back leaves the app.
 */
#include "Brastel/GameInterface/GameRoot.h"

#include "Brastel/Animation/Splash/PeluSplash.h"
#include "Brastel/Animation/Splash/Quandrel.h"
#include "Brastel/Animation/Splash/TumbiSplash1.h"
#include "Brastel/Animation/Splash/VarnokSplash.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/GameInterface/StartupFault.h"
#include "Brastel/Utils/DebugUtils.h"
#include "Platform/Device/Files.h"
#include "Platform/Media/Loading.h"

#include <stdexcept>

namespace Brastel {
namespace {

constexpr double READINESS_MS = 150;
constexpr double SPLASH_FRAME_RATE = 60;
constexpr int WELCOME_AD_COUNTER_MAX = 6;

}   // namespace

GameRoot::GameRoot() {
    instance_ = this;
}

GameRoot::~GameRoot() {
    instance_ = nullptr;
}

void GameRoot::Start(const AppInput& appInput, std::uint32_t appId, std::vector<std::uint32_t> appsWeights,
                     Application& application, std::uint32_t appDeveloper) {
    appInput_ = appInput;
    appId_ = appId;
    appsWeights_ = std::move(appsWeights);
    application_ = &application;
    appDeveloper_ = appDeveloper;

    activations_.Listen(application, EventType::ACTIVATE);
    deactivations_.Listen(application, EventType::DEACTIVATE);
    keys_.Listen(application);
    // Comes after application_ and appDeveloper_ are stored, since MakeSplash reads both.
    splash_ = MakeSplash();
    readinessTimer_ = std::make_unique<Timer>(READINESS_MS, Timer::ENDLESS, [this] { TimerExpired(); });
    readinessTimer_->Start();
}

std::unique_ptr<ISplashScreen> GameRoot::MakeSplash() {
    Stage& stage = application_->stage();
    const Callback onLoaded = callbacks_.Bind([this] { LoadDataXml(); });
    switch (appDeveloper_) {
        case AppDevelopers::PELU:
            return std::make_unique<PeluSplash>(stage, onLoaded);
        case AppDevelopers::QUANDREL:
            return std::make_unique<Quandrel>(stage, onLoaded);
        case AppDevelopers::TUMBI:
            return std::make_unique<TumbiSplash1>(stage, onLoaded);
        default:
            return std::make_unique<VarnokSplash>(stage, onLoaded);
    }
}

void GameRoot::LoadDataXml() {
    splash_->StartAnimation();
    // Remembered before the splash rate replaces it, so that FinishSplash can put it back: an app
    // at 30 runs its splash at 60 and then returns to 30.
    initialFrameRate_ = application_->frameRate();
    application_->SetFrameRate(SPLASH_FRAME_RATE);

    const std::string file = application_->device().dataFile;
    const auto parse = [file](const Bytes& bytes) {
        return XmlElement::Parse(std::string_view(reinterpret_cast<const char*>(bytes.data()), bytes.size()), file);
    };
    LoadFile<XmlElement>(Folder::Application().PathOf(file), parse,
                         callbacks_.Bind([this](const XmlElement& data, const std::string& reason) {
                             // A failed load arrives as a non-empty reason and is turned into an
                             // exception, so that it ends in EndStartup just like a fault thrown
                             // while the context or the game is being built.
                             try {
                                 if (!reason.empty())
                                     throw std::runtime_error(reason);
                                 StartGame(data);
                             } catch (const std::exception& fault) {
                                 EndStartup(fault);
                             }
                         }));
}

void GameRoot::StartGame(const XmlElement& data) {
    // The context must come first, as the game is given a reference to it.
    gameInfo_ = std::make_unique<GameInfo>(appId_, appsWeights_, data, application_->stage(), appInput_);
    game_ = appInput_.gameClass(data, *gameInfo_);
    game_->Start();
}

void GameRoot::TimerExpired() {
    const bool isDebugBuild = application_->device().isDebugBuild;
    // The order of the tests matters: game_ stays null until data.xml has been read. A debug build
    // does not wait for the splash animation, but it does wait for the game.
    if (!application_->isActive() || !game_ || !game_->IsGameReady() || !(splash_->IsAnimationDone() || isDebugBuild))
        return;
    FinishSplash();
    if (!isWelcomeAdSettled())
        return;
    // Stopped before the splash goes, because another tick would call IsAnimationDone() on a null
    // splash_.
    readinessTimer_->Stop();
    splash_->Dispose();
    splash_.reset();
    game_->ActivateStartScene();
}

void GameRoot::FinishSplash() {
    if (application_->device().isDebugBuild) {
        application_->animator().Purge();
        DebugUtils::Start();
    }
    application_->SetFrameRate(initialFrameRate_);
}

/// One ad may greet the child, if there is one to be had soon.
bool GameRoot::isWelcomeAdSettled() {
    AdWrapperInterface* ads = gameInfo_->adWrapper();
    if (!gameInfo_->isWelcomeAdEnabled() || !ads || !ads->IsAdmobSupported())
        return true;
    const bool isShown = ads->ShowInterstitialWelcomeAd();
    // Each tick makes one try. Five failures return false and leave the splash up; the sixth gives
    // up, about 750 ms after the first, so a missing ad cannot hold the child back for ever. The
    // event is sent only with the final result.
    if (!isShown && ++welcomeAdCounter_ < WELCOME_AD_COUNTER_MAX)
        return false;
    gameInfo_->ReportEventWithProperties("welcome_ad", Value::Record({{"result", isShown ? "succeed" : "failed"}}));
    return true;
}

void GameRoot::AppActiveHandler() {
    if (game_)
        game_->AppActiveHandler();
}

void GameRoot::AppDeactiveHandler() {
    if (game_)
        game_->AppDeactiveHandler();
}

/// Back is the app's own affair: it leads from scene to scene, and out of the app only from the first.
void GameRoot::AppKeydownHandler(KeyEvent& event) {
    if (event.key != Key::BACK)
        return;
    // The event is stopped here in every case, so that the system does not also act on Back. A
    // true from BackButtonHandler means that the game has nowhere left to go back to.
    event.PreventDefault();
    event.StopImmediately();
    if (!game_ || game_->BackButtonHandler())
        application_->Exit();
}

}   // namespace Brastel
