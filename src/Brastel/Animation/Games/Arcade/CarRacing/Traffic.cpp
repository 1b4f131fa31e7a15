/*
 * Sends cars, obstacles and a coin down the road and tells whether the player touches them. Cars
 * and obstacles form one chain, in which the next is released when the last has left the stage;
 * the coin has a chain of its own. Obstacles and coin are moved by Step, cars by tweens on the
 * race clock, so both must advance together. Closing the road ends each chain at its next release.
 */
#include "Brastel/Animation/Games/Arcade/CarRacing/Traffic.h"

#include "Platform/Core/Random.h"

#include <cmath>

namespace Brastel::CarRacing {

Traffic::Traffic(Visit& visit, Animator& clock, GameAtlas& atlas, const CarRacingActivity::Sounds& sounds,
                 Image& player, std::vector<Ref<Image>> others, double stageHeightTime)
    : visit_(visit),
      clock_(clock),
      sounds_(sounds),
      player_(player),
      stageHeightTime_(stageHeightTime),
      waitingCars_(std::move(others)),
      coin_(NewCentred(atlas.Get("coin_anim_1"), visit.scale())) {
    coin_->SetName("road_coin");
    for (const Ref<Texture>& texture : atlas.Frames("obs_"))
        obstacles_.push_back(NewCentred(texture, visit.scale()));
    clock_.DelayCall([this] { ReleaseElement(); }, 1);
    clock_.DelayCall([this] { ReleaseCoin(); }, RandomBetween(0, 4));
}

Ref<Image> Traffic::NewCentred(Ref<Texture> texture, double scale) {
    const Ref<Image> image = Create<Image>(std::move(texture));
    image->AlignPivot(0.5, 0.5);
    image->SetScale(scale);
    return image;
}

void Traffic::ReleaseElement() {
    if (isClosed_)
        return;
    // Without other cars the road still fills, with obstacles alone.
    if (RandomChance(0.5) && !waitingCars_.empty())
        return ReleaseCar();
    obstacle_ = RandomElement(obstacles_);
    PutOnRoad(obstacle_, -2 * obstacle_->height());
}

void Traffic::ReleaseCar() {
    // The car stays in the list and can be drawn again; only one is under way at a time, so its
    // image is free by then.
    car_ = RandomElement(waitingCars_);
    PutOnRoad(car_, -car_->height() / 2);
    // Of ten cars about five sound their own horn, three are honked at by the player, and two pass
    // in silence.
    if (const double chance = RandomNumber(); chance > 0.2)
        Honk(chance > 0.5 ? *car_ : player_);
    const double end = visit_.stageHeight() + car_->height() / 2;
    // The time grows with the distance, so a car queued higher up is no faster. At a factor of 2,
    // 1200 units on a stage of 1000 at 2 seconds take 4.8, half the speed of the road.
    const double seconds = RandomBetween(2, 2.4) * (end - car_->y()) / visit_.stageHeight() * stageHeightTime_;
    clock_.Animate(*car_, seconds).Y(end).OnComplete([this] {
        // Cleared before the next release, which may set car_ again.
        std::exchange(car_, nullptr)->RemoveFromParent();
        ReleaseElement();
    });
}

void Traffic::ReleaseCoin() {
    if (isClosed_)
        return;
    coin_->SetVisible(true);
    PutOnRoad(coin_, -2 * coin_->height());
}

/// It keeps its distance from whatever is still waiting above the screen.
void Traffic::PutOnRoad(const Ref<Image>& object, double y) {
    // With y at -100 and the last object at -150 and 80 high, the new one goes to -330.
    if (lastReleased_ && lastReleased_->y() < 0)
        y += lastReleased_->y() - lastReleased_->height();
    object->SetPosition({Lanes(visit_)[RandomIndex(2)], y});
    // The coin goes to the bottom of the street, so that cars drive over it; everything else goes
    // on top.
    player_.parent()->AddChild(object, object == coin_ ? 0 : player_.parent()->childCount());
    lastReleased_ = object;
}

void Traffic::Honk(const Image& car) {
    if (const auto own = sounds_.ofCar.find(car.name()); own != sounds_.ofCar.end())
        visit_.sounds().Play(own->second);
    else
        clock_.DelayCall([this] { visit_.sounds().PlayOneOf(sounds_.ofStreet); }, 1);
}

bool Traffic::Touches(const Image& object) const {
    const auto [left, right] = Lanes(visit_);
    const double dx = std::abs(object.x() - player_.x());
    // An object exactly one lane away cannot touch, even if the pictures are wide enough to
    // overlap. During a lane change the distance is smaller and the test below decides.
    if (!object.parent() || !object.visible() || dx == right - left)
        return false;
    const double reach = player_.scaleX() * 0.95;
    // A centred pivot is half the size, so the two pivots add up to the distance at which the
    // pictures meet; 0.95 forgives a slight graze.
    return dx < reach * (player_.pivotX() + object.pivotX()) &&
           std::abs(object.y() - player_.y()) < reach * (player_.pivotY() + object.pivotY());
}

bool Traffic::isCrashing() const {
    return (car_ && Touches(*car_)) || (obstacle_ && Touches(*obstacle_));
}

std::optional<Point> Traffic::CollectCoin() {
    if (!Touches(*coin_))
        return std::nullopt;
    // Hidden, it no longer passes Touches, so it is counted once.
    coin_->SetVisible(false);   // it rolls on unseen, and the next one comes when it has left
    return coin_->position();
}

void Traffic::Step(double dy) {
    const auto hasLeft = [this](const Ref<Image>& object) {
        return object && object->parent() && object->y() - object->height() / 2 > visit_.stageHeight();
    };
    if (hasLeft(obstacle_)) {
        std::exchange(obstacle_, nullptr)->RemoveFromParent();
        ReleaseElement();
    }
    if (hasLeft(coin_)) {
        coin_->RemoveFromParent();
        ReleaseCoin();
    }
    // The moving car is missing here, as its tween moves it. The coin has no parent before its
    // first release or after the road has closed.
    for (const Ref<Image>& object : {obstacle_, coin_})
        if (object && object->parent())
            object->SetY(object->y() + dy);
}

}   // namespace Brastel::CarRacing
