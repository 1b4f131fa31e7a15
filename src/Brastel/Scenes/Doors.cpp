/*
 * Tells whether a scene can be entered and, if it is a venue for games, whether it has something
 * to play.
 */
#include "Brastel/Scenes/Doors.h"

#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {

bool IsDoorOpen(const GameBase& game, std::uint32_t sceneId, const std::string& activityId) {
    if (!game.IsSceneAvailable(sceneId))
        return false;
    // Looked up only after the scene is known to be available; a scene that is no venue needs
    // nothing more.
    const auto* const venue = dynamic_cast<const GamesVenue*>(game.Scenes()[sceneId].get());
    return !venue || venue->Offers(activityId);
}

bool IsGamesMenuOpen(const GameBase& game) {
    const Globals& globals = game.gameInfo().globals();
    return globals.IsTrue(GlobalVariables::ACTIVITY_SELECTION_SCENE_AVAILABLE) &&
           IsDoorOpen(game, globals.Get(GlobalVariables::ACTIVITY_SELECTION_SCENE_ID, GameBase::NO_SCENE));
}

}   // namespace Brastel
