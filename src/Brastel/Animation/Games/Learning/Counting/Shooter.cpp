/*
 * Keeps a figure walking between the edges of the stage by a chain of tweens: the end of each walk
 * turns him round, and the turn starts the next walk. The sign of his horizontal scale is the only
 * record of where he is heading. WalkOff breaks the chain and takes him out on the left. Children
 * run on tweens of their own and leave the display when they are out of sight.
 */
#include "Brastel/Animation/Games/Learning/Counting/Shooter.h"

#include <cmath>

namespace Brastel {
namespace {

constexpr double FIRST_LEG_SECONDS = 2;
constexpr double LEG_SECONDS = 3;
constexpr double LAST_LEG_SECONDS = 2;
constexpr double CHILD_SECONDS_PER_SCREEN = 4;

/// It looks the other way, and covers what it covered before.
void MirrorInPlace(DisplayObject& object) {
    // With a positive scale x is the left edge, with a negative one the right edge. An object 50
    // wide at x 100 gets x 150 when it is flipped, and 100 again when it is flipped back.
    object.SetX(object.x() + std::copysign(object.width(), object.scaleX()));
    object.SetScaleX(-object.scaleX());
}

}   // namespace

Shooter::Shooter(Visit& visit, std::vector<Ref<Texture>> frames, double landscapeScale, double top)
    : visit_(visit), clip_(visit.NewClip(std::move(frames), 8)) {
    const double shape = visit.stageWidth() / visit.stageHeight();
    clip_->SetName("shooter");
    clip_->SetScale(visit.scaleX() * (shape > 1 ? landscapeScale : shape));
    clip_->SetPosition({(visit.stageWidth() - clip_->width()) / 2, top});
    visit.screen().AddChild(clip_);
    children_->SetName("shooter_children");
    children_->SetTouchable(false);
    WalkTo(0, FIRST_LEG_SECONDS);
}

void Shooter::WalkTo(double x, double seconds) {
    visit_.animator().Animate(*clip_, seconds).X(x).OnComplete([this] { TurnRound(); });
}

void Shooter::TurnRound() {
    MirrorInPlace(*clip_);
    // Mirrored, his x is his right edge, so going to the stage width stops him just at the border;
    // the next turn makes x his left edge again, which goes to 0.
    WalkTo(isMirrored() ? visit_.stageWidth() : 0, LEG_SECONDS);
}

void Shooter::WalkOff() {
    // The running walk has to go first: its completion would turn him round and send him back in.
    visit_.animator().RemoveTweensOf(*clip_);
    if (isMirrored())
        MirrorInPlace(*clip_);
    visit_.animator().Animate(*clip_, LAST_LEG_SECONDS).X(-clip_->width()).OnComplete([this] {
        clip_->RemoveFromParent();
    });
}

void Shooter::SendChild(std::vector<Ref<Texture>> frames, const Ref<Image>& content, Point place) {
    const Ref<Clip> runner = visit_.NewClip(std::move(frames), 10);
    // His scale is negative while he walks to the right; the child's direction is settled
    // separately below.
    runner->SetScale(std::abs(clip_->scaleX()));
    content->SetPosition({0.4 * runner->width(), 0});
    const Ref<Container> child = Create<Container>();
    child->AddChild(runner);
    child->AddChild(content);
    child->SetPosition(place);
    children_->AddChild(child);

    const double width = visit_.stageWidth();
    const bool runsRight = place.x < width / 2;
    if (runsRight)
        MirrorInPlace(*child);
    // Either goal puts the child just out of sight, as x is its right edge once it is mirrored. On
    // a stage 1000 wide, a child 100 wide placed at 300 goes from 400 to 1100, which takes 700 /
    // 1000 * 4 = 2.8 seconds.
    const double goal = runsRight ? width + child->width() : -child->width();
    const double seconds = std::abs(goal - child->x()) / width * CHILD_SECONDS_PER_SCREEN;
    visit_.animator().Animate(*child, seconds, EaseIn).X(goal).OnComplete([&child = *child] {
        child.RemoveFromParent();
    });
}

}   // namespace Brastel
