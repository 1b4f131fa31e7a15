/*
 * Builds a small arm from JSON texts and checks where its hand ends up while animations play,
 * limbs reach for targets and bones are stretched. Tests start an animation with Play, move time
 * on with AdvanceTime or through a stage's frames, and compare positions worked out by hand. Later
 * tests load the same arm from files, feed in faulty descriptions and put other pictures or
 * objects into its slots. Angles are in degrees and y grows downwards, so a quarter turn makes the
 * arm hang down from its shoulder.
 */
#include "Platform/Device/Window.h"
#include "Platform/Display/Stage.h"
#include "Platform/Figures/Figure.h"
#include "Platform/Media/Loading.h"
#include "tests/Platform/TemporaryFolder.h"

#include <gtest/gtest.h>

#include <cmath>
#include <thread>

namespace Platform {
namespace {

/// An arm that lies to the right of its shoulder at (10, 20): two bones of 10, then the hand, and a hat that is not
/// worn.
constexpr const char* ARM = R"({
    "default": "rest",
    "bones": [{"name": "shoulder", "x": 10, "y": 20},
              {"name": "elbow", "parent": "shoulder", "x": 10, "turn": 0, "length": 10},
              {"name": "hand", "parent": "elbow", "x": 10}],
    "slots": [{"name": "hand", "bone": "hand", "part": "open"}, {"name": "hat", "bone": "shoulder"}],
    "limbs": [["shoulder", "elbow"], ["elbow"]],
    "animations": {
        "rest": {"seconds": 1},
        "down": {"seconds": 1, "bones": {"shoulder": {"turn": [[0, 90]]}}},
        "swing": {"bones": {"shoulder": {"turn": [[0, 0], [2, 180]]}, "elbow": {"move": [[0, 0, 0], [2, 4, 0]]}},
                  "slots": {"hand": {"part": [[0, "open"], [1, "fist"]], "alpha": [[0, 1], [2, 0]]}}}}})";
// Each part is a rectangle of the picture with the joint that is laid on the bone, measured from
// the part's own corner: the left edge, halfway down, for "open", and the centre for "fist".
constexpr const char* PARTS = R"({"open": {"x": 0, "y": 0, "width": 4, "height": 2, "jointX": 0, "jointY": 1},
                                  "fist": {"x": 4, "y": 0, "width": 2, "height": 2, "jointX": 1, "jointY": 1}})";

// The order of the members matters, since they are initialised from top to bottom: the window
// before the texture, then the skeleton that uses the texture, and last the figure that uses the
// skeleton.
class FigureTest : public testing::Test {
protected:
    Window window{"Test", 16, 16, Window::Place::MEMORY};   // textures need one
    Ref<Texture> picture = Texture::FromBitmap(*Create<Bitmap>(8, 8));
    Ref<Skeleton> skeleton = Create<Skeleton>(Value::FromJson(ARM), Value::FromJson(PARTS), picture);
    Ref<Figure> arm = Create<Figure>(skeleton);

    // Compares with a small tolerance, because turning bones leaves rounding errors.
    void ExpectHandAt(Point place, const std::string& when) const {
        const Point hand = arm->BonePosition("hand");
        EXPECT_NEAR(hand.x, place.x, 1e-6) << when;
        EXPECT_NEAR(hand.y, place.y, 1e-6) << when;
    }
};

TEST_F(FigureTest, BonesCarryWhatHangsOnThem) {
    // A union that changes nothing means that the bounds already contain the hand's picture: the
    // bone is at (30, 20) and the joint of "open" one below the top, which gives (30, 19, 4, 2).
    EXPECT_EQ(arm->OwnBounds().Union({30, 19, 4, 2}), arm->OwnBounds()) << "the size is known before anything moves";

    arm->Play("swing", 1);
    ExpectHandAt({30, 20}, "at the start");
    // Halfway through the two seconds the shoulder is turned by 90 degrees and the elbow moved by
    // 2, so the hand hangs 10 + 2 + 10 = 22 below the shoulder, at y = 42.
    arm->AdvanceTime(1);
    ExpectHandAt({10, 42}, "after a quarter turn, two longer");
    EXPECT_EQ(arm->Slot("hand")->texture()->name(), "fist");
    EXPECT_NEAR(arm->Slot("hand")->alpha(), 0.5, 1e-6);
    EXPECT_NEAR(arm->Slot("hand")->Bounds(arm.get()).center().y, 42, 1e-6)
        << "the picture lies with its joint on the bone";

    // Only the 10 behind the elbow are stretched: 12 + 3 × 10 = 42 below the shoulder gives y =
    // 62. A second later the elbow has moved by 4 and the arm points left, so 14 + 30 = 44 leads
    // to x = -34.
    arm->SetBoneOffset("elbow", {.scaleX = 3});
    ExpectHandAt({10, 62}, "a stretched bone takes the hand along at once");
    arm->AdvanceTime(1);
    ExpectHandAt({-34, 20}, "and stays stretched while the animation goes on");

    arm->Play("rest");
    EXPECT_EQ(arm->Slot("hand")->texture()->name(), "open") << "what an animation changed ends with it";
    EXPECT_EQ(arm->Slot("hand")->alpha(), 1);
}

