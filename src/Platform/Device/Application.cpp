/*
 * Runs the app in fixed steps, routes touches and keys to the app's stage or to the device layer
 * above it, and puts the app to rest and wakes it. Two clocks count the steps: sinceStart_ grows
 * with every Step and times the taps, elapsed_ grows only while the app is active or has farewells
 * to finish. The background and a cover each lead to Rest, and Wake comes only when neither holds.
 */
#include "Platform/Device/Application.h"

#include "Platform/Core/Errors.h"
#include "Platform/Device/DiskSync.h"
#include "Platform/Device/KeyValueStore.h"
#include "Platform/Device/MousePointer.h"
#include "Platform/Device/Timer.h"
#include "Platform/Display/Painter.h"
#include "Platform/Display/Texture.h"
#include "Platform/Media/Loading.h"
#include "Platform/Media/Sound.h"

#include <algorithm>
#include <chrono>
#include <stdexcept>
#include <thread>

namespace Platform {

namespace {
Application* runningApplication = nullptr;

void FlushStores() {
    Guarded("store", [] { KeyValueStore::FlushAll(); });
}
}   // namespace

Application::Application(DeviceFacts facts, double stageWidth, double stageHeight)
    : facts_(std::move(facts)),
      stage_(Create<Stage>(stageWidth, stageHeight)),
      deviceLayer_(Create<Stage>(stageWidth, stageHeight)),
      animator_(Create<Animator>()) {
    // A throw here leaves the first application registered, as the destructor of a half-built
    // object does not run.
    if (runningApplication)
        throw std::logic_error("An application is already running");
    runningApplication = this;
}

Application::~Application() {
    // Disposed of while the application is still registered, so that code called on the way can
    // use instance().
    deviceLayer_->Dispose();
    stage_->Dispose();
    runningApplication = nullptr;
}

Application& Application::instance() {
    if (!runningApplication)
        throw std::logic_error("No application is running");
    return *runningApplication;
}

void Application::SwallowSecondTap() {
    constexpr double AIM = 1.0 / 6;   // of the stage's width: a small finger does not hit the same place twice
    // The larger reach wins: a call after SwallowQuickTaps does not narrow what that one has set.
    swallowingReach_ = std::max(swallowingReach_, AIM * stage_->width());
}

// Width plus height is more than the diagonal, so the reach covers the whole stage: on 800 by 600
// it is 1400, the diagonal 1000.
void Application::SwallowQuickTaps() {
    const bool isAnswer = lastTap_ && sinceStart_ - lastTap_->time < 2 * STEP_SECONDS;
    if (isAnswer)   // to a tap, such as one on a way out: the child knows what comes
        SwallowSecondTap();
    else
        swallowingReach_ = stage_->width() + stage_->height();
}

// A reach of 0 lets every tap through, as no distance is below it. Otherwise each swallowed tap
// renews the 0.8 seconds, but the 2 seconds run from the tap that was heard: after one at 10.0,
// quick taps at 10.6, 11.2 and 11.8 are swallowed, and one at 12.1 is heard.
bool Application::IsSecondTap(Point position) const {
    constexpr double QUICK_SECONDS = 0.8;
    constexpr double LONGEST_SECONDS = 2;   // whoever taps on for longer means it
    return lastTap_ && Distance(position, lastTap_->place) < swallowingReach_ &&
           sinceStart_ < lastTap_->time + LONGEST_SECONDS &&
           sinceStart_ < swallowedTap_.value_or(*lastTap_).time + QUICK_SECONDS;
}

void Application::TouchBegan(int id, Point position) {
    if (IsSecondTap(position))
        swallowedTap_ = {id, position, sinceStart_};
    else
        BeginTouch(id, position);
}

void Application::BeginTouch(int id, Point position) {
    lastTap_ = {id, position, sinceStart_};
    swallowedTap_.reset();
    swallowingReach_ = 0;
    if (deviceLayer_->HitTest(position)) {
        deviceTouches_.insert(id);
        deviceLayer_->TouchBegan(id, position);
    } else if (isActive_) {
        deviceTouches_.erase(id);
        stage_->TouchBegan(id, position);
    }
}

void Application::TouchMoved(int id, Point position) {
    // On a stage 960 wide, a swallowed finger may slip by 40 before it counts as a stroke. The
    // stroke then starts where the finger came down, and the move below follows it.
    const double tolerance = stage_->width() / 24;
    if (swallowedTap_ && swallowedTap_->id == id && Distance(position, swallowedTap_->place) > tolerance)
        BeginTouch(id, swallowedTap_->place);   // it was no tap
    StageOfTouch(id).TouchMoved(id, position);
}

void Application::TouchEnded(int id, Point position, bool isCancelled) {
    std::optional<Tap>& tap = swallowedTap_ ? swallowedTap_ : lastTap_;
    if (tap && tap->id == id)
        tap->time = sinceStart_;   // a slow one counts from its end
    StageOfTouch(id).TouchEnded(id, position, isCancelled);
    // Only after the lookup above, which needs the id to find the right stage.
    deviceTouches_.erase(id);
}

void Application::PointerHovers(std::optional<Point> position) {
    MousePointer::Show(MousePointer::Form::AUTOMATIC);
    const bool isOnDeviceLayer = position && deviceLayer_->HitTest(*position);
    stage_->PointerHovers(isActive_ && !isOnDeviceLayer ? position : std::nullopt);
}

void Application::PressKey(Key key, char32_t character, bool isControlDown) {
    KeyEvent event(key, character, isControlDown);
    if (coverCount_ > 0) {
        deviceLayer_->Dispatch(event);   // Back closes the page that lies over the app
    } else if (isActive_) {
        Dispatch(event);
        if (key == Key::BACK && !event.isDefaultPrevented())
            Exit();
    }
}

void Application::Step() {
    sinceStart_ += STEP_SECONDS;
    Guarded("disk", ThrowRefusalOfDisk);
    // Cover only counts; the rest begins here. An Uncover before this line leaves the app active,
    // with neither DEACTIVATE nor ACTIVATE.
    if (coverCount_ > 0 && isActive_)
        Rest();
    if (!isInBackground_) {
        deviceLayer_->DeliverTouches();
        deviceLayer_->DeliverFrame(STEP_SECONDS);
    }
    if (isActive_ || hasFarewell())
        AdvanceApp();
}

void Application::AdvanceApp() {
    elapsed_ += STEP_SECONDS;
    stage_->DeliverTouches();
    Timer::AdvanceAll(STEP_SECONDS);
    SoundDevice::instance().AdvanceTime(STEP_SECONDS);
    Workers::instance().DeliverFinished();
    Texture::AdvanceUploads();
    stage_->DeliverFrame(STEP_SECONDS);
    animator_->AdvanceTime(STEP_SECONDS);
}

bool Application::Draw() {
    const bool hasStageChanged = stage_->TakeRedrawRequest();
    // Both requests are taken before the test: in a short-circuited condition the second could
    // stay pending and cause one more drawing.
    const bool hasDeviceLayerChanged = deviceLayer_->TakeRedrawRequest();
    if (!hasStageChanged && !hasDeviceLayerChanged)
        return false;
    Painter& painter = Painter::instance();
    painter.BeginFrame(int(stage_->width()), int(stage_->height()), stage_->color());
    painter.DrawObject(*stage_);
    painter.DrawObject(*deviceLayer_);
    painter.EndFrame();
    return true;
}

void Application::Deactivate() {
    isInBackground_ = true;
    deviceLayer_->CancelTouches();
    if (isActive_)
        Rest();
}

void Application::Rest() {
    isActive_ = false;
    stage_->CancelTouches();
    stage_->DeliverTouches();   // while the app still hears that its fingers are gone
    Dispatch(EventType::DEACTIVATE);
    SoundDevice::instance().Suspend();
    // Last, so that what the listeners of DEACTIVATE have put into the stores is flushed too.
    FlushStores();
}

void Application::FinishFirst(std::function<bool()> isDone) {
    farewells_.push_back(std::move(isDone));
    // One end for all farewells, in app time: one added at 100 s sets it to 110, another at 104
    // moves it to 114.
    farewellEnds_ = elapsed_ + LONGEST_FAREWELL_SECONDS;
}

// Asking has effects: finished farewells go, and all go when the time is up. The stores are
// flushed once, when the list runs empty, as the next call returns at the top.
bool Application::hasFarewell() {
    if (farewells_.empty())
        return false;
    std::erase_if(farewells_, [](const std::function<bool()>& isDone) {
        bool isOver = true;   // one that fails is not asked again
        Guarded("farewell", [&] { isOver = isDone(); });
        return isOver;
    });
    if (elapsed_ >= farewellEnds_)
        farewells_.clear();
    if (farewells_.empty())
        FlushStores();   // with what came in since the app was put to rest
    return !farewells_.empty();
}

void Application::Activate() {
    isInBackground_ = false;
    stage_->RequestRedraw();   // the screen may have lost its picture
    if (coverCount_ == 0 && !isActive_)
        Wake();
}

void Application::Uncover() {
    --coverCount_;
    SwallowSecondTap();
    if (coverCount_ == 0 && !isInBackground_ && !isActive_)
        Wake();
}

void Application::Wake() {
    isActive_ = true;
    farewells_.clear();
    SoundDevice::instance().Resume();
    Dispatch(EventType::ACTIVATE);
}

void Application::Exit(int status) {
    isExiting_ = true;
    exitStatus_ = status;
    FlushStores();
}

void Application::Finish() {
    Deactivate();
    while (hasFarewell()) {
        // With no work pending, the steps follow one another without a pause, and app time need
        // not keep to real time.
        if (Workers::instance().pendingCount() > 0)
            std::this_thread::sleep_for(std::chrono::duration<double>(STEP_SECONDS));   // they work in real time
        AdvanceApp();
    }
}

}   // namespace Platform
