#pragma once

#include "../start/RunningApp.h"
#include "PeakMemory.h"
#include "StepTimes.h"

#include <string>
#include <vector>

/// Plays the app as a script says, one line after the other, on a clock of its own.
///
///     Player player(options, storageFolder);
///     player.Play("tap play");
///     player.Play("until home_scene 10");
///     player.Play("picture home.png");
///
/// A line that cannot be done, or does not hold, throws std::runtime_error.
class Player {
public:
    Player(const Options& options, const std::string& storageFolder);
    ~Player();

    void Play(const std::string& line);
    void End();   // as when the child leaves the app
    void PrintMeasurements();
    int unexpectedErrors() const { return int(errors_.size()); }   // what the app reported while it was played

private:
    class Words;

    void Run(Words& words);
    void Until(Words& words);
    void Open(Words& words);
    void Tap(Words& words);
    void Hold(Words& words);
    void Drag(Words& words);
    void Touch(Words& words);
    void Back(Words& words);
    void Chance(Words& words);
    void Leave(Words& words);
    void Return(Words& words);
    void Picture(Words& words);
    void Tree(Words& words);
    void Expect(Words& words);

    void Advance(double seconds);
    void AdvanceStep();
    void Press(Platform::Point place, double seconds);
    Platform::Point ReadPlace(Words& words) const;   // X Y or a name
    Platform::Point PlaceOf(const std::string& name) const;
    void ExpectMemory(double mostMegabytes) const;
    bool isStored(const std::string& store, const std::string& key, const std::string& expected) const;
    bool isReported(const std::string& fragment);   // an error that the script expected counts no longer
    void NoteError(const std::string& error);

    std::vector<std::string> errors_;
    bool drawsFrames_;
    Platform::Window window_;
    PeakMemory memory_{window_};
    RunningApp running_;
    Platform::Application& application_;
    StepTimes updates_;
    StepTimes drawings_;
    std::size_t knownEvents_ = 0;
};
