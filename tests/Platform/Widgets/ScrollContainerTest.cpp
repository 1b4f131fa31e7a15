/*
 * Drives a ScrollContainer with simulated fingers and checks paging, taps, nested containers,
 * edges, scrolling on request and layout. Press, Move, Release and Drag send touches to a real
 * Stage, and Run then delivers them frame by frame, so speeds depend on simulated time only. The
 * fixture's listeners collect the start and the end of each scroll in events, in the order in
 * which they come.
 */
#include "Platform/Display/Quad.h"
#include "Platform/Display/Stage.h"
#include "Platform/Widgets/ScrollContainer.h"

#include <gtest/gtest.h>

#include <cmath>

namespace Platform {
namespace {

constexpr double STEP = 1.0 / 60;

/// A shelf of ten cards, each 90 wide with a gap of 10, behind a window of 300: pages of three cards.
class ScrollContainerTest : public testing::Test {
protected:
    Stage stage{320, 480};
    Ref<ScrollContainer> shelf = Create<ScrollContainer>(300, 100);
    std::vector<std::string> events;
    Listener<> starts{[this](Event&) { events.push_back("start"); }};
    Listener<> ends{[this](Event&) { events.push_back("complete"); }};

    void SetUp() override {
        // The content is 10 * 90 + 9 * 10 + 10 = 1000 wide; the 10 after the last card makes each
        // page of three cards exactly 300. The window of 300 can therefore scroll by 700 at most.
        shelf->SetLayout(ScrollLayout::HORIZONTAL, {.gap = 10, .after = 10});
        for (int card = 0; card < 10; card++)
            shelf->content().AddChild(Create<Quad>(90, 60));
        stage.AddChild(shelf);
        starts.Listen(*shelf, EventType::SCROLL_START);
        ends.Listen(*shelf, EventType::SCROLL_COMPLETE);
        // One frame lets the layout place the cards before a test touches them.
        Run(STEP);
    }

