/*
 * Runs the column of the endless climb, where a landing turns into the next jump at once.
 * JumperMovedDown looks for a stand that is hit, from the lowest up; Bounce lets that stand act on
 * the jumper, then sends him up by the height it gives.
 */
#include "Brastel/Animation/Games/Jumper/World/JumpyModeInfiniteTiles.h"

#include "Brastel/Animation/Games/Jumper/World/Jumper.h"

namespace Brastel::Jumping {

JumpyModeInfiniteTiles::JumpyModeInfiniteTiles(const World& world) : InfiniteTiles(world), generator_(world.constants) {
    // The base constructor couldn't do this, as it can't reach this class's AddTile.
    Fill();
}

void JumpyModeInfiniteTiles::AddTile() {
    const TileOptions options = generator_.GetNextTileOptions();
    Lay(pool_.GetTile(options.type), options, world_.constants.height * 10 / 11);
}

bool JumpyModeInfiniteTiles::JumperMovedDown(Jumper& jumper) {
    for (const auto& tile : tiles_) {
        const CollisionResult result = tile->WillCollide(jumper);
        if (result != CollisionResult::NO_COLLISION) {
            Bounce(jumper, *tile, result);
            // The loop has to end here: Bounce may have added a stand, which can move the vector's
            // storage.
            return true;
        }
    }
    return false;
}

void JumpyModeInfiniteTiles::Bounce(Jumper& jumper, Tile& tile, CollisionResult result) {
    if (!tile.isCollided)
        world_.events.OnNewTileReached(tile, nullptr);
    jumper.OnCollision(tile);
    tile.OnCollision(result, jumper);   // before the jump, which then begins with the jetpack on
    if (tile.type() == TileType::SPRING)
        jumper.JumpUpSpinning(tile.GetJumpHeight(result), Side::LEFT);
    else
        jumper.JumpUp(tile.GetJumpHeight(result));
    world_.events.OnSound(JumperSound::NORMAL_JUMP);
    if (tile.isCracked())
        AddTile();
}

}   // namespace Brastel::Jumping
