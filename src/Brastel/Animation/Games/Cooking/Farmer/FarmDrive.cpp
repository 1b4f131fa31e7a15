#include "Brastel/Animation/Games/Cooking/Farmer/FarmDrive.h"

#include "Platform/Device/MousePointer.h"

namespace Brastel {
namespace {

constexpr double DRIVE_SECONDS = 1;

}   // namespace

void FarmDrive::Drive(Ref<DisplayObject> vehicle, Callback onDone) {
    vehicle_ = std::move(vehicle);
    width_ = vehicle_->width();
    height_ = vehicle_->height();
    onDone_ = std::move(onDone);
    field_.visit.screen().AddChild(vehicle_);
    DriveIn();
}

void FarmDrive::DriveIn() {
    vehicle_->SetPosition({-width_, field_.wheelLine(currentRow_) - height_});
    field_.visit.animator().Animate(*vehicle_, DRIVE_SECONDS).X(StartX()).OnComplete(field_.visit.Bind([this] {
        Started();
        touches_.Listen(*vehicle_);
    }));
}

/// Of several fingers on it the latest leads, so that one that rests there does not hold it up.
void FarmDrive::Touched(const TouchEvent& event) {
    if (event.TouchOn(*vehicle_))
        MousePointer::Show(MousePointer::Form::BUTTON);
    if (const Touch* const began = event.TouchOn(*vehicle_, TouchPhase::BEGAN))
        finger_ = began->id;

    const Touch* const touch = finger_ ? event.TouchWithId(*finger_) : nullptr;
    const bool isLifted = touch && touch->phase == TouchPhase::ENDED;
    if (isLifted || (touch && touch->phase == TouchPhase::MOVED))
        if (const double step = touch->position.x - touch->previousPosition.x; step > 0)
            Shift(step);
    if (!touch || isLifted)
        finger_.reset();
    if (IsAtTheEnd(isLifted))
        DriveOut();
}

void FarmDrive::DriveOut() {
    touches_.StopListening();
    finger_.reset();
    Leaving();
    field_.visit.animator()
        .Animate(*vehicle_, DRIVE_SECONDS)
        .X(field_.visit.stageWidth())
        .OnComplete(field_.visit.Bind([this] { RowCompleted(); }));
}

void FarmDrive::RowCompleted() {
    if (currentRow_ + 1 < FarmRules::NUM_FARMING_ROWS) {
        ++currentRow_;
        return DriveIn();
    }
    std::exchange(vehicle_, nullptr)->RemoveFromParent();
    Completed();
    CallOnce(onDone_);
}

}   // namespace Brastel
