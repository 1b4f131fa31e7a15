#include "Brastel/Animation/Games/Rewards/Fruits/SwipeRecord.h"

namespace Brastel {
namespace {

constexpr double CUTTING_LENGTH = 0.7;   // of the fruit's width

}   // namespace

bool SwipeRecord::Add(const Touch& touch, const Rectangle& box) {
    const auto isInBox = [&](Point place) {
        return box.Contains(place) && place.x < box.right() && place.y < box.bottom();
    };
    const bool endsJustBeyond =
        touch.phase == TouchPhase::ENDED &&
        (lengths_.contains(touch.id) || isInBox((touch.position + touch.previousPosition) * 0.5));
    if (!isInBox(touch.position) && !endsJustBeyond)
        return false;
    lengths_[touch.id] += Distance(touch.position, touch.previousPosition);
    double sum = 0;
    for (const auto& [finger, length] : lengths_)
        sum += length;
    return sum > CUTTING_LENGTH * box.width;
}

}   // namespace Brastel
