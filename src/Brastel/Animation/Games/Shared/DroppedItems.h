#pragma once

#include "Brastel/Animation/Kit/MotionPath.h"
#include "Brastel/Animation/MiniGame/Visit.h"

#include <algorithm>
#include <functional>
#include <memory>
#include <vector>

namespace Brastel {

/// The way down to a target, bent to the left or to the right half way.
MotionPath::Curve SwingingFall(Point target, double stageWidth, double stageHeight);

/// How slowly things are dropped: quicker after each win, slower after each loss. A game keeps it from visit to visit.
class DropDelayRatio {
public:
    double value() const { return tenths_ / 10.0; }
    void Adapt(bool hasWon) { tenths_ = hasWon ? std::max(8, tenths_ - 1) : tenths_ + 1; }

private:
    int tenths_ = 14;
};

/// Things that are dropped at a steady pace and swing down the screen, every other one aimed at the hero.
///
///     stones_.Start(RandomInteger(12, 17), ratio.value() * 0.45);
///     Explode(*this, stone, NewBoom());   // it was hit
///     stones_.DroppedItemCompleted(stone);
class DroppedItems {
public:
    /// A visit that drops things. Each call may complete items, or abandon them all.
    class Game {
    public:
        virtual Ref<Image> NewItem() = 0;                          // in its size
        virtual double aimX() const = 0;                           // the middle of the hero
        virtual void ItemComesInSight(Image& item) = 0;            // once: the moment for its sound
        virtual void DroppedItemLocationUpdate(Image& item) = 0;   // in each step of its fall
        virtual void AllItemsCompleted() = 0;

    protected:
        ~Game() = default;
    };

    DroppedItems(Visit& visit, Game& game) : visit_(visit), game_(game) {}

    void Start(int count, double secondsBetween);   // the first one comes after so many seconds, too
    std::vector<Ref<Image>> items() const;          // those in the air, the oldest first
    /// Takes it away and counts it, unless it has gone already. One that falls out of the screen does so by itself.
    void DroppedItemCompleted(DisplayObject& item);
    /// Drops no more. Those in the air stop, never count, and are handed over where they are.
    std::vector<Ref<Image>> Abandon();

private:
    struct Fall {
        Ref<Image> item;
        std::unique_ptr<MotionPath> path;
    };
    void DropTimerExpired();

    Visit& visit_;
    Game& game_;
    Ref<Repeat> dropTimer_;
    std::vector<Fall> falls_;
    int undroppedCount_ = 0;
};

}   // namespace Brastel
