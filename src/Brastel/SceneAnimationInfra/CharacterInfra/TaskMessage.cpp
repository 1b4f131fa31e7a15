/*
 * Turns the id of a task into a scene and opens that scene on a tap. Activities are looked up in
 * the current game's dictionary, the two fixed ids in the stored globals. Availability and the tap
 * both go through TargetScene, so they apply the same test.
 */
#include "Brastel/SceneAnimationInfra/CharacterInfra/TaskMessage.h"

#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/Scenes/Doors.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"

namespace Brastel {

bool TaskMessage::isKnown() const {
    return isActivity() || Id() == "room_activity" || Id() == "new_cake";
}

bool TaskMessage::isActivity() const {
    return GameBase::CurrentGame && GameBase::CurrentGame->activitiesDictionary().contains(Id());
}

std::optional<std::uint32_t> TaskMessage::TargetScene() const {
    const GameBase* const game = GameBase::CurrentGame;
    const Globals& globals = GameInfo::gloablGameInfo().globals();
    // A global that was not stored reads as NO_SCENE.
    const auto stored = [&](std::string_view key) { return globals.Get<std::uint32_t>(key, GameBase::NO_SCENE); };
    // Activities come first; isActivity has then checked both the game and the key, so at() finds
    // its entry.
    const std::uint32_t scene = isActivity() ? GameBase::CurrentGame->activitiesDictionary().at(Id()).sceneId
                                : Id() == "room_activity" ? stored(GlobalVariables::ROOMS_SELECTION_SCENE_ID)
                                : Id() == "new_cake"      ? stored(GlobalVariables::CAKES_SELECTION_SCENE_ID)
                                                          : GameBase::NO_SCENE;
    // A result implies a current game, which MessageClicked relies on when it loads the scene.
    return game && IsDoorOpen(*game, scene, Id()) ? std::optional(scene) : std::nullopt;
}

bool TaskMessage::MessageClicked() {
    const std::optional<std::uint32_t> scene = TargetScene();
    if (!scene) {
        FirebaseWrapper::LogError("Character", "The task " + Id() + " leads nowhere");
        return false;
    }
    GlobalGameInfo& context = GameInfo::gloablGameInfo();
    // Set before LoadScene, so the choice is already stored when loading begins.
    if (isActivity())
        context.globals().Set(GlobalVariables::SELECTED_ACTIVITY_ID, Id());
    GameBase::CurrentGame->LoadScene(*scene, true);
    // An id that is no activity leaves the draw mode as it was.
    if (isActivity())
        context.globals().Set(GlobalVariables::COLORING_DRAW_MODE,
                              std::string(Id() == "free_drawing" ? "free_draw" : "regular"));
    context.ShowInterstitialAd();
    return true;
}

}   // namespace Brastel
