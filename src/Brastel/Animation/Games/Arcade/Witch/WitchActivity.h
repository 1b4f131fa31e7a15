#pragma once

#include "Brastel/Animation/Games/Arcade/Witch/WitchRules.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/SceneInfra/Sounds/SoundsGroup.h"

namespace Brastel {

/// Hide and seek: a witch looks out of one window after another, and the child taps her before she moves on.
/// The third tap on an empty window loses the game.
///
///     <animation_activity id="witch" folder_path="games/witch/">
///         <back_button name="back" x="20" y="20" width="121" height="127"/>
///         <sounds_folder folder="…" prefix="voice_" start_index="1" num_sounds="3" volume="1"/>
///     </animation_activity>
class WitchActivity : public MiniGame {
public:
    explicit WitchActivity(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    std::string folder_;
    GameAtlas& witch1_;   // the play and its results
    GameAtlas& witch2_;   // more of the results
    GameAtlas& witch3_;   // the choice of a level
    IAsset& palace_;
    IAsset& window_;
    std::string backName_;
    AssetDimensions backPlace_;
    SoundsFolder voices_;
    SoundId wind_;
    SoundIds foundSounds_;
    SoundId failSound_;
    SoundId fireworksSound_;
    SoundId missedSound_;
    WitchDifficulty difficulty_;   // for as long as the app runs
};

}   // namespace Brastel
