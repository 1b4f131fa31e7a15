#include "Brastel/GameInterface/GameBase.h"

#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/GameInterface/SceneSequence.h"
#include "Brastel/GameInterface/StartupFault.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"
#include "Brastel/SceneInfra/Dialogs/ItemsShop.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Brastel/VarnokAppsInfo/MoreAppsPopup.h"
#include "Platform/Core/Errors.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/Timer.h"
#include "Platform/Display/Haste.h"

#include <algorithm>
#include <optional>
#include <ranges>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr double INITIAL_WAIT_STARTUP_ASSETS_LOAD = 0.1;   // seconds, and how much longer each further wait is

/// What lies open over the scene and listens for the Back key; null when nothing does.
DisplayObject* TopmostPopup(const Container& container) {
    for (const Ref<DisplayObject>& child : std::views::reverse(container.children())) {
        if (!child->visible())
            continue;
        const auto* const inner = dynamic_cast<const Container*>(child.get());
        if (DisplayObject* const popup = inner ? TopmostPopup(*inner) : nullptr)
            return popup;
        if (child->HasListener(KeyEvent::TYPE))
            return child.get();
    }
    return nullptr;
}

}   // namespace

GameBase* GameBase::CurrentGame = nullptr;

GameBase::GameBase(const XmlElement& dataXml, std::uint32_t numScenes, GameInfo& gameInfo, std::uint32_t startScene,
                   std::uint32_t criticalScene, std::uint32_t homeScene, std::function<std::uint32_t()> playSceneIndex,
                   std::function<std::uint32_t(std::uint32_t)> nextSceneIndex, std::uint32_t giftsScene)
    : START_SCENE_INDEX(startScene),
      CRITICAL_SCENE_INDEX(criticalScene),
      HOME_SCENE_INDEX(homeScene),
      GIFTS_SCENE_INDEX(giftsScene),
      gameInfo_(gameInfo),
      dataXml_(dataXml),
      scenes_(numScenes),
      playSceneIndex_(std::move(playSceneIndex)),
      nextSceneIndex_(std::move(nextSceneIndex)),
      startupAssetsWait_(INITIAL_WAIT_STARTUP_ASSETS_LOAD) {
    if (numScenes == 0)
        throw std::invalid_argument("The number of scenes should be non zero.");
    CurrentGame = this;
}

GameBase::~GameBase() {
    gameInfo_.gameStage()
        .RemoveChildren();   // an open popup gives back what it holds while there is somebody to take it
    CurrentGame = nullptr;
}

// ---- start-up, one step a frame ----

void GameBase::Start() {
    const XmlElement settings = dataXml_.Child("game_utils");
    gameUtils_ =
        std::make_unique<GameUtils>(settings ? settings : XmlElement::Parse("<game_utils/>"), gameInfo_, *this);
    gameInfo_.globals().Set("GameUtils", gameUtils_.get());
    startupSteps_.Listen(gameInfo_.gameStage());
    phase_ = GAME_STARTUP_PRE_SCENES_INSTANTIATION;
    gameUtils_->Load(nullptr);
}

void GameBase::GameStartupHandler() {
    try {
        TakeStartupStep();
    } catch (const std::exception& fault) {
        startupSteps_.StopListening();
        EndStartup(fault);
    }
}

void GameBase::TakeStartupStep() {
    switch (phase_) {
        case GAME_STARTUP_PRE_SCENES_INSTANTIATION:
            Pre_Scenes_Instantiation(dataXml_);
            phase_ = GAME_STARTUP_PHASE_INITANTIATE_SCENES;
            break;
        case GAME_STARTUP_PHASE_INITANTIATE_SCENES:
            if (currentSceneInstantiationIndex_ < scenes_.size()) {
                scenes_[currentSceneInstantiationIndex_] = Instantiate_Scene(dataXml_, currentSceneInstantiationIndex_);
                ++currentSceneInstantiationIndex_;
            } else {
                phase_ = GAME_STARTUP_PHASE_LOAD_SOUNDS;
            }
            break;
        case GAME_STARTUP_PHASE_LOAD_SOUNDS:
            phase_ = GAME_STARTUP_PHASE_LOAD_STARTUP_SCENE;
            loadWatch_.Start([this] {
                if (!IsGameReady())
                    EndStartup(std::runtime_error("The start scene does not finish loading"));
            });
            gameInfo_.soundMngr().LoadGlobalSounds(callbacks_.Bind([this] { LoadStartupScene(); }));
            break;
        case GAME_STARTUP_PHASE_LOAD_STARTUP_SCENE:   // the sounds are still on their way
        case GAME_STARTUP_PHASE_INVALID:
            break;
    }
}

