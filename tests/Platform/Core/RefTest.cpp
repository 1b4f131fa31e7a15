#include "Platform/Core/Event.h"

#include <gtest/gtest.h>

namespace Platform {
namespace {

/// Listens to itself, so that it is the last to ask whether it is still there. The sanitizer watches how it ends.
struct Popup : EventDispatcher {
    Popup() { closing.Listen(*this, "close"); }
    Listener<> closing{[](Event&) {}};
};

TEST(Ref, AnObjectThatOnlyItselfKnowsEndsWell) {
    const Ref<Popup> popup = Create<Popup>();
    EXPECT_TRUE(popup->closing.isListening());
}

/// Hands itself out once more while it leaves.
struct Guest : Counted {
    explicit Guest(Weak<Guest>& seen) : seen(seen) {}
    ~Guest() override {
        const Ref self(*this);
        seen = self;
    }
    Weak<Guest>& seen;
};

TEST(Ref, NobodyFindsAnObjectThatIsLeaving) {
    Weak<Guest> seenWhileLeaving;
    Ref<Guest> guest = Create<Guest>(seenWhileLeaving);
    const Weak<Counted> known = guest;
    ASSERT_TRUE(known);

    guest = nullptr;
    EXPECT_FALSE(known);
    EXPECT_FALSE(seenWhileLeaving);
}

}   // namespace
}   // namespace Platform
