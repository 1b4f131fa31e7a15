/*
 * Checks when the prompt for a rating appears: only after the days, launches and achievements from
 * the settings have all been reached, and only if the store link is known. Init counts a launch,
 * and the tests move the clock by hand.
 */
#include "Brastel/Wrappers/RateWrapper.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "tests/Brastel/Fixture.h"

namespace Brastel {

class RateWrapperTest : public AppFixture {
protected:
    static constexpr double DAY_MS = 24 * 3600 * 1000.0;
    bool IsPromptOnScreen() { return application().deviceLayer().childCount() > 0; }

    RateWrapper& rate = RateWrapper::instance();
    const OperatingSystemInfo android{XmlElement::Parse("<android><app_site free_ad_link='app'/></android>"), ""};
    const XmlElement settings = XmlElement::Parse(
        "<in_app_rate days_until_prompt='2' launches_until_prompt='2' achievements_until_prompt='3'/>");
};

TEST_F(RateWrapperTest, ItAsksOnceAllThresholdsAreReachedAndThenStartsCountingAgain) {
    gameInfo().appOperatingSystem().SetCurreOperatingSystem(&android);
    const double today = NowMs();
    rate.Init(settings);
    rate.ReportAchievement(3);
    SetNow(today + 2 * DAY_MS);
    EXPECT_FALSE(rate.Show(true)) << "this is the first start";

    // The second launch. Days still count from the first one, and the three achievements reported
    // there remain valid, so only the time can hold the prompt back now.
    rate.Init(settings);
    SetNow(today + DAY_MS);
    EXPECT_FALSE(rate.Show(true)) << "a day is missing";
    SetNow(today + 2 * DAY_MS);
    EXPECT_FALSE(IsPromptOnScreen());
    EXPECT_TRUE(rate.Show(true));
    EXPECT_TRUE(IsPromptOnScreen());
    // Showing the prompt has reset the counts.
    EXPECT_FALSE(rate.ShowConditionsMet());
    SetNow(today);
}

TEST_F(RateWrapperTest, WithoutAnIdForTheStoreItIsReportedAndNeverAsks) {
    rate.Init(settings);
    EXPECT_EQ(errors().size(), 1u);
    EXPECT_FALSE(rate.Show(false));
    EXPECT_FALSE(IsPromptOnScreen());
}

}   // namespace Brastel
