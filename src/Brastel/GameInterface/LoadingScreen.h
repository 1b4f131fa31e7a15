#pragma once

#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "Platform/Display/Clip.h"
#include "Platform/Display/Stage.h"

#include <string>

namespace Brastel {

/// A white page with a picture and moving dots, over everything while a scene or a game loads.
///
///     <loading_animation path="spritesheets/loading" flip="true" offset_x="12"/>
///
/// The dots stand below the picture, or above it when flipped.
class LoadingScreen {
public:
    explicit LoadingScreen(const XmlElement& xml);

    void Show(Stage& stage, double scale);   // once more: a new one
    void Hide();                             // harmless when there is none
    AtlasLoader& atlas() { return atlas_; }
    const std::string& loadingFunction() const { return loadingFunction_; }

private:
    AtlasLoader atlas_;
    std::string loadingFunction_;
    bool isFlipped_;
    int offsetX_;   // design units
    Ref<Container> page_;
    Ref<Clip> dots_;
};

}   // namespace Brastel
