/*
 * Moves numbers from a start to an end over time, one step per AdvanceTime call. Property, Tint
 * and GlowAlpha each become a pair of read and write functions kept by Number. Start reads the
 * start values, Show writes the values between, and FinishRun closes a run and decides whether
 * another follows. Callbacks and write functions may reset the tween or take it off its animator,
 * so these steps return false to stop their caller, and a changed life_ tells them of a Reset.
 */
#include "Platform/Animation/Tween.h"

#include "Platform/Core/Errors.h"
#include "Platform/Display/Filter.h"
#include "Platform/Display/Image.h"

#include <algorithm>
#include <cmath>
#include <memory>
#include <stdexcept>
#include <string>

namespace Platform {

Tween::Tween(double seconds, Easing easing) {
    Reset(seconds, easing);
}

Tween::Tween(DisplayObject& object, double seconds, Easing easing) {
    Reset(object, seconds, easing);
}

Tween& Tween::Reset(DisplayObject& object, double seconds, Easing easing) {
    Reset(seconds, easing);
    // Set after the other Reset, which clears the target. hasTarget_ stays true when the object
    // goes, which tells a lost object from none at all.
    target_ = object;
    hasTarget_ = true;
    return *this;
}

Tween& Tween::Reset(double seconds, Easing easing) {
    target_ = nullptr;
    hasTarget_ = false;
    parts_.clear();
    easing_ = easing;
    seconds_ = seconds;
    elapsed_ = pause_ = progress_ = 0;
    ++life_;
    runs_ = 1;
    finishedRuns_ = 0;
    isReversing_ = hasStarted_ = isComplete_ = false;
    onStart_ = onUpdate_ = onRepeat_ = onComplete_ = nullptr;
    return *this;
}

namespace {

struct NamedProperty {
    std::string_view name;
    double (*read)(const DisplayObject&);
    void (*write)(DisplayObject&, double);
};

using Object = DisplayObject;
constexpr NamedProperty PROPERTIES[] = {
    {"x", [](const Object& o) { return o.x(); }, [](Object& o, double value) { o.SetX(value); }},
    {"y", [](const Object& o) { return o.y(); }, [](Object& o, double value) { o.SetY(value); }},
    {"width", [](const Object& o) { return o.width(); }, [](Object& o, double value) { o.SetWidth(value); }},
    {"height", [](const Object& o) { return o.height(); }, [](Object& o, double value) { o.SetHeight(value); }},
    {"scale", [](const Object& o) { return o.scale(); }, [](Object& o, double value) { o.SetScale(value); }},
    {"scaleX", [](const Object& o) { return o.scaleX(); }, [](Object& o, double value) { o.SetScaleX(value); }},
    {"scaleY", [](const Object& o) { return o.scaleY(); }, [](Object& o, double value) { o.SetScaleY(value); }},
    {"rotation", [](const Object& o) { return o.rotation(); }, [](Object& o, double value) { o.SetRotation(value); }},
    {"skewY", [](const Object& o) { return o.skewY(); }, [](Object& o, double value) { o.SetSkewY(value); }},
    {"alpha", [](const Object& o) { return o.alpha(); }, [](Object& o, double value) { o.SetAlpha(value); }},
};

Color MixChannels(Color from, Color to, double share) {
    const auto mix = [&](std::uint8_t a, std::uint8_t b) {
        // The bytes are widened to int, so b - a may be negative: from 200 to 100 at a share of
        // 0.25 gives 175. A share above 1 overshoots: 0 to 255 at 1.2 gives 306, which is held at
        // 255 instead of wrapping round.
        return std::uint8_t(std::clamp(std::lround(a + (b - a) * share), 0L, 255L));
    };
    return MakeColor(mix(AlphaOf(from), AlphaOf(to)), mix(RedOf(from), RedOf(to)), mix(GreenOf(from), GreenOf(to)),
                     mix(BlueOf(from), BlueOf(to)));
}

}   // namespace

Tween& Tween::X(double end) {
    return Property("x", end);
}
Tween& Tween::Y(double end) {
    return Property("y", end);
}
Tween& Tween::Width(double end) {
    return Property("width", end);
}
Tween& Tween::Height(double end) {
    return Property("height", end);
}
Tween& Tween::ScaleTo(double end) {
    return Property("scale", end);
}
Tween& Tween::ScaleX(double end) {
    return Property("scaleX", end);
}
Tween& Tween::ScaleY(double end) {
    return Property("scaleY", end);
}
Tween& Tween::Rotation(double end) {
    return Property("rotation", end);
}
Tween& Tween::SkewY(double end) {
    return Property("skewY", end);
}
Tween& Tween::Alpha(double end) {
    return Property("alpha", end);
}

Tween& Tween::Property(std::string_view name, double end) {
    const auto property = std::ranges::find(PROPERTIES, name, &NamedProperty::name);
    if (property == std::end(PROPERTIES))
        throw std::invalid_argument("A tween cannot move \"" + std::string(name) + "\"");
    if (!hasTarget_)
        throw std::logic_error("A tween without an object has no \"" + std::string(name) + "\" to move");
    return Number([this, read = property->read] { return target_ ? read(*target_) : 0; },
                  [this, write = property->write](double value) {
                      if (target_)
                          write(*target_, value);
                  },
                  end);
}

Tween& Tween::GlowAlpha(double end) {
    // Looked up at each use, as the object or its filter may have gone since. Without a GlowFilter
    // the start is 0 and nothing is written.
    const auto glow = [this] { return target_ ? As<GlowFilter>(target_->filter()) : nullptr; };
    return Number([glow] { return glow() ? glow()->alpha : 0; },
                  [this, glow](double alpha) {
                      if (!glow())
                          return;
                      glow()->alpha = alpha;
                      target_->Changed();
                  },
                  end);
}

Tween& Tween::Tint(Color end) {
    // What runs from 0 to 1 is the share of the new colour.
    const auto start = std::make_shared<Color>(WHITE);
    const auto image = [this] { return dynamic_cast<Image*>(target_.get()); };
    // Reading has a second task: it stores the image's colour in start, which both functions
    // share, and returns 0 as the first share.
    return Number(
        [=] {
            if (image())
                *start = image()->color();
            return 0;
        },
        [=](double share) {
            if (image())
                image()->SetColor(MixChannels(*start, end, share));
        },
        1);
}

Tween& Tween::Number(std::function<double()> read, std::function<void(double)> write, double end) {
    parts_.push_back({std::move(read), std::move(write), 0, end});
    return *this;
}

Tween& Tween::Delay(double seconds) {
    // Waiting is negative elapsed time: after Delay(0.5), a step of 0.6 starts the tween 0.1 into
    // its run. A second call replaces the delay.
    if (!hasStarted_)
        elapsed_ = -seconds;
    return *this;
}

Tween& Tween::Repeat(int runs) {
    runs_ = runs;
    return *this;
}

Tween& Tween::Reverse(bool isReversing) {
    isReversing_ = isReversing;
    return *this;
}

Tween& Tween::PauseBetweenRuns(double seconds) {
    pause_ = seconds;
    return *this;
}

Tween& Tween::OnStart(Callback call) {
    onStart_ = std::move(call);
    return *this;
}

Tween& Tween::OnUpdate(Callback call) {
    onUpdate_ = std::move(call);
    return *this;
}

Tween& Tween::OnRepeat(Callback call) {
    onRepeat_ = std::move(call);
    return *this;
}

Tween& Tween::OnComplete(Callback call) {
    onComplete_ = std::move(call);
    return *this;
}

const Counted* Tween::animatedObject() const {
    return target_.get();
}

void Tween::AdvanceTime(double seconds) {
    // A callback, or the removal from the animator, may let go of the tween; this reference keeps
    // its members alive until the step is over.
    const Ref<Tween> keep(*this);
    if (hasTarget_ && !target_)
        isComplete_ = true;
    if (isComplete_)
        return;
    elapsed_ += seconds;
    if (elapsed_ < -TIME_ROUNDING)
        return;
    if (!hasStarted_ && !Start())
        return;
    // One long step may finish several runs. A tween of no length leaves through this loop,
    // because FinishRun returns false for it, so the division below never sees 0.
    while (elapsed_ >= seconds_ - TIME_ROUNDING)
        if (!FinishRun())
            return;
    // A run that leads back follows the same curve backwards: 0.5 into a run of 2 seconds asks for
    // the easing at 0.75.
    Show(easing_((isLeadingBack() ? seconds_ - elapsed_ : elapsed_) / seconds_));
}

/// This and the following return false when a callback has ended, reset or taken off this tween: nothing more happens.
bool Tween::Start() {
    hasStarted_ = true;
    const unsigned life = life_;
    // Told before the start values are read, so what onStart changes on the object still counts.
    const bool goesOn = Tell(onStart_);
    if (life != life_)
        return false;
    // Read even when onStart took the tween off its animator: hasStarted_ is set, so there is no
    // second reading.
    for (Part& part : parts_)
        Guarded("tween", [&] { part.start = part.read(); });
    return goesOn;
}

bool Tween::FinishRun() {
    if (!Show(isLeadingBack() ? 0 : 1))
        return false;   // put back on an animator, it finishes this run again
    ++finishedRuns_;
    if (runs_ > ENDLESS && finishedRuns_ >= runs_) {
        // Complete and off its animator before onComplete is called, so that the callback can
        // Reset the tween and add it again.
        isComplete_ = true;
        if (Animator* home = animator())
            home->Remove(*this);
        Guarded("tween", [&] { CallOnce(onComplete_); });
        return false;
    }
    // Time left over goes into the pause and the next run: with 0.4 seconds, a pause of 0.1 and
    // 0.45 elapsed, -0.05 remains to wait. A negative length counts as 0, or it would add time.
    elapsed_ -= std::max(seconds_, 0.0) + pause_;
    const bool hasTimeLeft = elapsed_ > TIME_ROUNDING && seconds_ > 0;   // else the end of this run is what is seen
    return Tell(onRepeat_) && hasTimeLeft;
}

bool Tween::Show(double share) {
    if (hasTarget_ && !target_) {
        isComplete_ = true;
        return false;
    }
    progress_ = share;
    const unsigned life = life_;
    std::vector<Part> parts = std::exchange(parts_, {});   // out of reach of a Reset while they are at work
    // At a share of 1 the end itself is written, since the sum could miss it by a rounding error.
    // Each write is guarded alone, so a fault in one does not stop the others.
    for (const Part& part : parts)
        Guarded("tween", [&] { part.write(share == 1 ? part.end : part.start + (part.end - part.start) * share); });
    // After a Reset, parts_ belongs to the new movement and must not be overwritten; the old parts
    // go with this call.
    if (life != life_)
        return false;
    parts_ = std::move(parts);
    return Tell(onUpdate_);
}

bool Tween::Tell(Callback& slot) {
    if (!slot)
        return true;
    const unsigned life = life_;
    const Animator* home = animator();
    Callback call = std::exchange(slot, nullptr);   // out of reach of a Reset as well
    Guarded("tween", call);
    if (life != life_)
        return false;
    // The callback may have put another in its place, which then stays.
    if (!slot)
        slot = std::move(call);
    return animator() == home;
}

}   // namespace Platform
