/*
 * Runs one playthrough of a mini game from its first screen to its end. Open puts the screen on
 * the stage and listens for frames; Step then advances two clocks, of which a pause stops only
 * animator_. What a game hands in as a callback goes through Run, mostly wrapped by Bind, so a
 * failure ends in GiveUp and nothing is called after Close. Finish shuts out input while the
 * screen stays, and Close calls Stop before it releases callbacks, sounds and clocks.
 */
#include "Brastel/Animation/MiniGame/Visit.h"

#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/Animation/ParticleLoader.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"
#include "Platform/Core/Errors.h"
#include "Platform/Core/FaultWatch.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/ParticleSystem.h"

#include <algorithm>
#include <set>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr double BACK_BUTTON_MARGIN = 20;   // design units

/// So much of a picture, or the largest part of that shape. Nothing is left to stick out while the screen slides.
Ref<Texture> MiddleOf(const Texture& whole, double width, double height) {
    // One factor for both sides keeps the shape. A 1000x1600 picture asked for 768x1280 gives
    // share 1 and a cut at (116, 160); asked for 1200x1280 it gives 1000/1200, so the part is 1000
    // wide and about 1067 high.
    const double share = std::min({1.0, whole.width() / width, whole.height() / height});
    width *= share;
    height *= share;
    return Create<Texture>(whole, Rectangle{(whole.width() - width) / 2, (whole.height() - height) / 2, width, height});
}

}   // namespace

/// At most one call a step.
void Repeat::AdvanceTime(double seconds) {
    // A stopped one no longer counts down, and a rest of at most TIME_ROUNDING is already due.
    if (isStopped_ || (secondsLeft_ -= seconds) > TIME_ROUNDING)
        return;
    // What the step overshot shortens the next wait: with a period of 1, a rest of 0.01 and a step
    // of 0.03 the next wait is 0.98. A step longer than the period would leave a debt, which is
    // cut to 0, so the missed calls are dropped. This comes before the call, because the call may
    // use SetPeriod and its value must stand.
    secondsLeft_ = std::max(secondsLeft_ + period_, 0.0);
    call_();
}

Visit::Visit(MiniGame& game) : activity_(game) {
    screen_->SetName(game.name());
    screen_->SetTouchable(false);
    screen_->SetGoverningAnimator(animator_.get());
    stage().AddChild(screen_);   // now, so that a popup of the first screen comes above it
}

// Also needed without Close: when a subclass's constructor throws, the screen is already on the
// stage.
Visit::~Visit() {
    screen_->RemoveFromParent();
}

// The flag comes first, since touches are ignored and Close leaves out Stop until it is set. A
// pause asked for during construction is caught up here, so Paused can come before Start.
void Visit::Open() {
    hasStarted_ = true;
    if (screen_->parent() != &stage())
        stage().AddChild(screen_);
    screen_->SetPosition({0, 0});
    screen_->SetTouchable(true);
    steps_.Listen(stage());
    if (activity_.animatorPaused() && !isPaused())
        SetPaused(true);   // the first screen has asked for it
    Start();
}

/// A chain of tweens that breaks would leave the child waiting for ever.
void Visit::Step(double seconds) {
    // One watch spans both clocks. A callback may close the visit in the middle of the step, and
    // then there is nothing left to give up.
    const FaultWatch watch;
    animator_->AdvanceTime(seconds);
    popupAnimator_->AdvanceTime(seconds);
    if (watch.hasSeenFault() && !isClosed_)
        activity_.GiveUp();
}

// Skips an empty call. isClosed_ is read again afterwards, because the call itself may have closed
// the visit.
void Visit::Run(const Callback& call) {
    if (!isClosed_ && call && !Guarded(activity_.name().c_str(), call) && !isClosed_)
        activity_.GiveUp();
}

Callback Visit::Bind(Callback call) {
    return callbacks_.Bind([this, call = std::move(call)] { Run(call); });
}

// The group is captured by reference, so it has to live until the load has reported or the visit
// is closed.
void Visit::Load(GameAssets& group, Callback onLoaded) {
    group.Load(Bind(
        [this, &group, onLoaded = std::move(onLoaded)] { group.isComplete() ? Run(onLoaded) : activity_.GiveUp(); }));
}

// ---- the screen ----

Stage& Visit::stage() const {
    return activity_.gameInfo().stage();
}

double Visit::stageWidth() const {
    return stage().width();
}

double Visit::stageHeight() const {
    return stage().height();
}

