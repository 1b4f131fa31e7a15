#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Container.h"

#include <string_view>
#include <vector>

namespace Brastel {

/// Replaces one thing on the screen by another: it turns over, slides, fades or spins like a cube.
///
///     turn_.AnimateFlip(*questionMark, *star, callbacks_.Bind([this] { AskNext(); }));
///
/// The new object ends up where the old one was. One change at a time: a request meanwhile does nothing, and its
/// callback never comes.
class VantraTween {
public:
    void Animate(DisplayObject& oldScreen, DisplayObject& newScreen, Callback onComplete = nullptr);   // any of all
    void AnimateFlip(DisplayObject& oldScreen, DisplayObject& newScreen, Callback onComplete = nullptr);
    void AnimateFade(DisplayObject& oldScreen, DisplayObject& newScreen, Callback onComplete = nullptr);

private:
    void Change(const std::vector<std::string_view>& transitions, DisplayObject& oldScreen, DisplayObject& newScreen,
                Callback onComplete);
    void Complete();
    bool animationInProgress() const { return sprite_->stage(); }

    Ref<Container> sprite_ = Create<Container>();   // where the two stand while they change
    Ref<DisplayObject> newScreen_;
    Callback onAnimationComplete_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
