#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// The prize wheel: each spin wins coins or more spins. Without one the child waits for the free spin, or watches a
/// video. It has no end; she leaves when she likes.
///
///     <animation_activity id="spinner" folder="…">
///         <skelda_animations><skelda_animation id="showman" path="…"/></skelda_animations>     if anybody is to cheer
///     </animation_activity>
class SpinnerActivity : public MiniGame {
public:
    explicit SpinnerActivity(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    std::string folder_;
    IAsset& rim_;
    IAsset& face_;
    GameAtlas& atlas_;
    SoundId tick_;
    SoundId chime_;
    SkeldaGroupLoader* figures_;
};

}   // namespace Brastel
