/*
 * Drags and taps toys on an ImagesSliderSelector with a simulated finger and checks where the toys
 * end up. The fixture fills info with a ribbon of five slots for ten toys; Show() builds the
 * selector from it, hands over the toys and starts tracking, so a test changes info before that
 * call. The flag isTaken may change at any time, because the drop callback reads it anew for each
 * drop.
 */
#include "../Finger.h"
#include "../Fixture.h"
#include "Brastel/SceneInfra/ImagesSliderSelector/ImagesSliderSelector.h"
#include "Platform/Display/Quad.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;

/// Ten toys on a ribbon at the upper edge of a stage that is 1080 wide; five are to be seen.
class RibbonTest : public AppFixture {
protected:
    RibbonTest() {
        info.numImagesToShow = 5;
        info.numImagesTotal = 10;
        info.horizontalMarginPrecentage = 0;
        info.ribbonWidth = STAGE_WIDTH;
        info.ribbonHeight = 200;
        // The answer decides what becomes of a dropped toy: true lets it leave the ribbon, false
        // sends it back to its slot.
        info.onStopDrag = [this](DisplayObject&) { return isTaken; };
        info.onEmptySelector = [this] { ++timesEmpty; };
    }
    void Show(int count = 10) {
        // Adds to toys instead of replacing them, so a test can put toys of its own in front.
        for (int toy = 0; toy < count; ++toy)
            toys.push_back(Create<Quad>(300, 300));
        ribbon = std::make_unique<ImagesSliderSelector>(info);
        ribbon->AssignImages(toys, stage());
        ribbon->StartTracking();
    }
    Point PlaceOf(int toy) const { return toys[toy]->StageBounds().center(); }
    std::vector<int> ToysInSight() const {
        std::vector<int> found;
        // A toy counts when it is on a stage and its middle lies between the side edges, even if
        // part of it is cut off. The result is sorted by toy number, not by place.
        for (int toy = 0; toy < int(toys.size()); ++toy)
            if (const double x = PlaceOf(toy).x; toys[toy]->stage() && x > 0 && x < STAGE_WIDTH)
                found.push_back(toy);
        return found;
    }

    ImagesSliderSelectorInfo info;
    std::vector<Ref<DisplayObject>> toys;
    std::unique_ptr<ImagesSliderSelector> ribbon;
    bool isTaken = true;
    int timesEmpty = 0;
    Finger finger;
};

TEST_F(RibbonTest, SlotsShareTheRibbon) {
    info.ribbonWidth = 768;
    std::vector<double> places;
    // Slots can be asked for as soon as the selector is built, without images or tracking.
    const ImagesSliderSelector all(info);
    for (std::uint32_t slot = 0; slot < 5; ++slot)
        places.push_back(all.ImageRect(slot).x);
    EXPECT_THAT(places, ElementsAre(19, 168, 318, 468, 617));

    info.isSlideEnabled = true;
    info.horizontalMarginPrecentage = 0.05;
    const ImagesSliderSelector paged(info);
    EXPECT_EQ(paged.ImageRect(0).x, 52);
    EXPECT_NEAR(paged.ImageRect(0).width, 104.73, 0.01);
}

TEST_F(RibbonTest, TakenToysMakeRoomForOthersUntilNoneIsLeft) {
    Show();
    const Point third = PlaceOf(2);
    finger.Drag(third, {{0, 500}});
    // Toy 9, until now out of sight, moves into the very slot that toy 2 has left.
    EXPECT_THAT(ToysInSight(), ElementsAre(0, 1, 3, 4, 9));
    EXPECT_NEAR(Distance(PlaceOf(9), third), 0, 0.01);
    for (const int toy : {9, 0, 1, 3})
        finger.Drag(PlaceOf(toy), {{0, 500}});
    EXPECT_THAT(ToysInSight(), ElementsAre(4, 5, 6, 7, 8));
    for (const int toy : {4, 5, 6, 7, 8}) {
        // Checked before each of the last five drops, so the callback must come with the very last
        // toy and not when the supply behind the ribbon runs out.
        EXPECT_EQ(timesEmpty, 0);
        finger.Drag(PlaceOf(toy), {});   // a tap counts as a drop
    }
    EXPECT_EQ(timesEmpty, 1);
}

