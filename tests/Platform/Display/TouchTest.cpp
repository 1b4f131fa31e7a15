/*
 * Feeds a stage with touches, hovers and frames and compares what its listeners heard, written
 * down as one line of text. The stage collects input such as TouchBegan until Deliver lets it hand
 * the events out; the shared listener then appends to the log, which Deliver returns and empties.
 * An expectation therefore covers just the events since the Deliver before it, and their order
 * counts as much as their content. The frame test at the end does without the fixture and keeps a
 * log of its own.
 */
#include "Platform/Display/Touch.h"

#include "Platform/Core/Errors.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/Stage.h"

#include <gtest/gtest.h>

#include <functional>

namespace Platform {
namespace {

/// A stage with objects that write down what they hear: "card: 1 began" is finger 1 on the card, "card: none" an event
/// without a touch on it.
class Touches : public testing::Test {
protected:
    // Names and places the object and lets the shared listener hear it; without a parent it goes
    // straight onto the stage. What is put later lies above what came before, and the tests with
    // overlapping objects rely on that.
    template <class T>
    Ref<T> Put(Ref<T> object, const char* name, Point position = {}, Container* parent = nullptr) {
        object->SetName(name);
        object->SetPosition(position);
        (parent ? parent : stage_.get())->AddChild(object);
        touches_.Listen(*object);
        return object;
    }
    std::string Deliver() {
        stage_->DeliverTouches();
        return std::exchange(log_, {});
    }

