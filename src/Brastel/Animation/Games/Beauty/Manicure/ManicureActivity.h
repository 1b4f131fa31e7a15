#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// The classic manicure: ready-made nails are pulled from six trays onto a paw. There is no goal and no score.
///
///     <animation_activity id="manicure" spritesheet_path="games/manicure/manicure">
///         <back_button name="back" x="20" y="20" width="121" height="127"/>
///         <manicure_category_select_sound file="sounds/buttons/page.mp3" volume="0.8"/>
///         <finger_match_sound_group group_id="nail_fits"/>     optional, and so is <ad_banner/>
///     </animation_activity>
class ManicureActivity : public MiniGame {
public:
    explicit ManicureActivity(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& atlas_;
    XmlElement backButton_;
    SoundId selectSound_;
    std::string matchSounds_;   // a shared group, or none
};

}   // namespace Brastel
