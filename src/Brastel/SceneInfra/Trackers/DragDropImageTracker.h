#pragma once

#include "Brastel/IconsControls/ItemTracker.h"
#include "Brastel/Utils/Handler.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/Touch.h"

#include <any>
#include <optional>

namespace Brastel {

/// Lets a finger take pictures out of something that stays where it is: cherries out of a bowl.
///
///     DragDropImageTracker cherries_{[this](Image& cherry) { … }, [this](Image& cherry) { PutOnCake(cherry); },
///                                    nullptr};
///     cherries_.StartTracking(bowl_, cherry_, table_);
///
/// The picture comes with the first move, so a tap on the source stays a tap. After the drop it belongs to the owner.
class DragDropImageTracker : public ItemTracker {
public:
    using OnDrag = Handler<void(Image& dragged, DragDropImageTracker& tracker, DisplayObject& source)>;
    /// `clones`: copies of the given image are dragged, or else that image itself.
    DragDropImageTracker(OnDrag onStart, OnDrag onStop, OnDrag onMove, bool clones = true);

    /// What is not given stays as it was. Copies are put on top of `parent`.
    void StartTracking(Ref<DisplayObject> source = nullptr, Ref<Image> imageToDrag = nullptr,
                       Ref<Container> parent = nullptr);
    void StopTracking(bool release = false);   // and forget the source and the image
    void Clear();                              // takes the source and the images off the screen for good

    DisplayObject* TrackedObject() const { return source_.get(); }
    const Ref<Image>& ImageToDragClone() const { return imageToDrag_; }
    Point TouchStartPoint() const { return touchStartPoint_; }
    const std::optional<Touch>& CurrentTouch() const { return currentTouch_; }
    std::any Tag;

    void Pause() override { StopTracking(); }
    void Restart(Ref<DisplayObject> item) override { StartTracking(std::move(item)); }

private:
    void SourceTouched(const TouchEvent& event);
    void TouchMoved(const Touch& touch);
    void TouchEnded(const Touch* touch);
    void TakeOut();

    OnDrag onStart_;
    OnDrag onStop_;
    OnDrag onMove_;
    bool clones_;
    Weak<DisplayObject> source_;
    Ref<Image> imageToDrag_;
    Weak<Container> parent_;
    Ref<Image> dragged_;   // from the first move until the finger lifts
    bool isDown_ = false;
    Point touchStartPoint_;
    std::optional<Touch> currentTouch_;
    Listener<TouchEvent> touches_{[this](TouchEvent& event) { SourceTouched(event); }};
};

}   // namespace Brastel
