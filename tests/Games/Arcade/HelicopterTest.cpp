/*
 * Checks the catching rules of the helicopter game with bare rectangles, then plays the game
 * itself. The fixture starts a game in its constructor, and DropEverything empties the helicopter
 * and moves what fell to the left edge, out of the basket's reach. A test then picks its outcome
 * by moving chosen gifts or the bomb back to the middle. How long the ending lasts tells whether
 * fireworks were shown, so the same steps are repeated without a fireworks element.
 */
#include "Brastel/Animation/Games/Arcade/Helicopter/HelicopterBombAnimation.h"
#include "Brastel/Animation/Games/Arcade/Helicopter/HelicopterRules.h"
#include "Platform/Device/MousePointer.h"
#include "tests/Games/Arcade/ShortGameFixture.h"

namespace Brastel {

TEST(HelicopterRules, TheBasketIsKinderToGiftsThanToTheBomb) {
    const Rectangle basket{200, 600, 400, 400};   // on a stage of 1000 it opens from 240 to 560, at 720
    const struct {
        const char* what;
        Point corner;   // of something 300 × 300
        // A bottom edge at 720 is enough for the bomb, but the gift is first caught at 740.
        // Sideways it is the other way round: a gift ending at 170, 70 short of the opening, still
        // counts, and one ending at 150 does not.
        bool isGiftCaught, isBombCaught;
    } CASES[] = {
        {"still above", {250, 419}, false, false},          {"just touching", {250, 420}, false, true},
        {"in the middle", {250, 440}, true, true},          {"beside it on the left", {-130, 500}, true, false},
        {"far to the left", {-150, 500}, false, false},     {"grazing on the right", {530, 500}, true, false},
        {"already below the rim", {250, 740}, false, true}, {"nearly gone", {250, 955}, false, false},
    };
    for (const auto& [what, corner, isGiftCaught, isBombCaught] : CASES) {
        EXPECT_EQ(HelicopterRules::CatchesGift(basket, {corner.x, corner.y, 300, 300}, 1000), isGiftCaught) << what;
        EXPECT_EQ(HelicopterRules::CatchesBomb(basket, {corner.x, corner.y, 300, 300}, 1000), isBombCaught) << what;
    }
}

class HelicopterTest : public ShortGameFixture {
protected:
    // The game is already running when a test body begins. The element is fixed by then, so a
    // variant without fireworks has to pass its text through this constructor.
    explicit HelicopterTest(const std::string& fireworks = FIREWORKS) {
        WriteAtlas("assets/global/air",
                   {"sky", "front", "back", "fly", "bomb", "boom_0", "boom_1", "boom_2", "g0", "g1"});
        Play<HelicopterBombAnimation>(
            R"(<animation_activity id="helicopter_bomb"><spritesheet path="air"/><activity_background name="sky"/>
            <basket_1_image name="front" x="30" y="40" width="300" height="200"/>
            <basket_2_image name="back" x="30" y="40" width="300" height="200"/>
            <helicopter_clip name="fly" width="200" height="100"/><bomb_clip name="bomb" width="100" height="100"/>
            <boom_clip name="boom_" width="200" height="200"/>
            <gifts name_prefix="g" num_images="2" width="100" height="100"/>)" +
            Sounds({"helicopter_sound", "boom_sound", "falling_object_sound", "gift_capture_sound"}) + fireworks +
            "</animation_activity>");
    }

    /// Taps the helicopter too early, and then more often than it has things; they all fall beside the basket.
    void DropEverything() {
        Run(0.5);
        Tap(Point{STAGE_WIDTH - 5, 10});
        EXPECT_FALSE(Find("gift") || Find("bomb"));
        Run(1);
        // Nine taps for seven things: the last two must bring nothing, or the counts below would
        // be higher.
        for (int tap = 0; tap < 9; ++tap)
            Tap(Find("helicopter")->position() + Point{150, 10});
        // A failed ASSERT leaves only this helper, and the calling test goes on.
        ASSERT_EQ(All("gift").size(), 6u);
        ASSERT_EQ(All("bomb").size(), 1u);
        EXPECT_EQ(screen().children().back()->name(), "gift");
        // The empty prefix matches all children. All returns its own list, so moving the objects
        // cannot disturb the loop.
        for (const Ref<DisplayObject>& thing : All(""))
            if (thing->name() == "gift" || thing->name() == "bomb")
                thing->SetX(0);
    }
    // Expects a basket on the screen, since the result of Find is used without a check.
    Container& basket() { return static_cast<Container&>(*Find("basket")); }
};

