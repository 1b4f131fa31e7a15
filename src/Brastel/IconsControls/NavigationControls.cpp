/*
 * Buttons that each hand LeaveScene a name and a function which loads the scene to go to. What the
 * next scene must know, such as the game state, is set inside that function, just before the load.
 */
#include "Brastel/IconsControls/NavigationControls.h"

#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Brastel/Scenes/Doors.h"

#include <stdexcept>

namespace Brastel {

HomeControl::HomeControl(const XmlElement& xml, Scene& scene)
    : SimpleButtonControl(
          xml, [this] { LeaveScene("home", [](GameBase& game) { game.LoadHomeScene(); }); }, scene) {}

ReplayControl::ReplayControl(const XmlElement& xml, Scene& scene)
    : SimpleButtonControl(
          xml,
          [this] {
              LeaveScene("replay", [](GameBase& game) {
                  // Set before LoadPlayScene, so that the play scene finds REPLAY_GAME when it is
                  // loaded.
                  game.gameInfo().gameState = GameInfo::REPLAY_GAME;
                  game.LoadPlayScene();
              });
          },
          scene) {}

NextGameControl::NextGameControl(const XmlElement& xml, Scene& scene)
    : SimpleButtonControl(
          xml,
          [this, &scene] {
              LeaveScene("next_game", [&scene](GameBase& game) {
                  // The scene that is being left hears of the click before the state changes and
                  // the next game loads.
                  scene.NextGameControlClicked();
                  game.gameInfo().gameState = GameInfo::RANDOM_GAME;
                  game.LoadPlayScene();
              });
          },
          scene) {}

ActivitySelectionIcon::ActivitySelectionIcon(const XmlElement& xml, Scene& scene)
    : SimpleButtonControl(
          xml,
          [this, &globals = scene.gameInfo().globals()] {
              // Checked before LeaveScene is called, so a missing menu throws before leaving has
              // begun.
              if (!globals.IsTrue(GlobalVariables::ACTIVITY_SELECTION_SCENE_AVAILABLE))
                  throw std::logic_error("Activity Selection info is missing!!!");
              LeaveScene("activity_selection", [&globals](GameBase& game) {
                  game.LoadScene(globals.Get<std::uint32_t>(GlobalVariables::ACTIVITY_SELECTION_SCENE_ID), true);
              });
          },
          scene) {}

bool ActivitySelectionIcon::isVisible() const {
    // Without a menu the icon stays visible, and a tap on it reaches the throw above. With one,
    // IsGamesMenuOpen decides.
    return !scene().gameInfo().globals().IsTrue(GlobalVariables::ACTIVITY_SELECTION_SCENE_AVAILABLE) ||
           IsGamesMenuOpen(scene().game());
}

}   // namespace Brastel
