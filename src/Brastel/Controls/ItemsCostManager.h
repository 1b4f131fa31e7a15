#pragma once

#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/SceneInfra/Dialogs/IButtonPrices.h"
#include "Platform/Core/Xml.h"

#include <map>
#include <memory>
#include <set>
#include <string>
#include <vector>

namespace Brastel {

/// Prices on things that a child can choose: so many coins, or a video. What is paid for stays paid for.
///
///     <cost coins_consume_method="never" video_consume_method="session">
///         <asset name="crown" type="coins" price="40"/>
///         <asset name="cat" type="video"/>
///     </cost>
///
///     costs_.Parse();
///     costs_.AddCost("crown", *card, {&tap, &drag}, *utils.CoinsAtlas());
///
/// Consume methods: "never" – paid for good; "session" – a video unlocks for as long as this manager lives; "one_use" –
/// every use is paid, which needs `consume_immediately_after_purchase`: the item's own tap then runs right after it was
/// paid. Further attributes: `store_name`, `cost_width_percentage` (of the item's width, 0.75), `cost_y_percentage` (of
/// its height; 0 is the lower edge). On iOS an asset's `ios_type` and `ios_price` count.
class ItemsCostManager : public IButtonPrices {
public:
    static constexpr double WIDTH_FRACTION = 0.75;
    using ItemTrackers = std::vector<ItemTracker*>;

    explicit ItemsCostManager(const std::string& name, const XmlElement& costs = {});
    ~ItemsCostManager() override;

    void Parse();   // once, before anything else; throws for a fault in the element
    bool IsFree(const std::string& itemName) const;

    /// Puts a badge on an item that has a price, and holds its own trackers back until it is paid. Items of one
    /// name are paid for together.
    Container& AddCost(const std::string& itemName, Container& item, const ItemTrackers& itemTrackers,
                       const TextureAtlas& atlas, double widthFraction = WIDTH_FRACTION, double yFraction = 0);
    void AddCost(const std::string& itemName, Container& button, ButtonClickTracker& tap,
                 TextureAtlas* badges) override;

    void StopOriginalTrackers() override;   // after the owner has started all of them
    void ClearTrackers();                   // the badges take no taps …
    void StartTrackers();                   // … and take them again
    void RefreshItem(const std::string& itemName, ButtonClickTracker& badgeTracker);

    Weak<CoinsCounter> coinsCounter;   // to pay from; without one, the first on the stage

private:
    enum class ConsumeMethod { NEVER, SESSION, ONE_USE };
    struct Cost {
        bool isVideo = false;
        std::uint32_t price = 0;
    };
    struct Badge {
        std::string itemName;
        Weak<Container> item;
        std::vector<Weak<ItemTracker>> itemTrackers;
        Weak<DisplayObject> picture;   // goes with its item, and lets its atlas go
        Ref<DisplayObject> takenOff;   // the picture, while it is paid for
        std::unique_ptr<ButtonClickTracker> tap;
        bool isBusy = false;   // paid, and not ready yet
    };
    using BadgeRef = std::shared_ptr<Badge>;   // a payment keeps it, whatever the owner does meanwhile

    void ReadAsset(const XmlElement& asset);

    Ref<DisplayObject> MakeCoinsBadge(std::uint32_t price, double width, const TextureAtlas& atlas) const;
    Ref<DisplayObject> MakeVideoBadge(double width, const TextureAtlas& atlas) const;
    void RemoveBadgeOf(const Container& item);

    void PayWithCoins(const BadgeRef& badge);
    void PayWithVideo(const BadgeRef& badge);
    void Reward(const BadgeRef& badge);

    void TakeOff(Badge& badge);
    void PutBack(Badge& badge);
    void Use(const Badge& badge);
    void Release(Badge& badge);
    void ReleaseTwinsOf(const Badge& paid);
    static void Pause(const Badge& badge);

    XmlElement xml_;
    std::string storeName_;
    Ref<KeyValueStore> store_;
    std::map<std::string, Cost> costs_;
    std::set<std::string> watchedItems_;
    std::vector<BadgeRef> badges_;
    ConsumeMethod videoMethod_ = ConsumeMethod::SESSION;
    ConsumeMethod coinsMethod_ = ConsumeMethod::NEVER;
    bool consumesImmediately_ = false;
    double widthFraction_ = WIDTH_FRACTION;
    double yFraction_ = 0;
    CallbackScope callbacks_;
};

}   // namespace Brastel
