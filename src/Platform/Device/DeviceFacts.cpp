/*
 * Describes the kinds of device and keeps the date and time the app believes in. That time is a
 * followed clock, the system's or the app's own, plus an offset, so setting it stores a difference
 * and not a time.
 */
#include "Platform/Device/DeviceFacts.h"

#include "Platform/Core/Text.h"
#include "Platform/Device/Timer.h"

#include <chrono>
#include <cmath>
#include <ctime>
#include <stdexcept>

namespace Platform {

DeviceFacts FactsOf(const std::string& kindName) {
    DeviceFacts facts;
    if (kindName == "android")
        return facts;
    if (kindName == "ios") {
        facts.manufacturer = "iOS Linux";
        return facts;
    }
    if (kindName == "desktop") {
        facts.manufacturer = "Linux";
        facts.dotsPerInch = 96;
        return facts;
    }
    throw std::invalid_argument("No such device: " + kindName + " (android, ios or desktop)");
}

std::string LanguagePart(const std::string& locale) {
    // Without a separator the whole text is the part: "en_US.UTF-8" gives "en", "de" stays "de".
    return LowerCase(locale.substr(0, locale.find_first_of("-_.@")));
}

namespace {

struct Clock {
    double aheadMs = 0;   // of the clock it follows
    bool followsApp = false;

    double FollowedMs() const {
        using namespace std::chrono;
        return followsApp ? Timer::NowMs()
                          : duration<double, std::milli>(system_clock::now().time_since_epoch()).count();
    }
} theClock;

std::chrono::sys_days DateOf(const CalendarDay& day) {
    using namespace std::chrono;
    return sys_days(std::chrono::year(day.year) / day.month / day.day);
}

}   // namespace

double NowMs() {
    return theClock.FollowedMs() + theClock.aheadMs;
}

void SetNow(double millisecondsSince1970) {
    theClock.aheadMs = millisecondsSince1970 - theClock.FollowedMs();
}

void SetClockFollowsApp(bool followsApp) {
    // Read before the switch: the offset belongs to the old clock, and added to the new one it
    // would make the time jump.
    const double now = NowMs();
    theClock.followsApp = followsApp;
    SetNow(now);
}

CalendarDay LocalDay(double millisecondsSince1970) {
    // Rounded down, not toward zero: -1 ms is second -1, still in 1969 by UTC.
    const auto seconds = std::time_t(std::floor(millisecondsSince1970 / 1000));
    std::tm local{};
    localtime_r(&seconds, &local);
    return {local.tm_year + 1900, local.tm_mon + 1, local.tm_mday};
}

double StartOfDayMs(const CalendarDay& day) {
    std::tm midnight{};
    midnight.tm_year = day.year - 1900;
    midnight.tm_mon = day.month - 1;
    midnight.tm_mday = day.day;
    // Lets mktime find out whether summer time holds at that moment.
    midnight.tm_isdst = -1;
    double start = double(std::mktime(&midnight)) * 1000;
    constexpr double HOUR_MS = 3'600'000;
    while (LocalDay(start) < day)   // where summer begins at midnight, the day begins at one
        start += HOUR_MS;
    return start;
}

// Counted by calendar dates, so a day of 23 or 25 hours is still one: from 28 February to 1 March
// 2024 is 2, the other way -2.
int DaysBetween(const CalendarDay& from, const CalendarDay& to) {
    return int((DateOf(to) - DateOf(from)).count());
}

}   // namespace Platform
