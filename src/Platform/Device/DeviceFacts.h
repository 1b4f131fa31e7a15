#pragma once

#include <compare>
#include <cstdint>
#include <string>
#include <vector>

namespace Platform {

/// What the app believes about the device it runs on.
struct DeviceFacts {
    std::string manufacturer = "Android Linux";             // contains "Android", "iOS", or neither on a computer
    std::vector<std::string> preferredLanguages = {"en"};   // "pt-BR": the most wanted first
    std::string systemLanguage = "en";                      // of its menus
    double dotsPerInch = 320;                               // 0: unknown
    bool isDebugBuild = false;
    std::string applicationFolder = ".";   // data.xml and assets/; read only
    std::string dataFile = "data.xml";     // or a variant of it
    std::string storageFolder = ".";       // stores and pictures live here
    std::string cacheFolder = ".";         // may vanish
    std::string picturesFolder = ".";      // of a computer: the family looks here for what the app has kept
};

/// Throws std::invalid_argument for another name than "android", "ios" or "desktop".
DeviceFacts FactsOf(const std::string& kindName);
std::string LanguagePart(const std::string& locale);   // "pt_BR" and "pt-BR" are "pt"

/// Date and time as the app believes them, in milliseconds since 1970 (UTC). A run can start at another day.
double NowMs();
void SetNow(double millisecondsSince1970);   // the clock runs on from there, with app time
void SetClockFollowsApp(bool followsApp);    // repeatable runs: no second passes without a step

struct CalendarDay {
    int year = 1970;
    int month = 1;   // 1 … 12
    int day = 1;     // 1 … 31
    auto operator<=>(const CalendarDay&) const = default;
};
CalendarDay LocalDay(double millisecondsSince1970);
double StartOfDayMs(const CalendarDay& day);   // local midnight
int DaysBetween(const CalendarDay& from, const CalendarDay& to);

}   // namespace Platform
