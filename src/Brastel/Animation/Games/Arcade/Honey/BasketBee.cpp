#include "Brastel/Animation/Games/Arcade/Honey/BasketBee.h"

#include "Brastel/Animation/Games/Arcade/Honey/HoneySky.h"
#include "Brastel/Animation/Games/Shared/Explosion.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/Touch.h"

#include <algorithm>

namespace Brastel {

BasketBee::BasketBee(Visit& visit, GameAtlas& atlas, std::function<void(Side)> onSideTouched)
    : visit_(visit),
      onSideTouched_(std::move(onSideTouched)),
      leftZone_(AddZone(0)),
      rightZone_(AddZone(visit.stageWidth() / 2)),
      clip_(visit.NewClip(atlas.Frames("bee_new_"), Insect::FRAMES_PER_SECOND)) {
    clip_->SetName("basket_bee");
    clip_->Stop();
    SetDesignSize(visit, *clip_, 215, 256);
    clip_->SetPosition({rightmostX() / 2, visit.stageHeight() - clip_->height()});
    visit.screen().AddChild(clip_);
    visit.OnTouches([this](const TouchEvent& event) { Touched(event); });
    visit.EachStep([this] { Step(); });
}

Ref<DisplayObject> BasketBee::AddZone(double x) {
    const Ref<Quad> zone = Create<Quad>(visit_.stageWidth() / 2, 0.8 * visit_.stageHeight());
    zone->SetPosition({x, 0.2 * visit_.stageHeight()});
    zone->SetAlpha(0);
    visit_.screen().AddChild(zone);
    return zone;
}

void BasketBee::SetSteerable(bool isSteerable) {
    if (std::exchange(isSteerable_, isSteerable) == isSteerable)
        return;
    isDragged_ = false;
    isSteerable ? drag_.StartTracking(clip_, 0, rightmostX()) : drag_.StopTracking();
}

void BasketBee::Touched(const TouchEvent& event) {
    for (const Touch& touch : event.touches()) {
        const DisplayObject* const target = touch.target.get();
        if (touch.phase == TouchPhase::BEGAN && (target == leftZone_.get() || target == rightZone_.get()))
            fingers_[touch.id] = target == leftZone_.get() ? LEFT : RIGHT;
        const auto finger = fingers_.find(touch.id);
        if (finger == fingers_.end())
            continue;
        if (isSteerable_)
            onSideTouched_(finger->second);
        if (touch.phase == TouchPhase::ENDED)
            fingers_.erase(finger);
    }
}

void BasketBee::Step() {
    const auto isPressed = [this](Side side) {
        return isSteerable_ &&
               std::ranges::any_of(fingers_, [side](const auto& finger) { return finger.second == side; });
    };
    const int direction = isPressed(RIGHT) - isPressed(LEFT);
    if ((direction == RIGHT && clip_->x() < rightmostX()) || (direction == LEFT && clip_->x() >= 0))
        clip_->SetX(clip_->x() + direction * 8 * visit_.scaleX());   // as long across on every screen
    if (isDragged_ || isPressed(LEFT) || isPressed(RIGHT))
        clip_->Play();
    else
        clip_->Stop();
}

}   // namespace Brastel
