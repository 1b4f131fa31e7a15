/*
 * Moves a toy with a simulated finger under four trackers' worth of rules: plain drags, taps that
 * are ignored or undone, pictures taken out of a bowl, and items pulled from a tray. Each test
 * connects a tracker to the toy, sends touches and compares the toy's corner on the stage with the
 * callbacks noted in heard. The table is drawn at half size, so finger steps in stage pixels have
 * to be converted for the toy's own position.
 */
#include "../Finger.h"
#include "../Fixture.h"
#include "Brastel/SceneInfra/DecorationItemSelector/DecorationItemTracker.h"
#include "Brastel/SceneInfra/Trackers/DragDropImageTracker.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"
#include "Platform/Device/MousePointer.h"
#include "Platform/Display/Quad.h"

namespace Brastel {
namespace {

/// A toy of 100 × 100 on a table that is drawn at half its size.
class DragTest : public AppFixture {
protected:
    // The toy's corner is at 800 × 0.5 = 400 and 1200 × 0.5 = 600, and it is drawn 50 pixels wide,
    // so this point lies on it, 20 pixels in from the corner.
    static constexpr Point ON{420, 620};

    DragTest() {
        table->SetScale(0.5);
        toy->SetPosition({800, 1200});
        table->AddChild(toy);
        stage().AddChild(table);
    }
    Point Corner(const DisplayObject& object) const {
        const Rectangle bounds = object.StageBounds();
        return {bounds.x, bounds.y};
    }

