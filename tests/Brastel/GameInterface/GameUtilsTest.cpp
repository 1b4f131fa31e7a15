/*
 * Tests the helpers that scenes share: loading of common assets, bonus games, sounds, the loading
 * page, fireworks, overlays and paid activities. A test writes the asset files it needs, builds
 * the helpers from a piece of XML, usually loads them, and then lets time run and looks at the
 * stage, the callbacks or the sound device. The files have to be there before the load. A point
 * that comes up again and again is that a callback arrives even when something is missing, since a
 * scene may be waiting for it.
 */
#include "../FakeAds.h"
#include "../Finger.h"
#include "SmallGame.h"

#include "Brastel/Animation/AnimationActivities.h"
#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/RenderTexture.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;

TEST(BonusFrequency, ComesWithinItsRangeAndIsForetold) {
    // The range given, then the earliest and latest request that may be due. With 3 to 5 the third
    // request is the first that can be due and the fifth the last. A range of 0 to 0 behaves like
    // 1 to 1, so each request is due.
    const struct {
        std::uint32_t min, max;
        int first, last;
    } CASES[] = {{3, 5, 3, 5}, {1, 1, 1, 1}, {0, 0, 1, 1}};
    for (const auto& [min, max, first, last] : CASES) {
        BonusFrequency frequency;
        frequency.Reset("9", min, max);
        // Many rounds, because one alone would not show that the gap stays within its limits.
        for (int round = 0; round < 50; ++round) {
            int requests = 0;
            bool isDue = false;
            while (!isDue) {
                // The forecast has to be asked for before the request is counted, as counting
                // moves on to the next one.
                const bool isForetold = frequency.isNextDue("9");
                isDue = frequency.CountRequest("9");
                ASSERT_EQ(isForetold, isDue) << min << " to " << max;
                // This also ends the loop if no request ever becomes due.
                ASSERT_LE(++requests, last) << min << " to " << max;
            }
            EXPECT_GE(requests, first) << min << " to " << max;
        }
        // Counts are kept by name; a name without a range is never due, and asking for it is no
        // error.
        EXPECT_FALSE(frequency.CountRequest("global")) << "nobody has set it";
    }
}

/// A small game that ends when the test says so.
class NotedActivity : public AnimationInterface {
public:
    explicit NotedActivity(std::vector<std::string>& notes) : AnimationInterface("noted"), notes_(notes) {}
    // Loading ends within the call, so a test can win the game right after asking for it, without
    // letting time run.
    void Load(Callback onLoadComplete) override { Note("load"), CallOnce(onLoadComplete); }
    void StartAnimation(Callback onComplete) override { Note("start"), AnimationInterface::StartAnimation(onComplete); }
    void StopAnimation() override { Note("stop"), AnimationInterface::StopAnimation(); }
    void Unload() override { Note("unload"); }
    // Ends the game the way a child would by finishing it, through the callback kept by the base
    // class.
    void Win() { onAnimComplete(); }

private:
    void Note(const char* step) { notes_.push_back(step); }
    std::vector<std::string>& notes_;
};

class GameUtilsTest : public AppFixture {
protected:
    // The maker must be known before Make, because the activities are built in the constructor of
    // GameUtils. It is kept globally and writes into this fixture's notes, so the destructor
    // clears it.
    GameUtilsTest() {
        ads = StartContextWithVideo();
        AnimationActivities::SetMakers({{"noted", [this](const XmlElement&, GameBase&, GameInfo&) {
                                             return std::make_unique<NotedActivity>(notes);
                                         }}});
    }
    ~GameUtilsTest() override {
        AnimationActivities::SetMakers({});
        stage().RemoveChildren();
    }

    // Replaces the game before the helpers. A test that calls this twice has to drop the old utils
    // first, as they were built on the game that goes away here.
    GameUtils& Make(const std::string& settings) {
        game = std::make_unique<SmallGame>(XmlElement::Parse("<game/>"), gameInfo());
        utils = std::make_unique<GameUtils>(XmlElement::Parse("<game_utils>" + settings + "</game_utils>"), gameInfo(),
                                            *game);
        return *utils;
    }
    void Load() {
        bool isLoaded = false;
        utils->Load([&] { isLoaded = true; });
        RunUntil([&] { return isLoaded; });
    }

    FakeVideo* ads = nullptr;
    std::vector<std::string> notes;
    // Declared before utils, so that it is destroyed after them.
    std::unique_ptr<SmallGame> game;
    std::unique_ptr<GameUtils> utils;
};

