#include "Platform/Services/StandIns.h"

#include "Platform/Core/Errors.h"
#include "Platform/Device/Application.h"
#include "Platform/Device/Files.h"
#include "tests/Platform/TemporaryFolder.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <chrono>
#include <stdexcept>
#include <thread>

using namespace Platform;

namespace {

using Words = std::vector<std::string>;

/// A phone, or what we say, on which the app and its services run.
class StandInsTest : public testing::Test {
protected:
    void Start(const std::string& device, const std::vector<std::string>& faults = {}) {
        DeviceFacts facts = FactsOf(device);
        facts.storageFolder = facts.cacheFolder = testing::TempDir() + "StandInsTest";
        facts.picturesFolder = pictures;
        application = std::make_unique<Application>(facts, 768, 1280);
        InstallStandIns(faults);
        activations.Listen(*application, EventType::ACTIVATE);
    }
    void TearDown() override {
        // The services go while the application still exists. services refers to the shared
        // instance, so this empties it for the next test too.
        services = {};
        application.reset();
    }

    void Run(double seconds) {
        // Sixty steps make a second, and fractions are cut off: Run(0.1) takes 6.
        for (int steps = int(seconds * 60); steps > 0; --steps)
            application->Step();
    }
    // Only pages that are containers are searched; the first match wins, and null means that no
    // page has such a child.
    DisplayObject* Find(const std::string& name) {
        for (const Ref<DisplayObject>& page : application->deviceLayer().children())
            if (const auto* container = dynamic_cast<Container*>(page.get()))
                if (DisplayObject* found = container->ChildByName(name))
                    return found;
        return nullptr;
    }
    // Steps have to pass after each half of the touch for it to be delivered. A missing button
    // ends only this function, not the test that called it.
    void Tap(const std::string& name) {
        DisplayObject* object = Find(name);
        ASSERT_TRUE(object) << name;
        const Point middle = object->StageBounds().center();
        application->TouchBegan(1, middle);
        Run(0.1);
        application->TouchEnded(1, middle);
        Run(0.1);
    }

    /// The disk takes the time that it takes.
    void AwaitPage() {
        // Saving runs on real threads, so steps alone might be over before it is. The loop waits
        // at least a millisecond per step and gives up after 6000.
        for (int steps = 0; steps < 6000 && application->deviceLayer().childCount() == 0; ++steps) {
            application->Step();
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
        }
        ASSERT_GT(application->deviceLayer().childCount(), 0);
        Run(0.1);
    }

