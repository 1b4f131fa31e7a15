/*
 * Runs three balloon games and the drift calculation behind the third kind of sky. The fixture
 * seeds the random numbers, writes the pictures and starts a game from XML. Tests then either
 * watch an untouched run to its end, noting where each numbered balloon first appears, or pop
 * balloons by tap, finger move or mouse. Times are counted in application steps, 60 to the second.
 */
#include "Brastel/Animation/Games/Rewards/Balloons/BalloonsAnimationGift.h"
#include "Brastel/Animation/Games/Rewards/Balloons/BalloonsGift.h"
#include "Brastel/Animation/Games/Rewards/Balloons/FloatingBalloonsActivity.h"
#include "Platform/Core/Random.h"
#include "tests/Games/GameFixture.h"

#include <gmock/gmock.h>

#include <map>
#include <set>

namespace Brastel {

class BalloonsTest : public GameFixture {
protected:
    // The seed fixes sizes, columns and pauses, so that exact results such as three balloons
    // coming together can be expected.
    BalloonsTest() {
        SeedRandom(1);
        WriteAtlas("assets/global/balloons", {"red", "blue", "burst_0", "burst_1", "burst_2"});
        WriteSound("assets/global/pop.mp3");
    }

    void PlayAnimationGift(const std::string& attributes) {
        Play<BalloonsAnimationGift>(R"(<animation_activity id="falling_balloons" spritesheet_path="balloons" )" +
                                    attributes + R"(>
            <balloon full_image="red" images_prefix="burst_"/><balloon full_image="blue" images_prefix="burst_"/>
            <click_sound file="pop.mp3" volume="1"/></animation_activity>)");
    }
    void PlayGift() {   // of three kinds, which are 100, 200 and 300 high
        // Each kind has two pictures of the same size. As all are 100 wide, height divided by
        // width tells the kind later on.
        for (const int kind : {0, 1, 2})
            for (const char* ending : {".png", "b.png"})
                WritePicture("assets/global/boom/" + std::to_string(kind) + ending, 100, 100 * (kind + 1));
        Play<BalloonsGift>(R"(<animation_activity id="balloons_boom" folder="boom" num_balloons="3">
            <click_sound file="pop.mp3" volume="1"/></animation_activity>)");
    }
    void PlayFloating(const std::string& prefix) {   // three, so large that they lie on top of each other
        const std::string sets = "<balloon_sets><set texture_prefix='" + prefix + "'/></balloon_sets>";
        Play<FloatingBalloonsActivity>(R"(<animation_activity id="floating_balloons" spritesheet_path="balloons"
            balloon_count="3" min_scale="40" max_scale="40"><balloon_pop_sound file="pop.mp3" volume="1"/>)" +
                                       sets + "</animation_activity>");
    }

    /// Where each balloon was first seen, by its number, in a whole run that nobody touches.
    std::map<int, Rectangle> WatchToTheEnd() {
        std::map<int, Rectangle> seen;
        // The limit of 3600 steps is one minute, which keeps a game that never ends from hanging
        // the test.
        for (int step = 0; step < 60 * 60 && !hasEnded(); ++step) {
            for (const Ref<DisplayObject>& balloon : screen().children())
                seen.emplace(std::stoi(balloon->name()), balloon->StageBounds());
            application().Step();
        }
        EXPECT_TRUE(hasEnded());
        return seen;
    }

    /// Lets all but the last one go, and taps that: the game must wait for the burst of one second.
    void ExpectToWaitForTheLastBurst(const std::string& last) {
        RunUntil([&] { return Find(last) && screen().childCount() == 1; });
        // The balloon is put at a known height and its tweens are removed, so that it stands still
        // and the place taken below stays right for the burst.
        Find(last)->SetY(1000);
        visit()->animator().RemoveTweensOf(*Find(last));
        const Rectangle place = Find(last)->StageBounds();
        Tap(last);
        // Still one child, but no longer one with the balloon's name: the burst has taken its
        // place, with the same centre and height.
        ASSERT_EQ(screen().childCount(), 1);
        EXPECT_FALSE(Find(last));
        EXPECT_NEAR(Distance(screen().ChildAt(0)->StageBounds().center(), place.center()), 0, 0.01);
        EXPECT_NEAR(screen().ChildAt(0)->height(), place.height, 0.01);
        EXPECT_FALSE(screen().ChildAt(0)->touchable());
        Run(0.9);
        EXPECT_FALSE(hasEnded());
        Run(0.2);
        EXPECT_TRUE(hasEnded());
    }
};

TEST_F(BalloonsTest, SevenRiseInThreeSizesAndLeaveByThemselves) {
    PlayAnimationGift("");
    const std::map<int, Rectangle> seen = WatchToTheEnd();
    EXPECT_EQ(seen.size(), 7);
    std::set<long> tenths;
    for (const auto& [number, place] : seen) {
        tenths.insert(std::lround(place.width / gameInfo().scale()));
        // A balloon starts its own height below the lower edge. The narrow tolerance works because
        // it is seen before it has moved.
        EXPECT_NEAR(place.y, STAGE_HEIGHT + place.height, 0.01);
        EXPECT_LE(place.right(), STAGE_WIDTH);
    }
    EXPECT_THAT(tenths, testing::ElementsAre(7, 17, 27));
}

