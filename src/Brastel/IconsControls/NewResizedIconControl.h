#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/IconsControls/IconBaseControl.h"
#include "Brastel/IconsControls/IconPicture.h"

#include <memory>

namespace Brastel {

/// A picture that breathes for ever between two shares of its size.
class NewResizedIconControl : public IconBaseControl {
public:
    /// Throws when `to` is smaller than `from`, and for a picture file that differs by language.
    NewResizedIconControl(const XmlElement& xml, Scene& scene, std::unique_ptr<ButtonClickTracker> tracker, double from,
                          double to, double seconds = 1);

    void AddSceneObject() override;
    void RemoveSceneObject() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override { buttonClickTracker_->StopTracking(); }

    std::uint32_t width() const override { return std::uint32_t(picture_.dimensions.width); }
    std::uint32_t height() const override { return std::uint32_t(picture_.dimensions.height); }
    Ref<DisplayObject> icon() const override { return image_; }

protected:
    virtual bool isAnimationEnabled() const { return true; }

private:
    IconPicture picture_;
    double fromPrecentage_;
    double toPrecentage_;
    double TWEEN_DURATION;
    Ref<Image> image_;
    std::unique_ptr<ButtonClickTracker> buttonClickTracker_;
};

}   // namespace Brastel
