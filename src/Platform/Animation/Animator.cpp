#include "Platform/Animation/Animator.h"

#include "Platform/Animation/Tween.h"
#include "Platform/Core/Errors.h"

#include <algorithm>

namespace Platform {

/// Something that moves, or a call to come.
struct Animatable::Entry {
    Animatable* animatable = nullptr;
    Weak<Counted> owner;   // the same object, as what is counted
    Ref<Counted> kept;     // set for tweens

    CallId id = NO_CALL;
    Callback call;
    double secondsLeft = 0;

    bool hasLeft = false;

    bool isHere() const { return !hasLeft && (!animatable || owner); }
};

Animator::Animator() = default;

Animator::~Animator() {
    Purge();
}

Tween& Animator::Animate(DisplayObject& object, double seconds, double (*easing)(double)) {
    const Ref<Tween> tween = Create<Tween>(object, seconds, easing ? easing : Linear);
    Add(tween);
    return *tween;
}

CallId Animator::DelayCall(Callback call, double seconds) {
    static CallId lastCall = 0;   // of all animators: an id that is handed to the wrong one cancels nothing
    if (++lastCall == NO_CALL)
        lastCall = 1;
    entries_.push_back(std::make_shared<Entry>(Entry{.id = lastCall, .call = std::move(call), .secondsLeft = seconds}));
    return lastCall;
}

void Animator::CancelCall(CallId id) {
    if (id == NO_CALL)
        return;
    for (const auto& entry : entries_)
        if (entry->id == id)
            TakeOut(*entry);
    Tidy();
}

bool Animator::isPending(CallId id) const {
    return id != NO_CALL &&
           std::ranges::any_of(entries_, [&](const auto& entry) { return entry->id == id && entry->isHere(); });
}

void Animator::Add(Counted& owner, Animatable& animatable, bool isKept) {
    if (Contains(animatable))
        return;
    const Ref keep(owner);   // its former animator may have been its only keeper
    if (animatable.animator_)
        animatable.animator_->Remove(animatable);
    const auto entry = std::make_shared<Entry>(Entry{.animatable = &animatable, .owner = owner});
    if (isKept)
        entry->kept = keep;
    entries_.push_back(entry);
    animatable.animator_ = this;
    animatable.entry_ = entry.get();
}

void Animator::Remove(const Animatable& animatable) {
    if (!Contains(animatable))
        return;
    TakeOut(*animatable.entry_);
    Tidy();
}

bool Animator::Contains(const Animatable& animatable) const {
    return animatable.animator_ == this;
}

void Animator::RemoveTweensOf(const Counted& object) {
    for (const auto& entry : entries_)
        if (entry->isHere() && entry->animatable && entry->animatable->animatedObject() == &object)
            TakeOut(*entry);
    Tidy();
}

bool Animator::HasTweensOf(const Counted& object) const {
    return std::ranges::any_of(entries_, [&](const auto& entry) {
        return entry->isHere() && entry->animatable && entry->animatable->animatedObject() == &object;
    });
}

void Animator::Purge() {
    for (const auto& entry : entries_)
        TakeOut(*entry);
    Tidy();
}

bool Animator::isStandingStill() const {
    return isPaused_ || (animator() && animator()->isStandingStill());
}

void Animator::TakeOut(Entry& entry) {
    if (entry.isHere() && entry.animatable) {
        entry.animatable->animator_ = nullptr;
        entry.animatable->entry_ = nullptr;
    }
    entry.hasLeft = true;
}

/// Lets go of what has left, unless a step is still looking at it.
void Animator::Tidy() {
    if (runningSteps_ > 0)
        return;
    const auto firstGone =
        std::stable_partition(entries_.begin(), entries_.end(), [](const auto& entry) { return entry->isHere(); });
    // Whoever is destroyed with its tween may call us again, so our own list must be in order by then.
    const std::vector<std::shared_ptr<Entry>> gone(std::make_move_iterator(firstGone),
                                                   std::make_move_iterator(entries_.end()));
    entries_.erase(firstGone, entries_.end());
}

void Animator::AdvanceTime(double seconds) {
    if (isPaused_)
        return;
    elapsed_ += seconds;

    const Weak<Animator> self(*this);   // any callback may be the end of us
    ++runningSteps_;
    const std::size_t count = entries_.size();   // what is added meanwhile starts with the next step
    for (std::size_t index = 0; index < count && !isPaused_; ++index) {
        const std::shared_ptr<Entry> entry = entries_[index];
        if (!entry->isHere())
            continue;
        if (entry->animatable) {
            const Ref<Counted> keep = entry->owner.Lock();
            Guarded("animation", [&] { entry->animatable->AdvanceTime(seconds); });
            if (self && !entry->hasLeft && entry->animatable->isFinished())
                TakeOut(*entry);
        } else if ((entry->secondsLeft -= seconds) <= TIME_ROUNDING) {
            entry->hasLeft = true;
            Guarded("delayed call", [&] { CallOnce(entry->call); });
        }
        if (!self)
            return;
    }
    --runningSteps_;
    Tidy();
}

}   // namespace Platform
