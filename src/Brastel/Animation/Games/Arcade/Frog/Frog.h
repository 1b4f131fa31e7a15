#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// A frog licks insects off a turning wheel, and must leave the prickly things alone: four wheels, ten levels.
///
///     <animation_activity id="frog" folder="…" fail_sounds_group_id="…">
///         <skelda_animations/>      the frog is "0", with idle_time, tongue, Exploded and stars
///         <instruction_pos/>        a Dialog, shown before the very first game
///         <failed/> <success/>      FeedbackDialogs with the numbers totalInsects, totalCoinsCounter and level
///     </animation_activity>
class Frog : public MiniGame {
public:
    explicit Frog(const XmlElement& xml);

    struct Sounds {
        SoundIds licks;
        SoundIds pains;
        SoundId explosion;
        SoundId voice;
        SoundId miss;
        SoundId tornado;
        SoundId collision;
        std::string failGroup;
    };

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;
    Sounds InjectSounds(const XmlElement& xml);

    std::string folder_;
    GameAtlas& atlas_;
    GameAtlas& feedbackAtlas_;
    IAsset& background_;
    SkeldaGroupLoader& figures_;
    Sounds sounds_;
    XmlElement instructions_;
    XmlElement failed_;
    XmlElement success_;
};

}   // namespace Brastel
