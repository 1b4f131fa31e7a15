#include "PlayVideoPopup.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Popups/PopIn.h"
#include "Brastel/Utils/Utils.h"

#include <utility>

using namespace Brastel;

namespace {

constexpr double SIZE = 1.5;   // of its design units
constexpr double PANEL_WIDTH = 400;
constexpr double PANEL_HEIGHT = 650;
constexpr double FRAME_SIDE = 392;
constexpr double PICTURE_SHARE = 0.95;   // of the frame

double Scale() {
    return GameInfo::Instance().scale() * SIZE;
}

}   // namespace

PlayVideoPopup::PlayVideoPopup(TextureAtlas& atlas, bool isHidden, Ref<Texture> picture, Callback onExit)
    : panel_(Create<Quad>(PANEL_WIDTH * Scale(), PANEL_HEIGHT * Scale(), WHITE)),
      frame_(Create<Quad>(FRAME_SIDE * Scale(), FRAME_SIDE * Scale(), WHITE)),
      exitHandler_(std::move(onExit)) {
    AddChild(panel_);
    const double margin = (panel_->width() - frame_->width()) / 2;
    frame_->SetPosition({margin, margin});
    AddChild(frame_);
    if (isHidden)
        AddPicture(atlas.Find("hurry_up"), 1);
    else
        AddPicture(std::move(picture), PICTURE_SHARE);
    AddVideoButton(atlas.Find("get_this_art"));
}

/// As large as the frame allows; "hurry_up" fills its width.
void PlayVideoPopup::AddPicture(Ref<Texture> texture, double share) {
    if (!texture)
        return;
    const auto picture = Create<Image>(texture);
    if (share == 1 || picture->width() > picture->height()) {
        picture->SetWidth(share * frame_->width());
        picture->SetScaleY(picture->scaleX());
    } else {
        picture->SetHeight(share * frame_->height());
        picture->SetScaleX(picture->scaleY());
    }
    AddChild(picture);
    Utils::CenterAt(*picture, frame_->BoundsThrough(frame_->ToParent()).center());
}

/// Below the frame, with room for a second one beneath.
void PlayVideoPopup::AddVideoButton(Ref<Texture> texture) {
    const auto button = Create<Image>(std::move(texture));
    button->SetName("get_this_art");
    button->SetScale(Scale());
    const double gap = (panel_->height() - frame_->height() - 2 * button->height()) / 3;
    button->SetPosition({(panel_->width() - button->width()) / 2, frame_->y() + frame_->height() + gap});
    AddChild(button);
    buttonTap_.StartTracking(button);
}

void PlayVideoPopup::Show(Callback onRewarded, Callback onNoVideos, Callback onVideoClosed) {
    onRewarded_ = std::move(onRewarded);
    onNoVideos_ = std::move(onNoVideos);
    onVideoClosed_ = std::move(onVideoClosed);
    bgQuad_ = PopIn(*this);
    outsideTap_.StartTracking(bgQuad_).AnswerBack();
}

void PlayVideoPopup::PlayVideo() {
    GameInfo& gameInfo = GameInfo::Instance();
    gameInfo.soundMngr().PlayClickSound();
    if (gameInfo.isVideosEnabled() && gameInfo.adWrapper()->IsAdmobSupported())
        gameInfo.adWrapper()->ShowRewardedVideo(callbacks_.Bind([this] { CloseAnd(onRewarded_); }), onNoVideos_,
                                                onVideoClosed_);
    else
        CloseAnd(onRewarded_);
}

void PlayVideoPopup::Close() {
    Callback nobody;
    CloseAnd(nobody);
}

void PlayVideoPopup::CloseAnd(Callback& next) {
    const Ref<PlayVideoPopup> self(*this);
    callbacks_.Release();
    buttonTap_.StopTracking();
    outsideTap_.StopTracking();
    Utils::Destroy(bgQuad_);
    Utils::Destroy(self);
    CallOnce(next);
}
