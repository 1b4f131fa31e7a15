/*
 * Runs an application without a device: fingers and keys are passed in by hand, and time goes on
 * with each step. Listeners and callbacks write words into one list, which shows who was reached
 * and in which order. The tests cover the order within a step, leaving and coming back, the work
 * finished before leaving, the Back key, second taps and the layer above the app.
 */
#include "Platform/Device/Application.h"

#include "Platform/Core/Errors.h"
#include "Platform/Device/Timer.h"
#include "Platform/Display/Quad.h"
#include "Platform/Media/Loading.h"

#include <gtest/gtest.h>

#include <stdexcept>

using namespace Platform;

namespace {

using Words = std::vector<std::string>;

class ApplicationTest : public testing::Test {
protected:
    void Steps(int count) {
        for (; count > 0; --count)
            application.Step();
    }
    DeviceFacts Facts() {
        DeviceFacts facts;
        facts.storageFolder = facts.cacheFolder = testing::TempDir() + "ApplicationTest";
        return facts;
    }

    Application application{Facts(), 768, 1280};
    Words heard;
};

TEST_F(ApplicationTest, OneStepRunsFromTheFingerToTheAnimator) {
    Workers::instance().SetStepsToFinish(1);
    Listener<TouchEvent> touches([&](TouchEvent&) { heard.push_back("touch"); });
    Listener<FrameEvent> frames([&](FrameEvent&) { heard.push_back("frame"); });
    touches.Listen(application.stage());
    frames.Listen(application.stage());
    application.animator().DelayCall([&] { heard.push_back("animator"); }, 0);
    Workers::instance().Run([] { return 0; }, [&](int) { heard.push_back("load"); });
    // Set up in another order than the one expected, so the list shows the order of the step and
    // not that of setting up.
    Timer::CallLater(0, [&] { heard.push_back("timer"); });
    application.TouchBegan(1, {10, 10});

    application.Step();
    EXPECT_EQ(heard, (Words{"touch", "timer", "load", "frame", "animator"}));
    // The workers are shared by the whole process, so the 1 must not remain for later tests.
    Workers::instance().SetStepsToFinish(0);
}

TEST_F(ApplicationTest, InTheBackgroundAllAppTimeStandsStill) {
    Listener<TouchEvent> touches(
        [&](TouchEvent& event) { heard.push_back(event.touches().front().isCancelled ? "cancelled" : "touch"); });
    touches.Listen(application.stage());
    Timer timer(100, 1, [&] { heard.push_back("timer"); });
    timer.Start();
    application.animator().DelayCall([&] { heard.push_back("animator"); }, 0.1);
    application.TouchBegan(1, {10, 10});
    // Too few steps for the timer or the animator's call. The 600 in the background must bring
    // them no nearer, while six more after coming back are enough.
    Steps(3);

    application.Deactivate();
    const double whenLeft = application.now();
    application.TouchBegan(2, {10, 10});
    Steps(600);
    // The finger still down on leaving is reported as cancelled, so nobody waits for its end; the
    // one that came in the background is not reported.
    EXPECT_EQ(heard, (Words{"touch", "cancelled"}));
    EXPECT_EQ(application.now(), whenLeft);

    application.Activate();
    Steps(6);
    EXPECT_EQ(heard, (Words{"touch", "cancelled", "timer", "animator"}));
}

TEST_F(ApplicationTest, ASaveThatHasBegunIsFinishedFirst) {
    int stepsOfSaving = 20;
    Listener<FrameEvent> saver([&](FrameEvent&) { --stepsOfSaving; });
    saver.Listen(application.stage());
    // Asked for while the app is being told to leave, so this listener must be there before
    // Deactivate.
    Listener<> leaving([&](Event&) { application.FinishFirst([&] { return stepsOfSaving <= 0; }); });
    leaving.Listen(application, EventType::DEACTIVATE);

    application.Deactivate();
    // Far more steps than the 20 needed. The count stops at 0 because frames end as soon as the
    // condition holds; otherwise it would go below.
    Steps(100);
    EXPECT_EQ(stepsOfSaving, 0) << "saved to its end, and not a step longer";
}

TEST_F(ApplicationTest, ASaveThatNeverEndsDoesNotKeepTheAppAwake) {
    Listener<> leaving([&](Event&) { application.FinishFirst([] { return false; }); });
    leaving.Listen(application, EventType::DEACTIVATE);
    application.Finish();
    // The condition never holds, so just the time limit ends Finish.
    EXPECT_NEAR(application.now(), Application::LONGEST_FAREWELL_SECONDS, 0.1);
}

TEST_F(ApplicationTest, BackGoesToTheHighestPriorityAndLeavesTheAppWhenNobodyTakesIt) {
    Listener<KeyEvent> root([&](KeyEvent&) { heard.push_back("root"); });
    Listener<KeyEvent> game([&](KeyEvent& event) {
        heard.push_back("game");
        // Both calls are needed: this one keeps the app from leaving, the next keeps "root" from
        // hearing the key.
        event.PreventDefault();
        event.StopImmediately();
    });
    root.Listen(application, 0);
    game.Listen(application, 1);

    application.PressKey(Key::BACK);
    EXPECT_EQ(heard, Words{"game"});
    EXPECT_FALSE(application.isExiting());

    game.StopListening();
    application.PressKey(Key::LEFT);
    EXPECT_FALSE(application.isExiting()) << "only Back leaves";
    // Now "root" hears the key but does not prevent the default, and that alone does not hold the
    // app.
    application.PressKey(Key::BACK);
    EXPECT_TRUE(application.isExiting());
}

TEST_F(ApplicationTest, TapsOnAreSwallowedWhereOneHasChangedTheScreen) {
    Listener<TouchEvent> touches([&](TouchEvent&) { heard.push_back("touch"); });
    touches.Listen(application.stage());
    // Makes a whole tap, or a stroke if there is movement, within one step and tells whether the
    // stage heard any of it. The list is emptied, so one answer does not colour the next.
    const auto isHeard = [&](double x, double movement = 0) {
        application.TouchBegan(1, {x, 50});
        application.TouchMoved(1, {x + movement, 50});
        application.TouchEnded(1, {x + movement, 50});
        Steps(1);
        return !std::exchange(heard, {}).empty();
    };
    EXPECT_TRUE(isHeard(50));
    application.SwallowSecondTap();
    Steps(30);
    // 40 away from the first tap still counts as the same place.
    EXPECT_FALSE(isHeard(90));
    Steps(30);
    EXPECT_FALSE(isHeard(50)) << "a third one";
    Steps(30);
    // More than ninety steps after the call, though fifty are enough further down to end the
    // waiting: each swallowed tap renews it. After three of them the next is let through.
    EXPECT_FALSE(isHeard(50));
    Steps(30);
    EXPECT_TRUE(isHeard(50)) << "whoever taps on means it";
    application.SwallowSecondTap();
    EXPECT_TRUE(isHeard(50, 100)) << "a stroke";
    application.SwallowSecondTap();
    EXPECT_TRUE(isHeard(400)) << "elsewhere";
    // The call before was used up by the tap at 400, which was heard, so it does not swallow this
    // one.
    EXPECT_TRUE(isHeard(400)) << "the first one there has changed nothing";
    application.SwallowSecondTap();
    Steps(50);
    EXPECT_TRUE(isHeard(400)) << "a new one";
}

TEST_F(ApplicationTest, WhatLiesOnTheDeviceLayerIsOutOfTheAppsReach) {
    auto below = Create<Quad>(768, 1280);
    auto strip = Create<Quad>(768, 100);
    Listener<TouchEvent> touches(
        [&](TouchEvent& event) { heard.push_back(event.currentTarget() == strip.get() ? "strip" : "app"); });
    touches.Listen(*below);
    touches.Listen(*strip);
    application.stage().AddChild(below);
    application.deviceLayer().AddChild(strip);

    application.TouchBegan(1, {10, 50});
    Steps(1);
    application.TouchMoved(1, {10, 500});   // the finger stays with what it touched first
    // The strip covers just the top 100, so at 500 this second finger finds the app, while the
    // first, now at the same height, still belongs to the strip.
    application.TouchBegan(2, {300, 500});
    Steps(1);
    EXPECT_EQ(heard, (Words{"strip", "strip", "app"}));

    application.stage().RemoveChildren();
    // Emptying the stage leaves the device layer alone.
    EXPECT_TRUE(strip->parent());
}

}   // namespace
