#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/IconsControls/IconBaseControl.h"
#include "Brastel/IconsControls/IconPicture.h"
#include "Brastel/IconsControls/ToggleButton.h"
#include "Platform/Core/Callback.h"

namespace Brastel {

/// A switch that shows how something is set, and changes it when it is tapped.
///
///     <music spritesheet_id="icons" on_name="music_on" off_name="music_off" x="20" … />
///     <music on_file="icons/music_on.png" off_file="icons/music_off.png" x="20" … />
class OnOffButtonControl : public IconBaseControl {
public:
    OnOffButtonControl(const XmlElement& xml, Callback onButtonClick, Scene& scene);

    void AddSceneObject() override;
    void RemoveSceneObject() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override { clickTracker_.StopTracking(); }
    void ButtonClicked(DisplayObject* tapped = nullptr) override;

    /// After somebody else has changed what it shows.
    void UpdateImagesState();
    void UpdateDim(const AssetDimensions& dimensions);   // its place from now on, in stage pixels

    std::uint32_t width() const override { return std::uint32_t(on_.dimensions.width); }
    Ref<DisplayObject> icon() const override { return button_; }

protected:
    virtual bool IsOnIconVisible() const = 0;

private:
    Callback onButtonClick_;
    IconPicture on_;
    IconPicture off_;
    Ref<ToggleButton> button_;
    ButtonClickTracker clickTracker_{[this](DisplayObject& tapped) { ButtonClicked(&tapped); }};
};

}   // namespace Brastel
