#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// Fruit and vegetables fall, and a swipe across one turns it into slices. The first two times a hand shows how.
///
///     <animation_activity id="fruits_slicer" path="…" bg_path="…">
///         <slash_sounds_group><sound file="…" volume="0.8"/></slash_sounds_group>
///     </animation_activity>
class FruitsSlicer : public MiniGame {
public:
    explicit FruitsSlicer(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& atlas_;
    GameAtlas& backgrounds_;
    SoundIds slashSounds_;
    int handTweenCounter_ = 2;   // starts that will yet show the hand
};

}   // namespace Brastel
