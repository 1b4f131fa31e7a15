/*
 * Decides in which state the guide is and tells his owner through onExit and onEnter when that
 * changes. The clock and the taps both come in through NextState, which reads flags that the
 * timers, TaskDone and FeedbackDone have set. Those only leave a mark; the change itself follows
 * at the next step and goes through GoTo.
 */
#include "Brastel/SceneAnimationInfra/CharacterInfra/CharachterFsmController.h"

#include "Brastel/GameInterface/GameInfo.h"

namespace Brastel {
namespace {

void ReportTask(const char* outcome) {
    GameInfo::gloablGameInfo().ReportEventWithProperties("character_bubble_task", Value::Record({{"task", outcome}}));
}

}   // namespace

void CharachterFsmController::NextState(bool isTapped) {
    if (isChanging_)
        return;   // he has come to the stage just now, because of the change
    switch (state_) {
        case State::UNINITIALIZED_STATE:
            return GoTo(State::INIT_STATE);
        case State::INIT_STATE:
            // A reward goes before a task. If both are due, the task's flag stays up for a later
            // step.
            if (std::exchange(isRewardPending_, false))
                return GoTo(State::REWARD_STATE);
            if (std::exchange(isTaskPending_, false))
                return OfferTask();
            return;
        case State::TASK_STATE:
            if (!isTaskInProgress_) {
                // Raised before the change, since onEnter may already call FeedbackDone; raised
                // afterwards, it could hold the state for good.
                isFeedbackInProgress_ = true;
                return GoTo(State::FEEDBACK_STATE);
            }
            // With a threshold of 1, the first tap is counted below and the next step, by tap or
            // by clock, cancels the task.
            if (taskAttempts_ >= TASK_ATTEMPTS_THRESHOLD)
                return CancelTask();
            if (isTapped)
                ++taskAttempts_;
            else if (std::exchange(isTaskPending_, false))
                OfferTask();
            return;
        case State::REWARD_STATE:
            if (isTapped)
                GoTo(State::INIT_STATE);
            return;
        case State::FEEDBACK_STATE:
            if (!isFeedbackInProgress_)
                GoTo(State::REWARD_STATE);
            return;
    }
}

void CharachterFsmController::GoTo(State state) {
    const struct Change {
        bool& flag;
        ~Change() { flag = false; }   // also when an action fails
    } change{isChanging_};
    isChanging_ = true;
    // state_ is still the old one during both calls, and isChanging_ turns away any NextState that
    // they bring about.
    onExit_(state_);
    if (!onEnter_(state)) {
        // Nothing to do in the wanted state: he rests instead, and the answer for INIT_STATE is
        // not asked.
        state = State::INIT_STATE;
        onEnter_(state);
    }
    state_ = state;
}

void CharachterFsmController::OfferTask() {
    isTaskInProgress_ = true;
    taskAttempts_ = 0;
    GoTo(State::TASK_STATE);
}

void CharachterFsmController::CancelTask() {
    isTaskInProgress_ = false;
    taskAttempts_ = 0;
    ReportTask("cancelled");
    GoTo(State::INIT_STATE);
}

void CharachterFsmController::TaskDone() {
    isTaskInProgress_ = false;
    ReportTask("completed");
}

void CharachterFsmController::InitiateNewTask() {
    isTaskPending_ = true;
    // When the clock stands still, the flag waits for the first step after it runs again.
    if (IsRunning())
        NextState(false);
}

void CharachterFsmController::Enable(bool withTimers) {
    clock_.Start();
    if (withTimers)
        StartTimers();
}

void CharachterFsmController::Disable(bool stopTimers) {
    clock_.Stop();
    if (!stopTimers)
        return StartTimers();
    taskTimer_.Stop();
    rewardTimer_.Stop();
}

void CharachterFsmController::StartTimers() {
    taskTimer_.Start();
    rewardTimer_.Start();
}

}   // namespace Brastel
