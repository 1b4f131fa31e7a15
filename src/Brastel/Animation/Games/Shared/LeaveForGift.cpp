/*
 * Asks the app for a gift and, only if one is given, blocks the screen's touches and reports an
 * achievement; an ended visit never asks.
 */
#include "Brastel/Animation/Games/Shared/LeaveForGift.h"

#include "Brastel/Animation/MiniGame/Visit.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/Wrappers/RateWrapper.h"

namespace Brastel {

bool LeaveForGift(Visit& visit, GameBase& app, bool returnsOneStep) {
    if (visit.hasEnded() || !app.GiveGift(returnsOneStep, false))
        return false;
    visit.screen().SetTouchable(false);
    RateWrapper::instance().ReportAchievement(1);
    return true;
}

}   // namespace Brastel