// The limb has two bones of 10 and so reaches 20 from the shoulder. The first target is about 17
// away and the second about 11; the third is 80 away, where the straight arm stops at (10, 40).
// For the last one the arm folds back onto its own shoulder.
TEST_F(FigureTest, ALimbFollowsItsTarget) {
    const struct {
        const char* what;
        Point target, hand;
    } CASES[] = {
        {"within reach", {22, 32}, {22, 32}},
        {"on the other side", {4, 11}, {4, 11}},
        {"out of reach it points there", {10, 100}, {10, 40}},
        {"on its own shoulder", {10, 20}, {10, 20}},
    };
    arm->Play("down");
    for (const auto& [what, target, hand] : CASES) {
        arm->SetLimbTarget("shoulder", target);
        arm->AdvanceTime(0.1);
        ExpectHandAt(hand, what);
    }
    // Takes effect at once, without a step of time in between.
    arm->ClearLimbTarget("shoulder");
    ExpectHandAt({10, 40}, "let go, it does what the animation says");

    auto room = Create<Container>();
    room->AddChild(arm);
    arm->SetPosition({100, 0});
    arm->SetScale(2);
    // The room's (144, 64) is ((144 - 100) / 2, 64 / 2) = (22, 32) in the figure, the first target
    // from above.
    arm->SetLimbTarget("shoulder", {144, 64}, room.get());
    ExpectHandAt({22, 32}, "the target may be given in another space");
}

// A limb of one bone can only turn towards its target, so the length has to come from the
// stretching. From the elbow at (20, 20) to the target it is 16 across and 12 down, a distance of
// 20, which makes a scale of 2.
TEST_F(FigureTest, AFishingLineEndsWhereTheChildTapped) {
    const Point tapped{36, 32};
    const Point elbow = arm->BonePosition("elbow");
    arm->SetLimbTarget("elbow", tapped);
    arm->SetBoneOffset("elbow", {.scaleX = Distance(elbow, tapped) / 10});
    ExpectHandAt(tapped, "the line is 10 long and gets stretched");
}

TEST_F(FigureTest, FadesFromThePoseBeforeTheShortWayRound) {
    arm->Play("swing", 1);
    arm->AdvanceTime(2);   // ends at 180 degrees
    // The last argument is the length of the fade in seconds, the one before it the speed.
    arm->Play("down", Figure::ENDLESS, 1, 1);
    ExpectHandAt({-14, 20}, "it begins where it was");
    arm->AdvanceTime(0.5);
    const Point hand = arm->BonePosition("hand") - Point{10, 20};
    // Halfway between 180 and 90 degrees lie 135, or 3/4 of PI; the long way round would point the
    // arm up to the right instead.
    EXPECT_NEAR(std::atan2(hand.y, hand.x), PI * 3 / 4, 1e-6);
    arm->AdvanceTime(0.5);
    ExpectHandAt({10, 40}, "it arrives");
}

TEST_F(FigureTest, PlaysAsOftenAsAskedAndSaysSoOnce) {
    int endings = 0;
    arm->SetOnComplete([&] { endings++; });
    // Three rounds of two seconds at double speed take 3 seconds. After 2.5 of them the animation
    // has run for 5, which is one second into the third round.
    const auto swings = arm->Play("swing", 3, 2);
    EXPECT_EQ(swings->totalSeconds(), 3);
    arm->AdvanceTime(2.5);
    EXPECT_TRUE(swings->isPlaying());
    ExpectHandAt({10, 42}, "in the middle of the third");
    arm->AdvanceTime(1);
    // A step beyond the end, to show that the completion is not reported again.
    arm->AdvanceTime(1);
    EXPECT_FALSE(swings->isPlaying());
    EXPECT_EQ(endings, 1);
    ExpectHandAt({-14, 20}, "it keeps the last pose");

    // A name that the skeleton does not know leads to the default animation, and that reports its
    // end too, which adds two endings.
    for (const char* name : {"", "no such animation"}) {
        arm->Play(name, 1);
        EXPECT_EQ(arm->animation(), "rest") << "the default one";
        arm->AdvanceTime(1);
    }
    EXPECT_EQ(endings, 3);

    const auto stopped = arm->Play("swing", 1);
    arm->AdvanceTime(1);
    arm->Stop();
    arm->AdvanceTime(5);
    EXPECT_FALSE(stopped->isPlaying());
    ExpectHandAt({10, 42}, "stopped, it keeps its pose");
    EXPECT_EQ(endings, 3) << "and calls nobody";

    arm->SetOnComplete([&] { arm = nullptr; });   // the callee may be the one who lets go of the figure
    arm->Play("swing", 1);
    // The temporary Ref keeps the figure alive until AdvanceTime has returned, although the
    // callback lets go of arm in the middle of it.
    Ref<Figure>(arm)->AdvanceTime(2);
    EXPECT_FALSE(arm);
}

