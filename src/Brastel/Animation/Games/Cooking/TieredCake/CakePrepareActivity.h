#pragma once

#include "Brastel/Animation/Games/Cooking/Birthday/BirthdayParty.h"
#include "Brastel/Animation/Games/Shared/Onlooker.h"

namespace Brastel {

/// A cake of three tiers above two trays: toppings of the upper one go on the top tier, those of the lower one on the
/// others, and a tap takes one off again. The party begins whenever the child likes.
///
///     <animation_activity id="cake" spritesheet_path="games/cake/cake" folder="games/cake">
///         <background image="garden"/>
///         <toppings/>
///         <ad_banner/>
///     </animation_activity>
///
/// "up_cnd_7" moves on the cake when the atlas has frames "anim_up_cnd_7_…".
class CakePrepareActivity : public MiniGame {
public:
    explicit CakePrepareActivity(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    std::string background_;
    GameAtlas& atlas_;
    BirthdayParty::Files party_;
    Onlooker::Files onlooker_;
};

}   // namespace Brastel
