#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

class ClipXml;

/// Meteors cross the sky aslant; a tapped one bursts into stars. Without a picture "background" in its sheets they fall
/// over whatever is on the screen.
///
///     <animation_activity id="meteors" path="…" width="240" height="300">        see ClipXml
///         <click_sound file="…" volume="0.8"/> <falling_sound file="…" volume="0.3"/>
///     </animation_activity>
class MeteorsAnimation : public MiniGame {
public:
    explicit MeteorsAnimation(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    ClipXml& clips_;
    SoundId clickSound_;
    SoundId fallingSound_;
};

}   // namespace Brastel
