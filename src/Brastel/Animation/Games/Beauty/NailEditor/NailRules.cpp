/*
 * Rules for filing, painting and strip layout, worked out from numbers and rectangles alone.
 * Filing counts hits through its stages, a stroke turns finger moves into stamp corners, and a
 * strip's layout is settled once in its constructor. MoveTo ends by calling Begin, so each move
 * starts where the last one stopped, until End forgets that point.
 */
#include "Brastel/Animation/Games/Beauty/NailEditor/NailRules.h"

namespace Brastel {

// Stages 2, 3 and 4 take 35 hits each, so the 105th hit is the first to return FILED.
FilingProgress::Outcome FilingProgress::Hit() {
    if (++hits_ < SHARPING_TIME)
        return Outcome::GOES_ON;
    if (stage_ == SMOOTH_STAGE)
        return Outcome::FILED;
    ++stage_;
    hits_ = 0;
    return Outcome::NEXT_STAGE;
}

bool FileHitsNail(const Rectangle& file, const Rectangle& nail) {
    const Rectangle head{file.x, file.y + 0.15 * file.height, 0.45 * file.width, 0.15 * file.height};
    return head.Intersects({nail.x, nail.y, nail.width, 0.4 * nail.height});
}

bool BrushStroke::isNear(Point finger, const Rectangle& nail) const {
    return nail.Intersects({finger.x, finger.y - 1.5 * lift_, 2 * lift_, 3 * lift_});
}

void BrushStroke::Begin(Point finger) {
    previous_ = finger;
    hasPrevious_ = true;
}

std::vector<Point> BrushStroke::MoveTo(Point finger) {
    const Point toStamp{0, -stampSize_ - lift_};
    const double length = hasPrevious_ ? Distance(previous_, finger) : 0;
    const double step = 0.3 * stampSize_;
    std::vector<Point> stamps;
    // At scale 1 the step is 13.5, so a move of 40 puts stamps at 13.5 and 27 before the one at
    // the finger.
    if (length > stampSize_ / 2)
        for (double way = step; way < length; way += step)
            stamps.push_back(previous_ + (finger - previous_) * (way / length) + toStamp);
    stamps.push_back(finger + toStamp);
    Begin(finger);
    return stamps;
}

StripLayout::StripLayout(Point strip, const std::vector<Point>& itemSizes, unsigned visibleItems)
    : inset(0.05 * strip.x) {
    const bool isLong = itemSizes.size() > visibleItems;
    const double places = visibleItems + (isLong ? 0.5 : 0);
    const double gaps = isLong ? visibleItems : visibleItems - 1;
    const double room = strip.x - (isLong ? inset : 2 * inset);
    itemWidth = (room - gaps * inset) / places;
    pageWidth = isLong ? room - itemWidth / 2 : room;
    // One item that would stand taller than the strip narrows them all, until its height is 0.9 of
    // the strip's.
    for (const Point size : itemSizes)
        if (itemWidth * size.y > strip.y * size.x)
            itemWidth = 0.9 * strip.y * size.x / size.y;
    gap = (room - places * itemWidth) / gaps;
}

}   // namespace Brastel
