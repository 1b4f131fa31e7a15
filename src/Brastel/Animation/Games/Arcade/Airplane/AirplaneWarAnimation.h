#pragma once

#include "Brastel/Animation/Games/Arcade/DroppingGame.h"

namespace Brastel {

/// An airplane that the child steers to the left and right, and that shoots for as long as a finger is on it.
///
///     <animation_activity id="airplane_war" folder="…">    with the atlas airplane
///         <shoot_sounds><sound file="…" volume="1"/></shoot_sounds>
///         <aliens_sounds><sound file="…" volume="1"/></aliens_sounds>
///         <airplane_sound file="…" volume="1"/>            and what every DroppingGame has
///     </animation_activity>
class AirplaneWarAnimation : public DroppingGame {
public:
    explicit AirplaneWarAnimation(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& atlas_;
    SoundIds shootSounds_;
    SoundIds aliensSounds_;
    SoundId airplaneSound_;
};

}   // namespace Brastel
