#pragma once

#include "Platform/Core/Callback.h"
#include "Platform/Display/Clip.h"
#include "QuillamoreApp/Overlays/Overlay.h"

namespace QuillamoreApp {

/// Shows once what a tool does: a finger taps the tool's button, then a small board, and the board plays the effect.
///
///     const auto demo = Create<MagicWandDemo>();
///     demo->CloseOnTap();
///     stage.AddChild(demo);
///     demo->run();
class ToolDemo : public Overlay {
public:
    struct Pictures {
        const char* boardPrefix;   // numbered from 1
        int boardCount;
        double framesPerSecond;
        const char* banner;
        const char* off;
        const char* on;
        Point target;   // of the finger, on the unscaled board
    };
    explicit ToolDemo(const Pictures& pictures);

    void run(Callback onComplete = nullptr);
    void Destroy() { Close(); }

private:
    void SwitchButtonOn();
    void MoveTo(Point place, double seconds, Callback onComplete);

    Pictures pictures_;
    Ref<Clip> board_;
    Ref<Image> button_;
    Ref<Image> finger_;
    Callback onComplete_;
};

class MagicWandDemo : public ToolDemo {
public:
    MagicWandDemo() : ToolDemo({"magic_wand_", 2, 2, "magic_wand_banner", "magic_off", "magic_on", {340, 250}}) {}
};

class SnailColoringDemo : public ToolDemo {
public:
    SnailColoringDemo()
        : ToolDemo({"snail_", 17, 4, "colors_banner", "snail_color_off", "snail_color_on", {225, 230}}) {}
};

}   // namespace QuillamoreApp
