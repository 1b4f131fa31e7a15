#pragma once

#include "Brastel/Animation/Games/Jumper/World/Tile.h"

#include <map>
#include <memory>
#include <vector>

namespace Brastel::Jumping {

/// Stands that have left at the bottom, to be laid again at the top: the last one first.
class TilesPool {
public:
    explicit TilesPool(const World& world) : world_(world) {}

    std::unique_ptr<Tile> GetTile(TileType type) {
        std::vector<std::unique_ptr<Tile>>& waiting = free_[type];
        if (waiting.empty())
            waiting.push_back(std::make_unique<Tile>(world_, type));
        std::unique_ptr<Tile> tile = std::move(waiting.back());
        waiting.pop_back();
        tile->Reset();
        return tile;
    }
    void PutTile(std::unique_ptr<Tile> tile) { free_[tile->type()].push_back(std::move(tile)); }

private:
    const World& world_;
    std::map<TileType, std::vector<std::unique_ptr<Tile>>> free_;
};

}   // namespace Brastel::Jumping
