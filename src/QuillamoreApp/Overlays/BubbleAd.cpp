#include "QuillamoreApp/Overlays/BubbleAd.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Animation/Tween.h"
#include "QuillamoreApp/Overlays/Overlay.h"

namespace QuillamoreApp {
namespace {

constexpr double WIDTH = 0.15;   // of the stage
constexpr double FADE_SECONDS = 1;

}   // namespace

BubbleAd::BubbleAd(std::vector<Ref<Texture>> frames, double waitSeconds, Callback onTap, double framesPerSecond)
    : waitSeconds_(waitSeconds),
      clip_(Create<Clip>(std::move(frames), framesPerSecond)),
      tap_([onTap = std::move(onTap)] { onTap(); }) {
    SetName("bubble_ad");
    clip_->SetLooping(false);
    clip_->Stop();
    clip_->SetOnLastFrame([this] { HideBubble(); });
    FitWidth(*clip_, WIDTH * GameInfo::gloablGameInfo().stage().width());
    AddChild(clip_);
    SetAlpha(0);
    SetTouchable(false);
    animator_->Add(clip_);
    frames_.Listen(*this);
}

void BubbleAd::ResetTimer() {
    Rest();
    tap_.StopTracking();
    SetTouchable(false);   // what can't be seen must not take a tap from what lies below
    appearance_ = animator_->DelayCall([this] { Appear(); }, waitSeconds_);
}

void BubbleAd::Appear() {
    GlobalGameInfo& context = GameInfo::gloablGameInfo();
    if (!context.HasRewardedVideo()) {
        context.LoadRewardedVideo();
        return ResetTimer();
    }
    animator_->Animate(*this, FADE_SECONDS).Alpha(1).OnComplete([this] {
        clip_->Restart();
        SetTouchable(true);
        tap_.StartTracking(Ref<DisplayObject>(*this));
    });
}

void BubbleAd::HideBubble() {
    animator_->Animate(*this, FADE_SECONDS).Alpha(0).OnComplete([this] { ResetTimer(); });
}

void BubbleAd::Stop() {
    Rest();
    SetAlpha(0);   // or it would come back to be seen, but not to be tapped
    RemoveFromParent();
}

void BubbleAd::Rest() {
    animator_->RemoveTweensOf(*this);
    clip_->Stop();
    animator_->CancelCall(appearance_);
}

}   // namespace QuillamoreApp
