/*
 * Swaps one card on the stage for another and checks what is left behind: which cards are there,
 * where they lie and how often the callback came. The tests share one tween, one new card and one
 * counter through the fixture, and Run lets the change play on. A change is followed to its end,
 * asked for while another is under way, or robbed of its cards half-way.
 */
#include "Brastel/Animation/VantraTween.h"

#include "../Fixture.h"
#include "Platform/Display/Quad.h"

namespace Brastel {
namespace {

class VantraTweenTest : public AppFixture {
protected:
    Ref<Quad> OnStage(Point place) {
        const auto card = Create<Quad>(50, 80, WHITE);
        card->SetPosition(place);
        stage().AddChild(card);
        return card;
    }

    VantraTween turn;
    Ref<Quad> fresh = Create<Quad>(50, 80, BLACK);
    int doneCount = 0;
    Callback onDone = [this] { ++doneCount; };
};

TEST_F(VantraTweenTest, TheNewCardTakesThePlaceOfTheOldOne) {
    const Ref<Quad> old = OnStage({100, 200});
    const Ref<Quad> other = OnStage({300, 200});
    turn.Animate(*old, *fresh, onDone);
    turn.AnimateFade(*other, *Create<Quad>(50, 80, BLACK), onDone);   // one change at a time
    Run(1);
    EXPECT_EQ(doneCount, 1);
    EXPECT_EQ(old->parent(), nullptr);
    EXPECT_EQ(stage().childCount(), 2);
    // The new card goes on top instead of taking the old one's index: old was child 0 and other
    // child 1, and now other has moved down to 0.
    EXPECT_EQ(stage().ChildAt(1), fresh.get());
    EXPECT_EQ(fresh->position(), Point(100, 200));
}

TEST_F(VantraTweenTest, EveryKindOfChangeLeavesTheNewCardAsItWas) {
    for (int change = 1; change <= 80; ++change) {   // chance picks one of thirteen
        const Ref<Quad> old = OnStage({100, 200});
        change == 1 ? turn.AnimateFade(*old, *fresh, onDone) : turn.Animate(*old, *fresh, onDone);
        Run(1);
        ASSERT_EQ(doneCount, change);
        ASSERT_EQ(fresh->StageBounds(), Rectangle(100, 200, 50, 80));
        ASSERT_TRUE(fresh->visible() && fresh->alpha() == 1);
        // Takes fresh off the stage, so that the next round can bring the same object in again.
        stage().RemoveChildren();
    }
}

TEST_F(VantraTweenTest, LeavingHalfWayLeavesNothingBehind) {
    for (const bool isAnimatorPurged : {false, true}) {
        doneCount = 0;
        turn.AnimateFlip(*OnStage({100, 200}), *fresh, onDone);
        Run(0.1);
        stage().RemoveChildren();
        if (isAnimatorPurged)
            application().animator().Purge();
        Run(1);
        EXPECT_EQ(doneCount, 0);

        // A second change on the same tween shows that the broken-off one does not keep it busy.
        const Ref<Quad> old = OnStage({100, 200});
        turn.AnimateFlip(*old, *Create<Quad>(50, 80, BLACK), onDone);
        EXPECT_EQ(old->parent()->childCount(), 2) << "the two cards of this change";
        Run(1);
        EXPECT_EQ(doneCount, 1) << isAnimatorPurged;
        stage().RemoveChildren();
    }
}

}   // namespace
}   // namespace Brastel