TEST_F(BalloonsTest, FallFromAboveAndShowEveryKind) {
    PlayAnimationGift(R"(direction="down" num_balloons="1")");
    const std::map<int, Rectangle> seen = WatchToTheEnd();
    // One balloon is asked for, yet two come, because there are two kinds and each must be shown.
    EXPECT_EQ(seen.size(), 2);
    for (const auto& [number, place] : seen)
        EXPECT_NEAR(place.bottom(), 0, 0.01);
}

TEST_F(BalloonsTest, OnAWideStageTheyComeTogetherOrFurtherApart) {
    stage().Resize(STAGE_HEIGHT, STAGE_WIDTH);
    PlayAnimationGift("num_balloons='20'");
    int togetherCount = 0;
    RunUntil([&] { return Find("0") != nullptr; });
    for (int balloon = 1; balloon < 20; ++balloon) {
        int steps = 0;
        // No step at all means that this balloon came together with the one before. Otherwise the
        // pause is 1.2 to 2.4 s, or 71 to 145 steps; a search that gives up at 200 fails the
        // check.
        for (; steps < 200 && !Find(std::to_string(balloon)); ++steps)
            application().Step();
        togetherCount += steps == 0;
        EXPECT_TRUE(steps == 0 || (steps >= 1.2 * 60 - 1 && steps <= 2.4 * 60 + 1)) << steps;
    }
    EXPECT_EQ(togetherCount, 3);
}

TEST_F(BalloonsTest, FewKindsTakeTurnsUntilThereAreEight) {
    PlayGift();
    std::vector<long> kinds;
    for (const auto& [number, place] : WatchToTheEnd())
        kinds.push_back(std::lround(place.height / place.width) - 1);
    EXPECT_THAT(kinds, testing::ElementsAre(0, 1, 2, 0, 1, 2, 0, 1));
}

TEST_F(BalloonsTest, TheEndWaitsForTheLastClip) {
    PlayAnimationGift("");
    // Seven balloons are numbered from 0, so the last one is 6; the eight of the other game end
    // with 7.
    ExpectToWaitForTheLastBurst("6");
}

TEST_F(BalloonsTest, TheEndWaitsForTheLastSplash) {
    PlayGift();
    ExpectToWaitForTheLastBurst("7");
}

TEST(BalloonSky, BalloonsWaitInSlantingRowsAndSinkAtOneSpeed) {
    const std::vector<BalloonDrift> drifts =
        BalloonSky{.balloonCount = 10}.Drifts({0, 0, 500, 1000}, {0, 0, 100, 200}, 1);
    ASSERT_EQ(drifts.size(), 10);
    // From the first to the sixth, x grows by 450 and y by 180, or 90 and 36 a balloon. The
    // seventh is back at the left, 40 further in than the first, and again 36 lower.
    EXPECT_NEAR(Distance(drifts[0].from, {25, -560}), 0, 0.01);
    EXPECT_NEAR(Distance(drifts[5].from, {475, -380}), 0, 0.01);
    EXPECT_NEAR(Distance(drifts[6].from, {65, -344}), 0, 0.01);
    for (const BalloonDrift& drift : drifts) {
        EXPECT_EQ(drift.to.y, 1200);
        // The time follows from the way: the first balloon sinks from -560 to 1200, which is 1760
        // at 200 a second, so 8.8 s.
        EXPECT_NEAR((drift.to.y - drift.from.y) / drift.seconds, 200, 0.01);
        // Smaller balloons drift further sideways: none at scale 1, but 30 at scale 0.7.
        EXPECT_NEAR(std::abs(drift.to.x - drift.from.x), (1 - drift.scale) * 100, 0.01);
    }
}

TEST_F(BalloonsTest, EachMoveOfAFingerPopsOneWhileAPalmRests) {
    PlayFloating("red");
    // The palm goes down in the corner and stays there. It must pop nothing itself and must not
    // keep the second finger from popping.
    Finger(1).Down({STAGE_WIDTH - 1, STAGE_HEIGHT - 1});
    Run(1);
    Finger finger(2);
    finger.Down(screen().ChildAt(0)->position());
    Run(0.4);
    // The balloons overlap under the finger, but one press takes just one of them.
    EXPECT_EQ(screen().childCount(), 2);
    finger.To(screen().ChildAt(0)->position());
    EXPECT_FALSE(hasEnded());
    finger.To(screen().ChildAt(1)->position());
    // The end comes with the third pop itself; no step is run in between.
    EXPECT_TRUE(hasEnded());
}

TEST_F(BalloonsTest, AMousePopsThemWithoutAClick) {
    PlayFloating("red");
    Run(1);
    application().PointerHovers(screen().ChildAt(0)->position());
    Run(0.4);
    EXPECT_EQ(screen().childCount(), 2);
}

TEST_F(BalloonsTest, ASetWithoutPicturesLeadsBack) {
    PlayFloating("green");
    RunUntilInMenu();
    // The exchange takes the faults out and leaves the list empty. Just one is expected, and it
    // must name the prefix without pictures.
    EXPECT_THAT(std::exchange(faults, {}), testing::ElementsAre(testing::HasSubstr("green")));
}

}   // namespace Brastel
