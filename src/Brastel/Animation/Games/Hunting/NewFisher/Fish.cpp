/*
 * Moves one fish by a chain of tweens. Enter puts it beyond its edge and starts the first leg; at
 * the end of each leg TweenFish swaps the side and calls itself again, until Bite breaks the
 * chain. ResetFish starts it anew through Enter. A star makes a single crossing instead and then
 * leaves its parent.
 */
#include "Brastel/Animation/Games/Hunting/NewFisher/Fish.h"

#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace Brastel::NewFisher {

Fish::Fish(Visit& visit, Kind kind, Shoal shoal, const Ref<SkeldaSprite>& figure, bool isFromLeft)
    : visit_(visit), kind_(kind), shoal_(std::move(shoal)), figure_(figure), isFromLeft_(isFromLeft) {
    SetName(std::to_string(kind));
    SetTouchable(false);
    figure->SetName("figure");
    figure->SetScale(visit.scale());
    size_ = {figure->width(), figure->height()};
    figure->SetPosition(size_ * -0.5);
    AddChild(figure);
}

void Fish::Enter(double y) {
    isFree_ = true;
    figure_->PlayAnimation("loop");
    SetRotation(0);
    SetScaleX(mirror());
    SetScaleY(1);
    SetPosition({isFromLeft_ ? -length() : visit_.stageWidth() + length() / 2, y});
    isStar() ? CrossAsStar() : TweenFish();
}

void Fish::CrossAsStar() {
    constexpr double SECONDS = 5;
    visit_.animator().Animate(*this, SECONDS, EaseInOut).Rotation(2 * PI);
    visit_.animator()
        .Animate(*this, SECONDS)
        .X(isFromLeft_ ? visit_.stageWidth() + length() / 2 : -length())
        .OnComplete([this] { RemoveFromParent(); });
}

void Fish::TweenFish() {
    constexpr double TURN_SECONDS = 0.25;
    constexpr double HIGHEST = 0.5625;   // of the screen
    const double crossing = RandomInteger(shoal_.leastSeconds, shoal_.mostSeconds);
    const double toX = NextTurnX();
    const double toY = shoal_.isGround()
                           ? y()
                           : Utils::RandomRange(HIGHEST * visit_.stageHeight(), visit_.stageHeight() - girth() / 2);
    visit_.animator().Animate(*this, TURN_SECONDS).ScaleX(mirror());
    // Time goes by distance, so a short leg isn't swum more slowly: with 12 s for a crossing, a
    // stage of 1000 and a length of 200, a leg of 600 takes 6 s.
    visit_.animator()
        .Animate(*this, crossing * std::abs(toX - x()) / (visit_.stageWidth() + length()))
        .MoveTo(toX, toY)
        .OnComplete([this] {
            isFromLeft_ = !isFromLeft_;
            TweenFish();
        });
}

/// One leg in three ends on the way, the others beyond the edge.
double Fish::NextTurnX() const {
    // From the left at x = 200 on a width of 1000, a share of 0.4 turns the fish at 200 + 800 *
    // 0.4 = 520. Once past the middle it swims out in any case.
    const double width = visit_.stageWidth();
    const bool turnsEarly = RandomInteger(1, 3) == 1;
    const double share = RandomInteger(1, 5) / 5.0;
    if (isFromLeft_)
        return turnsEarly && x() < width / 2 ? x() + (width - x()) * share : width + length();
    return turnsEarly ? x() * share - length() : -length() * RandomInteger(1, 3);
}

void Fish::Bite(double lineAngle) {
    isFree_ = false;
    // The running leg would otherwise go on pulling the fish, and start another one at its end.
    visit_.animator().RemoveTweensOf(*this);
    figure_->PlayAnimation("caught");
    SetScaleX(mirror());
    SetRotation(mirror() * PI / 2 - lineAngle);
}

void Fish::ResetFish() {
    const double height = visit_.stageHeight();
    const double sand = 753 * height / 800;
    const double lowest = height - girth() / 2;
    visit_.animator().RemoveTweensOf(*this);
    // The lowest place of a big fish can lie above the sand line: at a height of 800 and a girth
    // of 120 it is 740 against 753. Hence the bounds are put in order first.
    Enter(shoal_.isGround() ? Utils::RandomRange(std::min(sand, lowest), std::max(sand, lowest))
                            : Utils::RandomRange(0.55 * height, height - 2 * girth()) + girth() / 2);
}

}   // namespace Brastel::NewFisher