// Play puts back what animations have changed in a slot, but not what a caller has set: no
// animation here touches the hat, so its texture and alpha outlast both changes.
TEST_F(FigureTest, ACallersPictureStaysInItsSlot) {
    const auto hat = Create<Texture>(*picture, Rectangle{0, 0, 8, 4});
    arm->Slot("hat")->SetTexture(hat);
    arm->Slot("hat")->SetAlpha(0.5);
    arm->Play("swing", 1);
    arm->AdvanceTime(1);
    arm->Play("rest");
    EXPECT_EQ(arm->Slot("hat")->texture().get(), hat.get());
    EXPECT_EQ(arm->Slot("hat")->alpha(), 0.5);
    EXPECT_EQ(arm->Slot("no such slot"), nullptr);
}

TEST_F(FigureTest, MovesOnWhenTheAnimatorsAreEmptied) {
    Stage stage(100, 100);
    const auto animator = Create<Animator>();
    stage.AddChild(arm);
    arm->Play("swing");
    // The figure depends on no animator: with this one emptied, the frames of the stage still move
    // it on.
    animator->Purge();
    stage.DeliverFrame(1);
    ExpectHandAt({10, 42}, "by itself");

    // From here on the animator alone drives the figure. The stage's half second is ignored, and
    // the animator's second completes the round of two, so the hand is back at the start.
    animator->Add(arm);
    stage.DeliverFrame(0.5);
    ExpectHandAt({10, 42}, "in the hands of a paused game");
    animator->AdvanceTime(1);
    ExpectHandAt({30, 20}, "a round is over");
    // The stage is a local and ends before the fixture's figure, so the figure is taken off it
    // first.
    stage.RemoveChildren();
}

TEST_F(FigureTest, IsReadFromThreeFiles) {
    const TemporaryFolder folder;
    const Bytes png = EncodePng(*Create<Bitmap>(8, 8));
    for (const std::string name : {"arm", "torn", "broken"}) {
        // The first 300 characters are a JSON text that breaks off in the middle.
        folder.WriteText(name + "_skeleton.json", name == "torn" ? std::string(ARM).substr(0, 300) : ARM);
        folder.WriteText(name + "_parts.json", PARTS);
        folder.Write(name + "_parts.png", png);
    }
    folder.WriteText("broken_parts.png", "no picture");
    const struct {
        const char* name;
        const char* missing;   // part of the reason; none: it can be read
    } CASES[] = {{"arm", ""}, {"broken", "broken_parts.png"}, {"torn", "torn"}, {"nobody", "nobody_skeleton.json"}};
    for (const auto& [name, missing] : CASES) {
        int calls = 0;
        Skeleton::Load(folder.PathOf(name), [&](const Ref<Skeleton>& read, const std::string& reason) {
            calls++;
            EXPECT_EQ(bool(read), reason.empty()) << name;
            EXPECT_NE(reason.find(missing), std::string::npos) << reason;
        });
        EXPECT_EQ(calls, 0) << "never inside the call that starts it";
        // Results from the workers and texture uploads are handed on by these calls, so the test
        // has to keep making them. It gives up after 2000 rounds of at least a millisecond, and
        // the count below then fails.
        for (int step = 0; step < 2000 && calls == 0; step++) {
            Workers::instance().DeliverFinished();
            Texture::AdvanceUploads();
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
        }
        EXPECT_EQ(calls, 1) << name;
    }
}

