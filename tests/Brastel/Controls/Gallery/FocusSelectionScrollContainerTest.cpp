/*
 * Checks where a strip puts its items, and that a tapped one grows by a fifth and moves towards
 * the middle without the strip scrolling past its ends. Show builds a fresh strip of nine items
 * for each set of attributes, and Tap presses an item and waits until growing and scrolling are
 * over. The names of the chosen items are collected in one string, which shows their order and any
 * repeats.
 */
#include "Brastel/Controls/Gallery/FocusSelectionScrollContainer.h"

#include "tests/Brastel/Finger.h"
#include "tests/Brastel/Fixture.h"

namespace Brastel {
namespace {

/// Nine large things in a strip that shows five.
class FocusStripTest : public AppFixture {
protected:
    void Show(const std::string& attributes) {
        stage().RemoveChildren();
        chosen.clear();
        strip = Create<FocusSelectionScrollContainer>(XmlElement::Parse("<strip scale='off' " + attributes + "/>"),
                                                      [this](DisplayObject& item) { chosen += item.name(); });
        FocusSelectionScrollContainer::ItemList items;
        for (int number = 0; number < 9; ++number)
            items.emplace_back(Create<Quad>(400, 400))->SetName(std::to_string(number));
        strip->SetItems(items);
        stage().AddChild(strip);
        strip->AddEventsListners();
    }
    Rectangle Item(int number) { return strip->Items().at(number)->StageBounds(); }
    void Tap(int number) {
        Finger().Down(Item(number).center()).Up();
        Run(0.5);
    }

    Ref<FocusSelectionScrollContainer> strip;
    std::string chosen;
};

TEST_F(FocusStripTest, WhatIsChosenGrowsAndComesToTheMiddleAsFarAsTheEndsAllow) {
    const std::string lying = "x='40' y='100' width='600' height='120' ";
    const std::string standing = "x='40' y='100' width='120' height='600' orientation='vertical' ";
    const struct {
        std::string attributes;
        Point first;    // the corner of the first thing, at rest
        Point middle;   // of the one that is chosen
    } CASES[] = {
        {lying, {50, 110}, {340, 160}},
        {lying + "item_vertical_alignment='bottom'", {50, 120}, {340, 160}},
        {lying + "align='left_bottom' item_horizontal_alignment='left'", {0, STAGE_HEIGHT - 110}, {300, 2280}},
        {standing, {50, 110}, {100, 400}},
        {standing + "align='right' item_horizontal_alignment='right'", {STAGE_WIDTH - 100, 110}, {1020, 400}},
    };
    for (const auto& [attributes, first, middle] : CASES) {
        SCOPED_TRACE(attributes);
        Show(attributes);
        EXPECT_EQ(Item(0), Rectangle(first.x, first.y, 100, 100));
        Tap(0);
        // Tapping what is already chosen must not report it again, hence "04" and not "004".
        Tap(0);
        EXPECT_NEAR(Item(1).width, 100, 0.01);
        // Item 4 rests at 40 + 4.5 * 120 = 580, and scrolling by 240 brings it to 340.
        Tap(4);
        EXPECT_EQ(chosen, "04");
        EXPECT_NEAR(Item(0).width, 100, 0.01);
        EXPECT_NEAR(Item(4).width, 120, 0.01);
        EXPECT_NEAR(Item(4).center().x, middle.x, 0.01);
        EXPECT_NEAR(Item(4).center().y, middle.y, 0.01);

        strip->Scroll(8, true);
        Run(0.5);
        // Nine cells take 1080 and 600 are visible, so scrolling ends at 480 and item 8 stops 240
        // beyond the middle. The other coordinate differs by 0, so the sum serves lying and
        // standing strips alike.
        const Point way = Item(8).center() - middle;
        EXPECT_NEAR(way.x + way.y, 240, 0.01) << "the last one stays at the end";
    }
}

TEST_F(FocusStripTest, ANewHeightMakesNewCells) {
    Show("x='0' y='100' width='600' height='120' align='bottom'");
    strip->SetHeight(60);
    strip->AddEventsListners();
    // Cells of 60 hold items of 50 with a margin of 5, so item 1 starts at 60 + 5, and its top is
    // 60 - 5 above the stage's lower edge.
    EXPECT_EQ(Item(1), Rectangle(65, STAGE_HEIGHT - 55, 50, 50));
    Tap(1);
    EXPECT_EQ(chosen, "1");
}

}   // namespace
}   // namespace Brastel
