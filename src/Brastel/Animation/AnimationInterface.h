#pragma once

#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Core/Event.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Container.h"

#include <string>

namespace Brastel {

/// A small game. Whoever plays it takes it through the same steps each time:
///
///     Load → StartAnimation → (the game calls onAnimComplete, or the child presses Back) → StopAnimation → Unload
///
/// A subclass overrides steps and calls the base step first. It schedules on `animator()`, which stopping empties.
class AnimationInterface {
public:
    static constexpr std::uint32_t ANIMATION_HAS_OWN_BACKGROUND = 1;   // it fills the screen, see HasOwnBackground

    explicit AnimationInterface(std::string name, std::uint32_t attributes = 0);
    virtual ~AnimationInterface();

    const std::string& name() const { return name_; }   // the `id` of its reports
    virtual void Load(Callback onLoadComplete) { CallOnce(onLoadComplete); }
    virtual void Unload() {}
    virtual void Suspend() {}
    virtual void Resume() {}
    /// A host with a screen of its own slides it out and these in, and the other way round at the end.
    bool HasOwnBackground() const { return attributes_ & ANIMATION_HAS_OWN_BACKGROUND; }
    virtual Ref<Container> InitialDisplayObjects() { return nullptr; }
    virtual Ref<Container> CurrentDisplayObjects() { return nullptr; }
    virtual void StartAnimation(Callback onComplete);
    virtual void StopAnimation();
    bool isAnimationActive() const { return isAnimationActive_; }

protected:
    GlobalGameInfo& gameInfo() const { return gameInfo_; }
    Animator& animator() const { return *animator_; }
    void onAnimComplete();   // the end of the game; the last thing to do, because the host may remove it right here
    virtual void HWBackHandler();

private:
    void KeyDown(KeyEvent& event);

    std::string name_;
    std::uint32_t attributes_;
    GlobalGameInfo& gameInfo_;
    Ref<Animator> animator_ = Create<Animator>();
    Callback userOnAnimationComplete_;
    bool hasHost_ = false;   // somebody waits for the end
    bool isAnimationActive_ = false;
    CallId keyDownDelayId_ = NO_CALL;
    Listener<KeyEvent> keys_{[this](KeyEvent& event) { KeyDown(event); }};
    Listener<FrameEvent> frames_{[this](FrameEvent& event) { animator_->AdvanceTime(event.seconds); }};
};

}   // namespace Brastel
