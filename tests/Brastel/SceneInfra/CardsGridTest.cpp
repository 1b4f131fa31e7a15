/*
 * Lays out cards in a grid of pages, turns the pages with simulated fingers and compares
 * positions, reported pages and taps. The grid works on the same list of cards that the fixture
 * keeps, so a card removed through the grid also leaves the fixture's list. Expected positions are
 * worked out from the fractions in the layout: the columns, the parts of neighbours that show at
 * the edges, and gaps of a tenth of a card. The row of dots for the pages is measured in the same
 * way.
 */
#include "../Finger.h"
#include "../GameInterface/SmallGame.h"
#include "Brastel/SceneInfra/Pages/CardsGrid.h"
#include "Brastel/SceneInfra/Pages/PagesOnOffDots.h"
#include "Platform/Display/Quad.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;

/// Square cards on a stage of 1080 × 2340, from its upper edge on.
class CardsGridTest : public AppFixture {
protected:
    static constexpr Point MIDDLE{540, 300};

    // Adds to the cards that are already there, so a test that shows several grids clears them in
    // between. The page callback and the settings made by configure are in place before the grid
    // goes on the stage.
    void ShowCards(int count, CardsGrid::Layout layout, const std::function<void(CardsGrid&)>& configure = {}) {
        for (int card = 0; card < count; ++card) {
            cards->push_back(Create<Quad>(100, 100));
            cards->back()->SetName(std::to_string(card));
        }
        grid = Create<CardsGrid>(cards, std::move(layout));
        grid->onCurrentPageIndexChange = [this](std::uint32_t page) { pages.push_back(page); };
        if (configure)
            configure(*grid);
        stage().AddChild(grid);
    }
    double Left(int card) const { return cards->at(card)->StageBounds().x; }
    double StripX() const { return grid->ChildAt(0)->x(); }

    const std::shared_ptr<CardsGrid::Cards> cards = std::make_shared<CardsGrid::Cards>();
    Ref<CardsGrid> grid;
    std::vector<std::uint32_t> pages;
    Finger finger;
};

TEST_F(CardsGridTest, CardsOfOneNameAllTakeTaps) {
    std::vector<DisplayObject*> tapped;
    const auto note = [&](DisplayObject& card) { tapped.push_back(&card); };
    // Both cards are called 0 here, so a tap must find its card by the object and not by the name.
    ShowCards(2, {.height = 0.3, .startingY = 0, .rows = 1, .columns = 2, .onTap = note},
              [this](CardsGrid&) { cards->back()->SetName("0"); });
    for (const Ref<DisplayObject>& card : *cards)
        finger.Down(card->StageBounds().center()).Up();
    EXPECT_THAT(tapped, ElementsAre(cards->front().get(), cards->back().get()));
}

TEST_F(CardsGridTest, CardsFillTheirPagesAndTheNextOnesShowAtTheEdge) {
    // 2 columns need 2 + 2 · 0.25 + 3 · 0.1 = 2.8 cards of 1080 / 2.8 = 385.7
    ShowCards(5, {.height = 0.5, .startingY = 0.1, .rows = 1, .columns = 2, .partial = 0.25});
    const double card = 1080 / 2.8;
    EXPECT_EQ(grid->numPages, 3u);
    EXPECT_NEAR(cards->at(0)->width(), card, 0.01);
    // The left edges add up in cards: 0.25 of a neighbour and a gap of 0.1 make 0.35, one more
    // card and gap make 1.45, and the next is at 2.55, which is 2.8 - 0.25.
    EXPECT_NEAR(Left(0), 0.35 * card, 0.01);
    EXPECT_NEAR(Left(1), 1.45 * card, 0.01);
    EXPECT_NEAR(Left(2), 1080 - 0.25 * card, 0.01);
    EXPECT_NEAR(cards->at(0)->StageBounds().center().y, 2340 * 0.35, 0.01);

    grid->SetCurrentPage(1);
    grid->AlignCurrentPage(false);
    EXPECT_NEAR(Left(2), 0.35 * card, 1);
    EXPECT_NEAR(Left(1) + card, 0.25 * card, 1);
    EXPECT_EQ(grid->ChildAt(0)->ClassName(), "Container");
    EXPECT_EQ(static_cast<Container*>(grid->ChildAt(0))->ChildAt(3), cards->at(2).get());
}

TEST_F(CardsGridTest, ACardOfWhichOnlyTheEdgeShowsTakesNoTaps) {
    for (const double partial : {0.05, 0.3}) {
        cards->clear();
        int taps = 0;
        ShowCards(
            2, {.height = 0.3, .startingY = 0, .rows = 1, .columns = 1, .partial = partial, .onTap = [&] { ++taps; }});
        // x = 1079 is just inside the right edge. With 0.3 a card is 1080 / 1.8 = 600 wide and 180
        // of it show, enough for a tap; with 0.05 only a strip of about 42 shows.
        finger.Down({1079, cards->back()->StageBounds().center().y}).Up();
        EXPECT_EQ(taps, partial > 0.1) << partial;
        stage().RemoveChildren();
    }
}

