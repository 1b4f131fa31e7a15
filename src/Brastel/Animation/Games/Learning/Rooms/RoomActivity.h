#pragma once

#include "Brastel/Animation/Games/Learning/ObjectsOrginization/ObjectsOrginizationActivity.h"

namespace Brastel {

/// A silhouette puzzle that pays: a coin or two for each thing that is put away, and bubbles when the room is tidy.
///
///     <animation_activity id="room_activity" unique_id="room_play" folder="games/play" item_prefix="obj_" …>
///         <positioner>                                       in place of a <layout>
///             <object name="obj_ball" x="…" … />             a name with the prefix in it: the next target
///             <object name="shelf" x="…" … />                any other: that texture, behind those listed before it
///         </positioner>
///         …                                                  the rest as in ObjectsOrginizationActivity
///     </animation_activity>
///
/// The folder holds the effect "particles/item_match" and the atlas "feedback", for the popup at the end.
class RoomActivity : public ObjectsOrginizationActivity {
public:
    explicit RoomActivity(const XmlElement& xml);

private:
    class Tidying;
    std::unique_ptr<Visit> NewVisit() override;
    void AddMMoreInitialBackgroundDisplayObjects(Container& container, GameAtlas& atlas) override;

    XmlElement xml_;
    ParticleLoader& itemMatchParticle_;
    GameAtlas& feedbackAtlas_;
};

}   // namespace Brastel
