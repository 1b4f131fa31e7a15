#include "Brastel/SceneInfra/Trackers/DragDropImageTracker.h"

#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Device/MousePointer.h"

#include <stdexcept>

namespace Brastel {

DragDropImageTracker::DragDropImageTracker(OnDrag onStart, OnDrag onStop, OnDrag onMove, bool clones)
    : onStart_(std::move(onStart)), onStop_(std::move(onStop)), onMove_(std::move(onMove)), clones_(clones) {}

void DragDropImageTracker::StartTracking(Ref<DisplayObject> source, Ref<Image> imageToDrag, Ref<Container> parent) {
    StopTracking();
    if (source)
        source_ = source;
    if (imageToDrag)
        imageToDrag_ = std::move(imageToDrag);
    if (parent)
        parent_ = parent;
    if (!source_)
        throw std::logic_error("Nothing to drag images out of");
    touches_.Listen(*source_);
    source_->SetTouchable(true);
}

void DragDropImageTracker::StopTracking(bool release) {
    touches_.StopListening();
    dragged_ = nullptr;
    isDown_ = false;
    if (release) {
        source_ = nullptr;
        imageToDrag_ = nullptr;
    }
}

void DragDropImageTracker::Clear() {
    const Ref<DisplayObject> source = source_.Lock();
    const Ref<Image> imageToDrag = imageToDrag_;
    const Ref<Image> dragged = dragged_;
    StopTracking(true);
    Utils::Destroy(source);
    Utils::Destroy(imageToDrag);
    Utils::Destroy(dragged);
}

void DragDropImageTracker::SourceTouched(const TouchEvent& event) {
    const Ref<DisplayObject> source = source_.Lock();
    if (!source)
        return;
    const Touch* const touchOnImage = dragged_ ? event.TouchOn(*dragged_) : nullptr;
    if (touchOnImage)
        MousePointer::Show(MousePointer::Form::HAND);
    const Touch* const touch = touchOnImage ? touchOnImage : event.TouchOn(*source);
    const EventDispatcher* const touched = touchOnImage ? static_cast<DisplayObject*>(dragged_.get()) : source.get();
    if (touch && event.currentTarget() != touched)
        return;   // with a finger on each of the two, the event comes twice
    const bool isCarried = dragged_ && dragged_->stage() && currentTouch_ && currentTouch_->target == dragged_.get();
    if (!touch && isCarried && event.currentTarget() != dragged_.get())
        return;   // the source has lost the finger to the image that was taken out of it
    currentTouch_ = touch ? std::optional(*touch) : std::nullopt;

    if (!touch) {
        TouchEnded(nullptr);
    } else if (touch->phase == TouchPhase::BEGAN && !isDown_) {
        isDown_ = true;
        touchStartPoint_ = touch->position;
    } else if (touch->phase == TouchPhase::MOVED && isDown_) {
        TouchMoved(*touch);
    } else if (touch->phase == TouchPhase::ENDED) {
        TouchEnded(touch);
    }
}

void DragDropImageTracker::TouchMoved(const Touch& touch) {
    const Weak<DragDropImageTracker> self(*this);
    const Ref<DisplayObject> source = source_.Lock();
    if (!dragged_) {
        TakeOut();
        const Ref<Image> taken = dragged_;
        onStart_(*taken, *this, *source);
        if (!self || dragged_ != taken)
            return;   // the owner has other plans
    }
    const Ref<Image> dragged = dragged_;
    FollowFinger(*dragged, touch);
    onMove_(*dragged, *this, *source);
    if (self && dragged_ == dragged)
        GameUtils::AvoidBannerOverlapping(*dragged, touch);   // the callback may have moved it
}

void DragDropImageTracker::TakeOut() {
    dragged_ = clones_ ? Utils::CloneImage(*imageToDrag_) : imageToDrag_;
    if (clones_ && parent_)
        parent_->AddChild(dragged_);
    dragged_->SetPosition(source_->position());
    touches_.Listen(*dragged_);
}

/// The image is the owner's before he hears of the drop: he may start on the next item right away.
void DragDropImageTracker::TouchEnded(const Touch* touch) {
    const Ref<Image> dragged = std::exchange(dragged_, nullptr);
    const Ref<DisplayObject> source = source_.Lock();
    if (!std::exchange(isDown_, false) || !dragged)
        return;
    if (dragged != source)
        touches_.StopListening(*dragged);
    if (touch)
        FollowFinger(*dragged, *touch);
    onStop_(*dragged, *this, *source);
}

}   // namespace Brastel
