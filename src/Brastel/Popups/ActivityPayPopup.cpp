/*
 * Decides whether an activity may begin at once or has to be paid for, and runs the popup that
 * asks. Play either calls back directly or keeps the callback and the coins counter and calls
 * Show, where MakeOffer picks a video or coins and starts the matching tracker. Both ways of
 * paying go through Close and RememberPayment before the callback learns how it was paid. The
 * stored moments and the flag from RememberPayment steer the next decision.
 */
#include "Brastel/Popups/ActivityPayPopup.h"

#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Device/Application.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr double FREE_ACTIVITY_USAGE_INTERVAL_SECS = 180;
constexpr double REWARDED_VIDEO_PLAY_INTERVAL_SECS = 240;
constexpr const char* LAST_START = "lastActivityStartupTime";
constexpr const char* LAST_VIDEO = "lastVideoPlayTimestamp";
constexpr const char* LAST_WAS_VIDEO = "lastPayMethodIsVideo";

/// Since a stored moment, which is now when nothing was stored. A clock that was set back makes no time run backwards.
double SecondsSince(const char* key) {
    // The moments are in milliseconds, the result in seconds: a moment 90000 ms ago gives 90. One
    // that lies in the future gives 0.
    return std::max(0.0, NowMs() - SettingsObject(key, NowMs()).value().AsNumber()) / 1000;
}

}   // namespace

ActivityPayPopup::ActivityPayPopup(const XmlElement& xml, GameInfo& gameInfo)
    : gameInfo_(gameInfo),
      atlas_(xml.Text("path")),
      closeTap_([this] {
          gameInfo_.soundMngr().PlayClickSound();
          gameInfo_.ReportEventWithParam("activity_popup", "exit_click");
          Close();
      }),
      videoTap_([this] { PayWithVideo(); }),
      coinsTap_([this] { PayWithCoins(); }) {}

void ActivityPayPopup::Play(std::function<void(bool)> onComplete, CoinsCounter& coinsCounter) {
    // The callback gets false here too, so false means "not by video" rather than "paid with
    // coins".
    if (isFreeNow() || !atlas_.Atlas())   // no pictures to ask with: the child plays
        return CallOnce(onComplete, false);
    onComplete_ = std::move(onComplete);
    // Held weakly, since the popup may outlive the counter; PayWithCoins has to lock it before
    // use.
    coinsCounter_ = coinsCounter;
    Show();
}

bool ActivityPayPopup::isFreeNow() const {
    // Exactly 180 seconds is still free. With nothing stored the difference is 0, which is free as
    // well.
    return SecondsSince(LAST_START) <= FREE_ACTIVITY_USAGE_INTERVAL_SECS;
}

/// Never two videos in a row.
bool ActivityPayPopup::isVideoOffered() const {
    // After a video at second 0, the popup at second 300 still offers coins: 240 seconds have
    // passed, but the flag is set. Paying coins then clears it, and at second 481, when the free
    // time is over, a video may be offered if one is ready.
    return gameInfo_.gloablGameInfo().HasRewardedVideo() &&
           SecondsSince(LAST_VIDEO) > REWARDED_VIDEO_PLAY_INTERVAL_SECS &&
           !SettingsObject(LAST_WAS_VIDEO, false).value().AsFlag();
}

void ActivityPayPopup::Show() {
    constexpr double CLOSE_MARGIN = 20;
    constexpr double OFFER_MARGIN = 70;

    // Takes down an earlier page and stops all three trackers, so that only the tracker chosen for
    // the new offer listens.
    Close();
    Stage& stage = gameInfo_.gameStage();
    Animator& animator = CentralAnimator();
    page_ = Create<Container>();
    const auto veil = Create<Quad>(stage.width(), stage.height());
    veil->SetAlpha(0.5);
    page_->AddChild(veil);

    const auto popup = Create<Container>();
    const Ref<Image> window = popup->AddImage(atlas_.AtlasTextureFromName("pop_up_window_2"), {0, 0});
    const Ref<Image> close = popup->AddImage(atlas_.AtlasTextureFromName("close"), {0, CLOSE_MARGIN});
    // Measured from the right edge: a window 600 wide and a cross 50 wide give 600 - 20 - 50 =
    // 530.
    close->SetX(window->width() - CLOSE_MARGIN - close->width());
    closeTap_.StartTracking(close).AnswerBack();

    const Ref<Container> offer = MakeOffer();
    // With the pivot in the middle the offer pulses about its centre, and its position means that
    // centre; hence the half height below, which keeps the lower edge 70 above the window's at
    // normal scale.
    offer->AlignPivot(0.5, 0.5);
    offer->SetPosition({window->width() / 2, window->height() - OFFER_MARGIN - offer->height() / 2});
    popup->AddChild(offer);
    animator.Animate(*offer, 1).ScaleTo(1.1).Repeat(Tween::ENDLESS).Reverse();

    popup->AlignPivot(0.5, 0.5);
    popup->SetPosition({stage.width() / 2, 0.53 * stage.height()});
    // Grows from nothing to the game's scale; the children are laid out in unscaled units.
    popup->SetScale(0);
    animator.Animate(*popup, 1, EaseOutElastic).ScaleTo(gameInfo_.scale());
    page_->AddChild(popup);
    stage.AddChild(page_);
    gameInfo_.ReportEventWithParam("activity_popup", "popup_show");
}

