/*
 * Keeps the column of stands and scrolls it down when the jumper hands over the rest of his rise.
 * Run sets a height and a speed, Step scrolls until that height is used up, and Stop lets a
 * carried jumper fall. While scrolling, low stands leave before Fill lays new ones, so those put
 * in the pool are there for it. y grows downwards, and tiles_ runs from the lowest stand up.
 */
#include "Brastel/Animation/Games/Jumper/World/InfiniteTiles.h"

#include "Brastel/Animation/Games/Jumper/World/Jumper.h"

#include <algorithm>

namespace Brastel::Jumping {

/// By height and not by number, so that the column neither grows with the time nor runs short where stands lie close.
void InfiniteTiles::Fill() {
    // AddTile has to lay its stand higher than the last one, or this never ends.
    while (tiles_.empty() || tiles_.back()->position.y > -world_.constants.height)
        AddTile();
}

void InfiniteTiles::Lay(std::unique_ptr<Tile> tile, const TileOptions& options, double firstLine) {
    tile->position = {options.x, (tiles_.empty() ? firstLine : tiles_.back()->position.y) - options.yOffset};
    tile->jumpHeight = options.jumpHeight;
    tile->isMovingHorizontally = options.isMovingHorizontally;
    world_.events.OnTileAdded(*tiles_.emplace_back(std::move(tile)));
}

Tile& InfiniteTiles::GetNextUnreachedTile(const Tile* tile) const {
    const auto isSafe = [](const auto& other) {
        return !other->isFlying() && other->type() != TileType::SPIKE && other->type() != TileType::CRACKED;
    };
    const auto from = std::ranges::find(tiles_, tile, &std::unique_ptr<Tile>::get);
    // A null tile, or one that has left the column, starts the search at the lowest stand. That
    // stand is also the fallback, so the column must not be empty.
    const auto next = std::find_if(from == tiles_.end() ? tiles_.begin() : from, tiles_.end(),
                                   [&](const auto& other) { return !other->isCollided && isSafe(other); });
    return next == tiles_.end() ? *tiles_.front() : **next;
}

void InfiniteTiles::Step(Jumper& jumper) {
    for (const auto& tile : tiles_)
        if (tile->isMovingHorizontally)
            tile->MoveHorizontally();
    if (isScrolling())
        heightLeft_ > 0 ? Scroll(jumper) : Stop(jumper);
}

// ---- coming down ----

void InfiniteTiles::JumperAboveMiddle(double height) {
    Run(height, world_.constants.MAX_DOWN_SPEED);
}

void InfiniteTiles::Run(double height, double speed) {
    heightLeft_ = height;
    speed_ = speed;
    world_.events.OnTilesStartedMoving();
}

void InfiniteTiles::Scroll(Jumper& jumper) {
    // The last step is a whole one: a height of 100 at speed 30 takes four steps, and the column
    // comes down by 120.
    heightLeft_ -= speed_;
    RemoveLowTiles(jumper);
    Fill();
    const Rectangle box = jumper.box();
    const double fireHeight = jumper.effects().fireSize().height;
    for (const auto& tile : tiles_) {
        tile->position.y += speed_;
        if (tile->isFlying() && tile->position.y >= jumper.position.y)   // most are still above him
            tile->MeetInTheAir(box, fireHeight);
    }
    // His own Step doesn't move him while he stands, so he is taken down with the stand here.
    if (jumper.motion() == Jumper::Motion::STANDING)
        jumper.position.y += speed_;
    if (jumper.pose() == Pose::JETPACK && heightLeft_ < 3 * world_.constants.DEFAULT_JUMP_HEIGHT)
        jumper.effects().StartTurningJetpackOff();
}

void InfiniteTiles::RemoveLowTiles(Jumper& jumper) {
    for (std::unique_ptr<Tile>& tile : tiles_) {
        if (tile->position.y + tile->height() / 3 <= world_.constants.height)
            continue;
        if (jumper.currentTile == tile.get())
            jumper.currentTile = nullptr;   // or he would find it again at the top
        world_.events.OnTileRemoved(*tile);
        if (tile->isCracked())
            tile.reset();
        else
            pool_.PutTile(std::move(tile));
    }
    // The loop above only empties slots, as erasing there would upset its iteration.
    std::erase(tiles_, nullptr);
}

void InfiniteTiles::Stop(Jumper& jumper) {
    speed_ = 0;
    world_.events.OnTilesStoppedMoving();
    if (jumper.motion() == Jumper::Motion::CARRIED)
        jumper.Start();
}

}   // namespace Brastel::Jumping
