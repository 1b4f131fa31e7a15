/*
 * Fills a queue with a whole level at a time, whenever the last one is used up. Rows are evenly
 * spaced and x stays 0, for whoever lays the stands to choose.
 */
#include "Brastel/Animation/Games/Jumper/World/SleepyTileOptionsGen.h"

#include "Platform/Core/Random.h"

#include <algorithm>

namespace Brastel::Jumping {
namespace {

constexpr double NUM_LEVELS = 200;   // scales the odds; the levels go on beyond it
constexpr int TILES_IN_LEVELS = 30;
constexpr int FIRST_LEVEL_NUM_TILES = 7;
constexpr int STARTER_TILES = 2;
constexpr int MOVING_HEAD_START = 50;   // in levels
constexpr int CRACKED_HEAD_START = 10;
constexpr double ROW_SPACING = 0.8;   // of a jump

}   // namespace

SleepyTileOptionsGen::SleepyTileOptionsGen(const Constants& constants, int level)
    : jumpHeight_(constants.DEFAULT_JUMP_HEIGHT), level_(std::max(level, 1)) {
    queue_.push_back({.type = TileType::SLEEPY_LEVEL, .jumpHeight = jumpHeight_});
    for (int count = 0; level_ == 1 && count < STARTER_TILES; ++count)
        Append(TileType::SLEEPY_PART);
}

int SleepyTileOptionsGen::LevelHeight(int level) {
    return level == 1 ? FIRST_LEVEL_NUM_TILES + STARTER_TILES : TILES_IN_LEVELS + 1;
}

TileOptions SleepyTileOptionsGen::GetNextTileOptions() {
    if (queue_.empty())
        GenerateLevel();
    const TileOptions next = queue_.front();
    queue_.pop_front();
    return next;
}

void SleepyTileOptionsGen::GenerateLevel() {
    for (int index = 0; index < (level_ == 1 ? FIRST_LEVEL_NUM_TILES : TILES_IN_LEVELS); ++index) {
        // The first stand of a road never moves.
        const bool isMoving = index > 0 && IsDrawn(MOVING_HEAD_START);
        if (IsDrawn(CRACKED_HEAD_START))
            Append(TileType::SLEEPY_CRACKED, isMoving);
        else
            Append(RandomInteger(1, 2) == 1 ? TileType::COIN : TileType::SLEEPY_PART, isMoving);
    }
    Append(TileType::SLEEPY_FULL);
    // Only now, because the draws above and the length of the road depend on the level being laid.
    ++level_;
}

bool SleepyTileOptionsGen::IsDrawn(int headStart) const {
    // At level 10 a stand moves with (10 + 50) / 200 = 30 percent and is cracked with 10 percent.
    // Everything moves from level 150 and is cracked from 190; level 1 has neither. NUM_LEVELS is
    // a double, so the division keeps its fraction.
    return level_ > 1 && RandomInteger(1, 100) <= (level_ + headStart) / NUM_LEVELS * 100;
}

void SleepyTileOptionsGen::Append(TileType type, bool isMoving) {
    queue_.push_back({type, 0, ROW_SPACING * jumpHeight_, jumpHeight_, isMoving});
}

}   // namespace Brastel::Jumping
