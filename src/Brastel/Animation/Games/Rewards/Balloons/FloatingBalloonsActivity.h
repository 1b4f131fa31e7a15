#pragma once

#include "Brastel/Animation/Games/Rewards/Balloons/BalloonDrift.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// A sky full of balloons tumbles down. Any finger pops them, also one that only sweeps past.
///
///     <animation_activity id="floating_balloons" spritesheet_path="…" balloon_count="48" background="….jpg">
///         <balloon_sets><set texture_prefix="dotted_"/></balloon_sets>         one set is drawn for each visit
///         <balloon_pop_sound file="…" volume="0.8"/>
///     </animation_activity>
class FloatingBalloonsActivity : public MiniGame {
public:
    explicit FloatingBalloonsActivity(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& atlas_;
    IAsset* background_;   // without one, the host's shows
    std::vector<std::string> setPrefixes_;
    SoundId popSound_;
    BalloonSky sky_;
};

}   // namespace Brastel
