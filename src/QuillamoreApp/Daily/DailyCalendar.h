#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/DeviceFacts.h"

#include <vector>

namespace QuillamoreApp {

/// Which picture belongs to which day: the first one to the start date, the next one to the day after it.
///
///     for (const DailyMonth& month : DailyMonths(start, LocalDay(NowMs()), 365))
///         for (const DailyPicture& picture : month.days)   // the newest first
///             Add(picture);
struct DailyPicture {
    int day = 0;       // of the month, 1 … 31
    int picture = 0;   // counted from 0
};
struct DailyMonth {
    int month = 0;   // 1 … 12
    std::vector<DailyPicture> days;
};

constexpr int MONTHES_TO_SHOW = 3;

/// This month and the two before it, back to the start date. After the last picture the first one comes again.
/// A clock that is behind the start shows the first picture.
std::vector<DailyMonth> DailyMonths(const CalendarDay& start, const CalendarDay& today, int pictureCount);

}   // namespace QuillamoreApp
