#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// The short honey game: the child drags a catcher under the drops of a bee. Every second time a red bee flies along,
/// whose drops must not be caught.
///
///     <animation_activity id="honey_catcher" folder="…" fail_sounds_group_id="well_tried"/>
class HoneyCatcher : public MiniGame {
public:
    explicit HoneyCatcher(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& atlas_;
    SoundId buzz_;
    SoundId dropSound_;
    std::string failSounds_;
    bool isRedBeeDue_ = false;
};

}   // namespace Brastel
