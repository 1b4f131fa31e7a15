#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/IconsControls/IconBaseControl.h"
#include "Platform/Device/Timer.h"
#include "Platform/Display/Clip.h"

#include <memory>
#include <string>

namespace Brastel {

/// The icons of the maker's other apps, one after the other, three seconds each. A tap opens the popup with all of
/// them; where the parental gate guards that, it has to be held.
///
///     <multiple_more_apps spritesheet_id="home" name="app_" x="620" y="160" width="115" height="115"/>
///
/// `name` is what the names of the pictures begin with.
class MultipleMoreAppsIcon : public IconBaseControl {
public:
    MultipleMoreAppsIcon(const XmlElement& xml, Scene& scene);

    void AddSceneObject() override;
    void RemoveSceneObject() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override { tap_->StopTracking(); }
    std::uint32_t width() const override { return std::uint32_t(dimensions_.width); }
    std::uint32_t height() const override { return std::uint32_t(dimensions_.height); }
    void UpdateX(std::int32_t x) override;
    void UpdateY(std::uint32_t y) override;
    Ref<DisplayObject> icon() const override { return clip_; }

private:
    void ShowNextIcon();
    void ShowApps() const;

    std::string atlasId_;
    std::string prefix_;
    AssetDimensions dimensions_;
    Ref<Clip> clip_;
    int lastIcon_ = -1;   // the next visit goes on after it
    Timer timer_{3000, Timer::ENDLESS, [this] { ShowNextIcon(); }};
    std::unique_ptr<ButtonClickTracker> tap_;
};

}   // namespace Brastel
