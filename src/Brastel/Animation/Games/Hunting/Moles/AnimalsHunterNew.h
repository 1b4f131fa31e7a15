#pragma once

#include "Brastel/Animation/Games/Hunting/Moles/MoleKit.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// The mole hunt: level after level of hamsters to tap in a carrot bed, with friends and water balloons to spare.
///
/// This is the shell round the play (Moles::GamePlay): the opening scene, the hammer shop, and the back button and
/// coins that stay above them all.
class AnimalsHunterNew : public MiniGame {
public:
    explicit AnimalsHunterNew(const XmlElement& xml);
    bool isPlayable() const override { return MiniGame::isPlayable() && kit_.backgrounds.isComplete(); }

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    Moles::MoleKit kit_;
};

}   // namespace Brastel
