#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/TextureAtlas.h"

#include <cstdint>
#include <functional>
#include <string>
#include <type_traits>

namespace Brastel {

class ParticleAnimator;

/// A bar that fills step by step, from the left or from the top.
///
///     auto bar = Create<ProgressBar>(350, 50, 5, green, grey, frame);
///     bar->ProgressChangeCallback([this](std::uint32_t value) { Cheer(value); });
///     bar->Increment();
///
/// `isMasked`: the filling slides in and takes the shape of the background, instead of growing.
class ProgressBar : public Container {
public:
    enum Alignment : std::uint32_t { HORIZONTAL_ALIGNMENT = 0, VERTICAL_ALIGNMENT = 1 };

    /// Numbers on the bar: "33 %", or "1 / 3" with the picture "slash" between them.
    struct Labels {
        bool showsPercent = false;
        bool showsProgress = false;
        Ref<TextureAtlas> numbers;
        std::string digitsPrefix;
        Color color = 255;   // of the percent
        std::string percentTexture;
    };

    ProgressBar(double width, double height, std::uint32_t steps, Ref<Texture> foreground, Ref<Texture> background,
                Ref<Texture> stroke = nullptr, bool isMasked = false);
    ProgressBar(double width, double height, std::uint32_t steps, Ref<Texture> foreground, Ref<Texture> background,
                Ref<Texture> stroke, bool isMasked, Labels labels, Alignment alignment = HORIZONTAL_ALIGNMENT);

    void Increment(std::uint32_t steps = 1, Callback onOverflow = nullptr);
    void Decrement(std::uint32_t steps = 1);
    std::uint32_t value() const { return value_; }   // may exceed the maximum
    std::uint32_t maxValue() const { return steps_; }

    /// Called when the filling has reached a new value, with the value, or with the value and the bar.
    template <class F>
    void ProgressChangeCallback(F call) {
        if constexpr (std::is_invocable_v<F&, std::uint32_t, ProgressBar&>)
            onChange_ = std::move(call);
        else
            onChange_ = [call = std::move(call)](std::uint32_t value, ProgressBar&) mutable { call(value); };
    }
    void UpdatePercent();

    bool useTweens = true;
    double tweenTimeout = 0.3;
    ParticleAnimator* particle = nullptr;   // at the front of a filling that grows
    double particleScale = 1;
    Color particleColor = 0xFFFFFFFF;
    const Ref<Image>& bgImage() const { return background_; }
    const Ref<Image>& fgImage() const { return foreground_; }

    /// As large as its background; labels and a filling that still waits outside do not count.
    Rectangle BoundsThrough(const Matrix& matrix) const override;
    std::string ClassName() const override { return "ProgressBar"; }
    void Dispose() override;

private:
    bool isVertical() const { return alignment_ == VERTICAL_ALIGNMENT; }
    void ShowValue();
    void EmitParticles();
    void FinishChange();
    void UpdateProgress();

    double width_;
    double height_;
    std::uint32_t steps_;
    std::uint32_t value_ = 0;
    bool isMasked_;
    Labels labels_;
    Alignment alignment_;
    std::function<void(std::uint32_t, ProgressBar&)> onChange_;
    Ref<Container> masked_;   // holds the pictures of a masked bar
    Ref<Image> background_;
    Ref<Image> foreground_;
    Ref<Container> percentLabel_;
    Ref<Container> progressLabel_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
