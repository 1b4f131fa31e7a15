/*
 * Lets one dispatcher ring and compares the words its listeners wrote into a shared log. Ringing
 * hands the log out and empties it, so the result belongs to that one dispatch. The tests cover
 * order and stopping, listeners that come and go during a dispatch, and errors thrown by a
 * listener or by the error handler itself.
 */
#include "Platform/Core/Event.h"

#include "Platform/Core/Errors.h"

#include <gtest/gtest.h>

#include <optional>
#include <stdexcept>

namespace Platform {
namespace {

/// Someone things happen to, and those who write down that they heard of it.
class Events : public testing::Test {
protected:
    // A handler set by a test refers to locals of that test, so it must not remain for the next
    // one.
    ~Events() override { SetErrorHandler(nullptr); }
    std::string Happen() {
        sender_->Dispatch("ring");
        return std::exchange(log_, {});
    }
    Ref<EventDispatcher> sender_ = Create<EventDispatcher>();
    std::string log_;
};

TEST_F(Events, GoByPriorityThenByOrderOfComing) {
    Listener<> low{[&](Event&) { log_ += "low "; }}, first{[&](Event&) { log_ += "first "; }},
        second{[&](Event&) { log_ += "second "; }}, high{[&](Event&) { log_ += "high "; }};
    // Without a number the priority lies between -1 and 1, as the expected order shows.
    low.Listen(*sender_, "ring", -1);
    first.Listen(*sender_, "ring");
    second.Listen(*sender_, "ring");
    high.Listen(*sender_, "ring", 1);
    first.Listen(*sender_, "ring");   // once is enough
    first.Listen(*sender_, "knock");
    EXPECT_EQ(Happen(), "high first second low ");
    first.StopListening(*sender_);
    EXPECT_EQ(Happen(), "high second low ");
    sender_->RemoveListeners("ring");
    EXPECT_EQ(Happen(), "");
    // Removal from the sender's side has to reach the listener, which would otherwise believe it
    // is still connected.
    EXPECT_FALSE(second.isListening());
}

TEST_F(Events, CanBeStopped) {
    Listener<> first{[&](Event& event) { log_ += "first ", event.StopImmediately(); }};
    Listener<> second{[&](Event&) { log_ += "second "; }};
    first.Listen(*sender_, "ring");
    second.Listen(*sender_, "ring");
    EXPECT_EQ(Happen(), "first ");
}

TEST_F(Events, ListenersMayComeAndGoMeanwhile) {
    Listener<> late{[&](Event&) { log_ += "late "; }};
    auto doomed = std::make_unique<Listener<>>([&](Event&) { log_ += "doomed "; });
    std::optional<Listener<>> once;
    once.emplace([&](Event&) {
        log_ += "once ";
        doomed.reset();
        late.Listen(*sender_, "ring");
        // This destroys the listener whose callback is running, and the next line still uses what
        // the callback captured. The dispatch must therefore keep the callback alive until it
        // returns.
        once.reset();        // its own end
        sender_ = nullptr;   // and that of the sender
    });
    once->Listen(*sender_, "ring");
    doomed->Listen(*sender_, "ring");
    // Keeps the dispatcher when the callback empties sender_, so that "late", added during the
    // first ring, can be heard in the second.
    const Ref sender = sender_;
    EXPECT_EQ(Happen(), "once ");
    sender_ = sender;
    EXPECT_EQ(Happen(), "late ");
}

TEST_F(Events, AFaultEndsOnlyTheListenerThatMadeIt) {
    std::vector<std::string> reports;
    SetErrorHandler([&](const UncaughtError& error) {
        reports.push_back(error.place + "/" + error.type + "/" + error.message);
        // Thrown for both faults. It must not end the dispatch either, so it goes to the error
        // output, and "sound" is still called.
        throw std::runtime_error("the handler fails too");
    });
    // A plain "ring" carries no int, so asking for one throws std::bad_any_cast.
    Listener<> faulty{[](Event&event) { event.Data<int>(); }},
        broken{[](Event&) { throw std::out_of_range("Page 9"); }}, sound{[&](Event&) { log_ += "sound"; }};
    faulty.Listen(*sender_, "ring");
    broken.Listen(*sender_, "ring");
    sound.Listen(*sender_, "ring");
    testing::internal::CaptureStderr();
    EXPECT_EQ(Happen(), "sound");
    EXPECT_NE(testing::internal::GetCapturedStderr().find("the handler fails too"), std::string::npos);
    EXPECT_EQ(reports,
              (std::vector<std::string>{"ring/std::bad_any_cast/bad any_cast", "ring/std::out_of_range/Page 9"}));
}

}   // namespace
}   // namespace Platform
