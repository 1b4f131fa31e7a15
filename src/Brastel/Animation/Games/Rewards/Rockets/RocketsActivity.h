#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// Rockets rise side by side, each in its own time; a tapped one takes a run-up and shoots away.
///
///     <animation_activity id="rockets_activity" spritesheet_path="…" rockets_count="5" background="….jpg">
///         <rockets><rocket texture_prefix="fox_"/></rockets>
///         <rocket_sounds><sound file="…" volume="0.8"/></rocket_sounds>
///     </animation_activity>
class RocketsActivity : public MiniGame {
public:
    explicit RocketsActivity(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& atlas_;
    IAsset* background_;   // without one, the host's shows
    std::vector<std::string> rocketPrefixes_;
    SoundIds rocketSounds_;
    int rocketsCount_;
};

}   // namespace Brastel
