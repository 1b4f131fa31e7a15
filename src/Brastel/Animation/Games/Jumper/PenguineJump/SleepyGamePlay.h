#pragma once

#include "Brastel/Animation/Games/Jumper/PenguineJump/GamePlay.h"
#include "Brastel/Animation/Games/Jumper/Views/Counters.h"
#include "Brastel/Animation/Games/Jumper/World/SleepyModeInfiniteTiles.h"

namespace Brastel::Jumping {

/// The levels. A press is a jump, and steers while it lasts; one that begins in the fall and lasts through the landing
/// makes a spinning jump. For ten coins the magic button sets the jumper on the next stand.
class SleepyGamePlay : public GamePlay {
public:
    SleepyGamePlay(const Surroundings& surroundings, const Ref<SleepyParallelBG>& background);

private:
    void Pressed(Side side) override;
    void Released(Side) override { jumpOnCollision_ = false; }
    void Stepped() override;
    void OnNewTileReached(Tile& tile, Tile* previous) override;
    void OnTileJumperCollision(bool shouldBeDizzy) override;
    void OnTilesStoppedMoving() override;
    void StopSteering();

    void OnLevelFinished(const Tile& tile);
    void PlayFireworks();
    Ref<Quad> AddAnchor(const Rectangle& place);

    void OnMagicButtonTouched();
    void PerformMagicJump();
    void EnableMagicButton(bool isEnabled);
    bool CanAffordMagic() const;

    Result TakeResult() override;
    void Renewed() override { PerformMagicJump(); }
    void StoreProgress() override { JumperStorage::Setlevel(level_->GetCurrentLevel()); }

    int levelBefore_ = JumperStorage::GetLevel();   // what a result counts from
    SleepyModeInfiniteTiles tilesManager_{world_, levelBefore_, JumperStorage::IsFirstPlay(Mode::SLEEPY)};
    SleepyJumper climber_;
    Ref<ProgressBar> progress_;
    Ref<LevelView> level_;
    Ref<Image> magicButton_;
    Ref<Quad> wideFireworks_;
    Ref<Quad> narrowFireworks_;
    bool jumpOnCollision_ = false;
};

}   // namespace Brastel::Jumping
