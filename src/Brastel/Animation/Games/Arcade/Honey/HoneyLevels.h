#pragma once

#include "Brastel/Animation/Games/Arcade/Honey/FlyTools.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// Ten levels in which the child steers a bee with a basket under drops of honey, and away from the poison of flies.
///
///     <animation_activity id="honey_levels" folder="…" fail_sounds_group_id="well_tried">
///         <failed>…</failed>       popups with the numbers drop_count, coins_count and level, and an "exit";
///         <success>…</success>     the first one also has "add_life"
///     </animation_activity>
class HoneyLevels : public MiniGame {
public:
    explicit HoneyLevels(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;
    SoundId AddSound(const std::string& name, double volume = 1);

    std::string folder_;
    std::string failSounds_;
    XmlElement failedPopup_;
    XmlElement successPopup_;
    GameAtlas& atlas_;
    GameAtlas& feedbackAtlas_;
    SoundId buzz_ = AddSound("bees", 0.25);
    SoundId dropSound_ = AddSound("drop");
    SoundId hitSound_ = AddSound("cartoon_sounds_bong");
    SoundId fliesSound_ = AddSound("fly_in_the_air", 0.2);
    SoundId countDownSound_ = AddSound("start-ready-go", 0.8);
    SoundId levelSound_ = AddSound("magical_game_win_03_01", 0.8);
    FlyTools::Sounds toolSounds_{.smashes = {AddSound("smash1"), AddSound("smash2"), AddSound("smash3")},
                                 .explosion = AddSound("explosion"),
                                 .flyDown = AddSound("fly_down")};
};

}   // namespace Brastel
