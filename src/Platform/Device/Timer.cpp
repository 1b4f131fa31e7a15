#include "Platform/Device/Timer.h"

#include "Platform/Core/Errors.h"

#include <algorithm>
#include <utility>
#include <vector>

namespace Platform {

struct Timer::State {
    double periodMs = 0;
    int ticks = 1;
    Callback onTick;
    int tickCount = 0;
    double dueMs = 0;

    static inline double nowMs = 0;
    static inline std::vector<std::shared_ptr<State>> running;   // in the order in which they were started
};

Timer::Timer(double periodMs, int ticks, Callback onTick)
    : state_(std::make_shared<State>(periodMs, ticks, std::move(onTick))) {}

Timer::~Timer() {
    Stop();
}

void Timer::Start() {
    if (isRunning())
        return;
    if (state_->ticks != ENDLESS && state_->tickCount >= state_->ticks)
        state_->tickCount = 0;
    state_->dueMs = State::nowMs + state_->periodMs;
    State::running.push_back(state_);
}

void Timer::Stop() {
    std::erase(State::running, state_);
}

void Timer::Reset() {
    Stop();
    state_->tickCount = 0;
}

void Timer::SetPeriod(double periodMs) {
    state_->periodMs = periodMs;
    state_->dueMs = State::nowMs + periodMs;
}

bool Timer::isRunning() const {
    return std::ranges::find(State::running, state_) != State::running.end();
}

int Timer::tickCount() const {
    return state_->tickCount;
}

void Timer::AdvanceAll(double seconds) {
    constexpr double ROUNDING_MS = 0.01;   // 60 steps of 1/60 s are a second
    State::nowMs += seconds * 1000;
    const auto isDue = [](const State& timer) { return timer.dueMs <= State::nowMs + ROUNDING_MS; };

    const auto atStart = State::running;   // a tick may start and stop any of them, or destroy its own timer
    for (const std::shared_ptr<State>& timer : atStart) {
        if (!isDue(*timer) || std::ranges::find(State::running, timer) == State::running.end())
            continue;
        timer->dueMs = std::max(timer->dueMs + timer->periodMs, State::nowMs);
        if (++timer->tickCount == timer->ticks)
            std::erase(State::running, timer);
        Guarded("timer", timer->onTick);
    }
}

double Timer::NowMs() {
    return State::nowMs;
}

void Timer::CallLater(double ms, Callback call) {
    State::running.push_back(std::make_shared<State>(ms, 1, std::move(call), 0, State::nowMs + ms));
}

}   // namespace Platform
