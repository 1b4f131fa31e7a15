#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/Clip.h"

namespace Brastel {

/// A button with two faces. It changes only when it is told to.
class ToggleButton : public Clip {
public:
    ToggleButton(Ref<Texture> off, Ref<Texture> on) : Clip({std::move(off), std::move(on)}, 1) { SetLooping(false); }

    void Toggle() { SetSelected(!isSelected()); }
    bool isSelected() const { return currentFrame() == ON; }
    void SetSelected(bool isSelected) { SetCurrentFrame(isSelected ? ON : OFF); }

private:
    static constexpr int OFF = 0;
    static constexpr int ON = 1;
};

}   // namespace Brastel
