/*
 * Puts a price badge on items that are not free and lets a tap on it pay with coins or a video.
 * While the badge is there, the item's own trackers are paused and the badge's tracker listens
 * instead. Paying takes the badge off; then the item is tapped for the child, released for good,
 * or given its badge back, depending on the consume methods. Parse has to come before AddCost,
 * since an item without a known cost counts as free. Payments finish in later callbacks, which
 * hold the badge by BadgeRef even when the list has dropped it.
 */
#include "Brastel/Controls/ItemsCostManager.h"

#include "Brastel/Animation/AnimationColllection.h"
#include "Brastel/Controls/ActiveCostItems.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/Utils/Utils.h"
#include "Brastel/Wrappers/RewardedVideo.h"
#include "Platform/Device/Application.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr const char* COINS_BADGE = "buy_coins";
constexpr const char* VIDEO_BADGE = "video";
constexpr Color PRICE_COLOR = 0xFFEFD1;
constexpr double PRICE_HEIGHT = 0.62;   // of the badge
constexpr double USE_SECONDS = 1;       // from paying to using, time to see the coins go
constexpr double UNLOCK_SECONDS = 0.1;

CoinsCounterState& Balance() {
    return CoinsCounterState::Instance("activities");
}

/// Coins paid for something that is used in a moment. If that never happens, because the scene is left, they come back.
class Deposit {
public:
    // Reserved at once, so the coins cannot be paid twice during the delay before use.
    explicit Deposit(std::uint32_t price) : price_(price) { Balance().Reserve(price); }
    // A copy would give the same coins back a second time.
    Deposit(const Deposit&) = delete;
    ~Deposit() {
        if (!isSpent_ && GameInfo::isGlobalReady())   // else at the next start
            Balance().GiveBack(price_);
    }
    void Spend() {
        Balance().Spend(price_);
        isSpent_ = true;
    }

private:
    std::uint32_t price_;
    bool isSpent_ = false;
};

void SetWidthInProportion(DisplayObject& object, double width) {
    object.SetWidth(width);
    // SetWidth changes the horizontal scale; copying it keeps the shape. An unscaled 200 by 100
    // picture set to width 50 gets 0.25 both ways and is 25 high.
    object.SetScaleY(object.scaleX());
}

}   // namespace

// ---- what the element says ----

ItemsCostManager::ItemsCostManager(const std::string& name, const XmlElement& costs)
    : xml_(costs),
      storeName_(costs.Text("store_name", name) + "_items_costs"),
      store_(KeyValueStore::Open(storeName_)) {}

ItemsCostManager::~ItemsCostManager() {
    // Undoes what AddCost has registered there.
    ActiveCostItems::Instance().Forget(*this);
}

void ItemsCostManager::Parse() {
    for (const XmlElement& asset : xml_.Children("asset"))
        ReadAsset(asset);
    const std::string video = xml_.Text("video_consume_method", "session");
    // A missing or unknown word means SESSION here, and NEVER for coins: paid once, free from then
    // on.
    videoMethod_ = video == "one_use" ? ConsumeMethod::ONE_USE
                   : video == "never" ? ConsumeMethod::NEVER
                                      : ConsumeMethod::SESSION;
    coinsMethod_ = xml_.Text("coins_consume_method") == "one_use" ? ConsumeMethod::ONE_USE : ConsumeMethod::NEVER;
    consumesImmediately_ = xml_.Has("consume_immediately_after_purchase");
    widthFraction_ = xml_.Number("cost_width_percentage", WIDTH_FRACTION);
    yFraction_ = xml_.Number("cost_y_percentage");
    // One use leaves no record of the payment, and PutBack restores the badge right after it.
    // Without the immediate tap, the child would pay and get nothing.
    if (!consumesImmediately_ && (videoMethod_ == ConsumeMethod::ONE_USE || coinsMethod_ == ConsumeMethod::ONE_USE))
        throw std::invalid_argument("ItemsCostManager supports one_use only with consume_immediately_after_purchase! " +
                                    xml_.Path());
}

void ItemsCostManager::ReadAsset(const XmlElement& asset) {
    const bool isIOS = GameInfo::gloablGameInfo().isIOS();
    const auto attribute = [&](const char* ios, const char* common) {
        // The iOS value wins where it is given, separately for type and price.
        return isIOS && asset.Has(ios) ? asset.Text(ios) : asset.Text(common);
    };
    const std::string type = attribute("ios_type", "type");
    const std::string price = attribute("ios_price", "price");
    // No entry is made, and IsFree takes a missing entry as free.
    if (type == "free")
        return;
    if (type != "video" && price.empty())
        throw std::invalid_argument("No price in " + asset.Path());
    // Types other than "video" and "free" cost coins. When a name comes twice, the later price
    // replaces the earlier.
    costs_[asset.Text("name")] = {type == "video", ReadUnsigned(price)};
}