TEST_F(CardsGridTest, FingersTurnPages) {
    // The ways of a case follow one another while the finger is down. Going back does not undo a
    // swipe: -200 and 140 end at -60 and turn to page 2, -200 and 200 end at 0 and turn to page 0.
    // A single way of -55 is still a tap.
    const struct {
        const char* what;
        std::uint32_t page;
        std::vector<Point> ways;
        std::vector<std::uint32_t> heard;
        std::string taps;
    } CASES[] = {
        {"to the left", 1, {{-100, 0}, {-100, 0}}, {2}, ""},
        {"to the right", 1, {{100, 0}}, {0}, ""},
        {"to the left, at the end", 2, {{-100, 0}}, {}, ""},
        {"to the right, at the beginning", 0, {{100, 0}}, {}, ""},
        {"less than a tap may stray", 1, {{-55, 0}}, {}, "tap"},
        {"down", 1, {{-20, 300}}, {}, ""},
        {"there and back", 1, {{-200, 0}, {200, 0}}, {0}, ""},
        {"a long way there and nearly back", 1, {{-200, 0}, {140, 0}}, {2}, ""},
    };
    std::string taps;
    ShowCards(
        3, {.height = 0.3, .startingY = 0, .rows = 1, .columns = 1, .slideTime = 0.3, .onTap = [&] { taps += "tap"; }});
    const double pageWidth = grid->PageCenters()[1] - grid->PageCenters()[0];
    for (const auto& [what, page, ways, heard, expectedTaps] : CASES) {
        grid->SetCurrentPage(page);
        grid->AlignCurrentPage(false);
        const double start = StripX();
        pages.clear();
        taps.clear();
        finger.Drag(MIDDLE, ways);
        Run(0.5);
        EXPECT_EQ(pages, heard) << what;
        EXPECT_EQ(taps, expectedTaps) << what;
        EXPECT_NEAR(StripX(), start + (page - double(grid->GetCurrentPage())) * pageWidth, 1) << what;
    }
}

TEST_F(CardsGridTest, ARestingThumbTurnsNoPagesBlocksNoneAndTapsNoCardThatHasGone) {
    int taps = 0;
    ShowCards(2, {.height = 0.3, .startingY = 0, .rows = 1, .columns = 1, .onTap = [&] { ++taps; }});
    Finger thumb(7);
    thumb.Down(cards->front()->StageBounds().center());
    Run(0.6);
    // The thumb has an id of its own and stays down while another finger turns the page. When it
    // is lifted, its card has moved away, so no tap may be counted.
    finger.Drag(MIDDLE, {{-200, 0}});
    thumb.Up();
    EXPECT_THAT(pages, ElementsAre(1));
    EXPECT_EQ(taps, 0);
}

TEST_F(CardsGridTest, TheStripEndsWhereItsLimitsAre) {
    ShowCards(2, {.height = 0.3, .startingY = 0, .rows = 1, .columns = 1},
              [](CardsGrid& made) { made.xLimitMinMax = 0.1; });
    finger.Down(MIDDLE).By(400, 0);
    // A tenth of the width of 1080 is 108, where the strip stops although the finger goes on to
    // 400.
    EXPECT_DOUBLE_EQ(StripX(), 108);
    finger.Up();
    const double before = StripX();
    // At 1080 units in 0.6 s, one step of a sixtieth of a second covers 30.
    Run(1.0 / 60);
    EXPECT_NEAR(before - StripX(), 1080 / 0.6 / 60, 0.01) << "it takes 0.6 s for the width of the stage";
}

TEST_F(CardsGridTest, LaterCardsMoveUpWhenSomeGo) {
    ShowCards(5, {.height = 0.5, .startingY = 0, .rows = 2, .columns = 2});
    const std::vector<Ref<DisplayObject>> before = *cards;
    // The first three places of the grid: after two removals the former cards 2, 3 and 4 must
    // stand there. The second removal comes while cards are moving, so their goals must be places
    // in the grid and not distances from where they happen to be.
    const std::vector<Point> places{before[0]->position(), before[1]->position(), before[2]->position()};
    grid->RemoveItem(0);
    EXPECT_EQ(grid->numPages, 1u);
    Run(0.1);
    grid->RemoveItem(0);   // while they are still on their way
    Run(0.4);
    EXPECT_THAT(*cards, ElementsAre(before[2], before[3], before[4]));
    for (int card = 0; card < 3; ++card) {
        EXPECT_NEAR(cards->at(card)->x(), places[card].x, 1e-6);
        EXPECT_NEAR(cards->at(card)->y(), places[card].y, 1e-6);
    }
    EXPECT_FALSE(before[0]->parent());
}