double Visit::scaleX() const {
    return activity_.gameInfo().scaleX();
}

double Visit::scaleY() const {
    return activity_.gameInfo().scaleY();
}

double Visit::scale() const {
    return activity_.gameInfo().scale();
}

Ref<Image> Visit::AddBackground(Ref<Texture> texture, Fit fit) {
    // Dividing by the scale gives the stage in design units: 1536x2560 at scale 2 asks for
    // 768x1280 of the picture. The part has the shape of the stage, so stretching it below does
    // not distort it.
    if (fit == Fit::MIDDLE)
        texture = MiddleOf(*texture, stageWidth() / scale(), stageHeight() / scale());
    const Ref<Image> background = Create<Image>(std::move(texture));
    background->SetName("background");
    background->SetWidth(stageWidth());
    background->SetHeight(stageHeight());
    if (fit == Fit::COVER) {
        // Width and height have just set two scales, and the larger one covers both sides. A
        // 768x1280 picture on a 1536x1920 stage gets 2 and 1.5, so it becomes 1536x2560 and starts
        // at y = -320.
        background->SetScale(std::max(background->scaleX(), background->scaleY()));
        background->SetPosition({(stageWidth() - background->width()) / 2, (stageHeight() - background->height()) / 2});
    }
    screen_->AddChild(background, 0);
    return background;
}

// Measured from the middle, which a centred cut leaves in place. On a 1536x3000 stage at scale 2,
// design point (384, 100) lies at y = 1500 - 540 * 2 = 420.
Point Visit::OnBackground(Point design) const {
    constexpr Point DESIGN_MIDDLE{384, 640};
    return Point{stageWidth() / 2, stageHeight() / 2} + (design - DESIGN_MIDDLE) * scale();
}

Ref<Image> Visit::AddBackButton(Ref<Texture> texture, std::optional<Point> place) {
    const double margin = BACK_BUTTON_MARGIN * scale();
    const Ref<Image> button = screen_->AddImage(std::move(texture), place.value_or(Point{margin, margin}));
    button->SetName("back_button");
    button->SetScale(scale());
    OnTap(button, [this] {
        activity_.gameInfo().soundMngr().PlayClickSound();
        AskToLeave();
    });
    hasBackButton_ = true;
    return button;
}

void Visit::OnTap(const Ref<DisplayObject>& object, ClickHandler onTap) {
    // taps_ owns the trackers; those whose object has gone are dropped whenever a new one comes.
    std::erase_if(taps_, [](const std::unique_ptr<ButtonClickTracker>& tap) { return !tap->TrackedObject(); });
    const auto handle = [this, onTap = std::move(onTap)](DisplayObject& tapped, ButtonClickTracker& tracker) {
        if (!hasEnded_)   // the finger may have come down before the end
            Run([&] { onTap(tapped, tracker); });
    };
    taps_.emplace_back(std::make_unique<ButtonClickTracker>(handle))->StartTracking(object);
}

void Visit::OnTouches(std::function<void(const TouchEvent&)> onTouches) {
    const auto tell = [this, onTouches = std::move(onTouches)](const TouchEvent& event) {
        if (hasStarted_ && !hasEnded_)
            Run([&] { onTouches(event); });
    };
    // The set holds the fingers that came down outside a pause. It is shared, so that copies of
    // the handler work on the same one.
    const auto handle = [this, tell, down = std::make_shared<std::set<int>>()](TouchEvent& event) {
        for (Touch touch : event.touches()) {
            if (touch.phase == TouchPhase::BEGAN && !isPaused())
                down->insert(touch.id);
            // The order matters: erase runs for a lift outside a pause too, so no id is left
            // behind. A finger that came down in the pause is not in the set and its lift is not
            // passed on.
            if (touch.phase == TouchPhase::ENDED && down->erase(touch.id) > 0 && isPaused()) {
                touch.isCancelled = true;
                // The game's clock stands still now, so the cancelled touch is told of only after
                // the pause.
                After(0, [tell, touch] { tell(TouchEvent({touch})); });
            }
        }
        if (!isPaused())
            tell(event);
    };
    touches_.emplace_back(std::make_unique<Listener<TouchEvent>>(handle))->Listen(stage());
}

// ---- time ----

CallId Visit::After(double seconds, Callback call) {
    return animator_->DelayCall(Bind(std::move(call)), seconds);
}

