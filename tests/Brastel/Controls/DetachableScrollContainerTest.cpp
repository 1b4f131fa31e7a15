/*
 * Drives a scroll strip with a finger and checks when its items can be pulled out, when they come
 * back and how its buttons scroll it. Build puts the strip on the stage and makes six items, but
 * each test hands them over with Items itself. An accepted item becomes a child of the stage and
 * leaves the strip's list, while a refused one returns to its cell.
 */
#include "../Finger.h"
#include "../GameInterface/SmallGame.h"

#include "Brastel/Controls/DetachableScrollContainer.h"
#include "Platform/Display/Quad.h"

namespace Brastel {
namespace {

class DetachableStripTest : public AppFixture {
protected:
    void Build(const std::string& children = "") {
        strip = Create<DetachableScrollContainer>(
            XmlElement::Parse(R"(<scroller_config x="0" y="600" width="768" height="216" orientation="horizontal">)" +
                              children + "</scroller_config>"),
            [this](DisplayObject&) {
                ++drops;
                // The flag decides what a drop means: true sends the item back to its cell, false
                // lets it go for good.
                strip->CancelCurrentDeatachment(refuses);
            });
        stage().AddChild(strip);
        // Scaled by 0.8, an item measures 480 by 240, more than the strip's height of 216. The
        // strip fits it to a cell, and it has its own scale of 0.8 again once it is pulled out.
        for (int i = 0; i < 6; ++i)
            items.emplace_back(Create<Quad>(600, 300))->SetScale(0.8);
    }
    Point MiddleOf(int item) const { return items[item]->StageBounds().center(); }

