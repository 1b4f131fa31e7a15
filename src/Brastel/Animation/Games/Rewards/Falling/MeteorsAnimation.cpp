/*
 * Meteors are prepared in full when the visit is built, and Launch only picks one by its index and
 * sets it going. Its path then ends in a landing or in a tap that puts a burst in its place. Both
 * ways go through TakeAway, which halts sound, motion and frames together, and both report the
 * meteor as done once.
 */
#include "Brastel/Animation/Games/Rewards/Falling/MeteorsAnimation.h"

#include "Brastel/Animation/Games/Rewards/Falling/Flights.h"
#include "Brastel/Animation/Games/Shared/LaunchingVisit.h"
#include "Brastel/Animation/Kit/ClipXml.h"

#include <array>
#include <stdexcept>

namespace Brastel {

MeteorsAnimation::MeteorsAnimation(const XmlElement& xml)
    : MiniGame(xml.Text("id")),
      clips_(assets().Own<ClipXml>(xml, assets().soundSet())),
      clickSound_(assets().AddSound(xml.RequiredChild("click_sound"))),
      fallingSound_(assets().AddSound(xml.RequiredChild("falling_sound"))) {}

class MeteorsAnimation::Play : public LaunchingVisit {
public:
    explicit Play(MeteorsAnimation& game) : LaunchingVisit(game, SCHEDULE, MAX_METEORS_NUM), game_(game) {
        // Missing pictures throw here, before anything has been launched.
        for (Meteor& meteor : meteors_) {
            meteor.falling = RequiredClip("meteor_", 15);
            meteor.boom = RequiredClip("boom_", 12);
        }
        if (const Ref<Image> sky = game.clips_.CreateImage("background"))
            AddBackground(sky->texture(), Fit::MIDDLE);
    }

private:
    static constexpr int MAX_METEORS_NUM = 7;
    static constexpr LaunchSchedule SCHEDULE{.gapBase = 4, .joinChance = 0.33, .travelBase = 6, .sprintChance = 0.2};

    // The clips are there from the start; the sound channel is set by Launch, so TakeAway may only
    // follow a launch.
    struct Meteor {
        Ref<Clip> falling;
        Ref<Clip> boom;
        Ref<SoundChannel> whoosh;
    };

    Ref<Clip> RequiredClip(const std::string& prefix, double framesPerSecond) const {
        if (const Ref<Clip> clip = game_.clips_.CreateClip(prefix, framesPerSecond))
            return clip;
        throw std::out_of_range("No pictures \"" + prefix + "\" in the game " + game_.name());
    }

    void Launch(int index, double travelSeconds) override {
        // The handlers below keep a reference to this element, which stays valid because the array
        // has a fixed size. The index must be below MAX_METEORS_NUM.
        Meteor& meteor = meteors_[index];
        const MeteorPath path = DrawMeteorPath(meteor.falling->height(), {stageWidth(), stageHeight()});
        meteor.falling->SetName(std::to_string(index));
        meteor.falling->SetPosition(path.from);
        meteor.falling->LimitTouchesToShape();
        screen().AddChild(meteor.falling);
        // The clip itself goes to the animator to turn its frames; the tween below only moves it.
        // TakeAway has to remove both.
        animator().Add(meteor.falling);
        OnTap(meteor.falling, [this, &meteor] { MeteorClicked(meteor); });
        animator().Animate(*meteor.falling, travelSeconds).MoveTo(path.to.x, path.to.y).OnComplete([this, &meteor] {
            TakeAway(meteor);
            OneIsDone();
        });
        meteor.whoosh = sounds().Loop(game_.fallingSound_);
    }

    /// The last frame of its burst stays in the sky.
    void MeteorClicked(Meteor& meteor) {
        // The meteor goes first, which also prevents a second tap. Its position can still be read
        // afterwards, because the array holds a Ref to it.
        TakeAway(meteor);
        meteor.boom->SetPosition(meteor.falling->position());
        meteor.boom->SetTouchable(false);
        meteor.boom->SetLooping(false);
        screen().AddChild(meteor.boom);
        animator().Add(meteor.boom);
        sounds().Play(game_.clickSound_);
        // The meteor counts once its burst has played through: six frames at 12 a second would
        // make half a second.
        After(meteor.boom->totalSeconds(), [this] { OneIsDone(); });
    }

    void TakeAway(Meteor& meteor) {
        meteor.whoosh->Stop();
        // Otherwise a tapped meteor would still complete its fall and be counted twice.
        animator().RemoveTweensOf(*meteor.falling);
        animator().Remove(meteor.falling);
        meteor.falling->RemoveFromParent();
    }

    MeteorsAnimation& game_;
    std::array<Meteor, MAX_METEORS_NUM> meteors_;
};

std::unique_ptr<Visit> MeteorsAnimation::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
