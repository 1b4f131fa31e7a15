#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/DisplayObject.h"

#include <optional>

namespace Brastel {

/// Where the five nails of the classic manicure lie, and which of them a dropped design is meant for.
class ManicureFingers {
public:
    static constexpr unsigned NUM_FINGERS = 5;

    ManicureFingers(double scale, Point hand) : scale_(scale), hand_(hand) {}

    /// The first finger on which the design covers more than half as much as a nail is large.
    std::optional<unsigned> OverlappedFinger(const Rectangle& design) const;
    void AdjustImagePosition(DisplayObject& design, unsigned finger) const;

private:
    Rectangle OnStage(const Rectangle& onHand) const;

    double scale_;
    Point hand_;
};

}   // namespace Brastel
