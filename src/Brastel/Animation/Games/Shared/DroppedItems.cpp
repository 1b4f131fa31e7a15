/*
 * Drops a fixed number of items, one per timer tick, and lets each swing down a curved path. Each
 * fall owns its item and its path in falls_, which is also the list of what is in the air. Every
 * end of a fall goes through DroppedItemCompleted, and the game hears that all are done when
 * falls_ and the count of drops to come have both run out.
 */
#include "Brastel/Animation/Games/Shared/DroppedItems.h"

#include "Brastel/Animation/Games/Shared/LaunchSchedule.h"
#include "Platform/Core/Random.h"

namespace Brastel {
namespace {

constexpr LaunchSchedule DROPS{.travelBase = 4.5};
constexpr double AIMED_SHARE = 0.5;
constexpr double IN_SIGHT_AFTER = 0.05;   // of its way

}   // namespace

MotionPath::Curve SwingingFall(Point target, double stageWidth, double stageHeight) {
    // Scales with the stage: 768 wide gives a swing of 100 to 150, 1536 wide gives 200 to 300.
    const double swing = stageWidth * RandomBetween(100, 150) / 768;
    return {.target = target, .control = {target.x + (RandomChance(0.5) ? -swing : swing), stageHeight / 2}};
}

void DroppedItems::Start(int count, double secondsBetween) {
    undroppedCount_ = count;
    dropTimer_ = visit_.Every(secondsBetween, [this] { DropTimerExpired(); });
}

void DroppedItems::DropTimerExpired() {
    if (--undroppedCount_ <= 0)
        dropTimer_->Stop();
    const Ref<Image> item = game_.NewItem();
    const double room = visit_.stageWidth() - item->width();
    item->SetPosition({RandomNumber() * room, -item->height()});
    visit_.screen().AddChild(item);

    // The target lies one item height below the stage, so the item has left the screen before its
    // fall completes.
    const Point target{RandomChance(AIMED_SHARE) ? game_.aimX() : RandomNumber() * room,
                       visit_.stageHeight() + item->height()};
    const auto moved = [this, item, isInSight = std::make_shared<bool>(false)](DisplayObject&, double progress) {
        const Ref<Image> kept = item;   // the game may be the end of this fall
        if (progress > IN_SIGHT_AFTER && !std::exchange(*isInSight, true))
            game_.ItemComesInSight(*kept);
        game_.DroppedItemLocationUpdate(*kept);
    };
    auto path = std::make_unique<MotionPath>(
        visit_.animator(), *item, SwingingFall(target, visit_.stageWidth(), visit_.stageHeight()), DROPS.TravelTime(),
        [this](DisplayObject& fallen) { DroppedItemCompleted(fallen); }, moved);
    path->StartMotion();
    falls_.push_back({item, std::move(path)});
}

std::vector<Ref<Image>> DroppedItems::items() const {
    std::vector<Ref<Image>> items;
    for (const Fall& fall : falls_)
        items.push_back(fall.item);
    return items;
}

void DroppedItems::DroppedItemCompleted(DisplayObject& item) {
    // A second report for the same item finds no entry, so no item counts twice.
    const auto fall = std::ranges::find_if(falls_, [&](const Fall& one) { return &*one.item == &item; });
    if (fall == falls_.end())
        return;
    item.RemoveFromParent();
    falls_.erase(fall);
    // An empty falls_ is not enough: an early hit can clear the air while more drops are still to
    // come.
    if (falls_.empty() && undroppedCount_ <= 0)
        game_.AllItemsCompleted();
}

std::vector<Ref<Image>> DroppedItems::Abandon() {
    if (dropTimer_)
        dropTimer_->Stop();
    // Copied before the clear, which destroys the paths and lets go of the items.
    std::vector<Ref<Image>> abandoned = items();
    falls_.clear();
    return abandoned;
}

}   // namespace Brastel
