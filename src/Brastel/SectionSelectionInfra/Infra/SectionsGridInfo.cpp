/*
 * Reads the attributes of a grid element once, checks them, and makes a card grid from the stored
 * layout whenever a scene is built. InstantiateGrid works on a copy, so the background of one grid
 * does not stay behind in the layout.
 */
#include "Brastel/SectionSelectionInfra/Infra/SectionsGridInfo.h"

#include "Brastel/Assets/Assets.h"
#include "Brastel/GameInterface/GameInfo.h"

#include <stdexcept>

namespace Brastel {

SectionsGridInfo::SectionsGridInfo(const XmlElement& xml, GameInfo& gameInfo, bool isBannerShown)
    : layout_{.height = xml.Number("height"),
              .startingY = xml.Number("starting_y"),
              .rows = xml.Unsigned("num_rows"),
              .columns = xml.Unsigned("num_cols"),
              .margin = xml.Number("margin_percent"),
              .slideTime = xml.Number("slide_time"),
              .partial = xml.Number("partial_item_precent", xml.Number("margin_percent"))},
      gridBgAssetIndex_(xml.Has("bg") ? gameInfo.assets().AddAsset(xml.Text("bg")) : NONE),
      isFullTouchScreenDisabled_(xml.Flag("is_full_touch_screen_disabled")) {
    if (xml.Has("free_limit"))
        throw std::invalid_argument("free limit no longer supported!!! " + xml.Path());
    // WashingLines relies on this: it divides gridSize() by the rows and steps through the cards
    // by the columns, which cannot work with zero.
    if (gridSize() == 0)
        throw std::invalid_argument("A grid without rows or columns: " + xml.Path());
    // The quotient is a share of the stage, like the height itself: a banner of 100 on a stage of
    // 1000 turns 0.72 into 0.62.
    if (isBannerShown)
        layout_.height -= gameInfo.bannerHeight() / gameInfo.gameStage().height();
}

Ref<CardsGrid> SectionsGridInfo::InstantiateGrid(std::shared_ptr<CardsGrid::Cards> cards,
                                                 Ref<DisplayObject> background) const {
    CardsGrid::Layout layout = layout_;
    layout.backgroundPanel = std::move(background);
    return Create<CardsGrid>(std::move(cards), std::move(layout));
}

}   // namespace Brastel
