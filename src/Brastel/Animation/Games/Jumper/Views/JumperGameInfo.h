#pragma once

#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Brastel/Animation/MiniGame/Visit.h"

namespace Brastel::Jumping {

/// What all that is shown of the jumper game is made from.
struct JumperGameInfo {
    Visit& visit;
    GameAtlas& mainAtlas;
    GameAtlas& character;
};

/// Gives the object that width, and keeps its proportions.
inline void ScaleToWidth(DisplayObject& object, double width) {
    object.SetWidth(width);
    object.SetScaleY(object.scaleX());
}

}   // namespace Brastel::Jumping
