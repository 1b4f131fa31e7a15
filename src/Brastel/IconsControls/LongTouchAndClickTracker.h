#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Device/Timer.h"

namespace Brastel {

/// Tells a tap from a finger that stays for a second: one opens a picture, the other offers to delete it.
///
///     LongTouchAndClickTracker card_{[this] { Open(); }, [this] { OfferToDelete(); }};
class LongTouchAndClickTracker : public ButtonClickTracker {
public:
    LongTouchAndClickTracker(ClickHandler onClick, ClickHandler onLongTouch);
    void StopTracking(bool keepObject = false) override;   // a touch under way is neither of both

private:
    void TouchBeginHandler() override;
    void LocalOnClick(DisplayObject& object);
    void TimerExpired();

    static constexpr double LONG_TOUCH_MS = 1000;
    ClickHandler onClick_;
    ClickHandler onLongTouch_;
    Timer timer_{LONG_TOUCH_MS, 1, [this] { TimerExpired(); }};
};

}   // namespace Brastel
