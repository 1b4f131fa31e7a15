#pragma once

#include "Brastel/Animation/Games/Arcade/CarObstacles/TrackPlanner.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// Four lanes with rows of obstacles. Two buttons, or a swipe on the car, steer through them to the finish line.
///
///     <animation_activity id="car_obstacles" folder="…">       with the atlas cars_obstacles_activity
///         <fail_sounds><sound file="…" volume="1"/></fail_sounds>
///     </animation_activity>
class CarObstaclesActivity : public MiniGame {
public:
    explicit CarObstaclesActivity(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& atlas_;
    SoundIds failSounds_;
    TrackPlanner planner_;   // remembers how the last races went, until the app ends
};

}   // namespace Brastel
