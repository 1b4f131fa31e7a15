#pragma once

#include "Platform/Core/Callback.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/Touch.h"

#include <optional>

namespace Platform {

/// A picture that gives way under a finger, and is pressed when that finger lifts on it.
///
///     wand_ = Create<ImageButton>(atlas.Find("wand"), [this] { CastSpell(); });
///     wand_->SetEnabled(false);
class ImageButton : public Container {
public:
    /// Without a `disabled` picture, a disabled button is paler.
    ImageButton(Ref<Texture> up, Callback onPressed, Ref<Texture> disabled = nullptr);

    bool isEnabled() const { return isEnabled_; }
    void SetEnabled(bool isEnabled);   // a disabled one still keeps touches from what lies below

    /// Its size and the place that takes touches stay the same while it gives way.
    Rectangle BoundsThrough(const Matrix& matrix) const override { return matrix.Apply(area_); }
    DisplayObject* HitTest(Point local) override;

private:
    void Follow(const TouchEvent& event);
    void Show(bool isDown);

    Ref<Texture> up_;
    Ref<Texture> disabled_;
    Ref<Image> picture_;
    Rectangle area_;
    Callback onPressed_;
    bool isEnabled_ = true;
    std::optional<int> finger_;
    Listener<TouchEvent> touches_{[this](TouchEvent& event) { Follow(event); }};
};

}   // namespace Platform
