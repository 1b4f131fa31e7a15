/*
 * Eggs appear at the mother turtle and fall to the ground, and a tap on the way only cracks the
 * shell. The egg's current frame is the memory of that tap: the landing reads it and lets a whole
 * egg break and a cracked one hatch. A hatched turtle runs off to the right and is counted when it
 * has gone, a broken egg straight away. The running turtles share one looping sound.
 */
#include "Brastel/Animation/Games/Rewards/Falling/TurtleEggsActivity.h"

#include "Brastel/Animation/Games/Rewards/Falling/FallingVisit.h"
#include "Brastel/Animation/Games/Shared/ComeForward.h"
#include "Brastel/Animation/Games/Shared/Explosion.h"

namespace Brastel {

TurtleEggsActivity::TurtleEggsActivity(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC),
      atlas_(assets().AddAtlas(RequiredText(xml, "path"))),
      clickedEggSound_(assets().AddSound(xml.RequiredChild("clicked_egg_sound"))),
      missedEggSound_(assets().AddSound(xml.RequiredChild("missed_egg_sound"))),
      walkingTurtleSound_(assets().AddSound(xml.RequiredChild("walking_turtle_sound"))) {}

class TurtleEggsActivity::Play : public FallingVisit {
public:
    explicit Play(TurtleEggsActivity& game) : FallingVisit(game, EggSchedule(game), MAX_EGGS_NUM), game_(game) {
        AddBackground(game.atlas_.Get("background"), Fit::MIDDLE);
        const Ref<Image> mother = screen().AddImage(game.atlas_.Get("mother"), {});
        SetDesignSize(*this, *mother, 584, 450);
        // Centred: at a width of 584 on a stage of 768 she stands at x 92.
        mother->SetX((stageWidth() - mother->width()) / 2);
        ComeForward(*this, *mother);
    }

private:
    static constexpr int MAX_EGGS_NUM = 10;
    static constexpr Point SIZE{153, 275};   // of eggs and baby turtles
    static constexpr double LAID_AT = 300;   // design units from the top
    static constexpr double APPEAR_SECONDS = 0.15;
    static constexpr double FADE_SECONDS = 1;
    static constexpr double END_SECONDS = 1.5;
    // The values are frame numbers of the "egg_" clip, so their order must match the pictures.
    enum EggFrame { WHOLE, CRACKED, BROKEN };

    void Launch(int index, double travelSeconds) override {
        const Ref<Clip> egg = NewClip(game_.atlas_.Frames("egg_"), Clip::DEFAULT_FRAMES_PER_SECOND, SIZE);
        // The frames are states and not a movement. A running clip would change them by itself,
        // and the landing could not tell whether the egg was tapped.
        egg->Stop();
        egg->SetAlpha(0);
        // The egg starts in the middle of the picture, not beyond its edge, so it fades in while
        // the fall already runs.
        animator().Animate(*egg, APPEAR_SECONDS).Alpha(1);
        Drop(egg, index, {LAID_AT * scale(), stageHeight() - egg->height(), travelSeconds});
    }

    void Tapped(Image& egg) override {
        // The cast holds because Launch hands only clips to Drop. The tween is left alone, so the
        // cracked egg falls on and hatches on the ground.
        static_cast<Clip&>(egg).SetCurrentFrame(CRACKED);
        sounds().Play(game_.clickedEggSound_);
    }

    void FallingTweenCompleted(Image& landed) override {
        Clip& egg = static_cast<Clip&>(landed);
        egg.currentFrame() == WHOLE ? Sink(egg) : Hatch(egg);
    }

    void Sink(Clip& egg) {
        egg.SetCurrentFrame(BROKEN);
        sounds().Play(game_.missedEggSound_);
        animator().Animate(egg, FADE_SECONDS).Alpha(0).OnComplete([&egg] { egg.RemoveFromParent(); });
        // Counted before the fade is over. For the last egg END_SECONDS leaves 1.5 seconds, enough
        // for the fade of one second.
        OneIsDone();
    }

    void Hatch(Clip& egg) {
        const Ref<Clip> turtle = NewClip(game_.atlas_.Frames("running_"), 16, SIZE);
        // Egg and turtle share SIZE, so the same corner puts the turtle just where the egg lay.
        turtle->SetPosition(egg.position());
        egg.RemoveFromParent();
        // Only the first runner starts the sound and only the last one stops it. Two that overlap
        // take the count through 1, 2, 1, 0, with one Loop and one Stop.
        if (++runningTurtlesCount_ == 1)
            walking_ = sounds().Loop(game_.walkingTurtleSound_);
        SendAway(turtle, TurtleRun(turtle->Bounds(nullptr), stageSize()), [this] { RunningTweenCompleted(); });
    }

    void RunningTweenCompleted() {
        if (--runningTurtlesCount_ == 0)
            walking_->Stop();
        OneIsDone();
    }

    void AllAreDone() override {
        After(END_SECONDS, [this] { End(); });
    }

    TurtleEggsActivity& game_;
    int runningTurtlesCount_ = 0;
    Ref<SoundChannel> walking_;
};

std::unique_ptr<Visit> TurtleEggsActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
