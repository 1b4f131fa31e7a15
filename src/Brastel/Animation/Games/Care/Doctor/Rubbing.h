#pragma once

#include "Brastel/Names.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Display/Image.h"

namespace Brastel {

/// Things that vanish under a tool: each takes a second of rubbing, and does the last three tenths by itself.
class Rubbing {
public:
    enum class Vanishing { FADE, SHRINK };

    /// The things are measured now, and leave the screen when they have vanished.
    Rubbing(Animator& animator, const std::vector<Ref<Image>>& things, Vanishing vanishing, Callback onAllGone);
    Rubbing(const Rubbing&) = delete;

    void RubAt(const Rectangle& check);

private:
    struct Target {
        Rectangle place;
        Ref<Tween> vanishing;
    };
    void Remove(Image& thing);

    Animator& animator_;
    std::vector<Target> targets_;
    std::size_t goneCount_ = 0;
    Callback onAllGone_;
};

}   // namespace Brastel
