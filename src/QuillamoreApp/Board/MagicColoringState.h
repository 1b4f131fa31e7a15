#pragma once

namespace QuillamoreApp {

/// Which tool a tap on the board sets off.
enum class MagicColoringState {
    DISABLED,   // none: a tap paints a cell
    STARTED,    // the magic wand
    RUNNING,    // one has just been set off
    SNAIL,      // the spiral
    FOCUS = 5,
};

}   // namespace QuillamoreApp
