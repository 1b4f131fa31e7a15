/*
 * Takes the daily present through simulated days set with SetNow, and compares what is due with
 * what is granted. The first test works on DailyBonusDays alone and makes a new object at each
 * visit, so an earlier claim has to be found again without the object that made it. The second
 * shows one DailyBonusDialog on successive days and watches the coins, the spins and the order of
 * the callbacks.
 */
#include "../Controls/CoinsFixture.h"
#include "Brastel/SceneInfra/Dialogs/DailyBonusDialog.h"
#include "Platform/Device/StoreFlushes.h"

namespace Brastel {
namespace {

constexpr double HOUR = 3600000;
constexpr double DAY = 24 * HOUR;
// A whole number of days, so 23.9 hours later is still the same calendar day and 24.1 hours later
// is the next.
constexpr double MONDAY = 20000 * DAY;   // midnight UTC

class DailyBonusTest : public CoinsFixture {
protected:
    static std::uint32_t Spins() { return SettingsObject("Spinner", 1).value().AsUnsigned(); }
};

TEST_F(DailyBonusTest, OnePresentADayByTheCalendar) {
    const struct {
        const char* when;
        double time;
        // Due whenever the calendar day differs from that of the latest claim, even if it is an
        // earlier day.
        bool isDue;
        // Expected before the claim: the presents taken so far, modulo 7. At the new round seven
        // are taken, and 7 % 7 is 0.
        std::uint32_t index;
    } VISITS[] = {
        {"the first time", MONDAY + 10 * HOUR, true, 0},
        {"later that day", MONDAY + 23.9 * HOUR, false, 1},
        {"a little after midnight", MONDAY + 24.1 * HOUR, true, 1},
        {"after some days", MONDAY + 5 * DAY + HOUR, true, 2},
        {"the clock was set back", MONDAY + 4 * DAY + HOUR, true, 3},
        {"and forward again", MONDAY + 5 * DAY + HOUR, true, 4},
        {"day 6", MONDAY + 6 * DAY + HOUR, true, 5},
        {"day 7", MONDAY + 7 * DAY + HOUR, true, 6},
        {"a new round", MONDAY + 8 * DAY + HOUR, true, 0},
    };
    std::uint32_t presents = 0;
    for (const auto& [when, time, isDue, index] : VISITS) {
        SCOPED_TRACE(when);
        SetNow(time);
        DailyBonusDays days;   // the app was started anew
        EXPECT_EQ(days.isGrantedToday(), !isDue);
        EXPECT_EQ(days.index(), index);
        if (isDue) {
            EXPECT_EQ(days.Claim(), ++presents);
            EXPECT_TRUE(days.isGrantedToday());
            // Settled first, so that the count missing from the file cannot be put down to a write
            // that was still waiting.
            StoreFlushes(Folder::Storage()).Settle();
            EXPECT_NE(Value::FromJson(Folder::Storage().ReadText("stores/AppSetting.json"))
                          .Get("bonus_grant_times")
                          .AsUnsigned(),
                      presents)
                << "a present is used up only together with its coins";
        }
    }
}

TEST_F(DailyBonusTest, AnyCellGivesTodaysPresentAndThePopupAlwaysCloses) {
    WriteAtlas("assets/global/presents", {"cell", "spin"});
    XmlElement layout = XmlElement::Parse(R"(<daily_reward spritesheet_path="presents" mode="relative"/>)");
    for (int day = 0; day < 7; ++day)
        layout.Append("object")
            .Set("name", "day_" + std::to_string(day))
            .Set("bg_texture", "cell")
            .Set("x", 100.0 * day)
            .Set("y", 600)
            .Set("width", 90)
            .Set("height", 90);
    const struct {
        const char* what;
        std::uint32_t coins, spins;
    } PRESENTS[] = {{"coins", 30, 0}, {"spins, and nowhere to fly to", 0, 2}, {"nothing", 0, 0}, {"both", 5, 1}};
    // Four days are visited below, so the cells from day_4 on get no reward.
    for (std::uint32_t day = 0; day < std::size(PRESENTS); ++day)
        layout.Children()[day].Set("reward_count", PRESENTS[day].coins).Set("reward_spins", PRESENTS[day].spins);

    NotedScene scene(1, XmlElement::Parse("<scene/>"), *game, game->notes);
    SetNow(MONDAY + HOUR);
    DailyBonusDialog popup(layout, scene);
    for (const auto& [what, coins, spins] : PRESENTS) {
        SCOPED_TRACE(what);
        const std::uint32_t coinsBefore = counter->Value();
        const std::uint32_t spinsBefore = Spins();
        std::string heard;
        EXPECT_TRUE(popup.ShowDialog(
            counter.get(), nullptr, [&] { heard += " complete"; }, [&] { heard += " closed"; }));
        RunUntilIdle();
        // The present of the day has index 0 to 3 here, so this cell is never its own.
        Tap(stage().ChildByName("day_5")->StageBounds().center());
        EXPECT_EQ(counter->Value(), coinsBefore + coins);
        EXPECT_EQ(Spins(), spinsBefore + spins);
        Run(3);
        EXPECT_FALSE(stage().ChildByName("day_5"));
        EXPECT_EQ(heard, " closed complete");

        // Refused for the rest of the day, but the close callback has run by the time the call
        // returns.
        EXPECT_FALSE(popup.ShowDialog(nullptr, nullptr, nullptr, [&] { heard = "nothing today"; }));
        EXPECT_EQ(heard, "nothing today");
        SetNow(NowMs() + DAY);
    }
}

}   // namespace
}   // namespace Brastel
