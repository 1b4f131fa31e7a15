#pragma once

#include "Brastel/Animation/Games/Jumper/World/InfiniteTiles.h"
#include "Brastel/Animation/Games/Jumper/World/SleepyTileOptionsGen.h"

#include <optional>

namespace Brastel::Jumping {

/// The column of the levels. Its stands zigzag, and a landing is a rest.
class SleepyModeInfiniteTiles : public InfiniteTiles {
public:
    /// The very first game begins with two long stands: one to the right, then one to the left.
    SleepyModeInfiniteTiles(const World& world, int level, bool isFirstPlay);
    bool JumperMovedDown(Jumper& jumper) override;

    /// Whoever hears of a landing may ask for a spinning jump straight out of it.
    void JumpOnCollision(Side direction) { jumpOnCollision_ = direction; }

    // Both come down slowly, with the standing jumper.
    void Advance(double height);
    void AdvanceToBottom(const Tile& tile);

private:
    void AddTile() final;
    double GetNextX(Tile& tile);
    void Land(Jumper& jumper, std::size_t index, CollisionResult result);
    void MendTilesAbove(std::size_t index);
    void SuperJump(Jumper& jumper, std::size_t index, Side direction);

    SleepyTileOptionsGen generator_;
    int longTilesLeft_;
    std::optional<Side> jumpOnCollision_;
};

}   // namespace Brastel::Jumping
