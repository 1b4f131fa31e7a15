#include "Platform/Device/DeviceFacts.h"

#include "Platform/Device/Timer.h"

#include <gtest/gtest.h>

#include <cstdlib>
#include <ctime>

namespace Platform {
namespace {

constexpr double HOUR_MS = 3'600'000;

class Calendar : public testing::Test {
protected:
    static void Live(const char* place) {
        setenv("TZ", place, 1);
        tzset();
    }
    ~Calendar() override {
        unsetenv("TZ");
        tzset();
    }
};

TEST_F(Calendar, DaysBeginAtLocalMidnight) {
    const struct {
        const char* place;
        CalendarDay day;
        double hours;   // that the day lasts
    } CASES[] = {
        {"UTC", {2026, 12, 31}, 24},
        {"Europe/Berlin", {2026, 3, 29}, 23},       // summer time begins
        {"Europe/Berlin", {2026, 10, 25}, 25},      // and ends
        {"America/Sao_Paulo", {2018, 11, 4}, 23},   // begins at midnight: there is no 0 o'clock
    };
    for (const auto& [place, day, hours] : CASES) {
        Live(place);
        const double start = StartOfDayMs(day);
        EXPECT_EQ(LocalDay(start), day) << place;
        EXPECT_LT(LocalDay(start - 1), day) << place;
        const CalendarDay next = LocalDay(start + 26 * HOUR_MS);
        EXPECT_EQ((StartOfDayMs(next) - start) / HOUR_MS, hours) << place;
        EXPECT_EQ(DaysBetween(day, next), 1) << place;
    }
    EXPECT_EQ(DaysBetween({2028, 3, 1}, {2028, 2, 28}), -2);
}

TEST(Clock, StandsStillBetweenTheStepsOfARepeatableRun) {
    SetClockFollowsApp(true);
    SetNow(1e12);
    EXPECT_EQ(NowMs(), 1e12);
    Timer::AdvanceAll(2);
    EXPECT_NEAR(NowMs(), 1e12 + 2000, 0.01);
    SetClockFollowsApp(false);
    EXPECT_NEAR(NowMs(), 1e12 + 2000, 1000);   // runs on from there
    EXPECT_GE(NowMs(), 1e12 + 2000);
}

}   // namespace
}   // namespace Platform
