/*
 * Sends a nested value to JSON and back, and reads values of one kind as another. A table gives,
 * for one value, the flag, number, whole number and text expected of it.
 */
#include "Platform/Core/Value.h"

#include <gtest/gtest.h>

#include <stdexcept>

namespace Platform {
namespace {

TEST(Value, ComesBackFromJsonAsItWas) {
    const Value progress = Value::Record({
        {"cells", Value::List({Value::Record({{"index", 4}, {"color", 0xFFFF00FFu}}), "text", 2.5, -7})},
        {"played", true},
        {"DoubleBack", "true"},
        {"seen", nullptr},
        {"day", 1798329600000.0},
        {"name", "Ünï \"quoted\"\n"},
    });
    // The record holds a null, a text that reads "true", a number beyond 32 bits, and quotes and a
    // line break that need escaping.
    EXPECT_EQ(Value::FromJson(progress.ToJson()), progress);
    EXPECT_NE(Value(true), Value("true"));
    EXPECT_TRUE(progress.Has("seen") && progress.Get("seen").isNone() && !progress.Has("unseen"));
    EXPECT_EQ(Value::List({3, 2.5}).ToJson(), "[3,2.5]");
    EXPECT_THROW(Value::FromJson("{\"a\": "), std::runtime_error);
    // The byte FF never occurs in UTF-8, yet writing must not fail on it.
    EXPECT_NO_THROW(Value("broken \xFF letter").ToJson());
}

TEST(Value, ConvertsWhatIsReadAsAnotherKind) {
    const struct {
        Value value;
        bool flag;
        double number;
        // Numbers outside the range go to its nearest end: -2.5 gives 0 and 5e9 gives 4294967295.
        std::uint32_t whole;
        const char* text;
    } CASES[] = {
        {nullptr, false, 0, 0, ""},
        {true, true, 1, 1, "true"},
        {"12 stars", false, 12, 12, "12 stars"},
        {-2.5, true, -2.5, 0, "-2.5"},
        {5e9, true, 5e9, 4294967295, "5000000000"},
        {Value::List({1}), false, 0, 0, ""},
    };
    for (const auto& [value, flag, number, whole, text] : CASES) {
        EXPECT_EQ(value.AsFlag(), flag) << text;
        EXPECT_EQ(value.AsNumber(), number) << text;
        EXPECT_EQ(value.AsUnsigned(), whole) << text;
        EXPECT_EQ(value.AsText(), text);
    }
}

}   // namespace
}   // namespace Platform
