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
    /// When it breathes: first after `start` seconds, then for `resize` seconds out of every `total`. All 0: always.
    struct Windows {
        double total = 0;
        double start = 0;
        double resize = 0;
    };

    /// Throws when `to` is smaller than `from`, for a picture file that differs by language, and for windows that are
    /// shorter than one breath or do not fit.
    ResizedIconControl(const XmlElement& xml, Scene& scene, std::unique_ptr<ButtonClickTracker> tracker, double from,
                       double to, double seconds = 1, Windows windows = {}, const std::string& transition = "linear");

    void InitAnimationParameters(Windows windows);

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
    Windows windows_;
    Easing transition_;
    Ref<Container> sprite_;   // scales about its origin, which is the middle of the picture in it
    Ref<Image> image_;
    Ref<Tween> tween_;
    std::unique_ptr<ButtonClickTracker> buttonClickTracker_;
    CallbackScope windowCalls_;   // the next start or stop
};

}   // namespace Brastel
