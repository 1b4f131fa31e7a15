#include "Platform/Display/Container.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/Stage.h"

#include <gtest/gtest.h>

#include <cmath>
#include <functional>
#include <sstream>

namespace Platform {
namespace {

/// "100 x 50 at 10, 20"; turns leave the last digits uncertain.
std::string Text(const Rectangle& r) {
    std::ostringstream text;
    text << r.width << " x " << r.height << " at " << std::round(r.x * 1e6) / 1e6 << ", "
         << std::round(r.y * 1e6) / 1e6;
    return text.str();
}

TEST(DisplayObject, StandsInItsParentAsItWasToldTo) {
    // A quad of 100 × 50 at (10, 20); what the parent sees of it.
    const struct {
        const char* what;
        std::function<void(DisplayObject&)> change;
        Rectangle bounds;
    } CASES[] = {
        {"untouched", [](auto&) {}, {10, 20, 100, 50}},
        {"resized", [](auto& o) { o.SetWidth(200), o.SetHeight(10); }, {10, 20, 200, 10}},
        {"resized from scale 0", [](auto& o) { o.SetScale(0), o.SetWidth(200), o.SetHeight(10); }, {10, 20, 200, 10}},
        {"resized from width 0", [](auto& o) { o.SetWidth(0), o.SetWidth(30); }, {10, 20, 30, 50}},
        {"mirrored: the body lies to the left", [](auto& o) { o.SetScaleX(-1); }, {-90, 20, 100, 50}},
        {"mirrored, then resized", [](auto& o) { o.SetScaleX(-3), o.SetWidth(40); }, {-30, 20, 40, 50}},
        {"mirrored by a skew", [](auto& o) { o.SetSkewY(-PI); }, {-90, 20, 100, 50}},
        {"turned clockwise by a quarter", [](auto& o) { o.SetRotation(PI / 2); }, {-40, 20, 50, 100}},
        {"turned, then as wide as it is",
         [](auto& o) { o.SetScale(2), o.SetRotation(1), o.SetWidth(o.width()), o.SetRotation(0); },
         {10, 20, 200, 100}},
        {"a raw pivot moves the picture", [](auto& o) { o.SetPivotX(100), o.SetPivotY(50); }, {-90, -30, 100, 50}},
        {"an aligned pivot does not", [](auto& o) { o.SetScale(2), o.AlignPivot(0.5, 1); }, {10, 20, 200, 100}},
        {"turned half about its middle", [](auto& o) { o.AlignPivot(0.5, 0.5), o.SetRotation(PI); }, {10, 20, 100, 50}},
    };
    for (const auto& [what, change, bounds] : CASES) {
        const auto parent = Create<Container>();
        DisplayObject& object = parent->AddChild(Create<Quad>(100, 50));
        object.SetPosition({10, 20});
        change(object);
        EXPECT_EQ(Text(object.Bounds(parent.get())), Text(bounds)) << what;
        EXPECT_NEAR(object.width(), bounds.width, 1e-9) << what;
    }
}

TEST(DisplayObject, AQuadWithoutAWidthCanBeGivenOne) {
    const auto bar = Create<Quad>(0, 20);
    bar->SetWidth(70);
    EXPECT_EQ(bar->OwnBounds(), (Rectangle{0, 0, 1, 20}));
    EXPECT_EQ(bar->width(), 70);
}

TEST(DisplayObject, AFullTurnEndsWhereItBegan) {
    const auto wheel = Create<Disc>(10);
    wheel->SetRotation(2 * PI);
    EXPECT_EQ(wheel->rotation(), 0);
    wheel->SetRotation(1.5 * PI);
    EXPECT_DOUBLE_EQ(wheel->rotation(), -0.5 * PI);
}

TEST(DisplayObject, FindsItsWayBetweenAnyTwoPlacesOfATree) {
    // stage > board (moved, twice as large) > card, and stage > tray (mirrored, turned) > coin
    const auto stage = Create<Stage>(768, 1280);
    const auto board = Create<Container>();
    const auto tray = Create<Container>();
    const auto card = Create<Quad>(10, 10);
    const auto coin = Create<Disc>(5);
    stage->AddChild(board);
    stage->AddChild(tray);
    board->AddChild(card);
    tray->AddChild(coin);
    board->SetPosition({100, 200});
    board->SetScale(2);
    card->SetPosition({5, 5});
    tray->SetPosition({300, 300});
    tray->SetScaleX(-1);
    tray->SetRotation(PI / 2);
    coin->SetPosition({20, 0});

    EXPECT_EQ(card->LocalToStage({1, 1}), (Point{112, 212}));
    EXPECT_EQ(card->StageToLocal({112, 212}), (Point{1, 1}));
    EXPECT_EQ(Text(coin->StageBounds()), Text(Rectangle{295, 275, 10, 10}));
    EXPECT_EQ(Text(coin->Bounds(card.get())), Text(Rectangle{92.5, 32.5, 5, 5}));

    tray->SetScale(0);   // flattened on the way: still a number
    EXPECT_EQ(coin->StageToLocal({300, 300}), (Point{0, 0}));
}

TEST(DisplayObject, AContainerIsAsLargeAsWhatItHolds) {
    const auto cloud = Create<Container>();
    EXPECT_EQ(cloud->width(), 0);
    cloud->AddChild(Create<Container>());   // an empty layer at (0, 0) takes no room
    cloud->AddChild(Create<Quad>(10, 10)).SetPosition({50, 50});
    DisplayObject& hidden = cloud->AddChild(Create<Quad>(10, 10));
    hidden.SetPosition({80, 70});
    hidden.SetAlpha(0);
    EXPECT_EQ(cloud->OwnBounds(), (Rectangle{50, 50, 40, 30}));

    cloud->SetWidth(80);
    EXPECT_EQ(cloud->scaleX(), 2);
}

TEST(DisplayObject, AsksToBeDrawnOnlyWhenSomethingSeenHasChanged) {
    const auto stage = Create<Stage>(768, 1280);
    const auto shown = Create<Quad>(10, 10);
    const auto apart = Create<Quad>(10, 10);
    const auto mask = Create<Container>();
    const auto window = Create<Quad>(10, 10);
    stage->AddChild(shown);
    mask->AddChild(window);
    shown->SetMask(mask);
    stage->TakeRedrawRequest();

    EXPECT_FALSE(stage->TakeRedrawRequest());
    apart->SetX(5);
    shown->SetX(0);
    EXPECT_FALSE(stage->TakeRedrawRequest());
    shown->SetX(5);
    EXPECT_TRUE(stage->TakeRedrawRequest());
    window->SetX(5);
    EXPECT_TRUE(stage->TakeRedrawRequest());
}

TEST(DisplayObject, DisposingIsHarmlessAndMayBeRepeated) {
    const auto stage = Create<Stage>(768, 1280);
    const auto popup = Create<Container>();
    const auto button = Create<Quad>(10, 10);
    const auto mask = Create<Disc>(5);
    stage->AddChild(popup);
    popup->AddChild(button);
    button->SetMask(mask);
    for (int time = 0; time < 2; ++time) {
        popup->Dispose();
        EXPECT_EQ(stage->childCount() + popup->childCount(), 0);
        EXPECT_FALSE(button->stage() || button->parent() || button->mask() || mask->isMask());
    }
}

}   // namespace
}   // namespace Platform