// Free are items without a cost, those whose video was watched, and those stored as false. A video
// item is also free on a mobile device where videos are off, as there would be no way to pay.
bool ItemsCostManager::IsFree(const std::string& itemName) const {
    const auto cost = costs_.find(itemName);
    if (cost == costs_.end() || watchedItems_.contains(itemName))
        return true;
    if (CheckStored(*store_, itemName, IsFlag) == Value(false))
        return true;
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    return cost->second.isVideo && !context.isVideosEnabled() && context.isMobileDevice();
}

// ---- badges ----

void ItemsCostManager::AddCost(const std::string& itemName, Container& button, ButtonClickTracker& tap,
                               TextureAtlas* badges) {
    if (badges)
        AddCost(itemName, button, {&tap}, *badges);
}

Container& ItemsCostManager::AddCost(const std::string& itemName, Container& item, const ItemTrackers& itemTrackers,
                                     const TextureAtlas& atlas, double widthFraction, double yFraction) {
    // Comes before the question of the price, so that an item which has become free loses its old
    // badge.
    RemoveBadgeOf(item);
    if (IsFree(itemName))
        return item;
    // True means still to be paid. An existing entry is left as it is.
    if (!store_->Has(itemName)) {
        store_->Set(itemName, true);
        store_->FlushOrReport();
    }
    // IsFree has returned false, so the entry exists and this adds none.
    const Cost& cost = costs_[itemName];
    const Rectangle bounds = item.OwnBounds();
    // The default fraction stands for "not given", and so does a y of 0 below; then the element's
    // own values count.
    const double width = bounds.width * (widthFraction != WIDTH_FRACTION ? widthFraction : widthFraction_);
    const double y = yFraction != 0 ? yFraction : yFraction_;
    const Ref<DisplayObject> picture =
        cost.isVideo ? MakeVideoBadge(width, atlas) : MakeCoinsBadge(cost.price, width, atlas);
    const double height = picture->height();
    // y places the middle of the badge: in an item 200 high, a badge of 40 with y 0.5 starts at
    // 80. At 0 or less it sits on the bottom edge, starting at 160.
    picture->SetPosition({bounds.x + (bounds.width - width) / 2,
                          bounds.y + (y <= 0 ? bounds.height - height : bounds.height * y - height / 2)});
    item.AddChild(picture);

    const BadgeRef badge = badges_.emplace_back(std::make_shared<Badge>());
    badge->itemName = itemName;
    badge->item = item;
    badge->picture = picture;
    for (ItemTracker* const tracker : itemTrackers)
        if (tracker)
            badge->itemTrackers.push_back(*tracker);
    // Before the badge starts to listen, or one tap would both use the item and pay for it.
    Pause(*badge);
    // Held weakly, because the badge owns this tracker: a strong hold would be a circle that keeps
    // both for ever.
    badge->tap = std::make_unique<ButtonClickTracker>([this, known = std::weak_ptr(badge), isVideo = cost.isVideo] {
        if (const BadgeRef tapped = known.lock())
            isVideo ? PayWithVideo(tapped) : PayWithCoins(tapped);
    });
    badge->tap->StartTracking(Ref<DisplayObject>(item));
    ActiveCostItems::Instance().AddCost(*this, itemName, *badge->tap);
    return item;
}

Ref<DisplayObject> ItemsCostManager::MakeCoinsBadge(std::uint32_t price, double width,
                                                    const TextureAtlas& atlas) const {
    const auto badge = Create<Container>();
    badge->SetName(COINS_BADGE);
    const Ref<Image> background = badge->AddImage(atlas.Find("buy_coins"), {0, 0});
    SetWidthInProportion(*background, width);
    const double height = background->height();

    const std::vector<Ref<Texture>> digitPictures = atlas.FindAll("s_");
    // One picture is needed for each digit from 0 to 9.
    if (digitPictures.size() < 10 || height == 0)
        return badge;   // the atlas with the prices could not be read, which was reported then
    const Ref<Container> digits = Utils::Number2Image(std::to_string(price), digitPictures, PRICE_COLOR);
    digits->SetHeight(PRICE_HEIGHT * height);
    digits->SetScaleX(digits->scaleY());
    // A long price is made smaller as a whole, so it takes up half the badge at most.
    if (digits->width() > width / 2)
        SetWidthInProportion(*digits, width / 2);
    // Centred in the strip from 37 to 97 percent of the width: on a badge 100 wide, digits of 40
    // start at 47.
    digits->SetPosition({0.37 * width + (0.6 * width - digits->width()) / 2, (height - digits->height()) / 2});
    badge->AddChild(digits);
    return badge;
}

