/*
 * Adds scoring, hearts and the best score to the shared game for the endless climb. Touches set
 * the pose and the steering; the world's events raise the score or cost a heart, and losing the
 * last one ends the game. A renewed game goes on with the same score and one more heart.
 */
#include "Brastel/Animation/Games/Jumper/PenguineJump/JumpyGamePlay.h"

#include "Platform/Display/Filter.h"

namespace Brastel::Jumping {
namespace {

constexpr int POINTS_PER_TILE = 20;
constexpr int TRAINING_SCORE = 300;
constexpr double HEART_SIZE = 50;

}   // namespace

JumpyGamePlay::JumpyGamePlay(const Surroundings& surroundings, const Texture& still, const Ref<Texture>& snow)
    : GamePlay(Mode::JUMPY, surroundings, Create<JumpyParallelBg>(surroundings.info.visit, still, snow)),
      lifesInfo_(visit_.animator(), GameInfo::gloablGameInfo(), 25 * visit_.scale(), HEART_SIZE),
      score_(Create<JumpyScore>(around_.info)) {
    const double gap = 10 * visit_.scale();
    score_->SetPosition({(visit_.stageWidth() - score_->width()) / 2, lifesInfo_.getDistantFromLifeHeight() + gap});
    const auto glass = Create<Quad>(visit_.stageWidth(), score_->y() + score_->height() + gap);
    glass->SetAlpha(0.5);
    glass->SetFilter(Create<BlurFilter>(10, 10));
    scenery_->AddChild(glass);
    lifesInfo_.AddLifes(*scenery_, around_.info.mainAtlas);
    scenery_->AddChild(score_);
    LayoutMain(climber_, tilesManager_);
    climber_.Start();
}

void JumpyGamePlay::Pressed(Side side) {
    // Other poses are left alone, but the steering below starts in any case.
    if (climber_.pose() == Pose::JUMP || climber_.pose() == Pose::IDLE)
        climber_.ChangeAnimation(side == Side::LEFT ? Pose::LEFT : Pose::RIGHT);
    SetSteering(side, true);
}

void JumpyGamePlay::Released(Side) {
    HandleToturial();
}

void JumpyGamePlay::OnNewTileReached(Tile&, Tile*) {
    score_->Increase(POINTS_PER_TILE);
    // The flag is set only once the score has passed the best. With a best of 100 nothing happens
    // up to 100, and 120 celebrates, once in this object's life.
    if (score_->GetCurrentScore() <= bestScore_ || std::exchange(hasCelebrated_, true))
        return;
    around_.particles.success.Animate(*score_, 1);
    OnSound(JumperSound::POSITIVE_FEEDBACK);
}

void JumpyGamePlay::OnSpikeTouched() {
    if (climber_.effects().IsProtected())
        return;
    // False means that no heart is left to go on with.
    if (!lifesInfo_.RemoveLife(false))
        isOver_ = true;
    else
        climber_.effects().SpikeTouched();
    OnSound(JumperSound::SPIKE_TOUCHED);
}

GamePlay::Result JumpyGamePlay::TakeResult() {
    // Stored first, so that bestScore_ already includes this game: a record comes back as two
    // equal numbers. A best of 280 gives no popup, 300 does.
    StoreProgress();
    ReportValue("score", score_->GetCurrentScore());
    return {score_->GetCurrentScore(), bestScore_, bestScore_ >= TRAINING_SCORE};
}

void JumpyGamePlay::Renewed() {
    lifesInfo_.AddLife();
    climber_.Renew();
}

void JumpyGamePlay::StoreProgress() {
    if (score_->GetCurrentScore() <= bestScore_)
        return;
    bestScore_ = score_->GetCurrentScore();
    JumperStorage::SetBestScore(bestScore_);
}

}   // namespace Brastel::Jumping
