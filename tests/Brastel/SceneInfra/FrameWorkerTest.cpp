/*
 * Checks how FrameWorker shares out frames among periodic tasks. Tasks append their letter to a
 * log and Frames() adds a dot after each frame it delivers, so the resulting string tells which
 * task ran in which frame. A task ends itself by calling WorkDone() from inside its own run.
 */
#include "Brastel/SceneInfra/Loading/FrameWorker.h"

#include <gtest/gtest.h>

#include <algorithm>

namespace Brastel {
namespace {

/// Tasks write their letter, each frame ends with a dot.
class FrameWorkerTest : public testing::Test {
protected:
    void Start(char letter, int period) {
        worker.Start(std::string(1, letter), period, [this, letter] {
            log += letter;
            if (letter == last)
                worker.WorkDone();
        });
    }
    std::string Frames(int count) {
        log.clear();
        for (int frame = 0; frame < count; ++frame) {
            stage->DeliverFrame(1.0 / 60);
            log += '.';
        }
        return log;
    }
    Ref<Stage> stage = Create<Stage>(10, 10);
    FrameWorker worker{*stage};
    std::string log;
    char last = 0;   // this one says that its work is done
};

TEST_F(FrameWorkerTest, TasksTakeTurns) {
    // At most one task runs in a frame, and a period counts frames. With a of period 1 and b of
    // period 3, a runs in frames 1 and 2, b takes frame 3, and then it starts over.
    const struct {
        std::vector<std::pair<char, int>> tasks;
        std::string frames;
    } CASES[] = {
        {{{'a', 1}}, "a.a.a.a."},
        {{{'a', 2}}, ".a..a."},
        {{{'a', 2}, {'b', 2}}, ".a.b.a.b."},
        {{{'a', 1}, {'b', 1}, {'c', 1}}, "a.b.c.a.b.c."},
        {{{'a', 1}, {'b', 3}}, "a.a.b.a.a.b."},
    };
    for (const auto& [tasks, frames] : CASES) {
        worker.StopAll();
        // A new worker for each case, so that no count of frames carries over.
        FrameWorker fresh{*stage};
        for (const auto& [letter, period] : tasks)
            fresh.Start(std::string(1, letter), period, [this, letter = letter] { log += letter; });
        EXPECT_EQ(Frames(int(std::ranges::count(frames, '.'))), frames);
    }
}

TEST_F(FrameWorkerTest, AFinishedTaskLeavesAndTheLastOneEndsTheWork) {
    for (const char letter : {'a', 'b', 'c'})
        Start(letter, 1);
    last = 'a';
    // The order after a removal is fixed here too: once a has left, c comes before b.
    EXPECT_EQ(Frames(4), "a.c.b.c.");
    worker.StopAll();
    EXPECT_EQ(Frames(2), "..");
    EXPECT_FALSE(stage->HasListener(FrameEvent::TYPE));
    // The field last is still 'a', so this task runs in one frame and ends itself.
    Start('a', 1);
    EXPECT_EQ(Frames(2), "a..");
}

TEST_F(FrameWorkerTest, ATaskThatStartsEverythingAnewDoesNotRemoveWhatIsNew) {
    worker.Start("cards", 1, [this] {
        log += 'x';
        worker.StopAll();
        Start('a', 1);
        // The task that calls this has already been removed by StopAll(), so the call must not hit
        // the new task a.
        worker.WorkDone();
    });
    EXPECT_EQ(Frames(3), "x.a.a.");
}

}   // namespace
}   // namespace Brastel
