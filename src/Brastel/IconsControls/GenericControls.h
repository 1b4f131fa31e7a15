#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/IconsControls/IconBaseControl.h"
#include "Brastel/IconsControls/IconPicture.h"
#include "Brastel/IconsControls/ToggleButton.h"
#include "Platform/Core/Callback.h"

#include <string>

namespace Brastel {

/// A button whose action the scene sets; it is found by its control_unique_name.
///
///     static_cast<GenericIconControl*>(GetControl("shop"))->SetClickHandler([this] { OpenShop(); });
class GenericIconControl : public IconBaseControl {
public:
    GenericIconControl(const XmlElement& xml, Scene& scene);

    void SetClickHandler(Callback onClick) { onClick_ = std::move(onClick); }

    void AddSceneObject() override;
    void RemoveSceneObject() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override { tracker_.StopTracking(); }
    void ButtonClicked(DisplayObject* tapped = nullptr) override;
    Ref<DisplayObject> icon() const override { return image_; }

private:
    std::string key_;
    IconPicture picture_;
    Callback onClick_;
    Ref<Image> image_;
    ButtonClickTracker tracker_{[this] { ButtonClicked(); }};
};

/// A switch whose meaning the scene sets. It is off whenever it comes to the screen; a sticky one is not switched off
/// by a tap, as with tabs.
class GenericToggleIcon : public IconBaseControl {
public:
    GenericToggleIcon(const XmlElement& xml, Scene& scene);

    void SetToggleOnHandler(Callback onToggleOn) { onToggleOn_ = std::move(onToggleOn); }
    bool IsOn() const { return button_ && button_->isSelected(); }
    void SetOn(bool isOn);   // without sound, report or action

    void AddSceneObject() override;
    void RemoveSceneObject() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override { tracker_.StopTracking(); }
    void ButtonClicked(DisplayObject* tapped = nullptr) override;
    Ref<DisplayObject> icon() const override { return button_; }

private:
    std::string key_;
    IconPicture off_;
    IconPicture on_;
    bool isSticky_;
    Callback onToggleOn_;
    Ref<ToggleButton> button_;
    ButtonClickTracker tracker_{[this] { ButtonClicked(); }};
};

}   // namespace Brastel
