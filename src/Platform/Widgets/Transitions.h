#pragma once

#include "Platform/Animation/Animator.h"
#include "Platform/Display/Container.h"

#include <functional>
#include <string_view>
#include <vector>

namespace Platform {

/// How one thing on the screen gives way to another.
///
///     Transition turn = MakeTransition("flip_left");
///     turn.Play(animator, *oldPage, *newPage, [this] { PageIsTurned(); });
///
/// Both objects share a parent and a place; the new one may still be without a parent. The old one is off the display
/// list, unharmed, when `onDone` comes. Names: "cube_left", "cube_right", "cube_up", "cube_down", "flip_left" …
/// "flip_down", "slide_left" … "slide_down", "cross_fade".
struct Transition {
    std::string_view name;
    double seconds;
    std::function<void(Animator&, DisplayObject& old, DisplayObject& replacement, double seconds, Callback onDone)> run;
    void Play(Animator& animator, DisplayObject& old, DisplayObject& replacement, Callback onDone) const {
        run(animator, old, replacement, seconds, std::move(onDone));
    }
};

/// Throws std::invalid_argument for an unknown name.
Transition MakeTransition(std::string_view name);
std::vector<std::string_view> TransitionNames();

}   // namespace Platform
