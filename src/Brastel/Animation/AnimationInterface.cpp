#include "Brastel/Animation/AnimationInterface.h"

#include "Brastel/GameInterface/GameInfo.h"

namespace Brastel {
namespace {

constexpr int BEFORE_THE_APP = 1;   // priority of a running game among those who hear the Back key
constexpr double BACK_SECONDS = 1;

Animator& centralAnimator() {
    return Application::instance().animator();
}

}   // namespace

AnimationInterface::AnimationInterface(std::string name, std::uint32_t attributes)
    : name_(std::move(name)), attributes_(attributes), gameInfo_(GameInfo::gloablGameInfo()) {}

AnimationInterface::~AnimationInterface() = default;

void AnimationInterface::StartAnimation(Callback onComplete) {
    hasHost_ = onComplete != nullptr;
    userOnAnimationComplete_ = std::move(onComplete);
    isAnimationActive_ = true;
    keys_.Listen(Application::instance(), BEFORE_THE_APP);
    frames_.Listen(gameInfo_.stage());
}

void AnimationInterface::onAnimComplete() {
    CallOnce(userOnAnimationComplete_);
}

void AnimationInterface::KeyDown(KeyEvent& event) {
    if (event.key != Key::BACK || !isAnimationActive_)
        return;
    event.PreventDefault();
    event.StopImmediately();
    HWBackHandler();
}

/// The game goes a moment later, so that a second press does not leave the next screen as well.
void AnimationInterface::HWBackHandler() {
    if (!hasHost_)
        StopAnimation();
    else if (keyDownDelayId_ == NO_CALL)
        keyDownDelayId_ = centralAnimator().DelayCall([this] { onAnimComplete(); }, BACK_SECONDS);
}

void AnimationInterface::StopAnimation() {
    animator_->Purge();
    isAnimationActive_ = false;
    keys_.StopListening();
    frames_.StopListening();
    centralAnimator().CancelCall(std::exchange(keyDownDelayId_, NO_CALL));
}

}   // namespace Brastel
