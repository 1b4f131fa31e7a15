#pragma once

#include "Brastel/Animation/Games/Cooking/Farmer/FarmToolButtons.h"
#include "Brastel/Animation/Games/Shared/HintCounter.h"

namespace Brastel {

class GameBase;
class IFeedbackPopup;

/// A field of three rows is ploughed, sown, watered and reaped; four buttons lead from one stage to the next.
///
///     <animation_activity id="farmer" folder="games/farmer" endless_activity="false">
///         <tractor_btn x="18" y="870" width="172" height="172"/>      and <seed_btn>, <water_btn>, <reap_btn>
///         <back_btn name="back" x="18" y="18" width="121" height="127"/>
///     </animation_activity>
///
/// Unless it is told otherwise, the next harvest follows. <stickers_gallery_button> and <awards_gallery_button> are
/// written like the back button, and only where the app has a gifts scene.
class FarmerActivity : public MiniGame {
public:
    FarmerActivity(const XmlElement& xml, GameBase& game);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;
    AssetDimensions BoxOf(const XmlElement& button) const;

    GameBase& game_;
    IFeedbackPopup* feedback_;   // or null
    std::string folder_;
    bool endlessActivity_;
    FarmToolButtons::Boxes toolBoxes_;
    XmlElement backButton_;
    XmlElement stickersButton_;
    XmlElement awardsButton_;

    GameAtlas& atlas_ = assets().AddAtlas(folder_ + "/farmer");
    SoundId tractorSound_ = assets().AddSound(folder_ + "/tractor.mp3");
    SoundId seedsDropSound_ = assets().AddSound(folder_ + "/seeds_drop.mp3");
    SoundId vehicleSound_ = assets().AddSound(folder_ + "/vehicle.mp3");
    SoundId waterDropSound_ = assets().AddSound(folder_ + "/water_drop.mp3");

    HintCounter handHintCounter_;     // harvests after which the next one followed
    HintCounter waterArrowCounter_;   // times that the arrow has led to a grown plant
};

}   // namespace Brastel
