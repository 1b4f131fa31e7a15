#pragma once

namespace Brastel::Jumping {

enum class TileType {
    NORMAL = 1,
    SPRING,
    SPIKE,
    ROCKET,
    SHIELD,
    CRACKED,
    SLEEPY_PART,   // an ordinary stand of a level
    SLEEPY_FULL,   // as wide as the screen; it ends a level
    SLEEPY_CRACKED,
    SLEEPY_LEVEL,   // the floor, which is not seen
    COIN,
    COIN_ONLY,   // these two hang in the air
    FLYING_SPIKE,
};

/// A stand that is yet to be laid.
struct TileOptions {
    TileType type = TileType::NORMAL;
    double x = 0;            // of its left edge; the column of a level has its own idea
    double yOffset = 0;      // above the one before
    double jumpHeight = 0;   // of a spring or a rocket
    bool isMovingHorizontally = false;
};

}   // namespace Brastel::Jumping
