/*
 * Runs a tabbed popup in which each item is paid for by watching a video. Show passes the parental
 * gate where there is one and goes on to Open, which gives the dialog its callbacks: Fill builds
 * the tabs and lists, then the chosen tab is shown and scrolled, and Leave takes everything down
 * again. Taps arrive in Tapped; an item goes on to PlayVideo, which remembers it and tells the
 * current game, and OnCoinsPurchase or OnSpinsPurchase then grants it and closes the shop. The
 * pointers to the chosen tab and item lead into tabs_, which is filled in the constructor alone,
 * so they stay valid after closing.
 */
#include "Brastel/SceneInfra/Dialogs/ItemsShop.h"

#include "Brastel/Controls/Reward.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/Popups/ParentControlPopup.h"
#include "Brastel/SceneInfra/Dialogs/ParentsControl.h"
#include "Brastel/Utils/Utils.h"
#include "Brastel/Wrappers/RewardedVideo.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr const char* TAB_BUTTON = "_selection_btn";
constexpr const char* PLACEMENT = "spins_and_coins_popup_rewarded_video";
constexpr double GAP = 10;   // pixels between items that need more room than there is
constexpr double PAUSE_BEFORE_SCROLL = 0.5;
// The time for a way as long as the list is high; a nearer target takes a proportional part of it.
constexpr double SCROLL_SECONDS = 10;
constexpr double FOCUS_PULSE = 0.95;
constexpr double FOCUS_PULSE_SECONDS = 0.7;
constexpr double GROW_SECONDS = 1;
constexpr double RISE_SECONDS = 2;
constexpr double PAUSE_BEFORE_REFRESH = 1;

}   // namespace

// ---- what it sells ----

ItemsShop::ItemsShop(const XmlElement& xml)
    : buttonPrefix_(xml.Text("button_texture_prefix")), dialog_(Utils::ForThisPlatform(xml)) {
    for (const std::string& type : Utils::Split(xml.Text("item_types")))
        ReadTab(xml.Child(type), type);
    // Open falls back on the first tab, so there has to be at least one.
    if (tabs_.empty() || !dialog_.GetAtlasLoader())
        throw std::invalid_argument("No item_types or no spritesheet_path in " + xml.Path());
    Spins();
}

void ItemsShop::ReadTab(const XmlElement& xml, const std::string& type) {
    const std::vector<std::string> names = Utils::Split(xml.Text("iap_items"));
    const std::vector<std::string> values = Utils::Split(xml.Text("values"));
    // Names and values belong together by position: with "20,50" the first item is worth 20 and
    // the second 50.
    if (names.size() != values.size())
        throw std::invalid_argument("Not one value for each item in " + xml.Path());
    Tab& tab = tabs_.emplace_back(Tab{type});
    for (std::size_t i = 0; i < names.size(); ++i)
        tab.items.push_back({names[i], ReadUnsigned(values[i])});
}

// ---- opening ----

void ItemsShop::Show(const std::string& view, Callback onClose, const std::string& focusItem) {
    // An open shop stays as it is: the caller joins those who wait for the closing, and its view
    // and focus item are ignored.
    if (dialog_.IsActive()) {
        onClose_.Add(std::move(onClose));
        return;
    }
    const GameInfo& gameInfo = GameInfo::Instance();
    if (!gameInfo.IsShopParentalControlled())
        return Open(view, std::move(onClose), focusItem);
    // The lambda copies both strings, because the references may be gone by the time a grown-up
    // has answered.
    gameInfo.parentsControl()->Popup()->Show([=, this] { Open(view, onClose, focusItem); }, onClose);
}

void ItemsShop::Open(const std::string& view, Callback onClose, const std::string& focusItem) {
    onClose_.Add(std::move(onClose));
    const auto wanted = std::ranges::find(tabs_, view, &Tab::type);
    // An empty or unknown view ends up on the first tab. This has to be set before the dialog
    // opens, since Tapped and the callbacks below dereference it.
    tab_ = wanted == tabs_.end() ? &tabs_.front() : &*wanted;
    focusItem_ = focusItem;
    const auto close = [this] {
        Leave();
        while (!onClose_.empty())   // one of them may ask for the shop again, which cannot open yet
            onClose_.CallAll();
    };
    // When the scene goes, those who wait are forgotten without being called.
    const auto leaveWithScene = [this] {
        Leave();
        onClose_.Clear();
    };
    const auto appear = [this] {
        ShowTab(*tab_);
        ScrollThrough(*tab_, focusItem_);
    };
    // Fill has to come before appear, which works on the buttons and lists that Fill creates.
    dialog_.ShowDialog(
        {.onClose = close, .onSweptOff = leaveWithScene, .onPictures = [this] { Fill(); }, .onLoaded = appear});
}

