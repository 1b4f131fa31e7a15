/*
 * Plays a queue of steps with one hand image, taking at most one step per frame. The public calls
 * merely append closures; TakeNextStep runs them in turn while isFree_ is true. A step that takes
 * time clears that flag through StepEnd, and a timer or the end of an animation sets it again.
 * Start has to come before the steps, as it empties the queue, and they have to be added before
 * the next frame, which stops on an empty queue.
 */
#include "Brastel/Controls/HintManager.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Device/Application.h"

namespace Brastel {
namespace {

constexpr double PRESS = 0.8;   // of the hand's size
constexpr double LONG_PRESS = 0.7;
constexpr double HALF_CLICK_SECONDS = 0.5;

double DesignScale() {
    return GameInfo::gloablGameInfo().scale();
}

}   // namespace

HintManager::HintManager(Ref<Texture> hand, double scale, std::uint32_t repeatCount, const std::optional<Pivot>& pivot,
                         Container* parent)
    : texture_(std::move(hand)),
      hand_(Create<Image>(texture_)),
      scale_(scale),
      repeatCount_(repeatCount),
      parent_(parent ? *parent : GameInfo::gloablGameInfo().stage()) {
    hand_->SetScale(restingScale());
    const auto [horizontal, vertical] = pivot.value_or(Pivot{"center", "center"});
    Utils::AlignPivots(*hand_, horizontal, vertical);
    // Touches go through the hand to what it points at.
    hand_->SetTouchable(false);
}

HintManager::~HintManager() {
    Dispose();
}

double HintManager::restingScale() const {
    return DesignScale() * scale_;
}

double HintManager::HintWidth() const {
    return texture_ ? texture_->width() * restingScale() : 0;
}

double HintManager::HintHeight() const {
    return texture_ ? texture_->height() * restingScale() : 0;
}

// ---- one step after the other ----

void HintManager::Start() {
    CentralAnimator().Add(animator_);
    // The animator is not purged here, so a delayed call from an earlier run can still arrive;
    // StepEnd deals with it.
    startedSteps_ = 0;
    queue_.clear();
    isFree_ = true;
    if (parent_)
        frames_.Listen(*parent_);
}

void HintManager::TakeNextStep() {
    if (!isFree_)
        return;
    // Divided as doubles, so that it ends within a round. With Show and Click queued and a repeat
    // count of 1, 2/2 is not above 1 and Show runs once more; then 3/2 is, and it stops. ENDLESS
    // is the largest count there is and cannot be passed.
    if (queue_.empty() || double(startedSteps_) / double(queue_.size()) > double(repeatCount_))
        return Stop();
    // Counted before it runs, so a step that calls Start leaves the count at 0.
    const Step step = queue_[startedSteps_++ % queue_.size()];   // a copy: it may stop us
    step();
}

void HintManager::FinishAfter(double seconds) {
    // StepEnd marks the step as busy at once, not when the delay is over.
    animator_->DelayCall(StepEnd(), seconds);
}

/// What is still running from before a new start must not end a step of the new queue.
Callback HintManager::StepEnd() {
    isFree_ = false;
    // If step 4 is still running at a new start and step 5 has begun, the end of 4 finds lastStep_
    // at 5 and changes nothing.
    return [this, step = ++lastStep_] { isFree_ = isFree_ || step == lastStep_; };
}

void HintManager::Stop() {
    frames_.StopListening();
    // This also drops the pending end of a step, so isFree_ may stay false until Start.
    animator_->Purge();
    queue_.clear();
    if (hand_)
        hand_->RemoveFromParent();
    CentralAnimator().Remove(animator_);
}

void HintManager::Pause() {
    // The animator runs on, so the step in progress can end while paused; the next one waits for
    // Resume.
    frames_.StopListening();
    if (hand_)
        hand_->RemoveFromParent();
}

void HintManager::Resume() {
    if (queue_.empty() || !parent_)
        return;
    if (hand_)
        parent_->AddChild(hand_);
    frames_.Listen(*parent_);
}

// Does not bring the hand back as Resume does: it appears with the next Show.
void HintManager::ResumeAfterSkip() {
    if (!queue_.empty() && parent_)
        frames_.Listen(*parent_);
}

void HintManager::Dispose() {
    // Emptied first, so that hand steps from now on are left out. The destructor may then call
    // this a second time.
    if (const Ref<Image> hand = std::exchange(hand_, nullptr))
        hand->Dispose();
    animator_->Purge();
    CentralAnimator().Remove(animator_);
}

// ---- steps ----

void HintManager::AddHandStep(Step step) {
    // The hand is looked for when the step runs, not when it is queued.
    queue_.push_back([this, step = std::move(step)] {
        if (hand_)
            step();
    });
}

void HintManager::Show(Point point) {
    AddHandStep([this, point] {
        hand_->SetPosition(point);
        // A long press leaves the hand small; each Show starts from the resting size again.
        hand_->SetScale(restingScale());
        if (parent_ && hand_->parent() != parent_.get())
            parent_->AddChild(hand_);
    });
}

void HintManager::Click(std::uint32_t count) {
    AddHandStep([this, count] {
        // Down and up take half a second each: a count of 3 gives 6 halves, which is the 3 seconds
        // that FinishAfter waits.
        if (count > 0)
            animator_->Animate(*hand_, HALF_CLICK_SECONDS, EaseIn)
                .ScaleTo(hand_->scale() * PRESS)
                .Repeat(int(2 * count))
                .Reverse();
        FinishAfter(count);
    });
}

void HintManager::ContinousClick(std::uint32_t count) {
    AddHandStep([this, count] {
        // Without Reverse the hand stays pressed, and the added Wait holds it so for 2 seconds.
        if (count > 0)
            animator_->Animate(*hand_, 1, EaseIn).ScaleTo(hand_->scale() * LONG_PRESS).Repeat(int(count));
        FinishAfter(count);
    });
    Wait(2);
}

void HintManager::Move(Point point, double seconds) {
    AddHandStep(
        [this, point, seconds] { animator_->Animate(*hand_, seconds).MoveTo(point.x, point.y).OnComplete(StepEnd()); });
}

void HintManager::Wait(double seconds) {
    // Needs no hand, so the rhythm stays the same without one.
    queue_.push_back([this, seconds] { FinishAfter(seconds); });
}

void HintManager::Run(Callback function) {
    queue_.push_back(std::move(function));
}

void HintManager::Hide() {
    AddHandStep([this] { hand_->RemoveFromParent(); });
}

void HintManager::Rotate(double radians, std::uint32_t count) {
    AddHandStep([this, radians, count] {
        if (count > 0)
            animator_->Animate(*hand_, HALF_CLICK_SECONDS).Rotation(radians).Repeat(int(2 * count)).Reverse();
        FinishAfter(count);
    });
}

// ---- whole hints ----

void HintManager::ShowClickHint(HintManager& manager, Point point) {
    manager.Stop();
    manager.Start();
    // The hand is positioned by its centre: 100 high and pointing at y 300, it is put at 350, with
    // its top edge at 300.
    manager.Show({point.x, point.y + manager.HintHeight() / 2});
    manager.Click(1);
}

void HintManager::ShowContinousClickHint(HintManager& manager, Point point) {
    manager.Stop();
    manager.Start();
    manager.Show({point.x, point.y + manager.HintHeight() / 2});
    manager.ContinousClick(1);
}

/// Without a stop before: the hand stays where it is until it is shown at the new place.
void HintManager::ShowMoveHint(HintManager& manager, std::optional<Point> from, Point to, double seconds,
                               double pause) {
    // Without a start nothing is touched, and a hint already playing goes on.
    if (!from)
        return;
    const Point tip{0, manager.HintHeight() / 2};
    manager.Start();
    manager.Show(*from + tip);
    manager.Wait(0.5);
    manager.Move(to + tip, seconds);
    manager.Wait(0.5);
    manager.Hide();
    manager.Wait(pause);
}

void HintManager::ShowTweenHint(HintManager& manager, Point point, double radians) {
    manager.Stop();
    manager.Start();
    manager.Show(point);
    manager.Rotate(radians, 1);
}

Ref<Container> HintManager::HintArea(Point point, double radius) {
    Stage& stage = GameInfo::gloablGameInfo().stage();
    const auto area = Create<Container>();
    const auto dimming = Create<Quad>(stage.width(), stage.height(), BLACK);
    dimming->SetAlpha(0.5);
    area->AddChild(dimming);
    const auto hole = Create<Disc>(radius);
    hole->SetPosition(point);
    // The mask is inverted: the dimming shows outside the disc.
    area->SetMask(hole, true);
    stage.AddChild(area);
    return area;
}

}   // namespace Brastel