TEST_F(RibbonTest, ARefusedToyIsBackAtOnce) {
    isTaken = false;
    info.bannerHeight = 100;
    Show();
    const Rectangle before = toys[1]->StageBounds();
    const Point start = before.center() + Point(20, 10);
    finger.Down(start);
    // A toy regains its full width of 300 as soon as it is touched, however small it was in its
    // slot.
    EXPECT_EQ(toys[1]->width(), 300);
    EXPECT_EQ(toys[1]->StageBounds().bottom(), start.y) << "it stands on the fingertip";
    finger.To({500, 2330});
    // The banner takes 100 from the lower edge, and a dragged toy may not reach into it.
    EXPECT_EQ(toys[1]->StageBounds().bottom(), STAGE_HEIGHT - 100);
    finger.Up();
    // No frame runs between the release and this check, so the way back must not be animated.
    EXPECT_EQ(toys[1]->StageBounds(), before);
}

TEST_F(RibbonTest, SwipesBetweenTheToysTurnPages) {
    // Seven toys on pages of five: the second page begins at toy 7 - 5 = 2 rather than 5, so that
    // it has no empty slots.
    info.numImagesTotal = 7;
    info.isSlideEnabled = true;
    Show(7);
    // Toys 3 and 4 are in sight on both pages, so a point between them can be found again before
    // each swipe.
    const auto between = [&] { return Point{(PlaceOf(3).x + PlaceOf(4).x) / 2, 100}; };
    const struct {
        const char* what;
        double movement;
        std::vector<int> inSight;
    } CASES[] = {
        {"too short", -70, {0, 1, 2, 3, 4}},
        {"to the left: the last page is full", -200, {2, 3, 4, 5, 6}},
        {"at the end", -200, {2, 3, 4, 5, 6}},
        {"back", 200, {0, 1, 2, 3, 4}},
    };
    for (const auto& [what, movement, inSight] : CASES) {
        finger.Drag(between(), {{movement, 0}});
        Run(2);
        std::vector<int> whole;
        for (const int toy : ToysInSight())
            if (toys[toy]->StageBounds().x > 0 && toys[toy]->StageBounds().right() < STAGE_WIDTH)
                whole.push_back(toy);
        EXPECT_EQ(whole, inSight) << what;
    }
    // The dragged toy has to return to the ribbon, so that the later swipe finds toy 4 in its slot
    // again.
    isTaken = false;
    const Point before = PlaceOf(0);
    finger.Drag(PlaceOf(4), {{-300, 0}});
    Run(2);
    EXPECT_EQ(PlaceOf(0), before) << "whoever drags a toy turns no page";
    finger.Drag(between(), {{-200, 0}});
    Run(2);
    EXPECT_NE(PlaceOf(0), before) << "but may do so afterwards";
}

TEST_F(RibbonTest, ToysMayKeepTheirProportionsAndTheirPlaceUnderTheFinger) {
    info.useSharedScale = true;
    info.useFingerRelativePositionOnDragStart = true;
    // This toy becomes number 0, and Show(1) adds one of 300 behind it. Both share the scale of
    // the larger one, 180 / 600 = 0.3, so the smaller one is 300 * 0.3 = 90 high.
    toys.push_back(Create<Quad>(600, 600));
    Show(1);
    const Rectangle small = toys[1]->StageBounds();
    EXPECT_NEAR(toys[0]->height(), 180, 0.01) << "the largest one fills its slot";
    EXPECT_NEAR(small.height, 90, 0.01);
    // A third of the width and a fifth of the height are the point (100, 60) in a toy of 300 by
    // 300. That point must stay under the finger when the toy grows to full size.
    const Point touched{small.x + small.width / 3, small.y + small.height / 5};
    finger.Down(touched);
    EXPECT_NEAR(Distance(toys[1]->LocalToStage({100, 60}), touched), 0, 0.01);
    EXPECT_EQ(toys[1]->width(), 300);
}

}   // namespace
}   // namespace Brastel
