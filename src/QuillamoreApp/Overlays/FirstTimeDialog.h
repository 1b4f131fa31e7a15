#pragma once

#include "QuillamoreApp/Overlays/Overlay.h"

#include <vector>

namespace QuillamoreApp {

/// Shows how fingers work on the board: two of them zoom, and one that rests begins to paint.
class FirstTimeDialog : public Overlay {
public:
    /// `picture`: a small part of a board.
    FirstTimeDialog(Ref<Texture> picture, bool isZoomKnown);

private:
    void ReadPictures();
    void ShowZoom();
    void ShowLongPress();

    Ref<Container> card_;
    Ref<Image> picture_;
    Ref<Image> icon_;
    std::vector<Ref<Texture>> pictures_;   // of a finger that rests
};

}   // namespace QuillamoreApp
