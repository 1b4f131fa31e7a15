#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// Mother turtle's eggs slide down the beach. A tapped one cracks, and at the bottom a baby turtle runs out of it.
///
///     <animation_activity id="turtle_eggs" path="…">
///         <clicked_egg_sound file="…" volume="0.8"/> <missed_egg_sound …/> <walking_turtle_sound …/>
///     </animation_activity>
class TurtleEggsActivity : public MiniGame {
public:
    explicit TurtleEggsActivity(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& atlas_;
    SoundId clickedEggSound_;
    SoundId missedEggSound_;
    SoundId walkingTurtleSound_;
};

}   // namespace Brastel
