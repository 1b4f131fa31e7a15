/*
 * Swaps one display object for another inside a temporary container. The public methods only
 * choose a list of transition names; Change puts sprite_ in the old object's place, adds the new
 * object to it and plays one name drawn from the list, and Complete moves the new object to the
 * parent. While sprite_ is on the stage, a change counts as running.
 */
#include "Brastel/Animation/VantraTween.h"

#include "Platform/Core/EffectChance.h"
#include "Platform/Device/Application.h"
#include "Platform/Widgets/Transitions.h"

namespace Brastel {

void VantraTween::Animate(DisplayObject& oldScreen, DisplayObject& newScreen, Callback onComplete) {
    Change(TransitionNames(), oldScreen, newScreen, std::move(onComplete));
}

void VantraTween::AnimateFlip(DisplayObject& oldScreen, DisplayObject& newScreen, Callback onComplete) {
    Change({"flip_down", "flip_left", "flip_right", "flip_up"}, oldScreen, newScreen, std::move(onComplete));
}

void VantraTween::AnimateFade(DisplayObject& oldScreen, DisplayObject& newScreen, Callback onComplete) {
    Change({"cross_fade"}, oldScreen, newScreen, std::move(onComplete));
}

void VantraTween::Change(const std::vector<std::string_view>& transitions, DisplayObject& oldScreen,
                         DisplayObject& newScreen, Callback onComplete) {
    if (animationInProgress() || !oldScreen.parent())
        return;
    callbacks_.Release();   // of a change that was taken off the screen
    sprite_->RemoveChildren();
    onAnimationComplete_ = std::move(onComplete);
    newScreen_ = Ref(newScreen);
    // RemoveFromParent below may drop the last other reference, and the transition still needs the
    // object.
    const Ref keep(oldScreen);

    oldScreen.parent()->AddChild(sprite_);
    sprite_->SetPosition(oldScreen.position());
    oldScreen.RemoveFromParent();
    // The container has taken over the old position, so inside it the new object starts at the
    // origin.
    newScreen.SetPosition({0, 0});
    sprite_->AddChild(newScreen_);
    const std::string_view name = EffectRandomElement(transitions);
    MakeTransition(name).Play(CentralAnimator(), oldScreen, newScreen, callbacks_.Bind([this] { Complete(); }));
}

void VantraTween::Complete() {
    const Ref<DisplayObject> newScreen = std::exchange(newScreen_, nullptr);
    Container* const parent = sprite_->parent();
    if (!parent)
        return;   // somebody has taken the change off the screen
    parent->AddChild(newScreen);
    newScreen->SetPosition(sprite_->position());
    sprite_->RemoveChildren();
    sprite_->RemoveFromParent();
    // Comes last, with sprite_ already off the screen, so the callback may start the next change
    // at once.
    CallOnce(onAnimationComplete_);
}

}   // namespace Brastel