    const Ref<Container> table = Create<Container>();
    const Ref<Quad> toy = Create<Quad>(100, 100);
    Finger finger;
    std::string heard;
};

TEST_F(DragTest, AToyFollowsTheFinger) {
    const struct {
        const char* what;
        // Steps relative to the last place of the finger; none at all makes a tap.
        std::vector<Point> ways;
        Point end;
        std::string heard;
    } CASES[] = {
        {"taps", {}, {400, 600}, "start stop "},
        {"drags", {{30, -40}, {10, 0}}, {440, 560}, "start move move stop "},
        {"lets go beyond the edge", {{-450, 0}}, {-25, 600}, "start move stop "},   // half of it can be taken again
    };
    for (const auto& [what, ways, end, expected] : CASES) {
        heard.clear();
        toy->SetPosition({800, 1200});
        DragDropTracker drag([&] { heard += "start "; }, [&] { heard += "stop "; }, [&] { heard += "move "; });
        drag.StartTracking(toy);
        drag.StartTracking(toy);   // still once
        finger.Drag(ON, ways);
        EXPECT_EQ(Corner(*toy), end) << "A finger that " << what;
        EXPECT_EQ(heard, expected) << "A finger that " << what;
    }
}

TEST_F(DragTest, ATapMayChangeNothing) {
    // Moves the toy at the start, as a game may do to lift it: 1100 × 0.5 puts its corner at 550.
    const auto lift = [&] {
        heard += "start ";
        toy->SetPosition({800, 1100});
    };
    DragDropTracker drag(lift, [&] { heard += "stop "; });
    drag.StartTracking(toy);
    drag.staysWhenTapped = true;
    finger.Drag(ON, {{5, 5}});
    // The touch counts as a tap, so both the lift and the 5 pixels are taken back.
    EXPECT_EQ(Corner(*toy), (Point{400, 600}));

    heard.clear();
    drag.ignoresTaps = true;
    finger.Drag(ON, {{50, 0}});   // on this screen a tap may stray by 56 pixels
    EXPECT_EQ(heard, "");
    finger.Drag(ON, {{60, 0}, {20, 0}});
    EXPECT_EQ(heard, "start stop ");
    // The first 60 pixels go into telling the drag from a tap. Only then does the lift run, and
    // the toy follows the remaining 20: 400 + 20 across, 550 down.
    EXPECT_EQ(Corner(*toy), (Point{420, 550}));
}

TEST_F(DragTest, TheMousePointerIsAHandOverAToy) {
    DragDropTracker drag;
    drag.StartTracking(toy);
    for (const auto& [place, form] :
         {std::pair(ON, MousePointer::Form::HAND), std::pair(Point{10, 10}, MousePointer::Form::AUTOMATIC)}) {
        application().PointerHovers(place);
        Run(0.1);
        EXPECT_EQ(MousePointer::form(), form);
    }
}

TEST_F(DragTest, APauseEndsADragAndRemembersTheToy) {
    DragDropTracker drag(nullptr, [&] { heard += "stop"; });
    drag.StartTracking(toy);
    finger.Down(ON).By(10, 0);
    drag.SuspendTracking();
    // Neither this step nor the one after ResumeTracking counts, since the touch began before the
    // pause; the toy stays at 400 + 10. A new touch is needed, and the broken drag reports no
    // stop.
    finger.By(10, 0);
    drag.ResumeTracking();
    finger.By(10, 0).Up();
    EXPECT_EQ(Corner(*toy), (Point{410, 600}));
    EXPECT_EQ(heard, "");
    finger.Drag(ON, {{10, 0}});
    EXPECT_EQ(heard, "stop");

    drag.StopTracking();
    // Unlike a pause, StopTracking forgets the toy, so starting without an argument has nothing to
    // go on.
    EXPECT_THROW(drag.StartTracking(), std::logic_error);
}

TEST_F(DragTest, ADropMayEndTheTracker) {
    auto drag = std::make_unique<DragDropTracker>();
    drag =
        std::make_unique<DragDropTracker>(nullptr, [&](DisplayObject& dropped, DragDropTracker&, const Touch* touch) {
            EXPECT_EQ(&dropped, toy.get());
            EXPECT_EQ(touch->position, ON + Point(5, 0));
            // Destroys the tracker while it is calling this handler, so after the call it may not
            // use its own members.
            drag.reset();
        });
    drag->StartTracking(toy);
    finger.Drag(ON, {{5, 0}});
    EXPECT_FALSE(drag);
}

TEST_F(DragTest, PicturesComeOutOfABowlOneAtATime) {
    const auto cherry = Create<Image>();
    std::vector<Ref<Image>> dropped;
    DragDropImageTracker cherries(
        [&](Image& taken) {
            heard += "start ";
            taken.SetName("cherry");
        },
        [&](Image& taken, DragDropImageTracker& tracker) {
            dropped.push_back(Ref(taken));
            // Called from inside the drop handler, so the tracker must have finished with the
            // dropped picture before it reports it. Without this call the second drag below would
            // take nothing.
            tracker.StartTracking(toy);   // the next one may be prepared right away
        },
        [&] { heard += "move "; });
    cherries.StartTracking(toy, cherry, Ref<Container>(stage()));
    finger.Drag(ON, {});
    EXPECT_EQ(heard, "") << "A tap takes nothing";

    finger.Drag(ON, {{20, 0}, {20, 0}});
    EXPECT_EQ(heard, "start move move ");
    finger.Drag(ON, {{0, 10}});
    ASSERT_EQ(dropped.size(), 2u);
    // Each picture starts at the toy's own position value, 800, 1200, and adds the finger's steps
    // unscaled: 20 + 20 = 40. The bowl itself does not move.
    EXPECT_EQ(dropped[0]->position(), toy->position() + Point(40, 0));
    EXPECT_EQ(dropped[1]->position(), toy->position() + Point(0, 10));
    EXPECT_EQ(Corner(*toy), (Point{400, 600}));
}

TEST_F(DragTest, AnItemLeavesItsTrayUpwardsOrDownwards) {
    // On this screen a tap may stray by 56 pixels
    const struct {
        std::vector<Point> ways;
        Point moved;
        std::string heard;
    } CASES[] = {
        {{}, {0, 0}, "touch "},
        {{{300, 0}, {200, 55}}, {0, 0}, "touch "},
        {{{30, -20}, {10, -36}}, {40, -56}, "touch start stop "},
        {{{0, 80}, {5, -80}}, {5, 0}, "touch start stop "},
    };
    for (const auto& [ways, moved, expected] : CASES) {
        heard.clear();
        toy->SetPosition({800, 1200});
        // An earlier case may have left the toy on the stage, where its position would not be
        // halved.
        table->AddChild(toy);
        DecorationItemTracker drag([&] { heard += "touch "; },
                                   [&](DisplayObject& item) {
                                       heard += "start ";
                                       // The same place as before in the stage's coordinates, so
                                       // the toy does not jump when it changes its parent.
                                       item.SetPosition({400, 600});
                                       stage().AddChild(Ref(item));   // as trays do: the finger keeps it
                                   },
                                   [&] { heard += "stop "; });
        drag.StartTracking(toy);
        finger.Drag(ON, ways);
        EXPECT_EQ(heard, expected);
        EXPECT_EQ(Corner(*toy), Point(400, 600) + moved);
    }
}

}   // namespace
}   // namespace Brastel
