#include "ColoringApp/SceneInfra/TouchTracker.h"

#include "Platform/Device/Application.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace ColoringApp {

namespace {

constexpr double TAP_TOLERANCE = 30.0 / 768;   // of the stage's shorter side

double TapTolerance() {
    const Stage& stage = Application::instance().stage();
    return TAP_TOLERANCE * std::min(stage.width(), stage.height());
}

const Touch* TouchWithId(const std::vector<Touch>& touches, int id) {
    const auto found = std::ranges::find(touches, id, &Touch::id);
    return found == touches.end() ? nullptr : &*found;
}

}   // namespace

TouchTracker::TouchTracker(DisplayObject& drawingQuad, PointCallback onClick, MoveCallback onMove,
                           Callback moveEventCallback, Callback onTrackedObjectPositionChange)
    : tapTolerance_(TapTolerance()),
      drawingQuad_(drawingQuad),
      onClick_(std::move(onClick)),
      onMove_(std::move(onMove)),
      moveEventCallback_(std::move(moveEventCallback)),
      onTrackedObjectPositionChange_(std::move(onTrackedObjectPositionChange)) {}

void TouchTracker::StartTracking(DisplayObject& sprite) {
    fingers_.clear();
    sprite_ = sprite;
    if (drawingQuad_)
        touches_.Listen(*drawingQuad_);
}

void TouchTracker::QuadTouched(const TouchEvent& event) {
    std::vector<Touch> touches = event.TouchesOn(*drawingQuad_);
    std::erase_if(touches, [](const Touch& touch) { return touch.phase == TouchPhase::HOVER; });
    const std::size_t previousCount = std::exchange(touchesCount_, touches.size());

    if (!drawingQuad_->stage()) {   // it was taken from under the finger, which is no tap
        longTouchInProgress_ = false;
        return fingers_.clear();
    }
    if (fingers_.empty())
        return BeginGesture(std::move(touches));
    if (previousCount == 1 && isLong())
        TellOfLongTouch(touches);
    if (!fingers_.empty())   // the owner may have stopped us
        ContinueGesture(touches);
}

void TouchTracker::BeginGesture(std::vector<Touch> touches) {
    std::erase_if(touches, [](const Touch& touch) { return touch.phase != TouchPhase::BEGAN; });
    if (touches.empty() || touches.size() > 2)
        return;
    for (const Touch& touch : touches)
        fingers_.push_back({touch.id, touch.position});
    isButtonClickPossible_ = isButtonClickEnabled_ && touches.size() == 1;
    touchBeginTime_ = Application::instance().now();
    if (beginHandler_)
        beginHandler_();
}

bool TouchTracker::isLong() const {
    return (Application::instance().now() - touchBeginTime_) * 1000 > LONG_TOUCH_MELISECONDS;
}

void TouchTracker::TellOfLongTouch(const std::vector<Touch>& touches) {
    const Touch* touch = TouchWithId(touches, fingers_.front().id);
    if (!touch || !longTouchHandler_)
        return;
    longTouchInProgress_ = true;
    longTouchHandler_(touch->position.x, touch->position.y);
}

void TouchTracker::ContinueGesture(const std::vector<Touch>& touches) {
    if (touches.size() > 2)
        return fingers_.clear();
    if (touches.size() == 2 && fingers_.size() == 1) {
        const Touch& joining = touches[touches[0].id == fingers_[0].id ? 1 : 0];
        fingers_.push_back({joining.id, joining.position});
        isButtonClickPossible_ = false;
    }
    if (isMoveEventCallbackEnabled_ && moveEventCallback_)
        moveEventCallback_();

    bool hasMoved = false;
    for (const Finger& finger : fingers_) {   // none any more when a callback has stopped the tracker
        const Touch* touch = TouchWithId(touches, finger.id);
        if (touch && touch->isCancelled)
            return fingers_.clear();
        if (!touch || touch->phase == TouchPhase::ENDED) {
            longTouchInProgress_ = false;
            return HandleTouchStop(touch ? touch->position : finger.beginPosition);
        }
        if (touch->phase != TouchPhase::MOVED)
            continue;
        hasMoved = true;
        const Point distance = touch->position - finger.beginPosition;
        if (std::max(std::abs(distance.x), std::abs(distance.y)) > tapTolerance_)
            isButtonClickPossible_ = false;
    }
    if (!hasMoved || isButtonClickPossible_ || !sprite_)
        return;
    if (fingers_.size() == 1)
        MoveOneFinger(*TouchWithId(touches, fingers_[0].id));
    else
        Pinch(*TouchWithId(touches, fingers_[0].id), *TouchWithId(touches, fingers_[1].id));
}

void TouchTracker::MoveOneFinger(const Touch& touch) {
    if (!isSpriteMoveEnabled_ || (isLongTouchMoveEnabled_ && isLong())) {
        Point from = touch.previousPosition;
        for (const Point to : touch.way) {
            if (fingers_.empty())
                return;   // the owner has stopped us
            onMove_(to.x, to.y, from.x, from.y);
            from = to;
        }
        return;
    }
    if (longTouchInProgress_)
        return;
    touchBeginTime_ = Application::instance().now();
    sprite_->SetPosition(sprite_->position() + touch.position - touch.previousPosition);
    if (onTrackedObjectPositionChange_)
        onTrackedObjectPositionChange_();
}

/// What lay under the middle between the two fingers stays there.
void TouchTracker::Pinch(const Touch& a, const Touch& b) {
    longTouchInProgress_ = false;
    const double previousDistance = Distance(a.previousPosition, b.previousPosition);
    const double distance = Distance(a.position, b.position);
    if (previousDistance == 0 || distance == 0)
        return;
    const double ratio = distance / previousDistance;
    if (!(ratio > 1 ? zoomInEnabled_ : zoomOutEnabled_))
        return;

    const Ref<DisplayObject> sprite = sprite_.Lock();
    const Point previousMiddle = (a.previousPosition + b.previousPosition) * 0.5;
    const Point middle = (a.position + b.position) * 0.5;
    const Point offset = previousMiddle - sprite->position();
    const double previousScaleX = sprite->scaleX();
    const double previousScaleY = sprite->scaleY();
    sprite->SetScaleX(previousScaleX * ratio);
    sprite->SetScaleY(previousScaleY * ratio);
    if (scaleHandler_)
        scaleHandler_(sprite->scaleX(), ratio);
    if (!userControlsZoom_ && (sprite->scaleX() < 1 || sprite->scaleY() < 1))
        sprite->SetScale(1);
    sprite->SetPosition({middle.x - offset.x * sprite->scaleX() / previousScaleX,
                         middle.y - offset.y * sprite->scaleY() / previousScaleY});
    if (onTrackedObjectPositionChange_)
        onTrackedObjectPositionChange_();
}

void TouchTracker::HandleTouchStop(Point position) {
    fingers_.clear();
    if (isButtonClickPossible_)
        onClick_(position.x, position.y);
    else if (!isLongTouchMoveEnabled_)
        onMove_(position.x, position.y, position.x, position.y);
}

void TouchTracker::StopTracking() {
    fingers_.clear();
    touches_.StopListening();
    sprite_ = nullptr;
}

}   // namespace ColoringApp
