#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/DisplayObject.h"

#include <cstdint>

namespace Brastel {

/// Where the pieces of the more-apps popup lie, in pixels, on a stage that is upright or on its side.
struct MoreAppsLayout {
    MoreAppsLayout(bool isLandscape, double scaleX, double scaleY);

    Rectangle panel, title, grid, exit;
    std::uint32_t rows, columns;
    Rectangle poster, badge, posterExit;
};

}   // namespace Brastel
