#pragma once

#include "Brastel/Animation/Games/Arcade/CarRacing/GameScore.h"
#include "Brastel/SceneInfra/Dialogs/Dialog.h"

namespace Brastel::CarRacing {

/// The twelve cars. A tap chooses one, or buys it with the coins of the race, and closes the shop.
class ShopDialog {
public:
    ShopDialog(const std::string& atlasPath, GameScore& score, bool isFree);
    void ShowDialog(Callback onClose);
    bool IsActive() const { return dialog_.IsActive(); }

private:
    void DressSlots();
    Ref<Image> NewLabel(const std::string& texture, Point middle);
    bool isOwned(std::uint32_t car) const { return isFree_ || score_.isUnlocked(car); }
    void CarClicked(std::uint32_t car);

    GameScore& score_;
    bool isFree_;
    Dialog dialog_;
};

}   // namespace Brastel::CarRacing
