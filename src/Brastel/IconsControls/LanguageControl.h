#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/IconsControls/IconBaseControl.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Image.h"

#include <string>

namespace Brastel {

/// The flag of the language that is spoken. A tap opens the scene's popup with all of them, or, where the scene has
/// none, goes on to the next language. The scene stays, and loads what differs.
class LanguageControl : public IconBaseControl {
public:
    LanguageControl(const XmlElement& xml, Scene& scene);

    void AddSceneObject() override;
    void RemoveSceneObject() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override { tap_.StopTracking(); }
    std::uint32_t width() const override { return std::uint32_t(dimensions_.width); }
    void UpdateX(std::int32_t x) override;
    Ref<DisplayObject> icon() const override { return flag_; }

private:
    void ChangeLanguage(const std::string& code = "");   // without one: the next
    void ReloadSounds() const;
    void ShowNewFlag();

    AssetDimensions dimensions_;
    std::uint32_t flagPlace_;   // among the scene's assets
    Ref<Image> flag_;
    ButtonClickTracker tap_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
