/*
 * Drives the guide's state machine by words: each case is a list of events, and the callback
 * handed to the controller writes down the states that are entered. The test then compares that
 * list, the final state and the reported outcomes of the tasks. A second test refuses a state
 * through the same callback to see when it is tried again.
 */
#include "../Fixture.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/CharachterFsmController.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Services/StandIns.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAreArray;
using State = CharachterFsmController::State;
using Words = std::vector<std::string>;

/// The guide in words: what happens to him, and which states he passes.
class CharachterFsmControllerTest : public AppFixture {
protected:
    // Indexed by the value of the state, so the names must stay in the order in which State
    // declares its values.
    static std::string NameOf(State state) {
        constexpr const char* NAMES[] = {"new", "rest", "task", "reward", "feedback"};
        return NAMES[int(state)];
    }
    void Happen(CharachterFsmController& guide, const std::string& event) {
        if (event == "tick")
            guide.NextState(false);
        else if (event == "tap")
            guide.NextState(true);
        else if (event == "task due")
            guide.InitiateNewTask();
        else if (event == "reward due")   // a task is, too, by then
            guide.Disable(false), Run(270), guide.Disable(true);
        else if (event == "task done")
            guide.TaskDone();
        else if (event == "praise said")
            guide.FeedbackDone();
        else
            FAIL() << event;
    }
    static Words Outcomes() { return ReportedTexts("character_bubble_task", "task"); }
};

TEST_F(CharachterFsmControllerTest, WhatFollowsWhat) {
    // The states are entries, not ticks: a tick that changes nothing adds no word, so "tick",
    // "tick", "tap" gives a single "rest", while a new task in place of an untapped one gives
    // "task" twice.
    const struct {
        const char* what;
        Words events, states, outcomes;
    } CASES[] = {
        {"he rests until something is due", {"tick", "tick", "tap"}, {"rest"}, {}},
        {"a task waits for the next tick", {"tick", "task due", "tick", "tick"}, {"rest", "task"}, {}},
        {"one that nobody taps gives way to another",
         {"tick", "task due", "tick", "task due", "tick"},
         {"rest", "task", "task"},
         {}},
        {"one that was tapped does not, and is cancelled when the child comes back without it",
         {"tick", "task due", "tick", "tap", "task due", "tick"},
         {"rest", "task", "rest"},
         {"cancelled"}},
        {"a task that is done is praised, and then rewarded",
         {"tick", "task due", "tick", "tap", "task done", "tick", "tick", "tap", "praise said", "tick", "tick", "tap"},
         {"rest", "task", "feedback", "reward", "rest"},
         {"completed"}},
        {"a reward goes before a task, and waits for its tap",
         {"tick", "reward due", "tick", "tick", "tick", "tap", "tick"},
         {"rest", "reward", "rest", "task"},
         {}},
    };
    for (const auto& [what, events, states, outcomes] : CASES) {
        SCOPED_TRACE(what);
        // Each case expects only its own reports. If they were carried over, the "cancelled" of
        // one case would spoil the next, which expects nothing but "completed".
        InstallStandIns();
        Words passed;
        CharachterFsmController guide(
            [&](State state) {
                passed.push_back(NameOf(state));
                return true;
            },
            [&](State) {});
        for (const std::string& event : events)
            Happen(guide, event);
        EXPECT_THAT(passed, ElementsAreArray(states));
        EXPECT_EQ(NameOf(guide.CurrentState()), states.back());
        EXPECT_THAT(Outcomes(), ElementsAreArray(outcomes));
    }
}

TEST_F(CharachterFsmControllerTest, WithNothingToProposeHeGoesBackToRest) {
    bool hasTask = false;
    // Returning false refuses a state. The flag is captured by reference, so setting it later
    // changes the answer for the guide already made.
    CharachterFsmController guide([&](State state) { return state != State::TASK_STATE || hasTask; }, [](State) {});
    guide.NextState(false);
    guide.Enable(true);
    // Long enough for the first attempt after a minute, which is refused; the next 60 seconds then
    // have to contain another.
    Run(61 + 3);
    EXPECT_EQ(guide.CurrentState(), State::INIT_STATE);
    hasTask = true;
    Run(60);
    EXPECT_EQ(guide.CurrentState(), State::TASK_STATE) << "he tries again a minute later";
}

}   // namespace
}   // namespace Brastel