std::unique_ptr<Scene> GameBase::Instantiate_Scene(const XmlElement&, std::uint32_t) {
    throw std::logic_error(
        "This function should be implemented in the derived class!!, see Coloring App as reference..");
}

void GameBase::LoadStartupScene() {
    startupSteps_.StopListening();
    try {
        if (!IsSceneAvailable(START_SCENE_INDEX))
            throw std::invalid_argument("There is no start scene in " + dataXml_.Path());
        Scene& scene = *scenes_[START_SCENE_INDEX];
        scene.SetAttributes(Scene::ATTRIBUTE_VARNOK_ADS_POPUP_REQUIRED);
        scene.Load(callbacks_.Bind([this, &scene] {
            scene.LoadAtlasesAsync(callbacks_.Bind([this] { isFirstSceneReady_ = true; }));   // behind the splash
        }));
    } catch (const std::exception& fault) {
        EndStartup(fault);
    }
}

/// The first scene may show coins and point with a hand, so the shared pictures must be there too.
bool GameBase::IsGameReady() const {
    return isFirstSceneReady_ && gameInfo_.soundMngr().isCriticalSoundsReady() &&
           gameInfo_.globals().Get<bool>(GlobalVariables::GAME_UTILS_LOADED);
}

void GameBase::ActivateStartScene() {
    if (isSwitchPending())
        return;
    if (!isFirstSceneReady_)
        throw std::logic_error("Start scene should be loaded at this phase!!. something is broken");
    if (currentScene_ == START_SCENE_INDEX)
        return;
    loadWatch_.Stop();
    if (gameInfo_.setting().isMusicOn())
        gameInfo_.musicMngr().Play();
    if (CurrentScene())
        RemoveCurrentSceneObjects(true);
    scenesStack_.push_back(START_SCENE_INDEX);
    ActivateScene(START_SCENE_INDEX);
}

/// What other scenes want to have at hand. Leaving the start scene waits for it.
void GameBase::LoadStartupScenesAssets() {
    if (isStartupAssetsLoadInProgress_ || isStartupAssetsLoaded_)
        return;
    isStartupAssetsLoadInProgress_ = true;
    const Callback countOne = callbacks_.Bind(AfterCalls(scenes_.size(), [this] {
        isStartupAssetsLoadInProgress_ = false;
        isStartupAssetsLoaded_ = true;
    }));
    for (std::uint32_t id = 0; id < scenes_.size(); ++id)
        if (!scenes_[id] || id == START_SCENE_INDEX ||
            !Guarded("start-up assets", [&] { scenes_[id]->LoadStartupAssets(countOne); }))
            countOne();
}

// ---- from scene to scene ----

void GameBase::LoadNextScene() {
    if (isSwitchPending() || !CurrentScene())
        return;
    const std::uint32_t id = nextSceneIndex_(currentScene_);
    ScenesStack way = scenesStack_;
    if (id != currentScene_)
        way.push_back(id);
    SwitchTo(id, std::move(way));
}

void GameBase::LoadCurrScene() {
    if (!isSwitchPending())
        SwitchTo(currentScene_, scenesStack_);
}

void GameBase::LoadPreviousScene(std::uint32_t steps) {
    if (gameInfo_.globals().Get<bool>(GlobalVariables::DOUBLE_BACK)) {
        gameInfo_.globals().Set(GlobalVariables::DOUBLE_BACK, false);
        steps = 2;
    }
    if (isSwitchPending())
        return;
    ScenesStack way = scenesStack_;
    way.resize(way.size() > steps ? way.size() - steps : 0);
    if (way.empty())
        way.push_back(START_SCENE_INDEX);   // nobody comes further back than that
    const std::uint32_t id = way.back();
    SwitchTo(id, std::move(way));
}