// Each case breaks one rule and expects a piece of the message that names it. A parent must stand
// before its children, which also rules out circles; a part must fit into the picture, and 4 + 5
// exceeds its width of 8; the times of keys must not run backwards, and a move needs a time and
// two values.
TEST_F(FigureTest, FaultyFilesSayWhatIsWrong) {
    const struct {
        const char* skeleton;
        const char* parts;
        const char* reason;
    } CASES[] = {
        {"[]", "{}", "missing"},
        {R"({"bones": []})", "{}", "no bones"},
        {R"({"bones": [{"name": "a", "parent": "b"}, {"name": "b", "parent": "a"}]})", "{}", "behind its parent 'b'"},
        {R"({"bones": [{"name": "a", "x": "far"}]})", "{}", "x of bone 'a'"},
        {R"({"bones": [{"name": "a"}], "slots": [{"name": "s", "bone": "b"}]})", "{}", "no bone 'b'"},
        {R"({"bones": [{"name": "a"}]})", R"({"p": {"x": 4, "width": 5, "height": 1}})", "'p' lies outside"},
        {R"({"bones": [{"name": "a"}], "animations": {"go": {"bones": {"a": {"turn": [[1, 0], [0, 0]]}}}}})", "{}",
         "order"},
        {R"({"bones": [{"name": "a"}], "animations": {"go": {"bones": {"a": {"move": [[0, 1]]}}}}})", "{}",
         "incomplete"},
        {R"({"bones": [{"name": "a"}], "animations": {"go": {"bones": {"a": {"turn": [[0, 1, "jump"]]}}}}})", "{}",
         "jump"},
        {R"({"bones": [{"name": "a"}], "default": "go"})", "{}", "'go'"},
    };
    for (const auto& [skeleton, parts, reason] : CASES)
        try {
            // Faults must come as std::runtime_error; another type would pass the handler below
            // and fail the test.
            Create<Skeleton>(Value::FromJson(skeleton), Value::FromJson(parts), picture);
            ADD_FAILURE() << skeleton;
        } catch (const std::runtime_error& fault) {
            EXPECT_NE(std::string(fault.what()).find(reason), std::string::npos) << fault.what();
        }
}

TEST_F(FigureTest, AStretchedBoneCarriesItsChildWithoutStretchingIt) {
    // The elbow is at x = 20 and its bone becomes 80 long, so the hand is at 100, while its
    // picture keeps its size of 4 × 2.
    arm->SetBoneOffset("elbow", {.scaleX = 8});
    EXPECT_EQ(arm->Slot("hand")->Bounds(arm.get()), Rectangle(100, 19, 4, 2));
}

TEST_F(FigureTest, ASlotShowsAnotherPictureInItsOwnSize) {
    arm->Slot("hand")->SetTexture(picture);
    // The joint of "open" is at the left edge and halfway down. In a picture of 8 × 8 that is (0,
    // 4), so its corner lies at (30, 20 - 4).
    EXPECT_EQ(arm->Slot("hand")->Bounds(arm.get()), Rectangle(30, 16, 8, 8)) << "held like the one before";
    // The anchor is a fraction of the picture's size, here (4, 8), which puts the corner at (26,
    // 12). It outlasts the next Play.
    arm->SetSlotAnchor("hand", {0.5, 1});
    arm->Play("rest");
    EXPECT_EQ(arm->Slot("hand")->Bounds(arm.get()), Rectangle(26, 12, 8, 8));
}

TEST_F(FigureTest, ASlotCarriesAnyObjectAndGivesItBack) {
    const auto ball = Create<Image>(picture);
    ASSERT_TRUE(arm->ShowInSlot("hand", ball));
    arm->Play("down");
    // The origin of the ball lies on the hand's bone and follows it, while the slot's own picture
    // is hidden to make room.
    EXPECT_NEAR(Distance(ball->ToSpace(arm.get()).Apply(Point()), {10, 40}), 0, 1e-6);
    EXPECT_FALSE(arm->Slot("hand")->visible());

    EXPECT_EQ(arm->TakeFromSlot("hand").get(), ball.get());
    EXPECT_EQ(ball->parent(), nullptr);
    EXPECT_TRUE(arm->Slot("hand")->visible());
}

TEST_F(FigureTest, StandsStillWithTheGameThatGovernsIt) {
    Stage stage(100, 100);
    const auto game = Create<Container>();
    const auto animator = Create<Animator>();
    game->SetGoverningAnimator(animator.get());
    game->AddChild(arm);
    stage.AddChild(game);
    arm->Play("swing");
    animator->Pause();
    stage.DeliverFrame(1);
    ExpectHandAt({30, 20}, "paused");
    animator->Resume();
    // The second that passed during the pause is not made up for: the hand is where one second of
    // playing takes it.
    stage.DeliverFrame(1);
    ExpectHandAt({10, 42}, "playing on");
    stage.RemoveChildren();
}

}   // namespace
}   // namespace Platform
