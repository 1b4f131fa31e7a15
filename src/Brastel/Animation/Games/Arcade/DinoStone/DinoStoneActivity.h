#pragma once

#include "Brastel/Animation/Games/Arcade/DroppingGame.h"

namespace Brastel {

/// A dinosaur walks to and fro under falling stones; the child taps them away before one lands on it.
///
///     <animation_activity id="dino_stone" folder="…">      with the atlases stone_images and dino_images
///         <success_sound file="…" volume="1"/>             and what every DroppingGame has
///     </animation_activity>
///
/// It cannot do without fireworks, and takes its own only when the app has none.
class DinoStoneActivity : public DroppingGame {
public:
    explicit DinoStoneActivity(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& stones_;
    GameAtlas& dino_;
    SoundId successSound_;
};

}   // namespace Brastel
