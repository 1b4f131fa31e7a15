#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Core/Xml.h"
#include "Platform/Display/Quad.h"
#include "Platform/Widgets/ScrollContainer.h"

#include <deque>
#include <functional>
#include <string>
#include <vector>

namespace Brastel {

/// A strip of things to choose from, each in a square cell. The chosen one grows, glows and comes to the middle.
///
///     <scroller_config x="0" y="980" width="768" height="150" orientation="horizontal" visible_items_count="5"/>
///
/// Further attributes: `item_selection_scale_factor`, `bg_scale_factor` (the thickness of the dark band),
/// `item_horizontal_alignment`, `item_vertical_alignment`, and `align` "bottom", "left_bottom" or "right".
class FocusSelectionScrollContainer : public Container {
public:
    using ItemList = std::vector<Ref<DisplayObject>>;

    FocusSelectionScrollContainer(const XmlElement& xml, std::function<void(DisplayObject& item)> onSelectionChanged);

    void SetItems(ItemList items);
    const ItemList& Items() const { return items_; }
    void AddEventsListners();
    void RemoveEventsListners();
    void Scroll(int index, bool select = false);
    int SelectedItem() const { return selectedItem_; }   // the one last scrolled to
    void SetHeight(double height) override;              // makes the cells anew; the strip is never scaled
    void SetBandColor(Color color) { backgroundQuad_->SetColor(color); }   // black at first
    void Unload() { SetItems({}); }

private:
    void AdjustBackground();
    void OnAddedToStage();
    void AddCell(const Ref<DisplayObject>& item);
    void Select(int index);
    void RemoveHighlight();

    Ref<DisplayObject> currentSelectedImage_;
    std::function<void(DisplayObject&)> onSelectionChanged_;
    double itemSelectionScaleFactor_;
    std::deque<ButtonClickTracker> itemClickTrackers_;
    bool isHorizontal_;
    Ref<Quad> backgroundQuad_;
    double scrollerHeight_ = 0;   // the side of a cell
    Ref<ScrollContainer> scroller_;
    Point itemAlignment_;   // 0 … 1 of its cell
    ItemList items_;
    std::string controlAlignment_;
    int selectedItem_ = 0;
    Listener<> arrivals_{[this](Event&) { OnAddedToStage(); }};
};

}   // namespace Brastel