void ItemsShop::Fill() {
    Dialog::Objects objects;
    for (Tab& tab : tabs_) {
        // Only exactly two pictures make a tab button, "coins_1" and "coins_2" for instance.
        // Otherwise the button stays null, and ShowTab leaves the list of that type alone.
        const std::vector<Ref<Texture>> faces = dialog_.Atlas()->FindAll(tab.type + "_");
        if (faces.size() == 2)
            objects[tab.type + TAB_BUTTON] = tab.button = Create<Clip>(faces, 1);
        if (dialog_.DialogPositioner().HasPosition(tab.type))
            objects[tab.type] = tab.list = MakeList(tab);
    }
    dialog_.Init({}, std::move(objects), {}, [this](DisplayObject& tapped) { Tapped(tapped); });
}

/// The items spread over the height of their place; when there are too many, they scroll.
Ref<ScrollContainer> ItemsShop::MakeList(const Tab& tab) {
    const AssetDimensions& place = dialog_.DialogPositioner().GetPosition(tab.type)->dim();
    const auto list = Create<ScrollContainer>(place.width, place.height);
    list->SetElasticEdges(false);
    list->SetHorizontalScrolling(false);
    ScrollContainer::Spacing spacing{.gap = GAP};
    const GameInfo& gameInfo = GameInfo::Instance();
    if (gameInfo.isVideosEnabled() || !gameInfo.isMobileDevice()) {   // a computer pays without a video
        for (const Item& item : tab.items)
            list->content().AddChild(MakeItemButton(item));
        // The first button stands for the height of all. Three buttons of 100 in a place of 500
        // leave 200 free, which makes 200 / 4 = 50 before, between and after them. Without free
        // room, GAP stays between them and the list scrolls. An empty list has no first child to
        // measure, hence the check of the count.
        const double count = list->content().childCount();
        const double free = count > 0 ? place.height - list->content().ChildAt(0)->height() * count : 0;
        if (free > 0)
            spacing.gap = spacing.before = spacing.after = free / (count + 1);
    }
    list->SetLayout(ScrollLayout::VERTICAL, spacing);
    return list;
}

Ref<Container> ItemsShop::MakeItemButton(const Item& item) {
    const auto button = Create<Container>();
    // This name is the key to the item: Tapped looks it up among the items, and ScrollThrough and
    // Origin find the button by it.
    button->SetName(item.name);
    button->AddImage(dialog_.GetTexture(buttonPrefix_ + item.name), {0, 0})
        ->SetScale(GameInfo::gloablGameInfo().scale());
    itemTaps_.push_back(std::make_unique<ButtonClickTracker>([this](DisplayObject& tapped) { Tapped(tapped); }));
    itemTaps_.back()->StartTracking(button);
    return button;
}

// ---- tabs ----

void ItemsShop::Tapped(DisplayObject& tapped) {
    const std::string name = tapped.name();
    // Only the items of the chosen tab are searched. A name that is no item, no tab and not the
    // exit is dropped before the click sounds.
    const auto item = std::ranges::find(tab_->items, name, &Item::name);
    // In "coins_selection_btn" the ending is found at 5, and the first five characters give the
    // type "coins".
    const std::size_t tabButton = name.find(TAB_BUTTON);
    const bool isTabButton = tabButton != std::string::npos;
    if (item == tab_->items.end() && name != "exit" && !isTabButton)
        return;
    GameInfo::gloablGameInfo().soundMngr().PlayClickSound();
    if (item != tab_->items.end())
        PlayVideo(*item, tapped);
    else if (isTabButton)
        SwitchTo(name.substr(0, tabButton));
    else
        Close();
}

void ItemsShop::SwitchTo(const std::string& type) {
    const auto tab = std::ranges::find(tabs_, type, &Tab::type);
    if (tab == tabs_.end())
        return;
    tab_ = &*tab;
    // A list that already shows is not scrolled from the top again.
    if (!tab->list || tab->list->visible())
        return;
    ShowTab(*tab);
    ScrollThrough(*tab, "");
}

void ItemsShop::ShowTab(Tab& shown) {
    for (const Tab& tab : tabs_) {
        // A type without a tab button is skipped, so its list remains visible whichever tab is
        // chosen.
        if (!tab.button)
            continue;
        const bool isShown = &tab == &shown;
        tab.button->SetCurrentFrame(isShown ? 1 : 0);
        if (tab.list)
            tab.list->SetVisible(isShown);
    }
}

