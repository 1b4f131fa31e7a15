#include "Brastel/Animation/Games/Learning/Counting/CountingOdds.h"
#include "Brastel/Animation/Games/Learning/Counting/TorvexBounsActivity.h"
#include "Platform/Core/Random.h"
#include "tests/Games/GameFixture.h"

#include <set>

namespace Brastel {

TEST(CountingOdds, TheFirstContentIsCarriedButNeverAskedFor) {
    SeedRandom(1);
    std::set<int> requested;
    std::vector<int> carried(5);
    for (int draw = 0; draw < 3000; ++draw) {
        requested.insert(DrawRequestedContent(5));
        ++carried.at(DrawCarriedContent(5, 3));
    }
    EXPECT_EQ(requested, (std::set{1, 2, 3, 4}));
    EXPECT_NEAR(carried[3], 1000, 100);
    EXPECT_NEAR(carried[0], 500, 100);
    EXPECT_EQ(DrawCarriedContent(1, DrawRequestedContent(1)), 0);   // too few are repeated
}

class CountingTest : public GameFixture {
protected:
    /// Of its two contents "1" is asked for.
    void PlayCounting(int seconds, const std::string& ammo) {
        SeedRandom(1);
        std::vector<std::string> names{"sea",           "bubble",        "a",     "b",     "bar",
                                       "whale_1",       "calf_1",        "pop_1", "pop_2", "results_pop_up",
                                       "right_answers", "wrong_answers", "time",  "equal"};
        for (int digit = 0; digit < 10; ++digit)
            names.push_back("num_" + std::to_string(digit));
        WriteAtlas("assets/global/counting", names);
        WriteSound("assets/global/pop.mp3");
        Play<TorvexBounsActivity>(R"(<animation_activity id="counting">
            <spritesheet path="counting"/><background name="sea"/>
            <images><containers><image name="bubble"/></containers>
                <contents><image name="a"/><image name="b" audio="pop.mp3"/></contents></images>
            <correct_sound file="pop.mp3" volume="1"/><explode audio="pop.mp3" animation_prefix="pop_" fps="10"/>
            <shooter_child texture_prefix="calf_"/><shooter_child_sounds/>
            <Timer border="bar" bg="bar" dot="bar" width="100" height="10" points=")" +
                                  std::to_string(seconds) + "\"/><Ammo " + ammo + "/></animation_activity>");
    }
    DisplayObject* AnyContainer() { return Find("0") ? Find("0") : Find("1"); }

    /// "3 12 20": the numbers of its three lines.
    std::string Results() {
        std::string numbers;
        for (const Ref<DisplayObject>& image : dynamic_cast<Container&>(*Find("results")).children())
            if (image->name().starts_with("num_"))
                numbers += image->name().back();
            else if (image->name() == "equal" && !numbers.empty())
                numbers += ' ';
        return numbers;
    }
};

TEST_F(CountingTest, CountsRightAndWrongTapsUntilTheBarIsFull) {
    PlayCounting(12, R"(start_y="100" shoot_frequency="1100")");
    Run(5);
    EXPECT_FALSE(AnyContainer());
    int right = 0;
    int wrong = 0;
    for (int launched = 0; launched < 10; ++launched) {
        RunUntil([this] { return AnyContainer(); });
        ++(AnyContainer()->name() == "1" ? right : wrong);
        Tap(AnyContainer()->StageBounds().center());
        EXPECT_TRUE(Find("explosion"));
    }
    Run(3.8);   // one second of play is left, and three of waiting
    EXPECT_FALSE(Find("explosion") || Find("results"));
    Run(0.4);
    ASSERT_TRUE(Find("results"));
    EXPECT_EQ(Results(), std::to_string(right) + " " + std::to_string(wrong) + " 12");
}

TEST_F(CountingTest, ResultsWaitForTheLastContainer) {
    PlayCounting(1, R"(start_y="100" shoot_frequency="900")");
    Run(6);
    ASSERT_TRUE(AnyContainer());
    RunUntil([this] { return !AnyContainer(); });
    Run(2.9);
    EXPECT_FALSE(Find("results"));
    Run(0.2);
    ASSERT_TRUE(Find("results"));
    EXPECT_EQ(Results(), "0 0 1");
    Run(4.8);
    EXPECT_FALSE(hasEnded());
    Run(0.2);
    EXPECT_TRUE(hasEnded());
}

TEST_F(CountingTest, TheShooterTurnsAtBothEdgesAndLeavesWithoutAJump) {
    PlayCounting(6, R"(start_y="900" direction="up" shoot_frequency="900" shooter="whale_")");
    double left = Find("shooter")->StageBounds().x;
    double rightmost = 0;
    while (const DisplayObject* const shooter = Find("shooter")) {
        const Rectangle bounds = shooter->StageBounds();
        ASSERT_NEAR(bounds.x, left, stage().width() / 180 + 0.01);
        left = bounds.x;
        rightmost = std::max(rightmost, bounds.right());
        ASSERT_FALSE(hasEnded());
        application().Step();
    }
    EXPECT_NEAR(rightmost, stage().width(), 0.01);
    EXPECT_LT(left, 0);
}

}   // namespace Brastel
