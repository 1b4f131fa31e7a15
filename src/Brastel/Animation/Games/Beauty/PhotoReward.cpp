/*
 * Runs the reward from the bubbles to the end of the visit. The constructor starts the bubbles,
 * which call ShowResult when they are done; that reports completion and then opens either the
 * video offer or the result dialog. Both lead to the same callback, which ends the visit.
 */
#include "Brastel/Animation/Games/Beauty/PhotoReward.h"

#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"

namespace Brastel {
namespace {

constexpr std::uint32_t REWARD_BUBBLES = 10;

}   // namespace

// The bubbles are built from coins_ and setting_, so these must stay declared before bubbles_; the
// parameters have been moved from by then.
PhotoReward::PhotoReward(Visit& visit, Ref<CoinsCounter> coins, Setting setting)
    : visit_(visit),
      coins_(std::move(coins)),
      setting_(std::move(setting)),
      bubbles_(visit.animator(), *setting_.bubbles.Atlas(), REWARD_BUBBLES, coins_,
               visit.Bind([this] { ShowResult(); })) {
    bubbles_.Start(setting_.odds);
}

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
    // With 12 coins from earlier and 7 from the bubbles the dialog says 19.
    result_->updateNumericField("points", setting_.earlierCoins + bubbles_.CollectedCoins());
    result_->ShowDialog();
}

}   // namespace Brastel
