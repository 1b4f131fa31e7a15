#pragma once

#include "Brastel/Animation/Games/Cooking/Birthday/BirthdayParty.h"
#include "Brastel/Animation/Games/Cooking/NewCake/CakeDesign.h"
#include "Brastel/Animation/Games/Shared/Onlooker.h"
#include "Brastel/Controls/ItemsCostManager.h"

namespace Brastel {

/// A cake is decorated from three trays of candies. Eight of them make it ready for its birthday party, whose balloons
/// pay coins and end with a surprise gift.
///
///     <animation_activity id="new_cake" unique_id="cake_berry" folder="games/cake_berry">
///         …   see CakeDesign
///         <cost><asset name="macaron" type="coins" price="10"/></cost>
///     </animation_activity>
///
/// The folder holds the atlases "cake", "cake_layers", "dec_gifts" and "candies", and the sounds.
class NewCakePrepareActivity : public MiniGame {
public:
    explicit NewCakePrepareActivity(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    CakeDesign design_;
    std::string folder_;
    ItemsCostManager costs_;
    GameAtlas& atlas_;
    GameAtlas& layers_;
    GameAtlas& gifts_;
    GameAtlas& candies_;
    SoundId chime_;
    BirthdayParty::Files party_;
    Onlooker::Files onlooker_;
};

}   // namespace Brastel
