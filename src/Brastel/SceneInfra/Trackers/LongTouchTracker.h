#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/Touch.h"

#include <functional>
#include <optional>

namespace Brastel {

/// Tells when a finger presses an object, and when it lifts again, wherever it is by then.
class LongTouchTracker {
public:
    using Call = std::function<void(DisplayObject&)>;
    LongTouchTracker(Call onStartTouch, Call onStopTouch)
        : onStartTouch_(std::move(onStartTouch)), onStopTouch_(std::move(onStopTouch)) {}

    void StartTracking(Ref<DisplayObject> object = nullptr);   // without one: the one before
    void StopTracking();                                       // a press under way ends unheard
    DisplayObject* trackedObj() const { return object_.get(); }
    const std::optional<Touch>& touch() const { return touch_; }

private:
    void Follow(const TouchEvent& event);

    Call onStartTouch_;
    Call onStopTouch_;
    Weak<DisplayObject> object_;
    bool isPressed_ = false;
    std::optional<Touch> touch_;
    Listener<TouchEvent> touches_{[this](TouchEvent& event) { Follow(event); }};
};

}   // namespace Brastel