    Ref<DetachableScrollContainer> strip;
    DetachableScrollContainer::ItemList items;
    int drops = 0;
    bool refuses = false;
};

TEST_F(DetachableStripTest, ScrollsUntilTheFingerLeavesAndThenLetsTheThingGo) {
    Build();
    strip->Items(items);
    EXPECT_EQ(strip->VisibleImagesCount(), 3);
    Finger finger;
    // A tap without movement takes nothing out, so the next press finds item 1 where it was.
    finger.Down(MiddleOf(1)).Up();
    // Two moves of 50 along the strip scroll it, and the item stays inside. The move to y = 400
    // then leaves the strip, which begins at 600, and this is what detaches the item.
    finger.Down(MiddleOf(1)).By(-50, 0).By(-50, 0);
    EXPECT_GT(strip->scrollPosition().x, 0);
    EXPECT_NE(items[1]->parent(), &stage());

    finger.To({500, 400});
    EXPECT_EQ(items[1]->parent(), &stage());
    EXPECT_NEAR(Distance(MiddleOf(1), {500, 400}), 0, 1e-6);
    EXPECT_EQ(items[1]->scale(), 0.8);
    // One pixel above the stage's lower edge the item no longer follows the finger: its bottom is
    // held at the top of the banner.
    finger.To({500, STAGE_HEIGHT - 1});
    EXPECT_NEAR(items[1]->StageBounds().bottom(), STAGE_HEIGHT - gameInfo().bannerHeight(), 1e-6);

    finger.To({500, 400}).Up();
    EXPECT_EQ(drops, 1);
    EXPECT_EQ(strip->Items().size(), 5u);
    // After the drop the pivot is 0, yet the centre is still where the finger let go, so resetting
    // the pivot must not shift the item.
    EXPECT_EQ(items[1]->pivotX(), 0);
    EXPECT_NEAR(Distance(MiddleOf(1), {500, 400}), 0, 1e-6);
    // Items 0 and 2 were two cells apart. With item 1 gone they are neighbours, one cell plus the
    // gap of 10.
    EXPECT_NEAR(MiddleOf(2).x - MiddleOf(0).x, strip->ItemHeight() + 10, 1e-6) << "the gap is closed";
}

TEST_F(DetachableStripTest, AThingGoesBackWhenItIsRefusedOrItsDragIsBrokenOff) {
    Build();
    strip->Items(items);
    const Rectangle inCell = items[1]->StageBounds();
    refuses = true;
    // The first round breaks nothing off, so the drop happens and is refused. The second puts
    // another finger on a different item, and the third removes the listeners, which is why it has
    // to come last.
    const std::function<void()> INTERRUPTIONS[] = {[] {}, [&] { Finger(2).Down(MiddleOf(0)).Up(); },
                                                   [&] { strip->RemoveEventsListners(); }};
    for (const auto& interrupt : INTERRUPTIONS) {
        Finger finger;
        finger.Down(MiddleOf(1)).By(0, -500);
        ASSERT_EQ(items[1]->parent(), &stage());
        interrupt();
        finger.Up();
        EXPECT_EQ(items[1]->StageBounds(), inCell);
        EXPECT_EQ(strip->Items(), items);
        // The count runs over all rounds: the refused drop makes it 1, and a drag that is broken
        // off must not call the drop callback.
        EXPECT_EQ(drops, 1);
    }
}

TEST_F(DetachableStripTest, ThingsFlyInOrAppearOneByOneBeforeTheyCanBeTaken) {
    WritePicture("assets/global/glitter.png", 4, 4);
    WriteText("assets/global/glitter.prt", "<particles/>");
    Build(R"(<init_effect path="glitter"/>)");
    strip->Items(items);
    RunUntil([&] { return items[1]->visible(); });
    EXPECT_FALSE(items[2]->visible());
    // Item 2 has not appeared yet, so a drag that would pull item 0 well out of the strip takes
    // nothing.
    Finger().Drag(MiddleOf(0), {{0, -500}});
    EXPECT_EQ(drops, 0);
    Run(3);
    // No finger has scrolled the strip; it moved along by itself while the later items appeared.
    EXPECT_GT(strip->scrollPosition().x, 0);
    Finger().Drag(MiddleOf(3), {{0, -500}});
    EXPECT_EQ(drops, 1);

    const auto plain = Create<DetachableScrollContainer>();
    stage().AddChild(plain);
    // With a transition set, an item flies in as a child of the stage. It is still there after 0.3
    // seconds and has landed in the strip after 0.6, keeping the rotation of 0.5.
    plain->ItemsTransitionOnSet({{{"rotation", 0.5}}});
    plain->Items({items[3]});
    Run(0.3);
    EXPECT_EQ(items[3]->parent(), &stage());
    Run(0.3);
    EXPECT_TRUE(plain->Contains(*items[3]));
    EXPECT_EQ(items[3]->rotation(), 0.5);
}

TEST_F(DetachableStripTest, ItsButtonsScrollByOneStripAndLetNothingBeTakenFromUnderThem) {
    WritePicture("assets/global/up.png", 100, 40);
    WritePicture("assets/global/down.png", 100, 40);
    SmallGame game(XmlElement::Parse("<game/>"), gameInfo());
    NotedScene scene(1, {}, game, game.notes);
    strip = Create<DetachableScrollContainer>(
        XmlElement::Parse(R"(<scroller_config x="0" y="100" width="200" height="500"
                                              up_button="up.png" down_button="down.png"/>)"),
        [this](DisplayObject&) { ++drops; }, &scene);
    scene.Load([] {});
    RunUntil([&] { return scene.isLoaded(); });
    stage().AddChild(strip);
    for (int i = 0; i < 6; ++i)
        items.emplace_back(Create<Quad>(100, 100));
    strip->Items(items);

    const Rectangle box = strip->StageBounds();
    const double buttonHeight = 40 * gameInfo().scale();
    // The buttons lie inside the strip at its upper and lower ends, so their centres are half a
    // button height from its edges.
    const Point up{box.center().x, box.y + buttonHeight / 2}, down{up.x, box.bottom() - buttonHeight / 2};
    const auto positionAfterTapOn = [&](Point button) {
        Finger().Down(button).Up();
        Run(2);
        return strip->scrollPosition().y;
    };
    EXPECT_NEAR(items[0]->parent()->StageBounds().y, box.y + buttonHeight, 1e-6);
    EXPECT_NEAR(positionAfterTapOn(down), box.height, 1e-6);
    // A second full step would run past the end, so the strip stops with its last item resting
    // against the lower button.
    positionAfterTapOn(down);
    EXPECT_NEAR(items[5]->parent()->StageBounds().bottom(), box.bottom() - buttonHeight, 1e-6) << "and no further";
    const double end = strip->scrollPosition().y;
    EXPECT_NEAR(positionAfterTapOn(up), end - box.height, 1e-6);
    // The drag starts on the button and ends far outside the strip, which is 200 wide. An item
    // lying beneath the button must not come along.
    Finger().Drag(down, {{600, 0}});
    EXPECT_EQ(drops, 0);

    strip->Items(items);
    // If filling added a second set of listeners, one tap would scroll two steps instead of one.
    EXPECT_NEAR(positionAfterTapOn(down), box.height, 1e-6) << "once, also when it is filled anew";
    strip->RemoveEventsListners();
    EXPECT_NEAR(positionAfterTapOn(up), box.height, 1e-6);
}

}   // namespace
}   // namespace Brastel
