#include "ColoringApp/SceneInfra/TouchTracker.h"

#include "Platform/Device/Application.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace ColoringApp {

namespace {

constexpr double TAP_TOLERANCE = 30.0 / 768;   // of the stage's shorter side
constexpr double REST_TOLERANCE = 0.5;         // of that: nobody holds a finger quite still
constexpr double PINCH_SECONDS = 1;            // a finger that rests for longer does not pinch on

double TapTolerance() {
    const Stage& stage = Application::instance().stage();
    return TAP_TOLERANCE * std::min(stage.width(), stage.height());
}

double SecondsSince(double time) {
    return Application::instance().now() - time;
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

void TouchTracker::StopTracking() {
    fingers_.clear();
    touches_.StopListening();
    sprite_ = nullptr;
}

void TouchTracker::QuadTouched(const TouchEvent& event) {
    std::vector<Touch> touches = event.TouchesOn(*drawingQuad_);
    std::erase_if(touches, [](const Touch& touch) { return touch.phase == TouchPhase::HOVER; });

    if (!drawingQuad_->stage())   // it was taken from under the fingers, which is no tap
        return fingers_.clear();
    TellOfLongTouch(touches);   // from here on any callback may stop us: then there are no fingers any more
    if (!fingers_.empty() && isMoveEventCallbackEnabled_ && moveEventCallback_)
        moveEventCallback_();
    LetFingersGo(touches);
    FollowFingers(touches);
    Act(touches);
    for (const Touch& touch : touches)
        if (touch.phase == TouchPhase::BEGAN && sprite_)
            FingerCame(touch, touches);
}

bool TouchTracker::isLong(const Finger& finger) {
    return SecondsSince(finger.beginTime) * 1000 > LONG_TOUCH_MELISECONDS;
}

void TouchTracker::TellOfLongTouch(const std::vector<Touch>& touches) {
    const Fingers acting = ActingFingers();
    if (!longTouchHandler_ || acting.size() != 1)
        return;
    const Finger& finger = acting[0];
    const Touch* touch = TouchWithId(touches, finger.id);
    if (touch && touch->phase != TouchPhase::STATIONARY && isLong(finger) && !finger.isSpent)
        longTouchHandler_(touch->position.x, touch->position.y);
}

void TouchTracker::LetFingersGo(const std::vector<Touch>& touches) {
    for (Finger finger : std::vector(fingers_)) {
        const Touch* touch = TouchWithId(touches, finger.id);
        if (touch && touch->phase != TouchPhase::ENDED)
            continue;
        if (finger.isActing && !finger.isSpent)
            DrawWay(finger);
        if (std::erase_if(fingers_, [&](const Finger& other) { return other.id == finger.id; }) == 0)
            return;
        const Point place = touch ? touch->position : finger.position;
        if (finger.isTap && !(touch && (touch->isCancelled || touch->isHolding))) {
            for (Finger& other : fingers_)
                if (isLong(other))   // it only holds the tablet
                    other.isActing = other.isTap = false;
            onClick_(place.x, place.y);
        } else if (!isLongTouchMoveEnabled_) {
            onMove_(place.x, place.y, place.x, place.y);
        }
    }
}

// ---- who acts, and who holds the tablet ----

TouchTracker::Fingers TouchTracker::ActingFingers() {
    Fingers acting;
    std::ranges::copy_if(fingers_, std::back_inserter(acting), &Finger::isActing);
    return acting;
}

/// Whether another finger that came now would join this one.
bool TouchTracker::maybePinches(const Finger& finger) const {
    if (finger.isSpent)   // the other may only have been lifted for a moment
        return SecondsSince(std::max(finger.beginTime, finger.moveTime)) < PINCH_SECONDS;
    const bool hasSetOut = isDrawing(finger) && finger.moveTime > finger.beginTime;
    return !isLong(finger) && !hasSetOut;
}

void TouchTracker::FingerCame(const Touch& touch, const std::vector<Touch>& touches) {
    const bool isHand = std::ranges::count_if(fingers_, std::not_fn(isLong)) > 1;
    const Fingers acting = ActingFingers();
    const bool joins = acting.size() == 1 && maybePinches(acting[0]);
    const bool isActing = joins || MakeWay();
    if (joins)
        spread_ = Distance(touch.position, TouchWithId(touches, acting[0].get().id)->position);
    fingers_.push_back({.id = touch.id,
                        .beginTime = Application::instance().now(),
                        .position = touch.position,
                        .restPosition = touch.position,
                        .isActing = isActing,
                        .isTap = isButtonClickEnabled_});
    if (isHand)
        for (Finger& finger : fingers_) {
            finger.isActing = finger.isTap = false;
            finger.isSpent = true;
        }
    else if (isActing && !joins && beginHandler_)
        beginHandler_();
}

/// Whoever acts lets another do so, unless it is moving.
bool TouchTracker::MakeWay() {
    const Fingers acting = ActingFingers();
    const auto isMoving = [](const Finger& finger) {
        return SecondsSince(finger.moveTime) * 1000 < LONG_TOUCH_MELISECONDS;
    };
    if (std::ranges::any_of(acting, isMoving))
        return false;
    for (Finger& finger : acting)
        finger.isActing = false;
    return true;
}

/// One that held the tablet may set out, such as a stroke that had paused.
void TouchTracker::FollowFingers(const std::vector<Touch>& touches) {
    for (Finger& finger : fingers_) {
        const Point place = TouchWithId(touches, finger.id)->position;
        if (Distance(place, finger.restPosition) > REST_TOLERANCE * tapTolerance_) {
            finger.restPosition = place;
            finger.moveTime = Application::instance().now();
        }
    }
    for (Finger& finger : fingers_) {
        const Touch& touch = *TouchWithId(touches, finger.id);
        const Point distance = touch.position - finger.position;
        if (std::max(std::abs(distance.x), std::abs(distance.y)) <= tapTolerance_)
            continue;
        finger.isTap = false;
        if (finger.isActing || finger.isSpent)
            continue;
        finger.isActing = MakeWay() || BeginsPinch(touch, touches);
        if (!finger.isActing)
            finger.position = touch.position;
    }
}

/// Two that set out together do. A palm slides along with the hand, and a thumb takes a new hold later.
bool TouchTracker::BeginsPinch(const Touch& touch, const std::vector<Touch>& touches) {
    const Fingers acting = ActingFingers();
    if (acting.size() != 1 || SecondsSince(fingers_.back().beginTime) > PINCH_SECONDS)
        return false;
    const Touch& other = *TouchWithId(touches, acting[0].get().id);
    const Point way = touch.position - touch.previousPosition;
    const Point otherWay = other.position - other.previousPosition;
    return way.x * otherWay.x + way.y * otherWay.y < 0;
}

// ---- what they do ----

void TouchTracker::Act(const std::vector<Touch>& touches) {
    const Fingers acting = ActingFingers();
    const auto touchOf = [&](const Finger& finger) -> const Touch& { return *TouchWithId(touches, finger.id); };
    const auto hasMoved = [&](const Finger& finger) { return touchOf(finger).phase == TouchPhase::MOVED; };
    if (std::ranges::none_of(acting, hasMoved))
        return;
    const auto isSpreading = [&] {   // two that tap hardly do so
        const double spread = Distance(touchOf(acting[0]).position, touchOf(acting[1]).position);
        return spread < tapTolerance_ ||   // of a mouse's wheel: no two fingers lie so close together
               std::abs(spread - spread_) > REST_TOLERANCE * tapTolerance_;
    };
    const bool isSurelyPinch = acting.size() == 2 && isSpreading();
    if (std::ranges::all_of(acting, &Finger::isTap) && !isSurelyPinch)
        return;
    for (Finger& finger : fingers_)
        finger.isTap = false;
    if (acting.size() == 2) {
        for (Finger& finger : acting)
            finger.isSpent = true;
        Pinch(touchOf(acting[0]), touchOf(acting[1]));
    } else if (Finger& finger = acting[0]; !finger.isSpent) {
        MoveOneFinger(finger, touchOf(finger));
    }
}

bool TouchTracker::isDrawing(const Finger& finger) const {
    return !isSpriteMoveEnabled_ || (isLongTouchMoveEnabled_ && isLong(finger));
}

void TouchTracker::MoveOneFinger(Finger& finger, const Touch& touch) {
    if (isDrawing(finger)) {
        finger.way.insert(finger.way.end(), touch.way.begin(), touch.way.end());
        if (!maybePinches(finger))   // or each pinch would leave a blot, since no finger comes down quite still
            DrawWay(finger);
        return;
    }
    finger.position = touch.position;
    if (longTouchHandler_ && isLong(finger))
        return;
    finger.beginTime = Application::instance().now();
    sprite_->SetPosition(sprite_->position() + touch.position - touch.previousPosition);
    if (onTrackedObjectPositionChange_)
        onTrackedObjectPositionChange_();
}

void TouchTracker::DrawWay(Finger& finger) {
    for (const Point to : std::exchange(finger.way, {})) {
        if (fingers_.empty())
            return;   // the owner has stopped us
        const Point from = std::exchange(finger.position, to);
        onMove_(to.x, to.y, from.x, from.y);
    }
}

/// What lay under the middle between the two fingers stays there.
void TouchTracker::Pinch(const Touch& a, const Touch& b) {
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

}   // namespace ColoringApp