    Ref<Stage> stage_ = Create<Stage>(768, 1280);
    // Runs after an event has been written down, so a test can stop the event or change the tree
    // in the middle of a delivery and still find the listener that did so in the log.
    std::function<void(DisplayObject& object, TouchEvent& event)> onTouch_;

private:
    void Note(TouchEvent& event) {
        // Indexed by the number behind the touch's phase, so the order must be that of the
        // enumeration.
        static constexpr const char* PHASES[] = {"hover", "began", "moved", "stationary", "ended"};
        auto& object = static_cast<DisplayObject&>(*event.currentTarget());
        log_ += (log_.empty() ? "" : "; ") + object.name() + ":";
        // One event gives different lists to different objects: with finger 1 on one child and
        // finger 2 on its sibling, each child sees its own finger and their container sees both.
        const std::vector<Touch> touches = event.TouchesOn(object);
        for (const Touch& touch : touches)
            log_ += " " + std::to_string(touch.id) + " " + PHASES[int(touch.phase)] + (touch.isCancelled ? "!" : "");
        if (touches.empty())
            log_ += " none";
        if (onTouch_)
            onTouch_(object, event);
    }
    std::string log_;
    // Declared last and so destroyed first, while the log and the hook that its callback uses
    // still exist.
    Listener<TouchEvent> touches_{[this](TouchEvent& event) { Note(event); }};
};

// The disc cases lie on either side of an edge: (50, 50) is about 70.7 away from the card's
// corner, where the discs have their centre, so a radius of 71 reaches it and one of 70 does not.
// Their second argument turns the mask round, so that it hides what it covers.
TEST_F(Touches, FindTheTopmostObjectThatTakesThem) {
    // A card of 100 × 100 lies on a table that covers the stage.
    const struct {
        const char* what;
        std::function<void(Container& stack, DisplayObject& card)> change;
        const char* touched;   // at (50, 50)
    } CASES[] = {
        {"as it is", [](auto&, auto&) {}, "card"},
        {"transparent", [](auto&, auto& card) { card.SetAlpha(0); }, "card"},
        {"invisible", [](auto&, auto& card) { card.SetVisible(false); }, "table"},
        {"untouchable", [](auto&, auto& card) { card.SetTouchable(false); }, "table"},
        {"in an untouchable container", [](auto& stack, auto&) { stack.SetTouchable(false); }, "table"},
        {"shrunk to nothing", [](auto&, auto& card) { card.SetScale(0); }, "table"},
        {"moved away", [](auto&, auto& card) { card.SetX(51); }, "table"},
        {"behind a window elsewhere", [](auto&, auto& card) { card.SetMask(Create<Quad>(40, 100)); }, "table"},
        {"behind a window elsewhere, but touchable there",
         [](auto& stack, auto&) {
             // This window ends at (1, 1), far from the touch, so it is the next call alone that
             // lets the card take it.
             stack.SetMask(Create<Quad>(1, 1));
             stack.SetTouchableWhereHidden(true);
         },
         "card"},
        {"behind a window right here", [](auto& stack, auto&) { stack.SetMask(Create<Quad>(60, 60)); }, "card"},
        {"behind a window that is still closed",
         [](auto&, auto& card) {
             // A window without width shows nothing of the card, and what is hidden lets the touch
             // through to the table.
             const auto window = Create<Quad>(100, 100);
             window->SetWidth(0);
             card.SetMask(window);
         },
         "table"},
        {"hidden below a disc", [](auto&, auto& card) { card.SetMask(Create<Disc>(71), true); }, "table"},
        {"beside a disc", [](auto&, auto& card) { card.SetMask(Create<Disc>(70), true); }, "card"},
        {"masked by two quads",
         [](auto&, auto& card) {
             // The second quad covers 45 to 55 both ways and so holds the touch; the first one
             // alone would miss it.
             const auto mask = Create<Container>();
             mask->AddChild(Create<Quad>(10, 10));
             mask->AddChild(Create<Quad>(10, 10)).SetPosition({45, 45});
             card.SetMask(mask);
         },
         "card"},
        {"masked by a hidden neighbour, where that stands",
         [](auto& stack, auto& card) {
             // The mask is a child of the stack and counts where it stands there, from 45 to 55.
             // Measured from the card at (20, 20) it would cover 65 to 75 and miss the touch.
             const auto mask = Create<Quad>(10, 10);
             mask->SetPosition({45, 45});
             mask->SetVisible(false);
             stack.AddChild(mask);
             card.SetPosition({20, 20});
             card.SetMask(mask);
         },
         "card"},
    };
    for (const auto& [what, change, touched] : CASES) {
        // A new stage for each case, or the changes of the case before and its finger, which is
        // still down, would carry over.
        stage_ = Create<Stage>(768, 1280);
        Put(Create<Quad>(768, 1280), "table");
        const auto stack = Create<Container>();
        stage_->AddChild(stack);
        const auto card = Put(Create<Quad>(100, 100), "card", {}, stack.get());
        change(*stack, *card);
        stage_->TouchBegan(1, {50, 50});
        EXPECT_EQ(Deliver(), touched + std::string(": 1 began")) << what;
    }
}

TEST_F(Touches, AMaskGoesOnTakingThem) {
    const auto content = Put(Create<Quad>(100, 100), "content");
    const auto mask = Put(Create<Quad>(100, 100), "mask");
    mask->SetAlpha(0);
    // The mask was put last and lies on top. It still takes the touch, although it is fully
    // transparent and now serves the content below it.
    content->SetMask(mask);
    stage_->TouchBegan(1, {50, 50});
    EXPECT_EQ(Deliver(), "mask: 1 began");
}

TEST_F(Touches, AllFingersOfAStepComeInOneEventThatGoesUp) {
    const auto board = Put(Create<Container>(), "board");
    Put(Create<Quad>(10, 10), "left", {0, 0}, board.get());
    Put(Create<Quad>(10, 10), "right", {20, 0}, board.get());
    stage_->TouchBegan(1, {5, 5});
    stage_->TouchBegan(2, {25, 5});
    // The event climbs from the left quad to the board and then goes to the right quad; the board
    // is told once, with both fingers.
    EXPECT_EQ(Deliver(), "left: 1 began; board: 1 began 2 began; right: 2 began");
    // Both moves fall into one step and merge. The finger is far outside the right quad by now but
    // stays with it, and the left quad hears nothing because its own finger rests.
    stage_->TouchMoved(2, {300, 300});
    stage_->TouchMoved(2, {400, 400});
    EXPECT_EQ(Deliver(), "right: 2 moved; board: 1 stationary 2 moved");
    stage_->TouchMoved(2, {400, 400});
    EXPECT_EQ(Deliver(), "");   // nothing has changed
}

TEST_F(Touches, AQuickTapIsNotLost) {
    Put(Create<Quad>(10, 10), "card");
    // Different phases of one finger do not merge, so two taps within a step make six events, in
    // the order in which they came in.
    for (int tap = 0; tap < 2; ++tap) {
        stage_->TouchBegan(1, {5, 5});
        stage_->TouchMoved(1, {6, 5});
        stage_->TouchEnded(1, {6, 5});
    }
    EXPECT_EQ(Deliver(), "card: 1 began; card: 1 moved; card: 1 ended; card: 1 began; card: 1 moved; card: 1 ended");
}

TEST_F(Touches, AListenerCanKeepThemFromTheContainers) {
    const auto board = Put(Create<Container>(), "board");
    Put(Create<Quad>(10, 10), "card", {}, board.get());
    onTouch_ = [](DisplayObject&, TouchEvent& event) { event.StopPropagation(); };
    stage_->TouchBegan(1, {5, 5});
    EXPECT_EQ(Deliver(), "card: 1 began");
}

TEST_F(Touches, StayWithTheObjectWhereverItIsMoved) {
    const auto strip = Put(Create<Container>(), "strip");
    const auto sticker = Put(Create<Quad>(10, 10), "sticker", {}, strip.get());
    stage_->TouchBegan(1, {5, 5});
    EXPECT_EQ(Deliver(), "sticker: 1 began; strip: 1 began");
    // This takes the sticker out of the strip while the finger is down. The strip is told once
    // that it has lost the touch and hears nothing of its end.
    stage_->AddChild(sticker);
    stage_->TouchMoved(1, {500, 500});
    EXPECT_EQ(Deliver(), "sticker: 1 moved; strip: none");   // for the strip the touch is gone
    stage_->TouchEnded(1, {500, 500});
    EXPECT_EQ(Deliver(), "sticker: 1 ended");
}

TEST_F(Touches, GoOnFurtherUpWhenTheirObjectLeaves) {
    const auto sky = Put(Create<Container>(), "sky");
    const auto balloon = Put(Create<Quad>(10, 10), "balloon", {}, sky.get());
    // The hook also runs for "balloon: none", when the balloon has no parent any more, so
    // RemoveFromParent is called a second time without one.
    onTouch_ = [&](DisplayObject& object, TouchEvent&) {
        if (&object == balloon.get())
            balloon->RemoveFromParent();   // pops at once; the sky still hears of this touch
    };
    stage_->TouchBegan(1, {5, 5});
    EXPECT_EQ(Deliver(), "balloon: 1 began; sky: 1 began");
    EXPECT_EQ(Deliver(), "balloon: none");
    stage_->TouchEnded(1, {5, 5});
    EXPECT_EQ(Deliver(), "sky: 1 ended");
}

TEST_F(Touches, NeverReachAnObjectThatHasLeftTheStage) {
    const struct {
        const char* when;
        bool isTakenByTheCard;
        const char* heard;
    } CASES[] = {
        {"between two steps", false, "card: none; shelf: none"},
        {"while the finger's end is being told", true, "card: 1 ended; shelf: none"},
    };
    for (const auto& [when, isTakenByTheCard, heard] : CASES) {
        const auto shelf = Put(Create<Container>(), "shelf");
        Put(Create<Quad>(10, 10), "card", {}, shelf.get());
        // The hook of the round before refers to that round's shelf variable, which is gone, so it
        // has to be cleared before anything is delivered.
        onTouch_ = nullptr;
        stage_->TouchBegan(1, {5, 5});
        Deliver();
        onTouch_ = [&](DisplayObject& object, TouchEvent& event) {
            // An object that is told something after it has left the stage must find no touches in
            // the event.
            EXPECT_TRUE(object.stage() || event.touches().empty());
            shelf->RemoveFromParent();
        };
        if (!isTakenByTheCard)
            shelf->RemoveFromParent();
        stage_->TouchEnded(1, {5, 5});
        EXPECT_EQ(Deliver(), heard) << when;
    }
}

TEST_F(Touches, AHoveringPointerIsHeardToLeave) {
    Put(Create<Quad>(10, 10), "card");
    Put(Create<Quad>(10, 10), "coin", {20, 0});
    stage_->PointerHovers(Point{5, 5});
    EXPECT_EQ(Deliver(), "card: -1 hover");
    stage_->PointerHovers(Point{25, 5});
    // The object that gains the pointer hears of it before the one that loses it.
    EXPECT_EQ(Deliver(), "coin: -1 hover; card: none");
    stage_->TouchBegan(0, {25, 5});
    EXPECT_EQ(Deliver(), "coin: 0 began");
    stage_->TouchEnded(0, {25, 5});
    // The end of finger 0 and the hover that follows fall into one step and share an event, since
    // they have different numbers.
    stage_->PointerHovers(Point{25, 5});
    EXPECT_EQ(Deliver(), "coin: 0 ended -1 hover");
    stage_->PointerHovers(std::nullopt);
    EXPECT_EQ(Deliver(), "coin: none");
}

TEST_F(Touches, AreCancelledWhenTheScreenIsLost) {
    Put(Create<Quad>(10, 10), "card");
    stage_->TouchBegan(1, {5, 5});
    Deliver();
    // Finger 2 has not been announced yet when everything is cancelled. Its beginning is still
    // told, beside the end of finger 1, and its own end follows in a second event.
    stage_->TouchBegan(2, {5, 5});
    stage_->CancelTouches();
    EXPECT_EQ(Deliver(), "card: 1 ended! 2 began; card: 2 ended!");
    // Cancelled fingers are forgotten, so later reports about them reach nobody.
    stage_->TouchMoved(1, {6, 6});
    stage_->TouchEnded(2, {6, 6});
    EXPECT_EQ(Deliver(), "");
}

TEST_F(Touches, AreMeasuredInAnyonesCoordinates) {
    const auto board = Put(Create<Container>(), "board", {100, 0});
    board->SetScale(2);
    Put(Create<Quad>(50, 50), "card", {}, board.get());
    Point place, movement;
    onTouch_ = [&](DisplayObject&, TouchEvent& event) {
        // The board begins at x = 100 and doubles its content, so (120, 10) becomes (20 / 2, 10 /
        // 2) = (10, 5), and a movement of 10 becomes 5.
        place = event.touches()[0].PositionIn(*board);
        movement = event.touches()[0].MovementIn(*board);
    };
    stage_->TouchBegan(1, {110, 10});
    Deliver();
    stage_->TouchMoved(1, {120, 10});
    Deliver();
    EXPECT_EQ(place, (Point{10, 5}));
    EXPECT_EQ(movement, (Point{5, 0}));
}

TEST(Frames, ReachWhoeverIsOnTheStageInTheOrderOfListening) {
    const auto stage = Create<Stage>(768, 1280);
    const auto shown = Create<Quad>(1, 1);
    const auto apart = Create<Quad>(1, 1);
    stage->AddChild(shown);
    std::string log;
    Listener<FrameEvent> first{[&](FrameEvent&) { log += "first "; }};
    Listener<FrameEvent> unseen{[&](FrameEvent&) { log += "unseen "; }};
    Listener<FrameEvent> late{[&](FrameEvent&) { log += "late "; }};
    Listener<FrameEvent> busy{[&](FrameEvent&) {
        log += "busy ";
        late.Listen(*stage);         // from the next step on
        shown->RemoveFromParent();   // which silences the one after us
    }};
    Listener<FrameEvent> last{[&](FrameEvent&) { log += "last "; }};
    // The order of these calls decides who hears first, not the tree: busy on the stage comes
    // between two listeners on its child. The quad apart is on no stage, so its listener stays
    // silent.
    first.Listen(*shown);
    unseen.Listen(*apart);
    busy.Listen(*stage);
    last.Listen(*shown);
    last.Listen(*shown);
    stage->DeliverFrame(1.0 / 60);
    EXPECT_EQ(std::exchange(log, {}), "first busy ");
    // With the quad back, first hears again; busy then takes it away once more before last has its
    // turn.
    stage->AddChild(shown);
    stage->DeliverFrame(1.0 / 60);
    EXPECT_EQ(std::exchange(log, {}), "first busy late ");
}

}   // namespace
}   // namespace Platform
