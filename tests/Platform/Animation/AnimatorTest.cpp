/*
 * Drives an animator by hand in steps of a sixtieth of a second and compares what was called with
 * an expected text. Callbacks append words to one log in the fixture; advancing the time hands
 * that log out and empties it, so an expectation sees just what came since the one before. On this
 * rest the checks of order, cancelling, changes made from within callbacks, nesting, ownership and
 * the frames of a clip.
 */
#include "Platform/Animation/Animator.h"

#include "Platform/Animation/Tween.h"
#include "Platform/Core/Errors.h"
#include "Platform/Display/Clip.h"
#include "Platform/Display/Quad.h"

#include <gtest/gtest.h>

#include <stdexcept>

namespace Platform {
namespace {

class Animators : public testing::Test {
protected:
    // The callback keeps its own copy of the word but reaches the log through the fixture, so it
    // may wait in an animator for many steps, though not beyond the test.
    Callback Note(std::string what) {
        return [this, what] { log_ += what + " "; };
    }
    /// What happens within so many steps of 1/60 s.
    std::string Run(int steps = 1) {
        for (int step = 0; step < steps; ++step)
            animator_->AdvanceTime(1.0 / 60);
        return std::exchange(log_, {});
    }
    Ref<Animator> animator_ = Create<Animator>();
    Ref<Quad> star_ = Create<Quad>(10, 10);
    std::string log_;
};

TEST_F(Animators, DoNotMistakeEachOthersCalls) {
    const auto other = Create<Animator>();
    animator_->DelayCall(Note("ours"), 0);
    // Both animators have just taken their first call. If ids were merely counted within each
    // animator, the two would be equal and this would cancel "ours".
    animator_->CancelCall(other->DelayCall(Note("theirs"), 0));
    EXPECT_EQ(Run(), "ours ");
}

TEST_F(Animators, CallLater) {
    animator_->DelayCall(Note("second"), 1);
    const CallId cancelled = animator_->DelayCall(Note("cancelled"), 0.5);
    const CallId next = animator_->DelayCall(Note("next"), 0);
    EXPECT_TRUE(animator_->isPending(next));
    EXPECT_EQ(Run(), "next ");
    EXPECT_FALSE(animator_->isPending(next));
    animator_->CancelCall(cancelled);
    // This call has already been made, and NO_CALL never stood for one; cancelling either must
    // leave "second" alone.
    animator_->CancelCall(next);
    animator_->CancelCall(NO_CALL);
    // One step has passed, so these 58 make 59 of the 60 that a delay of 1 s needs.
    EXPECT_EQ(Run(58), "");
    EXPECT_EQ(Run(), "second ") << "sixty steps are a second";
}

TEST_F(Animators, MoveWhatEndsTogetherInTheOrderOfComing) {
    animator_->Animate(*star_, 0.1).OnComplete(Note("tween"));
    animator_->DelayCall(Note("call"), 0.1);
    animator_->Animate(*star_, 0.1).OnComplete(Note("last"));
    // Six steps are 0.1 s, so all three fall due in the same step; tweens and calls then share one
    // order, that of being added.
    EXPECT_EQ(Run(6), "tween call last ");
}

TEST_F(Animators, CanBeChangedFromTheirOwnCallbacks) {
    // Each case happens inside the first callback of a step in which "after" would be called too.
    const struct {
        const char* what;
        std::function<void()> change;
        // What the log holds after the step in which the change happens, and after the step that
        // follows.
        const char* thisStep;
        const char* nextStep;
    } CASES[] = {
        {"purge", [&] { animator_->Purge(); }, "", ""},
        {"purge and add", [&] { animator_->Purge(), animator_->DelayCall(Note("new"), 0); }, "", "new "},
        {"add", [&] { animator_->DelayCall(Note("new"), 0); }, "after updated ", "new "},
        {"remove tweens", [&] { animator_->RemoveTweensOf(*star_); }, "after ", ""},
        {"lose the object", [&] { star_ = nullptr; }, "after ", ""},
        {"pause", [&] { animator_->Pause(); }, "", ""},
        {"destroy", [&] { animator_ = nullptr; }, "", ""},
        {"fail", [] { throw std::runtime_error("Oops"); }, "after updated ", ""},
    };
    for (const auto& [what, change, thisStep, nextStep] : CASES) {
        int reports = 0;
        SetErrorHandler([&](const UncaughtError&) { ++reports; });
        animator_ = Create<Animator>();
        // Some cases drop the star or the animator, so every case starts with new ones.
        star_ = Create<Quad>(10, 10);
        animator_->DelayCall(change, 0);
        animator_->DelayCall(Note("after"), 0);
        // A tween of no length ends in the same step as the two calls. It is added last, so
        // "updated" shows whether the step was still carried on after "after".
        animator_->Animate(*star_, 0).OnComplete(Note("updated"));
        animator_->AdvanceTime(0.1);
        EXPECT_EQ(std::exchange(log_, {}), thisStep) << what;
        // After "destroy" there is no animator left to run, and the empty text stands for its
        // silence.
        EXPECT_EQ(animator_ ? Run() : "", nextStep) << what;
        // Turning one side into a std::string compares the letters; two plain pointers would be
        // compared as addresses.
        EXPECT_EQ(reports, what == std::string("fail")) << what;
    }
    // The handler refers to a counter that ended with the loop, so it must not stay installed.
    SetErrorHandler(nullptr);
}

TEST_F(Animators, Nest) {
    Ref<Animator> game = Create<Animator>();
    animator_->Add(game);
    // Added twice, it must still move once per step; at double speed "game" would come after three
    // steps instead of six.
    animator_->Add(game);
    game->DelayCall(Note("game"), 0.1);
    game->Pause();
    // Sixty steps of the outer animator count for nothing while the inner one is paused:
    // afterwards the full 0.1 s is still to go.
    EXPECT_EQ(Run(60), "");
    game->Resume();
    EXPECT_EQ(Run(5), "");
    EXPECT_EQ(Run(), "game ");

    game->DelayCall(Note("again"), 0);
    // This takes the inner animator out but leaves its waiting call alone, which is why "again"
    // comes once it is back.
    animator_->Purge();
    EXPECT_EQ(Run(), "");
    animator_->Add(game);
    EXPECT_EQ(Run(), "again ");

    game->DelayCall(Note("never"), 0);
    game = nullptr;   // nobody else keeps it
    EXPECT_EQ(Run(), "");
}

TEST_F(Animators, KeepTweensButOnlyKnowClips) {
    Weak<Tween> tween = Create<Tween>(*star_, 1.0);
    // The Ref that Create returned ended with the statement above, and a Weak keeps nothing alive.
    EXPECT_FALSE(tween);
    tween = animator_->Animate(*star_, 1);
    EXPECT_TRUE(tween && animator_->HasTweensOf(*star_));
    Ref<Clip> clip = Create<Clip>(std::vector<Ref<Texture>>(2), 10);
    const Weak<Clip> known = clip;
    animator_->Add(clip);
    clip = nullptr;
    // The animator still had the clip in its list, yet the last Ref was the one just given up.
    EXPECT_FALSE(known);
    Run(60);
    EXPECT_FALSE(tween || animator_->HasTweensOf(*star_));
}

TEST_F(Animators, PassAMovementOn) {
    const auto other = Create<Animator>();
    const auto tween = Create<Tween>(*star_, 1.0);
    tween->X(60);
    animator_->Add(tween);
    other->Add(tween);
    other->AdvanceTime(0.1);
    Run(6);
    // A tenth of the way to 60 is 6. Had the first animator kept the tween, its six steps would
    // add another 0.1 s and lead to 12.
    EXPECT_DOUBLE_EQ(star_->x(), 6) << "it moves once, not twice as fast";
    EXPECT_FALSE(animator_->Contains(*tween));
}

TEST_F(Animators, ShowClipsFrameByFrame) {
    const auto clip = Create<Clip>(std::vector<Ref<Texture>>(4), 10);
    Listener<> complete{[&](Event&) { log_ += "complete "; }};
    complete.Listen(*clip, EventType::COMPLETE);
    for (int frame = 0; frame < 4; ++frame)
        clip->SetFrameAction(frame, Note(std::to_string(frame)));
    clip->SetOnLastFrame(Note("last"));
    animator_->Add(clip);
    // At 10 frames a second, 18 steps are 0.3 s, just when frame 3 begins; its own action comes
    // before the one for the last frame. Six steps later the 0.4 s are full and the clip starts
    // over.
    EXPECT_EQ(Run(18), "0 1 2 3 last ");
    EXPECT_EQ(Run(6), "complete 0 ");

    clip->SetLooping(false);
    clip->SetFramesPerSecond(1000);   // several frames within a step: no action is left out
    // A step now has time for about 16 frames. From frame 0 the clip passes the other three, and
    // without looping it ends there.
    EXPECT_EQ(Run(), "1 2 3 last complete ");
    EXPECT_TRUE(clip->isComplete() && !clip->isPlaying() && clip->currentFrame() == 3);
    EXPECT_EQ(Run(60), "");

    clip->SetFrameAction(2, [&] { clip->Stop(); });
    clip->Play();
    // Playing after the end starts from frame 0. The action of frame 2 stops the clip, so 3 is not
    // reached, and stopping also rewinds.
    EXPECT_EQ(Run(), "0 1 ");
    EXPECT_TRUE(!clip->isPlaying() && clip->currentFrame() == 0);

    clip->SetFrameAction(1, [&] { animator_->Purge(); });
    clip->Play();
    EXPECT_EQ(Run(2), "0 ");
    // Taken out by its own action, the clip stays on that frame, though the step had time for
    // more; unlike stopping, this does not rewind.
    EXPECT_EQ(clip->currentFrame(), 1);
}

}   // namespace
}   // namespace Platform
