#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"

#include <string>

namespace Brastel {

/// Shows a video that pays, and reports its start and its end under the name of the place that offers it. Where there
/// are no videos at all, the reward comes at once.
///
/// `onNoReward` comes when none was ready, in which case one is asked for, or when it was closed early. The ad service
/// may still pay after that.
///
///     PlayRewardedVideo("frog_double_coins", [this] { FlyCoins(); }, [this] { button_.StartTracking(); });
void PlayRewardedVideo(const std::string& placement, Callback onReward, Callback onNoReward = nullptr);

}   // namespace Brastel