    void Run(double seconds) {
        // Rounding matters: 0.1 / STEP may come out just under 6, and cutting off the fraction
        // would lose a frame. Touches go before the frame, so the frame already sees the new
        // position.
        for (int step = 0; step < std::lround(seconds / STEP); step++) {
            stage.DeliverTouches();
            stage.DeliverFrame(STEP);
        }
    }
    void Press(Point position) {
        stage.TouchBegan(1, position);
        Run(STEP);
    }
    void Move(Point from, Point to, double seconds) {
        const int steps = int(std::lround(seconds / STEP));
        // Begins at 1 because Press has already delivered the starting point; the last step lands
        // exactly on the target.
        for (int step = 1; step <= steps; step++) {
            stage.TouchMoved(1, from + (to - from) * (double(step) / steps));
            Run(STEP);
        }
    }
    void Release(Point position) {
        stage.TouchEnded(1, position);
        Run(STEP);
    }
    void Drag(Point from, Point to, double seconds) {
        Press(from);
        Move(from, to, seconds);
        Release(to);
    }
    double scrolled() const { return shelf->scrollPosition().x; }
};

TEST_F(ScrollContainerTest, AFingerTurnsPages) {
    shelf->SetPaging(true);
    EXPECT_EQ(shelf->pageCount(), 4);
    // Each case starts from the page where the one before it ended. Half a page is 150: the slow
    // drag over 100 falls back to page 1, the one over 190 goes on to page 2.
    const struct {
        const char* what;
        double from, to, seconds;
        int page;
    } CASES[] = {
        {"a quick flick over a short way", 200, 140, 0.1, 1},
        {"a slow drag over less than half a page falls back", 250, 150, 2, 1},
        {"a slow drag over more than half a page", 290, 100, 3, 2},
        {"a flick back", 100, 160, 0.1, 1},
        {"a flick turns one page, however long it is", 290, 10, 0.1, 2},
        {"the last page may be shorter", 200, 140, 0.1, 3},
        {"there is none behind it", 200, 140, 0.1, 3},
    };
    for (const auto& [what, from, to, seconds, page] : CASES) {
        Drag({from, 50}, {to, 50}, seconds);
        Run(1);
        EXPECT_EQ(shelf->horizontalPage(), page) << what;
        // Page 3 would begin at 900, but the content ends at 700.
        EXPECT_EQ(scrolled(), std::min(page * 300, 700)) << what;
        EXPECT_EQ(events, (std::vector<std::string>{"start", "complete"})) << what;
        events.clear();
    }
}

TEST_F(ScrollContainerTest, WhatLiesUnderTheFingerHearsOfItButIsNotTapped) {
    std::vector<TouchPhase> phases;
    bool isTap = false;
    Listener<TouchEvent> card([&](TouchEvent& event) {
        const Touch& touch = event.touches().front();
        phases.push_back(touch.phase);
        // Remembers the last event only: a tap is a touch that ended without being cancelled.
        isTap = touch.phase == TouchPhase::ENDED && !touch.isCancelled;
    });
    card.Listen(*shelf->content().ChildAt(1));

    Drag({140, 50}, {146, 50}, 0.1);   // a small child's finger is never quite still
    EXPECT_TRUE(isTap);
    EXPECT_EQ(scrolled(), 0);
    phases.clear();

    // 80 is far enough to scroll. The card still receives the moves and the end, but the end is
    // marked as cancelled.
    Drag({140, 50}, {60, 50}, 0.1);
    EXPECT_FALSE(isTap);
    EXPECT_EQ(phases.front(), TouchPhase::BEGAN);
    EXPECT_EQ(phases.back(), TouchPhase::ENDED);
    EXPECT_GT(phases.size(), 5U);
}

TEST_F(ScrollContainerTest, ARestingThumbKeepsNobodyFromScrollingAndIsNoTapAfterwards) {
    bool isTap = false;
    Listener<TouchEvent> card([&](TouchEvent& event) { isTap = !event.touches().front().isCancelled; });
    card.Listen(*shelf->content().ChildAt(0));
    // Another finger than the one that drags, resting on the first card. Once the shelf scrolls,
    // that touch is cancelled although it never moved, so lifting it is no tap.
    stage.TouchBegan(7, {20, 50});
    Run(0.6);
    EXPECT_TRUE(isTap);
    Drag({200, 50}, {100, 50}, 0.2);
    EXPECT_GT(scrolled(), 50);
    stage.TouchEnded(7, {20, 50});
    Run(STEP);
    EXPECT_FALSE(isTap);
}

TEST_F(ScrollContainerTest, MayBeTakenAwayWhenItBeginsToScroll) {
    // Takes the shelf off the stage from inside its own event, while the drag is still under way.
    // The fixture's reference keeps it alive, and the rest of the drag must find nothing to
    // scroll.
    Listener<> begins([&](Event&) {
        shelf->StopScrolling();
        shelf->RemoveFromParent();
    });
    begins.Listen(*shelf, EventType::SCROLL_START);
    Drag({200, 50}, {100, 50}, 0.2);
    EXPECT_FALSE(shelf->isScrolling());
}

TEST_F(ScrollContainerTest, AnAxisCanBeSwitchedOffInTheMiddleOfADrag) {
    Press({200, 50});
    Move({200, 50}, {100, 50}, 0.2);
    const double before = scrolled();
    EXPECT_GT(before, 50);
    shelf->SetHorizontalScrolling(false);   // the card under the finger has been pulled out
    Move({100, 50}, {10, 300}, 0.2);
    EXPECT_EQ(scrolled(), before);
    shelf->SetHorizontalScrolling(true);
    // The finger has moved 90 to the left while the axis was off, and that must not be made up
    // for. Only the 30 to the right from here count.
    Move({10, 300}, {40, 300}, 0.2);
    EXPECT_NEAR(scrolled(), before - 30, 1e-6) << "it goes on from there, without a jump";

    shelf->StopScrolling();
    Move({40, 300}, {200, 300}, 0.2);
    EXPECT_NEAR(scrolled(), before - 30, 1e-6) << "stopped, it lets the finger go";

    shelf->SetPaging(true);
    shelf->SetScrollPosition({});
    // The finger has to be lifted before the next Press, which uses the same id.
    Release({200, 300});
    Press({200, 50});
    Move({200, 50}, {100, 50}, 0.2);
    // Stopped at about 100, less than half a page, the shelf has to go back to page 0 by itself,
    // with the finger still down.
    shelf->StopScrolling();
    Run(1);
    EXPECT_EQ(scrolled(), 0) << "with pages it does not stay between two of them";
}

TEST_F(ScrollContainerTest, TheDirectionDecidesWhichOfTwoContainersScrolls) {
    const auto page = Create<ScrollContainer>(300, 200);
    // Moves the shelf from the stage into the page, so both containers get the same touches.
    page->content().AddChild(shelf);
    page->content().AddChild(Create<Quad>(300, 600)).SetY(100);
    stage.AddChild(page);
    const struct {
        Point to;
        bool scrollsShelf, scrollsPage;
    } CASES[] = {{{100, 70}, true, false}, {{180, 10}, false, true}};
    for (const auto& [to, scrollsShelf, scrollsPage] : CASES) {
        Drag({200, 90}, to, 0.2);
        Run(3);
        EXPECT_EQ(scrolled() > 0, scrollsShelf);
        EXPECT_EQ(page->scrollPosition().y > 0, scrollsPage);
        shelf->SetScrollPosition({});
        page->SetScrollPosition({});
    }
}

TEST_F(ScrollContainerTest, EdgesAreElasticOrHard) {
    for (const bool isElastic : {true, false}) {
        shelf->SetElasticEdges(isElastic);
        Press({100, 50});
        // Pulls 150 beyond the left end. Elastic edges give way to a negative position and spring
        // back after the release; hard ones stay at 0.
        Move({100, 50}, {250, 50}, 0.5);
        EXPECT_EQ(scrolled() < 0, isElastic);
        Release({250, 50});
        Run(2);
        EXPECT_EQ(scrolled(), 0);
    }
    shelf->SetScrollPosition({700, 0});
    // Five cards remain: 5 * 90 + 4 * 10 + 10 = 500, and 500 - 300 leaves 200 as the farthest
    // position.
    shelf->content().RemoveChildren(5);
    Run(1);
    EXPECT_EQ(scrolled(), 200) << "when cards go, the rest comes into view";
}

TEST_F(ScrollContainerTest, ScrollsOnRequest) {
    shelf->ScrollToPage(2, 0);
    shelf->ScrollTo({250, 0}, 0.5);   // the last request wins
    // Half of the time asked for, so the shelf must be on its way, and the request that was
    // replaced must not have sent a start of its own.
    Run(0.25);
    EXPECT_GT(scrolled(), 0);
    EXPECT_LT(scrolled(), 250);
    EXPECT_EQ(events, std::vector<std::string>{"start"});
    Run(0.5);
    EXPECT_EQ(scrolled(), 250);
    EXPECT_EQ(events, (std::vector<std::string>{"start", "complete"}));

    shelf->ScrollToPage(9, 0, 0.2, true);
    Run(0.5);
    EXPECT_EQ(scrolled(), 700) << "beyond the end is the end";
    EXPECT_EQ(events.size(), 2U) << "a silent move sends no events";
}

TEST_F(ScrollContainerTest, StandsWhereTheLayoutSays) {
    DisplayObject& second = *shelf->content().ChildAt(1);
    EXPECT_EQ(shelf->contentBounds().width, 1000);
    // A card of 60 in a height of 100 is centred at y = 20.
    EXPECT_EQ(second.position(), (Point{100, 20}));
    shelf->content().ChildAt(0)->SetScale(2);
    Run(STEP);
    // Twice 90 plus the gap of 10 is 190.
    EXPECT_EQ(second.position(), (Point{190, 20})) << "a card that grows moves the others on";

    shelf->SetLayout(ScrollLayout::HORIZONTAL, {.gap = 10, .before = 5, .isCentered = false});
    second.SetY(33);
    Run(STEP);
    // The 5 in front make it 195. Without centring, y stays as the caller has set it.
    EXPECT_EQ(second.position(), (Point{195, 33})) << "across the row the caller may decide";
}

TEST_F(ScrollContainerTest, TakenFromUnderAFingerItObeysTheNextOne) {
    Press({200, 50});
    shelf->RemoveFromParent();
    Move({200, 50}, {100, 50}, 0.1);
    stage.AddChild(shelf);
    // The end of the old touch reaches a shelf that was away in the meantime. It must neither
    // scroll then nor ignore the next finger.
    Release({100, 50});
    EXPECT_EQ(shelf->scrollPosition().x, 0);

    Press({200, 50});
    Move({200, 50}, {100, 50}, 0.1);
    EXPECT_GT(shelf->scrollPosition().x, 50);
}

TEST_F(ScrollContainerTest, AChildMayLeaveItsSeatUntilTheSeatChanges) {
    DisplayObject& card = *shelf->content().ChildAt(1);
    card.SetPosition({33.3, -70});
    // Several layout passes go by without moving the card back, as its seat is still the same.
    Run(0.1);
    EXPECT_EQ(card.position(), Point(33.3, -70));
    EXPECT_NEAR(shelf->content().ChildAt(2)->x(), 200, 1e-6) << "its seat is kept for it";

    // Without the first card the seat moves from x = 100 to 0, and the card is put there, its own
    // position forgotten.
    shelf->content().RemoveChild(*shelf->content().ChildAt(0));
    Run(STEP);
    EXPECT_NEAR(Distance(card.position(), {0, 20}), 0, 1e-6);
}

}   // namespace
}   // namespace Platform
