#pragma once

#include "../start/RunningApp.h"
#include "PeakMemory.h"
#include "Platform/Core/Errors.h"
#include "StepTimes.h"

#include <functional>
#include <set>
#include <string>
#include <utility>
#include <vector>

/// The app on a device without a screen, whose clock goes only when it is told to, and as fast as it can.
/// It hears every error that the app reports, and knows how long each step took.
class Phone {
public:
    Phone(const Options& options, const std::string& storageFolder);

    Platform::Application& application() const { return application_; }
    PlayableApp& app() const { return running_.app(); }
    Platform::Rectangle screen() const { return {0, 0, application_.stage().width(), application_.stage().height()}; }
    Platform::Point FromDesign(Platform::Point point) const;   // from a screen of 768 x 1280 to this one

    void Step();
    void Run(double seconds);
    /// False when it has not come to hold within so many seconds.
    bool RunUntil(const std::function<bool()>& holds, double seconds);
    double seconds() const { return double(stepCount_) * Platform::Application::STEP_SECONDS; }

    struct StepCost {
        double waiting;   // for workers, in milliseconds
        double update;
    };
    std::function<void(StepCost)> onStep;

    void Draw();
    void SavePicture(const std::string& file);

    bool expectsErrors = false;   // they are then kept, but not printed
    const std::vector<std::string>& errors() const { return errors_; }
    /// Errors that were to be expected count no longer. False when there was none with these words.
    bool Forgive(const std::string& words);
    void ForgiveFrom(std::size_t index) { errors_.resize(index); }

    bool HasShown(const std::string& gameKey) const { return shownGames_.contains(gameKey); }
    void ForgetGames() { shownGames_.clear(); }

    const PeakMemory& memory() const { return memory_; }
    void PrintTimes();

private:
    void NoteError(const std::string& error);
    void NoteWork(double milliseconds);

    std::vector<std::string> errors_;
    long stepCount_ = 0;
    struct Witness {
        explicit Witness(Platform::ErrorHandler hear) { Platform::SetErrorWitness(std::move(hear)); }
        Witness(const Witness&) = delete;
        ~Witness() { Platform::SetErrorWitness(nullptr); }
    };
    std::set<std::string> shownGames_;
    bool drawsFrames_;
    bool isTold_;
    Witness witness_;   // before the app, whose start it hears too
    Platform::Window window_;
    PeakMemory memory_{window_};
    RunningApp running_;
    Platform::Application& application_;
    StepTimes updates_;
    StepTimes drawings_;
    struct {
        double milliseconds = 0;   // of the thread's own time
        double when = 0;
    } hardestStep_;
};

constexpr int STEPS_TO_LOAD = 3;   // whatever the disk and the processor do

long StepsIn(double seconds);