Ref<DisplayObject> ItemsCostManager::MakeVideoBadge(double width, const TextureAtlas& atlas) const {
    const auto badge = Create<Image>(atlas.Find("watch_video"));
    badge->SetName(VIDEO_BADGE);
    SetWidthInProportion(*badge, width);
    return badge;
}

/// An item that is shown again has one badge, not two. Those of items that are gone go, too.
void ItemsCostManager::RemoveBadgeOf(const Container& item) {
    std::erase_if(badges_, [&](const BadgeRef& badge) {
        const bool isOver = !badge->item || badge->item == &item;
        if (isOver) {
            if (const Ref<DisplayObject> picture = badge->picture.Lock())
                picture->RemoveFromParent();
            // A payment under way may still hold this badge, so erasing it is not enough: its
            // tracker has to be stopped and forgotten here.
            badge->tap->StopTracking();
            ActiveCostItems::Instance().Forget(*badge->tap);
        }
        return isOver;
    });
}

// ---- the owner pauses and goes on ----

void ItemsCostManager::Pause(const Badge& badge) {
    for (const Weak<ItemTracker>& tracker : badge.itemTrackers)
        if (tracker)
            tracker->Pause();
}

// Pauses the items' own trackers again after the owner has started them, except where nothing is
// left to pay.
void ItemsCostManager::StopOriginalTrackers() {
    for (const BadgeRef& badge : badges_)
        if (!IsFree(badge->itemName))
            Pause(*badge);
}

void ItemsCostManager::ClearTrackers() {
    // With true, as in each place where tracking may go on later; RemoveBadgeOf and Release, which
    // end it for good, stop without it.
    for (const BadgeRef& badge : badges_)
        badge->tap->StopTracking(true);
}

void ItemsCostManager::StartTrackers() {
    for (const BadgeRef& badge : badges_)
        if (!badge->isBusy && badge->tap->TrackedObject())
            badge->tap->StartTracking();
}

void ItemsCostManager::RefreshItem(const std::string& itemName, ButtonClickTracker& badgeTracker) {
    if (!IsFree(itemName))
        return;
    const auto badge = std::ranges::find(badges_, &badgeTracker, [](const BadgeRef& each) { return each->tap.get(); });
    // The copied reference keeps the badge alive should a restarted tracker change the list.
    if (badge != badges_.end())
        Release(*BadgeRef(*badge));
}

// ---- coins ----

void ItemsCostManager::PayWithCoins(const BadgeRef& badge) {
    // Looked up at the first payment and kept. Without a counter, the payment works but is not
    // shown.
    if (!coinsCounter && GameUtils::instance())
        if (DisplayObject* const found = GameUtils::instance()->FindObjectOfType("CoinsCounter"))
            coinsCounter = static_cast<CoinsCounter&>(*found);

    const std::uint32_t price = costs_[badge->itemName].price;
    const bool isAffordable = Balance().Value() >= price;
    const std::string result = isAffordable ? "success" : "not_enough_coins";
    GameInfo::gloablGameInfo().ReportEventWithParam(storeName_ + "_buy_" + result, result);
    if (!isAffordable) {
        if (coinsCounter)
            coinsCounter->ShowMoreCoinsDialog();
        else if (GameUtils::instance())
            GameUtils::instance()->ShowSpinsAndCoinsShop("coins");
        // Nothing has been taken and the badge still listens, so another tap can try again.
        return;
    }

    std::shared_ptr<Deposit> deposit;
    // For one use the coins are merely reserved until the delay is over; otherwise the purchase is
    // made and recorded at once.
    if (coinsMethod_ == ConsumeMethod::ONE_USE)
        deposit = std::make_shared<Deposit>(price);
    else
        Balance().Buy(price, *store_, badge->itemName);
    TakeOff(*badge);
    // Has to follow the purchase, because it asks IsFree. After a deposit the item is still not
    // free, and nothing happens.
    ReleaseTwinsOf(*badge);
    if (coinsCounter)
        coinsCounter->ShowPayment(price);
    CentralAnimator().DelayCall(callbacks_.Bind([this, badge, deposit] {
        // A deposit is not spent then; it goes with this closure and gives the coins back.
        if (GameBase::CurrentGame && GameBase::CurrentGame->isSwitchPending())
            return;   // the child has chosen something else meanwhile, and is on the way there
        // Made before Use and kept in a local, since afterwards the members may be gone.
        const Callback goOn =
            callbacks_.Bind([this, badge, isOneUse = bool(deposit)] { isOneUse ? PutBack(*badge) : Release(*badge); });
        // Before the use, which may destroy everything that could still settle the payment.
        if (deposit)
            deposit->Spend();
        if (consumesImmediately_)
            Use(*badge);   // which may be the end of this manager
        goOn();
    }),
                                consumesImmediately_ ? USE_SECONDS : UNLOCK_SECONDS);
}

