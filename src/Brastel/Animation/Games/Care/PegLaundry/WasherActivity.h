#pragma once

#include "Brastel/Animation/Games/Shared/Onlooker.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/Assets/AssetDimensions.h"

namespace Brastel {

/// Five clothes come out of the basket, one after the other, and are hung on five pegs.
///
///     <animation_activity id="washer" spritesheet_path="activities/pegs/pegs">
///         <back_button name="back" x="20" y="20" width="121" height="127"/>
///         <correct_drop_file file="…" volume="0.8"/>
///         <incorrect_drop_file file="…" volume="0.6"/>
///     </animation_activity>
class WasherActivity : public MiniGame {
public:
    explicit WasherActivity(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& atlas_;
    std::string backTexture_;
    AssetDimensions backPlace_;
    SoundId correctDrop_;
    SoundId incorrectDrop_;
    Onlooker::Files onlooker_;
};

}   // namespace Brastel
