#include "Brastel/Wrappers/RewardedVideo.h"

#include "Brastel/GameInterface/GameInfo.h"

#include <memory>

namespace Brastel {

void PlayRewardedVideo(const std::string& placement, Callback onReward, Callback onNoReward) {
    GameInfo& gameInfo = GameInfo::Instance();
    if (gameInfo.isVideosEnabled() && !gameInfo.adWrapper()->HasRewardedVideo()) {
        gameInfo.adWrapper()->LoadRewardedVideo();   // for the next tap
        return CallOnce(onNoReward);
    }
    // The service tells of reward and end in its own order.
    const auto isRewarded = std::make_shared<bool>(false);
    const Callback end = [isRewarded, onNoReward = std::move(onNoReward)] {
        if (!*isRewarded && onNoReward)
            onNoReward();
    };
    gameInfo.ReportRewardedVideoStart(placement);
    const bool isShown = gameInfo.ShowRewardedVideo(
        [isRewarded, placement, onReward = std::move(onReward)] {
            *isRewarded = true;
            GameInfo::Instance().ReportRewardedVideoCompletion(placement);
            onReward();
        },
        nullptr, end);
    if (!isShown)
        end();
}

}   // namespace Brastel
