#pragma once

#include "Brastel/Animation/Games/Rewards/Balloons/BalloonsVisit.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// Balloons rise or fall over whatever is on the screen; a tapped one bursts in a short clip.
///
///     <animation_activity id="falling_balloons" spritesheet_path="…" direction="down" num_balloons="12" fps="20">
///         <balloon full_image="pig" images_prefix="confetti_"/>
///         <click_sound file="…" volume="0.8"/>
///     </animation_activity>
class BalloonsAnimationGift : public MiniGame {
public:
    explicit BalloonsAnimationGift(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& atlas_;
    std::vector<std::string> fullImages_;      // one for each kind of balloon
    std::vector<std::string> burstPrefixes_;   // likewise
    double fps_;                               // 0: as it suits the number of frames
    double minScale_;
    double maxScale_;
    BalloonsVisit::Rules rules_;
};

}   // namespace Brastel
