#pragma once

#include "Brastel/Animation/Games/Jumper/Views/JumperGameInfo.h"
#include "Brastel/Controls/CoinsCounter.h"

namespace Brastel::Jumping {

class Tile;

/// The back button and the child's coins, above everything else.
class TopControls : public Container {
public:
    TopControls(const JumperGameInfo& info, Callback onBackTouched);

    void OnCoinCollected(const Tile& tile);
    const Ref<CoinsCounter>& topCoinsCounter() const { return coinsCounter_; }
    int GetCoinsCollected() const { return coinsCollected_; }   // in all games of this visit

private:
    void FlyCoin(const Tile& tile);

    const JumperGameInfo& info_;
    Ref<CoinsCounter> coinsCounter_;
    int coinsCollected_ = 0;
};

}   // namespace Brastel::Jumping
