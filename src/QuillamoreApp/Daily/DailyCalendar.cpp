/*
 * Walks back from today one day at a time, gives each day a picture by its distance from the start
 * date, and opens a new month whenever the month number changes.
 */
#include "QuillamoreApp/Daily/DailyCalendar.h"

#include <algorithm>

namespace QuillamoreApp {
namespace {

CalendarDay DayBefore(const CalendarDay& day) {
    constexpr double HALF_A_DAY_MS = 12 * 3'600'000.0;   // days of 23 and 25 hours exist
    return LocalDay(StartOfDayMs(day) - HALF_A_DAY_MS);
}

}   // namespace

std::vector<DailyMonth> DailyMonths(const CalendarDay& start, const CalendarDay& today, int pictureCount) {
    std::vector<DailyMonth> months;
    CalendarDay day = today;
    for (int age = std::max(DaysBetween(start, today), 0); age >= 0 && pictureCount > 0; --age) {
        if (months.empty() || months.back().month != day.month) {
            if (months.size() == MONTHES_TO_SHOW)
                break;
            months.push_back({day.month, {}});
        }
        // With 365 pictures, the day 366 days after the start gets picture 366 % 365 = 1, the
        // second one.
        months.back().days.push_back({day.day, age % pictureCount});
        day = DayBefore(day);
    }
    return months;
}

}   // namespace QuillamoreApp
