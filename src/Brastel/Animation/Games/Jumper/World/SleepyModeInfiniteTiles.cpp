/*
 * Gives the stands dealt by the generator their x and handles what happens when the jumper comes
 * down on one. JumperMovedDown takes the first stand that reports a collision, and Land then tells
 * the listeners, the jumper and the stand in a fixed order. A spinning jump asked for during the
 * landing event is carried out at the end of that same landing.
 */
#include "Brastel/Animation/Games/Jumper/World/SleepyModeInfiniteTiles.h"

#include "Brastel/Animation/Games/Jumper/World/Jumper.h"
#include "Platform/Core/Random.h"

#include <algorithm>
#include <span>

namespace Brastel::Jumping {
namespace {

// Rows lie 0.8 of a jump apart, so 1.9 comes down on the second stand, at 1.6, and misses the
// third, at 2.4.
constexpr double SUPER_JUMP = 1.9;   // ordinary ones; it passes two stands

}   // namespace

SleepyModeInfiniteTiles::SleepyModeInfiniteTiles(const World& world, int level, bool isFirstPlay)
    : InfiniteTiles(world), generator_(world.constants, level), longTilesLeft_(isFirstPlay ? 2 : 0) {
    Fill();
}

// ---- laying ----

void SleepyModeInfiniteTiles::AddTile() {
    TileOptions options = generator_.GetNextTileOptions();
    std::unique_ptr<Tile> tile = pool_.GetTile(options.type);
    if (options.type != TileType::SLEEPY_LEVEL && options.type != TileType::SLEEPY_FULL)
        options.x = GetNextX(*tile);
    // Must be read before the tile is moved away, and after GetNextX, which may change its texture
    // and so its height.
    const double floor = world_.constants.height - tile->height();
    Lay(std::move(tile), options, floor);
}

double SleepyModeInfiniteTiles::GetNextX(Tile& tile) {
    const Constants& constants = world_.constants;
    if (longTilesLeft_ > 0) {
        if (tile.type() == TileType::SLEEPY_PART)
            tile.SetLongTexture();
        // From 2 the counter drops to 1 and gives the right half, then to 0 and gives the left
        // margin.
        return --longTilesLeft_ > 0 ? constants.width / 2 : constants.INITIAL_X;
    }
    // There is always a previous stand, since the first one dealt is SLEEPY_LEVEL, which never
    // asks for an x. After a stand as wide as the screen the centre is not left of the middle, so
    // x turns negative and the last line lifts it to INITIAL_X.
    const Tile& previous = *tiles_.back();
    const double gap = RandomInteger(1, 5) / 5.0 * previous.width();
    double x = previous.position.x + previous.width() / 2 < constants.width / 2
                   ? previous.position.x + previous.width() + gap
                   : previous.position.x - tile.width() - gap;
    if (x > constants.width - 0.8 * tile.width() - constants.INITIAL_X)
        x = previous.position.x - RandomInteger(10, 20);
    return std::max(x, constants.INITIAL_X);
}

// ---- landing ----

bool SleepyModeInfiniteTiles::JumperMovedDown(Jumper& jumper) {
    for (std::size_t index = 0; index < tiles_.size(); ++index) {
        if (const CollisionResult result = tiles_[index]->WillCollide(jumper);
            result != CollisionResult::NO_COLLISION) {
            Land(jumper, index, result);
            // Leaves the loop at once, because Land may add to tiles_.
            return true;
        }
    }
    return false;
}

void SleepyModeInfiniteTiles::Land(Jumper& jumper, std::size_t index, CollisionResult result) {
    Tile& tile = *tiles_[index];
    // Has to be asked before tile.OnCollision sets isCollided, or no stand would ever count as
    // new.
    if (!tile.isCollided && index > 0)
        world_.events.OnNewTileReached(tile, tiles_[index - 1].get());
    // y grows downwards, so this is a fall of more than one jump. It compares with the stand left
    // behind, hence before jumper.OnCollision.
    const bool shouldBeDizzy =
        jumper.currentTile && tile.position.y - jumper.currentTile->position.y > world_.constants.DEFAULT_JUMP_HEIGHT;
    jumper.OnCollision(tile);
    tile.OnCollision(result, jumper);
    jumper.ChangeAnimation(Pose::IDLE);
    world_.events.OnTileJumperCollision(shouldBeDizzy);

    // Taken after the event, so that a listener can still ask, and cleared even if the stand
    // refuses it, so that it cannot fire at a later landing.
    const std::optional<Side> direction = std::exchange(jumpOnCollision_, std::nullopt);
    if (direction && tile.type() != TileType::SLEEPY_FULL)
        SuperJump(jumper, index, *direction);
    if (tile.isCracked())
        AddTile();
    if (tile.width() >= world_.constants.width)
        MendTilesAbove(index);
}

/// Nobody can fall off a stand that is as wide as the screen, so below a broken one it would be a trap.
void SleepyModeInfiniteTiles::MendTilesAbove(std::size_t index) {
    for (const auto& tile : std::span(tiles_).subspan(index)) {
        if (!tile->isBroken())
            continue;
        // Listeners are told that it goes while it is still broken, and that it comes back once it
        // is whole.
        world_.events.OnTileRemoved(*tile);
        tile->Mend();
        world_.events.OnTileAdded(*tile);
    }
}

/// Never past the end of the level.
void SleepyModeInfiniteTiles::SuperJump(Jumper& jumper, std::size_t index, Side direction) {
    // The remainder keeps the index in range when this is the topmost stand. Before the end stand
    // an ordinary jump is used, as 1.9 would carry him over it.
    const bool isLast = tiles_[(index + 1) % tiles_.size()]->type() == TileType::SLEEPY_FULL;
    jumper.JumpUpSpinning((isLast ? 1 : SUPER_JUMP) * world_.constants.DEFAULT_JUMP_HEIGHT, direction);
    world_.events.OnSound(RandomInteger(1, 3) > 1 ? JumperSound::NORMAL_JUMP : JumperSound::ROTATION_JUMP);
}

// ---- coming down ----

void SleepyModeInfiniteTiles::Advance(double height) {
    Run(height, world_.constants.MAX_DOWN_SPEED / 2.0);
}

void SleepyModeInfiniteTiles::AdvanceToBottom(const Tile& tile) {
    Advance(world_.constants.height - tile.position.y - 2 * tile.height());
}

}   // namespace Brastel::Jumping
