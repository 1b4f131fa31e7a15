#include "Brastel/Animation/Games/Learning/Rooms/RoomsActivity.h"

#include "Brastel/Animation/MiniGame/GameElement.h"
#include "Brastel/Assets/SoundMngr.h"

#include <algorithm>

namespace Brastel {
namespace {

ActivitiesDictionary AllRoomsIn(const ActivityScene& host, const XmlElement& chooser) {
    ActivitiesDictionary rooms;
    for (const std::string& id : RequiredTexts(chooser.RequiredChild("app_sections"), "section", "id"))
        rooms[id] = {host.sceneId(), true};
    return rooms;
}

}   // namespace

RoomsActivity::RoomsActivity(const XmlElement& xml, GameBase& game)
    : AnimationInterface(RequiredText(xml, "id")),
      sceneId_(gameInfo().soundMngr().NewVirtalSceneId()),
      activityScene_(gameInfo().soundMngr().NewVirtalSceneId(), xml.RequiredChild("room_definition"), game,
                     game.gameInfo()),
      rooms_(AllRoomsIn(activityScene_, xml.RequiredChild("room_selection"))),
      activitySelectionScene_(sceneId_, xml.Child("room_selection"), game, game.gameInfo(), rooms_) {
    gameInfo().globals().SetFlag(GlobalVariables::ACTIVITY_SELECTION_SCENE_AVAILABLE, true);
}

void RoomsActivity::Load(Callback onLoadComplete) {
    activitySelectionScene_.Load([this, onLoadComplete = std::move(onLoadComplete)] {
        activitySelectionScene_.LoadAtlasesAsync(onLoadComplete);
    });
}

/// Without its pictures there would be neither a room to tap nor a button to leave by.
bool RoomsActivity::isPlayable() const {
    const Scene& chooser = activitySelectionScene_;
    return std::ranges::all_of(chooser.xml().Child("spritesheets").Children("spritesheet"),
                               [&](const XmlElement& atlas) { return chooser.Atlas(atlas.Text("id")) != nullptr; });
}

void RoomsActivity::StartAnimation(Callback) {
    activitySelectionScene_.AddSceneObjects();
    activitySelectionScene_.AddEventsListners();
}

void RoomsActivity::StopAnimation() {
    AnimationInterface::StopAnimation();
    if (!activitySelectionScene_.IsSceneActive())
        return;
    activitySelectionScene_.RemoveEventsListners();
    activitySelectionScene_.RemoveSceneObjects();
}

void RoomsActivity::Unload() {
    activitySelectionScene_.Unload(true);
}

}   // namespace Brastel
