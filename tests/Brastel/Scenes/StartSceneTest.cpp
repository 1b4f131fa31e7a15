/*
 * Lets the home scene be visited inside a small game and checks what a grown-up meets there: an
 * interstitial ad, the question for a review, or a wait for the popup with other apps. The first
 * test repeats whole visits and compares what each showed. The second sets the stored count of
 * starts, starts the context anew and taps while the popup is still loading.
 */
#include "Brastel/Scenes/StartScene.h"

#include "../FakeAds.h"
#include "../Finger.h"
#include "../GameInterface/SmallGame.h"
#include "Brastel/VarnokAppsInfo/MoreAppsPopup.h"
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
        // Only requests made during this visit may count.
        ads->asked.clear();
        bool isLoaded = false;
        home.Load([&] { isLoaded = true; });
        RunUntil([&] { return isLoaded; });
        home.AddSceneObjects();
        // Both words can end up in the result, so comparing it with "ad " or "review " alone also
        // proves that the other did not appear.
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
        // A new scene for each case, because the first visit has to be the first again and show
        // nothing.
        StartScene home(0, XmlElement::Parse("<start_setting_scene/>"), game, gameInfo());
        EXPECT_EQ(Visit(home), "") << launches;
        EXPECT_EQ(Visit(home), shown) << launches;
    }
}

TEST_F(StartSceneTest, FromTheThirdStartOnItWaitsForTheOtherAppsBeforeItListens) {
    WriteAtlas("assets/global/varnok_ads_popup/more_apps_1", {"all_apps_pop_up_bg"});
    WriteAtlas("assets/global/varnok_ads_popup/more_apps_2", {"nobody"});
    WritePicture("assets/global/play.png", 10, 10);
    for (const int startsBefore : {1, 2}) {
        SCOPED_TRACE(startsBefore);
        setting().appSettingObject().Set("gameInvokationCounter", startsBefore);
        // Written out before the context starts, which counts this start on top: 1 makes it the
        // second start, 2 the third.
        setting().appSettingObject().Flush();
        StartContext();
        SmallGame game(XmlElement::Parse("<game/>"), gameInfo());
        game.Start();
        RunUntil([&] { return game.IsGameReady(); });
        game.ActivateStartScene();
        RunUntilIdle();
        gameInfo().moreAppsPopup()->Unload();   // the small game's own first scene has loaded it
        StartScene home(SmallGame::EMPTY, XmlElement::Parse(R"(<start_setting_scene>
            <play_control file="play.png" x="0" y="0" width="768" height="1280"/></start_setting_scene>)"),
                        game, gameInfo());
        // The play control covers the point that is tapped, so a tap that is heard takes the game
        // away from scene 0.
        const auto isTapHeard = [&] {
            Finger().Down({STAGE_WIDTH / 2, STAGE_HEIGHT / 2}).Up();
            RunUntil([&] { return !game.isSwitchPending(); });
            return game.currentSceneId() != 0;
        };
        bool isLoaded = false;
        home.Load([&] { isLoaded = true; });
        RunUntil([&] { return isLoaded; });
        home.AddSceneObjects();
        home.AddEventsListners();
        // The tap below proves something only while the popup is still loading. On the second
        // start it is heard all the same, on the third not until the popup is there.
        ASSERT_FALSE(gameInfo().moreAppsPopup()->isLoadCompleted());
        EXPECT_EQ(isTapHeard(), startsBefore < 2);
        if (startsBefore == 2) {
            RunUntil([&] { return gameInfo().moreAppsPopup()->isLoadCompleted(); });
            Run(1);
            EXPECT_TRUE(isTapHeard());
        }
    }
}

}   // namespace
}   // namespace Brastel
