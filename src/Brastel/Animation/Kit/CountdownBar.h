#pragma once

#include "Brastel/Names.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/TextureAtlas.h"

namespace Brastel {

/// What TimeProgressBar and TimeProgressBarVertical share: a bar with a clock on it that counts a game's time down.
///
/// Its time is that of the animator it is given, and passes only while the bar is on the stage. When less than 30 % is
/// left, the clock pulses, once in a bar's life: a game makes a new bar for each level.
class CountdownBar : public Container, public Animatable {
public:
    static constexpr const char* BG_IMAGE_NAME = "progress_bar_bg";
    static constexpr const char* PROGRESS_IMAGE_NAME = "progress_bar";
    static constexpr const char* CLOCK_IMAGE_NAME = "clock";

    void Pause();
    void Resume();   // after a Pause; a bar that had run out then tells of its end again
    /// Adds a second in each step, a whole one for a fraction, and then counts down again: also when it was paused or
    /// had run out. What a fraction got too much is taken from the next.
    void AddTime(double seconds);

    bool HasStarted() const;   // it counts down or adds time right now
    double GetRemainingTime() const { return remainingTime_; }

    void AdvanceTime(double seconds) override;
    void Dispose() override;

protected:
    CountdownBar(const TextureAtlas& atlas, Animator& animator, double duration);

    void SetDuration(double seconds) { duration_ = remainingTime_ = seconds; }
    void Begin(Container& parent, Callback onEnd);
    double duration() const { return duration_; }
    double remainingShare() const { return remainingTime_ / duration_; }

    virtual void ShowTime() = 0;   // moves the cover and the clock
    virtual void TimeHasPassed() {}
    virtual void TimeIsShort() {}

    Ref<Image> bg_;
    Ref<Image> progress_;
    Ref<Image> clock_;
    Ref<Quad> cover_;   // not seen itself: the fill is missing where it lies

private:
    void Count();
    void CountDown(double seconds);
    void AddOneSecond();
    void PulseClock();

    Weak<Animator> time_;
    double duration_;
    double remainingTime_;
    double remainingTimeToAdd_ = 0;
    bool hasBegun_ = false;
    bool isPaused_ = false;
    bool isCounting_ = false;
    bool isAdding_ = false;
    bool hasClockPulsed_ = false;
    Callback onEnd_;
};

}   // namespace Brastel
