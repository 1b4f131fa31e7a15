/*
 * Checks the ready-made motions and the curved MotionPath by running them for a known time and
 * comparing place, size and number of end calls. The motions of the table share one loop, which
 * also pauses the animator to show that a pause adds nothing to their length. The remaining tests
 * cover repeated starts, looping, stopping halfway and destruction from inside a callback.
 */
#include "Brastel/Animation/AnimationColllection.h"
#include "Brastel/Animation/Kit/MotionPath.h"
#include "KitFixture.h"

namespace Brastel {
namespace {

class MotionsTest : public KitFixture {};
using Motions = AnimationColllection;

TEST_F(MotionsTest, EachEndsWhereAndWhenItShould) {
    const struct {
        const char* what;
        std::function<void(DisplayObject&, Callback)> start;
        double seconds;
        Point topLeft;   // it began at (200, 830), 50 × 30 in size
    } CASES[] = {
        {"a jump", [&](auto& box, auto done) { Motions::Jump(*own, box, done); }, 3, {200, 830}},
        {"a fall of half a screen",
         [&](auto& box, auto done) { Motions::JumpDown(*own, box, 2000, done); },
         2,
         {200, 2000}},
        {"a fall in fixed time",
         [&](auto& box, auto done) { Motions::JumpDown(*own, box, 2000, done, false); },
         1,
         {200, 2000}},
        {"there and back",
         [&](auto& box, auto done) { Motions::RollForthAndBack(*own, box, 500, done); },
         2,
         {200, 830}},
        {"a quarter to the right",
         [&](auto& box, auto done) { Motions::RollForth(*own, box, 470, 4, nullptr, done); },
         1,
         {470, 830}},
        {"a tenth to the left",
         [&](auto& box, auto done) { Motions::RollForth(*own, box, 92, 4, nullptr, done); },
         0.4,
         {92, 830}},
        {"the call after a roll",
         [&](auto& box, auto done) { Motions::RollForth(*own, box, 92, 4, done); },
         2,
         {92, 830}},
        {"one pulse", [&](auto& box, auto done) { Motions::PumpOnce(*own, box, done); }, 3, {200, 830}},
    };
    for (const auto& [what, start, seconds, topLeft] : CASES) {
        SCOPED_TRACE(what);
        const Ref<Quad> box = AddBox({200, 830}, 0.5);
        int ends = 0;
        start(*box, [&] { ++ends; });
        own->Pause();
        Run(1);
        own->Resume();
        // The end must fall within 0.05 s of the stated time: not yet before this window, and
        // exactly once after it.
        Run(seconds - 0.05);
        EXPECT_EQ(ends, 0);
        Run(0.1);
        EXPECT_EQ(ends, 1);
        const Rectangle place = box->StageBounds();
        EXPECT_NEAR(place.x, topLeft.x, 1e-6);
        EXPECT_NEAR(place.y, topLeft.y, 1e-6);
        EXPECT_NEAR(place.width, 50, 1e-6);
        EXPECT_NEAR(place.height, 30, 1e-6);
    }
}

TEST_F(MotionsTest, ASqueezeIsNotDoubledByAQuickSecondTap) {
    const Ref<Quad> box = AddBox({0, 0});
    Motions::PumpTwice(*own, *box);
    Run(0.1);
    Motions::PumpTwice(*own, *box);
    Run(0.15);
    // The second tap came at 0.1 s, when the box was already squeezed. Had it squeezed that height
    // again, the box would be lower than 60 / 1.3, about 46.2, and might not return to 60.
    EXPECT_NEAR(box->height(), 60 / 1.3, 1e-3);
    Run(1);
    EXPECT_NEAR(box->height(), 60, 1e-6);
    EXPECT_NEAR(box->width(), 100, 1e-6);
}

TEST_F(MotionsTest, WhatLeavesInALoopComesInFromTheLeft) {
    const Ref<Quad> box = AddBox({STAGE_WIDTH / 2, 0});
    Motions::ExitScreen(*own, *box, 2, true);
    Run(1);
    // Once past the right edge the box is set to minus its own width, just out of sight on the
    // left. Half a stage width a second then brings it to STAGE_WIDTH / 2 - 100.
    EXPECT_EQ(box->x(), -100);
    Run(1);
    EXPECT_NEAR(box->x(), STAGE_WIDTH / 2 - 100, 1e-6);
}

TEST_F(MotionsTest, APathBendsAndStartsAgainFromWhereItWasStopped) {
    const Ref<Quad> box = AddBox({0, 0});
    int ends = 0;
    MotionPath path(*own, *box, {.target = {100, 100}, .control = {100, 0}}, 1, [&](DisplayObject&) { ++ends; });
    path.StartMotion();
    Run(0.5);
    path.StopMotion();
    Run(1);
    // Halfway along a quadratic curve the weights are 1/4, 1/2 and 1/4 for start, control and
    // target: x = 0 + 50 + 25 and y = 0 + 0 + 25.
    EXPECT_EQ(box->position(), (Point{75, 25}));
    path.StartMotion();
    path.StartMotion();
    Run(0.5);
    // The curve now starts at (75, 25) and takes its full second again: x = 18.75 + 50 + 25 and y
    // = 6.25 + 0 + 25. The doubled StartMotion neither speeds it up nor adds an end call.
    EXPECT_EQ(box->position(), (Point{93.75, 31.25}));
    Run(1);
    EXPECT_EQ(box->position(), (Point{100, 100}));
    EXPECT_EQ(ends, 1);
}

TEST_F(MotionsTest, APathMayBeThrownAwayByItsOwnHandler) {
    const Ref<Quad> box = AddBox({0, 0});
    std::unique_ptr<MotionPath> path;
    path = std::make_unique<MotionPath>(
        *own, *box, MotionPath::Curve{{100, 0}, {50, 0}}, 1, [](DisplayObject&) { ADD_FAILURE(); },
        [&](DisplayObject&, double progress) {
            if (progress >= 0.25)
                path.reset();
        });
    path->StartMotion();
    Run(2);
    EXPECT_EQ(box->x(), 25);
}

}   // namespace
}   // namespace Brastel