TEST_F(GameUtilsTest, LoadsWhatThereIsAndTellsEverybodyOnce) {
    WriteAtlas("assets/global/coins", {"coin", "digit_0"});
    WriteAtlas("assets/global/stars", {"burst_1", "burst_2"});
    for (const char* sound : {"coin", "less"})
        WriteSound("assets/global/" + std::string(sound) + ".mp3");
    // The coins and stars exist on disk; the loading page, the spritesheet and the particle do
    // not. The load still has to report its end.
    Make(R"(<loading_animation path="missing"/>
            <coins spritesheet="coins" sound="coin.mp3" decrease_sound="less.mp3" initial_value="50"/>
            <stars_spritesheet path="stars" prefixes="burst_"/>
            <spritesheets><spritesheet id="a" path="missing too"/></spritesheets>
            <particles><particle id="smoke" path="no smoke"/></particles>)");
    int early = 0;
    // A listener added before the load is called when it ends, and only once although Load is
    // called twice. One added afterwards is called on the spot.
    utils->AddLoadCompleteListener([&] { ++early; });
    Load();
    utils->Load();   // again: nothing to do
    RunUntilIdle();
    EXPECT_EQ(early, 1);
    int late = 0;
    utils->AddLoadCompleteListener([&] { ++late; });
    EXPECT_EQ(late, 1) << "at once";

    EXPECT_EQ(utils->InitialCoinsValue(), 50);
    ASSERT_TRUE(utils->CoinsAtlas());
    EXPECT_TRUE(utils->CoinsAtlas()->Find("coin"));

    const auto board = Create<Quad>(100, 100);
    stage().AddChild(board);
    utils->AnimateStars(*board);
    EXPECT_EQ(stage().childCount(), 2);
    Run(0.2);
    EXPECT_EQ(stage().childCount(), 1) << "a star goes by itself";
}

TEST_F(GameUtilsTest, WithoutSettingsNothingHappensAndEverybodyIsCalled) {
    Make("");
    Load();
    int calls = 0;
    const Callback count = [&] { ++calls; };
    EXPECT_FALSE(utils->ShowSpinsAndCoinsShop());
    EXPECT_FALSE(utils->ShowRateUsDialog());
    // Nothing is shown, yet the callback runs. Together with the four calls below that makes the
    // five counted at the end.
    EXPECT_FALSE(utils->ShowWatchVideoFeedbackPopup("end", count));
    utils->LoadAnimations(count);
    utils->PlayBonus(count);
    utils->PlayFireworks(count, 1);
    utils->PlayRandomSound({"chime"}, count);
    EXPECT_EQ(calls, 5);
    utils->AddLoadingAnimation();
    utils->RemoveLoadingAnimation();
    EXPECT_EQ(stage().childCount(), 0);
}

TEST_F(GameUtilsTest, ABonusGameEndsByItselfOrWithItsScene) {
    Make(R"(<animation_activities>
                <animation_activity id="nobody knows this one"/><animation_activity id="noted"/>
            </animation_activities>)");
    EXPECT_EQ(errors().size(), 1) << "the unknown one is reported and left out";
    // A range of 1 to 1 makes the next request due, so the bonus starts at once.
    utils->ResetBonusParams(1, 1, "9");
    int ends = 0;
    EXPECT_TRUE(utils->CheckAndPlayBonus([&] { ++ends; }, "9"));
    static_cast<NotedActivity*>(utils->FeedbackAnimationActivities()->Activity("noted"))->Win();
    EXPECT_EQ(ends, 1);
    EXPECT_THAT(notes, ElementsAre("load", "start", "stop", "unload"));

    // The key alone does not end the game; the answer comes a little later. If the scene stops the
    // activity in between, the callback must not come any more, as its owner may have gone.
    utils->PlayBonus([&] { ++ends; });
    application().PressKey(Key::BACK);
    utils->StopActivity();   // the child leaves the scene before the game has answered the key
    Run(2);
    EXPECT_EQ(ends, 1);

    utils->PlayBonus([&] { ++ends; });
    application().PressKey(Key::BACK);
    Run(2);
    EXPECT_EQ(ends, 2) << "Back leads on to whoever waits";
}

TEST_F(GameUtilsTest, ASoundKeepsItsDelayWhenTheOneBeforeIsUnknown) {
    WriteSound("assets/global/hello.mp3");
    Make(R"(<sounds><sound name="hello" file="hello.mp3" volume="1"/></sounds>)");
    Load();
    // The two lists belong together by position: 60 goes with the unknown sound, 0 with hello.
    // Dropping the unknown name without its delay would hand hello the 60.
    utils->PlaySounds({"unknown", "hello"}, {60, 0});
    Run(0.1);
    EXPECT_EQ(SoundDevice::instance().playingCount(), 1);
}

