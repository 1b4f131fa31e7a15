/*
 * Dims a figure at once and, after a delay, fades it to full alpha if it still exists by then.
 */
#include "Brastel/Animation/Games/Shared/ComeForward.h"

namespace Brastel {

void ComeForward(Visit& visit, DisplayObject& figure) {
    constexpr double PALE = 0.45;
    constexpr double SECONDS_ALONE = 1.5;
    constexpr double SECONDS = 0.5;
    figure.SetAlpha(PALE);
    visit.After(SECONDS_ALONE, [&visit, shown = Weak<DisplayObject>(figure)] {
        if (shown)
            visit.animator().Animate(*shown, SECONDS).Alpha(1);
    });
}

}   // namespace Brastel
