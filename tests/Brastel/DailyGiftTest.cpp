/*
 * Offers a daily gift at chosen hours of a fake clock and checks how many of each thing are handed
 * over. Offer sets the clock, creates a DailyGift and gives its popup time to appear; TapGet
 * presses the button if there is a popup. The text `taken` stays "nothing" unless the gift's
 * callback has run.
 */
#include "DailyGift.h"

#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "Finger.h"
#include "Fixture.h"

namespace Brastel {
namespace {

class DailyGiftTest : public AppFixture {
protected:
    DailyGiftTest() {
        WriteAtlas("assets/global/present", {"pop_up_bg", "cup", "Lucky_you", "Get_daily_reward", "square", "get",
                                             "magic_on", "focus_on", "snail_color_on", "x1", "x2", "x3", "x4"});
        atlas.emplace("present");
        atlas->Load([](bool) {});
        RunUntil([&] { return atlas->Atlas(); });
    }
    ~DailyGiftTest() override { atlas.reset(); }

    void Offer(double hour) {
        // The clock counts milliseconds. Starting 1000 hours in leaves room for the cases that
        // turn it back.
        SetNow((1000 + hour) * 3'600'000);
        taken = "nothing";
        Create<DailyGift>(*atlas->Atlas())
            ->GiveGift([this](const std::string& first, std::uint32_t firstCount, const std::string& second,
                              std::uint32_t secondCount) {
                EXPECT_NE(first, second);
                taken = std::to_string(firstCount) + " and " + std::to_string(secondCount);
            });
        Run(1.1);
    }
    void TapGet() {
        if (const auto* popup = dynamic_cast<Container*>(stage().ChildAt(1)))
            finger.Down(popup->ChildByName("get")->StageBounds().center()).Up();
    }

    std::optional<AtlasLoader> atlas;
    std::string taken;
    Finger finger;
};

// A gift needs 24 hours since the last one, and from 48 hours on the row starts again. The seventh
// day gives 4 and 3, and the eighth begins anew with 1 and 1. Turning the clock back gives nothing
// at first: 24 hours count from the new time, and the row then goes on, so 1 and 1 is its second
// day and 2 and 1 its third.
TEST_F(DailyGiftTest, ItGrowsWithEachDayInARow) {
    const struct {
        double hours;   // since the line above
        const char* taken;
    } CASES[] = {
        {0, "1 and 1"},     {23.9, "nothing"},   {0.2, "1 and 1"},  {30, "2 and 1"},
        {47.9, "2 and 2"},  {24.1, "3 and 2"},   {24.1, "3 and 3"}, {24.1, "4 and 3"},
        {24.1, "1 and 1"},  {24.1, "1 and 1"},   {24.1, "2 and 1"}, {48.1, "1 and 1"},   // a day was missed
        {-95, "nothing"},   {23.9, "nothing"},   {0.2, "1 and 1"},  {24.1, "2 and 1"},   // the clock was set back
        {90000, "1 and 1"}, {-89950, "nothing"}, {24.1, "1 and 1"}, {24.1, "2 and 1"},   // it had run ahead for years
    };
    double hour = 0;
    for (const auto& [hours, expected] : CASES) {
        Offer(hour += hours);
        TapGet();
        EXPECT_EQ(taken, expected) << hour;
        EXPECT_EQ(stage().childCount(), 0) << hour;
    }
}

// Only a taken gift counts as a day. After three offers left alone the fourth is still the first
// day's gift, and "EnterDay" is 1.
TEST_F(DailyGiftTest, WhatWasNotTakenIsThereAgain) {
    for (const double hour : {0, 24, 25}) {
        Offer(hour);
        finger.Down({540, 50}).Up();   // beside it
        EXPECT_EQ(stage().childCount(), 2) << hour;
        stage().RemoveChildren();   // the child has left
    }
    Offer(26);
    TapGet();
    EXPECT_EQ(taken, "1 and 1");
    EXPECT_EQ(setting().appSettingObject().Get("EnterDay"), Value(1));
}

}   // namespace
}   // namespace Brastel