TEST_F(GameUtilsTest, TheLoadingPageStandsInTheMiddle) {
    WriteAtlas("assets/global/loading", {"loading", "loading_dot_1", "loading_dot_2"});
    // The picture in the atlas is 10 by 20 before scaling. It is centred by itself, without
    // counting the dots.
    const double scale = gameInfo().scale(), height = 20 * scale, middle = (STAGE_HEIGHT - height) / 2;
    const struct {
        const char* attributes;
        double pictureX, pictureY, dotsY;
    } CASES[] = {
        {"", 0, middle, middle + height},
        {R"(flip="true" offset_x="30")", 30 * scale, middle + height + 15 * scale, middle},
    };
    for (const auto& [attributes, pictureX, pictureY, dotsY] : CASES) {
        // Make replaces the game first, so the helpers of the case before must be gone by then.
        utils.reset();
        Make("<loading_animation path='loading' " + std::string(attributes) + "/>");
        // The page needs only its own atlas, so the rest of the load is left out.
        utils->LoadingAtlas()->Load(nullptr);
        RunUntilIdle();
        utils->AddLoadingAnimation();
        const auto* page = static_cast<Container*>(stage().ChildAt(0));
        EXPECT_NEAR(page->ChildAt(1)->x(), (STAGE_WIDTH - 10 * scale) / 2 + pictureX, 0.01) << attributes;
        EXPECT_NEAR(page->ChildAt(1)->y(), pictureY, 0.01) << attributes;
        EXPECT_NEAR(page->ChildAt(2)->y(), dotsY, 0.01) << attributes;
        utils->RemoveLoadingAnimation();
        EXPECT_EQ(stage().childCount(), 0);
    }
}

TEST_F(GameUtilsTest, FiguresLoadOnceBehindTheLoadingPageAndEverybodyWaitsForThem) {
    WriteAtlas("assets/global/loading", {"loading", "loading_dot_1"});
    for (const char* name : {"a", "b", "c"})
        WriteFigure("assets/global/zoo/" + std::string(name));
    Make(R"(<loading_animation path="loading"/><skelda_animations path="zoo">
            <skelda_animation id="a"/><skelda_animation id="b"/><skelda_animation id="c"/></skelda_animations>)");
    Load();
    int served = 0;
    // Counts a call only if the last listed figure can be had by then, so a callback that came too
    // early would be missing from the sum.
    const Callback ask = [&] { served += utils->skeldaGroupLoader()->GetAnimation("c") != nullptr; };
    utils->LoadAnimations(ask);
    utils->LoadAnimations(ask);
    // Two requests during one load share a single loading page.
    EXPECT_EQ(stage().childCount(), 1);
    RunUntilIdle();
    EXPECT_EQ(served, 2);
    utils->RemoveLoadingAnimation();
    // The figures are there now, so the callback runs within the call and no page appears.
    utils->LoadAnimations(ask);
    EXPECT_EQ(served, 3);
    EXPECT_EQ(stage().childCount(), 0);
}

TEST_F(GameUtilsTest, FireworksBurstAboveTheBackgroundsForTheirTime) {
    WriteAtlas("assets/global/fireworks", {"red_1", "blue_1", "gold_1"});
    WriteSound("assets/global/bang.mp3");
    Make(R"(<firework_animation spriteshet_path="fireworks">
            <fireworks_sound file="bang.mp3" volume="1"/><fireworks_bg_sound file="bang.mp3" volume="1"/>
            <firwork_prefixes prefix_1="red_" prefix_2="blue_" prefix_3="gold_"/></firework_animation>)");
    Load();
    for (int i = 0; i < 3; ++i)
        stage().AddChild(Create<Quad>(10, 10));
    int ends = 0;
    for (int show = 0; show < 6; ++show) {   // more than they could be loaded without being let go
        utils->PlayFireworks([&] { ++ends; }, 3);
        // The fourth child is the show, which appears once its pictures have been loaded.
        RunUntil([&] { return stage().childCount() == 4; });
        Run(2.9);
        // Index 2 lies above the two lower quads and below the third, so the show covers the
        // backgrounds but not what stands in front.
        EXPECT_EQ(dynamic_cast<Container&>(*stage().ChildAt(2)).childCount(), 3);
        Run(1);
        EXPECT_EQ(stage().childCount(), 3);
        // The show lasts 3 seconds, but the callback comes about a second later: at 3.9 seconds
        // the stage is clear and nobody has been called, at 4.1 the call has come.
        EXPECT_EQ(ends, show);
        Run(0.2);
    }
    EXPECT_EQ(ends, 6);
}

