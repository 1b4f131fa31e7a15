#pragma once

#include "Platform/Display/DisplayObject.h"

#include <vector>

namespace Platform {

enum class TouchPhase { HOVER, BEGAN, MOVED, STATIONARY, ENDED };

/// One finger. It belongs to the object on which it began until it ends, wherever it goes and wherever that object
/// is moved to.
struct Touch {
    int id = 0;
    TouchPhase phase = TouchPhase::BEGAN;
    Point position;   // on the stage
    Point previousPosition;
    std::vector<Point> way;   // from there to `position`, which is its last: a quick finger turns within a step
    Point startPosition;
    bool isCancelled = false;   // it will never be a tap: the system has taken it away, or it moves something already
    bool isHolding = false;     // for long, and another has come since: it holds the tablet and taps nothing
    Weak<DisplayObject> target;

    Point PositionIn(const DisplayObject& space) const { return space.StageToLocal(position); }
    Point MovementIn(const DisplayObject& space) const;
};

/// Tells of every finger there is, in the order in which they began, whenever one of them changes.
/// It goes to the touched objects first, then to their containers. An object that a hovering pointer leaves, whose
/// touch is lost, or that has left the stage under a finger, hears of it by an event without any touches.
class TouchEvent : public Event {
public:
    static constexpr std::string_view TYPE = "touch";
    explicit TouchEvent(std::vector<Touch> touches);

    const std::vector<Touch>& touches() const { return touches_; }
    /// The first touch on the object or on anything in it, or null. An object that a listener has moved or removed
    /// counts where it was when the event came.
    const Touch* TouchOn(const DisplayObject& object) const;
    const Touch* TouchOn(const DisplayObject& object, TouchPhase phase) const;
    std::vector<Touch> TouchesOn(const DisplayObject& object) const;
    const Touch* TouchWithId(int id) const;

private:
    bool isOn(std::size_t touch, const DisplayObject& object) const;

    std::vector<Touch> touches_;
    std::vector<std::vector<Weak<DisplayObject>>> lines_;   // for each touch: its target and all containers around it
};

}   // namespace Platform
