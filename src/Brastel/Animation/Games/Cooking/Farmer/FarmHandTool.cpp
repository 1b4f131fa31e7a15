#include "Brastel/Animation/Games/Cooking/Farmer/FarmHandTool.h"

namespace Brastel {
namespace {

constexpr double FLY_IN_SECONDS = 1.5;
constexpr double FLY_BACK_SECONDS = 2;

}   // namespace

FarmHandTool::FarmHandTool(Visit& visit, Point button, Callback onDrag)
    : visit_(visit), button_(button), onDrag_(visit.Bind(std::move(onDrag))) {}

void FarmHandTool::FlyIn(Ref<Image> picture, Point restingPlace) {
    picture_ = std::move(picture);
    visit_.animator().Animate(*picture_, FLY_IN_SECONDS).ScaleTo(picture_->scale());
    flight_ = Ref(visit_.animator().Animate(*picture_, FLY_IN_SECONDS).MoveTo(restingPlace.x, restingPlace.y));
    picture_->SetScale(0);
    picture_->SetPosition(button_);
    tracker_.StartTracking(picture_);
}

/// Caught on its way, it stays in the finger and only goes on growing.
void FarmHandTool::Taken() {
    visit_.animator().Remove(flight_);
    onDrag_();
}

void FarmHandTool::FlyBack() {
    tracker_.StopTracking();
    picture_->SetTouchable(false);
    visit_.animator().RemoveTweensOf(*picture_);
    visit_.animator()
        .Animate(*picture_, FLY_BACK_SECONDS)
        .MoveTo(button_.x, button_.y)
        .ScaleTo(0)
        .OnComplete([&picture = *picture_] { picture.RemoveFromParent(); });
}

}   // namespace Brastel
