/*
 * Checks what the wrapper reports: errors as "AppError" events, the same errors to a witness
 * inside the process, and button and screen events on phones. Each test creates a Phone first and
 * then reads the events recorded for it.
 */
#include "Brastel/Wrappers/FirebaseWrapper.h"

#include "tests/Brastel/Phone.h"

#include <gtest/gtest.h>

using namespace Brastel;

TEST(FirebaseWrapper, AnErrorReportAlwaysSaysSomething) {
    const std::string ninetyNine(99, 'x');
    // The detail is sent if there is one, otherwise name and message, or the message alone. The
    // last case shows the limit of 100 characters: 99 and one umlaut fit. Counting bytes would cut
    // that umlaut in two.
    const struct {
        std::string name, message, detail, sent;
    } CASES[] = {
        {"LoadAtlas", "not found", "home.png", "home.png"},
        {"LoadAtlas", "not found", "", "LoadAtlas: not found"},
        {"", "not found", "", "not found"},
        {"", "", ninetyNine + "äöü", ninetyNine + "ä"},
    };
    Phone phone;
    const FirebaseWrapper wrapper{AppOperatingSystems({})};
    for (const auto& [name, message, detail, sent] : CASES) {
        FirebaseWrapper::LogError(name, message, detail);
        EXPECT_EQ(ReportedEvents().back().name, "AppError");
        EXPECT_EQ(ReportedEvents().back().parameters, Value::Record({{"message", sent}}));
    }
}

TEST(FirebaseWrapper, AWatchedRunHearsOfErrorsOnEveryDevice) {
    for (const char* device : {"android", "ios", "desktop"}) {
        Phone phone(FactsOf(device));
        const FirebaseWrapper wrapper{AppOperatingSystems({})};
        std::vector<std::string> heard;
        SetErrorWitness([&](const UncaughtError& error) { heard.push_back(error.type + ": " + error.message); });
        FirebaseWrapper::LogError("ImageSaveError", "A picture was not saved", "disk full");
        // The witness refers to heard, which ends with this round, so it must be removed first.
        SetErrorWitness(nullptr);
        EXPECT_EQ(heard, std::vector<std::string>{"ImageSaveError: A picture was not saved (disk full)"}) << device;
    }
}

TEST(FirebaseWrapper, OnlyPhonesSendEvents) {
    for (const char* device : {"android", "ios", "desktop"}) {
        Phone phone(FactsOf(device));
        FirebaseWrapper wrapper{AppOperatingSystems({})};
        wrapper.LogEvent("button");
        wrapper.SetCurrentScreen("StartScene");
        wrapper.SetCurrentScreen();
        const std::vector<ReportedEvent>& events = ReportedEvents();
        // Stops the test on a wrong count, before the events are read by index.
        ASSERT_EQ(events.size(), device == std::string("desktop") ? 0u : 3u);
        if (events.empty())
            continue;
        EXPECT_EQ(events[0].parameters, Value::Record({{"id", "empty"}}));
        EXPECT_EQ(events[2].parameters.Get("name"), Value("StartScene")) << "again, after a time in the background";
    }
}
