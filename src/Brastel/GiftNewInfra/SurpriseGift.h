#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/TextureAtlas.h"

namespace Brastel {

/// Twelve surprise gifts on a board: those that were won in colour, the others as dark shapes.
///
/// The atlas holds "gifts_board" and "gft_1" … "gft_12". Which are won is kept in the store "SurpriseGifts".
class SurpriseGift {
public:
    static constexpr int GIFTS = 12;

    /// `giftIcon` is where a gift flies to when it is won.
    SurpriseGift(TextureAtlas& atlas, Ref<DisplayObject> giftIcon);
    ~SurpriseGift() { panel_->RemoveFromParent(); }

    void ShowPanel();   // a tap closes it
    void CreateSurprisePanel();

private:
    Ref<TextureAtlas> atlas_;
    Ref<DisplayObject> giftIcon_;
    Ref<Container> panel_ = Create<Container>();
    ButtonClickTracker close_{[this] { panel_->RemoveFromParent(); }};
};

}   // namespace Brastel
