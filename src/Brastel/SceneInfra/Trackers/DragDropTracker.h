#pragma once

#include "Brastel/IconsControls/ItemTracker.h"
#include "Brastel/Utils/Handler.h"
#include "Platform/Display/Touch.h"

#include <any>

namespace Brastel {

/// Moves an object by as much as the finger has moved since its last report, and keeps it clear of the ad at the
/// bottom.
void FollowFinger(DisplayObject& object, const Touch& touch, bool mayCoverBanner = false);

/// Lets a finger drag an object around. What a drop means is for the owner to say; nothing is lost beyond the edge of
/// the screen.
///
///     DragDropTracker drag_{nullptr, [this](DisplayObject& soap) { WashWith(soap); }};
///     drag_.StartTracking(soap_);
///     drag_.StopTracking(true);     // a pause …
///     drag_.StartTracking();        // … and on with the same object
///
/// It only knows its object: whoever shows the object keeps it. The callbacks may stop the tracker or destroy it.
class DragDropTracker : public ItemTracker {
public:
    /// The touch is null when it was lost instead of lifted.
    using OnDrag = Handler<void(DisplayObject& dragged, DragDropTracker& tracker, const Touch* touch)>;
    explicit DragDropTracker(OnDrag onStart = nullptr, OnDrag onStop = nullptr, OnDrag onMove = nullptr);

    void StartTracking(Ref<DisplayObject> object = nullptr);   // without one: the one before. Makes it touchable
    void StopTracking(bool keepObject = false);
    void SuspendTracking() { StopTracking(true); }
    void ResumeTracking();   // harmless without an object; leaves it as touchable as it is

    DisplayObject* trackedObj() const { return object_.get(); }
    Point touchStartPoint;   // on the stage, where this drag began
    bool bannerOverlappingEnabled = false;
    bool disableLocationUpdate = false;   // the owner moves the object itself
    bool ignoresTaps = false;             // a drag begins when the finger has moved too far for a tap
    bool staysWhenTapped = false;         // after a tap the object is back where it was, wherever onStart has put it
    std::any tag;

    void Pause() override { SuspendTracking(); }
    void Restart(Ref<DisplayObject> item) override { StartTracking(std::move(item)); }

private:
    void ObjectTouched(const TouchEvent& event);
    bool Begins(const Touch& touch) const;
    void Move(const Touch& touch);

    OnDrag onStart_;
    OnDrag onStop_;
    OnDrag onMove_;
    Weak<DisplayObject> object_;
    bool isDragging_ = false;
    Point placeBefore_;
    Listener<TouchEvent> touches_{[this](TouchEvent& event) { ObjectTouched(event); }};
};

}   // namespace Brastel
