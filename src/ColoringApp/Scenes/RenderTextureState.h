#pragma once

#include <cstdint>

namespace ColoringApp {

/// What was last drawn into the canvas, and whether it was moved since.
class RenderTextureState {
public:
    static constexpr std::uint32_t STATE_INIT = 1;
    static constexpr std::uint32_t STATE_RESET = 2;
    static constexpr std::uint32_t STATE_FILL_COLOR = 3;
    static constexpr std::uint32_t STATE_PENCIL = 4;   // the eraser too
    static constexpr std::uint32_t STATE_ERASER = 5;   // reserved
    static constexpr std::uint32_t STATE_MAGIC_DRAW = 6;

    std::uint32_t state() const { return state_; }
    void SetState(std::uint32_t state) {
        state_ = state;
        if (state == STATE_INIT || state == STATE_RESET)
            isPositionChanged_ = false;
    }
    void MarkRenderPositionChanged() { isPositionChanged_ = true; }
    bool isRenderPositionChanged() const { return isPositionChanged_; }

private:
    std::uint32_t state_ = STATE_INIT;
    bool isPositionChanged_ = false;
};

}   // namespace ColoringApp