void GameBase::LoadHomeScene() {
    if (!isSwitchPending() && currentScene_ != HOME_SCENE_INDEX)
        SwitchTo(HOME_SCENE_INDEX, WayBackTo(HOME_SCENE_INDEX));
}

void GameBase::LoadPlayScene() {
    if (isSwitchPending())
        return;
    const std::uint32_t id = playSceneIndex_();
    SwitchTo(id, WayBackTo(id));
}

void GameBase::LoadScene(std::uint32_t id, bool push) {
    if (!IsSceneAvailable(id))
        throw std::invalid_argument("Scene not found");
    if (isSwitchPending())
        return;
    ScenesStack way = scenesStack_;
    if (push)
        way.push_back(id);
    SwitchTo(id, std::move(way));
}

/// A scene that was not passed on the way here follows the start scene.
GameBase::ScenesStack GameBase::WayBackTo(std::uint32_t id) const {
    const auto last = std::ranges::find(scenesStack_.rbegin(), scenesStack_.rend(), id);
    if (last != scenesStack_.rend())
        return {scenesStack_.begin(), last.base()};
    return {START_SCENE_INDEX, id};
}

/// The old scene stays on the screen, without input, until the new one has loaded all it needs.
void GameBase::SwitchTo(std::uint32_t id, ScenesStack way) {
    if (!IsSceneAvailable(id)) {
        FirebaseWrapper::LogError("SwitchSceneError", "SceneId: " + std::to_string(id));
        return;
    }
    pendingScene_ = id;
    gameInfo_.gameStage().SetTouchable(false);   // an open popup would still listen, and so would a finger that is down
    gameInfo_.gameStage().CancelTouches();
    wayBeforeSwitch_ = std::exchange(scenesStack_, std::move(way));
    loadWatch_.Start([this] {   // what was only to be at hand early can as well be loaded later
        isStartupAssetsLoaded_ = true;
    });
    WaitStartupAssetsLoad();
}

void GameBase::WaitStartupAssetsLoad() {
    if (currentScene_ == START_SCENE_INDEX && !isStartupAssetsLoaded_) {
        startupAssetsWait_ += INITIAL_WAIT_STARTUP_ASSETS_LOAD;
        Timer::CallLater(startupAssetsWait_ * 1000, switch_.Bind([this] { WaitStartupAssetsLoad(); }));
        return;
    }
    startupAssetsWait_ = INITIAL_WAIT_STARTUP_ASSETS_LOAD;
    LeaveCurrentScene();
}

void GameBase::LeaveCurrentScene() {
    Scene* current = CurrentScene();
    if (!current)
        return LoadPendingScene();
    loadWatch_.Start([this, current] {
        FirebaseWrapper::LogError("SwitchSceneError", current->name() + " does not let go");
        StayInScene();
    });
    Callback stay = switch_.Bind([this] { StayInScene(); });   // silent when the switch has ended meanwhile
    if (!Guarded("scene switch", [&] {
            current->RemoveEventsListners();
            current->UnloadUnneccessaryAssets(switch_.Bind([this] { LoadPendingScene(); }));
        }))
        stay();
}

/// A scene that cannot be left may hold what is not saved yet: the child goes on there.
void GameBase::StayInScene() {
    switch_.Release();
    loadWatch_.Stop();
    pendingScene_ = NO_SCENE;
    gameInfo_.gameStage().SetTouchable(true);
    scenesStack_ = wayBeforeSwitch_;
    Guarded("scene switch", [&] { CurrentScene()->AddEventsListners(); });
}

/// Haste costs a few megabytes for a moment, which the canvas cannot spare.
void GameBase::LoadPendingScene() {
    const std::optional<Haste> haste = pendingScene_ == playSceneIndex_() ? std::nullopt : std::optional(Haste());
    loadWatch_.Start([this, haste] {
        FirebaseWrapper::LogError("SwitchSceneError", scenes_[pendingScene_]->name() + " does not finish loading");
        GiveUpSwitch();
    });
    TrySwitchStep([this] {
        scenes_[pendingScene_]->Load(switch_.Bind([this] {
            TrySwitchStep([this] {
                scenes_[pendingScene_]->LoadAtlasesAsync(switch_.Bind([this] {
                    // Never inside the request: whoever made it may still need what is on the stage.
                    Timer::CallLater(0, switch_.Bind([this] { CompleteSwitch(); }));
                }));
            });
        }));
    });
}

