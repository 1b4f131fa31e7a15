/*
 * Chicks fall past a musician who is drawn by lot for the visit. Launch makes a chick and hands it
 * to Drop, which reports back through Tapped or FallingTweenCompleted. Both ways must lead to one
 * OneIsDone for each chick: at once for a chick that fell out of sight, after the flight for a
 * tapped one.
 */
#include "Brastel/Animation/Games/Rewards/Falling/ChickAnimation.h"

#include "Brastel/Animation/Games/Rewards/Falling/FallingVisit.h"
#include "Brastel/Animation/Games/Shared/ComeForward.h"
#include "Platform/Core/Random.h"

namespace Brastel {

ChickAnimation::ChickAnimation(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC),
      chicks_(assets().AddAtlas(RequiredText(xml, "folder") + "/chick1")),
      musicians_(assets().AddAtlas(RequiredText(xml, "folder") + "/chick2")),
      chickSounds_(assets().AddSounds(xml.RequiredChild("chick_sounds_group"))),
      drumSounds_(assets().AddSounds(xml.RequiredChild("drum_sounds_group"))),
      guitarSounds_(assets().AddSounds(xml.RequiredChild("guitar_sounds_group"))) {
    SetNewBackgroundVolume(0);
}

class ChickAnimation::Play : public FallingVisit {
public:
    explicit Play(ChickAnimation& game) : FallingVisit(game, SCHEDULE, MAX_CHICKS_NUM), game_(game) {
        AddBackground(game.chicks_.Get("fd_1"), Fit::MIDDLE);
        AddMusician(RandomChance(0.5));
    }

private:
    static constexpr int MAX_CHICKS_NUM = 10;
    static constexpr LaunchSchedule SCHEDULE{.gapBase = 1.5, .joinChance = 0.1, .travelBase = 6, .sprintChance = 0.2};
    static constexpr Point MUSICIAN_FEET{384, 1144};

    void AddMusician(bool isDrummer) {
        const Ref<Clip> musician = isDrummer ? NewClip(game_.musicians_.Frames("sos_m2_"), 12, {400, 430})
                                             : NewClip(game_.musicians_.Frames("sos_m1_"), 7, {304, 504});
        // The position is that of the upper left corner, so half the width and the full height are
        // taken off to put the feet on the mark. At scale 1 a drummer of 400 by 430 gets x 384 -
        // 200 = 184 and y 1144 - 430 = 714.
        musician->SetPosition(
            {MUSICIAN_FEET.x * scaleX() - musician->width() / 2, MUSICIAN_FEET.y * scaleY() - musician->height()});
        musician->SetTouchable(false);
        screen().AddChild(musician);
        ComeForward(*this, *musician);
        // An empty group leaves the musician without a tune; RandomElement needs at least one to
        // draw from.
        if (const SoundIds& tunes = isDrummer ? game_.drumSounds_ : game_.guitarSounds_; !tunes.empty())
            sounds().Loop(RandomElement(tunes));
    }

    void Launch(int index, double travelSeconds) override {
        const Ref<Clip> chick = NewClip(game_.chicks_.Frames("sos1_"), 10, {200, 215});
        // The fall starts one height above the stage and ends one height below it, so the chick
        // neither appears nor vanishes in view.
        Drop(chick, index, {-chick->height(), stageHeight() + chick->height(), travelSeconds});
    }

    void Tapped(Image& chick) override {
        const Ref<Clip> flyer = NewClip(game_.chicks_.Frames("sos2_"), 12, {150, 200});
        flyer->SetPosition(chick.position());
        // The box is measured before the pivot moves and the clip is mirrored, because ChickFlight
        // works with its left edge. A flight to the left has a target of minus the width, so a
        // positive x means to the right.
        const Escape flight = ChickFlight(flyer->Bounds(nullptr), stageSize());
        flyer->AlignPivot(0.5, 0.5);
        if (flight.target.x > 0)
            flyer->SetScaleX(-flyer->scaleX());   // it is drawn facing left
        SendAway(flyer, flight, [this] { OneIsDone(); });
        sounds().PlayOneOf(game_.chickSounds_);
        // Without this the fall would run to its end and count the same chick a second time.
        animator().RemoveTweensOf(chick);
        chick.RemoveFromParent();
    }

    void FallingTweenCompleted(Image& chick) override {
        chick.RemoveFromParent();
        OneIsDone();
    }

    ChickAnimation& game_;
};

std::unique_ptr<Visit> ChickAnimation::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
