#include "../FakeAds.h"
#include "SmallGame.h"

#include "Brastel/Animation/AnimationActivities.h"
#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Platform/Display/Quad.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;

TEST(BonusFrequency, ComesWithinItsRangeAndIsForetold) {
    const struct {
        std::uint32_t min, max;
        int first, last;
    } CASES[] = {{3, 5, 3, 5}, {1, 1, 1, 1}, {0, 0, 1, 1}};
    for (const auto& [min, max, first, last] : CASES) {
        BonusFrequency frequency;
        frequency.Reset("9", min, max);
        for (int round = 0; round < 50; ++round) {
            int requests = 0;
            bool isDue = false;
            while (!isDue) {
                const bool isForetold = frequency.isNextDue("9");
                isDue = frequency.CountRequest("9");
                ASSERT_EQ(isForetold, isDue) << min << " to " << max;
                ASSERT_LE(++requests, last) << min << " to " << max;
            }
            EXPECT_GE(requests, first) << min << " to " << max;
        }
        EXPECT_FALSE(frequency.CountRequest("global")) << "nobody has set it";
    }
}

/// A small game that ends when the test says so.
class NotedActivity : public AnimationInterface {
public:
    explicit NotedActivity(std::vector<std::string>& notes) : AnimationInterface("noted"), notes_(notes) {}
    void Load(Callback onLoadComplete) override { Note("load"), CallOnce(onLoadComplete); }
    void StartAnimation(Callback onComplete) override { Note("start"), AnimationInterface::StartAnimation(onComplete); }
    void StopAnimation() override { Note("stop"), AnimationInterface::StopAnimation(); }
    void Unload() override { Note("unload"); }
    void Win() { onAnimComplete(); }

private:
    void Note(const char* step) { notes_.push_back(step); }
    std::vector<std::string>& notes_;
};

class GameUtilsTest : public AppFixture {
protected:
    GameUtilsTest() {
        StartContext([this] {
            auto made = std::make_unique<FakeAds>();
            ads = made.get();
            return made;
        });
        AnimationActivities::SetMakers({{"noted", [this](const XmlElement&, GameBase&, GameInfo&) {
                                             return std::make_unique<NotedActivity>(notes);
                                         }}});
    }
    ~GameUtilsTest() override {
        AnimationActivities::SetMakers({});
        stage().RemoveChildren();
    }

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

    FakeAds* ads = nullptr;
    std::vector<std::string> notes;
    std::unique_ptr<SmallGame> game;
    std::unique_ptr<GameUtils> utils;
};

TEST_F(GameUtilsTest, LoadsWhatThereIsAndTellsEverybodyOnce) {
    WriteAtlas("assets/global/coins", {"coin", "digit_0"});
    WriteAtlas("assets/global/stars", {"burst_1", "burst_2"});
    for (const char* sound : {"coin", "less"})
        WriteSound("assets/global/" + std::string(sound) + ".mp3");
    Make(R"(<loading_animation path="missing"/>
            <coins spritesheet="coins" sound="coin.mp3" decrease_sound="less.mp3" initial_value="50"/>
            <stars_spritesheet path="stars" prefixes="burst_"/>
            <spritesheets><spritesheet id="a" path="missing too"/></spritesheets>
            <particles><particle id="smoke" path="no smoke"/></particles>)");
    int early = 0;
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
    utils->ResetBonusParams(1, 1, "9");
    int ends = 0;
    EXPECT_TRUE(utils->CheckAndPlayBonus([&] { ++ends; }, "9"));
    static_cast<NotedActivity*>(utils->FeedbackAnimationActivities()->Activity("noted"))->Win();
    EXPECT_EQ(ends, 1);
    EXPECT_THAT(notes, ElementsAre("load", "start", "stop", "unload"));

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
    utils->PlaySounds({"unknown", "hello"}, {60, 0});
    Run(0.1);
    EXPECT_EQ(SoundDevice::instance().playingCount(), 1);
}

TEST_F(GameUtilsTest, TheLoadingPageStandsInTheMiddle) {
    WriteAtlas("assets/global/loading", {"loading", "loading_dot_1", "loading_dot_2"});
    const double scale = gameInfo().scale(), height = 20 * scale, middle = (STAGE_HEIGHT - height) / 2;
    const struct {
        const char* attributes;
        double pictureX, pictureY, dotsY;
    } CASES[] = {
        {"", 0, middle, middle + height},
        {R"(flip="true" offset_x="30")", 30 * scale, middle + height + 15 * scale, middle},
    };
    for (const auto& [attributes, pictureX, pictureY, dotsY] : CASES) {
        utils.reset();
        Make("<loading_animation path='loading' " + std::string(attributes) + "/>");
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

TEST_F(GameUtilsTest, AGameCostsCoinsUnlessOneWasPaidForJustNow) {
    std::vector<std::string> pictures{"pop_up_window_2", "close", "coins", "watch_video"};
    for (char digit = '0'; digit <= '9'; ++digit)
        pictures.push_back(std::string("num_") + digit);
    WriteAtlas("assets/global/pay", pictures);
    Make("<activity_popup path='pay'/>");
    Load();
    ads->areReady = false;   // no video
    const auto coins = Create<CoinsCounter>("activities", CoinsCounter::Look());
    int plays = 0;
    const auto play = [&] {
        utils->PlayActivity([&](bool) { ++plays; }, *coins);
        Run(2);   // the popup has grown
        if (auto* page = static_cast<Container*>(stage().ChildAt(0))) {
            auto* offer = static_cast<Container*>(page->ChildAt(1))->ChildAt(2);
            const Point finger = offer->StageBounds().center();
            application().TouchBegan(1, finger);
            Run(0.1);
            application().TouchEnded(1, finger);
            Run(0.1);
        }
    };
    coins->SetValue(70);
    play();
    EXPECT_EQ(plays, 1) << "the very first one is free";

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
}

}   // namespace
}   // namespace Brastel
