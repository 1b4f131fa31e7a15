#pragma once

#include "Brastel/Animation/Games/Beauty/NailEditor/NailBench.h"
#include "Brastel/SceneInfra/Trackers/DragDropImageTracker.h"
#include "Platform/Widgets/ScrollContainer.h"

namespace Brastel {

/// A row of things on the editor's tray: swipe to see more, tap one or pull it up to use it.
///
///     strip_ = Create<ItemStrip>(bench, std::move(items), 6, prices);
///     strip_->SlideIn();
class ItemStrip : public ScrollContainer {
public:
    static constexpr double HEIGHT = 0.15;   // of the stage's

    struct Item {
        Ref<Texture> picture;
        std::string priceName;   // empty: it is never priced
        std::function<void(Image& picture)> onTap;

        // Only for one that can be pulled out. A copy that stays invisible shows once it is clear of the strip.
        Ref<Texture> pulled;
        std::function<void(Image& copy, Point finger)> onPull;
        std::function<void(Image& copy)> onDrop;   // it is gone afterwards, unless this gives it another parent
    };
    struct Prices {
        GameAtlas& badges;
        double width;
    };

    /// It waits out of sight.
    ItemStrip(NailBench& bench, std::vector<Item> items, unsigned visibleItems, const Prices& prices);
    ~ItemStrip() override;

    void SlideIn(double delay = 0, Callback onArrival = nullptr);
    void Hide();   // what a finger has pulled out is lost
    void ScrollToStart() { SetScrollPosition({0, 0}); }
    void Choose(int index) { slots_.at(index).tap->InvokeButtonClickHandler(); }   // as a tap would

private:
    struct Slot {
        Item item;
        std::unique_ptr<ButtonClickTracker> tap;
        std::unique_ptr<DragDropImageTracker> drag;
        Ref<Image> copy;   // while it is pulled
    };
    Ref<Container> Fill(Slot& slot, double scale, const Prices& prices);
    std::unique_ptr<DragDropImageTracker> NewDrag(Slot& slot);
    void EndPull(Slot& slot);

    NailBench& bench_;
    std::vector<Slot> slots_;
};

}   // namespace Brastel
