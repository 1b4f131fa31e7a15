#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"

#include <array>
#include <optional>
#include <vector>

namespace Brastel {

/// Where things stand at the workbench, in pixels of the stage.
struct DoctorLayout {
    enum Place { BLOOD_TOOL_POS_INDEX, PLASTER_TOOL_POS_INDEX, GERMS_TOOL_POS_INDEX, STITCH_TOOL_POS_INDEX, NUM_TOOLS };
    DoctorLayout(double stageWidth, double stageHeight, double scale, double bannerHeight);

    Rectangle toolsBox;
    std::array<Rectangle, NUM_TOOLS> shelves;
    std::array<Rectangle, NUM_TOOLS> tools;
    Rectangle hand;
};

/// Whether the working part of a tool is on a target: more than half of the one or of the other is covered.
bool ToolHits(const Rectangle& check, const Rectangle& target);
bool PlasterSticks(const Rectangle& plaster, const Rectangle& wound);

/// A row of stitches. Each is sewn in one stroke: from either end, over its middle, to the other end.
class Seam {
public:
    enum class Half { NONE, FROM_UPPER_END, FROM_LOWER_END };
    static constexpr int CIRCLES_PER_STITCH = 3;   // the upper left end, the middle, the lower right end

    explicit Seam(const std::vector<Rectangle>& stitches);

    /// The tool has come to this place. Gives the stitch that is sewn by that.
    std::optional<int> Reach(const Rectangle& check);
    void Lift();

    const Rectangle& circle(int index) const { return circles_[index]; }
    Half half() const { return half_; }
    int halfSewnStitch() const { return halfSewnStitch_; }   // where the half was begun
    bool isClosed() const;

private:
    std::vector<Rectangle> circles_;
    std::vector<bool> isSewn_;
    std::optional<int> lastTouchedCircleIndex_;
    Half half_ = Half::NONE;
    int halfSewnStitch_ = 0;
};

}   // namespace Brastel
