/*
 * Runs a shooting round: the airplane flies in along two curves, and then steering and dropping
 * begin together. Items and shots move by themselves, and whichever moves tests itself against the
 * other, so a hit is found from either side. Shots stay in shots_ from firing until a hit, the end
 * of their path or the end of the round. A struck airplane leads to Lose, while the base run's
 * report that all items are completed leads to Win; both routes first stop steering, timer and
 * shots through CeaseFire.
 */
#include "Brastel/Animation/Games/Arcade/Airplane/AirplaneWarAnimation.h"

#include "Brastel/Animation/Games/Arcade/Airplane/ScrollingSky.h"
#include "Brastel/Animation/Games/Arcade/SidewaysDrag.h"
#include "Brastel/Animation/Games/Shared/Explosion.h"
#include "Platform/Core/Random.h"

#include <algorithm>

namespace Brastel {

AirplaneWarAnimation::AirplaneWarAnimation(const XmlElement& xml)
    : DroppingGame(xml, GameFireworks::Prefer::OWN),
      atlas_(assets().AddAtlas(RequiredText(xml, "folder") + "/airplane")),
      shootSounds_(assets().AddSounds(xml.RequiredChild("shoot_sounds"))),
      aliensSounds_(assets().AddSounds(xml.RequiredChild("aliens_sounds"))),
      airplaneSound_(assets().AddSound(xml.RequiredChild("airplane_sound"))) {}

class AirplaneWarAnimation::Play : public Run {
public:
    explicit Play(AirplaneWarAnimation& game) : Run(game), game_(game) { AddScrollingSky(*this, game.atlas_); }

private:
    static constexpr int MINIMUM_ITEMS_TO_DROP = 20;
    static constexpr int ITEM_KINDS = 7;
    static constexpr double ITEM_SCALE = 0.8;
    static constexpr double AIRPLANE_WIDTH = 191.25;   // design units
    static constexpr double AIRPLANE_HEIGHT = 215;
    static constexpr double SHOT_WIDTH = 42;
    static constexpr double SHOT_HEIGHT = 75;
    static constexpr double AIRPLANE_START_MOTION_DELAY = 1;   // seconds, for each leg
    static constexpr double SHOT_FULL_PATH_DELAY = 2.5;
    static constexpr double BOOM_ROUNDS_PER_SECOND = 0.75;

    // The rate is scaled by the number of frames, so that a round lasts equally long whatever the
    // atlas holds: at 0.75 rounds a second, 6 frames play at 4.5 a second and 12 at 9, both taking
    // 1.33 seconds.
    Ref<Clip> NewClipOf(std::string_view prefix, double roundsPerSecond) {
        const std::vector<Ref<Texture>> frames = game_.atlas_.Frames(prefix);
        return NewClip(frames, roundsPerSecond * double(frames.size()));
    }
    bool Overlap(const DisplayObject& one, const DisplayObject& other) const {
        return one.Bounds(&screen()).Intersects(other.Bounds(&screen()));
    }

    // ---- the airplane comes in from above, in a curve to the right and one to the left ----

    void Start() override {
        airplane_ = NewClipOf("airplane_m_", 1);
        airplane_->SetName("airplane");
        SetDesignSize(*this, *airplane_, AIRPLANE_WIDTH, AIRPLANE_HEIGHT);
        airplane_->SetPosition({(stageWidth() - airplane_->width()) / 2, -airplane_->height()});
        screen().AddChild(airplane_);
        engine_ = sounds().Loop(game_.airplaneSound_);
        const double top = stageHeight() / 2 - airplane_->height();
        FlyTo(top, {0.75 * stageWidth(), top / 2}, [this](DisplayObject&) { AirplaneStart1MotionCompleted(); });
    }

    void AirplaneStart1MotionCompleted() {
        const double top = 0.98 * stageHeight() - airplane_->height();
        FlyTo(top, {0.25 * stageWidth(), (airplane_->y() + top) / 2}, [this](DisplayObject&) { StartWar(); });
    }

    // The target keeps the present x, so the control point alone bends the leg, and the airplane
    // arrives straight below where it set out.
    void FlyTo(double top, Point control, MotionPath::OnComplete onArrival) {
        entry_.emplace(animator(), *airplane_, MotionPath::Curve{.target = {airplane_->x(), top}, .control = control},
                       AIRPLANE_START_MOTION_DELAY, std::move(onArrival));
        entry_->StartMotion();
    }

    void StartWar() {
        engine_->Stop();
        // The limits are for the left edge: from -half to the stage's width less half, the
        // airplane's middle can reach both sides of the stage.
        const double half = airplane_->width() / 2;
        steering_.StartTracking(airplane_, -half, stageWidth() - half);
        StartDropping(MINIMUM_ITEMS_TO_DROP + RandomInteger(0, 5), shootDelay());
    }

    // ---- what comes down ----