/// Slowly through everything that there is, or up to the item that matters now, which pulses.
void ItemsShop::ScrollThrough(const Tab& tab, const std::string& focusItem) {
    if (!tab.list)
        return;
    ScrollContainer& list = *tab.list;
    double target = list.height();
    double seconds = SCROLL_SECONDS;
    // The places of the items have to be settled before the bounds of one are read below.
    list.LayOut();
    if (DisplayObject* const button = focusItem.empty() ? nullptr : list.content().ChildByName(focusItem)) {
        target = button->Bounds(&list.content()).y;
        // This keeps the speed the same for any target: an item at 250 in a list 500 high is
        // reached in 10 * 250 / 500 = 5 seconds.
        seconds *= target / list.height();
        // With the pivot in the middle it pulses on the spot instead of towards a corner. The
        // bounds were read before.
        button->AlignPivot(0.5, 0.5);
        CentralAnimator().Animate(*button, FOCUS_PULSE_SECONDS).ScaleTo(FOCUS_PULSE).Repeat(Tween::ENDLESS).Reverse();
    }
    list.SetScrollPosition({0, 0});
    // The weak reference lets the list go if the shop closes during the pause.
    const auto scroll = [known = Weak<ScrollContainer>(list), target, seconds] {
        if (known)
            known->ScrollTo({0, target}, seconds);
    };
    CentralAnimator().DelayCall(show_.Bind(scroll), PAUSE_BEFORE_SCROLL);
}

// ---- granting ----

/// What was watched is paid, even if the shop has closed meanwhile.
void ItemsShop::PlayVideo(const Item& item, DisplayObject& button) {
    // This callback is not bound to show_, so Leave does not cancel it. It keeps the tab of the
    // moment of the tap, as another may be chosen by the time it runs, and a counted reference to
    // the button, which Leave would otherwise let go.
    PlayRewardedVideo(PLACEMENT, [this, &item, tab = tab_, button = Ref(button)] {
        // Nothing else sets the item, so the two purchase methods do nothing until a video has
        // been watched.
        item_ = &item;
        for (const auto& tap : itemTaps_)
            tap->StopTracking();   // it closes by itself now
        if (GameBase::CurrentGame)
            GameBase::CurrentGame->OnShopPurchaseSuccess(*this, *button, tab->type, item.value);
    });
}

void ItemsShop::OnCoinsPurchase() {
    if (!item_)
        return;
    Grant({.coins = item_->value}, {.from = Origin(), .mostCoins = CoinsFlight::A_HANDFUL},
          show_.Bind([this] { Close(); }));
}

void ItemsShop::OnSpinsPurchase() {
    if (!item_)
        return;
    // The spins are granted at once; the picture that rises afterwards is only for show.
    Grant({.spins = item_->value});
    const Callback close = show_.Bind([this] { Close(); });
    // The listener is copied now and called through a delay that is not bound to show_, so closing
    // the shop right after does not cancel it. Without a picture for the effect, Rise goes
    // straight on to this step.
    Rise(dialog_.GetTexture("effect_" + item_->name), [tell = onSpinsGranted, close] {
        if (tell)
            CentralAnimator().DelayCall(tell, PAUSE_BEFORE_REFRESH);
        close();
    });
}

/// The middle of the item that was bought, or of the screen when it is no longer there.
Point ItemsShop::Origin() const {
    // The item has to be set, which both purchase methods check first. After Leave the list is
    // null, and after a change of tab the name is not found; both give the middle of the stage.
    const DisplayObject* const button = tab_->list ? tab_->list->content().ChildByName(item_->name) : nullptr;
    return button
               ? button->StageBounds().center()
               : Point{GameInfo::gloablGameInfo().stage().width() / 2, GameInfo::gloablGameInfo().stage().height() / 2};
}

void ItemsShop::Rise(const Ref<Texture>& picture, Callback onDone) const {
    if (!picture)
        return CallOnce(onDone);
    const auto image = Create<Image>(picture);
    image->AlignPivot(0.5, 0.5);
    image->SetPosition(Origin());
    image->SetScale(GameInfo::gloablGameInfo().scale());
    // Height and scale are taken at full size, before the picture shrinks to nothing. One 80 high
    // at y 400 rises by 240 and ends at 160.
    const double height = image->height();
    const double scale = image->scale();
    image->SetScale(0);
    GameInfo::gloablGameInfo().stage().AddChild(image);
    CentralAnimator().Animate(*image, GROW_SECONDS, EaseInOutBack).ScaleTo(scale);
    // The delay lets the picture finish growing first, so onDone comes after 1 + 2 = 3 seconds.
    CentralAnimator()
        .Animate(*image, RISE_SECONDS)
        .Delay(GROW_SECONDS)
        .Y(image->y() - 3 * height)
        .Alpha(0)
        .OnComplete([&image = *image, onDone = std::move(onDone)]() mutable {
            Callback tell = std::move(onDone);   // it goes with the picture
            image.RemoveFromParent();
            CallOnce(tell);
        });
}

// ---- leaving ----

void ItemsShop::Leave() {
    // Whatever is still bound to the showing goes first, then the taps, then the objects they
    // worked on. The tabs and their items stay, so that a video which ends later can still be
    // granted.
    show_.Release();
    itemTaps_.clear();
    for (Tab& tab : tabs_) {
        tab.list = nullptr;
        tab.button = nullptr;
    }
    dialog_.DisplayObjectsDictionary().clear();   // they hold the atlas
}

}   // namespace Brastel
