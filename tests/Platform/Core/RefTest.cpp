#include "Platform/Core/Event.h"

#include <gtest/gtest.h>

namespace Platform {
namespace {

// A popup that listens to itself, greets whoever asks while it leaves, and is looked at by others.
struct Popup : EventDispatcher {
    explicit Popup(Weak<Popup>& seenWhileLeaving) : seenWhileLeaving(seenWhileLeaving) {
        closing.Listen(*this, "close");
    }
    ~Popup() override {
        const Ref self(*this);
        seenWhileLeaving = *this;
    }
    Weak<Popup>& seenWhileLeaving;
    Listener<> closing{[](Event&) {}};
};

TEST(Ref, NobodyFindsAnObjectThatIsLeaving) {
    Weak<Popup> seenWhileLeaving;
    Ref<Popup> popup = Create<Popup>(seenWhileLeaving);
    const Weak<EventDispatcher> known = popup;
    ASSERT_TRUE(known);

    popup = nullptr;
    EXPECT_FALSE(known);
    EXPECT_FALSE(seenWhileLeaving);
}

}   // namespace
}   // namespace Platform