    std::string pictures = ".";
    std::unique_ptr<Application> application;
    Services& services = Services::instance();
    Words heard;
    // Declared after heard, which its callback uses, and so destroyed before it.
    Listener<> activations{[this](Event&) { heard.push_back("awake"); }};
};

TEST_F(StandInsTest, AStorageThatRefusesCostsOneReportAndNotTheStart) {
    int reports = 0;
    // The witness refers to the local counter, so it has to be removed before the test returns.
    SetErrorWitness([&](const UncaughtError&) { ++reports; });
    DeviceFacts facts = FactsOf("android");
    facts.storageFolder = "/" + std::string(256, 'x');   // a name too long for anybody to write
    application = std::make_unique<Application>(facts, 768, 1280);
    InstallStandIns({});
    // Two events meet the same refusal. One report is enough, and both events still have to be
    // remembered in memory.
    services.analytics->ReportEvent("first", {});
    services.analytics->ReportEvent("second", {});
    SetErrorWitness(nullptr);
    EXPECT_EQ(reports, 1);
    EXPECT_EQ(ReportedEvents().size(), 2U);
}

TEST_F(StandInsTest, AVideoPaysOnlyWhenItWasSeenToItsEnd) {
    // The app is awake again before the reward and the dismissal are told. Without a video no page
    // opens, so there is no "awake" either, only the error.
    const struct {
        const char* what;
        std::vector<std::string> faults;
        Words heard;
    } CASES[] = {
        {"seen to its end", {}, {"awake", "reward", "dismissed"}},
        {"closed early", {"close-early"}, {"awake", "dismissed"}},
        {"none to be had", {"no-video"}, {"none"}},
    };
    for (const auto& [what, faults, expected] : CASES) {
        SCOPED_TRACE(what);
        Start("android", faults);
        FullScreenAd& video = *services.rewardedVideo;
        video.onReward = [&] { heard.push_back("reward"); };
        video.onDismissed = [&] { heard.push_back("dismissed"); };
        video.onLoadError = [&] { heard.push_back("none"); };
        video.Load("unit");
        EXPECT_FALSE(video.isLoaded()) << "nothing from outside is there at once";
        Run(1);
        video.Show();
        // The key must neither close the ad nor leave the app. Without a video there is no page,
        // and the key would reach the app itself.
        if (application->deviceLayer().childCount() > 0)
            application->PressKey(Key::BACK);   // too early: it has only just begun
        Run(6);
        // A video seen to its end stays open until its button is tapped; one that closes early has
        // gone by itself by now.
        if (faults.empty()) {
            EXPECT_FALSE(application->isActive());
            Tap("ad_close");
        }
        EXPECT_TRUE(application->isActive());
        EXPECT_FALSE(application->isExiting());
        EXPECT_EQ(heard, expected);
        EXPECT_FALSE(video.isLoaded()) << "each is shown once";
        heard.clear();
        // The test framework calls TearDown only once, at the end. That further call finds the
        // services empty and the application gone, and does nothing more.
        TearDown();
    }
}

TEST_F(StandInsTest, SharingTellsWhetherItHappened) {
    // In the last case the person agrees but the sharing itself fails, and the answer must be no.
    const struct {
        const char* button;
        std::vector<std::string> faults;
        bool isShared;
    } CASES[] = {{"share_yes", {}, true}, {"share_no", {}, false}, {"share_yes", {"share-refused"}, false}};
    for (const auto& [button, faults, isShared] : CASES) {
        Start("ios", faults);
        services.share->Share("Look!", nullptr, "", "", [&](bool answer) { heard.push_back(answer ? "yes" : "no"); });
        Run(1);
        EXPECT_TRUE(heard.empty());
        Tap(button);
        EXPECT_EQ(heard, (Words{"awake", isShared ? "yes" : "no"})) << button;
        heard.clear();
        TearDown();
    }
}

TEST_F(StandInsTest, AComputerHasNeitherAdsNorReviewsNorAStore) {
    Start("desktop");
    EXPECT_FALSE(services.rewardedVideo->isSupported());
    EXPECT_FALSE(services.interstitial->isSupported());
    EXPECT_FALSE(services.review->isSupported());
    // The link service is null on a computer, so callers have to check for it, while the others
    // exist and say that they are not supported.
    EXPECT_FALSE(services.links);
    EXPECT_EQ(services.banner->height(), 0);

    services.banner->Load("unit", false);
    services.banner->Show();
    services.interstitial->Load("unit");
    services.review->Request();
    bool wasAnswered = false;
    // Becomes true only if an answer comes and that answer is no.
    services.share->Share("Get the app here", nullptr, "", "", [&](bool isShared) { wasAnswered = !isShared; });
    Run(1);
    services.interstitial->Show();
    EXPECT_EQ(application->deviceLayer().childCount(), 0);
    EXPECT_TRUE(wasAnswered) << "whoever asks all the same must not wait for ever";
}

TEST_F(StandInsTest, AComputerPutsPicturesBesideThoseThatAreThere) {
    const TemporaryFolder home;
    pictures = home.PathOf("Pictures/Quillamore");
    // The number 2 is taken before the test begins. The first picture gets the name without a
    // number, and the second has to skip to 3 instead of overwriting the old one.
    home.WriteText("Pictures/Quillamore/Quillamore-2.png", "Grandma");
    Start("desktop");
    const auto hear = [&](bool isKept) { heard.push_back(isKept ? "kept" : "lost"); };
    services.share->Share("Look!", Create<Bitmap>(30, 20, 0xFFFF0000), "", "", hear);
    AwaitPage();
    EXPECT_TRUE(heard.empty()) << "first the person hears where it is";
    // The back key closes the page just as the button does, and must not leave the app.
    application->PressKey(Key::BACK);
    services.gallery->Add(Create<Bitmap>(40, 20, 0xFF00FF00), "", hear);
    AwaitPage();
    Tap("picture_ok");
    EXPECT_EQ(heard, (Words{"awake", "kept", "awake", "kept"}));
    EXPECT_FALSE(application->isExiting());

    const Folder folder(pictures);
    EXPECT_EQ(folder.Files(), (Words{"Quillamore-2.png", "Quillamore-3.png", "Quillamore.png"}));
    EXPECT_EQ(folder.ReadText("Quillamore-2.png"), "Grandma");
    // The widths 30 and 40 tell which picture went into which file.
    EXPECT_EQ(DecodePicture(folder.Read("Quillamore.png"))->width(), 30);
    EXPECT_EQ(DecodePicture(folder.Read("Quillamore-3.png"))->width(), 40);
}

TEST_F(StandInsTest, AComputerTellsThatAPictureCouldNotBeKept) {
    const TemporaryFolder home;
    // A file stands where the parent folder should be, so the pictures folder cannot be created.
    home.WriteText("Pictures", "a file, where the folder should be");
    pictures = home.PathOf("Pictures/Quillamore");
    Start("desktop");
    int reports = 0;
    SetErrorWitness([&](const UncaughtError&) { ++reports; });
    services.gallery->Add(Create<Bitmap>(9, 9), "", [&](bool isKept) { heard.push_back(isKept ? "kept" : "lost"); });
    // A page appears after a failure too, and the answer comes once it is closed.
    AwaitPage();
    SetErrorWitness(nullptr);
    Tap("picture_ok");
    EXPECT_EQ(heard, (Words{"awake", "lost"}));
    EXPECT_EQ(reports, 1);
}

TEST_F(StandInsTest, EventsAreLoggedOneRecordALine) {
    Start("android");
    // The line break inside the text must be escaped in the log. Written as it is, it would cut
    // the first record in two and make three lines.
    services.analytics->ReportEvent("button", Value::Record({{"id", "play \"again\"\n"}}));
    services.analytics->ReportEvent("coins", Value::Record({{"value", 25}}));

    const std::string log = Folder::Storage().ReadText("events.log");
    const std::string first = log.substr(0, log.find('\n'));
    EXPECT_EQ(Value::FromJson(first).Get("parameters").Get("id").AsText(), "play \"again\"\n");
    // The exact count needs a log that begins empty, although each Start uses the same storage
    // folder.
    EXPECT_EQ(std::ranges::count(log, '\n'), 2);
    EXPECT_EQ(ReportedEvents().back().name, "coins");
}

TEST_F(StandInsTest, AFaultNobodyKnowsIsAMistakeOfTheCaller) {
    // The misspelling is intended. A fault that was silently ignored would leave a test running
    // without it.
    EXPECT_THROW(Start("android", {"no-vidoe"}), std::invalid_argument);
}

}   // namespace
