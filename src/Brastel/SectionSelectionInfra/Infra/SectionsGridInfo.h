#pragma once

#include "Brastel/SceneInfra/Pages/CardsGrid.h"
#include "Platform/Core/Xml.h"

#include <memory>

namespace Brastel {

class GameInfo;

/// How a selection scene lays out its cards; lengths are shares of the stage or of a card.
///
///     <grid height="0.72" starting_y="0.13" num_rows="3" num_cols="3" margin_percent="0.05"/>
///
/// Further attributes: `partial_item_precent` (what shows of the neighbouring pages), `bg` (a picture under the cards),
/// `slide_time` (seconds for the width of the stage), `is_full_touch_screen_disabled`.
class SectionsGridInfo {
public:
    /// An ad banner takes its height off the grid's.
    SectionsGridInfo(const XmlElement& xml, GameInfo& gameInfo, bool isBannerShown = false);

    Ref<CardsGrid> InstantiateGrid(std::shared_ptr<CardsGrid::Cards> cards, Ref<DisplayObject> background) const;
    std::uint32_t bgAssetIndex() const { return gridBgAssetIndex_; }   // or NONE
    bool isFullTouchScreenDisabled() const { return isFullTouchScreenDisabled_; }
    std::uint32_t gridSize() const { return layout_.rows * layout_.columns; }   // cards on a page
    std::uint32_t numRows() const { return layout_.rows; }

private:
    CardsGrid::Layout layout_;
    std::uint32_t gridBgAssetIndex_;
    bool isFullTouchScreenDisabled_;
};

}   // namespace Brastel