TEST_F(CardsGridTest, ACarouselShowsItsMiddleLarger) {
    ShowCards(3, {.height = 0.3, .startingY = 0, .rows = 1, .columns = 1, .partial = 0.5, .magnifies = true});
    EXPECT_NEAR(cards->at(0)->scale(), cards->at(2)->scale() + 0.15, 0.001);
    grid->SetCurrentPage(2);
    grid->AlignCurrentPage();
    Run(2);
    EXPECT_NEAR(cards->at(2)->scale(), cards->at(0)->scale() + 0.15, 0.001);
}

TEST_F(CardsGridTest, StrangeNumbersOfCards) {
    ShowCards(0, {.height = 0.3, .startingY = 0, .rows = 1, .columns = 3},
              [](CardsGrid& made) { made.xLimitMinMax = 0.1; });
    finger.Drag(MIDDLE, {{-200, 0}});
    EXPECT_EQ(grid->numPages, 0u);
    EXPECT_THROW(ShowCards(4, {.height = 0.3, .startingY = 0, .rows = 1, .columns = 3, .width = 0.5}),
                 std::invalid_argument);
}

TEST_F(CardsGridTest, DotsShrinkUntilAllPagesFit) {
    WriteAtlas("assets/global/dots", {"on", "off"});
    SmallGame game(XmlElement::Parse("<game/>"), gameInfo());
    NotedScene::Notes notes;
    NotedScene scene(
        0, XmlElement::Parse(R"(<scene><spritesheets><spritesheet id="dots" path="dots"/></spritesheets></scene>)"),
        game, notes);
    bool isLoaded = false;
    scene.Load([&] { isLoaded = true; });
    RunUntil([&] { return isLoaded; });

    // The gap between two dots is as wide as a dot, so n pages take 2n - 1 sides: 13 pages take 25
    // · 30 = 750 and leave 9 on either side of 768, while 14 would take 810 and therefore shrink
    // to 768 / 27.
    const struct {
        std::uint32_t pages;
        double side;
        double left;
    } CASES[] = {{3, 30, 309}, {13, 30, 9}, {14, 768.0 / 27, 0}, {100, 768.0 / 199, 0}};
    for (const auto& [pages, side, left] : CASES) {
        PagesOnOffDots dots("dots", "on", "off", AssetDimensions(0, 500, 768, 30), pages, scene);
        dots.AddImage(pages - 1);
        const auto& row = static_cast<const Container&>(*stage().children().back());
        EXPECT_EQ(row.childCount(), int(pages) + 1);
        EXPECT_NEAR(row.x(), left, 1) << pages;
        // The picture for the current page comes after those of all pages, so its index is the
        // number of pages.
        EXPECT_NEAR(row.ChildAt(int(pages))->x(), 2 * (pages - 1) * side, 0.01) << pages;
        EXPECT_NEAR(row.StageBounds().center().y, 515, 0.01);
        dots.Dispose();
        EXPECT_EQ(stage().childCount(), 0);
    }
    PagesOnOffDots single("dots", "on", "off", AssetDimensions(0, 500, 768, 30), 1, scene);
    single.AddImage(0);
    EXPECT_EQ(stage().childCount(), 0);
    scene.Unload(false);
}

TEST_F(CardsGridTest, TheOuterPagesMayReachTheEdgesAndAPanelLiesBehindTheCards) {
    const auto panel = Create<Quad>(10, 10);
    ShowCards(5, {.height = 0.3, .startingY = 0.1, .rows = 1, .columns = 2, .backgroundPanel = panel, .partial = 0.25},
              [](CardsGrid& grid) { grid.AlignLeftOnFirstPage = grid.AlignRightOnLastPage = true; });
    // The first page gives up the part of a neighbour at its outer edge, so its first card begins
    // after a gap alone, at about 38.6 instead of 135. The panel reaches half a gap beyond the
    // cards.
    const double gap = 0.1 * STAGE_WIDTH / 2.8;
    EXPECT_NEAR(Left(0), gap, 1);
    EXPECT_NEAR(panel->x(), gap / 2, 0.01);
    EXPECT_NEAR(Distance(panel->StageBounds().center(), {540, 0.25 * STAGE_HEIGHT}), 0, 0.01);
    grid->SetCurrentPage(2);
    grid->AlignCurrentPage(false);
    EXPECT_NEAR(cards->back()->StageBounds().right(), STAGE_WIDTH - gap, 1);
}

}   // namespace
}   // namespace Brastel
