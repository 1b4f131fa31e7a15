#pragma once

#include "Brastel/Names.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Core/Event.h"
#include "Platform/Core/Value.h"
#include "Platform/Device/Application.h"

#include <set>
#include <string>
#include <string_view>

namespace Platform {
class Container;
}   // namespace Platform

namespace Brastel {

class GlobalGameInfo;

/// A small game, as its host sees it. Whoever plays it takes it through the same steps each time (see ActivityPlayer):
///
///     Load → StartAnimation → (the game calls onAnimComplete, or the child presses Back) → StopAnimation → Unload
///
/// While it runs, the banner, the volume of the music, the Back key and a clock of its own are looked after here. A
/// subclass overrides steps and calls the base step first. To write a game, begin with MiniGame, which does all that.
class AnimationInterface {
public:
    static constexpr std::uint32_t ANIMATION_HAS_OWN_BACKGROUND = 1;   // it fills the screen, see HasOwnBackground
    static constexpr std::uint32_t ANIMATION_LOWER_BACKGROUND_MUSIC = 2;
    static constexpr std::uint32_t ANIMATION_PLAY_FEEDBACK_ON_START = 4;
    static constexpr std::uint32_t ANIMATION_HAS_AD_BANNER = 8;

    explicit AnimationInterface(std::string name, std::uint32_t attributes = 0);
    virtual ~AnimationInterface();

    const std::string& name() const { return name_; }   // the `id` of its reports
    GlobalGameInfo& gameInfo() const { return gameInfo_; }

    // ---- the steps ----
    virtual void Load(Callback onLoadComplete);
    virtual bool isPlayable() const { return true; }   // after Load: nothing is missing that it cannot do without
    virtual void StartAnimation(Callback onComplete);
    virtual void StopAnimation();   // harmless when it does not run
    virtual void Unload() {}
    virtual void Suspend();   // the app rests: in the background, or behind an ad
    virtual void Resume();
    bool isAnimationActive() const { return isAnimationActive_; }

    /// A host with a screen of its own slides it out and these in, and the other way round at the end.
    bool HasOwnBackground() const { return attributes_ & ANIMATION_HAS_OWN_BACKGROUND; }
    virtual Ref<Container> InitialDisplayObjects();
    virtual Ref<Container> CurrentDisplayObjects();

    // ---- its clock: stopping empties it ----
    static constexpr std::string_view BY_THE_GAME = "game";
    Animator& animator() const { return *animator_; }
    /// It stands still until every reason has been taken back; one reason given twice counts once. The background, the
    /// coins offer and the question whether to leave are reasons of their own, and need no call.
    void pauseAnimator(std::string_view reason = BY_THE_GAME);
    void resumeAnimator(std::string_view reason = BY_THE_GAME);
    bool animatorPaused() const { return !pauseReasons_.empty(); }

    /// Shows the exit dialog, and pauses while it is open. Back closes it again.
    void AskToLeave(Callback onLeave, Callback onStay = nullptr);

    // ---- music, banner and loading page ----
    bool isBackgroundMusicControlled() const { return attributes_ & ANIMATION_LOWER_BACKGROUND_MUSIC; }
    void SetNewBackgroundVolume(double volume) { newBackgroundVolume_ = volume; }   // instead of 0.3 of what it was
    bool playFeedbackSound() const { return attributes_ & ANIMATION_PLAY_FEEDBACK_ON_START; }
    virtual bool isAdBannerAllowed() const { return attributes_ & ANIMATION_HAS_AD_BANNER; }
    std::uint32_t bannerHeight() const;                       // pixels; 0 for a game without a banner
    std::function<void(bool show)> adbannerControlCallback;   // the host's switch, or none
    bool EnableLoadingPage = false;                           // from Load until the step after the start …
    bool LoadingDone = false;                                 // … or after this is set

    // ---- reports ----
    void ReportStartEvent(Value parameters = {}) const;
    void ReportCompletionEvent(Value parameters = {}) const;
    void ReportCompletionStatus(bool isSuccess) const;
    void TaskIsDone() const;   // so the guide praises, if he has asked for it; a completion says this too

protected:
    /// The end of the game, once a start. The last thing to do, because the host may stop it right here.
    void onAnimComplete();
    virtual void HWBackHandler();
    virtual void PauseChanged() {}   // the first reason has come, or the last one has gone
    virtual void Ending() {}         // the host is about to hear of the end

    std::string name_;

private:
    void KeyDown(KeyEvent& event);
    bool isUnderOffer() const;
    void LowerMusic();
    void RestoreMusic();
    void RemoveLoadingPage();

    std::uint32_t attributes_;
    GlobalGameInfo& gameInfo_;
    double backgroundSoundVolume_ = 0;   // of the music before it was lowered; 0 while it is not
    double newBackgroundVolume_ = -1;
    Callback userOnAnimationComplete_;
    bool hasHost_ = false;   // somebody waits for the end
    bool isAnimationActive_ = false;
    bool isAnimCompleteCalled_ = false;
    Ref<Animator> animator_ = Create<Animator>();
    std::set<std::string, std::less<>> pauseReasons_;
    Listener<KeyEvent> keys_;
    Listener<FrameEvent> frames_{[this](FrameEvent& event) { animator_->AdvanceTime(event.seconds); }};
    Listener<FrameEvent> loadingPage_;
    Listener<> coinsOffer_;
    CallbackScope run_;   // of this start
};

}   // namespace Brastel
