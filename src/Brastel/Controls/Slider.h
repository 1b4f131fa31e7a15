#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/Touch.h"

#include <functional>

namespace Brastel {

/// A pointer on a track, for a value from 0 to 1.
///
///     volume_ = Create<Slider>(track, pointer, [this](double value) { Store(value); });
///     volume_->SetValue(0.6);
class Slider : public Container {
public:
    using OnSlide = std::function<void(double value)>;
    Slider(Ref<Texture> track, Ref<Texture> pointer, OnSlide onSlideDone = nullptr, OnSlide onSlideMove = nullptr);

    double value() const;
    void SetValue(double value);   // the pointer glides there

    void SetWidth(double width) override;   // the pointer keeps its shape
    void SetHeight(double height) override;
    std::string ClassName() const override { return "Slider"; }

private:
    void Follow(const TouchEvent& event);

    Ref<Image> track_;
    Ref<Image> pointer_;
    double pointerScale_;
    OnSlide onSlideDone_;
    OnSlide onSlideMove_;
    Listener<TouchEvent> touches_{[this](TouchEvent& event) { Follow(event); }};
};

}   // namespace Brastel