void GameBase::TrySwitchStep(const Callback& step) {
    if (!Guarded("scene switch", step))
        Timer::CallLater(0, switch_.Bind([this] { GiveUpSwitch(); }));
}

/// A scene that fails before it is ready leaves the child where it was, and the way to everywhere else open. The old
/// scene has put its tools away by now, so it is entered anew; should that fail too, the start scene is.
void GameBase::GiveUpSwitch() {
    switch_.Release();
    loadWatch_.Stop();
    const std::uint32_t failed = pendingScene_;
    scenes_[failed]->RemoveLoadingPage();
    if (failed != currentScene_)
        Guarded("scene switch", [&] { scenes_[failed]->Unload(true); });
    if (CurrentScene()) {
        RemoveCurrentSceneObjects(true);
        SwitchTo(std::exchange(currentScene_, NO_SCENE), wayBeforeSwitch_);
    } else if (failed != START_SCENE_INDEX) {
        SwitchTo(START_SCENE_INDEX, {START_SCENE_INDEX});
    } else {
        EndStartup(std::runtime_error("The start scene cannot be loaded"));
    }
}

void GameBase::CompleteSwitch() {
    switch_.Release();   // whoever calls back a second time finds nobody
    loadWatch_.Stop();
    const std::uint32_t id = pendingScene_;
    if (CurrentScene())
        RemoveCurrentSceneObjects(id != currentScene_);
    pendingScene_ = NO_SCENE;
    gameInfo_.gameStage().SetTouchable(true);
    Application::instance().SwallowSecondTap();
    ActivateScene(id);
}

/// A fault in one step must not keep the next scene from the screen.
void GameBase::RemoveCurrentSceneObjects(bool unload) {
    Scene& scene = *CurrentScene();
    Stage& stage = gameInfo_.gameStage();
    Guarded("leaving a scene", [&] { scene.RemoveEventsListners(); });
    if (!Guarded("leaving a scene", [&] { scene.RemoveSceneObjects(); }))
        stage.RemoveChildren();
    if (stage.childCount() > 0)
        FirebaseWrapper::LogError("NotAllSceneObjectRemoved", "");
    if (unload)
        Guarded("leaving a scene", [&] { scene.Unload(true); });
}

void GameBase::ActivateScene(std::uint32_t id) {
    if (!IsSceneAvailable(id)) {
        FirebaseWrapper::LogError("ActivateSceneError", "SceneId: " + std::to_string(id));
        return;
    }
    if (currentScene_ != START_SCENE_INDEX && id == START_SCENE_INDEX)
        LoadStartupScenesAssets();
    currentScene_ = id;
    Scene& scene = *scenes_[id];
    PreSceneActivation(id);
    const bool isComplete = Guarded("entering a scene", [&] { scene.AddSceneObjects(); });
    if (isComplete || id == START_SCENE_INDEX)
        Guarded("entering a scene", [&] { scene.AddEventsListners(); });
    PostSceneActivation(id);
    if (!isComplete && id != START_SCENE_INDEX)
        LoadPreviousScene();   // half a scene may not know what to do with a tap
}

bool GameBase::IsSceneAvailable(std::uint32_t id) const {
    return id < scenes_.size() && scenes_[id];
}

Scene* GameBase::CurrentScene() const {
    return currentScene_ < scenes_.size() ? scenes_[currentScene_].get() : nullptr;
}

// ---- what the device tells ----

bool GameBase::BackButtonHandler() {
    constexpr double TWICE_SECONDS = 1;
    const double now = Application::instance().now();
    const bool isSecondPress = now - std::exchange(lastBack_, now) < TWICE_SECONDS;
    gameInfo_.ReportEventWithParam("button", "hw_back");
    Scene* scene = CurrentScene();
    if (!scene)
        return !isSwitchPending();
    if (!isStartupAssetsLoaded_ || isSwitchPending() || !HWBackClickEnabled_)
        return false;
    if (AnswerBackInPopup() || !scene->BackButtonClicked())
        return false;
    if (currentScene_ == START_SCENE_INDEX)
        return !isSecondPress && LeaveApp();   // the first one has led home, or closed a popup there
    scene->RemoveEventsListners();
    if (auto* sequence = dynamic_cast<SceneSequence*>(scene))
        sequence->BackButtonClicked();
    else
        LoadPreviousScene(scene->HardwareBackButtonStepDistance());
    return false;
}

