#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// Chicks tumble down while a drummer or a guitarist plays; a tapped one finds its wings and flies off.
///
///     <animation_activity id="chick" folder="…">                                 the atlases chick1 and chick2
///         <chick_sounds_group><sound file="…" volume="0.8"/></chick_sounds_group>
///         <drum_sounds_group>…</drum_sounds_group> <guitar_sounds_group>…</guitar_sounds_group>
///     </animation_activity>
class ChickAnimation : public MiniGame {
public:
    explicit ChickAnimation(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& chicks_;
    GameAtlas& musicians_;
    SoundIds chickSounds_;
    SoundIds drumSounds_;
    SoundIds guitarSounds_;
};

}   // namespace Brastel
