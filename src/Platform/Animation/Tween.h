#pragma once

#include "Platform/Animation/Animator.h"
#include "Platform/Animation/Easing.h"
#include "Platform/Core/Color.h"

#include <functional>
#include <string_view>
#include <vector>

namespace Platform {

/// Leads properties of an object to new values, over some seconds.
///
///     auto pulse = Create<Tween>(*star, 0.4, EaseInOut);
///     pulse->ScaleTo(1.2).Repeat(2).Reverse();          // there and back
///     pulse->OnComplete([this] { OfferNextTask(); });
///     animator.Add(pulse);
///
/// Start values are read when it really starts, after its delay; it keeps its own start and end, so a turn of three
/// rounds is three rounds. The end value is reached exactly. Taken off its animator it keeps its progress, and goes on
/// when it is put back. When the object is gone the tween ends, and calls nobody.
/// Without an object it moves any number: see Number.
class Tween : public Counted, public Animatable {
public:
    static constexpr int ENDLESS = 0;

    explicit Tween(double seconds, Easing easing = Linear);
    Tween(DisplayObject& object, double seconds, Easing easing = Linear);
    /// Starts afresh with another object, time and easing: targets, callbacks, delay and repeats are forgotten.
    Tween& Reset(DisplayObject& object, double seconds, Easing easing = Linear);
    Tween& Reset(double seconds, Easing easing = Linear);

    Tween& X(double end);
    Tween& Y(double end);
    Tween& MoveTo(double x, double y) { return X(x).Y(y); }
    Tween& Width(double end);
    Tween& Height(double end);
    Tween& ScaleTo(double end);   // both
    Tween& ScaleX(double end);
    Tween& ScaleY(double end);
    Tween& Rotation(double end);   // radians
    Tween& SkewY(double end);
    Tween& Alpha(double end);
    Tween& Tint(Color end);         // of an image, channel by channel
    Tween& GlowAlpha(double end);   // of the object's GlowFilter
    /// By the name that layouts use: "x", "y", "width", "height", "scale", "scaleX", "scaleY", "rotation", "alpha".
    Tween& Property(std::string_view name, double end);
    /// Any number: read once at the start, written at every step.
    Tween& Number(std::function<double()> read, std::function<void(double)> write, double end);

    Tween& Delay(double seconds);
    Tween& Repeat(int runs);                   // how often it runs in all; ENDLESS for ever
    Tween& Reverse(bool isReversing = true);   // every second run leads back
    Tween& PauseBetweenRuns(double seconds);
    Tween& OnStart(Callback call);
    Tween& OnUpdate(Callback call);     // at every step
    Tween& OnRepeat(Callback call);     // at the end of every run but the last, before the pause
    Tween& OnComplete(Callback call);   // last of all; the tween has left its animator by then

    double progress() const { return progress_; }   // 0 … 1 of the current run, easing applied
    double seconds() const { return seconds_; }
    bool isComplete() const { return isComplete_; }

    void AdvanceTime(double seconds) override;
    bool isFinished() const override { return isComplete_; }
    const Counted* animatedObject() const override;

private:
    struct Part {
        std::function<double()> read;
        std::function<void(double)> write;
        double start = 0;
        double end = 0;
    };
    bool Start();
    bool FinishRun();
    bool Show(double share);
    bool Tell(Callback& slot);
    bool isLeadingBack() const { return isReversing_ && finishedRuns_ % 2 == 1; }

    Weak<DisplayObject> target_;
    bool hasTarget_ = false;
    std::vector<Part> parts_;
    Easing easing_ = Linear;
    double seconds_ = 0;
    double elapsed_ = 0;   // within the run; below 0 while it waits
    double pause_ = 0;
    double progress_ = 0;
    unsigned life_ = 0;   // counts the resets
    int runs_ = 1;
    int finishedRuns_ = 0;
    bool isReversing_ = false;
    bool hasStarted_ = false;
    bool isComplete_ = false;
    Callback onStart_;
    Callback onUpdate_;
    Callback onRepeat_;
    Callback onComplete_;
};

}   // namespace Platform
