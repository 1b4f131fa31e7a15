#include "Platform/Device/Timer.h"

#include <gtest/gtest.h>

#include <memory>

namespace Platform {
namespace {

void Pass(int steps) {
    for (int i = 0; i < steps; ++i)
        Timer::AdvanceAll(1.0 / 60);
}

TEST(Timer, TicksOnTheSecond) {
    int ticks = 0;
    Timer countdown(1000, 3, [&] { ++ticks; });
    countdown.Start();
    Pass(30);
    countdown.Start();   // no effect
    Pass(29);
    EXPECT_EQ(ticks, 0);
    Pass(1);
    EXPECT_EQ(ticks, 1);
    Pass(120);
    EXPECT_EQ(ticks, 3);
    EXPECT_FALSE(countdown.isRunning());
    Pass(600);
    EXPECT_EQ(ticks, 3);
    countdown.Start();   // once more
    Pass(180);
    EXPECT_EQ(ticks, 6);
}

TEST(Timer, AStoppedOneGoesOnCounting) {
    Timer timer(1000, 3, [] {});
    timer.Start();
    Pass(90);
    timer.Stop();
    Pass(600);
    EXPECT_EQ(timer.tickCount(), 1);
    timer.Start();
    Pass(119);
    EXPECT_EQ(timer.tickCount(), 2);
    Pass(1);
    EXPECT_EQ(timer.tickCount(), 3);
}

TEST(Timer, ATickMayEndAnything) {
    int laterTicks = 0;
    std::unique_ptr<Timer> itself;
    Timer other(1, Timer::ENDLESS, [&] { ++laterTicks; });
    itself = std::make_unique<Timer>(1, Timer::ENDLESS, [&] {
        other.Stop();
        itself = nullptr;
    });
    itself->Start();
    other.Start();
    Pass(3);
    EXPECT_FALSE(itself);
    EXPECT_EQ(laterTicks, 0);
}

TEST(Timer, CallsLaterOnce) {
    int calls = 0;
    Timer::CallLater(0, [&] { Timer::CallLater(0, [&] { ++calls; }); });
    EXPECT_EQ(calls, 0);
    Pass(1);
    EXPECT_EQ(calls, 0);
    Pass(5);
    EXPECT_EQ(calls, 1);
}

}   // namespace
}   // namespace Platform
