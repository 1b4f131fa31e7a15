/*
 * Leads one activity at a time from loading to unloading and keeps its failures from the host. The
 * steps run under Guarded; when loading or starting fails, the activity is put away but the host's
 * callback still comes. Later steps then find a null activity and finish at once.
 */
#include "Brastel/Animation/ActivityPlayer.h"

#include "Brastel/Animation/AnimationInterface.h"
#include "Platform/Core/Errors.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Haste.h"

namespace Brastel {

void ActivityPlayer::Load(AnimationInterface* activity, Callback onLoaded) {
    Stop();
    activity_ = activity;
    onLoaded_ = [haste = Haste(), onLoaded = std::move(onLoaded)]() mutable { CallOnce(onLoaded); };
    if (!activity)
        return CallOnce(onLoaded_);
    const Callback giveUp = callbacks_.Bind([this] {
        PutAway();
        CallOnce(onLoaded_);
    });
    if (!Guarded("loading a game", [&] { activity->Load(callbacks_.Bind([this] { Loaded(); })); }))
        giveUp();
}

void ActivityPlayer::Loaded() {
    if (!activity_->isPlayable())
        PutAway();   // what is missing has been reported
    CallOnce(onLoaded_);
}

Ref<Container> ActivityPlayer::FirstScreen() {
    Ref<Container> screen;
    if (activity_ && !Guarded("showing a game", [&] { screen = activity_->InitialDisplayObjects(); }))
        PutAway();
    return screen;
}

void ActivityPlayer::Start(Callback onComplete) {
    onComplete_ = std::move(onComplete);
    if (!activity_)
        return CallOnce(onComplete_);
    const Callback complete = callbacks_.Bind([this] { CallOnce(onComplete_); });
    const Callback giveUp = callbacks_.Bind([this] {
        PutAway();
        CallOnce(onComplete_);
    });
    if (!Guarded("starting a game", [&] { activity_->StartAnimation(complete); }))
        giveUp();
}

Ref<Container> ActivityPlayer::LastScreen() {
    Ref<Container> screen;
    // Unlike in FirstScreen, a failure doesn't put the activity away; the host just gets an empty
    // container.
    if (activity_)
        Guarded("showing a game", [&] { screen = activity_->CurrentDisplayObjects(); });
    return screen ? screen : Create<Container>();
}

void ActivityPlayer::Stop() {
    // Cleared first, so that nothing the activity does while it stops can reach the host through
    // them.
    onLoaded_ = onComplete_ = nullptr;
    PutAway();
}

// Leaves onLoaded_ and onComplete_ alone, so that they can still be called after a failure.
void ActivityPlayer::PutAway() {
    callbacks_.Release();
    // Nulled before the activity is stopped, so a nested call finds nothing to put away twice.
    AnimationInterface* const activity = std::exchange(activity_, nullptr);
    if (!activity)
        return;
    if (!Guarded("stopping a game", [&] { activity->StopAnimation(); }))
        activity->AnimationInterface::StopAnimation();   // the Back key and the music must come back
    // Guarded on its own, so it is reached even when stopping threw.
    Guarded("unloading a game", [&] { activity->Unload(); });
}

void ActivityPlayer::Suspend() {
    if (activity_)
        Guarded("suspending a game", [this] { activity_->Suspend(); });
}

void ActivityPlayer::Resume() {
    if (activity_)
        Guarded("resuming a game", [this] { activity_->Resume(); });
}

}   // namespace Brastel
