#pragma once

#include "Brastel/Animation/MiniGame/Visit.h"

namespace Brastel {

/// He rises from the lower edge, his flash fills the screen, and he sinks again.
struct Photographer {
    Ref<Texture> picture;
    Ref<Texture> flash;
    SoundId sound;
    Callback onFlash = nullptr;
    Callback onGone = nullptr;

    /// On top of `scene`, which lies at the stage's origin, and by its clock.
    void Come(Visit& visit, Container& scene) const;
};

}   // namespace Brastel