// ---- videos ----

void ItemsCostManager::PayWithVideo(const BadgeRef& badge) {
    GameInfo::Instance().soundMngr().PlayClickSound();
    // Keeps StartTrackers from waking the badge while the video plays.
    badge->isBusy = true;
    badge->tap->StopTracking(true);
    // The store is held by the closure itself, and only the use is tied to this manager: a
    // purchase for good is recorded in either case.
    const auto reward = [isForGood = videoMethod_ == ConsumeMethod::NEVER, store = store_, name = badge->itemName,
                         use = Callback(callbacks_.Bind([this, badge] { Reward(badge); }))] {
        if (isForGood) {   // even when the screen it was for has gone
            store->Set(name, false);
            store->FlushOrReport();
        }
        use();
    };
    PlayRewardedVideo(storeName_, reward, callbacks_.Bind([badge] {
        badge->isBusy = false;
        // RemoveBadgeOf may have stopped the tracker for good meanwhile.
        if (badge->tap->TrackedObject())
            badge->tap->StartTracking();
    }));
}

void ItemsCostManager::Reward(const BadgeRef& badge) {
    TakeOff(*badge);
    // Before the twins are released, because they ask IsFree. For one use nothing is noted, so the
    // next time costs another video.
    if (videoMethod_ != ConsumeMethod::ONE_USE)
        watchedItems_.insert(badge->itemName);
    ReleaseTwinsOf(*badge);
    const Callback goOn = callbacks_.Bind([this, badge] {
        if (videoMethod_ == ConsumeMethod::ONE_USE)
            PutBack(*badge);
        else if (badge->item)
            AnimationColllection::RollForthAndBack(CentralAnimator(), *badge->item, badge->item->x(),
                                                   callbacks_.Bind([this, badge] { Release(*badge); }));
    });
    if (consumesImmediately_)
        Use(*badge);   // which may be the end of this manager
    goOn();
}

// ---- a paid item ----

void ItemsCostManager::TakeOff(Badge& badge) {
    badge.isBusy = true;
    badge.tap->StopTracking(true);
    // The badge knows its picture only weakly. Off its parent, it needs this hold to live until
    // PutBack.
    badge.takenOff = badge.picture.Lock();
    if (badge.takenOff)
        badge.takenOff->RemoveFromParent();
}

// The same item can be shown in several places; once it is paid for good, the other badges go as
// well.
void ItemsCostManager::ReleaseTwinsOf(const Badge& paid) {
    if (!IsFree(paid.itemName))
        return;
    // Over a copy, as restarting a tracker may change the list. Busy twins are left to their own
    // payment.
    for (const BadgeRef& twin : std::vector(badges_))
        if (twin.get() != &paid && twin->itemName == paid.itemName && !twin->isBusy) {
            TakeOff(*twin);
            Release(*twin);
        }
}

void ItemsCostManager::PutBack(Badge& badge) {
    badge.isBusy = false;
    const Ref<DisplayObject> picture = std::exchange(badge.takenOff, nullptr);
    // The item may have gone, or have got a new badge, during the use.
    if (!picture || !badge.item || !badge.tap->TrackedObject())
        return;
    badge.item->AddChild(picture);
    badge.tap->StartTracking();
}

void ItemsCostManager::Use(const Badge& badge) {
    // Copied, because a tap may destroy the badge and its list.
    const std::vector<Weak<ItemTracker>> trackers = badge.itemTrackers;
    for (const Weak<ItemTracker>& tracker : trackers)
        if (tracker)
            tracker->Tap();
}

// The caller must hold a BadgeRef, since the loop reads the badge after each restart. isBusy is
// left as it is, so a paid badge stays out of StartTrackers.
void ItemsCostManager::Release(Badge& badge) {
    badge.takenOff = nullptr;
    // Stops before the item's own trackers start, so that a touch is not heard by both.
    badge.tap->StopTracking();
    const std::vector<Weak<ItemTracker>> trackers = badge.itemTrackers;
    for (const Weak<ItemTracker>& tracker : trackers)
        if (tracker && badge.item)
            tracker->Restart(badge.item.Lock());
}

}   // namespace Brastel
