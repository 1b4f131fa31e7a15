#include "QuillamoreApp/Overlays/WatchVideoPopUp.h"

#include "Brastel/GameInterface/GameInfo.h"

namespace QuillamoreApp {

WatchVideoPopUp::WatchVideoPopUp(std::string id, Ref<Texture> background, Ref<Texture> button, Callback onReward)
    : id_(std::move(id)), onReward_(std::move(onReward)) {
    constexpr double WIDTH = 0.6;           // of the stage
    constexpr double BUTTON_BOTTOM = 0.9;   // of the picture's height
    GlobalGameInfo& context = GameInfo::gloablGameInfo();

    const Ref<Image> picture = AddImage(std::move(background), {});
    FitWidth(*picture, WIDTH * context.stage().width());
    picture->SetPosition(
        {(context.stage().width() - picture->width()) / 2, (context.stage().height() - picture->height()) / 2});
    const Ref<Image> watch = AddImage(std::move(button), {});
    watch->SetName("watch_ad");
    watch->SetScale(context.scale());
    watch->SetPosition({picture->x() + (picture->width() - watch->width()) / 2,
                        picture->y() + BUTTON_BOTTOM * picture->height() - watch->height()});
    watch_.StartTracking(watch);
    beside_.StartTracking(shade()).AnswerBack();
    context.ReportEventWithParam("video_request_tool", id_);
}

void WatchVideoPopUp::Decline() {
    GameInfo::Instance().soundMngr().PlayClickSound();
    Close();
}

void WatchVideoPopUp::OfferVideo() {
    GameInfo& gameInfo = GameInfo::Instance();
    gameInfo.soundMngr().PlayClickSound();
    if (gameInfo.isVideosEnabled() && !gameInfo.gloablGameInfo().HasRewardedVideo())
        return gameInfo.gloablGameInfo().LoadRewardedVideo();   // for the next tap
    if (gameInfo.isVideosEnabled()) {
        gameInfo.ReportEvent(id_ + "_started");
        gameInfo.ReportRewardedVideoStart(id_);
    }
    gameInfo.ShowRewardedVideo([self = Ref(*this)] { self->GrantReward(); },
                               [] { GameInfo::gloablGameInfo().LoadRewardedVideo(); });
}

void WatchVideoPopUp::GrantReward() {
    if (!onReward_)
        return;
    GameInfo& gameInfo = GameInfo::Instance();
    gameInfo.ReportEvent(id_ + "_rewarded");
    gameInfo.ReportRewardedVideoCompletion(id_);
    CallOnce(onReward_);
    Close();
}

}   // namespace QuillamoreApp
