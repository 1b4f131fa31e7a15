#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// Seven to nine aliens drift down to the Earth, and the child taps them away. When none has landed, the astronaut
/// cheers under fireworks.
///
///     <animation_activity id="alliens" folder="…">         with the atlases alliens and fireworks
///         <aliens_sounds><sound file="…" volume="1"/></aliens_sounds>
///         <fail_sounds><sound file="…" volume="1"/></fail_sounds>
///         <bomb_sound file="…" volume="1"/>                likewise <success_sound> and <fireworks_sound>
///     </animation_activity>
class AlliensAnimation : public MiniGame {
public:
    explicit AlliensAnimation(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& atlas_;
    GameAtlas& fireworks_;
    SoundIds aliensSounds_;
    SoundIds failSounds_;
    SoundId bombSound_;
    SoundId successSound_;
    SoundId fireworksSound_;
};

}   // namespace Brastel
