#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/Timer.h"

#include <functional>

namespace Brastel {

/// When the guide does what, as long as he acts by himself.
///
///     INIT ──a task is due──▸ TASK ──done──▸ FEEDBACK ──said──▸ REWARD ──collected──▸ INIT
///       │                      └─left undone───────────────────────────────────────────▴
///       └──a reward is due──▸ REWARD
///
/// A clock steps it every 3 seconds, and every tap does. A task is due each minute, a reward every four and a half;
/// both times run on in scenes where the guide rests.
class CharachterFsmController {
public:
    enum class State { UNINITIALIZED_STATE, INIT_STATE, TASK_STATE, REWARD_STATE, FEEDBACK_STATE };
    static constexpr int TASK_ATTEMPTS_THRESHOLD = 1;

    /// `onExit` hears of the state that is left, then `onEnter` of the new one; only then is it the current one. There
    /// may be nothing to do in it, which `onEnter` answers with false: then he rests.
    CharachterFsmController(std::function<bool(State)> onEnter, std::function<void(State)> onExit)
        : onEnter_(std::move(onEnter)), onExit_(std::move(onExit)) {}

    State CurrentState() const { return state_; }
    void NextState(bool isTapped);
    void TaskDone();
    void FeedbackDone() { isFeedbackInProgress_ = false; }
    void InitiateNewTask();   // at once when the clock runs, else when it next does

    void Enable(bool withTimers);
    void Disable(bool stopTimers);   // or else starts them
    bool IsRunning() const { return clock_.isRunning(); }

private:
    void GoTo(State state);
    void OfferTask();
    void CancelTask();
    void StartTimers();

    State state_ = State::UNINITIALIZED_STATE;
    bool isRewardPending_ = false;
    bool isTaskPending_ = false;
    bool isTaskInProgress_ = false;
    bool isFeedbackInProgress_ = false;
    int taskAttempts_ = 0;   // taps on the task that is offered
    bool isChanging_ = false;
    std::function<bool(State)> onEnter_;
    std::function<void(State)> onExit_;
    Timer clock_{3000, Timer::ENDLESS, [this] { NextState(false); }};
    Timer taskTimer_{60000, Timer::ENDLESS, [this] { isTaskPending_ = true; }};
    Timer rewardTimer_{270000, Timer::ENDLESS, [this] { isRewardPending_ = true; }};
};

}   // namespace Brastel
