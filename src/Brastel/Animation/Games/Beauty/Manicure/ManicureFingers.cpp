/*
 * Translates the table of nail places from the hand's design units to the stage, to find the
 * finger under a design and to fit the design onto it. Each nail has one rectangle for catching
 * drops and another for display.
 */
#include "Brastel/Animation/Games/Beauty/Manicure/ManicureFingers.h"

#include "Brastel/Assets/ImageRect.h"

namespace Brastel {
namespace {

constexpr struct {
    Rectangle match;   // design units, from the hand's corner
    Rectangle display;
    double rotation;
} MANICURE_NAILS[ManicureFingers::NUM_FINGERS] = {
    {{298, 630, 80, 140}, {298, 630, 80, 140}, 0},
    {{137, 590, 80, 140}, {137, 590, 80, 140}, 0},
    {{466, 580, 80, 140}, {466, 580, 80, 140}, 0},
    {{0, 429, 92, 142}, {8, 460, 72, 126}, 13.0 / 360 * 6.28},
    {{597, 240, 160, 130}, {610, 270, 88, 154}, -30.0 / 360 * 6.28},
};

}   // namespace

Rectangle ManicureFingers::OnStage(const Rectangle& onHand) const {
    return Matrix{scale_, 0, 0, scale_, hand_.x, hand_.y}.Apply(onHand);
}

// The overlap is measured with the catching area but compared with the displayed nail. For the
// last finger, it must exceed half of 88 x 154, that is 6776 square units at scale 1.
std::optional<unsigned> ManicureFingers::OverlappedFinger(const Rectangle& design) const {
    for (unsigned finger = 0; finger < NUM_FINGERS; ++finger) {
        const auto& nail = MANICURE_NAILS[finger];
        if (design.Intersection(OnStage(nail.match)).area() > OnStage(nail.display).area() / 2)
            return finger;
    }
    return std::nullopt;
}

void ManicureFingers::AdjustImagePosition(DisplayObject& design, unsigned finger) const {
    const Rectangle place = OnStage(MANICURE_NAILS[finger].display);
    // A design may come tilted from another finger, so it is straightened before being fitted and
    // turned afterwards.
    design.SetRotation(0);
    ImageRect(place.x, place.y, place.width, place.height).InsertImage(design, 1);
    design.SetRotation(MANICURE_NAILS[finger].rotation);
}

}   // namespace Brastel
