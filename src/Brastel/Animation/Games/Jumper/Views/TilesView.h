#pragma once

#include "Brastel/Animation/Games/Jumper/Views/JumperGameInfo.h"
#include "Brastel/Animation/Games/Jumper/World/Tile.h"

#include <map>

namespace Brastel::Jumping {

class TileView;

/// Shows the column. A stand that waits in the pool keeps its pictures.
class TilesView : public Container {
public:
    explicit TilesView(const JumperGameInfo& info);
    ~TilesView() override;

    void Add(const Tile& tile);
    void Remove(const Tile& tile);
    void Update();

private:
    const JumperGameInfo& info_;
    std::map<const Tile*, Ref<TileView>> views_;
};

}   // namespace Brastel::Jumping
