#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

#include <map>
#include <string>

namespace Brastel {

/// The bear tries on costumes. Six shelves each offer one thing; dropped near its place it is worn, elsewhere it falls
/// and comes round again. There is nothing to win, and it goes on until the child leaves.
///
///     <animation_activity id="dressing" spritesheet="games/dressing/attic">
///         <background_elements> scenery, "back", "shelf_0" … "shelf_5" </background_elements>
///         <body_positioner> the bear, with "head"; <object name="hat" texture_prefix="hat_" x="384" y="520"/> …
///         </body_positioner>
///         <wear_sounds> <sound …/> </wear_sounds>
///     </animation_activity>
class DressingActivity : public MiniGame {
public:
    explicit DressingActivity(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& atlas_;
    XmlElement background_;
    XmlElement body_;
    std::map<std::string, std::string> prefixes_;   // of the pictures of each kind
    SoundIds wearSounds_;
};

}   // namespace Brastel
