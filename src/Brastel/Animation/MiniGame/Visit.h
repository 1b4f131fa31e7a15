#pragma once

#include "Brastel/Animation/AnimationInterface.h"
#include "Brastel/Animation/MiniGame/GameSounds.h"
#include "Brastel/IconsControls/ClickHandler.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Display/Clip.h"
#include "Platform/Display/Container.h"

#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace Platform {
class ParticleSystem;
class Stage;
class TouchEvent;
}   // namespace Platform

namespace Brastel {

class GameAssets;
class MiniGame;
class ParticleLoader;
class SkeldaGroupLoader;
class SkeldaSprite;

/// A call that comes again and again, until it is stopped or its visit is over. Nobody needs to keep it.
class Repeat : public Counted, public Animatable {
public:
    Repeat(double seconds, Callback call) : period_(seconds), secondsLeft_(seconds), call_(std::move(call)) {}
    void Stop() { isStopped_ = true; }
    void SetPeriod(double seconds) { period_ = secondsLeft_ = seconds; }   // begins it anew
    bool isFinished() const override { return isStopped_; }
    void AdvanceTime(double seconds) override;

private:
    double period_;
    double secondsLeft_;
    Callback call_;
    bool isStopped_ = false;
};

/// One time that a child plays a game, from its first screen until it is left. See MiniGame for an example.
///
/// A game's subclass holds all that changes as plain members, with their first values, and builds the first screen in
/// its constructor. It has nothing to take back: when the game stops, the screen leaves the stage, sounds and clocks
/// stop, and the visit is destroyed with its members as soon as none of its callbacks can be running. The parts of a
/// larger game are such members, and are given the `Visit&`.
///
/// When a callback throws that was given to one of the functions here, or to one of the two animators, that is reported
/// and the child is led back.
class Visit {
public:
    explicit Visit(MiniGame& game);
    virtual ~Visit();
    Visit(const Visit&) = delete;
    Visit& operator=(const Visit&) = delete;

    MiniGame& activity() const { return activity_; }   // for reports, the banner and the app's context

    // ---- the screen, in pixels of the stage ----
    Container& screen() const { return *screen_; }   // takes touches from the start to the end
    Stage& stage() const;
    double stageWidth() const;
    double stageHeight() const;
    double scaleX() const;
    double scaleY() const;
    double scale() const;   // the smaller of the two

    /// COVER keeps its proportions, and cuts off what is too much. MIDDLE is for a picture that was drawn with a margin
    /// round the design's screen: it stays at the design scale, and grows only where the margin is not enough.
    enum class Fit { STRETCH, COVER, MIDDLE };
    Ref<Image> AddBackground(Ref<Texture> texture, Fit fit = Fit::STRETCH);   // below everything
    Point OnBackground(Point design) const;   // where that point of a MIDDLE one lies on this stage
    /// On top of what is there now; in the top left corner, or with its corner at the place. From now on a tap on it
    /// and the Back key ask whether to leave.
    Ref<Image> AddBackButton(Ref<Texture> texture, std::optional<Point> place = std::nullopt);
    /// For as long as the object lives; make it untouchable to switch it off.
    void OnTap(const Ref<DisplayObject>& object, ClickHandler onTap);
    /// Every event of every finger, wherever it is: from the start to the end, and not in a pause. A finger that was
    /// down before a pause and has lifted in it is told of afterwards, as cancelled.
    void OnTouches(std::function<void(const TouchEvent&)> onTouches);

    // ---- time: it begins with the start, and stands still in a pause ----
    Animator& animator() const { return *animator_; }
    CallId After(double seconds, Callback call);   // see CancelCall of the animator
    Ref<Repeat> Every(double seconds, Callback call);
    Ref<Repeat> EachStep(Callback call) { return Every(0, std::move(call)); }   // sixty times a second
    Animator& popupAnimator() const { return *popupAnimator_; }   // goes on in a pause, for what is shown in it

    // ---- things that move with that time; all but Burst are yet to be placed ----
    Ref<Clip> NewClip(std::vector<Ref<Texture>> frames, double framesPerSecond = Clip::DEFAULT_FRAMES_PER_SECOND);
    void PlayOnce(Clip& clip, Callback onEnd = nullptr);              // from its first frame; then it leaves its parent
    Ref<ParticleSystem> NewParticles(const ParticleLoader& effect);   // at the design scale, not started
    void Burst(const ParticleLoader& effect, Point place, double seconds = 0.1);      // on top of the screen
    Ref<SkeldaSprite> NewFigure(SkeldaGroupLoader& figures, const std::string& id);   // moves while on the screen

    GameSounds& sounds() { return sounds_; }

    // ---- pauses: `animator` governs the screen, so figures and particles on it stand still too. What is to move in a
    // pause lies in a container with `SetGoverningAnimator(&popupAnimator())` ----
    void Pause(std::string_view reason = AnimationInterface::BY_THE_GAME);   // until each reason is taken back
    void Resume(std::string_view reason = AnimationInterface::BY_THE_GAME);
    bool isPaused() const { return animator_->isPaused(); }

    /// The files of a level, see AddGroup. When one is missing the child is led back instead.
    void Load(GameAssets& group, Callback onLoaded);
    /// A callback for somebody who outlives the visit, such as an ad or a shared popup: silent once the game stops.
    Callback Bind(Callback call);

    // ---- the way out ----
    void AskToLeave();   // the exit dialog; see Leave and Stay
    void End();          // through the host; only the first call counts, and the visit is whole until the step is over
    bool hasEnded() const { return hasEnded_; }

protected:
    virtual void Start() {}   // the screen is on the stage, and time runs
    virtual void Paused() {}
    virtual void Resumed() {}
    virtual void BackKeyPressed();    // asks when there is a back button; otherwise the end comes a second later
    virtual void Leave() { End(); }   // the child has said "ok"
    virtual void Stay() {}
    virtual void Stop() {}   // the last moment to pay or store something, however the game is left

private:
    friend class MiniGame;
    void Open();
    void SetPaused(bool isPaused);
    void Step(double seconds);
    void Finish();
    void Close();
    void Run(const Callback& call);

    MiniGame& activity_;
    Ref<Container> screen_ = Create<Container>();
    Ref<Animator> animator_ = Create<Animator>();
    Ref<Animator> popupAnimator_ = Create<Animator>();
    GameSounds sounds_{*animator_, *popupAnimator_};
    std::vector<std::unique_ptr<ButtonClickTracker>> taps_;
    std::vector<std::unique_ptr<Listener<TouchEvent>>> touches_;
    std::vector<Ref<Repeat>> repeats_;
    bool hasStarted_ = false;
    bool hasEnded_ = false;
    bool isClosed_ = false;
    bool hasBackButton_ = false;
    Listener<FrameEvent> steps_{[this](FrameEvent& event) { Step(event.seconds); }};
    CallbackScope callbacks_;
};

}   // namespace Brastel
