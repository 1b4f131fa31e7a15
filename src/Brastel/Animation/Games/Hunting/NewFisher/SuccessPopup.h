#pragma once

#include "Brastel/Animation/Games/Hunting/NewFisher/FishingLevel.h"
#include "Brastel/SceneInfra/Dialogs/FeedbackDialog.h"

namespace Brastel::NewFisher {

/// The popup after a level that is passed, with its stars, its catch, its coins and its time. It is yet to be shown.
std::unique_ptr<FeedbackDialog> NewSuccessPopup(const FishingGear& gear, const FishingLevel& level,
                                                const Ref<CoinsCounter>& counter, Callback onExit);

}   // namespace Brastel::NewFisher
