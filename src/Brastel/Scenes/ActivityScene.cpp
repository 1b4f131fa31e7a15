#include "Brastel/Scenes/ActivityScene.h"

#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"
#include "Platform/Device/Timer.h"

#include <stdexcept>

namespace Brastel {

ActivityScene::ActivityScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                             std::shared_ptr<AnimationActivities> activities, std::uint32_t attributes)
    : AdScene(sceneId, xml, game, gameInfo, attributes | (gameInfo.adWrapper() ? ATTRIBUTE_INTERSITIAL_AD_ENABLE : 0)),
      activities_(std::move(activities)) {
    if (!activities_)
        activities_ = std::make_shared<AnimationActivities>(xml.RequiredChild("animation_activities"), game, gameInfo);
    else if (xml.HasChild("animation_activities"))
        throw std::invalid_argument("Invalid configuration!!! " + xml.Path());
}

std::string ActivityScene::selectedId() const {
    return gameInfo().globals().Get<std::string>(GlobalVariables::SELECTED_ACTIVITY_ID);
}

bool ActivityScene::Offers(const std::string& activityId) const {
    return activityId.empty() ? !activities_->Keys().empty() : activities_->Activity(activityId) != nullptr;
}

std::string ActivityScene::name() const {
    return CurrentActivity() ? CurrentActivity()->name() : AdScene::name();
}

std::string ActivityScene::CurrentSceneName() const {
    std::string screen = selectedId();
    if (screen.empty() && CurrentActivity())
        screen = CurrentActivity()->name();
    if (screen.starts_with("room_"))
        return "rooms";
    if (screen.starts_with("cake_"))
        return "cakes";
    return screen.empty() ? "unnamed_activity" : screen;
}

// ---- entering ----

void ActivityScene::Load(Callback onDone) {
    state_ = State::LOADING;
    const Callback countOne = callbacks_.Bind(AfterCalls(2, std::move(onDone)));
    AdScene::Load(countOne);
    player_.Load(PickActivity(), countOne);
}

AnimationInterface* ActivityScene::PickActivity() {
    const std::string id = selectedId();
    AnimationInterface* const activity = id.empty() ? activities_->SelectActivity() : activities_->Activity(id);
    if (!activity)
        FirebaseWrapper::LogError("ActivityError", "There is no game \"" + id + "\" in " + AdScene::name());
    return activity;
}

void ActivityScene::AddSceneObjects() {
    AdScene::AddSceneObjects();
    state_ = State::PLAYING;
    if (AnimationInterface* const activity = CurrentActivity())
        StartActivity(*activity);
    else
        FeedbackIsDone();
}

void ActivityScene::StartActivity(AnimationInterface& activity) {
    isAdBannerEnabled_ = activity.isAdBannerAllowed();
    activity.adbannerControlCallback = nullptr;
    if (isAdBannerEnabled_)
        activity.adbannerControlCallback = callbacks_.Bind([this](bool show) { UpdateAdBannerStatus(show); });
    player_.Start([this] { FeedbackIsDone(); });
    RemoveAdBanner();
    if (!CurrentActivity())
        return;   // no ad for a game that does not come
    ShowAdBanner();
    if (AdWrapperInterface* const ads = gameInfo().adWrapper()) {
        if (IsAnyAttributeSet(ATTRIBUTE_INTERSITIAL_AD_ENABLE))
            ads->ShowInterstitialAd();
        ads->UnblockInterstitialAd();
    }
}

// ---- in the background ----

void ActivityScene::Suspend() {
    AdScene::Suspend();
    player_.Suspend();
}

void ActivityScene::Resume() {
    AdScene::Resume();
    player_.Resume();
}

// ---- leaving ----

/// In the next step, because a game may be over before the scene has been entered to the end.
void ActivityScene::FeedbackIsDone() {
    Timer::CallLater(0, callbacks_.Bind([this] {
        if (state_ != State::PLAYING)
            return;
        state_ = State::LEAVING;
        game().LoadPreviousScene();
    }));
}

/// Input comes back to a scene that is leaving when the one before could not be loaded. Its game is over, so the way
/// leads home.
void ActivityScene::AddEventsListners() {
    AdScene::AddEventsListners();
    if (state_ != State::LEAVING)
        return;
    state_ = State::AWAY;
    player_.Stop();
    Timer::CallLater(0, callbacks_.Bind([this] { game().LoadHomeScene(); }));
}

void ActivityScene::RemoveSceneObjects() {
    AdScene::RemoveSceneObjects();
    if (state_ == State::LOADING)
        return;   // the scene follows itself: the game that is loaded is the next one already
    state_ = State::AWAY;
    player_.Stop();
}

/// The guide may have asked for the game by the id of its card, or for any game of this host.
void ActivityScene::ReportSceneCompletionStatus() {
    AdScene::ReportSceneCompletionStatus();
    if (!sceneCompletionStatus_)
        return;
    for (const std::string& task : {selectedId(), xml().Text("task")})
        if (!task.empty() && task != name())
            Character::instance().TaskDone(task);
}

void ActivityScene::Unload(bool partial) {
    player_.Stop();
    AdScene::Unload(partial);
}

}   // namespace Brastel
