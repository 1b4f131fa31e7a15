/*
 * Looks after everything around a small game between its start and its stop. StartAnimation takes
 * the Back key, the frames, the banner and the music, and StopAnimation gives them back. The
 * game's clock advances from the stage's frames and stands still while the set of pause reasons is
 * not empty. Callbacks that belong to one start are bound to `run_`, which is released at the next
 * start and at the stop. onAnimComplete only tells the host of the end; the clean-up waits for
 * StopAnimation.
 */
#include "Brastel/Animation/AnimationInterface.h"

#include "Brastel/Animation/StartWithoutAd.h"
#include "Brastel/Controls/ExitDialog.h"
#include "Brastel/Controls/MoreCoinsOffer.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Brastel/Wrappers/RateWrapper.h"
#include "Platform/Core/Errors.h"
#include "Platform/Device/Application.h"
#include "Platform/Device/Timer.h"

namespace Brastel {
namespace {

constexpr int BEFORE_THE_APP = 1;   // priority of a running game among those who hear the Back key
constexpr double BACK_MS = 1000;
constexpr double LOWERED_MUSIC = 0.3;   // of its volume
constexpr int COMPLETION_ACHIEVEMENTS = 2;

constexpr std::string_view IN_THE_BACKGROUND = "background";
constexpr std::string_view COINS_ARE_OFFERED = "coins offer";
constexpr std::string_view ASKED_TO_LEAVE = "exit dialog";

void SetCompletionOfScene(bool isDone) {
    if (Scene* const scene = GameBase::CurrentGame ? GameBase::CurrentGame->CurrentScene() : nullptr)
        scene->SetSceneCompletionStatus(isDone);
}

}   // namespace

AnimationInterface::AnimationInterface(std::string name, std::uint32_t attributes)
    : name_(std::move(name)),
      attributes_(attributes),
      gameInfo_(GameInfo::gloablGameInfo()),
      keys_([this](KeyEvent& event) { KeyDown(event); }),
      loadingPage_([this](FrameEvent&) {
          // Checked on each frame, so the page goes on the first frame after the flag is set,
          // whether StartAnimation or the game itself has set it.
          if (LoadingDone)
              RemoveLoadingPage();
      }),
      coinsOffer_([this](Event& event) {
          event.Data<bool>() ? pauseAnimator(COINS_ARE_OFFERED) : resumeAnimator(COINS_ARE_OFFERED);
      }) {}

AnimationInterface::~AnimationInterface() = default;

// ---- entering ----

void AnimationInterface::Load(Callback onLoadComplete) {
    LoadingDone = false;
    if (EnableLoadingPage && GameUtils::instance()) {
        GameUtils::instance()->AddLoadingAnimation();
        loadingPage_.Listen(gameInfo_.stage());
    }
    CallOnce(onLoadComplete);
}

void AnimationInterface::RemoveLoadingPage() {
    // The listener doubles as the mark that a page was added, so a second call does not take away
    // a page that this game has not put there.
    if (loadingPage_.isListening() && GameUtils::instance())
        GameUtils::instance()->RemoveLoadingAnimation();
    loadingPage_.StopListening();
}

Ref<Container> AnimationInterface::InitialDisplayObjects() {
    return nullptr;
}

Ref<Container> AnimationInterface::CurrentDisplayObjects() {
    return nullptr;
}

void AnimationInterface::StartAnimation(Callback onComplete) {
    LoadingDone = true;
    if (playFeedbackSound())
        gameInfo_.soundMngr().PlayFeedbackSound();
    gameInfo_.HideAdBanner();
    if (isAdBannerAllowed())
        gameInfo_.ShowAdBanner();

    // A callback left from an earlier start, such as a delayed exit after the Back key, must not
    // end this one.
    run_.Release();
    // Has to be read before the next line moves the callback away.
    hasHost_ = onComplete != nullptr;
    userOnAnimationComplete_ = std::move(onComplete);
    isAnimCompleteCalled_ = false;
    isAnimationActive_ = true;

    RestoreMusic();   // a second start must not take the lowered volume for the true one
    if (isBackgroundMusicControlled())
        backgroundSoundVolume_ = gameInfo_.musicMngr().CurrentVolume();
    LowerMusic();

    keys_.Listen(Application::instance(), BEFORE_THE_APP);
    coinsOffer_.Listen(gameInfo_.stage(), MoreCoinsOffer::IS_OPEN);
    frames_.Listen(gameInfo_.stage());
    // The game already counts as active here, so a Suspend that comes with the ad pauses the
    // clock; Suspend ignores a game that is not active.
    if (!(attributes_ & ANIMATION_STARTS_WITHOUT_AD))
        gameInfo_.ShowInterstitialAd();
}

std::uint32_t AnimationInterface::bannerHeight() const {
    return isAdBannerAllowed() ? gameInfo_.bannerHeight() : 0;
}

void AnimationInterface::LowerMusic() {
    // A former volume of 0.8 becomes 0.24. A volume from SetNewBackgroundVolume is taken as it is,
    // not as a factor. With 0 there is nothing to lower.
    if (backgroundSoundVolume_ != 0)
        gameInfo_.musicMngr().ChangeVolume(newBackgroundVolume_ >= 0 ? newBackgroundVolume_
                                                                     : LOWERED_MUSIC * backgroundSoundVolume_);
}

void AnimationInterface::RestoreMusic() {
    // Taking the value out and leaving 0 makes a second call do nothing, so both the start and the
    // stop can call this.
    if (const double volume = std::exchange(backgroundSoundVolume_, 0); volume != 0)
        gameInfo_.musicMngr().ChangeVolume(volume);
}

// ---- pauses ----

void AnimationInterface::pauseAnimator(std::string_view reason) {
    // Only the first reason stops the clock. If the coins offer opens while the app is in the
    // background, the set grows to two and the clock is left alone; it runs again when both have
    // gone.
    if (!pauseReasons_.emplace(reason).second || pauseReasons_.size() > 1)
        return;
    animator_->Pause();
    PauseChanged();
}

void AnimationInterface::resumeAnimator(std::string_view reason) {
    // A reason that was never given is ignored, so a Resume without a Suspend does not start the
    // clock or call PauseChanged.
    if (pauseReasons_.erase(std::string(reason)) == 0 || animatorPaused())
        return;
    animator_->Resume();
    PauseChanged();
}

void AnimationInterface::Suspend() {
    if (isAnimationActive_)
        pauseAnimator(IN_THE_BACKGROUND);
}

void AnimationInterface::Resume() {
    // Worked out from the remembered volume and not from the present one, so the music does not
    // get quieter with each return.
    LowerMusic();
    resumeAnimator(IN_THE_BACKGROUND);
}

// ---- reports ----

void AnimationInterface::ReportStartEvent(Value parameters) const {
    // Replaces an `id` that the caller may have put in.
    parameters.members()["id"] = name_;
    gameInfo_.ReportEventWithProperties("activity_start", parameters);
}

void AnimationInterface::ReportCompletionEvent(Value parameters) const {
    parameters.members()["id"] = name_;
    gameInfo_.ReportEventWithProperties("activity_completion", parameters);
    RateWrapper::instance().ReportAchievement(COMPLETION_ACHIEVEMENTS);
    TaskIsDone();
}

void AnimationInterface::ReportCompletionStatus(bool isSuccess) const {
    if (gameInfo_.flurry().isSupported())
        gameInfo_.flurry().LogEvent(name_ + (isSuccess ? "_success" : "_failure"));
    SetCompletionOfScene(isSuccess);
}

void AnimationInterface::TaskIsDone() const {
    SetCompletionOfScene(true);
}

// ---- leaving ----

void AnimationInterface::KeyDown(KeyEvent& event) {
    if (event.key != Key::BACK || !isAnimationActive_)
        return;
    // From here on the press is used up, even if nothing comes of it, so the app does not act on
    // it as well. The exit dialog is asked first, then the offer, and the game last.
    event.PreventDefault();
    event.StopImmediately();
    if (ExitDialog::IsActive())
        return ExitDialog::Cancel();
    if (isUnderOffer()) {
        if (GameBase::CurrentGame)
            GameBase::CurrentGame->AnswerBackInPopup();   // unless it is still on its way
        return;
    }
    // Once the end has been reported the press does nothing. The qualified call goes past the
    // subclass's override, which is the one that has just failed.
    if (!isAnimCompleteCalled_ && !Guarded("back key", [this] { HWBackHandler(); }))
        AnimationInterface::HWBackHandler();   // whatever is broken in a game, the child gets out of it
}

bool AnimationInterface::isUnderOffer() const {
    return pauseReasons_.contains(COINS_ARE_OFFERED) || (GameUtils::instance() && GameUtils::instance()->isOfferOpen());
}

/// The game goes a moment later, so that a second press does not leave the next screen as well.
void AnimationInterface::HWBackHandler() {
    // The game stays active during the delay and goes on swallowing presses. Each press may queue
    // another call, but onAnimComplete lets only the first one through. Without a host nobody
    // would stop the game afterwards, so it stops itself.
    if (hasHost_)
        Timer::CallLater(BACK_MS, run_.Bind([this] { onAnimComplete(); }));
    else
        StopAnimation();
}

void AnimationInterface::AskToLeave(Callback onLeave, Callback onStay) {
    if (!isAnimationActive_ || isAnimCompleteCalled_ || ExitDialog::IsActive())
        return;
    // Without a dialog the question counts as answered with yes.
    if (!ExitDialog::IsAvailable())
        return CallOnce(onLeave);
    pauseAnimator(ASKED_TO_LEAVE);
    ExitDialog::Show(run_.Bind([this, onLeave = std::move(onLeave)]() mutable {
        // Guarded, so that the clock is still resumed below if `onLeave` throws.
        Guarded("leaving a game", [&] { CallOnce(onLeave); });
        if (!isAnimCompleteCalled_)
            resumeAnimator(ASKED_TO_LEAVE);   // only a level was left
    }),
                     run_.Bind([this, onStay = std::move(onStay)]() mutable {
                         // The clock runs again before `onStay`, so that the callback finds the
                         // game as it was before the question.
                         resumeAnimator(ASKED_TO_LEAVE);
                         CallOnce(onStay);
                     }));
}

void AnimationInterface::onAnimComplete() {
    // The flag is set before Ending and the callback run, so a nested call from either of them
    // returns here. A game that is not active leaves the flag alone.
    if (!isAnimationActive_ || std::exchange(isAnimCompleteCalled_, true))
        return;
    if (pauseReasons_.contains(ASKED_TO_LEAVE))
        ExitDialog::Withdraw();
    Ending();
    CallOnce(userOnAnimationComplete_);
}

void AnimationInterface::StopAnimation() {
    if (pauseReasons_.contains(ASKED_TO_LEAVE))
        ExitDialog::Withdraw();   // never its host's question
    // Emptied before it is resumed, so that no old motion goes on. The reasons are cleared
    // directly, without a call to PauseChanged.
    animator_->Purge();
    animator_->Resume();
    pauseReasons_.clear();
    RemoveLoadingPage();
    // The steps above also serve a game that was loaded but not started, whose loading page has to
    // go. Those below undo a start, and run once for each.
    if (!std::exchange(isAnimationActive_, false))
        return;
    run_.Release();
    userOnAnimationComplete_ = nullptr;
    RestoreMusic();
    keys_.StopListening();
    frames_.StopListening();
    coinsOffer_.StopListening();
    if (isAdBannerAllowed())
        gameInfo_.HideAdBanner();
}

}   // namespace Brastel
