/*
 * Shows a photographer who rises, flashes and sinks again, and runs the bubble reward with its
 * result. Come only starts a chain of animations and returns at once; the rest happens in
 * callbacks, with onFlash and onGone telling the caller how far it is. The reward's constructor
 * starts the bubbles, and their end leads to ShowResult, which leaves the visit by way of a video
 * offer or a dialog.
 */
#include "Brastel/Animation/Games/Beauty/PhotoSession.h"

#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

constexpr double PHOTOGRAPHER_SECONDS = 0.5;   // up, the flash, and down: so long each
constexpr std::uint32_t REWARD_BUBBLES = 10;

}   // namespace

// The flash comes 0.5 seconds after the call, he starts down at 1 second, and onGone runs at 1.5.
// Both callbacks may be empty.
void Photographer::Come(Visit& visit) const {
    Image& man = *visit.screen().AddImage(picture, {});
    man.SetScale(visit.scale());
    man.SetPosition({(visit.stageWidth() - man.width()) / 2, visit.stageHeight()});
    const auto sink = [&visit, &man, onGone = onGone] {
        visit.animator().Animate(man, PHOTOGRAPHER_SECONDS).Y(visit.stageHeight()).OnComplete([&man, onGone] {
            man.RemoveFromParent();
            if (onGone)
                onGone();
        });
    };
    // This runs after Come has returned, so it keeps a copy of the whole Photographer and does not
    // rely on the caller's object.
    const auto shoot = [&visit, sink, *this] {
        const Ref<Image> light = Utils::CreateImage(flash, 0, 0, visit.stageWidth(), visit.stageHeight());
        visit.screen().AddChild(light);
        visit.sounds().Play(sound);
        visit.After(PHOTOGRAPHER_SECONDS, [light, sink] {
            light->RemoveFromParent();
            sink();
        });
        // The light is already on the screen here, and its removal is already scheduled.
        if (onFlash)
            onFlash();
    };
    visit.animator().Animate(man, PHOTOGRAPHER_SECONDS).Y(visit.stageHeight() - man.height()).OnComplete(shoot);
}

PhotoReward::PhotoReward(Visit& visit, Ref<CoinsCounter> coins, Setting setting)
    : visit_(visit),
      coins_(std::move(coins)),
      setting_(std::move(setting)),
      bubbles_(visit.animator(), *setting_.bubbles.Atlas(), REWARD_BUBBLES, coins_,
               visit.Bind([this] { ShowResult(); })) {
    bubbles_.Start(setting_.odds);
}

// Completion is reported before the choice between video and dialog, so it counts either way.
void PhotoReward::ShowResult() {
    visit_.activity().ReportCompletionEvent();
    const Callback leave = visit_.Bind([this] { visit_.End(); });
    GameUtils& utils = *GameUtils::instance();
    if (utils.HasWatchVideoFeedbackPopup() && visit_.activity().gameInfo().isVideosEnabled()) {
        utils.ShowWatchVideoFeedbackPopup(setting_.videoName, leave);
        return;
    }
    visit_.sounds().PlayFeedback();
    result_.emplace(setting_.popup, coins_, [leave](DisplayObject&) { leave(); });
    result_->SetAtlas(setting_.popupPictures.Atlas());
    result_->updateNumericField("points", setting_.earlierCoins + bubbles_.CollectedCoins());
    result_->ShowDialog();
}

}   // namespace Brastel
