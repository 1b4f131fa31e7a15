/*
 * Counts time down in the steps of an animator and leaves the drawing to a subclass through
 * ShowTime. Begin puts the bar on its parent and starts the count; from then on AdvanceTime either
 * adds a second or takes off the time passed, and adding has precedence. Pause and AddTime only
 * switch the flags that decide between the two.
 */
#include "Brastel/Animation/Kit/CountdownBar.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Animation/Tween.h"

namespace Brastel {

CountdownBar::CountdownBar(const TextureAtlas& atlas, Animator& animator, double duration)
    : time_(animator), duration_(duration), remainingTime_(duration) {
    constexpr double RIM = 0.009;    // of the background's width
    constexpr double OVERLAP = 10;   // pixels

    bg_ = AddImage(atlas.Find(BG_IMAGE_NAME), {0, 0});
    bg_->SetScale(GameInfo::gloablGameInfo().scale());
    // A background 1000 wide has a rim of 9, which leaves 982 for the fill.
    const double rim = RIM * bg_->width();

    const auto fill = Create<Container>();   // so that the cover lies in our space without adding to our size
    AddChild(fill);
    progress_ = fill->AddImage(atlas.Find(PROGRESS_IMAGE_NAME), {rim, rim});
    progress_->SetWidth(bg_->width() - 2 * rim);
    progress_->SetHeight(bg_->height() - 2 * rim);
    cover_ = Create<Quad>(progress_->width(), progress_->height() + OVERLAP);
    fill->SetMask(cover_, true);

    clock_ = AddImage(atlas.Find(CLOCK_IMAGE_NAME), {0, 0});
    clock_->AlignPivot(0.5, 0.5);
    bg_->SetName(BG_IMAGE_NAME);
    progress_->SetName(PROGRESS_IMAGE_NAME);
    clock_->SetName(CLOCK_IMAGE_NAME);
}

// ---- what the game asks for ----

void CountdownBar::Begin(Container& parent, Callback onEnd) {
    onEnd_ = std::move(onEnd);
    parent.AddChild(Ref(*this));
    hasBegun_ = true;
    Count();
}

void CountdownBar::Count() {
    isPaused_ = false;
    // Time may be added before Begin; the bar must not start to count down because of it.
    isCounting_ = hasBegun_;
    if (time_)
        time_->Add(Ref(*this));
}

void CountdownBar::Pause() {
    isPaused_ = true;
    isCounting_ = false;
}

void CountdownBar::Resume() {
    if (isPaused_)
        Count();
}

void CountdownBar::AddTime(double seconds) {
    Pause();
    remainingTimeToAdd_ += seconds;
    isAdding_ = true;
    if (time_)
        time_->Add(Ref(*this));
}

bool CountdownBar::HasStarted() const {
    return (isCounting_ || isAdding_) && time_ && time_->Contains(*this);
}

void CountdownBar::Dispose() {
    if (time_)
        time_->Remove(*this);
    // Drops whatever the callback holds, and no end is told after this.
    onEnd_ = nullptr;
    Container::Dispose();
}

// ---- each step ----

void CountdownBar::AdvanceTime(double seconds) {
    if (!stage())
        return;
    if (isAdding_)
        AddOneSecond();
    else if (isCounting_)
        CountDown(seconds);
}

void CountdownBar::AddOneSecond() {
    // AddTime(2.5) takes three steps, adds 3 seconds and leaves -0.5 to add. A following
    // AddTime(2.5) therefore starts from 2 and adds exactly 2.
    if (remainingTimeToAdd_ > 0) {
        ++remainingTime_;
        --remainingTimeToAdd_;
        ShowTime();
    }
    if (remainingTimeToAdd_ <= 0) {
        isAdding_ = false;
        Count();
    }
}

void CountdownBar::CountDown(double seconds) {
    constexpr double SHORT_OF_TIME = 0.3;
    remainingTime_ -= seconds;
    if (remainingTime_ <= TIME_ROUNDING) {
        // Cleared before the call, so that a handler which starts the count again is not overruled
        // afterwards.
        isCounting_ = false;
        if (const Callback tell = onEnd_)   // a copy: with more time it will be needed again
            tell();
        return;
    }
    ShowTime();
    // The flag is set only once the share is below the limit, since && skips the exchange before
    // that. With a duration of 60 the pulse comes under 18 seconds.
    if (remainingShare() < SHORT_OF_TIME && !std::exchange(hasClockPulsed_, true)) {
        TimeIsShort();
        PulseClock();
    }
    TimeHasPassed();
}

void CountdownBar::PulseClock() {
    time_->Animate(*clock_, 1.5, EaseInOutBack).ScaleTo(1.5 * clock_->scale()).Repeat(4).Reverse();
}

}   // namespace Brastel
