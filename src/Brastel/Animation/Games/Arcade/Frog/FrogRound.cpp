/*
 * Runs one game as a chain of delayed calls and taps. StartWheelLevel waits, GoToLevel fills the
 * wheel, and a tap sends the tongue out, whose last frames call TestTongue to eat an insect or
 * hurt the frog. Eating the last insect leads back to StartWheelLevel, until GoToLevel finds the
 * last level done and reports the win. Strokes and wheel run on clock_, which a loss pauses and
 * AddLife resumes. stroke_ carries what one stroke has met from test to test.
 */
#include "Brastel/Animation/Games/Arcade/Frog/FrogRound.h"

#include "Brastel/Animation/Games/Arcade/Frog/FrogLevels.h"
#include "Platform/Core/Random.h"

namespace Brastel {
namespace {

constexpr double PREPARATION_SECONDS = 0.5;
constexpr double TONGUE_FRAME_SECONDS = 0.013;   // but for the first one
constexpr int TESTED_FRAMES = 3;                 // the last ones of a stroke

}   // namespace

FrogRound::FrogRound(Pond& pond, int card, Callback onFirstLevel, Callback onWon, Callback onLost)
    : pond_(pond),
      visit_(pond.visit),
      card_(card),
      onFirstLevel_(std::move(onFirstLevel)),
      onWon_(std::move(onWon)),
      onLost_(std::move(onLost)),
      tongueArea_(Create<Quad>(visit_.stageWidth(), 0.8 * visit_.stageHeight(), WHITE)) {
    visit_.animator().Add(clock_);
    visit_.popupAnimator().Add(steadyClock_);
    visit_.screen().AddChild(layer_);
    lifes_.AddLifes(*layer_, pond_.atlas);
    wheel_.picture()->SetTouchable(false);
    layer_->AddChild(wheel_.picture());
    layer_->AddChild(tongues_);
    tongueArea_->SetY(0.2 * visit_.stageHeight());
    tongueArea_->SetAlpha(0);
    layer_->AddChild(tongueArea_);
    visit_.OnTap(tongueArea_, Callback(callbacks_.Bind([this] { StartTongue(); })));
    StartWheelLevel();
}

FrogRound::~FrogRound() {
    clock_->Purge();
    steadyClock_->Purge();
    layer_->RemoveFromParent();
}

/// The rim hangs within reach of the tongue.
Point FrogRound::WheelCentre() const {
    // This runs while wheel_ is being initialised, so it may read only members declared before it,
    // such as pond_ and visit_.
    const double gap = pond_.atlas.NewImage("ton_1")->width() / 3 - 10 * visit_.scale();
    return {visit_.stageWidth() / 2, pond_.seat.y - gap - FrogWheel::SIZE / 2 * visit_.scale()};
}

// ---- from level to level ----

void FrogRound::StartWheelLevel() {
    helps_.RemoveHands();
    wheel_.StopTurning();
    steadyClock_->DelayCall([this] { GoToLevel(); }, PREPARATION_SECONDS);
}

void FrogRound::GoToLevel() {
    // level_ starts at 0 and rises only below, so this holds when StartWheelLevel comes round
    // again after level 10, not on entering it.
    if (level_ == FrogLevels::MAX_LEVEL) {
        wheel_.Clear();
        visit_.Pause();
        return CallOnce(onWon_);
    }
    ++level_;
    CallOnce(onFirstLevel_);
    visit_.activity().gameInfo().ShowAdBanner();
    ShowLevelLabel();
    wheel_.Fill(card_, level_);
    helps_.AddHelpButtons(level_);
}

void FrogRound::ShowLevelLabel() {
    if (label_)
        label_->RemoveFromParent();
    label_ = pond_.atlas.NewImage("level_" + std::to_string(level_));
    label_->SetPosition({(visit_.stageWidth() - label_->width()) / 2, lifes_.getDistantFromLifeHeight()});
    label_->SetTouchable(false);
    layer_->AddChild(label_);
    clock_->Animate(*label_, 0.25).Alpha(0).Repeat(8).Reverse();
}

// ---- the tongue ----

void FrogRound::StartTongue() {
    // isTongueGoingOut_ covers only the way out, so a new stroke may start while the last tongue
    // is still drawing back.
    if (isTongueGoingOut_ || !wheel_.hasInsects() || clock_->isStandingStill())
        return;
    isTongueGoingOut_ = true;
    stroke_ = {};
    tongues_->SetVisible(true);
    pond_.frog->PlayAnimation("tongue");
    const Ref<Clip> tongue = NewTongue("ton_");
    // With 8 frames, 5, 6 and 7 are tested; a clip of two frames starts at 0 instead of -1.
    for (int frame = std::max(tongue->frameCount() - TESTED_FRAMES, 0); frame < tongue->frameCount(); ++frame)
        tongue->SetFrameAction(frame, [this, &out = *tongue] { TestTongue(out); });
    clock_->DelayCall(
        [this, tongue] {
            tongue->RemoveFromParent();
            ReturnTongueIn();
        },
        tongue->totalSeconds());
}

/// Its frames are drawn pointing to the right.
Ref<Clip> FrogRound::NewTongue(std::string_view prefix) {
    const Ref<Clip> tongue = Create<Clip>(pond_.atlas.Frames(prefix), 10);
    for (int frame = 1; frame < tongue->frameCount(); ++frame)
        tongue->SetFrameSeconds(frame, TONGUE_FRAME_SECONDS);
    tongue->SetLooping(false);
    // The pivot sits halfway up the clip's left end, so the three-quarter turn leaves that end at
    // the mouth and points the tip upwards.
    tongue->SetPivotY(tongue->height() / 2);
    tongue->SetScale(visit_.scale());
    tongue->SetRotation(3 * PI / 2);
    tongue->SetPosition({pond_.seat.center().x + 5 * visit_.scale(), pond_.seat.y + 0.6 * pond_.seat.height});
    tongues_->AddChild(tongue);
    clock_->Add(tongue);
    return tongue;
}

void FrogRound::ReturnTongueIn() {
    isTongueGoingOut_ = false;
    const Ref<Clip> tongue = NewTongue("rev_ton_");
    // stroke_ is copied because the next tap may reset it before this tongue is back in.
    clock_->DelayCall(
        [this, tongue, stroke = stroke_] {
            tongue->RemoveFromParent();
            if (!stroke.hasTouched)
                visit_.sounds().Play(pond_.sounds.miss);
            clock_->DelayCall(
                [this] {
                    if (tongues_->childCount() == 0)   // else its mouth is open for the next stroke
                        pond_.frog->PlayAnimation("idle_time");
                },
                stroke.hasHitHazard ? 1 : 0);
        },
        tongue->totalSeconds());
}

void FrogRound::TestTongue(const Clip& tongue) {
    // Hazards met in consecutive tests cost one life together: hits on frames 5 and 6 take one,
    // but hits on 5 and 7 with nothing on 6 take two, as the empty test clears the flag.
    const bool followsHazard = std::exchange(stroke_.wasLastTestHazard, false);
    const std::vector<Ref<Image>> touched = wheel_.ItemsIn(tongue.StageBounds());
    if (touched.empty())
        return;
    // touched is a copy of the wheel's list, so item stays valid after Remove; taking the first
    // lets an insect go before a hazard.
    const Ref<Image>& item = touched.front();
    stroke_.hasTouched = true;
    wheel_.Remove(item);
    FrogWheel::isInsect(item) ? Eat() : Hurt(item->name(), !followsHazard);
}

void FrogRound::Eat() {
    ++pond_.totalInsects;
    visit_.sounds().PlayOneOf(pond_.sounds.licks);
    if (wheel_.hasInsects()) {
        if (!helps_.isHoldingWheel() && RandomInteger(1, 4) == 1)
            wheel_.PlayWheelClockDirection(!wheel_.isClockwise());
        return;
    }
    const int coins = RandomInteger(3, 5);
    pond_.totalCoins += coins;
    pond_.coins->flyCoins(coins, wheel_.picture()->position());
    visit_.sounds().PlayFeedback();
    clock_->DelayCall([this] { StartWheelLevel(); }, 1);
}

void FrogRound::Hurt(const std::string& hazard, bool costsLife) {
    stroke_.hasHitHazard = stroke_.wasLastTestHazard = true;
    if (costsLife && lifes_.currLifesNum() > 0)
        lifes_.RemoveLife();
    const bool bursts = hazard == "hazard_1";
    bursts ? visit_.sounds().Play(pond_.sounds.explosion) : visit_.sounds().PlayOneOf(pond_.sounds.pains);
    pond_.frog->PlayAnimation(bursts ? "Exploded" : "stars", 1);

    // At the last level the stroke that eats the last insect may still meet a hazard; the first
    // such hit can take the last life without losing the game.
    const bool hasJustWon = level_ == FrogLevels::MAX_LEVEL && !wheel_.hasInsects();
    if (hasJustWon && !std::exchange(stroke_.isGraceUsed, true))
        return;
    // The exchange is reached only with no lives left, and lets one loss be reported until AddLife
    // clears isLost_.
    if (lifes_.currLifesNum() > 0 || std::exchange(isLost_, true))
        return;
    clock_->Pause();
    tongues_->SetVisible(false);   // it would stand still before his face
    visit_.sounds().PlayShared(pond_.sounds.failGroup);
    visit_.After(1, callbacks_.Bind([this] {   // later, while another popup is open
        visit_.Pause();
        onLost_();
    }));
}

void FrogRound::AddLife() {
    isLost_ = false;
    lifes_.AddLife();
    // The broken-off stroke runs on from here unseen, since tongues_ stays hidden until the next
    // StartTongue.
    clock_->Resume();
    visit_.Resume();
    helps_.RefreshHelpButton();
}

}   // namespace Brastel
