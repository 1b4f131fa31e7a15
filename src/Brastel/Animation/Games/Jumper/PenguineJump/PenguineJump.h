#pragma once

#include "Brastel/Animation/Games/Jumper/PenguineJump/JumperSoundManager.h"
#include "Brastel/Animation/Games/Jumper/PenguineJump/PenguineJumpParticles.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel::Jumping {

/// A penguin jumps up a column of stands, on ice, in the forest or between roofs: level by level, or without end.
///
///     <animation_activity id="penguine_jump" folder="activities/penguine_jump">
///         <spritesheets> "main", "character" and "feedback" </spritesheets>
///         <feedback> "score", "topscore", "coins", "new_top", "add_life" and "exit" </feedback>
///     </animation_activity>
///
/// Its sounds lie in the folder's "audio", its backgrounds in "background_assets".
class PenguineJump : public MiniGame {
public:
    explicit PenguineJump(const XmlElement& xml);

private:
    class Play;
    struct Theme {
        std::string tilePrefix;
        IAsset& still;
        IAsset& left;
        IAsset& right;
        IAsset& ground;
    };
    std::unique_ptr<Visit> NewVisit() override;
    IAsset& GetBgAsset(const std::string& name);

    std::string folder_;
    XmlElement feedbackXML_;
    GameAtlas& mainAtlas_;
    GameAtlas& character_;
    GameAtlas& feedbackAtlas_;
    PenguineJumpParticles particles_;
    JumperSoundManager::Files soundFiles_;
    IAsset& bgStaticJumpy_;
    IAsset& bgSnow_;
    std::vector<Theme> themes_;
};

}   // namespace Brastel::Jumping
