#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"

#include <vector>

namespace Brastel {

/// How far a broken nail has been filed. It fades from picture to picture, three times, a little with every hit.
class FilingProgress {
public:
    static constexpr unsigned SHARPING_TIME = 35;   // hits for one stage
    static constexpr unsigned SMOOTH_STAGE = 4;

    enum class Outcome { GOES_ON, NEXT_STAGE, FILED };
    Outcome Hit();

    unsigned stage() const { return stage_; }   // of the picture that is fading in: 2, 3, SMOOTH_STAGE
    double opacity() const { return double(hits_) / SHARPING_TIME; }

private:
    unsigned stage_ = 2;
    unsigned hits_ = 0;
};

/// Only the head of the file counts, and only on the tip of the nail.
bool FileHitsNail(const Rectangle& file, const Rectangle& nail);

/// One finger's way with the brush, as round stamps. They lie a little above the finger, where the child can see them.
class BrushStroke {
public:
    explicit BrushStroke(double scale) : lift_(20 * scale), stampSize_(45 * scale) {}
    double lift() const { return lift_; }
    double stampSize() const { return stampSize_; }

    bool isNear(Point finger, const Rectangle& nail) const;
    void Begin(Point finger);
    /// The top left corners of the stamps that join the finger to where it last painted, however fast it was.
    std::vector<Point> MoveTo(Point finger);
    void End() { hasPrevious_ = false; }

private:
    double lift_;
    double stampSize_;
    Point previous_;
    bool hasPrevious_ = false;
};

/// How things share a strip: a long one shows so many and a half, a short one spreads that many places over its width.
struct StripLayout {
    /// Of each item only the proportions count.
    StripLayout(Point strip, const std::vector<Point>& itemSizes, unsigned visibleItems);

    double inset;
    double itemWidth;
    double gap;
    double pageWidth;
};

}   // namespace Brastel
