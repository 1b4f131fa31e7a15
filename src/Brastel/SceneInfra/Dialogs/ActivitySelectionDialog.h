#pragma once

#include "Brastel/SceneInfra/Dialogs/Dialog.h"

#include <cstdint>
#include <map>
#include <string>

namespace Brastel {

class GameBase;

/// A popup of buttons, each of which opens a small game.
///
///     <activities_popup_dialog_positioner spritesheet_path="spritesheets/activities" … >
///         <object name="play" … />                          goes on without one
///         <object name="fish" activity_id="fishing" … />
///     </activities_popup_dialog_positioner>
class ActivitySelectionDialog {
public:
    ActivitySelectionDialog(const XmlElement& xml, GameBase& game, std::uint32_t activitySceneIndex);

    void ShowDialog(Callback onPlay);

private:
    void Tapped(const std::string& name);

    GameBase& game_;
    std::uint32_t activitySceneIndex_;
    Dialog dialog_;
    Dialog::Handlers handlers_;
    std::map<std::string, std::string> activityIds_;   // by place
    Callback onPlay_;
};

}   // namespace Brastel
