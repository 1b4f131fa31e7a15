/*
 * Calls everybody on a waiting list while they throw, add others or destroy the list itself.
 */
#include "Platform/Core/WaitingList.h"

#include <gtest/gtest.h>

#include <memory>
#include <stdexcept>
#include <string>

namespace Platform {
namespace {

TEST(WaitingList, EverybodyHearsOnceWhateverTheOthersDo) {
    std::string heard;
    SetErrorHandler([&](const UncaughtError& error) { heard += " (" + error.message + ")"; });
    auto list = std::make_unique<WaitingList<std::string>>();
    // Add tells whether the list was empty before; an empty callback counts as an entry but is
    // passed over when called.
    EXPECT_TRUE(list->Add(nullptr));
    EXPECT_FALSE(list->Add([](const std::string&) { throw std::runtime_error("fault"); }));
    list->Add([&](std::string news) {
        heard += " " + news;
        // True again during the call: the list was emptied before anybody was called. In the
        // second round this entry destroys the list, and the one behind it must still hear
        // "second".
        EXPECT_TRUE(list->Add([&](const std::string&) { list.reset(); }));
        list->Add([&](std::string later) { heard += " " + later; });
    });
    list->Add([&](std::string news) { heard += " " + news; });

    list->CallAll("first");
    EXPECT_EQ(heard, " (fault) first first");
    list->CallAll("second");
    EXPECT_EQ(heard, " (fault) first first second");
    SetErrorHandler({});
}

}   // namespace
}   // namespace Platform
