#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// Eggs fall; out of a tapped one a baby dinosaur flies away, the others crack on the ground.
///
///     <animation_activity id="dino_eggs" path="…">
///         <dino_sounds_group><sound file="…" volume="0.8"/></dino_sounds_group>
///         <missed_egg_sound file="…" volume="0.8"/>
///     </animation_activity>
class DinoEggs : public MiniGame {
public:
    explicit DinoEggs(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& atlas_;
    SoundIds dinoSounds_;
    SoundId missedEggSound_;
};

}   // namespace Brastel
