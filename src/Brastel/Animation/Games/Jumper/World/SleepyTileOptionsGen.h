#pragma once

#include "Brastel/Animation/Games/Jumper/World/TileOptions.h"
#include "Brastel/Animation/Games/Jumper/World/World.h"

#include <deque>

namespace Brastel::Jumping {

/// Deals the stands of one level after the other: first the floor, then for each a road and the stand that ends it.
/// The higher the level, the more of the road moves or is cracked.
class SleepyTileOptionsGen {
public:
    SleepyTileOptionsGen(const Constants& constants, int level);   // 0 is the first too
    TileOptions GetNextTileOptions();
    static int LevelHeight(int level);   // in steps of its progress bar

private:
    void GenerateLevel();
    bool IsDrawn(int headStart) const;
    void Append(TileType type, bool isMoving = false);

    double jumpHeight_;
    int level_;   // the next to be dealt, which is ahead of the child
    std::deque<TileOptions> queue_;
};

}   // namespace Brastel::Jumping