Ref<Repeat> Visit::Every(double seconds, Callback call) {
    // repeats_ keeps each one alive, so the caller may drop what is returned. Stopped ones are
    // cleared out at the next call.
    std::erase_if(repeats_, [](const Ref<Repeat>& repeat) { return repeat->isFinished(); });
    repeats_.push_back(Create<Repeat>(seconds, Bind(std::move(call))));
    animator_->Add(repeats_.back());
    return repeats_.back();
}

Ref<Clip> Visit::NewClip(std::vector<Ref<Texture>> frames, double framesPerSecond) {
    const Ref<Clip> clip = Create<Clip>(std::move(frames), framesPerSecond);
    animator_->Add(clip);
    return clip;
}

void Visit::PlayOnce(Clip& clip, Callback onEnd) {
    clip.SetLooping(false);
    clip.Restart();
    animator_->Add(Ref(clip));
    // The end is timed on the same clock that moves the clip, so a pause delays both alike.
    After(clip.totalSeconds(), [clip = Ref(clip), onEnd = std::move(onEnd)]() mutable {
        clip->RemoveFromParent();
        CallOnce(onEnd);
    });
}

/// An effect that could not be read is a cloud of nothing.
Ref<ParticleSystem> Visit::NewParticles(const ParticleLoader& effect) {
    const Ref<ParticleSystem> particles = Create<ParticleSystem>(
        effect.isLoaded() ? ParticleDescription::Read(effect.xml()) : ParticleDescription(), effect.texture());
    particles->SetScale(scale());
    animator_->Add(particles);
    return particles;
}

void Visit::Burst(const ParticleLoader& effect, Point place, double seconds) {
    const Ref<ParticleSystem> particles = NewParticles(effect);
    particles->SetPosition(place);
    screen_->AddChild(particles);
    particles->Start(seconds);
    const ParticleDescription::Varying life = particles->description().life;
    // The last particle may be born at the very end and live longest: 0.1 seconds of burst with a
    // life of 0.5 and a variation of 0.2 makes 0.8, plus one step.
    After(seconds + life.value + life.vary + Application::STEP_SECONDS, [particles] { particles->RemoveFromParent(); });
}

Ref<SkeldaSprite> Visit::NewFigure(SkeldaGroupLoader& figures, const std::string& id) {
    if (const Ref<SkeldaSprite> figure = figures.GetAnimation(id, true))
        return figure;
    activity_.GiveUp();
    // The caller expects a figure, so the exception stops it before it can use one that is not
    // there.
    throw std::out_of_range("No figure \"" + id + "\" in the game " + activity_.name());
}

// ---- pauses ----

void Visit::Pause(std::string_view reason) {
    // Only passes the reason on to the activity; the clock itself is stopped in SetPaused.
    if (!isClosed_)
        activity_.pauseAnimator(reason);
}

void Visit::Resume(std::string_view reason) {
    if (!isClosed_)
        activity_.resumeAnimator(reason);
}

// The clock changes first, so isPaused() already gives the new state inside Paused and Resumed.
void Visit::SetPaused(bool isPaused) {
    isPaused ? animator_->Pause() : animator_->Resume();
    Run([&] { isPaused ? Paused() : Resumed(); });
}

// ---- the way out ----

void Visit::BackKeyPressed() {
    hasBackButton_ ? AskToLeave() : activity_.EndInAMoment();
}

void Visit::AskToLeave() {
    // Both answers are bound, so a dialog that outlasts the visit has no effect on it.
    if (!isClosed_)
        activity_.AskToLeave(Bind([this] { Leave(); }), Bind([this] { Stay(); }));
}

void Visit::End() {
    if (isClosed_)
        return;
    Application::instance().SwallowQuickTaps();   // it may end in the middle of them
    activity_.onAnimComplete();
}

void Visit::Finish() {
    hasEnded_ = true;
    screen_->SetTouchable(false);
}

// isClosed_ is set first, so that nothing called from Stop can pause, end or give up the game
// again. Run refuses from then on, which is why Stop is guarded directly. It cannot wait for the
// destructor, where the subclass's members are already gone.
void Visit::Close() {
    isClosed_ = true;
    Finish();
    if (hasStarted_)
        Guarded(activity_.name().c_str(), [this] { Stop(); });
    callbacks_.Release();
    steps_.StopListening();
    sounds_.Close();
    // A pause of the game never reaches popupAnimator_, so both clocks have to be emptied and
    // halted here.
    for (const Ref<Animator>& clock : {animator_, popupAnimator_}) {
        clock->Purge();
        clock->Pause();
    }
    screen_->RemoveFromParent();
}

}   // namespace Brastel
