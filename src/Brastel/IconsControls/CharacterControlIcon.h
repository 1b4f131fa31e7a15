#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/IconsControls/IconBaseControl.h"
#include "Platform/Core/Callback.h"

namespace Brastel {

/// Brings the guide into the scene: above all that is there when the scene begins, below what comes while he loads.
///
///     <character_icon x="500" y="900" width="250" height="310" starting_y="0.7"/>
///
/// `starting_y` is where he stands when he appears, as a share of the stage's height.
class CharacterControlIcon : public IconBaseControl {
public:
    CharacterControlIcon(const XmlElement& xml, Scene& scene);

    void AddSceneObject() override;
    void RemoveSceneObject() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override;
    std::uint32_t width() const override { return std::uint32_t(dimensions_.width); }
    std::uint32_t height() const override { return std::uint32_t(dimensions_.height); }
    Ref<DisplayObject> icon() const override;

private:
    AssetDimensions dimensions_;
    double startingY_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
