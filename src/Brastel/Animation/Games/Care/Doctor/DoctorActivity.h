#pragma once

#include "Brastel/Animation/Games/Shared/HintCounter.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

class GameBase;
class IFeedbackPopup;

/// The teddy's paw is mended with four tools, one after the other: jam is wiped off, fluff brushed away, the seam
/// laced up and a patch put over it. A gift may follow.
///
///     <animation_activity id="doctor" folder="games/doctor">
///         <back_btn name="back" x="18" y="18" width="121" height="127"/>
///         <pain_sounds_folder folder="games/doctor" prefix="giggle_" num_sounds="3" volume="0.8"/>
///         <virus_sound file="games/doctor/fluff.mp3" volume="0.8"/>
///     </animation_activity>
class DoctorActivity : public MiniGame {
public:
    DoctorActivity(const XmlElement& xml, GameBase& game);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameBase& game_;
    IFeedbackPopup* feedback_;   // or null
    GameAtlas& atlas_;
    XmlElement backBtn_;
    SoundIds painSounds_;
    SoundId VIRUS_SOUND_ID;
    HintCounter handHintCounter_;   // moves of the plaster
};

}   // namespace Brastel
