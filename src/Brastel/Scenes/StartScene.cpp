/*
 * Sets up the home scene with its figures, play button and daily present, and decides when it
 * starts to take taps. One flag says that taps are allowed, another that the listeners are
 * attached, and AddEventsListners acts only on the first without the second. On a visit that has
 * to wait, a poll for the popup with other apps sets the first flag and attaches the listeners
 * itself.
 */
#include "Brastel/Scenes/StartScene.h"

#include "Brastel/VarnokAppsInfo/MoreAppsPopup.h"
#include "Brastel/Wrappers/RateWrapper.h"
#include "Platform/Device/Application.h"

namespace Brastel {
namespace {

constexpr int INTERSTITIAL_AFTER_LOADS = 1;
constexpr std::uint32_t MORE_APPS_FROM_LAUNCH = 3;
constexpr double MORE_APPS_POLL_SECONDS = 0.1;

}   // namespace

StartScene::StartScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                       std::uint32_t attributes)
    : AdScene(sceneId, xml, game, gameInfo, attributes | ATTRIBUTE_VARNOK_ADS_POPUP_REQUIRED, INTERSTITIAL_AFTER_LOADS),
      isMoreAppsShowEnabled_(!gameInfo.isFamilyModeEnabled() &&
                             gameInfo.setting().gameInvokationCounter() >= MORE_APPS_FROM_LAUNCH) {
    if (const XmlElement play = xml.Child("play_control"))
        playControl_.emplace(play, *this);
    if (const XmlElement reward = xml.Child("daily_reward"))
        dailyBonusDialog_.emplace(reward, *this);
}

void StartScene::Load(Callback onDone) {
    if (!dailyBonusDialog_ || !onDone)
        return AdScene::Load(std::move(onDone));
    // The dialog is loaded after the scene, and `onDone` is handed on to it, so the caller hears
    // nothing before the scene is loaded.
    AdScene::Load([this, onDone = std::move(onDone)] { dailyBonusDialog_->Load(onDone); });
}

void StartScene::AddSceneObjects() {
    // Has to come before ShowMoreApps, which sets the flag that is tested in here. The other way
    // round, a first visit that need not wait would find the flag set and stay without taps.
    AddSceneObjectsNoMoreApps();
    ShowMoreApps();
    if (dailyBonusDialog_)
        dailyBonusDialog_->ShowDialog(nullptr, nullptr, nullptr, [this] { OnDailyHandleComplete(); });
    else
        OnDailyHandleComplete();
}

void StartScene::AddSceneObjectsNoMoreApps() {
    AdScene::AddSceneObjects();
    EnableEventsListnersIfNeeded();
}

void StartScene::AddIconControls() {
    AddFigures();
    if (playControl_) {
        playControl_->AddSceneObject();
        playControl_->icon()->SetName("play_control");
    }
    AdScene::AddIconControls();
}

/// Whoever is at home stands there and moves, and is glad of a tap.
void StartScene::AddFigures() {
    for (const XmlElement& xml : this->xml().Child("skelda_animations").Children()) {
        const Ref<SkeldaSprite> figure = GetSkeldaAnimation(xml.Text("id"), true);
        if (!figure)
            continue;
        AssetDimensions place;
        place.InitFromXml(xml, gameInfo().scaleX(), gameInfo().scaleY(), stage());
        figure->SetHeight(place.height);
        // The height rules: the width follows in proportion, and the figure is centred in its
        // place. A place at x = 440 of width 200 puts a figure 120 wide at 480.
        figure->SetScaleX(figure->scaleY());
        figure->SetPosition({place.x + (place.width - figure->width()) / 2, place.y});
        figure->PlayAnimation(xml.Text("animation"));
        // Starts the idle animation again whenever one ends, so it also follows the single run of
        // the tap animation. The figure is captured by reference, as a Ref inside its own callback
        // would keep it alive.
        figure->AnimationOnComplete([&figure = *figure, xml] { figure.PlayAnimation(xml.Text("animation")); });
        stage().AddChild(figure);
        // The trackers are in a list, where they stay put as more are added. The handler copies
        // `xml`, which ends with this round of the loop.
        figureTaps_
            .emplace_back([xml](DisplayObject& tapped) {
                auto& figure = static_cast<SkeldaSprite&>(tapped);
                figure.PlaySound();
                figure.PlayAnimation(xml.Text("tap_animation"), 1);
            })
            .SetTrackedObject(figure);
    }
}

void StartScene::EnableEventsListnersIfNeeded() {
    if (!isMoreAppsShowEnabled_ || !gameInfo().moreAppsPopup())
        areEventsListnersEnabled_ = true;
}

void StartScene::ShowMoreApps() {
    // The flag is true after the first call, so later visits look for the popup even if the first
    // did not.
    if (!std::exchange(isMoreAppsShowEnabled_, true) || !gameInfo().moreAppsPopup())
        return;
    CheckMoreAppsStatus();
}

void StartScene::CheckMoreAppsStatus() {
    moreAppsPoll_.Release();
    if (gameInfo().moreAppsPopup()->isLoadCompleted()) {
        areEventsListnersEnabled_ = true;
        // An earlier call had no effect while taps were not allowed, so it is made up for here; if
        // the listeners are attached already, nothing happens.
        AddEventsListners();
    } else {
        // Bound to the scope that RemoveSceneObjects releases, so a waiting poll does not outlast
        // the visit.
        CentralAnimator().DelayCall(moreAppsPoll_.Bind([this] { CheckMoreAppsStatus(); }), MORE_APPS_POLL_SECONDS);
    }
}

/// From the second visit on there is either an ad or, when it is time for that, the question for a review.
void StartScene::OnDailyHandleComplete() {
    if (currentLoad() > 1 && !interstitialWasShown())
        RateWrapper::instance().Show(true);
}

void StartScene::AddEventsListners() {
    if (!areEventsListnersEnabled_ || areEventsListnersAdded_)
        return;
    for (ButtonClickTracker& tap : figureTaps_)
        tap.StartTracking();
    if (playControl_)
        playControl_->AddEventsListners();
    AdScene::AddEventsListners();
    areEventsListnersAdded_ = true;
}

void StartScene::RemoveEventsListners() {
    // The exchange makes a second call harmless to the listeners, yet the line at the end runs in
    // any case: leaving before the popup is ready also ends the waiting.
    if (std::exchange(areEventsListnersAdded_, false)) {
        for (ButtonClickTracker& tap : figureTaps_)
            tap.StopTracking(true);
        if (playControl_)
            playControl_->RemoveEventsListners();
        AdScene::RemoveEventsListners();
    }
    areEventsListnersEnabled_ = true;   // only the first visit waits
}

void StartScene::RemoveSceneObjects() {
    moreAppsPoll_.Release();
    AdScene::RemoveSceneObjects();
}

void StartScene::RemoveIconControls() {
    // AddFigures appends to this list, so trackers of the old figures would otherwise mix with the
    // next visit's.
    figureTaps_.clear();
    if (playControl_)
        playControl_->RemoveSceneObject();
    AdScene::RemoveIconControls();
}

}   // namespace Brastel
