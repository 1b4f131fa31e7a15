/*
 * Replaces the tap with a press that the parental gate times: StartHold shows the gate, and its
 * callback runs the click handler. Lifting the finger, stopping the tracking or destroying the
 * tracker ends the hold early. Without a gate the calls go to the base class.
 */
#include "Brastel/IconsControls/ParentControlButtonClickTracker.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SceneInfra/Dialogs/ParentsControl.h"

namespace Brastel {

ParentControlButtonClickTracker::ParentControlButtonClickTracker(ClickHandler onButtonClick)
    : ButtonClickTracker(std::move(onButtonClick)), gate_(GameInfo::Instance().parentsControl()) {}

ParentControlButtonClickTracker::~ParentControlButtonClickTracker() {
    StopHold();
}

ButtonClickTracker& ParentControlButtonClickTracker::StartTracking(Ref<DisplayObject> object) {
    if (!gate_)
        return ButtonClickTracker::StartTracking(std::move(object));
    // A call without an object takes up the remembered one again, so the first call must bring
    // one.
    if (object)
        obj_ = object;
    StopHold();   // a press that began before is not heard any more
    press_.StartTracking(obj_.Lock());
    obj_->SetTouchable(true);
    return *this;
}

void ParentControlButtonClickTracker::StartHold(const DisplayObject& button) {
    isHeld_ = true;
    gate_->StartShow(button.StageBounds(), callbacks_.Bind([this] {
        // Cleared before the handler runs, so that a StopTracking from inside it does not stop a
        // gate that has already finished.
        isHeld_ = false;
        if (onButtonClick_ && obj_)
            InvokeButtonClickHandler();
    }));
}

void ParentControlButtonClickTracker::StopHold() {
    if (std::exchange(isHeld_, false))
        gate_->StopShow();
}

void ParentControlButtonClickTracker::StopTracking(bool keepObject) {
    if (!gate_)
        return ButtonClickTracker::StopTracking(keepObject);
    StopHold();   // or the way out would open with nobody at the button
    press_.StopTracking();
}

}   // namespace Brastel
