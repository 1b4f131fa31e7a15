#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Xml.h"

namespace Brastel {

class GameBase;

/// A popup of buttons, each of which opens a small game.
class ActivitySelectionDialog {
public:
    ActivitySelectionDialog(const XmlElement& xml, GameBase& game, std::uint32_t activitySceneIndex)
        : xml_(xml), game_(game), activitySceneIndex_(activitySceneIndex) {}

private:
    XmlElement xml_;
    GameBase& game_;
    std::uint32_t activitySceneIndex_;
};

}   // namespace Brastel
