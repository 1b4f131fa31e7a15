#include "Platform/Core/Random.h"
#include "QuillamoreApp/Daily/DailyCalendar.h"
#include "QuillamoreApp/Daily/DailyPictureStates.h"
#include "tests/Brastel/Fixture.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cstdlib>
#include <map>
#include <string>
#include <vector>

namespace QuillamoreApp {
namespace {

/// "5: 10→100 … 1→91" for a month of ten days.
std::vector<std::string> Describe(const std::vector<DailyMonth>& months) {
    const auto describe = [](const DailyPicture& picture) {
        return std::to_string(picture.day) + "→" + std::to_string(picture.picture);
    };
    std::vector<std::string> texts;
    for (const DailyMonth& month : months)
        texts.push_back(std::to_string(month.month) + ": " + describe(month.days.front()) + " … " +
                        describe(month.days.back()));
    return texts;
}

TEST(DailyCalendar, EachDayHasItsPicture) {
    using Texts = std::vector<std::string>;
    const struct {
        const char* what;
        CalendarDay start, today;
        int pictures;
        Texts months;
    } CASES[] = {
        {"the first day", {2026, 1, 1}, {2026, 1, 1}, 365, {"1: 1→0 … 1→0"}},
        {"three months at most",
         {2026, 1, 30},
         {2026, 5, 10},
         365,
         {"5: 10→100 … 1→91", "4: 30→90 … 1→61", "3: 31→60 … 1→30"}},
        {"over the end of a year", {2025, 12, 30}, {2026, 1, 2}, 365, {"1: 2→3 … 1→2", "12: 31→1 … 30→0"}},
        {"a leap day", {2028, 2, 28}, {2028, 3, 1}, 365, {"3: 1→2 … 1→2", "2: 29→1 … 28→0"}},
        {"the second year begins with the first picture",
         {2026, 1, 1},
         {2027, 1, 2},
         365,
         {"1: 2→1 … 1→0", "12: 31→364 … 1→334", "11: 30→333 … 1→304"}},
        {"a clock that is behind the start", {2026, 1, 1}, {1970, 1, 1}, 365, {"1: 1→0 … 1→0"}},
        {"no pictures at all", {2026, 1, 1}, {2026, 1, 9}, 0, {}},
    };
    for (const auto& [what, start, today, pictures, months] : CASES)
        EXPECT_EQ(Describe(DailyMonths(start, today, pictures)), months) << what;
}

/// Where clocks change, days have 23 and 25 hours.
TEST(DailyCalendar, NoDayIsSkippedOrRepeatedWhenClocksChange) {
    const char* const zone = std::getenv("TZ");
    const std::string before = zone ? zone : "";
    setenv("TZ", "CET-1CEST,M3.5.0,M10.5.0/3", 1);
    tzset();
    for (const CalendarDay today : {CalendarDay{2026, 3, 31}, CalendarDay{2026, 10, 31}}) {
        int expected = 31;
        const std::vector<DailyMonth> months = DailyMonths({2026, 1, 1}, today, 365);
        for (const DailyPicture& picture : months.front().days)
            EXPECT_EQ(picture.day, expected--);
        EXPECT_EQ(expected, 0);
    }
    zone ? setenv("TZ", before.c_str(), 1) : unsetenv("TZ");
    tzset();
}

class DailyPictureStatesTest : public AppFixture {};

TEST_F(DailyPictureStatesTest, AnotherDayBringsSomethingNewAndTheSameDayDoesNot) {
    // How many days have passed at each start of the app; between them the child has seen everything.
    const struct {
        const char* what;
        int days;
        bool hasNew;
    } STARTS[] = {
        {"the very first start", 10, false}, {"later that day", 10, false},           {"the next day", 11, true},
        {"the clock set back", 9, true},     {"and before the start date", -3, true}, {"still there", -1, false},
    };
    for (const auto& [what, days, hasNew] : STARTS) {
        DailyPictureStates states(days);
        EXPECT_EQ(states.hasNew(), hasNew) << what;
        states.SetHasNew(false);
        KeyValueStore::CloseAll();
    }
}

/// A child comes each day and opens the picture of the day; in the middle of the month the clock is set back.
TEST_F(DailyPictureStatesTest, AMonthBringsOneNewPictureADay) {
    std::vector<int> days;
    for (int day = 1; day <= 31; ++day) {
        days.push_back(day);
        if (day == 15)
            days.push_back(10);
    }
    const CalendarDay start{2026, 3, 1};
    std::map<int, DailyPictureStates::State> known;   // by picture
    int latest = 0;
    for (const int day : days) {
        const CalendarDay today{2026, 3, day};
        DailyPictureStates states(DaysBetween(start, today));
        const std::vector<DailyMonth> months = DailyMonths(start, today, 365);
        std::vector<int> newDays;
        for (const DailyPicture& picture : months.at(0).days) {
            const std::string name = "daily_" + std::to_string(picture.picture + 1);
            const DailyPictureStates::State state = states.Meet(name, false, false);
            const DailyPictureStates::State first = known.try_emplace(picture.picture, state).first->second;
            EXPECT_EQ(state.isHidden, first.isHidden) << name;
            EXPECT_EQ(state.isUnlocked, first.isUnlocked) << name;
            if (state.isNew)
                newDays.push_back(picture.day);
            states.MarkOpened(name);
        }
        EXPECT_EQ(newDays, day > latest ? std::vector{day} : std::vector<int>()) << "on day " << day;
        latest = std::max(latest, day);
        states.SetHasNew(false);
        KeyValueStore::CloseAll();
    }
}

TEST_F(DailyPictureStatesTest, ChanceDecidesOnceWhatAPictureIsLike) {
    constexpr int COUNT = 400;
    SeedRandom(5);
    DailyPictureStates states(COUNT);
    const auto nameOf = [](int i) { return "daily_" + std::to_string(i); };
    int unlocked = 0;
    int hidden = 0;
    for (int i = 0; i < COUNT; ++i) {
        const DailyPictureStates::State state = states.Meet(nameOf(i), false, false);
        EXPECT_TRUE(state.isNew);
        unlocked += state.isUnlocked;
        hidden += state.isHidden;
    }
    EXPECT_NEAR(unlocked, 0.5 * COUNT, 0.1 * COUNT);
    EXPECT_NEAR(hidden, 0.3 * COUNT, 0.1 * COUNT);

    const DailyPictureStates::State first = states.StateOf(nameOf(0));
    for (int i = 0; i < 20; ++i)
        EXPECT_EQ(states.Meet(nameOf(0), false, false).isHidden, first.isHidden);
    EXPECT_TRUE(states.Meet(nameOf(0), false, true).isUnlocked) << "Where pictures cost coins, none waits for a video";
    EXPECT_FALSE(states.Meet("another", true, false).isNew) << "Nothing is new in the first run of a version";
}

}   // namespace
}   // namespace QuillamoreApp
