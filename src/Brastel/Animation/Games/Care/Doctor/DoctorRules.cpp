/*
 * Holds the measures and decisions of the paw game without touching any picture: the layout of the
 * workbench, the overlap tests and the progress of the seam. The layout is worked out once from
 * the size of the stage. The seam is fed with successive places of the tool and remembers the last
 * circle and a half-finished stitch between calls, so the order of the calls matters, and Lift
 * must mark the end of a stroke.
 */
#include "Brastel/Animation/Games/Care/Doctor/DoctorRules.h"

#include <algorithm>
#include <cmath>
#include <functional>
#include <utility>

namespace Brastel {
namespace {

constexpr Point HAND_SHAPE{1110, 1536};
constexpr double CIRCLE_SHARE = 25.0 / 70;   // of a stitch's width
enum CircleOfStitch { UPPER_END, MIDDLE, LOWER_END };

}   // namespace

/// Each step is cut to whole pixels.
DoctorLayout::DoctorLayout(double stageWidth, double stageHeight, double scale, double bannerHeight) {
    using std::floor;
    // On a stage of 1280 by 800 with scale 1 and no banner, the box is 500 wide and starts at 780.
    // The shelves are 146 wide with a gap of 52, which gives columns at 832 and 1082 and rows at
    // 360 and 760.
    const double boxWidth = floor(500.0 / 1280 * stageWidth);
    const double left = stageWidth - boxWidth;
    const double height = stageHeight - bannerHeight;
    toolsBox = {left, 0, boxWidth, height};

    const double shelfWidth = floor(146 * scale);
    const double gap = (boxWidth / 2 - shelfWidth) / 2;
    const double columns[] = {floor(left + gap), floor(left + boxWidth - gap - shelfWidth)};
    const double rows[] = {floor(height / 2 * 0.9), floor(height - height / 2 * 0.1)};

    const double toolWidth = floor(0.3 * boxWidth);
    const double longTool = floor(0.3 * height);
    constexpr double PARTS_OF_ITS_WIDTH[] = {2, 2, 3, 4};   // one of them lies left of its shelf's middle
    for (int place = 0; place < NUM_TOOLS; ++place) {
        const Rectangle shelf{columns[place % 2], rows[place / 2], shelfWidth, floor(12 * scale)};
        const double toolHeight = place == BLOOD_TOOL_POS_INDEX ? floor(0.6 * longTool) : longTool;
        shelves[place] = shelf;
        tools[place] = {floor(shelf.center().x - toolWidth / PARTS_OF_ITS_WIDTH[place]),
                        shelf.y - floor(0.03 * height) - toolHeight, toolWidth, toolHeight};
    }

    const double margins = 2 * 15 * scale;
    // The smaller ratio wins, so the hand keeps its shape and fits both ways. In the same example
    // 750 / 1110 is about 0.68 and 770 / 1536 about 0.50, so the height decides.
    const Point size =
        HAND_SHAPE * std::min(floor(left - margins) / HAND_SHAPE.x, floor(height - margins) / HAND_SHAPE.y);
    hand = {(left - size.x) / 2, (height - size.y) / 2, size.x, size.y};
}

bool ToolHits(const Rectangle& check, const Rectangle& target) {
    // Measured against the smaller area, so a small tip inside a large target hits, and so does a
    // large tip over a small target. Exactly half is not enough, and two empty rectangles never
    // hit.
    return check.Intersection(target).area() > 0.5 * std::min(check.area(), target.area());
}

bool PlasterSticks(const Rectangle& plaster, const Rectangle& wound) {
    // Only the share of the wound counts; how far the plaster reaches beyond it does not matter.
    return plaster.Intersection(wound).area() / wound.area() > 0.8;
}

Seam::Seam(const std::vector<Rectangle>& stitches) : isSewn_(stitches.size()) {
    for (const Rectangle& stitch : stitches) {
        const double side = CIRCLE_SHARE * stitch.width;
        // A stitch of 70 by 50 gets squares of 25, shifted by (0, 0), (22.5, 12.5) and (45, 25),
        // so the outer two touch opposite corners of its box.
        for (const double along : {0.0, 0.5, 1.0})
            circles_.push_back(
                {stitch.x + along * (stitch.width - side), stitch.y + along * (stitch.height - side), side, side});
    }
}

std::optional<int> Seam::Reach(const Rectangle& check) {
    const auto hit = std::ranges::find_if(circles_, [&](const Rectangle& circle) { return ToolHits(check, circle); });
    const int index = int(hit - circles_.begin());
    // Resting on a circle, or leaving it for empty space and coming back, changes nothing.
    if (hit == circles_.end() || index == lastTouchedCircleIndex_)
        return std::nullopt;

    const std::optional<int> last = std::exchange(lastTouchedCircleIndex_, index);
    const int stitch = index / CIRCLES_PER_STITCH;
    const int circle = index % CIRCLES_PER_STITCH;
    // The circle before must belong to the same stitch. Touching 0, 1, 2 in turn sews stitch 0;
    // going from 0 straight to 2 does not, for want of the half.
    const bool goesOn = last && *last / CIRCLES_PER_STITCH == stitch && !isSewn_[stitch];
    if (circle == MIDDLE) {
        if (goesOn && half_ == Half::NONE) {
            half_ = *last < index ? Half::FROM_UPPER_END : Half::FROM_LOWER_END;
            halfSewnStitch_ = stitch;
        }
        return std::nullopt;
    }
    const Half fromOtherEnd = circle == UPPER_END ? Half::FROM_LOWER_END : Half::FROM_UPPER_END;
    // The exchange stands first so that it runs in any case: reaching an end clears the half, even
    // when nothing is sewn.
    if (std::exchange(half_, Half::NONE) != fromOtherEnd || !goesOn)
        return std::nullopt;
    isSewn_[stitch] = true;
    return stitch;
}

void Seam::Lift() {
    // Without this, the next touch could carry on a stroke that was broken off. Sewn stitches stay
    // sewn.
    lastTouchedCircleIndex_.reset();
    half_ = Half::NONE;
}

bool Seam::isClosed() const {
    return std::ranges::all_of(isSewn_, std::identity());
}

}   // namespace Brastel
