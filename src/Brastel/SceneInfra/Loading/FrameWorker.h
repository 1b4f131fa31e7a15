#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Event.h"
#include "Platform/Display/Stage.h"

#include <functional>
#include <string>
#include <vector>

namespace Brastel {

/// Spreads repeated work over frames: each task comes every so many frames, and never two of them in one frame.
///
///     FrameWorker worker_{stage()};
///     worker_.Start("stamp", 2, [this] { StampStroke(); });
///     worker_.Start("cards", 1, [this] { if (!BuildNextCard()) worker_.WorkDone(); });
///
/// Tasks that are due together take turns; one that has to wait loses no frames of its own period.
class FrameWorker {
public:
    explicit FrameWorker(Stage& stage) : stage_(stage) {}

    /// `period` is a whole number of frames, 1 or more. A task of that name that is there already stays as it is, and
    /// comes `period` frames from now.
    void Start(const std::string& name, int period, std::function<void()> task);
    void WorkDone();   // called by a task: it has finished for good
    void StopAll();
    bool isWorking() const { return !tasks_.empty(); }

private:
    struct Task {
        std::string name;
        std::function<void()> run;
        int period;
        int timeToNextCall;
    };
    void RunDueTask();

    Stage& stage_;
    std::vector<Task> tasks_;       // in the order in which they were first started
    std::size_t currentTask_ = 0;   // where the next frame begins to look: after the task that ran last
    std::string lastTask_;
    Listener<FrameEvent> frames_{[this](FrameEvent&) { RunDueTask(); }};
};

}   // namespace Brastel
