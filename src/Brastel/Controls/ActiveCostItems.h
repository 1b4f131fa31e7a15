#pragma once

#include <string>
#include <vector>

namespace Brastel {

class ButtonClickTracker;
class ItemsCostManager;

/// One price badge on the screen.
struct CostItemInfo {
    ItemsCostManager* itemsCostManager;
    std::string itemName;
    ButtonClickTracker* itemTracker;   // knows the item

    bool IsFree() const;
    void RefreshPrice() const;
};

/// The price badges on the screen, so that those of items that have become free can go together. Leaving a scene
/// forgets them all.
///
///     ActiveCostItems::Instance().RefreshCosts("buy_coins");
class ActiveCostItems {
public:
    static ActiveCostItems& Instance();

    void AddCost(ItemsCostManager& manager, const std::string& itemName, ButtonClickTracker& itemTracker);
    void RefreshCosts(const std::string& badgeName);   // "buy_coins" or "video"
    void Forget(const ItemsCostManager& manager);
    void Forget(const ButtonClickTracker& itemTracker);
    void Reset() { items_.clear(); }

private:
    std::vector<CostItemInfo> items_;   // the newest last
};

}   // namespace Brastel
