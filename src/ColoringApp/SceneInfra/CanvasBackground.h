#pragma once

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Core/WaitingList.h"
#include "Platform/Display/Image.h"

#include <vector>

namespace ColoringApp {

/// The land behind the canvas and the frame around it, as one picture with a window in it: what lies behind shows
/// through, and can never come over the frame.
///
/// A worker makes it once, and it stays for the whole run; its files are twice as large, and go.
class CanvasBackground {
public:
    /// `sheet`: what the window shows, on the stage.
    CanvasBackground(GameInfo& gameInfo, Rectangle sheet);

    void Load(Callback onDone);     // at once when the picture is made already
    Ref<Image> MakeImage() const;   // null when its files cannot be read

private:
    void Compose();
    void FinishLoading(Ref<Texture> picture);

    GameInfo& gameInfo_;
    Rectangle sheet_;
    std::vector<std::uint32_t> files_;   // land, frame
    Ref<Texture> picture_;
    WaitingList<> waiting_;
    CallbackScope callbacks_;
};

}   // namespace ColoringApp
