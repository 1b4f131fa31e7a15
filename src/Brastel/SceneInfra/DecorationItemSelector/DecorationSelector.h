#pragma once

#include "Brastel/Controls/ItemsCostManager.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/SceneInfra/DecorationItemSelector/DecorationItemTracker.h"
#include "Brastel/SceneInfra/Pages/CardsGrid.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasItemInfo.h"

#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace Brastel {

/// Whom a tray tells that an item was dropped, or tapped: a function of the item, of the item and whether it was only
/// tapped, or of the item, its tracker and the holder that now fills its slot (which hears of no taps).
///
/// It returns what the tray is to do: 0 or flags of DecorationSelector.
class DropHandler {
public:
    DropHandler(std::nullptr_t = nullptr) {}
    template <class F>
    requires(!std::is_same_v<F, DropHandler>) DropHandler(F call) {
        if constexpr (std::is_invocable_v<F&, DisplayObject&, DecorationItemTracker&, DisplayObject&>)
            fromSlot_ = std::move(call);
        else
            dropped_ = std::move(call);
    }
    explicit operator bool() const { return dropped_ || fromSlot_; }
    std::uint32_t Drop(DisplayObject& item, DecorationItemTracker& tracker, DisplayObject& slotHolder) const {
        return fromSlot_ ? fromSlot_(item, tracker, slotHolder) : dropped_(item, false);
    }
    std::uint32_t Tap(DisplayObject& item) const { return dropped_(item, true); }

private:
    Handler<std::uint32_t(DisplayObject&, bool)> dropped_;
    Handler<std::uint32_t(DisplayObject&, DecorationItemTracker&, DisplayObject&)> fromSlot_;
};

/// A tray of stickers across the screen: swipe sideways to see more, pull one out to use it. Another one like it takes
/// its place at once.
///
///     <decor_selector num_images="60" images_prefix="dec_" banner_name="decoration_banner">
///         <costs store_name="stickers"><asset name="0" type="coins" price="20"/></costs>     the first one
///     </decor_selector>
///
///     tray_ = std::make_unique<DecorationSelector>(xml, [this](DisplayObject& item) { return Place(item); }, nullptr,
///                                                  0.11, 0.8);
///     tray_->Load(callbacks_.Bind([this] { … }));
///     tray_->AddSelectorObjects(Atlas("stickers"));
///     tray_->AddEventsListners();
///
///     tray_->RemoveEventsListners();              // closed for a while …
///     tray_->RemoveSelectorObjects(false);
///     tray_->RemoveSelectorObjects(true);         // … or for good
///
/// A dropped item lies where the finger left it, measured from the parent's corner, and is the handler's to move into a
/// layer of its own.
class DecorationSelector : public Counted {
public:
    static constexpr std::uint32_t ON_STOP_DRAG_DISPOSE_IMAGE = 1;                     // it was not wanted there
    static constexpr std::uint32_t ON_STOP_DRAG_REMOVE_SELECTOR_EVENTS_LISTNERS = 2;   // it takes no touches after this
    /// Called when an item leaves its slot.
    using OnStart = Handler<void(DisplayObject& holder, DecorationItemTracker& tracker)>;

    /// The band: shares of the stage's height. Without columns there are as many as suit the screen; without a parent
    /// it lies on the stage.
    DecorationSelector(const XmlElement& xml, DropHandler onDrop, OnStart onStart, double heightPrecentage,
                       double startY, std::uint32_t numColumns = 0, Ref<Container> parent = nullptr,
                       bool dropsOnTap = false);

    virtual void Load(Callback onComplete, TextureAtlas* atlas = nullptr);
    virtual void Unload() {}

    /// `namesToPutLast`: numbers of items that go to the end of the tray. `opensFromLastPage`: it slides once from end
    /// to start, so that a child sees that there is more.
    void AddSelectorObjects(TextureAtlas* atlas, const std::vector<std::string>& namesToPutLast = {},
                            bool opensFromLastPage = false);
    void RemoveSelectorObjects(bool release);
    void AddEventsListners();
    void RemoveEventsListners(std::uint32_t except = NONE);   // but for the drag tracker of that index
    bool isItemPulled() const { return pull_.has_value(); }   // by a finger, on its way out
    virtual void SelectorOpened() {}
    virtual void SelectorClosed() {}

    /// An item by its number, with or without the prefix; null when there is no such item.
    virtual Ref<DisplayObject> CreateObject(const std::string& name, bool isForTray);
    virtual void DeleteObject(DisplayObject& item);
    virtual void Play(DisplayObject& /*item*/, int /*times*/) {}

    void SetCoinsCounter(CoinsCounter* counter);   // that pays for items
    AssetDimensions* bannerDim() { return banner_ ? &banner_->dim() : nullptr; }
    CardsGrid* itemsGrid() const { return grid_.get(); }   // null before it was first shown
    const std::string& decImagePrefix() const { return prefix_; }
    double heightPrecentage() const { return heightPrecentage_; }
    std::uint32_t numColumnsItems() const { return numColumns_; }
    const CardsGrid::Cards& DecImages() const { return *holders_; }
    const std::vector<std::unique_ptr<DecorationItemTracker>>& imagesDragTrackers() const { return dragTrackers_; }

protected:
    virtual std::uint32_t DecorationStartIndex() const { return 1; }
    virtual void ScaleObject(DisplayObject& item, const DisplayObject& holder);
    virtual void OnStartTouch() {}
    void OnItemClickTracker(DisplayObject& holder);
    std::string NumberIn(const std::string& name) const;   // without the prefix
    std::uint32_t TextureIndex(const DisplayObject& holder) const;
    const DropHandler& StopDragCallback() const { return onDrop_; }

    std::uint32_t numImages_;

private:
    struct Pull {   // one item on its way
        std::size_t tracker;
        Ref<DisplayObject> holder;
        Ref<DisplayObject> replacement;
    };
    void BuildItems();
    std::unique_ptr<ButtonClickTracker> MakeTapTracker();
    Ref<Container> MakeHolder(const std::string& itemName);
    void AddPrice(Container& holder, std::size_t tracker);
    void PutLast(const std::vector<std::string>& names);
    void ShowGrid();
    void ShowLastPageFirst();
    void OnStartDrag(DisplayObject& holder, DecorationItemTracker& tracker);
    void OnStopDrag(DisplayObject& holder, DecorationItemTracker& tracker);
    std::uint32_t TellOfDrop(const Pull& pull);
    void EndPull(const Pull& pull);
    void CancelPull();   // nobody hears of the item any more
    Container& parent() const;

    DropHandler onDrop_;
    OnStart onStart_;
    double heightPrecentage_;
    double startY_;
    std::uint32_t numColumns_;
    Ref<Container> parent_;
    bool dropsOnTap_;
    std::string prefix_;
    Weak<TextureAtlas> atlas_;
    std::unique_ptr<AtlasItemInfo> banner_;
    std::unique_ptr<ItemsCostManager> costs_;
    double badgeWidth_;
    std::shared_ptr<CardsGrid::Cards> holders_ = std::make_shared<CardsGrid::Cards>();   // shared with the grid
    std::vector<std::unique_ptr<DecorationItemTracker>> dragTrackers_;   // in pairs; each pair knows its holder
    std::vector<std::unique_ptr<ButtonClickTracker>> tapTrackers_;
    Ref<CardsGrid> grid_;
    std::optional<Pull> pull_;
    bool areItemsBuilt_ = false;
    bool isListening_ = false;
};

}   // namespace Brastel
