/*
 * Each show draws a background and a number of coins, plays a rewarded video when asked and pays
 * those coins. Show stores the event and the sound choice; the dialog then calls Fill for the
 * pictures and Appear once it has loaded. Callbacks that touch the popup are bound to show_, which
 * is released when the show ends. The payment itself is not bound to it.
 */
#include "Brastel/SceneInfra/Dialogs/WatchVideoFeedbackPopup.h"

#include "Brastel/Controls/Reward.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Utils/Utils.h"
#include "Brastel/Wrappers/RewardedVideo.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/Application.h"

namespace Brastel {
namespace {

constexpr std::uint32_t MOST_FLYING_COINS = 20;
constexpr double TURN_SECONDS = 10;

}   // namespace

WatchVideoFeedbackPopup::WatchVideoFeedbackPopup(const XmlElement& xml)
    : dialog_(xml, {.closesOnOutsideTap = false}), backgroundPrefix_(xml.Text("bg_image_prefix")) {
    const XmlElement reward = xml.Child("reward_info");
    rewardPrefix_ = reward.Text("reward_image_prefix");
    rewardOptions_ = Utils::Split(reward.Text("reward_options"));
    // Fill picks from the options and uses the atlas without a check, so a lack of either stops
    // construction here.
    if (rewardOptions_.empty() || !dialog_.GetAtlasLoader())
        throw std::invalid_argument("No reward_options or no spritesheet_path in " + xml.Path());
}

void WatchVideoFeedbackPopup::Show(const std::string& rewardedEventName, Callback onDone, bool playFeedbackSound) {
    if (dialog_.IsActive())
        return;
    // Stored only after the check above, so a second call cannot change the event of the running
    // show.
    eventName_ = rewardedEventName;
    playsSound_ = playFeedbackSound;
    const auto leave = [this] {
        show_.Release();
        dialog_.DisplayObjectsDictionary().clear();   // they hold the atlas
    };
    const auto close = [leave, onDone = std::move(onDone)]() mutable {
        leave();
        CallOnce(onDone);
    };
    dialog_.ShowDialog({.onClose = close,
                        .onSweptOff = leave,
                        .onPictures = [this] { Fill(); },
                        .onLoaded = [this] { Appear(); },
                        .animatesPositions = true});
}

void WatchVideoFeedbackPopup::Fill() {
    const std::vector<Ref<Texture>> backgrounds = dialog_.Atlas()->FindAll(backgroundPrefix_);
    const std::string option = RandomElement(rewardOptions_);
    // The option is both amount and picture name: with the header's values, "20" gives 20 coins
    // and the texture "reward_20".
    reward_ = ReadUnsigned(option);
    Dialog::Objects objects{{"reward_image", Create<Image>(dialog_.GetTexture(rewardPrefix_ + option))}};
    if (!backgrounds.empty())
        objects["bg_image"] = Create<Image>(RandomElement(backgrounds));
    dialog_.Init({}, std::move(objects), {}, [this](DisplayObject& tapped) { Tapped(tapped.name()); });
}

void WatchVideoFeedbackPopup::Appear() {
    if (playsSound_)
        GameInfo::gloablGameInfo().soundMngr().PlayFeedbackSound();
    const Ref<DisplayObject> rays = dialog_.DialogPositioner().GetObjectAtPosition("radiant_circle");
    if (!rays)
        return;
    // It turns about its middle, and a full circle ends as it began, so the endless repeat shows
    // no jump.
    rays->AlignPivot(0.5, 0.5);
    CentralAnimator().Animate(*rays, TURN_SECONDS).Rotation(rays->rotation() + 2 * PI).Repeat(Tween::ENDLESS);
}

void WatchVideoFeedbackPopup::Tapped(const std::string& name) {
    GameInfo::gloablGameInfo().soundMngr().PlayClickSound();
    if (name == "exit")
        return dialog_.CloseDialog();
    if (name != "watch_video_btn")
        return;
    // Paid is paid, even if the popup has gone by then. Otherwise it stays until the coins have landed.
    const Callback rest = show_.Bind([this] { dialog_.StopEventsTracking(); });
    const Callback close = show_.Bind([this] { dialog_.CloseDialog(); });
    // The amount is captured by value and `this` is not, so neither a later draw nor the popup's
    // end changes what is paid. `rest` runs first, so that no tap interferes while the coins fly.
    PlayRewardedVideo(eventName_, [coins = reward_, rest, close] {
        rest();
        const Stage& stage = GameInfo::gloablGameInfo().stage();
        Grant({.coins = coins}, {.from = {0.5 * stage.width(), 0.7 * stage.height()}, .mostCoins = MOST_FLYING_COINS},
              close);
    });
}

}   // namespace Brastel
