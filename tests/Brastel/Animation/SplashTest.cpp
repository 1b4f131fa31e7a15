/*
 * Plays the splash screens by the clock, with and without their picture files. Each one calls back
 * when it is ready, the test then calls StartAnimation, and IsAnimationDone tells when the app may
 * take over. The built-in splash is read through the row of dots on the stage, while the other
 * three are checked for their length and for leaving the stage empty. A missing film must count as
 * ready and done, or the app would wait for it without end.
 */
#include "../Fixture.h"
#include "Brastel/Animation/Splash/PeluSplash.h"
#include "Brastel/Animation/Splash/Quandrel.h"
#include "Brastel/Animation/Splash/TumbiSplash1.h"
#include "Brastel/Animation/Splash/VarnokSplash.h"

#include <cmath>

namespace Brastel {
namespace {

class SplashTest : public AppFixture {
protected:
    // The two widths differ on purpose: a dot's colour is recognised by the width of its texture
    // alone.
    static constexpr double BLUE = 10, ORANGE = 12;   // how wide the dots' pictures are
    SplashTest() {
        WritePicture("assets/global/built_in/splash_dot_blue.png", int(BLUE), 10);
        WritePicture("assets/global/built_in/splash_dot_orange.png", int(ORANGE), 10);
        WritePicture("assets/global/built_in/splash_category.png", 600, 500);
        WritePicture("assets/global/built_in/splash_loading.png", 300, 80);
    }

    template <class Splash>
    std::unique_ptr<ISplashScreen> Make() {
        return std::make_unique<Splash>(stage(), [this] { ++callbackCount; });
    }
    void RunTo(double seconds) {   // since the first call
        // Time is counted in whole steps from the start of the test, not from the last call.
        // Rounding keeps it exact: 0.15 s is 9 steps, and going on to 0.25 s runs 6 more.
        for (; time < std::lround(seconds * 60); ++time)
            Run(Application::STEP_SECONDS);
    }
    /// How the dots look from left to right, "O...", or nothing while there are none.
    std::string Dots() {
        // The row is the third child of the stage. Before it exists the cast gives null, the loop
        // is skipped and the string stays empty.
        const auto* row = dynamic_cast<Container*>(stage().ChildAt(2));
        std::string dots;
        for (int i = 0; row && i < row->childCount(); ++i)
            dots += static_cast<Image*>(row->ChildAt(i))->texture()->width() == ORANGE ? 'O' : '.';
        return dots;
    }

    int callbackCount = 0;
    long time = 0;
};

TEST_F(SplashTest, TheOrangeDotGoesRoundOnceBeforeTheAppMayShowItself) {
    const auto splash = Make<TumbiSplash1>();
    const struct {
        double seconds;
        int callbackCount;
        const char* dots;
        // The orange dot moves on every 0.5 s, so four places take 2 s. At 2.15 s it is still on
        // the last one and the splash is not done; at 2.25 s it is back on the first and done,
        // though it keeps going round.
        bool isDone;
    } CASES[] = {
        {0.05, 0, "", false},     {0.15, 1, "", false},     {0.25, 1, "O...", false},
        {0.75, 1, ".O..", false}, {1.25, 1, "..O.", false}, {1.75, 1, "...O", false},
        {2.15, 1, "...O", false}, {2.25, 1, "O...", true},  {2.75, 1, ".O..", true},
    };
    for (const auto& [seconds, calls, dots, isDone] : CASES) {
        RunTo(seconds);
        EXPECT_EQ(callbackCount, calls) << seconds;
        if (callbackCount == 1 && time == 9)   // 0.15 s: the app starts the animation when it is called
            splash->StartAnimation();
        EXPECT_EQ(Dots(), dots) << seconds;
        EXPECT_EQ(splash->IsAnimationDone(), isDone) << seconds;
    }
    splash->Dispose();
    Run(1);
    EXPECT_EQ(stage().childCount(), 0);
}

TEST_F(SplashTest, APictureOfOnesOwnReplacesTheBuiltInOne) {
    WritePicture("assets/global/tumbi_splash/category.png", 200, 100);
    const auto splash = Make<TumbiSplash1>();
    splash->StartAnimation();
    // All three children must be there before child 0 can be taken for the category picture; 200
    // is the width of the replacement, and the built-in one has 600.
    RunUntil([this] { return stage().childCount() == 3; });
    EXPECT_EQ(static_cast<Image*>(stage().ChildAt(0))->texture()->width(), 200);
}

TEST_F(SplashTest, OtherDevelopersPlayTheirFilmToTheEndAndClearTheStage) {
    const std::vector<std::string> varnok{"bg",       "open_eyes", "close_eyes", "varnok_1", "varnok_2", "varnok_3",
                                          "varnok_4", "varnok_5",  "varnok_6",   "varnok_7", "presents"};
    const std::vector<std::string> pelu{"background", "anm_1",      "anm_2",  "anm_3",   "pelu_icon",
                                        "sun",        "pelu_title", "star_1", "presents"};
    const struct {
        const char* what;
        std::function<std::unique_ptr<ISplashScreen>()> make;
        double seconds;
    } CASES[] = {
        {"varnok", [this] { return Make<VarnokSplash>(); }, 7.5},
        {"pelu", [this] { return Make<PeluSplash>(); }, 0.5 + 7.3 + 10.0 / 24 + 1},
        {"quandrel", [this] { return Make<Quandrel>(); }, 1 + 3 + 2 + 1},
    };
    for (const auto& [what, make, seconds] : CASES) {
        callbackCount = 0;
        auto missing = make();
        RunUntilIdle();
        // The callback comes even though nothing could be loaded, so the app is not held up.
        EXPECT_EQ(callbackCount, 1) << what << " without its files";
        EXPECT_TRUE(missing->IsAnimationDone()) << what;
        // Starting a splash that is already done must not put anything on the stage.
        missing->StartAnimation();
        EXPECT_EQ(stage().childCount(), 0) << what;
        EXPECT_FALSE(errors().empty()) << what;
        missing.reset();

        WriteAtlas("assets/global/varnok_splash/varnok", varnok);
        WriteAtlas("assets/global/pelu_splash/pelu_splash", pelu);
        WritePicture("assets/global/quandrel/tree.png", 10, 20);
        WritePicture("assets/global/quandrel/presents.png", 10, 5);
        const auto splash = make();
        // The splash without files made the first call, so the second means that this one has
        // loaded.
        RunUntil([this] { return callbackCount == 2; });
        splash->StartAnimation();
        splash->StartAnimation();   // changes nothing
        // Together the two runs leave a window from 0.15 s before to 0.25 s after the stated
        // length. A second StartAnimation that began the film again would not shift it noticeably
        // here, but one that played it twice at once could end it early.
        Run(seconds - 0.15);
        EXPECT_FALSE(splash->IsAnimationDone()) << what;
        Run(0.4);
        EXPECT_TRUE(splash->IsAnimationDone()) << what;
        splash->Dispose();
        EXPECT_EQ(stage().childCount(), 0) << what;
        // Every round writes the files of all three films, so all three folders must go, or the
        // next film would not be missing its files.
        for (const char* folder_ : {"varnok_splash", "pelu_splash", "quandrel"})
            Folder(folder.PathOf("assets/global")).Delete(folder_);
    }
}

}   // namespace
}   // namespace Brastel
