#pragma once

#include "Brastel/Animation/AnimationInterface.h"
#include "Brastel/Scenes/ActivityScene.h"
#include "Brastel/Scenes/ActivitySelectionScene.h"

namespace Brastel {

/// The castle: a menu of rooms in the shape of a game, for a host that can only play games.
///
///     <animation_activity id="rooms">
///         <room_definition> … </room_definition>                       an ActivityScene with rooms
///         <room_selection sub_activity="true"> … </room_selection>     an ActivitySelectionScene; each card is a room
///     </animation_activity>
///
/// The app only goes to scenes of its own table, and the castle's two are not among them. A card opens because a menu
/// that is made later has one of the same id, and writes its way over ours in the shared map. From that room
/// `sub_activity` leads back past the castle, whose host does not know the room.
///
/// It never ends by itself: its back button and the Back key leave its host.
class RoomsActivity : public AnimationInterface {
public:
    RoomsActivity(const XmlElement& xml, GameBase& game);

    void Load(Callback onLoadComplete) override;
    bool isPlayable() const override;
    Ref<Container> InitialDisplayObjects() override { return nullptr; }
    void StartAnimation(Callback onComplete) override;
    void StopAnimation() override;
    void Unload() override;

private:
    std::uint32_t sceneId_;
    ActivityScene activityScene_;
    ActivitiesDictionary rooms_;
    ActivitySelectionScene activitySelectionScene_;
};

}   // namespace Brastel
