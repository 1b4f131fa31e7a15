/*
 * Runs the app in a window in memory with silent sound, and makes its time pass. Step is the
 * heart: it moves the app on by one fixed step, measures it, draws or presents, and then calls
 * onStep; Run and RunUntil repeat it. Errors that the app reports are gathered by NoteError and
 * taken out again by Forgive.
 */
#include "Phone.h"

#include "Platform/Media/Loading.h"

#include <cmath>
#include <fstream>
#include <stdexcept>

using namespace Platform;

namespace {
constexpr Point DESIGN{768, 1280};
constexpr double HARD_STEP_MILLISECONDS = 8;
}   // namespace

long StepsIn(double seconds) {
    // Rounds to the nearest step, so less than half a step becomes none; callers that need one ask
    // for at least 1.
    return std::lround(seconds / Application::STEP_SECONDS);
}

Phone::Phone(const Options& options, const std::string& storageFolder)
    : drawsFrames_(options.drawsFrames),
      isTold_(options.isTold),
      witness_([this](const UncaughtError& error) { NoteError(error.type + ": " + error.message); }),
      window_("journey", options.SizeOfScreen().width, options.SizeOfScreen().height, Window::Place::MEMORY),
      running_(options, storageFolder, window_, SoundDevice::Kind::SILENT),
      application_(running_.application()) {}

Point Phone::FromDesign(Point point) const {
    // Each axis is scaled by itself: on a screen of 384 x 640, the point 100, 200 becomes 50, 100.
    return {point.x * screen().width / DESIGN.x, point.y * screen().height / DESIGN.y};
}

void Phone::Step() {
    if (application_.isExiting())
        throw std::runtime_error("The app has ended");
    const double before = application_.now();
    const double waiting = MillisecondsOf([] { Workers::instance().AwaitDue(); });   // their time is not the app's
    const double worked = ThreadSeconds();
    const double update = MillisecondsOf([&] { application_.Step(); });
    updates_.Add(update);
    ++stepCount_;
    NoteWork((ThreadSeconds() - worked) * 1000);
    // Noted at each step, so a game counts as shown once a single step has ended with it.
    shownGames_.insert(app().gameKey());
    if (application_.now() == before)   // the app rests, but the day goes on
        SetNow(NowMs() + Application::STEP_SECONDS * 1000);
    if (drawsFrames_)
        drawings_.Add(MillisecondsOf([&] { Draw(); }));
    else
        window_.Present();   // as a frame would: what was drawn into textures must not pile up in the driver
    if (onStep)
        onStep({waiting, update});
}

void Phone::Run(double seconds) {
    for (long steps = StepsIn(seconds); steps > 0; --steps)
        Step();
}

bool Phone::RunUntil(const std::function<bool()>& holds, double seconds) {
    // Asked before the first step and after each one: three steps allow four askings, and zero
    // seconds still allow one.
    for (long steps = StepsIn(seconds); !holds(); --steps) {
        if (steps <= 0)
            return false;
        Step();
    }
    return true;
}

void Phone::Draw() {
    if (application_.Draw())
        window_.Present();
}

void Phone::SavePicture(const std::string& file) {
    // Without this, Draw might find nothing new and leave the window as it is. The picture is then
    // read before Present hands the frame over.
    application_.stage().RequestRedraw();
    application_.Draw();
    const Bytes png = EncodePng(*window_.Picture());
    window_.Present();
    std::ofstream output(file, std::ios::binary);
    output.write(reinterpret_cast<const char*>(png.data()), std::streamsize(png.size()));
    if (!output.flush())
        throw std::runtime_error("The picture cannot be written to " + file);
}

void Phone::NoteError(const std::string& error) {
    // Kept even when errors are expected; expectsErrors silences just the message.
    errors_.push_back(error);
    if (!expectsErrors)
        std::printf("The app reported an error at %.2f s: %s\n", seconds(), error.c_str());
}

void Phone::NoteWork(double milliseconds) {
    // The hardest step is noted in any case, but a line is printed only when telling is on and the
    // step took over 8 ms.
    if (milliseconds > hardestStep_.milliseconds)
        hardestStep_ = {milliseconds, seconds()};
    if (isTold_ && milliseconds > HARD_STEP_MILLISECONDS)
        std::printf("%8.2f   a step in \"%s\" works for %.1f ms\n", seconds(), app().sceneName().c_str(), milliseconds);
}

bool Phone::Forgive(const std::string& words) {
    // Removes all errors that contain the words, not just the first, and tells whether there was
    // one.
    return std::erase_if(errors_, [&](const std::string& error) { return error.find(words) != error.npos; }) > 0;
}

void Phone::PrintTimes() {
    updates_.Print("update");
    drawings_.Print("draw");
    std::printf("main thread: has worked %.2f s in all, and %.2f ms in its hardest step (at %.2f s)\n", ThreadSeconds(),
                hardestStep_.milliseconds, hardestStep_.when);
}
