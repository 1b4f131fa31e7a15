#pragma once

#include "Platform/Display/Container.h"
#include "Platform/Display/Quad.h"

namespace Platform {

/// A bar that shows where a value stands in its range. It is as large as its background, and takes any shape by a mask.
///
///     auto hunger = Create<Gauge>(red, green, Gauge::Direction::UPWARDS);
///     hunger->SetMask(Create<Image>(sheep));
///     hunger->SetRange(0, 100);
///     hunger->SetValue(40);
class Gauge : public Container {
public:
    enum class Direction { RIGHTWARDS, UPWARDS };

    /// The filling is given the size of the background; it is uncovered bit by bit, never squeezed.
    Gauge(Ref<DisplayObject> background, Ref<DisplayObject> filling, Direction direction = Direction::RIGHTWARDS);

    double minimum() const { return minimum_; }
    double maximum() const { return maximum_; }
    void SetRange(double minimum, double maximum);   // 0 … 1 at first; throws std::invalid_argument when it is empty
    double value() const { return value_; }
    void SetValue(double value);   // held at the nearest end of the range

    Rectangle BoundsThrough(const Matrix& matrix) const override { return matrix.Apply(area_); }

private:
    Direction direction_;
    Rectangle area_;
    Ref<Quad> filled_;   // the part of the filling that is seen
    double minimum_ = 0;
    double maximum_ = 1;
    double value_ = 0;
};

}   // namespace Platform
