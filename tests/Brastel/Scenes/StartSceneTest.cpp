#include "Brastel/Scenes/StartScene.h"

#include "../FakeAds.h"
#include "../GameInterface/SmallGame.h"
#include "Brastel/Wrappers/RateWrapper.h"

#include <algorithm>

namespace Brastel {
namespace {

class StartSceneTest : public AppFixture {
protected:
    StartSceneTest() {
        StartContext([this] {
            auto made = std::make_unique<FakeAds>();
            ads = made.get();
            return made;
        });
        gameInfo().appOperatingSystem().SetCurreOperatingSystem(&android);
    }

    /// What a grown-up is shown on coming home.
    std::string Visit(StartScene& home) {
        ads->asked.clear();
        bool isLoaded = false;
        home.Load([&] { isLoaded = true; });
        RunUntil([&] { return isLoaded; });
        home.AddSceneObjects();
        std::string shown = application().deviceLayer().childCount() > 0 ? "review " : "";
        if (std::ranges::count(ads->asked, "interstitial") > 0)
            shown += "ad ";
        home.RemoveSceneObjects();
        home.Unload(true);
        return shown;
    }

    FakeAds* ads = nullptr;
    const OperatingSystemInfo android{XmlElement::Parse("<android><app_site free_ad_link='app'/></android>"), ""};
};

TEST_F(StartSceneTest, FromTheSecondVisitOnThereIsAnAdOrWhenItIsTimeTheQuestionForAReview) {
    SmallGame game(XmlElement::Parse("<game/>"), gameInfo());
    const struct {
        std::string launchesUntilReview;
        std::string shown;
    } CASES[] = {{"100", "ad "}, {"1", "review "}};
    for (const auto& [launches, shown] : CASES) {
        RateWrapper::instance().Init(XmlElement::Parse("<in_app_rate launches_until_prompt='" + launches + "'/>"));
        StartScene home(0, XmlElement::Parse("<start_setting_scene/>"), game, gameInfo());
        EXPECT_EQ(Visit(home), "") << launches;
        EXPECT_EQ(Visit(home), shown) << launches;
    }
}

}   // namespace
}   // namespace Brastel
