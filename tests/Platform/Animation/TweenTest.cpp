/*
 * Moves a star with tweens in steps of 0.1 s and compares its rounded places with a list worked
 * out by hand. The fixture's animator advances the tweens, except where one is advanced directly.
 * Callbacks that count or write a log show when a tween starts, repeats and ends, and what happens
 * if it is removed or used again meanwhile. The last test needs neither star nor animator: it
 * looks at the easing curves alone.
 */
#include "Platform/Animation/Tween.h"

#include "Platform/Display/Image.h"
#include "Platform/Display/Quad.h"

#include <gtest/gtest.h>

#include <cmath>

namespace Platform {
namespace {

class Tweens : public testing::Test {
protected:
    /// Where the star is after each of so many steps of 0.1 s.
    std::vector<int> Steps(int count) {
        std::vector<int> places;
        for (int step = 0; step < count; ++step) {
            animator_->AdvanceTime(0.1);
            // Tenths do not add up exactly in a double: a place of 19.999 would be cut to 19,
            // while rounding gives 20.
            places.push_back(int(std::lround(star_->x())));
        }
        return places;
    }
    Ref<Animator> animator_ = Create<Animator>();
    Ref<Quad> star_ = Create<Quad>(10, 10);
};

TEST_F(Tweens, LeadThereInManyWays) {
    // From 0 to 30 in 0.3 s.
    const struct {
        const char* what;
        std::function<void(Tween&)> setting;
        // One place for each step, so the length of the list also says how many steps to run.
        // "With a rest", for example, arrives at 30 in step 3, waits 0.2 s, is back at 0 in step 5
        // and at 30 again in step 8.
        std::vector<int> places;
    } CASES[] = {
        {"once", [](Tween&) {}, {10, 20, 30, 30}},
        {"later", [](Tween& tween) { tween.Delay(0.2); }, {0, 0, 10, 20, 30, 30}},
        {"twice", [](Tween& tween) { tween.Repeat(2); }, {10, 20, 30, 10, 20, 30, 30}},
        {"there and back", [](Tween& tween) { tween.Repeat(2).Reverse(); }, {10, 20, 30, 20, 10, 0, 0}},
        {"back and there for ever",
         [](Tween& tween) { tween.Repeat(Tween::ENDLESS).Reverse(); },
         {10, 20, 30, 20, 10, 0, 10, 20, 30, 20}},
        {"with a rest",
         [](Tween& tween) { tween.Repeat(2).PauseBetweenRuns(0.2); },
         {10, 20, 30, 30, 0, 10, 20, 30, 30}},
    };
    for (const auto& [what, setting, places] : CASES) {
        star_->SetX(0);
        // The endless tween of one case would otherwise go on pulling at the star in the next.
        animator_->Purge();
        setting(animator_->Animate(*star_, 0.3).X(30));
        EXPECT_EQ(Steps(places.size()), places) << what;
    }
}

TEST_F(Tweens, ReadTheirStartWhenTheyReallyStart) {
    animator_->Animate(*star_, 0.1).X(50);
    animator_->Animate(*star_, 0.2).X(100).Delay(0.1);
    // The second tween starts when the star is at 50, so halfway it is at 75. Had it read its
    // start when it was made, it would go from 0 and be at 50 there.
    EXPECT_EQ(Steps(3), (std::vector{50, 75, 100}));
}

TEST_F(Tweens, TurnAsOftenAsTheyAreTold) {
    animator_->Animate(*star_, 1).Rotation(6 * PI);
    int turns = 0;
    // The star keeps its angle within one turn, so a full turn shows as one drop from a large
    // value to a small one; 6 PI makes three of them.
    for (double before = 0; animator_->HasTweensOf(*star_); before = star_->rotation()) {
        animator_->AdvanceTime(0.01);
        turns += star_->rotation() < before;
    }
    EXPECT_EQ(turns, 3);
    EXPECT_NEAR(star_->rotation(), 0, 1e-9);
}

TEST_F(Tweens, TellWhatHappensInOrder) {
    std::string log;
    Tween& tween = animator_->Animate(*star_, 0.2).Repeat(2).PauseBetweenRuns(0.1).Delay(0.1);
    const auto note = [&](std::string what) {
        // Also notes whether the star still has a tween at that moment: the animator lets go of it
        // before OnComplete is called, but not before the others.
        return [&, what] { log += what + (animator_->HasTweensOf(*star_) ? " " : "(gone) "); };
    };
    tween.OnStart(note("start")).OnUpdate(note("update")).OnRepeat(note("repeat")).OnComplete(note("complete"));
    std::vector<std::string> steps;
    for (int step = 0; step < 6; ++step) {
        animator_->AdvanceTime(0.1);
        steps.push_back(std::exchange(log, {}));
    }
    // Delay 0.1, run 0.2, pause 0.1 and run 0.2 make the six steps. The first run ends in step 3,
    // which is where "repeat" comes.
    EXPECT_EQ(steps, (std::vector<std::string>{"start update ", "update ", "update repeat ", "update ", "update ",
                                               "update complete(gone) "}));
}

TEST_F(Tweens, GoOnWhereTheyWereTakenOff) {
    int ends = 0;
    const auto tween = Create<Tween>(*star_, 0.4);
    tween->X(40).OnComplete([&] { ++ends; });
    animator_->Add(tween);
    Steps(2);
    animator_->Remove(tween);
    // Halfway to 40 when taken off, the star stays at 20, and these two steps do not count for the
    // tween.
    EXPECT_EQ(Steps(2), (std::vector{20, 20}));
    animator_->Add(tween);
    // A second Add must not double the speed: the next step leads to 30, not straight to 40.
    animator_->Add(tween);
    EXPECT_EQ(Steps(2), (std::vector{30, 40}));
    EXPECT_EQ(ends, 1);
}

TEST_F(Tweens, TakenOffAtTheirStartTheyKnowWhereTheyBegan) {
    const auto tween = Create<Tween>(*star_, 0.2);
    tween->X(20).OnStart([&] { star_->SetX(10), animator_->Remove(tween); });
    animator_->Add(tween);
    EXPECT_EQ(Steps(1), (std::vector{10}));
    animator_->Add(tween);
    // The step in which the tween was taken off counts as the first half of its 0.2 s, so this one
    // ends it at 20. Begun afresh from 10, it would be at 15 now.
    EXPECT_EQ(Steps(1), (std::vector{20}));
}

TEST_F(Tweens, TakenOffByTheirOwnUpdateTheyDoNotEnd) {
    int ends = 0;
    const auto tween = Create<Tween>(*star_, 0.1);
    // The step that reaches 10 also calls OnUpdate, which removes the tween; being removed takes
    // precedence over having arrived.
    tween->X(10).OnUpdate([&] { animator_->RemoveTweensOf(*star_); }).OnComplete([&] { ++ends; });
    animator_->Add(tween);
    Steps(2);
    EXPECT_EQ(ends, 0);
    // Without this the tween would remove itself again and never report its end.
    tween->OnUpdate(nullptr);
    animator_->Add(tween);
    Steps(1);
    EXPECT_EQ(ends, 1);
}

TEST_F(Tweens, CanBeUsedAgainFromTheirOwnEnd) {
    const auto tween = Create<Tween>(*star_, 0.1);
    tween->X(10).OnComplete([&] {
        // Starts from 10, where the first run ended, so the two steps that follow give 20 and 30.
        tween->Reset(*star_, 0.2).X(30);
        animator_->Add(tween);
    });
    animator_->Add(tween);
    EXPECT_EQ(Steps(4), (std::vector{10, 20, 30, 30}));
    // Shows that Reset has dropped OnComplete too. Otherwise the second end would add the tween
    // once more, unnoticed in the places, as it would go from 30 to 30.
    EXPECT_FALSE(animator_->Contains(*tween));
}

TEST_F(Tweens, AdvancedByHandTheyEndAndLeave) {
    int ends = 0;
    Tween& tween = animator_->Animate(*star_, 2).X(10).OnComplete([&] { ++ends; });
    // More time than the 2 s it lasts: the star stops at 10 and goes no further. The animator was
    // what kept the tween, so the reference is not used after this.
    tween.AdvanceTime(3);
    EXPECT_EQ(star_->x(), 10);
    EXPECT_EQ(ends, 1);
    EXPECT_FALSE(animator_->HasTweensOf(*star_));
}

TEST_F(Tweens, WithoutTimeTheyEndInTheNextStep) {
    for (const double seconds : {0.0, -1.0}) {
        star_->SetX(0);
        animator_->Animate(*star_, seconds).X(10);
        // Even without any length nothing moves before the animator advances.
        EXPECT_EQ(star_->x(), 0);
        EXPECT_EQ(Steps(1), (std::vector{10}));
    }
    // Endless runs of no length must not keep a single step busy for ever.
    animator_->Animate(*star_, 0).X(20).Repeat(Tween::ENDLESS);
    EXPECT_EQ(Steps(2), (std::vector{20, 20}));
}

TEST_F(Tweens, MixColoursChannelByChannel) {
    const auto image = Create<Image>();
    image->SetColor(0xFF0080);
    animator_->Animate(*image, 0.2).Tint(0x00FF80);
    animator_->AdvanceTime(0.1);
    // Halfway, red falls from FF to 80, green rises from 00 to 80 and blue stays. Mixed as whole
    // numbers the two colours would give 0x800000, a dark red.
    EXPECT_EQ(image->color(), 0x808080u);
    animator_->AdvanceTime(0.1);
    EXPECT_EQ(image->color(), 0x00FF80u);
}

TEST(Easings, AllBeginAt0AndEndAt1) {
    for (const char* family : {"", "Back", "Elastic", "Bounce"})
        for (const char* way : {"easeIn", "easeOut", "easeInOut", "easeOutIn"}) {
            const Easing easing = EasingByName(std::string(way) + family);
            EXPECT_NEAR(easing(0), 0, 1e-9) << way << family;
            EXPECT_NEAR(easing(1), 1, 1e-9) << way << family;
            // Curves made of two halves are joined in the middle, so the values just before and
            // just after it have to meet.
            EXPECT_NEAR(easing(0.5 - 1e-9), easing(0.5 + 1e-9), 1e-3) << way << family << " jumps";
        }
    // Fits a cubic curve: 1 - 0.5 * 0.5 * 0.5 = 0.875.
    EXPECT_EQ(EasingByName("easeOut")(0.5), 0.875);
    EXPECT_LT(EasingByName("easeInBack")(0.3), 0) << "takes a run-up";
    EXPECT_GT(EasingByName("easeOutElastic")(0.2), 1) << "swings beyond";
    EXPECT_THROW(EasingByName("easeSideways"), std::invalid_argument);
}

}   // namespace
}   // namespace Platform
