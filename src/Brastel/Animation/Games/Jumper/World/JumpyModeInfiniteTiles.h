#pragma once

#include "Brastel/Animation/Games/Jumper/World/InfiniteTiles.h"
#include "Brastel/Animation/Games/Jumper/World/JumpyTileOptionsGen.h"

namespace Brastel::Jumping {

/// The column of the endless climb: every landing is the next jump.
class JumpyModeInfiniteTiles : public InfiniteTiles {
public:
    explicit JumpyModeInfiniteTiles(const World& world);
    bool JumperMovedDown(Jumper& jumper) override;

private:
    void AddTile() final;
    void Bounce(Jumper& jumper, Tile& tile, CollisionResult result);

    JumpyTileOptionsGen generator_;
};

}   // namespace Brastel::Jumping
