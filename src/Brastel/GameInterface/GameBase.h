#pragma once

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/GameInterface/LoadWatch.h"
#include "Platform/Core/Event.h"

#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

namespace Brastel {

class GameUtils;
class ItemsShop;
class Scene;

/// Where an activity is played, and whether opening it stores its id for the scene that hosts it.
struct SelectedActivityInfo {
    std::uint32_t sceneId = 0;
    bool updateSelectedActivityId = true;   // false: the id is cleared, and the host plays its next game in turn
};
using ActivitiesDictionary = std::map<std::string, SelectedActivityInfo, std::less<>>;

/// Owns the scenes and leads from one to the next; the old one stays on the screen until the new one is there.
///
///     game.LoadNextScene();
///     game.LoadPreviousScene();
///     game.LoadScene(GIFTS, true);      // remembers the way back
///
/// While one switch is under way, further requests do nothing.
class GameBase {
public:
    static constexpr std::uint32_t GIFTs_SHOW_COUNTER = 0;
    static constexpr std::uint32_t NO_SCENE = 0xFFFFFFFF;

    /// `Start` must follow: a base class cannot yet call its subclass here.
    GameBase(const XmlElement& dataXml, std::uint32_t numScenes, GameInfo& gameInfo, std::uint32_t startScene,
             std::uint32_t criticalScene, std::uint32_t homeScene, std::function<std::uint32_t()> playSceneIndex,
             std::function<std::uint32_t(std::uint32_t)> nextSceneIndex, std::uint32_t giftsScene = NO_SCENE);
    virtual ~GameBase();
    static GameBase* CurrentGame;

    /// Begins the staged start-up, one step a frame: shared services, scenes one by one, global sounds, start scene.
    void Start();
    bool IsGameReady() const;
    void ActivateStartScene();

    void LoadNextScene();
    void LoadCurrScene();
    void LoadPreviousScene(std::uint32_t steps = 1);
    void LoadHomeScene();
    void LoadPlayScene();
    void LoadScene(std::uint32_t id, bool push);
    bool isSwitchPending() const { return pendingScene_ != NO_SCENE; }

    bool BackButtonHandler();   // true: the app should exit
    bool AnswerBackInPopup();   // false: none is open that would
    void AppActiveHandler();
    void AppDeactiveHandler();
    void LanguageChanged();
    void SoundStateChanged();
    bool HWClickEnabled() const { return HWBackClickEnabled_; }
    void SetHWClickEnabled(bool isEnabled) { HWBackClickEnabled_ = isEnabled; }

    /// Every fourth call opens the gifts scene. `returnsOneStep`: back leads to where we are, not to the scene before.
    bool GiveGift(bool returnsOneStep, bool areAdsAllowed, bool forcesSticker = false);
    bool isGiftExpected() const;

    std::uint32_t giftsSceneId() const { return GIFTS_SCENE_INDEX; }
    std::uint32_t startSceneId() const { return START_SCENE_INDEX; }
    void SetStartSceneId(std::uint32_t id) { START_SCENE_INDEX = id; }
    const std::vector<std::unique_ptr<Scene>>& Scenes() const { return scenes_; }
    Scene* CurrentScene() const;
    std::uint32_t currentSceneId() const { return currentScene_; }
    ActivitiesDictionary& activitiesDictionary() { return activitiesDictionary_; }
    GameInfo& gameInfo() const { return gameInfo_; }

    virtual bool IsSceneAvailable(std::uint32_t id) const;
    /// The shop has granted something: coins or spins.
    void OnShopPurchaseSuccess(ItemsShop& shop, DisplayObject& button, const std::string& itemType,
                               std::uint32_t value);

protected:
    virtual void Pre_Scenes_Instantiation(const XmlElement& /*dataXml*/) {}
    virtual std::unique_ptr<Scene> Instantiate_Scene(const XmlElement& dataXml, std::uint32_t id);
    virtual void LoadSettingsScene() {}
    virtual void PreSceneActivation(std::uint32_t /*id*/) {}
    virtual void PostSceneActivation(std::uint32_t /*id*/) {}
    void SetGiftsThreshold(std::uint32_t threshold) { GIFTS_THRESHOLD = threshold; }

private:
    enum StartupPhase {
        GAME_STARTUP_PHASE_INVALID = 0,
        GAME_STARTUP_PHASE_LOAD_SOUNDS = 1,
        GAME_STARTUP_PRE_SCENES_INSTANTIATION = 2,
        GAME_STARTUP_PHASE_INITANTIATE_SCENES = 3,
        GAME_STARTUP_PHASE_LOAD_STARTUP_SCENE = 4,
    };
    using ScenesStack = std::vector<std::uint32_t>;   // the way from the start scene to where we are

    void GameStartupHandler();
    void TakeStartupStep();
    void LoadStartupScene();
    void LoadStartupScenesAssets();
    ScenesStack WayBackTo(std::uint32_t id) const;
    void SwitchTo(std::uint32_t id, ScenesStack way);
    void WaitStartupAssetsLoad();
    void LeaveCurrentScene();
    void LoadPendingScene();
    void TrySwitchStep(const Callback& step);
    void StayInScene();
    void GiveUpSwitch();
    void CompleteSwitch();
    void RemoveCurrentSceneObjects(bool unload);
    void ActivateScene(std::uint32_t id);
    bool LeaveApp();

    std::uint32_t START_SCENE_INDEX;
    std::uint32_t CRITICAL_SCENE_INDEX;
    std::uint32_t HOME_SCENE_INDEX;
    std::uint32_t GIFTS_SCENE_INDEX;
    std::uint32_t GIFTS_THRESHOLD = 3;
    std::uint32_t currGiftCounter_ = 0;
    GameInfo& gameInfo_;
    XmlElement dataXml_;
    std::unique_ptr<GameUtils> gameUtils_;
    std::vector<std::unique_ptr<Scene>> scenes_;
    ScenesStack scenesStack_;
    ScenesStack wayBeforeSwitch_;
    std::uint32_t currentScene_ = NO_SCENE;
    std::uint32_t pendingScene_ = NO_SCENE;
    std::function<std::uint32_t()> playSceneIndex_;
    std::function<std::uint32_t(std::uint32_t)> nextSceneIndex_;
    ActivitiesDictionary activitiesDictionary_;
    StartupPhase phase_ = GAME_STARTUP_PHASE_INVALID;
    std::uint32_t currentSceneInstantiationIndex_ = 0;
    bool isFirstSceneReady_ = false;
    bool isStartupAssetsLoadInProgress_ = false;
    bool isStartupAssetsLoaded_ = false;
    double startupAssetsWait_;   // seconds
    bool HWBackClickEnabled_ = true;
    double lastBack_ = -1;   // seconds of app time
    LoadWatch loadWatch_;    // over the start scene, then over each switch
    Listener<FrameEvent> startupSteps_{[this](FrameEvent&) { GameStartupHandler(); }};
    CallbackScope switch_;   // what the switch under way still waits for
    CallbackScope callbacks_;
};

}   // namespace Brastel