TEST_F(GameUtilsTest, AnOverlayKeepsThePictureOfTheStage) {
    Make("");
    stage().AddChild(Create<Quad>(100, 100, 0xFFFF0000));
    utils->AddBitmapOverlay();
    stage().RemoveChildren();
    // The picture lies on the device layer, outside the stage, and so outlives the children it was
    // taken from.
    EXPECT_EQ(DrawToBitmap(application().deviceLayer(), 10, 10)->Pixel(5, 5), 0xFFFF0000);
    utils->RemoveBitmapOverlay();
    EXPECT_EQ(application().deviceLayer().childCount(), 0);
}

TEST_F(GameUtilsTest, WhatIsDraggedStaysClearOfTheBanner) {
    Make("");
    const double top = STAGE_HEIGHT - ads->CurrentBannerHeight();
    const struct {
        double y, touchY, expected;
    } CASES[] = {
        {500, 520, 500},             // far above
        {top - 10, 600, top - 41},   // its lower edge lies over the ad
        {500, top + 5, top - 41},    // the finger does
    };
    for (const auto& [y, touchY, expected] : CASES) {
        const auto toy = Create<Quad>(40, 40);
        toy->SetY(y);
        stage().AddChild(toy);
        Touch touch;
        touch.position = {20, touchY};
        GameUtils::AvoidBannerOverlapping(*toy, touch);
        EXPECT_DOUBLE_EQ(toy->y(), expected) << y << " " << touchY;
    }
}

TEST_F(GameUtilsTest, AGameCostsCoinsOrAVideoUnlessOneWasPaidForJustNow) {
    std::vector<std::string> pictures{"pop_up_window_2", "close", "coins", "watch_video"};
    for (char digit = '0'; digit <= '9'; ++digit)
        pictures.push_back(std::string("num_") + digit);
    WriteAtlas("assets/global/pay", pictures);
    Make("<activity_popup path='pay'/>");
    Load();
    ads->areReady = false;   // no video
    const auto coins = Create<CoinsCounter>("activities", CoinsCounter::Look());
    int plays = 0;
    // Asks for a game and, if a popup comes up, taps its offer. A game that is free or already
    // paid for opens no popup, and then there is nothing to tap.
    const auto play = [&] {
        utils->PlayActivity([&](bool) { ++plays; }, *coins);
        Run(2);   // the popup has grown
        if (auto* page = static_cast<Container*>(stage().ChildAt(0))) {
            auto* offer = static_cast<Container*>(page->ChildAt(1))->ChildAt(2);
            if (const DisplayObject* price = static_cast<Container*>(offer)->ChildAt(1)) {
                EXPECT_NEAR(price->height(), 20, 0.01) << "it grows with the popup, and not once more by itself";
            }
            Finger().Down(offer->StageBounds().center()).Up();
            Run(0.1);
        }
    };
    coins->SetValue(70);
    play();
    EXPECT_EQ(plays, 1) << "the very first one is free";

    // 200 seconds are enough for the last payment to run out. The game then costs 40, which takes
    // the 70 coins down to 30.
    SetNow(NowMs() + 200'000);
    play();
    EXPECT_EQ(plays, 2);
    EXPECT_EQ(coins->Value(), 30);
    play();
    EXPECT_EQ(plays, 3) << "paid for just now";

    SetNow(NowMs() + 200'000);
    play();
    EXPECT_EQ(plays, 3) << "too few coins";
    EXPECT_EQ(coins->Value(), 30);

    ads->areReady = true;
    // Places the last video 250 seconds before the next request, so that one may be offered again.
    // With 30 coins, a video is the only way to pay.
    setting().appSettingObject().Set("lastVideoPlayTimestamp", NowMs());
    SetNow(NowMs() + 250'000);
    play();
    EXPECT_EQ(plays, 3) << "not before the video is over";
    ASSERT_TRUE(ads->reward);
    CallOnce(ads->reward);
    EXPECT_EQ(plays, 4);
    EXPECT_EQ(coins->Value(), 30);

    coins->SetValue(40);
    SetNow(NowMs() + 250'000);
    // A video is ready here as well, but the last game was paid with one, so this one takes the 40
    // coins.
    play();
    EXPECT_EQ(plays, 5);
    EXPECT_EQ(coins->Value(), 0) << "never two videos in a row";
}

}   // namespace
}   // namespace Brastel
