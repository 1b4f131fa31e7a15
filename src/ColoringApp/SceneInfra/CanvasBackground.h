#pragma once

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Display/RenderTexture.h"

#include <vector>

namespace ColoringApp {

/// The land behind the canvas and the frame around it, as one picture with a window in it: what lies behind shows
/// through, and can never come over the frame.
///
/// It is made once and stays for the whole run.
class CanvasBackground {
public:
    /// `sheet`: what the window shows, on the stage.
    CanvasBackground(GameInfo& gameInfo, Rectangle sheet);

    void Load(Callback onDone);   // at once when the picture is made already
    Ref<Image> MakeImage();       // null when its files cannot be read

private:
    void Compose();

    GameInfo& gameInfo_;
    Rectangle sheet_;
    std::vector<std::uint32_t> files_;   // land, frame
    Ref<RenderTexture> picture_;
    CallbackScope callbacks_;
};

}   // namespace ColoringApp
