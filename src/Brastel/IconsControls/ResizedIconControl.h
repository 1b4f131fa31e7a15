#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/IconsControls/IconBaseControl.h"
#include "Brastel/IconsControls/IconPicture.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Display/Container.h"

#include <memory>
#include <string>

namespace Brastel {

/// A picture that breathes about its middle between two shares of its size: all the time, or now and then.
class ResizedIconControl : public IconBaseControl {
public:
    /// Throws when `to` is smaller than `from`, and for a picture file that differs by language.
    ResizedIconControl(const XmlElement& xml, Scene& scene, std::unique_ptr<ButtonClickTracker> tracker, double from,
                       double to, double seconds = 1, const std::string& transition = "linear");

    /// When it breathes: first after `start` seconds, then for `resize` seconds out of every `total`; with all of them
    /// 0 always. Throws when that does not fit, or is shorter than one breath.
    void InitAnimationParameters(double total, double start, double resize);

    void AddSceneObject() override;
    void RemoveSceneObject() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override { buttonClickTracker_->StopTracking(); }

    std::uint32_t width() const override { return std::uint32_t(picture_.dimensions.width); }
    std::uint32_t height() const override { return std::uint32_t(picture_.dimensions.height); }
    void UpdateX(std::int32_t x) override;
    void UpdateY(std::uint32_t y) override;
    Ref<DisplayObject> icon() const override { return sprite_; }

protected:
    virtual bool isAnimationEnabled() const { return true; }

private:
    void PlaceSprite();
    void StartTween();
    void StopTween();
    void CallLater(void (ResizedIconControl::*step)(), double seconds);

    IconPicture picture_;
    double fromPrecentage_;
    double toPrecentage_;
    double TWEEN_DURATION;
    double totalAnimationTime_ = 0;
    double startAnimationTime_ = 0;
    double resizeTime_ = 0;
    Easing transition_;
    Ref<Container> sprite_;   // scales about its origin, which is the middle of the picture in it
    Ref<Image> image_;
    Ref<Tween> tween_;
    std::unique_ptr<ButtonClickTracker> buttonClickTracker_;
    CallbackScope windowCalls_;   // the next start or stop
};

}   // namespace Brastel
