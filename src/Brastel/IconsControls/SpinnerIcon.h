#pragma once

#include "Brastel/IconsControls/SimpleButtonControl.h"
#include "Brastel/IconsControls/ToggleButtonCounter.h"

#include <string>

namespace Brastel {

/// Leads to the prize wheel, and shows how many spins are left. Coming to its scene brings a new one, once three hours
/// have passed since the last.
///
///     <spinner spritesheet_id="home" name="spinner" x="20" y="160" width="115" height="123"/>
///
/// The badges "dot_1" … "dot_9", "dot_9_plus" lie in the same atlas.
class SpinnerIcon : public SimpleButtonControl {
public:
    SpinnerIcon(const XmlElement& xml, Scene& scene);

    bool isVisible() const override;   // not when the wheel's host lacks it
    void AddSceneObject() override;
    void RemoveSceneObject() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override { tap_.StopTracking(); }
    void Refresh() override;
    Ref<DisplayObject> icon() const override { return counter_; }

private:
    void OpenWheel() const;

    std::string atlasId_;
    Ref<ToggleButtonCounter> counter_;
    ButtonClickTracker tap_{[this](DisplayObject& tapped) { ButtonClicked(&tapped); }};
};

}   // namespace Brastel
