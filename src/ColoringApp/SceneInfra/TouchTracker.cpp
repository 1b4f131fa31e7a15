#include "ColoringApp/SceneInfra/TouchTracker.h"

#include "Platform/Device/Application.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace ColoringApp {

namespace {

constexpr double TAP_TOLERANCE = 30.0 / 768;   // of the stage's shorter side
constexpr double REST_TOLERANCE = 0.5;         // of that: nobody holds a finger quite still
constexpr double TOGETHER_SECONDS = 0.5;       // fingers that come within this time belong together
constexpr double LONGEST_REST_SECONDS = 1;     // of a finger that still takes part in a pinch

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
    ForgetFingers();
    sprite_ = sprite;
    if (drawingQuad_)
        touches_.Listen(*drawingQuad_);
}

void TouchTracker::ForgetFingers() {
    fingers_.clear();
    resting_ = std::nullopt;
}

void TouchTracker::QuadTouched(const TouchEvent& event) {
    std::vector<Touch> touches = event.TouchesOn(*drawingQuad_);
    std::erase_if(touches, [](const Touch& touch) { return touch.phase == TouchPhase::HOVER; });

    if (!drawingQuad_->stage()) {   // it was taken from under the finger, which is no tap
        longTouchInProgress_ = false;
        return ForgetFingers();
    }
    FollowFingers(touches);
    WakeRestingFinger();
    if (fingers_.size() == 1 && isLong())
        TellOfLongTouch(touches);
    if (!fingers_.empty())   // the owner may have stopped us
        ContinueGesture(touches);
    const auto isDown = [](const Touch& touch) { return touch.phase != TouchPhase::ENDED; };
    for (const Touch& touch : touches)
        if (touch.phase == TouchPhase::BEGAN && sprite_)
            FingerCame(touch, std::ranges::count_if(touches, isDown) == 1);
}

void TouchTracker::FollowFingers(const std::vector<Touch>& touches) {
    const auto follow = [&](Finger& finger) {
        const Touch* touch = TouchWithId(touches, finger.id);
        if (!touch || touch->phase == TouchPhase::ENDED)
            return false;
        finger.position = touch->position;
        if (Distance(finger.position, finger.restPosition) > REST_TOLERANCE * tapTolerance_) {
            finger.restPosition = finger.position;
            finger.restsSince = Application::instance().now();
        }
        return true;
    };
    std::ranges::for_each(fingers_, follow);
    if (resting_ && !follow(*resting_))
        resting_ = std::nullopt;
}

bool TouchTracker::HasStrayed(const Finger& finger) const {
    const Point distance = finger.position - finger.beginPosition;
    return std::max(std::abs(distance.x), std::abs(distance.y)) > tapTolerance_;
}

bool TouchTracker::isResting(const Finger& finger) {
    return Application::instance().now() - finger.restsSince > TOGETHER_SECONDS;
}

// ---- fingers that come ----

void TouchTracker::FingerCame(const Touch& touch, bool isAlone) {
    const double now = Application::instance().now();
    if (fingers_.size() == 2 && isResting(fingers_[0]) && isResting(fingers_[1]))
        ForgetFingers();   // both only hold the tablet
    const bool isOfHand = !isAlone && now - lastHandTime_ < TOGETHER_SECONDS;
    if (isOfHand || (fingers_.size() == 2 && now - fingers_[0].beginTime < TOGETHER_SECONDS)) {
        lastHandTime_ = now;
        if (!isOfHand) {
            isButtonClickPossible_ = false;
            HandleTouchStop(fingers_[0].id, fingers_[0].position);
        }
        return ForgetFingers();
    }
    const Finger finger{touch.id, now, touch.position, touch.position, touch.position, now};
    if (fingers_.size() < 2 && !Joins(finger))
        BeginGesture(finger);
}

/// Whether it does not begin anything by itself.
bool TouchTracker::Joins(const Finger& newcomer) {
    const double now = newcomer.beginTime;
    if (fingers_.empty()) {   // one that was lifted out of a pinch may come back
        if (!resting_ || now - lastPinchTime_ > TOGETHER_SECONDS || now - resting_->restsSince > LONGEST_REST_SECONDS)
            return false;
        fingers_ = {*resting_, newcomer};
        resting_ = std::nullopt;
        isButtonClickPossible_ = false;
        return true;
    }
    Finger& first = fingers_[0];
    if (!isResting(first) && (now - first.beginTime < TOGETHER_SECONDS || !isDrawing())) {
        isButtonClickPossible_ &= now > first.beginTime;
        fingers_.push_back(newcomer);
        return true;
    }
    first.beginPosition = first.position;
    first.wasDrawing = first.restsSince > first.beginTime;
    const bool isPushedAside = isResting(first);
    resting_ = isPushedAside ? first : newcomer;
    return !isPushedAside;
}

