#include "Platform/Display/Quad.h"
#include "Platform/Display/Stage.h"
#include "Platform/Widgets/Transitions.h"

#include <gtest/gtest.h>

namespace Platform {
namespace {

TEST(Transitions, EachPutsTheNewObjectInTheOldOnesPlace) {
    ASSERT_EQ(TransitionNames().size(), 13U);
    for (const std::string_view name : TransitionNames()) {
        SCOPED_TRACE(name);
        Stage stage(300, 300);
        const auto animator = Create<Animator>();
        const auto old = Create<Quad>(100, 50);
        const auto replacement = Create<Quad>(100, 50);
        old->SetPosition({30, 40});
        old->SetAlpha(0.8);
        replacement->SetAlpha(0.9);
        stage.AddChild(old);

        int endings = 0;
        const Transition transition = MakeTransition(name);
        transition.Play(*animator, *old, *replacement, [&] { endings++; });
        animator->AdvanceTime(transition.seconds / 2);
        EXPECT_TRUE(old->parent() && replacement->parent() && endings == 0);
        animator->AdvanceTime(transition.seconds);
        animator->AdvanceTime(1);

        EXPECT_EQ(endings, 1);
        EXPECT_EQ(old->parent(), nullptr);
        EXPECT_EQ(replacement->parent(), &stage);
        EXPECT_EQ(replacement->position(), (Point{30, 40}));
        for (const auto& [object, alpha] : {std::pair{old, 0.8}, std::pair{replacement, 0.9}}) {
            EXPECT_EQ(object->alpha(), alpha);
            EXPECT_TRUE(object->visible());
            EXPECT_FALSE(object->filter());
        }
    }
}

TEST(Transitions, TheOldObjectMayHaveLeftItsParentAlready) {
    Stage stage(300, 300);
    const auto animator = Create<Animator>();
    const auto holder = Create<Container>();
    const auto old = Create<Quad>(100, 50);
    const auto replacement = Create<Quad>(100, 50);
    old->SetPosition({30, 40});
    stage.AddChild(holder);
    holder->AddChild(replacement);
    MakeTransition("flip_left").Play(*animator, *old, *replacement, nullptr);
    EXPECT_EQ(old->parent(), holder.get());
    EXPECT_EQ(old->position(), Point()) << "it gives way where the new one stands";
    animator->AdvanceTime(1);
    EXPECT_EQ(old->parent(), nullptr);
}

}   // namespace
}   // namespace Platform
