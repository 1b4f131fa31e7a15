/*
 * Builds a strip of square cells from XML settings, in which one item at a time can be
 * highlighted. SetItems makes a cell and a click tracker for each item, and AddEventsListners then
 * starts the trackers. A tap or a call to Scroll with `select` ends in Select, which moves the
 * highlight, scrolls to the item and tells the owner. The side of a cell, scrollerHeight_, governs
 * the size of items and the scroll distance alike, so a change to it means making the cells again.
 */
#include "Brastel/Controls/Gallery/FocusSelectionScrollContainer.h"

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Display/Filter.h"

#include <algorithm>
#include <cmath>

namespace Brastel {
namespace {

constexpr double FOCUS_SECONDS = 0.3;
constexpr double FOCUS_GLOW_WIDTH = 6;   // design units

double ShareOfCell(const std::string& alignment) {
    // Whatever is not listed, "left" and "top" included, counts as 0.
    return alignment == "center" ? 0.5 : alignment == "right" || alignment == "bottom" ? 1 : 0;
}

}   // namespace

FocusSelectionScrollContainer::FocusSelectionScrollContainer(const XmlElement& xml,
                                                             std::function<void(DisplayObject&)> onSelectionChanged)
    : onSelectionChanged_(std::move(onSelectionChanged)),
      itemSelectionScaleFactor_(xml.Number("item_selection_scale_factor", 1.2)),
      isHorizontal_(xml.Text("orientation", "horizontal") == "horizontal"),
      itemAlignment_{ShareOfCell(xml.Text("item_horizontal_alignment", "center")),
                     ShareOfCell(xml.Text("item_vertical_alignment", "center"))},
      controlAlignment_(xml.Text("align", "none")) {
    const GlobalGameInfo& gameInfo = GameInfo::gloablGameInfo();
    AssetDimensions place;
    place.InitFromXml(xml, gameInfo.scaleX(), gameInfo.scaleY(), gameInfo.stage());
    SetPosition({place.x, place.y});
    SetName("scroll container");

    const double length = isHorizontal_ ? place.width : place.height;
    // The thickness follows from the length: 768 with 5 visible items gives cells of 153.6,
    // whatever height the XML names. The lower limit of 1 prevents a division by zero.
    scrollerHeight_ = length / std::max(xml.Integer("visible_items_count", 5), 1);
    const double band = scrollerHeight_ / itemSelectionScaleFactor_ * xml.Number("bg_scale_factor", 1);
    backgroundQuad_ = isHorizontal_ ? Create<Quad>(length, band, BLACK) : Create<Quad>(band, length, BLACK);
    scroller_ = isHorizontal_ ? Create<ScrollContainer>(length, scrollerHeight_)
                              : Create<ScrollContainer>(scrollerHeight_, length);
    scroller_->SetLayout(isHorizontal_ ? ScrollLayout::HORIZONTAL : ScrollLayout::VERTICAL, {.isCentered = false});
    scroller_->SetHorizontalScrolling(isHorizontal_);
    scroller_->SetVerticalScrolling(!isHorizontal_);
    AdjustBackground();
    AddChild(backgroundQuad_);
    AddChild(scroller_);
    arrivals_.Listen(*this, EventType::ADDED_TO_STAGE);
}

void FocusSelectionScrollContainer::AdjustBackground() {
    backgroundQuad_->SetAlpha(0.7);
    if (isHorizontal_)
        backgroundQuad_->SetY((scrollerHeight_ - backgroundQuad_->height()) * itemAlignment_.y);
    else
        backgroundQuad_->SetX((scrollerHeight_ - backgroundQuad_->width()) * itemAlignment_.x);
}

void FocusSelectionScrollContainer::OnAddedToStage() {
    const Stage& screen = GameInfo::gloablGameInfo().stage();
    if (controlAlignment_ == "bottom" || controlAlignment_ == "left_bottom")
        SetY(screen.height() - height());
    else if (controlAlignment_ == "right")
        SetX(screen.width() - width());
}

void FocusSelectionScrollContainer::SetHeight(double height) {
    if (isHorizontal_)
        scrollerHeight_ = height;
    backgroundQuad_->SetHeight(height);
    scroller_->SetHeight(height);
    AdjustBackground();
    // The items go in as a copy, since SetItems assigns to items_. The highlight is lost and the
    // new trackers have to be started again.
    SetItems(items_);
}

void FocusSelectionScrollContainer::SetItems(ItemList items) {
    // Comes first, while the old item still carries the enlarged scale that is to be undone.
    RemoveHighlight();
    itemClickTrackers_.clear();
    scroller_->StopScrolling();
    scroller_->content().RemoveChildren();
    OnAddedToStage();
    items_ = std::move(items);
    for (const Ref<DisplayObject>& item : items_)
        AddCell(item);
    scroller_->LayOut();
}

void FocusSelectionScrollContainer::AddCell(const Ref<DisplayObject>& item) {
    const auto cell = Create<Container>();
    cell->AddChild(Create<Quad>(scrollerHeight_, scrollerHeight_)).SetAlpha(0);
    cell->AddChild(item);
    // Items can come back with the scale of an earlier layout; at 1 their width and height are the
    // natural ones.
    item->SetScale(1);
    const double side = std::trunc(scrollerHeight_ / itemSelectionScaleFactor_);
    // The item is fitted so that the highlight, at most, fills the cell: about 128 in a cell of
    // 153.6 with factor 1.2. The game's scale is the upper limit, so small pictures are not blown
    // up.
    item->SetScale(std::min({side / item->width(), side / item->height(), GameInfo::gloablGameInfo().scale()}));
    // With the pivot at the aligned point the item grows from there, for instance upwards when it
    // is aligned to the bottom.
    item->AlignPivot(itemAlignment_.x, itemAlignment_.y);
    item->SetPosition(itemAlignment_ * scrollerHeight_);
    scroller_->content().AddChild(cell);
    const int index = int(itemClickTrackers_.size());
    itemClickTrackers_.emplace_back([this, index] { Select(index); }).SetTrackedObject(cell);
}

void FocusSelectionScrollContainer::AddEventsListners() {
    for (ButtonClickTracker& tracker : itemClickTrackers_)
        tracker.StartTracking();
}

void FocusSelectionScrollContainer::RemoveEventsListners() {
    for (ButtonClickTracker& tracker : itemClickTrackers_)
        tracker.StopTracking(true);
}

void FocusSelectionScrollContainer::Scroll(int index, bool select) {
    const double length = isHorizontal_ ? scroller_->width() : scroller_->height();
    // Puts the middle of the cell in the middle of the strip. With length 768 and cells of 153.6,
    // index 4 gives 307.2, while index 1 gives -153.6 and is held at 0.
    const double target = index * scrollerHeight_ - (length - scrollerHeight_) / 2;
    const Point end = scroller_->maximumScroll();
    scroller_->ScrollTo(
        isHorizontal_ ? Point{std::clamp(target, 0.0, end.x), 0} : Point{0, std::clamp(target, 0.0, end.y)},
        FOCUS_SECONDS);
    selectedItem_ = index;
    if (select)
        Select(index);
}

void FocusSelectionScrollContainer::Select(int index) {
    const Ref<DisplayObject> item = items_.at(index);
    // Choosing the highlighted item again neither scrolls nor calls the owner.
    if (item == currentSelectedImage_)
        return;
    RemoveHighlight();
    currentSelectedImage_ = item;
    // Leaves `select` false, so Scroll does not come back here.
    Scroll(index);
    item->SetScale(item->scale() * itemSelectionScaleFactor_);
    item->SetFilter(Create<GlowFilter>(WHITE, 1, FOCUS_GLOW_WIDTH * GameInfo::gloablGameInfo().scale()));
    if (const auto tell = onSelectionChanged_)
        tell(*item);
}

void FocusSelectionScrollContainer::RemoveHighlight() {
    // The field is emptied at the same time, so a second call cannot shrink the item twice.
    if (const Ref<DisplayObject> item = std::exchange(currentSelectedImage_, nullptr)) {
        item->SetScale(item->scale() / itemSelectionScaleFactor_);
        item->SetFilter(nullptr);
    }
}

}   // namespace Brastel
