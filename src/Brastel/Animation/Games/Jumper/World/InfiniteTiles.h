#pragma once

#include "Brastel/Animation/Games/Jumper/World/TilesPool.h"

namespace Brastel::Jumping {

/// The column of stands, from the bottom of the screen to a screen above its top. It comes down while the jumper would
/// rise out of sight; what leaves at the bottom is laid again at the top.
class InfiniteTiles {
public:
    explicit InfiniteTiles(const World& world) : world_(world), pool_(world) {}
    virtual ~InfiniteTiles() = default;
    void Step(Jumper& jumper);

    void JumperAboveMiddle(double height);              // he falls again when it has come down by that much
    virtual bool JumperMovedDown(Jumper& jumper) = 0;   // whether he has landed

    const std::vector<std::unique_ptr<Tile>>& tiles() const { return tiles_; }   // the lowest first
    /// Where a lost game goes on: from that stand, or from the lowest, the first that is new and safe.
    Tile& GetNextUnreachedTile(const Tile* tile) const;
    bool isScrolling() const { return speed_ > 0; }

protected:
    virtual void AddTile() = 0;
    void Fill();
    void Lay(std::unique_ptr<Tile> tile, const TileOptions& options, double firstLine);
    void Run(double height, double speed);

    const World& world_;
    TilesPool pool_;
    std::vector<std::unique_ptr<Tile>> tiles_;

private:
    void Scroll(Jumper& jumper);
    void RemoveLowTiles(Jumper& jumper);
    void Stop(Jumper& jumper);

    double heightLeft_ = 0;
    double speed_ = 0;
};

}   // namespace Brastel::Jumping
