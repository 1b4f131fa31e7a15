#pragma once

#include "Platform/Core/Callback.h"
#include "QuillamoreApp/Overlays/Overlay.h"

#include <string>

namespace QuillamoreApp {

/// Offers a video that pays for a tool without charges. It stays until the video was watched, or until a tap beside it.
///
///     stage.AddChild(Create<WatchVideoPopUp>("magic_wand", picture, buttonTexture, [wand] { wand->ResetCounter(); }));
///
/// The reward may come when the scene has been left: the callback needs nothing that goes with it.
class WatchVideoPopUp : public Overlay {
public:
    WatchVideoPopUp(std::string id, Ref<Texture> background, Ref<Texture> button, Callback onReward);

private:
    void Decline();
    void OfferVideo();
    void GrantReward();

    std::string id_;   // in reports
    Callback onReward_;
    ButtonClickTracker beside_{[this] { Decline(); }};
    ButtonClickTracker watch_{[this] { OfferVideo(); }};
};

}   // namespace QuillamoreApp
