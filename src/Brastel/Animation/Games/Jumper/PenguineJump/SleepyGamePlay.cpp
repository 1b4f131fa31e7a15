/*
 * Runs the levels: presses become jumps and steering, and stands reached become progress. Landings
 * come in through OnNewTileReached and OnTileJumperCollision, while the magic button takes its own
 * way through PerformMagicJump; both ways meet in OnLevelFinished when the stand is a SLEEPY_FULL
 * one. That call moves the level on, stores it and sends the column down. While the column moves,
 * areHalvesLocked_ keeps the magic button from acting, and OnTilesStoppedMoving lifts the lock
 * again.
 */
#include "Brastel/Animation/Games/Jumper/PenguineJump/SleepyGamePlay.h"

#include "Platform/Core/Random.h"
#include "Platform/Display/Filter.h"

namespace Brastel::Jumping {
namespace {

constexpr std::uint32_t MAGIC_BUTTON_PRICE = 10;
constexpr double MAGIC_SECONDS = 0.2;
constexpr Color DISABLED_GRAY = 0x7F7E7E;

}   // namespace

SleepyGamePlay::SleepyGamePlay(const Surroundings& surroundings, const Ref<SleepyParallelBG>& background)
    : GamePlay(Mode::SLEEPY, surroundings, background),
      climber_(world_, tilesManager_, background->GetLeftSideWidth(), background->GetRightSideWidth()),
      progress_(Create<ProgressBar>(around_.info, world_.constants.INITIAL_X / 4)),
      level_(Create<LevelView>(around_.info, levelBefore_)),
      magicButton_(around_.info.mainAtlas.NewImage("magic")) {
    const double width = visit_.stageWidth();
    const double height = visit_.stageHeight();
    // Bar and button are both centred on the right wall. The bar is a quarter of INITIAL_X wide
    // and so begins an eighth left of the wall's middle: for an INITIAL_X of 200, it is 50 wide
    // and begins 25 to the left.
    const double wallCenter = width - background->GetRightSideWidth() / 2;
    progress_->SetPosition({wallCenter - world_.constants.INITIAL_X / 8, height / 10});
    scenery_->AddChild(background->front());
    scenery_->AddChild(progress_);
    // The fireworks need an object to be set on, and an effect skips a target without a parent. So
    // these invisible anchors are children of the scenery.
    wideFireworks_ = AddAnchor({0, 0, width, height / 4});
    narrowFireworks_ = AddAnchor({3 * width / 8, height / 4, width / 4, height / 4});
    scenery_->AddChild(level_);

    magicButton_->SetName("magic");
    magicButton_->SetPosition({wallCenter - magicButton_->width() / 2, progress_->y() + progress_->height() + 5});
    sprite_->AddChild(magicButton_);
    visit_.OnTap(magicButton_, [this] { OnMagicButtonTouched(); });
    LayoutMain(climber_, tilesManager_);
    EnableMagicButton(CanAffordMagic() && !isToturialPlaying());
}

// ---- jumping ----

/// A dizzy jumper would only slide off his stand and hang in the air.
void SleepyGamePlay::Pressed(Side side) {
    const Pose pose = climber_.pose();
    if (pose == Pose::DIZZY)
        return;
    // Once set, this outlasts further presses and is cleared by a release. It is what tells the
    // landing that the press began in the fall.
    jumpOnCollision_ = jumpOnCollision_ || pose == Pose::FALL;
    climber_.ChangeAnimation(side == Side::LEFT ? Pose::LEFT : Pose::RIGHT);
    SetSteering(side, true);
    // The pose was read before ChangeAnimation, so it still tells whether he stood. A press in the
    // air turns and steers him but starts no second jump.
    if (pose != Pose::IDLE)
        return;
    if (RandomInteger(1, 4) == 1)
        OnSound(JumperSound::POSITIVE_FEEDBACK);
    climber_.JumpUp(world_.constants.DEFAULT_JUMP_HEIGHT);
}

void SleepyGamePlay::OnNewTileReached(Tile& tile, Tile* previous) {
    if (isToturialPlaying()) {
        HandleToturial();
        EnableMagicButton(!isToturialPlaying());
    }
    if (tile.type() == TileType::SLEEPY_FULL)
        return OnLevelFinished(tile);
    progress_->Progress(level_->GetCurrentLevel());
    // A stand that was jumped over counts as well, and the mark keeps it from being counted twice.
    // A jump from the third stand to the fifth makes two steps: one for the fifth, one for the
    // fourth.
    if (!std::exchange(previous->isCollided, true))
        progress_->Progress(level_->GetCurrentLevel());   // the jump has passed it
}

// A spinning jump returns before StopSteering, so the steering lasts into it; any other landing
// ends it. The left side is asked first and wins if both are steering. A full stand gives no spin,
// for there the level ends.
void SleepyGamePlay::OnTileJumperCollision(bool shouldBeDizzy) {
    const bool canSpin = jumpOnCollision_ && climber_.currentTile->type() != TileType::SLEEPY_FULL;
    for (const Side side : {Side::LEFT, Side::RIGHT})
        if (canSpin && IsSteering(side))
            return tilesManager_.JumpOnCollision(side);
    StopSteering();
    if (!shouldBeDizzy)
        return;
    climber_.ChangeAnimation(Pose::DIZZY);
    // Until this delay is over the pose stays DIZZY, and Pressed turns presses away.
    After(jumperView_->GetDizzyAnimationDelay(), [this] { climber_.ChangeAnimation(Pose::IDLE); });
}

void SleepyGamePlay::StopSteering() {
    SetSteering(Side::LEFT, false);
    SetSteering(Side::RIGHT, false);
}

void SleepyGamePlay::OnTilesStoppedMoving() {
    GamePlay::OnTilesStoppedMoving();
    areHalvesLocked_ = false;
}

// ---- the end of a level ----

void SleepyGamePlay::OnLevelFinished(const Tile& tile) {
    StopSteering();
    areHalvesLocked_ = true;
    OnSound(JumperSound::LEVEL_FINISHED);
    After(0.1, [this] { OnSound(JumperSound::YEAH_CROWD); });
    PlayFireworks();
    progress_->Reset();
    // The level must advance before StoreProgress, which writes the level shown now: whoever
    // finishes level 4 has 5 stored.
    level_->Advance();
    StoreProgress();
    tilesManager_.AdvanceToBottom(tile);
}

void SleepyGamePlay::PlayFireworks() {
    OnSound(JumperSound::FIREWORKS);
    around_.particles.fireworks1.Animate(*wideFireworks_, 0.7);
    // The second burst begins while the first still has 0.2 of its 0.7 seconds to run, so the two
    // overlap.
    After(0.5, [this] { around_.particles.fireworks2.Animate(*narrowFireworks_, 0.7); });
}

Ref<Quad> SleepyGamePlay::AddAnchor(const Rectangle& place) {
    const auto anchor = Create<Quad>(place.width, place.height);
    anchor->SetPosition({place.x, place.y});
    anchor->SetVisible(false);
    scenery_->AddChild(anchor);
    return anchor;
}

// Gives the levels gained since the last result and starts counting anew. Someone who began at 3
// and stands at 5 gets 2, and a second call straight after gives 0.
GamePlay::Result SleepyGamePlay::TakeResult() {
    const int level = level_->GetCurrentLevel();
    StoreProgress();
    ReportValue("level", level);
    return {level - std::exchange(levelBefore_, level), level, true};
}

// ---- the magic jump ----

bool SleepyGamePlay::CanAffordMagic() const {
    return around_.topControls.topCoinsCounter()->Value() >= MAGIC_BUTTON_PRICE;
}

/// Coins come from stands, and from the counter's offer.
void SleepyGamePlay::Stepped() {
    // Being touchable serves as the button's state. Asking for it first means that a new filter is
    // made when the button changes, and not at each step while it is enabled.
    if (!magicButton_->touchable() && CanAffordMagic() && !isToturialPlaying())
        EnableMagicButton(true);
}

void SleepyGamePlay::EnableMagicButton(bool isEnabled) {
    const Ref<ColorMatrixFilter> gray = Create<ColorMatrixFilter>();
    gray->Tint(DISABLED_GRAY, 0.7);
    magicButton_->SetFilter(isEnabled ? nullptr : gray);
    magicButton_->SetTouchable(isEnabled);
}

/// Only a jump is paid for.
void SleepyGamePlay::OnMagicButtonTouched() {
    if (!CanAffordMagic() || climber_.pose() != Pose::IDLE || areHalvesLocked_ || visit_.isPaused())
        return;
    CoinsCounter& coins = *around_.topControls.topCoinsCounter();
    coins.SetValue(coins.Value() - MAGIC_BUTTON_PRICE);
    // Exactly ten coins are enough. Of 15, a jump leaves 5, and the button turns gray until
    // Stepped finds ten again.
    EnableMagicButton(CanAffordMagic());
    PerformMagicJump();
}

// Renewed comes here directly, so nothing may be charged in this method; the price is taken in
// OnMagicButtonTouched.
void SleepyGamePlay::PerformMagicJump() {
    Tile& next = tilesManager_.GetNextUnreachedTile(climber_.currentTile);
    OnSound(JumperSound::MAGIC_BUTTON);
    StopSteering();
    // The climber is set on the next stand at once. The fade that follows concerns his picture
    // alone, which gets its full alpha back before the puff starts.
    climber_.Teleport(next);
    DisplayObject& character = jumperView_->character();
    visit_.animator()
        .Animate(character, MAGIC_SECONDS)
        .Alpha(0)
        .OnComplete(visit_.Bind([&character, &puff = around_.particles.jump] {
            character.SetAlpha(1);
            puff.Animate(character, 0.1);
        }));

    if (next.type() == TileType::SLEEPY_FULL)
        return OnLevelFinished(next);
    progress_->Progress(level_->GetCurrentLevel());
    // The column comes down just far enough to bring him to the middle: on a stage 800 high, a
    // climber at 300 moves it by 100. At 500 the result is negative and nothing moves, so nothing
    // may be locked either, for it is the end of a movement that unlocks.
    const double aboveMiddle = visit_.stageHeight() / 2 - climber_.position.y;
    areHalvesLocked_ = aboveMiddle > 0;
    if (areHalvesLocked_)
        tilesManager_.Advance(aboveMiddle);
}

}   // namespace Brastel::Jumping
