#pragma once

#include "Platform/Core/Callback.h"
#include "Platform/Core/Ref.h"

#include <cstdint>
#include <memory>
#include <vector>

namespace Platform {

class Animator;
class DisplayObject;
class Tween;

constexpr double TIME_ROUNDING = 1e-9;   // sixty steps of 1/60 s make a second, whatever their sum says

/// Whatever moves with an animator's time.
class Animatable {
public:
    virtual ~Animatable() = default;
    virtual void AdvanceTime(double seconds) = 0;
    virtual bool isFinished() const { return false; }                   // a finished one leaves its animator
    virtual const Counted* animatedObject() const { return nullptr; }   // whom it moves

protected:
    Animator* animator() const { return animator_; }   // the one that holds it now

private:
    friend class Animator;
    struct Entry;
    Animator* animator_ = nullptr;
    Entry* entry_ = nullptr;   // its place there
};

using CallId = std::uint32_t;
constexpr CallId NO_CALL = 0xFFFFFFFF;

/// Moves what it holds: tweens, delayed calls, clips, particles, figures, other animators.
///
/// The app's central animator advances once a step and stands still in the background. A game or a popup has one of its
/// own, which can be paused and emptied without touching anybody else's.
///
/// Tweens belong to their animator; display objects and nested animators are only known to it, and leave it when nobody
/// keeps them. Each is held once, however often it is added, and by the animator that took it last. Entries advance in
/// the order in which they came; whatever is added while they do starts with the next step, whatever is removed stops
/// at once. Emptying calls nobody back.
class Animator : public Counted, public Animatable {
public:
    Animator();
    ~Animator() override;

    /// A tween of the object, already running here; see Tween for what can follow.
    ///
    ///     animator.Animate(ladybird, 0.8, EaseOut).X(120).Alpha(0).OnComplete([this] { LadybirdIsGone(); });
    Tween& Animate(DisplayObject& object, double seconds, double (*easing)(double) = nullptr);

    /// A function called once, after so many seconds; 0 means in the next step. No two animators give the same id.
    CallId DelayCall(Callback call, double seconds);
    void CancelCall(CallId id);   // harmless when it has come already
    bool isPending(CallId id) const;

    template <class T>
    void Add(const Ref<T>& entry) {
        if (entry)
            Add(*entry, *entry, std::is_base_of_v<Tween, T>);
    }
    template <class T>
    void Remove(const Ref<T>& entry) {
        if (entry)
            Remove(*entry);
    }
    void Remove(const Animatable& entry);
    bool Contains(const Animatable& entry) const;

    void RemoveTweensOf(const Counted& object);
    bool HasTweensOf(const Counted& object) const;
    void Purge();   // everything, delayed calls too; safe from inside its own callbacks

    /// A paused animator stands still, and everything in it.
    bool isPaused() const { return isPaused_; }
    bool isStandingStill() const;   // it is paused, or one around it is
    void Pause() { isPaused_ = true; }
    void Resume() { isPaused_ = false; }

    double elapsedSeconds() const { return elapsed_; }
    void AdvanceTime(double seconds) override;

private:
    using Entry = Animatable::Entry;
    void Add(Counted& owner, Animatable& entry, bool isKept);
    void TakeOut(Entry& entry);
    void Tidy();

    std::vector<std::shared_ptr<Entry>> entries_;   // those that left stay until the step is over
    int runningSteps_ = 0;
    double elapsed_ = 0;
    bool isPaused_ = false;
};

}   // namespace Platform
