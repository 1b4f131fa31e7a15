#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

#include <map>

namespace Brastel {

/// A race along a street of two lanes. A tap changes the lane; coins are collected, and everything else is avoided.
///
///     <animation_activity id="car_racing_activity" folder="…" free_version="true">     all cars are free
///         <sounds>
///             <air_horn_sound/> <police_car_sound/> <moped_sound/> <truck_sound/> <tractor_sound/> <bus_sound/>
///             <explosion_sound/> <coin_sound/> <bg_sounds_group><sound/>…</bg_sounds_group>
///         </sounds>
///     </animation_activity>
///
/// Its folder holds the atlases play_items, background, controls and shop, and smoke_particle.
class CarRacingActivity : public MiniGame {
public:
    explicit CarRacingActivity(const XmlElement& xml);

    struct Sounds {
        std::map<std::string, SoundId> ofCar;   // by its number, from "1"
        SoundIds ofStreet;                      // for the cars that have none
        SoundId explosion;
        SoundId coin;
    };

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;
    Sounds AddSounds(const XmlElement& xml);

    std::string folder_;
    bool isFree_;
    GameAtlas& road_;
    GameAtlas& items_;
    GameAtlas& controls_;
    ParticleLoader& smoke_;
    Sounds sounds_;
};

}   // namespace Brastel
