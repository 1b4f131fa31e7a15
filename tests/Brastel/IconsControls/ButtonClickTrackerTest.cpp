/*
 * Feeds raw touches of one or two fingers to the application and counts what the trackers make of
 * them. Most tests describe a gesture as a list of Move and let Play send it, one frame per move,
 * to a button in the fixture's stage. The plain tracker is tested for taps, pauses and handlers
 * that throw or destroy it, the long touch tracker for telling its two events apart.
 */
#include "../Fixture.h"
#include "Brastel/IconsControls/LongTouchAndClickTracker.h"
#include "Platform/Display/Quad.h"

namespace Brastel {
namespace {

// The numbers are merely two different ids by which the application tells the fingers apart.
constexpr int THUMB = 1;
constexpr int INDEX = 2;

/// One thing that one finger does.
struct Move {
    int finger;
    enum { DOWN, TO, UP, LOST } action;
    Point place;
};

/// A button of 300 × 300 in the middle of a phone that is 1080 wide: a tap may stray by 56 pixels.
class TapTest : public AppFixture {
protected:
    // The button covers 400 to 700 across and 900 to 1200 down, so this point leaves room to stray
    // by more than the tolerance without leaving the button.
    static constexpr Point ON{500, 1000};
    static constexpr Point AWAY{100, 2300};   // where a palm rests

    TapTest() {
        button->SetPosition({400, 900});
        stage().AddChild(button);
    }
    // A step of one frame follows each move, so time passes between touches as on a device. LOST
    // differs from UP only in the last argument of TouchEnded, which marks the touch as cancelled.
    void Play(const std::vector<Move>& moves) {
        for (const auto& [finger, action, place] : moves) {
            switch (action) {
                case Move::DOWN:
                    application().TouchBegan(finger, place);
                    break;
                case Move::TO:
                    application().TouchMoved(finger, place);
                    break;
                case Move::UP:
                case Move::LOST:
                    application().TouchEnded(finger, place, action == Move::LOST);
                    break;
            }
            Run(1.0 / 60);
        }
    }
    void Tap() { Play({{INDEX, Move::DOWN, ON}, {INDEX, Move::UP, ON}}); }