bool GameBase::AnswerBackInPopup() {
    DisplayObject* const popup = TopmostPopup(gameInfo_.gameStage());
    if (!popup)
        return false;
    KeyEvent back(Key::BACK, 0, false);
    popup->Dispatch(back);
    return true;
}

/// Other apps are offered at the door, once; false: the child stays.
bool GameBase::LeaveApp() {
    if (MoreAppsPopup* offer = gameInfo_.moreAppsPopup(); offer && offer->ShowAd(true, true))
        return false;
    gameInfo_.musicMngr().Stop();
    SoundDevice::instance().StopAll();
    if (AdWrapperInterface* ads = gameInfo_.adWrapper())
        ads->DestoryBannerAd();
    gameInfo_.analyticsWrapper().StopSession();
    return true;
}

void GameBase::AppDeactiveHandler() {
    gameInfo_.analyticsWrapper().StopSession();
    gameInfo_.musicMngr().Stop();
    SoundDevice::instance().StopAll();
    if (Scene* scene = CurrentScene())
        Guarded("suspending a scene", [&] { scene->Suspend(); });
    if (gameInfo_.feedbackPopup)
        gameInfo_.feedbackPopup->Suspend();
    if (AdWrapperInterface* ads = gameInfo_.adWrapper())
        ads->Suspend();
    Character::instance().Suspend();
}

void GameBase::AppActiveHandler() {
    if (Scene* scene = CurrentScene()) {
        if (gameInfo_.setting().isMusicOn())
            gameInfo_.musicMngr().Play();
        Guarded("resuming a scene", [&] { scene->Resume(); });
    }
    if (gameInfo_.feedbackPopup)
        gameInfo_.feedbackPopup->Resume();
    if (AdWrapperInterface* ads = gameInfo_.adWrapper())
        ads->Resume();
    Character::instance().Resume();
}

void GameBase::LanguageChanged() {
    gameInfo_.assets().LanguageChanged();
    for (const std::unique_ptr<Scene>& scene : scenes_)
        if (scene)
            scene->LanguageChanged();
}

void GameBase::SoundStateChanged() {
    gameInfo_.setting().SwitchSoundState();
    if (Scene* scene = CurrentScene())
        scene->SoundStateChanged();
}

// ---- gifts and purchases ----

bool GameBase::isGiftExpected() const {
    return IsSceneAvailable(GIFTS_SCENE_INDEX) && currGiftCounter_ == GIFTs_SHOW_COUNTER;
}

bool GameBase::GiveGift(bool returnsOneStep, bool areAdsAllowed, bool forcesSticker) {
    if (!IsSceneAvailable(GIFTS_SCENE_INDEX) || isSwitchPending())   // the gift is kept for the next time
        return false;
    const bool isDue = isGiftExpected();
    currGiftCounter_ = currGiftCounter_ < GIFTS_THRESHOLD ? currGiftCounter_ + 1 : 0;
    if (!isDue)
        return false;
    Globals& globals = gameInfo_.globals();
    globals.SetFlag(GlobalVariables::IS_ADS_DISABLED_IN_GIFT_SCENE, !areAdsAllowed);
    globals.SetFlag(GlobalVariables::GIFT_GALLERY_MODE_ENABLED, false);
    globals.SetFlag(GlobalVariables::STICKERS_GIFT_MODE_ENABLED, forcesSticker || RandomNumber() < 0.5);
    globals.SetFlag(GlobalVariables::ANIMATED_STICKERS_GIFT_MODE_ENABLED, RandomNumber() < 0.5);   // else an award
    globals.SetFlag(GlobalVariables::GIFT_SCENE_POP_2_SCENES_ON_BACK, !returnsOneStep);
    LoadScene(GIFTS_SCENE_INDEX, true);
    return true;
}

void GameBase::OnShopPurchaseSuccess(ItemsShop& shop, DisplayObject&, const std::string& itemType, std::uint32_t) {
    if (itemType == "coins")
        shop.OnCoinsPurchase();
    else if (itemType == "spins")
        shop.OnSpinsPurchase();
}

}   // namespace Brastel
