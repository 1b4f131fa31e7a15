#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/TextureAtlas.h"

/// Offers a locked picture for a video.
///
///     const auto popup = Create<PlayVideoPopup>(atlas, false, pictureTexture, [this] { StartTracking(); });
///     popup->Show([this] { UnlockAndOpen(); }, [this] { ShowNoVideoNotice(); }, [this] { StartTracking(); });
///
/// The stage keeps it until the child has earned the picture or has tapped beside the popup. After a video that was
/// closed too early, or when there is none, it stays for another try. Where the device has no videos, the picture is
/// the child's at once.
class PlayVideoPopup : public Platform::Container {
public:
    /// Takes "get_this_art" from the atlas, and "hurry_up" for a picture that is still a secret.
    PlayVideoPopup(Platform::TextureAtlas& atlas, bool isHidden, Platform::Ref<Platform::Texture> picture = nullptr,
                   Platform::Callback onExit = nullptr);

    void Show(Platform::Callback onRewarded, Platform::Callback onNoVideos, Platform::Callback onVideoClosed);
    void Close();   // calls nobody

    std::string ClassName() const override { return "PlayVideoPopup"; }

private:
    void AddPicture(Platform::Ref<Platform::Texture> texture, double share);
    void AddVideoButton(Platform::Ref<Platform::Texture> texture);
    void PlayVideo();
    void CloseAnd(Platform::Callback& next);

    Platform::Ref<Platform::Quad> panel_;
    Platform::Ref<Platform::Quad> frame_;
    Platform::Ref<Platform::Quad> bgQuad_;   // darkens the screen
    Platform::Callback onRewarded_;
    Platform::Callback onNoVideos_;
    Platform::Callback onVideoClosed_;
    Platform::Callback exitHandler_;
    Brastel::ButtonClickTracker buttonTap_{[this] { PlayVideo(); }};
    Brastel::ButtonClickTracker outsideTap_{[this] { CloseAnd(exitHandler_); }};
    Platform::CallbackScope callbacks_;
};
