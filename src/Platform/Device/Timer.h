#pragma once

#include "Platform/Core/Callback.h"

#include <memory>

namespace Platform {

/// Ticks in app time, apart from all animators: no purge reaches it, and it runs on while only the display stands
/// still. In the background it waits with everything else. Gone with its owner.
///
///     Timer blink_{500, Timer::ENDLESS, [this] { Blink(); }};
///     blink_.Start();
class Timer {
public:
    static constexpr int ENDLESS = 0;
    Timer(double periodMs, int ticks, Callback onTick);
    ~Timer();
    Timer(const Timer&) = delete;
    Timer& operator=(const Timer&) = delete;

    void Start();   // no effect while it runs; goes on counting after Stop, from 0 after the last tick
    void Stop();
    void Reset();                      // stops, and counts from 0 again
    void SetPeriod(double periodMs);   // a running one starts its period anew
    bool isRunning() const;
    int tickCount() const;

    static void AdvanceAll(double seconds);            // the application does, once a step; at most one tick each
    static double NowMs();                             // app time since the start, as the timers know it
    static void CallLater(double ms, Callback call);   // once, whatever happens to the caller: bind it

private:
    struct State;
    std::shared_ptr<State> state_;
};

}   // namespace Platform