TEST_F(HelicopterTest, ThreeGiftsEarnFireworksAlsoAfterATappedBomb) {
    for (const auto& [caught, seconds] : {std::pair{2, 1.0}, {3, 3.5}, {6, 3.5}}) {
        DropEverything();
        // Moving a gift does not change the order of the children, so the index picks a different
        // gift each time.
        for (int gift = 0; gift < caught; ++gift)
            All("gift")[gift]->SetX(STAGE_WIDTH / 2);
        // A tapped bomb leaves the game without ending it, and the gifts alone decide the result.
        Tap("bomb");
        EXPECT_FALSE(Find("bomb"));
        SecondsUntil([this] { return All("gift").empty(); });
        // The basket starts with its front and back pictures, and each caught gift becomes a
        // further child. Its width must not grow with them, as the next check shows.
        EXPECT_EQ(basket().childCount(), 2 + caught);
        EXPECT_EQ(basket().width(), 300 * visit()->scale());
        EXPECT_NEAR(SecondsToTheEnd(), seconds, FEW_STEPS) << caught;
        PlayAgain();
    }
}

TEST_F(HelicopterTest, TheBombInTheBasketEndsAllThoughAFingerIsOnIt) {
    DropEverything();
    // The reference keeps the bomb alive after it leaves the screen, so its parent can still be
    // asked for below.
    const Ref<DisplayObject> bomb = All("bomb")[0];
    bomb->SetX(STAGE_WIDTH / 2);
    // The finger goes down late and stays down, so the bomb reaches the basket before a tap is
    // complete.
    SecondsUntil([&] { return bomb->y() > 0.75 * STAGE_HEIGHT; });
    Finger finger;
    finger.Down(bomb->StageBounds().center());
    SecondsUntil([&] { return !bomb->parent(); });
    EXPECT_TRUE(All("gift").empty());
    finger.Up();
    EXPECT_EQ(screen().childCount(), 4);   // the sky, the basket, the helicopter and one explosion
    EXPECT_NEAR(SecondsToTheEnd(), 0.25 + 1, FEW_STEPS);
}

TEST_F(HelicopterTest, TheBasketOnlyMovesSidewaysAndStaysOnTheScreen) {
    const Rectangle start = basket().StageBounds();
    EXPECT_NEAR(start.bottom(), 0.98 * STAGE_HEIGHT, 0.01);
    Finger finger;
    finger.Down(start.center()).To({0, 500});
    // The finger's change of height is ignored, and the left edge stops at 0 however far the
    // finger goes.
    EXPECT_EQ(basket().StageBounds(), (Rectangle{0, start.y, start.width, start.height}));
    finger.To({STAGE_WIDTH - 1, STAGE_HEIGHT - 1}).Up();
    EXPECT_EQ(basket().StageBounds(), (Rectangle{STAGE_WIDTH - start.width, start.y, start.width, start.height}));
}

TEST_F(HelicopterTest, AMouseShowsAHandOverTheBasket) {
    // Being over the basket comes first, so the second pass also shows that the hand is taken
    // back.
    for (const bool isOverIt : {true, false}) {
        application().PointerHovers(basket().StageBounds().center() - Point{0, isOverIt ? 0 : 1000.0});
        application().Step();
        EXPECT_EQ(MousePointer::form(), isOverIt ? MousePointer::Form::HAND : MousePointer::Form::AUTOMATIC);
    }
}

class HelicopterWithoutFireworksTest : public HelicopterTest {
protected:
    HelicopterWithoutFireworksTest() : HelicopterTest("") {}
};

TEST_F(HelicopterWithoutFireworksTest, AFullBasketEndsAtOnce) {
    DropEverything();
    for (const Ref<DisplayObject>& gift : All("gift"))
        gift->SetX(STAGE_WIDTH / 2);
    Tap("bomb");
    SecondsUntil([this] { return All("gift").empty(); });
    EXPECT_EQ(basket().childCount(), 2 + 6);
    // Six gifts would earn 3.5 seconds with fireworks. Without them the ending takes the same
    // second as a poor run.
    EXPECT_NEAR(SecondsToTheEnd(), 1, FEW_STEPS);
}

}   // namespace Brastel
