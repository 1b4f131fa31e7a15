/*
 * Works out the popup's rectangles once, in the constructor: panel and poster come from fixed
 * design sizes, and the title, badge, exits and grid are placed from those two.
 */
#include "Brastel/VarnokAppsInfo/MoreAppsLayout.h"

#include "Brastel/Assets/AssetDimensions.h"

#include <algorithm>
#include <cmath>

namespace Brastel {

MoreAppsLayout::MoreAppsLayout(bool isLandscape, double scaleX, double scaleY) {
    constexpr std::uint32_t ICONS_ACROSS = 3;   // the panel's short side
    const double scale = std::min(scaleX, scaleY);
    const auto onStage = [&](double x, double y, double width, double height) {
        const auto place = AssetDimensions::CreateScaledDim(x, y, width, height, scaleX, scaleY);
        return Rectangle{place.x, place.y, place.width, place.height};
    };
    panel = isLandscape ? onStage(39, 23, 1202, 722) : onStage(23, 39, 722, 1202);
    poster = isLandscape ? onStage(65, 54, 1155, 660) : onStage(24, 80, 720, 1080);

    const double margin = isLandscape ? 17.0 / 1200 * panel.width : 0;
    const auto cornerOf = [&](const Rectangle& sheet) {
        const double side = 63 * scale;
        return Rectangle{sheet.x + sheet.width - margin - side, sheet.y + margin, side, side};
    };
    const auto centred = [&](double top, double width, double height) {
        return Rectangle{panel.center().x - width / 2, top, width, height};
    };
    exit = cornerOf(panel);
    posterExit = cornerOf(poster);
    title = centred(panel.y + margin, 444 * scale, 97 * scale);
    // The centre of the badge lies on the poster's lower edge, so its lower half hangs below the
    // poster.
    badge = centred(poster.y + poster.height - 120.5 * scale / 2, 405 * scale, 120.5 * scale);

    const double unit = std::max(panel.width, panel.height) / 1202;
    const double top = title.y + title.height + 10 * unit;
    grid = centred(top, panel.width - 2 * margin, panel.y + panel.height - 30 * unit - top);

    // A panel of 1202 × 722 with a title 97 high gives 0.52, and 3 / 0.52 rounds up to 6 columns;
    // upright, 722 × 1202 gives 1.53, and 3 × 1.53 rounds up to 5 rows.
    const double tallness = (panel.height - title.height) / panel.width;
    rows = isLandscape ? ICONS_ACROSS : std::uint32_t(std::ceil(ICONS_ACROSS * tallness));
    columns = isLandscape ? std::uint32_t(std::ceil(ICONS_ACROSS / tallness)) : ICONS_ACROSS;
}

}   // namespace Brastel
