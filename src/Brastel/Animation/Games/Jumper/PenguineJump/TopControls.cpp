/*
 * Puts the back button and the coin counter into the upper corners and books the coins that the
 * jumper collects. A collected coin reaches the counter in one of two ways, depending on whether
 * its stand is flying, and is counted for the visit in both.
 */
#include "Brastel/Animation/Games/Jumper/PenguineJump/TopControls.h"

#include "Brastel/Animation/Games/Jumper/World/Tile.h"
#include "Brastel/GameInterface/GameInfo.h"

namespace Brastel::Jumping {

TopControls::TopControls(const JumperGameInfo& info, Callback onBackTouched)
    : info_(info), coinsCounter_(CoinsCounter::ForGame()) {
    const double margin = 25 * info.visit.scale();
    const Ref<Image> back = info.mainAtlas.NewImage("back");
    back->SetName("back_button");
    back->SetPosition({margin, margin});
    AddChild(back);
    info.visit.OnTap(back, [onBackTouched = std::move(onBackTouched)] {
        GameInfo::Instance().soundMngr().PlayClickSound();
        onBackTouched();
    });
    coinsCounter_->SetPosition({info.visit.stageWidth() - coinsCounter_->width() - margin, margin});
    AddChild(coinsCounter_);
}

void TopControls::OnCoinCollected(const Tile& tile) {
    if (tile.isFlying()) {   // eight a second, and the flight must not stutter
        // The coin goes straight into the shared state, so the counter has to be told to read it
        // again. No picture and no tween is made here.
        CoinsCounterState::Instance("activities").Tally();
        coinsCounter_->RefreshValue();
    } else {
        FlyCoin(tile);
        coinsCounter_->Increase(1);
    }
    ++coinsCollected_;
}

void TopControls::FlyCoin(const Tile& tile) {
    const Ref<Image> coin = info_.mainAtlas.NewImage("coin");
    coin->SetPosition({tile.item().x, tile.item().y});
    coin->SetTouchable(false);
    AddChild(coin);
    info_.visit.animator()
        .Animate(*coin, 0.2)
        .MoveTo(coinsCounter_->x(), coinsCounter_->y())
        .Width(2)
        .Height(2)
        .OnComplete([coin] { coin->RemoveFromParent(); });
}

}   // namespace Brastel::Jumping
