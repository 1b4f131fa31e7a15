/*
 * Moves the tools and the pointing hand on the screen. A tool has a bright and a pale picture at
 * the same place; the bright one is dragged, while the pale one stays and marks the way home.
 * Positions on the tool are given as shares of its size, so they follow it wherever it is held.
 */
#include "Brastel/Animation/Games/Care/Doctor/DoctorTools.h"

#include "Brastel/Assets/ImageRect.h"

namespace Brastel {

DoctorTool::DoctorTool(Visit& visit, GameAtlas& atlas, const std::string& name, const Rectangle& place)
    : visit_(visit), on_(atlas.NewImage(name + "_on")), off_(atlas.NewImage(name + "_off")) {
    for (const Ref<Image>& image : {on_, off_}) {
        ImageRect(place.x, place.y, place.width, place.height)
            .InsertImage(*image, 1, ImageRect::HORIZINTAL_CENTER, ImageRect::VETRICAL_BOTTOM);
        image->SetSmoothing(Smoothing::TRILINEAR);
        image->SetTouchable(false);   // so that it hides no tool that is dropped behind it
        visit.screen().AddChild(image);
    }
    Switch(false);
}

void DoctorTool::Switch(bool isOn) {
    on_->SetVisible(isOn);
    off_->SetVisible(!isOn);
}

void DoctorTool::StartTracking(double grip, std::function<void(bool)> onUse) {
    const auto take = [this, grip] {
        // With a grip of 0.2, a tool of 100 by 300 touched at (500, 400) gets its upper left
        // corner at (450, 340).
        on_->SetPosition(tracker_->touchStartPoint - Point{on_->width() / 2, on_->height() * grip});
    };
    tracker_.emplace(take, visit_.Bind([onUse] { onUse(true); }), visit_.Bind([onUse] { onUse(false); }));
    tracker_->staysWhenTapped = true;
    tracker_->StartTracking(on_);
}

void DoctorTool::Return(Callback onBack) {
    // Needs an earlier StartTracking, as the tracker does not exist before. It is stopped but not
    // reset, because this can be called from inside the tracker's own callback.
    tracker_->StopTracking();
    visit_.animator().Animate(*on_, RETURN_SECONDS).MoveTo(off_->x(), off_->y()).OnComplete([this, onBack] {
        Switch(false);
        onBack();
    });
}

Point DoctorTool::PointAt(double across, double down) const {
    return on_->position() + Point{across * on_->width(), down * on_->height()};
}

Rectangle DoctorTool::Head(double height) const {
    return {on_->x(), on_->y(), on_->width(), height * on_->height()};
}

Rectangle DoctorTool::Tip(double width, double height) const {
    // The rectangle is centred on the lower left corner, so half its width lies outside the
    // picture. For a tool of 100 by 200 at (0, 0), Tip(0.8, 0.3) gives (-40, 170) with a size of
    // 80 by 60.
    const Point corner = PointAt(-width / 2, 1 - height / 2);
    return {corner.x, corner.y, width * on_->width(), height * on_->height()};
}

// ---- the hint ----

void DoctorHint::Show(Point start, Point target, std::optional<Point> secondTarget) {
    RemoveHandHint();
    hand_ = visit_.screen().AddImage(atlas_.Get("help_hand"), start);
    hand_->SetScale(0.5 * visit_.scale());
    hand_->SetRotation(PI / 4);
    // It starts on top of the tool and would otherwise catch the finger meant for it.
    hand_->SetTouchable(false);
    Move(start, target, secondTarget);
}

// Each round ends by calling this again: 3 seconds to the target, plus 1 more if there is a second
// one.
void DoctorHint::Move(Point start, Point target, std::optional<Point> secondTarget) {
    const Callback again = [=, this] { Move(start, target, secondTarget); };
    const Callback goOn = [=, this] {
        visit_.animator().Animate(*hand_, 1).MoveTo(secondTarget->x, secondTarget->y).OnComplete(again);
    };
    hand_->SetPosition(start);
    visit_.animator().Animate(*hand_, 3).MoveTo(target.x, target.y).OnComplete(secondTarget ? goOn : again);
}

void DoctorHint::RemoveHandHint() {
    // Called at every move of a tool, so the second call must find nothing to do. The tweens have
    // to go too, since their callbacks would use the emptied hand_.
    if (const Ref<Image> hand = std::exchange(hand_, nullptr)) {
        visit_.animator().RemoveTweensOf(*hand);
        hand->RemoveFromParent();
    }
}

}   // namespace Brastel
