/*
 * Declares the base for picture buttons: a subclass hands its action to the constructor, and the
 * tracker, ButtonClicked and the callback carry each tap to it. Size and place are read from the
 * picture's dimensions, so they can be asked for without an image.
 */
#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/IconsControls/IconBaseControl.h"
#include "Brastel/IconsControls/IconPicture.h"
#include "Platform/Core/Callback.h"

namespace Brastel {

/// A still picture that clicks and does something when it is tapped.
///
///     <home_button spritesheet_id="icons" name="home" x="20" y="20" width="115" height="123"/>
///     <home_button file="icons/home.png" x="20" y="20" width="115" height="123"/>
class SimpleButtonControl : public IconBaseControl {
public:
    // An empty callback is allowed; a tap then only makes the click sound.
    SimpleButtonControl(const XmlElement& xml, Callback onButtonClick, Scene& scene);

    void AddSceneObject() override;
    void RemoveSceneObject() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override { buttonClickTracker_.StopTracking(); }
    void ButtonClicked(DisplayObject* tapped = nullptr) override;

    std::uint32_t width() const override { return std::uint32_t(picture_.dimensions.width); }
    std::uint32_t height() const override { return std::uint32_t(picture_.dimensions.height); }
    std::uint32_t x() const override { return std::uint32_t(picture_.dimensions.x); }
    std::uint32_t y() const override { return std::uint32_t(picture_.dimensions.y); }
    void UpdateX(std::int32_t x) override;
    void UpdateY(std::uint32_t y) override;
    // Null until the object is added and again after it is removed.
    Ref<DisplayObject> icon() const override { return image_; }

protected:
    const IconPicture& picture() const { return picture_; }

private:
    Callback onButtonClick_;
    IconPicture picture_;
    Ref<Image> image_;
    // It calls the virtual ButtonClicked, so a subclass that overrides that method receives the
    // taps as well.
    ButtonClickTracker buttonClickTracker_{[this](DisplayObject& tapped) { ButtonClicked(&tapped); }};
};

}   // namespace Brastel
