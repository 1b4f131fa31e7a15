#pragma once

#include "Brastel/Animation/Games/Jumper/PenguineJump/GamePlay.h"
#include "Brastel/Animation/Games/Jumper/Views/Counters.h"
#include "Brastel/Animation/Games/Jumper/World/JumpyModeInfiniteTiles.h"
#include "Brastel/Animation/Kit/LifesInfo.h"

namespace Brastel::Jumping {

/// The endless climb. The jumper bounces by himself and the child steers; every new stand scores, a spike costs one of
/// three hearts. Until a child has once scored 300, a game that is over goes on by itself.
class JumpyGamePlay : public GamePlay {
public:
    JumpyGamePlay(const Surroundings& surroundings, const Texture& still, const Ref<Texture>& snow);

private:
    void Pressed(Side side) override;
    void Released(Side side) override;
    void OnNewTileReached(Tile& tile, Tile* previous) override;
    void OnSpikeTouched() override;
    Result TakeResult() override;
    void Renewed() override;
    void StoreProgress() override;

    JumpyModeInfiniteTiles tilesManager_{world_};
    JumpyJumper climber_{world_, tilesManager_};
    LifesInfo lifesInfo_;
    Ref<JumpyScore> score_;
    int bestScore_ = JumperStorage::GetBestScore();
    bool hasCelebrated_ = false;
};

}   // namespace Brastel::Jumping