    const Ref<Quad> button = Create<Quad>(300, 300, WHITE);
};

TEST_F(TapTest, AFingerTapsWhenItLiftsWhereItCameDown) {
    using enum decltype(Move::action);
    // The tolerance holds per axis: {56, -56} is about 79 pixels away and still a tap, while 57
    // along x alone is not. Passing outside the button does no harm if the finger lifts near its
    // start, but a touch that began elsewhere never becomes a tap. Two fingers on the button are
    // judged one by one, so they can give two taps.
    const struct {
        const char* what;
        std::vector<Move> moves;
        int taps;
    } CASES[] = {
        {"strays a little", {{INDEX, DOWN, ON}, {INDEX, UP, ON + Point{56, -56}}}, 1},
        {"strays too far, though it stays on the button", {{INDEX, DOWN, ON}, {INDEX, UP, ON + Point{57, 0}}}, 0},
        {"slides off", {{INDEX, DOWN, ON}, {INDEX, TO, AWAY}, {INDEX, UP, AWAY}}, 0},
        {"slides off and comes back", {{INDEX, DOWN, ON}, {INDEX, TO, AWAY}, {INDEX, TO, ON}, {INDEX, UP, ON}}, 1},
        {"slides onto the button", {{INDEX, DOWN, AWAY}, {INDEX, TO, ON}, {INDEX, UP, ON}}, 0},
        {"is taken away by the system", {{INDEX, DOWN, ON}, {INDEX, LOST, ON}}, 0},
        {"taps while a palm rests elsewhere",
         {{THUMB, DOWN, AWAY}, {INDEX, DOWN, ON}, {THUMB, TO, AWAY + Point{9, 0}}, {INDEX, UP, ON}},
         1},
        {"taps while a palm lifts",
         {{THUMB, DOWN, AWAY},
          {INDEX, DOWN, ON},
          {THUMB, UP, AWAY},
          {INDEX, UP, ON},
          {INDEX, DOWN, ON},
          {INDEX, UP, ON}},
         2},
        {"taps beside a finger that holds the button",
         {{THUMB, DOWN, ON}, {INDEX, DOWN, ON}, {INDEX, UP, ON}, {THUMB, UP, ON}},
         1},
        {"holds on when the first one has tapped, and moves",
         {{THUMB, DOWN, ON}, {INDEX, DOWN, ON}, {THUMB, UP, ON}, {INDEX, TO, ON + Point{5, 0}}, {INDEX, UP, ON}},
         2},
    };
    for (const auto& [what, moves, taps] : CASES) {
        int count = 0;
        ButtonClickTracker tracker([&] { ++count; });
        tracker.StartTracking(button);
        Play(moves);
        EXPECT_EQ(count, taps) << "A finger that " << what;
        // The resting palm is still down at the end of its case; cancelling it keeps it out of the
        // next one.
        application().TouchEnded(THUMB, AWAY, true);
        Run(0.1);
    }
}

// StopTracking(true) keeps the button, so StartTracking can resume without an argument. A plain
// StopTracking forgets it, and resuming then throws.
TEST_F(TapTest, APauseRemembersTheButton) {
    int taps = 0;
    ButtonClickTracker tracker([&] { ++taps; });
    tracker.StartTracking(button);
    tracker.StopTracking(true);
    Tap();
    EXPECT_EQ(taps, 0);
    tracker.StartTracking();
    Tap();
    EXPECT_EQ(taps, 1);
    tracker.StopTracking();
    EXPECT_THROW(tracker.StartTracking(), std::logic_error);
}

TEST_F(TapTest, AFingerThatLiftsDuringAPauseSpoilsNothing) {
    std::string heard;
    LongTouchAndClickTracker tracker([&] { heard += "tap"; }, [&] { heard += "long touch"; });
    tracker.StartTracking(button);
    Play({{INDEX, Move::DOWN, ON}});
    tracker.StopTracking(true);
    Play({{INDEX, Move::UP, ON}});
    // Long enough for a long touch, had the press survived the pause.
    Run(1.1);
    EXPECT_EQ(heard, "");
    tracker.StartTracking();
    // Still on the button, but 100 pixels from the first press on both axes. If the tracker
    // measured from that old press, this would be too far for a tap.
    const Point elsewhere = ON + Point{100, 100};
    Play({{INDEX, Move::DOWN, elsewhere}, {INDEX, Move::UP, elsewhere}});
    EXPECT_EQ(heard, "tap");
}

// The tracker accepts handlers with no argument, with the object, or with the object and the
// tracker itself. Two trackers may also watch one button, and a single tap reaches both.
TEST_F(TapTest, TheHandlerGetsWhatItAsksFor) {
    DisplayObject* tapped = nullptr;
    ButtonClickTracker* heardOf = nullptr;
    ButtonClickTracker withObject([&](DisplayObject& object) { tapped = &object; });
    ButtonClickTracker withTracker([&](DisplayObject&, ButtonClickTracker& tracker) { heardOf = &tracker; });
    withObject.StartTracking(button);
    withTracker.StartTracking(button);
    Tap();
    EXPECT_EQ(tapped, button.get());
    EXPECT_EQ(heardOf, &withTracker);
}

TEST_F(TapTest, AHandlerMayFailOrEndItsOwnButton) {
    int taps = 0;
    std::unique_ptr<ButtonClickTracker> tracker;
    // The first tap throws, which must neither escape from Tap nor stop the tracker. The second
    // destroys the tracker from within its own handler and removes the button, so the third finds
    // nothing and the count stays at 2.
    tracker = std::make_unique<ButtonClickTracker>([&] {
        if (++taps == 1)
            throw std::runtime_error("The first tap fails");
        tracker.reset();
        stage().RemoveChildren();
    });
    tracker->StartTracking(button);
    for (int tap = 0; tap < 3; ++tap)
        Tap();
    EXPECT_EQ(taps, 2);
}

// The limit lies between 0.9 and 1.1 seconds; with the three frames that Play adds before the
// lift, the first case lasts about 0.95. In the last case the finger spends the time off the
// button and then returns, which gives neither a long touch nor a tap.
TEST_F(TapTest, ALongTouchIsNoTap) {
    const struct {
        double seconds;
        Point lifts;
        std::string heard;
    } CASES[] = {
        {0.9, ON, "tap"},
        {1.1, ON, "long touch"},
        {1.1, AWAY, ""},
    };
    for (const auto& [seconds, lifts, expected] : CASES) {
        std::string heard;
        LongTouchAndClickTracker tracker([&] { heard += "tap"; }, [&] { heard += "long touch"; });
        tracker.StartTracking(button);
        Play({{INDEX, Move::DOWN, ON}, {INDEX, Move::TO, lifts}});
        Run(seconds);
        Play({{INDEX, Move::TO, ON}, {INDEX, Move::UP, ON}});
        EXPECT_EQ(heard, expected) << seconds << " s";
    }
}

}   // namespace
}   // namespace Brastel
