#pragma once

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"

namespace Brastel {

/// The guide comes in with his feet at that height of the stage, says his line and goes again.
inline void CallGuide(const std::string& line, double ground) {
    Character& guide = Character::instance();
    guide.SetY(ground - guide.height() + GameInfo::gloablGameInfo().currentBannerHeight());   // he makes way for it
    guide.PlaySound(line);
}

}   // namespace Brastel