Ref<Container> ActivityPayPopup::MakeOffer() {
    if (!gameInfo_.gloablGameInfo().HasRewardedVideo())
        gameInfo_.gloablGameInfo().LoadRewardedVideo();
    const auto offer = Create<Container>();
    if (isVideoOffered()) {
        offer->AddImage(atlas_.AtlasTextureFromName("watch_video"), {0, 0});
        videoTap_.StartTracking(offer);
        return offer;
    }
    offer->AddImage(atlas_.AtlasTextureFromName("coins"), {0, 0});
    // At a game scale of 2 the number is given 0.5, which the popup's own scale brings back to 1.
    const Ref<Container> price =
        Utils::Number2Image(std::to_string(GameUtils::ACTIVITY_PLAY_COST_IN_COINS), atlas_.AtlasTextures("num_"), WHITE,
                            1 / gameInfo_.scale());   // the whole popup is scaled
    price->SetPosition({20, 20});
    offer->AddChild(price);
    coinsTap_.StartTracking(offer);
    return offer;
}

void ActivityPayPopup::Close() {
    closeTap_.StopTracking();
    videoTap_.StopTracking();
    coinsTap_.StopTracking();
    if (const Ref<Container> page = std::exchange(page_, nullptr))
        page->Dispose();
}

void ActivityPayPopup::PayWithVideo() {
    gameInfo_.soundMngr().PlayClickSound();
    gameInfo_.ReportEventWithParam("activity_popup", "video_click");
    gameInfo_.ReportRewardedVideoStart("activity_popup");
    // Closing, remembering and calling back wait for this callback; the tap alone earns nothing.
    // If no video could be shown, the popup stays open and another one is requested.
    const bool isShown = gameInfo_.ShowRewardedVideo(callbacks_.Bind([this] {
        gameInfo_.ReportRewardedVideoCompletion("activity_popup");
        Close();
        RememberPayment(true);
        if (AdWrapperInterface* ads = gameInfo_.adWrapper())
            ads->BlockInterstitialAd();
        CallOnce(onComplete_, true);
    }));
    if (!isShown)
        gameInfo_.gloablGameInfo().LoadRewardedVideo();
}

void ActivityPayPopup::PayWithCoins() {
    gameInfo_.soundMngr().PlayClickSound();
    gameInfo_.ReportEventWithParam("activity_popup", "coins_click");
    const Ref<CoinsCounter> counter = coinsCounter_.Lock();
    if (!counter)
        return Close();   // its scene has gone
    if (counter->Value() < GameUtils::ACTIVITY_PLAY_COST_IN_COINS) {
        gameInfo_.ReportEventWithParam("not_enough_coins", "activity_open");
        // Too few coins never start the activity. With a video ready the popup gives way to the
        // dialog for more coins; otherwise it stays open.
        if (gameInfo_.gloablGameInfo().HasRewardedVideo()) {
            Close();
            counter->ShowMoreCoinsDialog();
        }
        return;
    }
    Close();
    RememberPayment(false);   // first what the child gets, then what it costs
    counter->SetValue(counter->Value() - GameUtils::ACTIVITY_PLAY_COST_IN_COINS);
    CallOnce(onComplete_, false);
}

void ActivityPayPopup::RememberPayment(bool isVideo) {
    KeyValueStore& store = gameInfo_.setting().appSettingObject();
    // Both ways of paying start the free time, but only a video restarts its own interval. Coins
    // leave that moment alone and just clear the flag.
    store.Set(LAST_START, NowMs());
    if (isVideo)
        store.Set(LAST_VIDEO, NowMs());
    store.Set(LAST_WAS_VIDEO, isVideo);
    store.FlushOrReport();
}

}   // namespace Brastel
