/*
 * A paged, sideways scrolling row of items that can be tapped and, if they have a picture for it,
 * pulled out. Each slot owns its item, its trackers and the copy being pulled. That copy lives
 * outside the strip, so every way of ending a pull, including hiding or destroying the strip, has
 * to take it away.
 */
#include "Brastel/Animation/Games/Beauty/NailEditor/ItemStrip.h"

#include "Brastel/Animation/Games/Beauty/NailEditor/NailRules.h"

#include <cmath>

namespace Brastel {
namespace {

constexpr double STRIP_SLIDE_SECONDS = 1;
constexpr double CLEAR_OF_THE_STRIP = 75;   // design units

}   // namespace

ItemStrip::ItemStrip(NailBench& bench, std::vector<Item> items, unsigned visibleItems, const Prices& prices)
    : ScrollContainer(bench.visit.stageWidth(), HEIGHT * bench.visit.stageHeight()),
      bench_(bench),
      slots_(items.size()) {
    std::vector<Point> sizes;
    for (const Item& item : items)
        sizes.push_back({item.picture->width(), item.picture->height()});
    const StripLayout layout({width(), height()}, sizes, visibleItems);
    // The slots were all created in the initializer list and must not be reallocated, because the
    // trackers' callbacks keep references to them.
    for (std::size_t i = 0; i < items.size(); ++i) {
        slots_[i].item = std::move(items[i]);
        content().AddChild(Fill(slots_[i], layout.itemWidth / sizes[i].x, prices));
    }
    SetLayout(ScrollLayout::HORIZONTAL, {.gap = layout.gap, .before = layout.inset, .after = layout.inset});
    SetVerticalScrolling(false);
    SetPaging(true, layout.pageWidth);
    SetName("strip");
    SetY(bench.trayTop());
}

ItemStrip::~ItemStrip() {
    for (Slot& slot : slots_)
        if (slot.copy)
            slot.copy->RemoveFromParent();
}

Ref<Container> ItemStrip::Fill(Slot& slot, double scale, const Prices& prices) {
    const auto holder = Create<Container>();
    holder->SetName(slot.item.picture->name());
    holder->SetScale(scale);
    // Pictures shown at less than half their size are replaced by miniatures: one 300 wide in a
    // place of 120 has scale 0.4.
    const Ref<Image> shown = scale < 0.5 ? NewMiniature(slot.item.picture) : Create<Image>(slot.item.picture);
    holder->AddChild(shown);
    slot.tap = std::make_unique<ButtonClickTracker>([this, &slot, &picture = *shown] {
        bench_.PlayClick();
        slot.item.onTap(picture);
    });
    slot.tap->StartTracking(holder);
    if (slot.item.pulled) {
        slot.drag = NewDrag(slot);
        slot.drag->StartTracking(holder, Create<Image>(slot.item.pulled), bench_.carried);
    }
    // Comes after both trackers are made, since the price is given them too. The drag is null for
    // an item that cannot be pulled.
    if (!slot.item.priceName.empty())
        bench_.supplies.costs.AddCost(slot.item.priceName, *holder, {slot.tap.get(), slot.drag.get()},
                                      *prices.badges.Atlas(), prices.width);
    return holder;
}

std::unique_ptr<DragDropImageTracker> ItemStrip::NewDrag(Slot& slot) {
    const auto pull = [&slot](Image& copy, DragDropImageTracker& drag) {
        slot.copy = Ref(copy);
        copy.SetTouchable(false);
        slot.item.onPull(copy, drag.TouchStartPoint());
    };
    const auto move = [this](Image& copy, DragDropImageTracker& drag) {
        // Only the vertical way counts, so that a sideways finger goes on scrolling. At scale 0.5
        // the copy appears beyond 37.5 pixels up or down, and the strip then stays still until the
        // pull ends.
        const double way = drag.CurrentTouch()->position.y - drag.TouchStartPoint().y;
        if (std::abs(way) <= CLEAR_OF_THE_STRIP * bench_.visit.scale())
            return;
        copy.SetVisible(true);
        StopScrolling();
        SetHorizontalScrolling(false);
    };
    const auto drop = [this, &slot](Image& copy) {
        // Must be read before EndPull, which clears the slot's copy. A copy that was never shown,
        // or whose pull Hide has already ended, does not count as dropped.
        const bool counts = slot.copy && copy.visible();
        EndPull(slot);
        copy.RemoveFromParent();
        if (counts)
            slot.item.onDrop(copy);
    };
    return std::make_unique<DragDropImageTracker>(pull, drop, move);
}

void ItemStrip::EndPull(Slot& slot) {
    // The slot is emptied first, so a second call finds no copy and merely allows scrolling again.
    if (const Ref<Image> copy = std::exchange(slot.copy, nullptr))
        copy->RemoveFromParent();
    SetHorizontalScrolling(true);
}

void ItemStrip::SlideIn(double delay, Callback onArrival) {
    bench_.controls->AddChild(Ref(*this));
    // Starts just beyond the right edge. Earlier tweens are removed, so that they do not compete
    // with the new slide.
    SetX(width());
    bench_.animator->RemoveTweensOf(*this);
    bench_.animator->Animate(*this, STRIP_SLIDE_SECONDS).X(0).Delay(delay).OnComplete(std::move(onArrival));
}

void ItemStrip::Hide() {
    // Ends pulls still under way, so letting go later has no effect and the strip can scroll when
    // it returns.
    for (Slot& slot : slots_)
        EndPull(slot);
    bench_.animator->RemoveTweensOf(*this);
    RemoveFromParent();
}

}   // namespace Brastel