/// Two that set out together pinch after all, though one had rested. And whoever had only paused draws on.
void TouchTracker::WakeRestingFinger() {
    if (!resting_ || fingers_.size() != 1 || !HasStrayed(*resting_))
        return;
    Finger& acting = fingers_[0];
    const double togetherSince = std::max(acting.beginTime, resting_->beginTime);
    const double spread = Distance(acting.position, resting_->position) -
                          Distance(acting.beginPosition, resting_->beginPosition);   // none when a whole hand slides
    if (!HasStrayed(acting) && resting_->wasDrawing) {
        std::swap(acting, *resting_);
        isButtonClickPossible_ = false;
        if (isDrawing())
            onMove_(acting.position.x, acting.position.y, acting.beginPosition.x, acting.beginPosition.y);
    } else if (HasStrayed(acting) && std::abs(spread) > tapTolerance_ &&
               Application::instance().now() - togetherSince < TOGETHER_SECONDS) {
        fingers_.push_back(*std::exchange(resting_, std::nullopt));
        isButtonClickPossible_ = false;
    }
}

void TouchTracker::BeginGesture(const Finger& finger) {
    fingers_ = {finger};
    if (resting_)
        resting_->beginPosition = resting_->position;
    isButtonClickPossible_ = isButtonClickEnabled_;
    longTouchInProgress_ = false;
    touchBeginTime_ = finger.beginTime;
    if (beginHandler_)
        beginHandler_();
}

// ---- what they do ----

bool TouchTracker::isLong() const {
    return (Application::instance().now() - touchBeginTime_) * 1000 > LONG_TOUCH_MELISECONDS;
}

void TouchTracker::TellOfLongTouch(const std::vector<Touch>& touches) {
    const Touch* touch = TouchWithId(touches, fingers_.front().id);
    if (!touch || touch->phase == TouchPhase::STATIONARY || !longTouchHandler_)
        return;
    longTouchInProgress_ = true;
    longTouchHandler_(touch->position.x, touch->position.y, touch->previousPosition.x, touch->previousPosition.y);
}

void TouchTracker::ContinueGesture(const std::vector<Touch>& touches) {
    if (isMoveEventCallbackEnabled_ && moveEventCallback_)
        moveEventCallback_();

    bool hasMoved = false;
    for (const Finger& finger : std::vector(fingers_)) {   // none any more when a callback has stopped the tracker
        const Touch* touch = TouchWithId(touches, finger.id);
        if (!touch || touch->phase == TouchPhase::ENDED) {
            longTouchInProgress_ = false;
            isButtonClickPossible_ &= !touch || !touch->isCancelled;
            HandleTouchStop(finger.id, touch ? touch->position : finger.position);
            if (fingers_.empty())
                return;
            continue;
        }
        hasMoved |= touch->phase == TouchPhase::MOVED;
        isButtonClickPossible_ &= !HasStrayed(finger);
    }
    if (!hasMoved || isButtonClickPossible_ || !sprite_ || fingers_.empty())
        return;
    if (fingers_.size() == 1)
        MoveOneFinger(*TouchWithId(touches, fingers_[0].id));
    else
        Pinch(*TouchWithId(touches, fingers_[0].id), *TouchWithId(touches, fingers_[1].id));
}

void TouchTracker::MoveOneFinger(const Touch& touch) {
    if (isDrawing()) {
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
    lastPinchTime_ = Application::instance().now();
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

/// Of two fingers that have only tapped the other one goes on; after a pinch it does nothing by itself.
void TouchTracker::HandleTouchStop(int id, Point position) {
    std::erase_if(fingers_, [&](const Finger& finger) { return finger.id == id; });
    if (!isButtonClickPossible_ && !fingers_.empty())
        resting_ = fingers_[0];
    if (!isButtonClickPossible_)
        fingers_.clear();
    if (resting_)
        resting_->wasDrawing = false;
    if (isButtonClickPossible_)
        onClick_(position.x, position.y);
    else if (!isLongTouchMoveEnabled_)
        onMove_(position.x, position.y, position.x, position.y);
}

void TouchTracker::StopTracking() {
    ForgetFingers();
    touches_.StopListening();
    sprite_ = nullptr;
}

}   // namespace ColoringApp
