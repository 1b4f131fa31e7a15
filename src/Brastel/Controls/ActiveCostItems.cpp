/*
 * Keeps a list of price badges and takes off those whose items have become free. Managers and
 * trackers are held by bare pointers, so Forget must be called before either of them dies.
 */
#include "Brastel/Controls/ActiveCostItems.h"

#include "Brastel/Animation/AnimationColllection.h"
#include "Brastel/Controls/ItemsCostManager.h"
#include "Platform/Device/Application.h"

namespace Brastel {

bool CostItemInfo::IsFree() const {
    return itemsCostManager->IsFree(itemName);
}

void CostItemInfo::RefreshPrice() const {
    itemsCostManager->RefreshItem(itemName, *itemTracker);
}

ActiveCostItems& ActiveCostItems::Instance() {
    static ActiveCostItems items;
    return items;
}

void ActiveCostItems::AddCost(ItemsCostManager& manager, const std::string& itemName, ButtonClickTracker& itemTracker) {
    items_.push_back({&manager, itemName, &itemTracker});
}

void ActiveCostItems::Forget(const ItemsCostManager& manager) {
    std::erase_if(items_, [&](const CostItemInfo& item) { return item.itemsCostManager == &manager; });
}

void ActiveCostItems::Forget(const ButtonClickTracker& itemTracker) {
    std::erase_if(items_, [&](const CostItemInfo& item) { return item.itemTracker == &itemTracker; });
}

void ActiveCostItems::RefreshCosts(const std::string& badgeName) {
    // Entries whose object is gone or off the stage go first; the loop below relies on every
    // tracked object being there.
    std::erase_if(items_, [](const CostItemInfo& item) {
        const DisplayObject* const object = item.itemTracker->TrackedObject();
        return !object || !object->stage();
    });
    // A copy, so that items_ may change while prices are refreshed. Where one object has two
    // entries, the newest gets at the badge first.
    const std::vector<CostItemInfo> items(items_.rbegin(), items_.rend());
    for (const CostItemInfo& item : items) {
        const auto object = As<Container>(Ref(*item.itemTracker->TrackedObject()));
        DisplayObject* const badge = object ? object->ChildByName(badgeName) : nullptr;
        // An item that still costs something keeps its badge and its entry.
        if (!badge || !item.IsFree())
            continue;
        AnimationColllection::RollForthAndBack(CentralAnimator(), *object, object->x());
        object->RemoveChild(*badge);
        item.RefreshPrice();
    }
}

}   // namespace Brastel
