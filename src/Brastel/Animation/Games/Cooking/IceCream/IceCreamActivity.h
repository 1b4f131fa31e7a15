#pragma once

#include "Brastel/Animation/Games/Shared/Onlooker.h"

namespace Brastel {

class GameBase;

/// A customer walks up and dreams of an ice cream. The child builds it from the things on the table, in the right
/// order, and feeds it to him bite by bite. Each visit serves the next of nine orders.
///
///     <animation_activity id="ice_cream" folder="activity_ice_cream"/>
///
/// The folder holds the atlases "icecream" and "animations". `back_btn` names another picture for the back button, and
/// a <controls_dialog_positioner> takes the place of ShopLayout's absolute layer.
class IceCreamActivity : public MiniGame {
public:
    IceCreamActivity(const XmlElement& xml, GameBase& game);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameBase& app_;
    XmlElement ownLayer_;
    GameAtlas& atlas_;
    GameAtlas& customers_;
    IAsset* backPicture_;
    SoundId waterDrop_;
    SoundId music_;
    SoundId orderReady_;
    SoundIds slurps_;
    Onlooker::Files onlooker_;
};

}   // namespace Brastel
