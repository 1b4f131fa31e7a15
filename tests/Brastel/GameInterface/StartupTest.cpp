/*
 * Runs the whole app from its data file through the splash to the first scene, with the small game
 * and fake ads put in through the app's own input. A test may change the data file up to Start,
 * and then lets time pass, sends keys or puts the app to sleep and looks at the stage, the sounds
 * and the exit status. Faulty data files must lead to a page that can be read and an exit status
 * of 2.
 */
#include "../FakeAds.h"
#include "SmallGame.h"

#include "Brastel/GameInterface/GameRoot.h"
#include "Brastel/GameInterface/VarnokMain.h"

#include <gmock/gmock.h>

#include <algorithm>

namespace Brastel {
namespace {

/// The way from the splash to the first scene.
class StartupTest : public AppFixture {
protected:
    StartupTest() {
        EndContext();   // the app builds its own
        WriteText("data.xml", Data().ToText());
        for (const char* name : {"dot_blue", "dot_orange", "category", "loading"})
            WritePicture("assets/global/built_in/splash_" + std::string(name) + ".png", 10, 10);
        for (const char* name : {"music", "click"})
            WriteSound("assets/global/sounds/" + std::string(name) + ".mp3");
        input.gameClass = [](const XmlElement& data, GameInfo& gameInfo) {
            return std::make_unique<SmallGame>(data, gameInfo);
        };
        // The app owns the fake; the pointer kept here is null until the app has asked for its
        // ads. They start out not ready, so no ad comes between splash and scene.
        input.adWrapperClass = [this](const AppOperatingSystems&, const AppSetting&, Stage&) {
            auto made = std::make_unique<FakeAds>();
            ads = made.get();
            ads->areReady = false;
            return made;
        };
    }
    void Start() { root.Start(input, 0, {}, application(), AppDevelopers::TUMBI); }
    // There may be no game yet, or one without a scene, so both are asked in this order.
    static bool isSceneShown() { return GameBase::CurrentGame && GameBase::CurrentGame->CurrentScene(); }

    AppInput input;
    FakeAds* ads = nullptr;
    GameRoot root;
};

TEST_F(StartupTest, TheFirstSceneFollowsTheSplash) {
    Start();
    Run(1);
    EXPECT_GT(stage().childCount(), 0) << "there is something to look at";
    EXPECT_FALSE(isSceneShown());

    application().Deactivate();
    Run(10);
    EXPECT_FALSE(isSceneShown()) << "nothing begins while nobody looks";
    EXPECT_EQ(SoundDevice::instance().playingCount(), 0);

    application().Activate();
    RunUntil(isSceneShown);
    EXPECT_EQ(SoundDevice::instance().playingCount(), 1) << "the music";

    // Sleep silences the music, and waking brings back one sound, not a second one on top.
    application().Deactivate();
    EXPECT_EQ(SoundDevice::instance().playingCount(), 0);
    application().Activate();
    EXPECT_EQ(SoundDevice::instance().playingCount(), 1);

    Run(0.5);
    application().PressKey(Key::BACK);
    EXPECT_TRUE(application().isExiting());
    EXPECT_EQ(application().exitStatus(), 0);
}

TEST_F(StartupTest, BackDuringTheSplashLeavesTheApp) {
    Start();
    Run(0.5);
    application().PressKey(Key::LEFT);
    EXPECT_FALSE(application().isExiting());
    application().PressKey(Key::BACK);
    EXPECT_TRUE(application().isExiting());
}

TEST_F(StartupTest, AWelcomeAdIsWaitedForOnlyBriefly) {
    WriteText("data.xml", Data().Set("is_welcome_ad_enabled", "true").ToText());
    Start();
    RunUntil(isSceneShown);
    // The ad never gets ready. The app asks for it six times and then goes on to the scene without
    // it.
    EXPECT_EQ(std::ranges::count(ads->asked, "welcome"), 6);
}

struct Fault {
    const char* what;
    const char* data;   // null: no file at all
};
class FaultyData : public StartupTest, public testing::WithParamInterface<Fault> {};

TEST_P(FaultyData, EndsTheAppAndSaysWhy) {
    // Null removes the file that the fixture has written, while an empty text leaves a file with
    // nothing in it.
    GetParam().data ? WriteText("data.xml", GetParam().data) : Folder::Application().Delete("data.xml");
    testing::internal::CaptureStderr();
    Start();
    RunUntil([this] { return application().deviceLayer().ChildByName("startup_fault"); });
    Run(5);
    EXPECT_FALSE(application().isExiting()) << "on a phone there is a page to read";
    application().PressKey(Key::BACK);
    EXPECT_TRUE(application().isExiting());
    EXPECT_EQ(application().exitStatus(), 2);
    EXPECT_THAT(testing::internal::GetCapturedStderr(), testing::HasSubstr("data.xml"));
    EXPECT_FALSE(isSceneShown());
}

// The names become part of the test names, so they may hold only letters, digits and underscores.
// The last case has a valid size, so it gets past the check that stops NoSize.
INSTANTIATE_TEST_SUITE_P(, FaultyData,
                         testing::Values(Fault{"Missing", nullptr}, Fault{"Empty", ""},
                                         Fault{"Cut", "<game width=\"768\" height=\"1280\"><langu"},
                                         Fault{"NoSize", "<game/>"},
                                         Fault{"NoLanguages", "<game width=\"768\" height=\"1280\"/>"}),
                         [](const auto& info) { return info.param.what; });

TEST_F(AppFixture, ARunSendsFewErrorReports) {
    VarnokMain entry;
    // Sixteen errors go in and five reports come out. The texts all differ, so it is a limit that
    // holds them back and not a search for repeats.
    for (int i = 0; i < 6; ++i)
        entry.UncaughtErrorHandler({"frame", "Error", "#resource " + std::to_string(i)});
    for (int i = 0; i < 10; ++i)
        entry.UncaughtErrorHandler({"frame", "Error", std::to_string(i)});
    EXPECT_EQ(errors().size(), 2 + 3);
}

}   // namespace
}   // namespace Brastel
