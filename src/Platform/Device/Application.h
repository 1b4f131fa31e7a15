#pragma once

#include "Platform/Animation/Animator.h"
#include "Platform/Core/Event.h"
#include "Platform/Device/DeviceFacts.h"
#include "Platform/Display/Stage.h"

#include <functional>
#include <optional>
#include <set>
#include <vector>

namespace Platform {

/// A key went down. The hardware back key (Escape on a computer) is Key::BACK. The one who takes it prevents the
/// default, which for Back is to leave the app, and may stop it from reaching the listeners of lower priority.
enum class Key { BACK, LEFT, RIGHT, UP, DOWN, ENTER, BACKSPACE, DELETE, SPACE, CHARACTER, OTHER };
class KeyEvent : public Event {
public:
    static constexpr std::string_view TYPE = "keyDown";
    KeyEvent(Key key, char32_t character, bool isControlDown)
        : Event(std::string(TYPE)), key(key), character(character), isControlDown(isControlDown) {}
    const Key key;
    const char32_t character;   // lower case; of Key::CHARACTER
    const bool isControlDown;
};

/// The running program: its clock, its stage, and what the device tells it.
///
/// Time is a value that the loop hands in: `Step` is 1/60 s of app time, whatever the screen does. One step is
/// touches and keys → timers → finished loads → per-frame handlers → the central animator; `Draw` then shows the stage
/// if anything on it changed.
///
///     while (!application.isExiting()) {
///         window.HandleEvents();   // touches, keys, and whether the app is in front
///         application.Step();
///         if (application.Draw())
///             window.Show();
///     }
///     application.Finish();
///
/// Events: ACTIVATE, DEACTIVATE (EventType) and KeyEvent, by priority of the listener.
class Application : public EventDispatcher {
public:
    static constexpr double STEP_SECONDS = 1.0 / 60;

    Application(DeviceFacts facts, double stageWidth, double stageHeight);
    ~Application() override;
    static Application& instance();

    Stage& stage() { return *stage_; }
    Animator& animator() { return *animator_; }   // the central one
    const DeviceFacts& device() const { return facts_; }

    /// What the device itself shows above the app: an ad, the share sheet. Whatever the app does to its stage leaves
    /// it alone, and a touch that lands on something here does not reach the app.
    Stage& deviceLayer() { return *deviceLayer_; }
    /// A page that lies over the whole app puts it to rest from the next step on, as on a phone. Each Cover needs an
    /// Uncover, which wakes the app at once.
    void Cover() { ++coverCount_; }
    void Uncover();

    /// What the window reports, in pixels of the stage.
    void TouchBegan(int id, Point position);
    void TouchMoved(int id, Point position);
    void TouchEnded(int id, Point position, bool isCancelled = false);
    /// Many children tap twice, or more. Call this when the screen has changed, or the second tap opens, or pays for,
    /// whatever has come under the finger. Taps that follow the last one quickly, in its place, are then swallowed; a
    /// stroke that begins there is not.
    void SwallowSecondTap();
    /// When it has changed by itself, in the middle of a game, fingers tap on all over it.
    void SwallowQuickTaps();
    void PointerHovers(std::optional<Point> position);
    void PressKey(Key key, char32_t character = 0, bool isControlDown = false);

    void Step();
    /// True when the stage was drawn, false when nothing on it had changed.
    bool Draw();

    bool isActive() const { return isActive_; }
    void Deactivate();   // listeners first, then stores are flushed, then all app time stands still
    void Activate();
    /// For listeners of DEACTIVATE: the app's time goes on, unseen, until `isDone` says so, but no longer than
    /// LONGEST_FAREWELL_SECONDS. It is meant for a save that has begun.
    void FinishFirst(std::function<bool()> isDone);
    static constexpr double LONGEST_FAREWELL_SECONDS = 10;

    void Exit(int status = 0);   // stores are flushed; the loop ends after this step
    bool isExiting() const { return isExiting_; }
    int exitStatus() const { return exitStatus_; }
    /// The end of the program: the app is put to rest, and what it must finish first is finished.
    void Finish();

    double now() const { return elapsed_; }           // seconds of app time since the start
    double frameRate() const { return frameRate_; }   // remembered for whoever asks; steps are always 1/60 s
    void SetFrameRate(double rate) { frameRate_ = rate; }
    bool keepsAwake() const { return keepsAwake_; }
    void SetKeepsAwake(bool keepsAwake) { keepsAwake_ = keepsAwake; }

private:
    void Rest();
    void Wake();
    void AdvanceApp();
    bool hasFarewell();
    void BeginTouch(int id, Point position);
    bool IsSecondTap(Point position) const;
    Stage& StageOfTouch(int id) { return deviceTouches_.contains(id) ? *deviceLayer_ : *stage_; }

    DeviceFacts facts_;
    Ref<Stage> stage_;
    Ref<Stage> deviceLayer_;
    Ref<Animator> animator_;
    std::set<int> deviceTouches_;   // fingers that came down on the device's own layer
    struct Tap {
        int id;
        Point place;
        double time;
    };
    std::optional<Tap> lastTap_;        // that was heard
    std::optional<Tap> swallowedTap_;   // after it
    double swallowingReach_ = 0;        // around it; 0: the screen has not changed since
    std::vector<std::function<bool()>> farewells_;
    double farewellEnds_ = 0;
    double elapsed_ = 0;
    double sinceStart_ = 0;   // as the fingers feel it: time goes on while a page covers the app
    double frameRate_ = 60;
    int coverCount_ = 0;
    bool isInBackground_ = false;
    bool isActive_ = true;
    bool keepsAwake_ = false;
    bool isExiting_ = false;
    int exitStatus_ = 0;
};

/// Moves whatever belongs to no game with an animator of its own. Leaving a scene empties it.
inline Animator& CentralAnimator() {
    return Application::instance().animator();
}

/// The one for whatever moves at this place of the display list: that of the game which governs it, else the central.
inline Animator& AnimatorOf(const DisplayObject& object) {
    Animator* const governing = object.governingAnimator();
    return governing ? *governing : CentralAnimator();
}

}   // namespace Platform
