#pragma once

#include "QuillamoreApp/Overlays/Overlay.h"

namespace QuillamoreApp {

/// Tells the child that there is no video now, and offers another try. A tap beside it takes it away.
class NoVideosOverlay : public Overlay {
public:
    NoVideosOverlay(Ref<Texture> dialog, Ref<Texture> retry, Callback tryAgain);

private:
    void TryAgain();

    Callback tryAgain_;
    ButtonClickTracker retry_{[this] { TryAgain(); }};
    ButtonClickTracker beside_;
};

}   // namespace QuillamoreApp
