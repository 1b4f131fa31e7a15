#pragma once

#include "Brastel/SceneInfra/Dialogs/Dialog.h"
#include "Platform/Core/WaitingList.h"
#include "Platform/Display/Clip.h"
#include "Platform/Widgets/ScrollContainer.h"

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

namespace Brastel {

/// Where spins and coins are to be had, each for a video.
///
///     <popup name="spins_and_coins_shop" spritesheet_path="spritesheets/shop" item_types="coins,spins" … >
///         <coins iap_items="rewarded_video_coins_20,rewarded_video_coins_50" values="20,50"/>
///         <spins iap_items="rewarded_video_spins_1" values="1"/>
///         <object name="coins" … />                    where the list of a type stands
///         <object name="coins_selection_btn" … />      and its tab
///         <object name="exit" … />
///     </popup>
///
/// The atlas holds a picture of each item's name (after `button_texture_prefix`), two of each tab ("coins_1" at rest,
/// "coins_2" chosen), and perhaps "effect_" with an item's name: what rises when it is granted.
class ItemsShop {
public:
    static constexpr const char* REWARDED_VIDEO_PREFIX = "rewarded_video_";   // each item's name begins with it

    explicit ItemsShop(const XmlElement& xml);   // counts the first spin of a child that is new here

    /// Opens it on a tab, else on the first, and points at an item there. `onClose` comes once, also when a grown-up
    /// has to answer first and does not, and when the shop was open already. Only a scene that goes takes it along.
    void Show(const std::string& view = "", Callback onClose = nullptr, const std::string& focusItem = "");
    void Close() { dialog_.CloseDialog(); }
    bool isOpen() const { return dialog_.IsActive(); }

    /// Grants the item that was chosen last. The game calls these when its video was watched.
    void OnCoinsPurchase();
    void OnSpinsPurchase();
    Callback onSpinsGranted;   // for whoever shows them: a moment after the shop has closed

private:
    struct Item {
        std::string name;
        std::uint32_t value;
    };
    struct Tab {
        std::string type;
        std::vector<Item> items;
        Ref<ScrollContainer> list;   // these two are there while the shop is open
        Ref<Clip> button;            // null: its list always shows
    };

    void ReadTab(const XmlElement& xml, const std::string& type);
    void Open(const std::string& view, Callback onClose, const std::string& focusItem);
    void Fill();
    Ref<ScrollContainer> MakeList(const Tab& tab);
    Ref<Container> MakeItemButton(const Item& item);

    void Tapped(DisplayObject& tapped);
    void SwitchTo(const std::string& type);
    void ShowTab(Tab& tab);
    void ScrollThrough(const Tab& tab, const std::string& focusItem);
    void PlayVideo(const Item& item, DisplayObject& button);
    Point Origin() const;
    void Rise(const Ref<Texture>& picture, Callback onDone) const;
    void Leave();

    std::string buttonPrefix_;
    std::vector<Tab> tabs_;
    Tab* tab_ = nullptr;           // the one that is chosen
    const Item* item_ = nullptr;   // and the item
    std::string focusItem_;
    WaitingList<> onClose_;
    std::vector<std::unique_ptr<ButtonClickTracker>> itemTaps_;
    Dialog dialog_;
    CallbackScope show_;
};

}   // namespace Brastel
