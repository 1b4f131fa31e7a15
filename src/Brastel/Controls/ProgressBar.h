#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"

#include <cstdint>

namespace Brastel {

/// A bar that fills from the left, step by step.
///
///     auto bar = Create<ProgressBar>(350, 50, 5, green, grey, frame);
///     bar->Increment();
///
/// `isMasked`: the filling slides in and takes the shape of the background, instead of growing.
class ProgressBar : public Container {
public:
    ProgressBar(double width, double height, std::uint32_t steps, Ref<Texture> foreground, Ref<Texture> background,
                Ref<Texture> stroke = nullptr, bool isMasked = false);

    void Increment(std::uint32_t steps = 1, Callback onOverflow = nullptr);
    void Decrement(std::uint32_t steps = 1);
    std::uint32_t value() const { return value_; }   // may exceed the maximum
    std::uint32_t maxValue() const { return steps_; }

    bool useTweens = true;
    double tweenTimeout = 0.3;

    /// As large as its background; a filling that still waits outside does not count.
    Rectangle BoundsThrough(const Matrix& matrix) const override;
    std::string ClassName() const override { return "ProgressBar"; }

private:
    void ShowValue();

    double width_;
    std::uint32_t steps_;
    std::uint32_t value_ = 0;
    bool isMasked_;
    Ref<Image> background_;
    Ref<Image> foreground_;
};

}   // namespace Brastel