    Ref<Image> NewItem() override {
        const int kind = RandomInteger(1, ITEM_KINDS);
        const Ref<Image> item = game_.atlas_.NewImage("drop_item" + std::to_string(kind));
        item->SetName("item");
        // UseStoneBoom casts this tag back to int, and std::any_cast throws if another type is
        // stored here.
        item->tag = kind;
        item->SetScale(ITEM_SCALE * scale());
        item->SetTouchable(false);
        return item;
    }

    static bool UseStoneBoom(const DisplayObject& item) {
        const int kind = std::any_cast<int>(item.tag);
        return kind == 1 || kind == 4 || kind == 5 || kind == 7;
    }

    double aimX() const override { return airplane_->x() + airplane_->width() / 2; }

    void ItemComesInSight(Image& item) override {
        UseStoneBoom(item) ? sounds().Play(game_.stoneSound_) : sounds().PlayOneOf(game_.aliensSounds_);
    }

    void DroppedItemLocationUpdate(Image& item) override {
        if (Overlap(item, *airplane_))
            return BoomAirplane();
        // The item takes only the first shot found here, whereas ShotLocationUpdated lets one shot
        // take every item it overlaps.
        const auto shot = std::ranges::find_if(shots_, [&](const Ref<Image>& one) { return Overlap(item, *one); });
        if (shot == shots_.end())
            return;
        ShotCompleted(**shot);
        BoomDroppedItem(item);
    }

    Ref<Clip> NewBoom(const DisplayObject& item) override {
        return NewClipOf(UseStoneBoom(item) ? "stone3_" : "boom2_", BOOM_ROUNDS_PER_SECOND);
    }

    // ---- shots ----

    double shootDelay() const { return SHOT_FULL_PATH_DELAY * 1.2 * SHOT_HEIGHT * scale() / stageWidth(); }

    void StartShooting() {
        // For example, at scale 1 on a stage 750 wide the delay is 2.5 * 1.2 * 75 / 750 = 0.3
        // seconds. The call after it fires the first shot without waiting for the timer.
        shootTimer_ = Every(shootDelay(), [this] { ShootTimerExpired(); });
        ShootTimerExpired();
    }

    void StopShooting() {
        if (shootTimer_)
            shootTimer_->Stop();
    }

    void ShootTimerExpired() {
        const Ref<Image> shot = screen().AddImage(game_.atlas_.Get("shot"), {});
        shot->SetName("shot");
        shot->SetTouchable(false);
        SetDesignSize(*this, *shot, SHOT_WIDTH, SHOT_HEIGHT);
        shot->SetPosition({aimX() - shot->width() / 2, airplane_->y() - shot->height()});
        shots_.push_back(shot);
        animator()
            .Animate(*shot, SHOT_FULL_PATH_DELAY)
            .Y(-shot->height())
            .OnUpdate([this, &flying = *shot] { ShotLocationUpdated(flying); })
            .OnComplete([this, &flying = *shot] { ShotCompleted(flying); });
        sounds().PlayOneOf(game_.shootSounds_);
    }

    /// The shot goes first: the last item ends the run, and all shots with it.
    void ShotLocationUpdated(Image& shot) {
        // This is a separate list with its own Refs, so the loop below does not depend on what
        // BoomDroppedItem does to the run's list.
        std::vector<Ref<Image>> hit = dropped_.items();
        std::erase_if(hit, [&](const Ref<Image>& item) { return !Overlap(*item, shot); });
        if (!hit.empty())
            ShotCompleted(shot);
        for (const Ref<Image>& item : hit)
            BoomDroppedItem(*item);
    }

    // The Ref keeps the shot alive to the end of this method, though the parent and shots_ both
    // let go of it. Its tweens go too, because their callbacks hold only a plain reference to the
    // shot.
    void ShotCompleted(Image& shot) {
        const Ref<Image> kept(shot);
        animator().RemoveTweensOf(shot);
        shot.RemoveFromParent();
        std::erase(shots_, kept);
    }

    // ---- the end ----

    void CeaseFire() {
        // Steering goes first because its callback can start the timer again. The loop ends
        // because each ShotCompleted takes its shot out of shots_.
        steering_.StopTracking();
        StopShooting();
        while (!shots_.empty())
            ShotCompleted(*shots_.back());
    }

    void BoomAirplane() {
        CeaseFire();
        BoomEverything();
        const Ref<Clip> boom = NewClipOf("airplane_explotion_", BOOM_ROUNDS_PER_SECOND);
        boom->SetScale(AIRPLANE_WIDTH * scale() / boom->width());
        Explode(*this, *airplane_, boom, [this] { Lose(); });
    }

    void AllItemsCompleted() override {
        CeaseFire();
        Win();
    }

    AirplaneWarAnimation& game_;
    Ref<Clip> airplane_;
    Ref<SoundChannel> engine_;
    std::optional<MotionPath> entry_;
    Ref<Repeat> shootTimer_;
    std::vector<Ref<Image>> shots_;
    // Declared last, so it is destroyed first, while the timer and the shots that its callbacks
    // use still exist.
    SidewaysDrag steering_{Bind([this] { StartShooting(); }), Bind([this] { StopShooting(); })};
};

std::unique_ptr<Visit> AirplaneWarAnimation::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
